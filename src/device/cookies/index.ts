import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { Cookies } from './contract';

type Networking = TurboModule & { clearCookies(onCleared: () => void): void };

/** A phone whose web view is missing or being updated has no cookies, and never answers. */
const PATIENCE = 1000;

export const cookies: Cookies = {
  clear: () =>
    new Promise(resolve => {
      setTimeout(resolve, PATIENCE);
      TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(resolve);
    }),
};
