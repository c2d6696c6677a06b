import { Database } from '#/core/database';
import type { CourseSyncStatus } from '#/features/learning/courseRecords';
import { flattenChildren } from '#/features/learning/courseTreeHelpers';
import { mergeStatus } from './mergeStatus';
import { getTracking, type Owner } from './ownTracks';
import { unsentWork, type Work } from './unsentWork';

/** Where the learner is in each object, as the device has it. */
function readPlaces(owner: Owner) {
  const { tree } = Database.getCourseByCourseId(owner.originalDomain, owner.courseId);
  const nodes = flattenChildren(tree);
  return new Map(nodes.map(node => [node.loId, JSON.stringify(getTracking(owner, node)?.tracks)]));
}

/**
 * Gives the way to take over what the platform answers, but for the objects in which the learner has got on meanwhile, or of
 * which it did not know all.
 */
export async function takeOverAfter(owner: Owner, ask: () => Promise<CourseSyncStatus>, told: Work[] = []) {
  const places = readPlaces(owner);
  const isTold = ({ loId }: Work) => told.some(work => work.loId === loId);
  const others = unsentWork.of(owner).filter(work => !isTold(work));
  const answer = await ask();
  const unheard = new Set([...others, ...unsentWork.of(owner)].map(({ loId }) => loId));
  return () => {
    const latest = readPlaces(owner);
    const isKnown = ({ loId }: { loId: string }) =>
      latest.get(loId) === places.get(loId) && !unheard.has(loId);
    mergeStatus(owner, { ...answer, chapters: answer.chapters?.filter(isKnown) });
  };
}
