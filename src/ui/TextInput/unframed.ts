/**
 * For browsers, which would frame a text field that has the focus, and not let it grow with its lines. A long line
 * scrolls inside of the field, and stands on the left in every script, as its label does.
 */
export const unframed = {
  outlineStyle: 'none',
  fieldSizing: 'content',
  minWidth: 0,
  textAlign: 'left',
} as object;
