import { hear } from '../browserEvents';
import type { DeveloperMenu } from './contract';

export const developerMenu: DeveloperMenu = {
  add: (title, onPress) => void hear('developer-menu', chosen => chosen === title && onPress()),
};
