import { Database } from '#/core/database';
import type { CourseSyncStatus } from '#/features/learning/courseRecords';
import { flattenChildren } from '#/features/learning/courseTreeHelpers';
import { mergeStatus } from './mergeStatus';
import { getTracking, type Owner } from './ownProgress';
import { unsentReports } from './unsentReports';

/** Where the learner is in each object, as the device has it. */
function readPlaces(owner: Owner) {
  const { tree } = Database.getCourseByCourseId(owner.originalDomain, owner.courseId);
  const nodes = flattenChildren(tree);
  return new Map(nodes.map(node => [node.loId, JSON.stringify(getTracking(owner, node)?.tracks)]));
}

/**
 * Asks the platform how far a learner is in a course. Gives the way to take that over, but for the objects in which the
 * learner has got on meanwhile.
 */
export async function readProgress(owner: Owner, ask: () => Promise<CourseSyncStatus>) {
  const places = readPlaces(owner);
  const reports = await unsentReports.of(owner);
  const answer = await ask();
  return () => {
    const latest = readPlaces(owner);
    const isKnown = ({ loId }: { loId: string }) =>
      latest.get(loId) === places.get(loId) && !reports.some(report => report.loId === loId);
    mergeStatus(owner, { ...answer, chapters: answer.chapters?.filter(isKnown) });
  };
}
