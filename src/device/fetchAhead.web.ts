/** Whoever needs it fetches it again, or hears why it cannot be had. */
export const fetchAhead = (fetchPart: () => Promise<unknown>) => {
  fetchPart().catch(() => {});
};
