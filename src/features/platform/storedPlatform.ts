import type { Bootstrap } from '#/core/appConfig/bootstrap';
import { Database } from '#/core/database';
import type { FoundPlatform } from './findPlatform';
import { flagsOn } from './platformFlags';

/** What an earlier sign-in has left of a platform: enough for a sign-in without a connection. */
export function restorePlatform(aliasDomain: string): Omit<FoundPlatform, 'aliasDomain'> | undefined {
  const stored = Database.deepSnapshot(Database.getLmsByAliasDomain(aliasDomain));
  if (!stored?.bootstrap) return undefined;
  const bootstrap = { ...(stored.bootstrap as Bootstrap), originalDomain: stored.originalDomain };
  return { bootstrap, featureToggles: flagsOn(stored.featureToggles) };
}
