import type {
  Auth0Settings,
  Bootstrap,
  Colors,
  Language,
  RavensetSettings,
  RegistrationSettings,
  SettingsBootstrap,
  Signin,
  SsoProviders,
} from '#/core/appConfig/bootstrap';
import { listOf, needed } from '#/core/listOf';
import { textOf, titleOf } from '#/core/textOf';
import { buildUrlWithProtocol } from '#/core/urlUtils';
import * as theme from '#/theme/theme';
import { toCustomSettings } from './customSettingsMapper';
import type * as Server from './serverBootstrap';

/** Texts that are missing become empty ones where the local database takes nothing else. */
export function toBootstrap(server: Server.ServerBootstrap): Bootstrap {
  const branding = needed(server.branding_elements) ?? {};
  return {
    originalDomain: textOf(server.original_domain),
    defaultPlatformLanguage: server.default_platform_language,
    platformVersion: server.platform_version,
    multiDomainId: server.multidomain_id ? String(server.multidomain_id) : undefined,
    isValidMultiDomain: Boolean(server.multidomain_id),
    brandingElements: {
      colors: toColors(branding.colors ?? {}),
      signin: toSignin(branding.signin ?? {}),
      homePage: branding.home_page ?? '',
    },
    settings: toSettings(server),
    ssoProviders: listOf(needed(server.sso_providers)).map(toProvider),
    useHttps: server.use_https,
    activeLanguages: listOf(needed(server.active_languages)).map(toLanguage),
    activePlugins: Object.keys(needed(server.active_plugins) ?? {}),
    policyId: server.policy_id,
    termsAndConditionsId: server.tc_id,
    activeTheme: server.active_theme || '',
    ravenset: toRavenset(server.ravenset ?? {}),
    isIpAccessAllowed: server.is_ip_access_allowed !== false,
  };
}

const toColors = (server: Server.ServerColors): Colors => ({
  backgroundNav: server.background_nav || theme.backgroundNavConfigured,
  iconsNav: server.icons_nav || theme.iconsNavConfigured,
  titleNav: server.title_nav || theme.titleNavConfigured,
  selectedTab: server.selected_tab || server.accent || theme.selectedTabConfigured,
  titleTab: server.title_tab || server.main_text || theme.titleTabConfigured,
  backgroundButton: server.background_button || theme.backgroundButtonConfigured,
  textButton: server.text_button || theme.textButtonConfigured,
  accent: server.accent || theme.accentConfigured,
  unselected: server.unselected || theme.unselectedConfigured,
  mainText: server.main_text || theme.mainTextConfigured,
  secondaryText: server.secondary_text || theme.secondaryTextConfigured,
  borderLines: server.border_lines || theme.borderLinesConfigured,
  background: server.background || theme.backgroundConfigured,
});

const complete = (address?: string | null) =>
  address ? buildUrlWithProtocol(address) : (address ?? undefined);

const toSignin = (server: Server.ServerSignin): Signin => ({
  backgroundType: server.background_type ?? '',
  logo: { remote: complete(server.logo) || undefined },
  backgroundImage: { remote: complete(server.background_image) },
  show_sso: server.show_sso === undefined || Boolean(server.show_sso),
  show_redirect_button: server.show_redirect_button || false,
  redirect_link: complete(server.redirect_link),
});

const toSettings = ({ active_plugins, ...server }: Server.ServerBootstrap): SettingsBootstrap => {
  const settings = needed(server.settings) ?? {};
  const { virtual_coach: coach } = settings;
  const eSignature = active_plugins?.EsignatureApp?.settings;
  return {
    requestMandatoryFieldsCompletion: settings.request_mandatory_fields_completion || false,
    allowOnlyPasswordChange: settings.allow_only_password_change ?? false,
    timezoneAllowUserOverride: settings.timezone_allow_user_override,
    hideSigninForm: Boolean(settings.hide_signin_form),
    rememberMeEnabled: settings.remember_me_is_enabled || false,
    registrationSettings: toRegistration(settings.registration_settings ?? {}),
    enableExternalTincan: settings.enable_external_tincan || false,
    virtualCoach: coach
      ? {
          enabled: coach.enabled,
          restUrl: textOf(coach.urls?.rest).trim(),
          socketUrl: textOf(coach.urls?.socket).trim(),
        }
      : undefined,
    eSignature: eSignature
      ? {
          enabled: eSignature.enabled,
          authTypes: listOf(eSignature.auth_types).map(({ enabled, type }) => ({ enabled, type })),
        }
      : null,
    customSettings: toCustomSettings(settings),
  };
};

const CODE_TYPES = ['tree_man', 'tree_drop', 'tree_course'] as const;

const toRegistration = (server: Server.ServerRegistration): RegistrationSettings => {
  const options = server.options ?? {};
  const codes = server.registration_code_usage ?? {};
  return {
    type: server.registration_type ?? '',
    options: {
      fistnameLastnameMandatory: options.lastfirst_mandatory,
      privacyPolicy: options.privacy_policy,
      allowQuickRegistration: options.allow_quick_registration === 'on',
      privacyPolicyLink: options.privacy_policy_link,
      termsAndConditions: options.terms_and_conditions,
    },
    codeUsage: {
      type: CODE_TYPES.find(type => type === codes.registration_code_type) ?? 'none',
      mandatory: codes.mandatory_code,
    },
    useEmailAsUsername: server.use_email_as_username,
  };
};

/** An empty list may come as a text or as false. */
const toWords = (words?: Server.Words) => (Array.isArray(words) ? words.join(' ') : words || undefined);

const toProvider = (server: Server.ServerProvider): SsoProviders => ({
  id: server.id,
  icon: server.icon ?? '',
  color: server.color ?? '',
  title: titleOf(server.title_translated || server.title),
  redirectUrl: server.redirect_url ?? '',
  idpLoginUrl: server.idp_login_url ?? undefined,
  clientId: server.client_id ?? undefined,
  responseType: toWords(server.response_type),
  scope: toWords(server.scope),
  state: server.state ?? undefined,
});

const toLanguage = (server: Server.ServerLanguage): Language => ({
  code: server.code,
  description: server.code,
  browsercode: server.browsercode,
  descriptionTranslated: titleOf(server.description_translated),
});

const toRavenset = (server: Server.ServerRavenset): RavensetSettings => ({
  allowPrivateAssets: server.allow_private_assets || false,
  setDurationLimits: server.set_duration_limits || false,
  videoNotShorterTime: server.video_not_shorter_time,
  videoNotLongerTime: server.video_not_longer_time,
});

export const toAuth0Settings = (server: Server.ServerAuth0Settings): Auth0Settings => ({
  clientId: server.client_id,
  auth0Domain: server.domain,
  audience: server.audience,
  logoutEnable: Boolean(server.logout),
  logoutUrl: server.logout_url,
});
