import { createContext, useContext } from 'react';

import { backgroundNavColor, clearColor, iconsNavColor } from '#/theme/colors';

export type BarTheme = 'login' | 'normal' | 'inverted' | 'opaque' | 'transparent' | 'sideSheet';

export const BarThemeContext = createContext<BarTheme | undefined>(undefined);
/** The theme of the bar around, which wins over the one that a part was given. */
export const useBarTheme = (own: BarTheme = 'normal') => useContext(BarThemeContext) ?? own;

export function barBackground(theme: BarTheme) {
  if (theme === 'inverted') return iconsNavColor();
  if (theme === 'opaque') return backgroundNavColor();
  return theme === 'login' || theme === 'normal' ? clearColor() : 'transparent';
}
