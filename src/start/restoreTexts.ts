import { Database } from '#/core/database';
import { type Catalogue, I18n } from '#/i18n';

/** The platform's own texts, as the last start has left them. */
export async function restoreTexts(aliasDomain: string) {
  await Database.load();
  const { translations = [] } = Database.getTranslationList(aliasDomain, I18n.languageTagForAPI());
  const texts: Catalogue = Object.create(null); // the platform names the categories
  for (const { category, key, translation } of translations) {
    texts[category] ??= {};
    texts[category][key] = translation;
  }
  I18n.merge(texts);
}
