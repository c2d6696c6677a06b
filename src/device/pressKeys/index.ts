import type { PressKeys } from './contract';

/** Android does so by itself. */
export const pressKeys: PressKeys = { listen() {} };
