import type { FeatureTogglesMap, ServerFlag } from '#/core/featureToggles';
import { listOf } from '#/core/listOf';

/** The flag that each of the platform's identifiers turns on. */
const FLAGS: Record<string, ServerFlag> = {
  'toggle/2020-05-13/mobile-pages': 'CUSTOM_PAGES_ENABLED',
  'release/7.8/mobile-pages': 'CUSTOM_PAGES_ENABLED',
  'toggle/2020-05-13/virtual-coach': 'VIRTUAL_COACH_ENABLED',
  'release/7.8/virtual-coach': 'VIRTUAL_COACH_ENABLED',
  'toggle/2020-05-13/sorvella': 'SORVELLA_ENABLED',
  'release/7.8/sorvella': 'SORVELLA_ENABLED',
  'toggle/global/enhanced-cdn-security': 'CDN_COOKIES_ENABLED',
  'release/weekly/learner-session-tracking': 'INTERACTION_BUS_ENABLED',
  'release/weekly/mobile/assignment': 'ASSIGNMENT_ENABLED',
  'release/weekly/mobile/ee-login-restriction': 'LOGIN_EE_ENABLED',
  'release/weekly/mobile/formal-comments': 'COURSE_COMMENTS_ENABLED',
};

export const toFeatureToggles = (server: { enabled_feature_toggles?: string[] | null }): FeatureTogglesMap =>
  flagsOn(listOf(server.enabled_feature_toggles).map(identifier => FLAGS[identifier]));

export const flagsOn = (flags: readonly (string | undefined)[]): FeatureTogglesMap =>
  Object.fromEntries(flags.filter(flag => flag !== undefined).map(flag => [flag, 'true']));
