import type { SetDialogColor } from './contract';

export const setDialogColor: SetDialogColor = color =>
  document.documentElement.style.setProperty('--dialog-color', color);
