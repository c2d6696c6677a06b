const REFERENCES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** A value for an attribute of a page that the app writes. */
export const forAttribute = (value: string | number) =>
  String(value).replace(/[&<>"']/g, sign => REFERENCES[sign] ?? sign);

/** A value for a script of a page that the app writes, quotes included. */
export const forScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
