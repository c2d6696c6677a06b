import { Database } from '#/core/database';
import type { Catalogue } from '#/i18n';

export function storeTranslations(aliasDomain: string, languageCode: string, texts: Catalogue) {
  const translations = Object.entries(texts).flatMap(([category, group]) =>
    Object.entries(group).map(([key, translation]) => ({ category, key, translation })),
  );
  Database.writeTranslationList({ aliasDomain, languageCode, translations });
}

export function storedTranslations(aliasDomain: string, languageCode: string): Catalogue {
  const texts: Catalogue = {};
  const { translations = [] } = Database.getTranslationList(aliasDomain, languageCode);
  for (const { category, key, translation } of translations) {
    texts[category] = { ...texts[category], [key]: translation };
  }
  return texts;
}
