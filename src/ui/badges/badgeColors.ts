import { designTokens } from '#/theme/designTokens';

const THEMES = {
  alert: ['color_badge_icon_dark', 'color_badge_background_alert'],
  success: ['color_badge_icon_light', 'color_badge_background_success'],
  light: ['color_badge_icon_dark', 'color_badge_background_light'],
  dark: ['color_badge_icon_light', 'color_badge_background_dark'],
  error: ['color_badge_icon_light', 'color_badge_background_error'],
} as const;
export type BadgeTheme = keyof typeof THEMES;

/** Of the text or icon and of its ground. A theme that it does not know is drawn as "light". */
export function badgeColors(theme: BadgeTheme) {
  const [color, backgroundColor] = THEMES[theme] ?? THEMES.light;
  return { color: designTokens.get(color), backgroundColor: designTokens.get(backgroundColor) };
}
