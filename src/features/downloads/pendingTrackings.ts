import { extractLoId } from '#/core/commonUtils';
import { Database } from '#/core/database';
import type { LoRow } from '#/core/database/schemas/courses';
import { cmiListToObject } from '#/features/learning/cmi';
import type { TrackingSyncRequest } from '#/features/learning/courseService';
import { getTracking, type Owner } from './ownProgress';

type Tracking = NonNullable<ReturnType<typeof getTracking>>;
type Element = TrackingSyncRequest['trackings'][number];

const leavesOf = (nodes: readonly LoRow[]): LoRow[] =>
  nodes.flatMap(node => (node.children.length ? leavesOf(node.children) : [node]));

function toElements({ loId, type }: LoRow, status: string, row: Tracking): Element[] {
  const { timestamp = '', firstAttempt = timestamp, tracks } = row;
  const times = { first_attempt: firstAttempt, timestamp };
  if (type === 'scormorg' && tracks) {
    const opened = tracks.scoItems.filter(({ cmiList }) => cmiList.length);
    return opened.map(({ scoId, cmiList }) => ({
      lo_id: `${extractLoId(loId)}:${scoId}`,
      ...times,
      data: { cmi: cmiListToObject(cmiList) },
    }));
  }
  const bookmark = tracks?.bookmark;
  const data = {
    authoring: bookmark === undefined ? undefined : { bookmark },
    video: { bookmark, complete: status === 'completed' },
  }[type];
  return [{ lo_id: loId, ...times, data: tracks && data }];
}

/** What a learner has done in a course without a connection. Call `forget` when the platform has taken it. */
export function collectPending(owner: Owner) {
  const { originalDomain, userId, courseId } = owner;
  const own = Database.getCourseStatusByKey(originalDomain, courseId, userId);
  const statuses = new Map(own?.tree.map(({ loId, status }) => [loId, status]));
  const rows = new Map<Tracking, string>();
  const asText = (row: Tracking) => JSON.stringify(row);

  const trackings = leavesOf(Database.getCourseByCourseId(originalDomain, courseId).tree).flatMap(node => {
    const status = statuses.get(node.loId);
    const row = getTracking(owner, node);
    // The parts of a package share their row.
    if (!row?.timestamp || !status || rows.has(row)) return [];
    rows.set(row, asText(row));
    return toElements(node, status, row);
  });
  const sessions = Database.deepSnapshot(own?.sessions ?? []);

  return {
    request: { trackings, sessions: [...sessions] },
    /** What has been added meanwhile waits for the next time. */
    forget: () =>
      Database.write(() => {
        for (const [row, sent] of rows) if (asText(row) === sent) row.timestamp = undefined;
        if (own) own.sessions = own.sessions.slice(sessions.length);
      }),
  };
}
