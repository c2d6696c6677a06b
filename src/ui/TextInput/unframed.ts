/** For browsers, which would frame a text field that has the focus, and not let it grow with its lines. */
export const unframed = { outlineStyle: 'none', fieldSizing: 'content' } as object;
