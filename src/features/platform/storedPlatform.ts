import type { FoundPlatform } from './findPlatform';

export function restorePlatform(_aliasDomain: string): Omit<FoundPlatform, 'aliasDomain'> | undefined {
  return undefined;
}
