import type { Kind } from './story';
import { uiKit } from './uiKit';

/** Every component of the kit, in the order of the catalogue. */
export const uiKitStories: Kind[] = [uiKit];
