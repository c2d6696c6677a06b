import type { Catalogue } from './texts';

type Files = [texts: Promise<{ default: Catalogue }>, dates?: Promise<unknown>];

const english = () => import('./catalogues/en.json');

/**
 * Texts and dates of each language that the app speaks. They are files of their own, so that a browser fetches only
 * those of the learner.
 */
export const languages = {
  ar: () => [import('./catalogues/ar.json'), import('moment/locale/ar')],
  bs: () => [import('./catalogues/bs.json'), import('moment/locale/bs')],
  bg: () => [import('./catalogues/bg.json'), import('moment/locale/bg')],
  hr: () => [import('./catalogues/hr.json'), import('moment/locale/hr')],
  cs: () => [import('./catalogues/cs.json'), import('moment/locale/cs')],
  da: () => [import('./catalogues/da.json'), import('moment/locale/da')],
  nl: () => [import('./catalogues/nl.json'), import('moment/locale/nl')],
  en: () => [english()],
  'en-GB': () => [import('./catalogues/en-GB.json'), import('moment/locale/en-gb')],
  fa: () => [import('./catalogues/fa.json'), import('moment/locale/fa')],
  fi: () => [import('./catalogues/fi.json'), import('moment/locale/fi')],
  fr: () => [import('./catalogues/fr.json'), import('moment/locale/fr')],
  'fr-CA': () => [import('./catalogues/fr-CA.json'), import('moment/locale/fr-ca')],
  de: () => [import('./catalogues/de.json'), import('moment/locale/de')],
  el: () => [import('./catalogues/el.json'), import('moment/locale/el')],
  he: () => [import('./catalogues/he.json'), import('moment/locale/he')],
  hu: () => [import('./catalogues/hu.json'), import('moment/locale/hu')],
  id: () => [import('./catalogues/id.json'), import('moment/locale/id')],
  it: () => [import('./catalogues/it.json'), import('moment/locale/it')],
  ja: () => [import('./catalogues/ja.json'), import('moment/locale/ja')],
  kk: () => [import('./catalogues/kk.json'), import('moment/locale/kk')],
  ko: () => [import('./catalogues/ko.json'), import('moment/locale/ko')],
  lt: () => [import('./catalogues/lt.json'), import('moment/locale/lt')],
  no: () => [import('./catalogues/no.json'), import('moment/locale/nb')],
  nn: () => [import('./catalogues/no.json'), import('moment/locale/nn')],
  nb: () => [import('./catalogues/no.json'), import('moment/locale/nb')],
  pl: () => [import('./catalogues/pl.json'), import('moment/locale/pl')],
  pt: () => [import('./catalogues/pt.json'), import('moment/locale/pt')],
  'pt-br': () => [import('./catalogues/pt-br.json'), import('moment/locale/pt-br')],
  ro: () => [import('./catalogues/ro.json'), import('moment/locale/ro')],
  ru: () => [import('./catalogues/ru.json'), import('moment/locale/ru')],
  zh: () => [import('./catalogues/zh.json'), import('moment/locale/zh-cn')],
  'zh-Hans': () => [import('./catalogues/zh.json'), import('moment/locale/zh-cn')],
  'zh-Hant': () => [import('./catalogues/zh-Hant.json'), import('moment/locale/zh-tw')],
  sk: () => [import('./catalogues/sk.json'), import('moment/locale/sk')],
  sl: () => [import('./catalogues/sl.json'), import('moment/locale/sl')],
  sr: () => [import('./catalogues/sr.json'), import('moment/locale/sr')],
  es: () => [import('./catalogues/es.json'), import('moment/locale/es')],
  'es-419': () => [import('./catalogues/es-419.json'), import('moment/locale/es-mx')],
  sv: () => [import('./catalogues/sv.json'), import('moment/locale/sv')],
  th: () => [import('./catalogues/th.json'), import('moment/locale/th')],
  tr: () => [import('./catalogues/tr.json'), import('moment/locale/tr')],
  uk: () => [import('./catalogues/uk.json'), import('moment/locale/uk')],
} satisfies Record<string, () => Files>;
