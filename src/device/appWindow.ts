/** Android can close the app's window and open another one while all else goes on. */
export const appWindow = {
  number: 1,
  close() {
    appWindow.number++;
  },
};
