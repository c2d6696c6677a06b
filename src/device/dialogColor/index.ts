import type { SetDialogColor } from './contract';

/** Android colours its dialogs by the theme that the app was built with. */
export const setDialogColor: SetDialogColor = () => {};
