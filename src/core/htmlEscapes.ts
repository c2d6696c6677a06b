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

/** A value for a script of a page that the app writes, quotes included. */
export const forScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
