import type { ViewStyle } from 'react-native';

/**
 * For the pieces of a long page: one that is out of sight is neither laid out nor painted again when another one changes.
 * They are at least so high, until they have been seen.
 */
export type RestsUnseen = (leastHeight: number) => ViewStyle;
