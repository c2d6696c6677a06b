import type { Kind } from './story';

/** Every component of the kit, in the order of the catalogue. */
export const uiKitStories: Kind[] = [];
