import { extractLoId } from '#/core/commonUtils';
import { Database } from '#/core/database';
import type { CourseSyncStatus } from '#/features/course/courseRecords';
import { cmiObjectToList } from './cmi';
import { getTracking, isPending, type Owner } from './ownProgress';
import { leavesOf } from './pendingTrackings';

/** Takes over how far the platform says the learner is, except where it has not heard of the latest yet. */
export function mergeStatus(owner: Owner, { course, chapters = [] }: CourseSyncStatus) {
  const { originalDomain, userId, courseId } = owner;
  const leaves = leavesOf(Database.getCourseByCourseId(originalDomain, courseId).tree);
  Database.write(() => {
    const own = Database.getCourseStatusByKey(originalDomain, courseId, userId);
    if (!own) return;
    if (!leaves.some(leaf => isPending(owner, leaf))) own.status = course.status;

    for (const { loId, status, trackings } of chapters) {
      const leaf = leaves.find(each => each.loId === loId);
      const row = leaf && getTracking(owner, leaf);
      if (row?.timestamp) continue;
      for (const entry of own.tree) if (entry.loId === loId) entry.status = status;
      if (!row?.tracks) continue;
      row.tracks.bookmark = trackings?.bookmark || undefined;
      for (const sco of row.tracks.scoItems) {
        const isOwn = `${extractLoId(loId)}:${sco.scoId}` === loId;
        if (isOwn && trackings?.cmi) sco.cmiList = cmiObjectToList(trackings.cmi);
      }
    }
  });
}
