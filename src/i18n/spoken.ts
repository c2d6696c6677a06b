import { I18n } from './I18n';
import spokenWords from './spokenWords.json';

export type SpokenWord = keyof typeof spokenWords.de;

/** A word for what is drawn as a picture, so that a screen reader can say it. In English it is the key itself. */
export function spoken(word: SpokenWord): string {
  const language = I18n.languageTagForAPI();
  const [base = ''] = language.split('-');
  const words: Record<string, Record<SpokenWord, string>> = spokenWords;
  return (words[language] ?? words[base])?.[word] ?? word;
}
