import type { Bootstrap } from '#/core/appConfig/bootstrap';
import { Database } from '#/core/database';
import { flagsOn } from './platformFlags';

/** What an earlier sign-in has left of a platform: enough for a sign-in without a connection. */
export function restorePlatform(aliasDomain: string) {
  const stored = Database.deepSnapshot(Database.getLmsByAliasDomain(aliasDomain));
  if (!stored?.bootstrap) return undefined;
  const { originalDomain, featureToggles } = stored;
  return {
    bootstrap: stored.bootstrap as Bootstrap,
    featureToggles: flagsOn(featureToggles),
    originalDomain,
  };
}
