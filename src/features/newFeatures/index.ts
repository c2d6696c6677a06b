import type { Feature } from '#/core/feature';
import { NewFeatures } from './NewFeatures';

export const newFeatures: Feature = { screens: { NewFeatures: () => NewFeatures } };
