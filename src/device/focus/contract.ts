import type { View } from 'react-native';

/**
 * Brings keyboard and screen reader to what has just come into view, unless they are in it already. Gives the
 * way back to where they were.
 */
export type MoveFocus = (view: View) => () => void;

/** Remembers where in the view the keyboard is, before it goes out of reach. Gives the way back to there. */
export type KeepFocus = (view: View) => () => void;
