/** Gives the buttons of the system's own dialogs the colour that those of the app have. */
export type SetDialogColor = (color: string) => void;
