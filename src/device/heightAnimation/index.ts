import { LayoutAnimation } from 'react-native';
import type { AnimateHeight } from './contract';

export const animateHeight: AnimateHeight = (_, change) => {
  LayoutAnimation.easeInEaseOut();
  change();
};
