import { LOStatus } from '#/core/appConstants/courses';
import { extractLoId, getTimestamp } from '#/core/commonUtils';
import { Database } from '#/core/database';
import type { LoItem } from '#/features/learning/playerRecords';

type CmiBySco = Record<string, Record<string, string>>;
export type Progress = {
  originalDomain: string;
  userId: string;
  item: Pick<LoItem, 'id' | 'courseId' | 'resourceId' | 'type'>;
  status: string;
  /** The page or the second. */
  bookmark?: number;
  /** The part of a package that it is about. */
  scoEntryId?: string;
  /** What the parts of a package have kept. */
  cmiBySco?: CmiBySco;
};
type TrackingRow = NonNullable<ReturnType<typeof Database.getTrackingByKey>>;
type StatusRow = NonNullable<ReturnType<typeof Database.getCourseStatusByKey>>;

function setTrackingLo(row: TrackingRow, now: string, bookmark?: number, cmiBySco?: CmiBySco) {
  row.firstAttempt ||= now;
  row.timestamp = now;
  if (cmiBySco) {
    for (const sco of row.tracks?.scoItems ?? []) {
      const data = cmiBySco[sco.scoId];
      if (data) sco.cmiList = Object.entries(data).map(([key, value]) => ({ key, value: String(value) }));
    }
  } else if (bookmark) {
    row.tracks = { bookmark, scoItems: [] };
  }
}

function setStatusLo(status: string, { tree }: StatusRow, entryId: string, cmiBySco?: CmiBySco) {
  for (const entry of tree) {
    const wouldGoBack = entry.status === LOStatus.COMPLETED && status === LOStatus.IN_PROGRESS;
    if (entry.loId === entryId && entry.status && !wouldGoBack) entry.status = status;
  }
  if (!cmiBySco) return;
  // A package is completed with its last part.
  const loId = extractLoId(entryId);
  const last = tree.filter(entry => extractLoId(entry.loId) === loId && entry.status).at(-1);
  if (last?.status !== LOStatus.COMPLETED) return;
  for (const entry of tree) if (entry.loId === loId) entry.status = LOStatus.COMPLETED;
}

function setStatusCourse(row: StatusRow, now: string) {
  const isFinished = row.tree.every(({ status }) => !status || status === LOStatus.COMPLETED);
  row.status = isFinished ? LOStatus.COMPLETED : LOStatus.IN_PROGRESS;
  const visit = row.sessions.at(-1);
  if (visit) visit.end = now;
}

/** Opens what waited for others that are completed now; of a package, the first part that is still to do. */
function unlockLo(originalDomain: string, userId: string, courseId: string) {
  const metadata = Database.getCourseMetadataByKey(originalDomain, userId, courseId);
  const own = Database.getCourseStatusByKey(originalDomain, courseId, userId);
  if (!metadata || !own) return;
  const isCompleted = (id: string) =>
    own.tree.some(({ loId, status }) => loId === id && status === LOStatus.COMPLETED);
  const open = metadata.tree.filter(
    ({ prerequisites }) => prerequisites.length > 0 && prerequisites.every(isCompleted),
  );
  for (const loId of new Set(open.map(entry => extractLoId(entry.loId)))) {
    const parts = own.tree.filter(entry => entry.loId.startsWith(`${loId}:`));
    const next = parts.find(({ status }) => status === LOStatus.NOT_STARTED);
    for (const entry of own.tree) if (entry === next || entry.loId === loId) entry.locked = false;
  }
}

/**
 * Notes on the device how far the learner is with a downloaded learning object. Each step stands for itself; tells
 * whether all of them are kept.
 */
export function recordProgress(progress: Progress) {
  const { originalDomain, userId, item, status, bookmark, scoEntryId, cmiBySco } = progress;
  const now = getTimestamp();
  let isKept = true;
  const keep = (step: () => void) => {
    isKept = Database.write(step) && isKept;
  };
  const tracking =
    item.resourceId && Database.getTrackingByKey(originalDomain, item.resourceId, item.type, userId);
  if (tracking) keep(() => setTrackingLo(tracking, now, bookmark, cmiBySco));

  const own = Database.getCourseStatusByKey(originalDomain, item.courseId, userId);
  if (!own) return false;
  keep(() => setStatusLo(status, own, scoEntryId ?? item.id, cmiBySco));
  keep(() => setStatusCourse(own, now));
  if (status === LOStatus.COMPLETED) keep(() => unlockLo(originalDomain, userId, item.courseId));
  return isKept;
}
