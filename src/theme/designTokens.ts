import { currentTheme } from './theme';
import type { DesignToken } from './tokenVariables';

export const designTokens = {
  /** Follows a platform's branding, so read it while drawing. */
  get: (name: DesignToken) => currentTheme()[`$new_colors_${name}`],
};
