import type { Presses } from './contract';

/** Android does so by itself. */
export const presses: Presses = { listen() {} };
