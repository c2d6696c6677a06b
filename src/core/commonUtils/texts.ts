export const toSnakeCase = (text: string) => text.toLowerCase().replace(/\s/g, '_');

export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const stripHtmlTagsFromString = (html: string) => html.replace(/<\/?[^>]+(>|$)/g, '');

/** Turns the entities that the platform writes back into characters. */
export const escapeHtml = (html: string) =>
  html
    .replace(/&amp;/g, '&') // first: the platform escapes some texts twice
    .replace(/&lt;/g, '<')
    .replace(/&gt;/g, '>')
    .replace(/&quot;/g, '"')
    .replace(/&#821[67];/g, "'");

const CHARACTERS = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };

/** As `escapeHtml`, for texts that are escaped once: an entity that the author has written stays. */
export const decodeEntities = (text?: string | null) =>
  String(text || '').replace(/&(?:(amp|lt|gt|quot|apos)|#0*39);/g, (_, name?: keyof typeof CHARACTERS) =>
    name ? CHARACTERS[name] : "'",
  );

/** A page around a piece of HTML, as wide as the device. */
export const getViewportMetaTagHTML = (html: string) =>
  `<html><head><meta name="viewport" content="width=device-width, initial-scale=1"></head><body>${html}</body></html>`;

/** The full name as far as it is known, else the fallback. */
export const getNameUser = (firstName: string, lastName: string, fallback: string) =>
  [firstName, lastName].filter(Boolean).join(' ') || fallback;
