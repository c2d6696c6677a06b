import { HTML_TAGS_REGEX } from '#/core/regexes';
import { plainText, type SentText, textOf } from '#/core/textOf';
import { t } from '#/i18n';

/** What a test or a survey asks, or offers as an answer. */
export type AnswerText = {
  /** In one line. A picture has its alternative text. */
  text: string;
  /** The same to look at, where a picture belongs to it. */
  html?: string;
};

const ALT = /\salt\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/i;

export function toAnswerText(sent?: SentText): AnswerText {
  const html = textOf(sent);
  let hasPicture = false;
  const named = html.replace(HTML_TAGS_REGEX, tag => {
    if (!/^<img\b/i.test(tag)) return tag;
    hasPicture = true;
    const [, ...names] = ALT.exec(tag) ?? [];
    return ` ${names.join('')} `;
  });
  const text = plainText(named);
  return hasPicture ? { text: text || t('dururur.Image'), html } : { text };
}
