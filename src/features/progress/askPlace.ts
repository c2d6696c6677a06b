import * as courseService from '#/features/learning/courseService';
import type { Owner } from './ownTracks';
import type { Access } from './sendWork';
import { takeOverAfter } from './takeOverAfter';
import { dataOf, unsentWork } from './unsentWork';

/**
 * Where the learner goes on in a learning object that is on the device: they may have got on elsewhere. All else of its
 * course comes up to date, too.
 */
export async function askPlace({ aliasDomain, accessToken }: Access, owner: Owner, loId: string) {
  let known = 0;
  const takeOver = await takeOverAfter(owner, async () => {
    const standing = await courseService.getCourseStatus(aliasDomain, accessToken, owner.courseId);
    known = standing.chapters?.find(chapter => chapter.loId === loId)?.trackings?.bookmark ?? 0;
    return standing;
  });
  takeOver();
  return Math.max(known, ...unsentWork.of(owner, loId).map(work => dataOf(work)?.bookmark ?? 0));
}
