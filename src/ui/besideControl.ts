/** For a button that does the same as the text beside it: nobody should come across it twice, unless they see both. */
export const besideControl = { 'aria-hidden': true, tabIndex: -1 } as const;
