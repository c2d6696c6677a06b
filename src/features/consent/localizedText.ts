import { I18n } from '#/i18n';

/** A text of the platform in several languages. */
export type LocalizedText = Record<string, string | null | undefined>;

/** In the app's language, the platform's, or English. */
export const toText = (texts: LocalizedText = {}, platformLanguage: string) =>
  I18n.getTranslationFromObject(texts, platformLanguage) || texts.en || '';
