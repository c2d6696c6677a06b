import type { SpaceKey } from './contract';

/** Android does so by itself. */
export const spaceKey: SpaceKey = { presses() {} };
