import type { ServerBootstrap } from '#/features/platform/serverBootstrap';

/** The least that a platform must say about itself. */
export const leastBootstrap = (more: object = {}): ServerBootstrap => ({
  original_domain: 'acme.example',
  default_platform_language: 'en',
  platform_version: '7.8',
  branding_elements: { colors: {}, signin: {} },
  settings: {
    allow_only_password_change: false,
    registration_settings: { registration_type: 'self', options: {}, registration_code_usage: {} },
  },
  sso_providers: [],
  active_languages: [],
  active_plugins: {},
  ...more,
});
