import { HTML_TAGS_REGEX } from './regexes';

/** The names of the characters from 160 on. */
const LATIN =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para ' +
  'middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave ' +
  'Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc ' +
  'Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute icirc ' +
  'iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute thorn yuml';
const NAMED: Record<string, string> = {
  ...{ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", euro: '€', trade: '™', hellip: '…', bull: '•' },
  ...{ ndash: '–', mdash: '—', lsquo: '‘', rsquo: '’', sbquo: '‚', ldquo: '“', rdquo: '”', bdquo: '„' },
  ...Object.fromEntries(LATIN.split(' ').map((name, at) => [name, String.fromCharCode(160 + at)])),
};

const toCharacter = (entity: string, name: string) => {
  const [, hex, decimal] = /^#(?:x([\da-f]+)|(\d+))$/i.exec(name) ?? [];
  const code = hex ? Number.parseInt(hex, 16) : Number(decimal);
  return NAMED[name] ?? (code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity);
};

const BREAKS = /<\/(?:p|div|li|ul|ol|tr|t[dh]|h\d)>|<br\b[^>]*>/gi;

/** What one reads of a piece of HTML, in one line. */
export const plainText = (html?: string | null) =>
  String(html || '')
    .replace(BREAKS, ' ')
    .replace(HTML_TAGS_REGEX, '')
    .replace(/&(#?\w+);/g, toCharacter)
    .replace(/\s+/g, ' ')
    .trim();
