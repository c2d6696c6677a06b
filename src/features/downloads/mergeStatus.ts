import { extractLoId } from '#/core/commonUtils';
import { Database } from '#/core/database';
import { cmiObjectToList } from '#/features/learning/cmi';
import type { CourseSyncStatus } from '#/features/learning/courseRecords';
import { flattenChildren } from '#/features/learning/courseTreeHelpers';
import { getTracking, isPending, type Owner } from './ownProgress';

/** Takes over how far the platform says the learner is, except where it has not heard of the latest yet. */
export function mergeStatus(owner: Owner, { course, chapters = [] }: CourseSyncStatus) {
  const { originalDomain, userId, courseId } = owner;
  // A package and its parts are on the same row.
  const nodes = flattenChildren(Database.getCourseByCourseId(originalDomain, courseId).tree);
  Database.write(() => {
    const own = Database.getCourseStatusByKey(originalDomain, courseId, userId);
    if (!own) return;
    if (!nodes.some(node => isPending(owner, node))) own.status = course.status;

    for (const { loId, status, trackings } of chapters) {
      const node = nodes.find(each => each.loId === loId);
      const row = node && getTracking(owner, node);
      if (row?.timestamp) continue;
      for (const entry of own.tree) if (entry.loId === loId) entry.status = status;
      if (!row?.tracks || node?.children.length) continue;
      row.tracks.bookmark = trackings?.bookmark || undefined;
      for (const sco of row.tracks.scoItems) {
        const isOwn = `${extractLoId(loId)}:${sco.scoId}` === loId;
        if (isOwn && trackings?.cmi) sco.cmiList = cmiObjectToList(trackings.cmi);
      }
    }
  });
}
