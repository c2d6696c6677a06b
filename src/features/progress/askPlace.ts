import * as courseService from '#/features/learning/courseService';
import type { Owner } from './ownTracks';
import type { Access } from './sendWork';
import { takeOverAfter } from './takeOverAfter';
import { dataOf, unsentWork, type Work } from './unsentWork';

/** The platform may not have heard yet how far the learner is in a film or a document. */
export const furthestPlace = (waiting: Work[], known = 0) =>
  Math.max(known, ...waiting.map(work => dataOf(work)?.bookmark ?? 0));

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
  return furthestPlace(unsentWork.of(owner, loId), known);
}
