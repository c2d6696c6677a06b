import { I18n } from '#/i18n';
import { textOf } from './textOf';

/** A text of the platform in several languages. */
export type LocalizedText = Record<string, string | null | undefined>;

/** In the app's language, the platform's, or English. */
export const toText = (texts: LocalizedText | null | undefined, platformLanguage: string) =>
  textOf(I18n.getTranslationFromObject(texts ?? {}, platformLanguage));

/** In exactly the app's language, or English: what the user has agreed to is shown in no other. */
export const toExactText = (texts?: LocalizedText | null) =>
  textOf(texts?.[I18n.languageTag.toLowerCase()] || texts?.en);
