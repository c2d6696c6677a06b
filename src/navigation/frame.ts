import type { Feature } from '#/core/feature';
import { EntryScreen } from './EntryScreen';

/** The screens that belong to no feature. */
export const frame: Feature = { screens: { EntryScreen: () => EntryScreen } };
