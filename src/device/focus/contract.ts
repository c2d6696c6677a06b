import type { View } from 'react-native';

/**
 * Brings keyboard and screen reader to what has just come into view, unless they are in it already. Gives the
 * way back to where they were.
 */
export type MoveFocus = (view: View) => () => void;
