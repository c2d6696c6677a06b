import { Database } from '#/core/database';
import type { Catalogue } from '#/i18n';

export function storeTranslations(aliasDomain: string, languageCode: string, texts: Catalogue) {
  const translations = Object.entries(texts).flatMap(([category, group]) =>
    Object.entries(group ?? {}).map(([key, translation]) => ({ category, key, translation })),
  );
  Database.writeTranslationList({ aliasDomain, languageCode, translations });
}

/** Without a database the app starts with its own texts. */
function readTranslations(aliasDomain: string, languageCode: string) {
  try {
    return Database.getTranslationList(aliasDomain, languageCode).translations ?? [];
  } catch (error) {
    console.error('The stored texts could not be read', error);
    return [];
  }
}

export function storedTranslations(aliasDomain: string, languageCode: string): Catalogue {
  const texts: Catalogue = {};
  for (const { category, key, translation } of readTranslations(aliasDomain, languageCode)) {
    texts[category] = { ...texts[category], [key]: translation };
  }
  return texts;
}
