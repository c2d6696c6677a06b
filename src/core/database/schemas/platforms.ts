import {
  linkTo,
  listOf,
  optional,
  text,
  texts,
  truthValue,
  wholeNumber,
  withDefault,
} from '#/device/objects/schema';

/** Platforms leave out texts of their branding. One of those must not cost the learner the offline sign-in. */
const textOrEmpty = withDefault(text, '');
const allFilters = withDefault(texts, ['filter_all']);

/** An address that somebody has reached, and the platform behind it. */
export const aliasSchema = {
  name: 'Alias',
  primaryKey: 'aliasDomain',
  fields: { aliasDomain: text, originalDomain: text },
};

/** A picture on the platform, and its copy on the device. */
export const urisSchema = { name: 'Uris', fields: { remote: optional(text), locale: optional(text) } };

export const colors = {
  name: 'Colors',
  fields: {
    backgroundNav: textOrEmpty,
    iconsNav: textOrEmpty,
    titleNav: textOrEmpty,
    selectedTab: textOrEmpty,
    titleTab: textOrEmpty,
    backgroundButton: textOrEmpty,
    textButton: textOrEmpty,
    accent: textOrEmpty,
    unselected: textOrEmpty,
    mainText: textOrEmpty,
    secondaryText: textOrEmpty,
    borderLines: textOrEmpty,
    background: textOrEmpty,
  },
};

export const signin = {
  name: 'Signin',
  fields: { backgroundType: textOrEmpty, logo: linkTo(urisSchema), backgroundImage: linkTo(urisSchema) },
};

export const brandingElements = {
  name: 'BrandingElements',
  fields: { colors: linkTo(colors), signin: linkTo(signin), homePage: textOrEmpty },
};

export const customSettingBootstrapSchema = {
  name: 'CustomSettingsBootstrap',
  fields: {
    domain: withDefault(text, 'default_value'),
    offlineEnabled: withDefault(truthValue, true),
    flagSecure: withDefault(truthValue, false),
    originalDomain: withDefault(text, 'default_value'),
    catalogFilters: allFilters,
    channelFilters: allFilters,
    informalFilters: allFilters,
    maxFilterOption: withDefault(wholeNumber, 5),
  },
};

export const settingBootstrapSchemaV2 = {
  name: 'SettingsBootstrap',
  fields: {
    allowOnlyPasswordChange: withDefault(truthValue, false),
    hideSigninForm: withDefault(truthValue, false),
    customSettings: linkTo(customSettingBootstrapSchema),
  },
};

export const ssoProviders = {
  name: 'SsoProviders',
  fields: {
    id: textOrEmpty,
    icon: textOrEmpty,
    color: textOrEmpty,
    title: textOrEmpty,
    redirectUrl: textOrEmpty,
  },
};

export const activeLanguages = {
  name: 'Language',
  fields: {
    code: textOrEmpty,
    description: textOrEmpty,
    browsercode: textOrEmpty,
    descriptionTranslated: textOrEmpty,
  },
};

/** What a learner needs of a platform without a connection. */
export const bootstrapSchema = {
  name: 'Bootstrap',
  fields: {
    originalDomain: text,
    defaultPlatformLanguage: textOrEmpty,
    useHttps: withDefault(truthValue, true),
    platformVersion: textOrEmpty,
    brandingElements: linkTo(brandingElements),
    settings: linkTo(settingBootstrapSchemaV2),
    ssoProviders: listOf(ssoProviders),
    activeLanguages: listOf(activeLanguages),
    activePlugins: texts,
    isIpAccessAllowed: withDefault(truthValue, true),
  },
};

export const lmsSchema = {
  name: 'Lms',
  primaryKey: 'originalDomain',
  fields: {
    originalDomain: text,
    bootstrap: linkTo(bootstrapSchema),
    /** The names of those that are on. */
    featureToggles: texts,
  },
};

/** Somebody who has signed in on this device. */
export const userSchema = {
  name: 'User',
  primaryKey: 'key',
  fields: {
    key: text,
    originalDomain: text,
    userId: text,
    username: optional(text),
    /** Only in old rows: its digest lies in the credential store. */
    password: optional(text),
    firstname: optional(text),
    lastname: optional(text),
    email: text,
    avatar: linkTo(urisSchema),
    forceChange: truthValue,
  },
};

export const translationSchema = {
  name: 'Translation',
  fields: { category: text, key: text, translation: text },
};

/** A platform's own texts in one language. */
export const translationListSchema = {
  name: 'TranslationList',
  primaryKey: 'key',
  fields: { key: text, translations: listOf(translationSchema) },
};
