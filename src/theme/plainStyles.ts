import type { StyleSheet } from 'react-native';

/**
 * The styles of what the first screen draws. A browser takes longer to put them into a style sheet than to draw them a few
 * times as they are; for what stands in long lists the sheet is worth it.
 */
export const plainStyles = <S extends StyleSheet.NamedStyles<S>>(styles: S) => styles;
