/**
 * A part of the app that comes after the first screen. Gives the way to fetch it. Whoever needs something of it earlier
 * waits for it there and then.
 */
export type LateCode = (part: () => Promise<unknown>) => () => Promise<void>;
