import { extractLoId } from '#/core/commonUtils';
import { Database } from '#/core/database';
import { FORBIDDEN_ERROR, getErrorStatus, isClosed } from '#/core/http/errors';
import { trackUserActivity } from '#/core/trackUserActivity';
import { tabs } from '#/device/tabs';
import * as courseService from '#/features/learning/courseService';
import type { Owner } from './ownProgress';
import { readProgress } from './readProgress';
import { forgetWork, keepRefused, unsentWork, type Work } from './unsentWork';

type Learner = { aliasDomain: string; accessToken: string };
type Outcome = {
  /** The platform has answered how far the learner is. */
  takeOver?: () => void;
  refusal?: unknown;
};

async function offer({ aliasDomain, accessToken }: Learner, owner: Owner, works: Work[]) {
  const { originalDomain, courseId, userId } = owner;
  const own = Database.getCourseStatusByKey(originalDomain, courseId, userId);
  const sessions = [...Database.deepSnapshot(own?.sessions ?? [])];
  const request = { trackings: works.flatMap(({ trackings }) => trackings), sessions };
  const tell = () => courseService.putSyncronizes(aliasDomain, accessToken, courseId, request);
  const takeOver = await readProgress(owner, tell);
  Database.write(() => {
    forgetWork(owner, works);
    if (own) own.sessions = own.sessions.slice(sessions.length);
  });
  return takeOver;
}

/**
 * Tells the platform what a learner has done in a course without a connection. Once begun it ends, whoever asks again:
 * else the platform would be told twice.
 */
export const sendWork = (learner: Learner, owner: Owner) =>
  tabs.inTurn(`work ${owner.originalDomain}`, async (): Promise<Outcome> => {
    const all = unsentWork(owner);
    if (!all.length) return {};
    trackUserActivity('BF_5_6_Tracking_synch_with_LMS', { domain: owner.originalDomain });
    const outcome: Outcome = {};
    const attempt = async (works: Work[]) => {
      try {
        outcome.takeOver = await offer(learner, owner, works);
        return true;
      } catch (refusal) {
        if (!isClosed(refusal)) throw refusal;
        outcome.refusal = refusal;
        return false;
      }
    };
    if (await attempt(all)) return outcome;
    // The course may have lost an object that the learner has worked in. The others must not suffer for it.
    const isOut = getErrorStatus(outcome.refusal) === FORBIDDEN_ERROR;
    for (const work of all) if (isOut || !(await attempt([work]))) keepRefused(owner, [work]);
    return outcome;
  });

/** As `sendWork`, for those courses alone in which this learning object was worked in. */
export async function sendWorkIn(learner: Learner, owner: Omit<Owner, 'courseId'>, loId: string) {
  const waiting = Database.getUnsentTracking(owner.originalDomain, owner.userId)
    .flatMap(({ unsent }) => unsent)
    .filter(work => work.loId === extractLoId(loId) && !work.refusedAt);
  for (const courseId of new Set(waiting.map(work => work.courseId))) {
    await sendWork(learner, { ...owner, courseId });
  }
}
