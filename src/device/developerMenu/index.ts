import { DevSettings } from 'react-native';
import type { DeveloperMenu } from './contract';

export const developerMenu: DeveloperMenu = { add: DevSettings.addMenuItem };
