import { HTML_TAGS_REGEX } from './regexes';
import { type SentText, textOf } from './textOf';

const REFERENCES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** A plain text, for the text or an attribute of a page that the app writes. */
export const escaped = (value: string | number) =>
  String(value).replace(/[&<>"']/g, sign => REFERENCES[sign] ?? sign);

const TAG_OR_SIGN = new RegExp(`(${HTML_TAGS_REGEX.source})|<`, 'gi');

/** HTML of people who may not know that it is. What only looks like a tag stays to be read: "a<b", "<name>". */
export const typedHtml = (html?: SentText) =>
  textOf(html).replace(TAG_OR_SIGN, (_, tag?: string) => tag ?? '&lt;');

/** A value for a script of a page that the app writes, quotes included. */
export const forScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
