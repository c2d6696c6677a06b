import type { View } from 'react-native';

/** Makes a change that gives the view another height, and lets it grow or shrink there. */
export type AnimateHeight = (view: View, change: () => void) => void;
