/** For what is pressed beside a text field: a browser would take the focus from the field before it tells of the press. */
export const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() } as object;
