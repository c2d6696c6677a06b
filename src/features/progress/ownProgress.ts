import { Database } from '#/core/database';

/** One learner's copy of a course. */
export type Owner = { originalDomain: string; userId: string; courseId: string };
type Node = { resourceId?: string | null; type: string };

export const getTracking = ({ originalDomain, userId }: Owner, { resourceId, type }: Node) =>
  resourceId ? Database.getTrackingByKey(originalDomain, resourceId, type, userId) : undefined;

const isOf =
  ({ courseId }: Owner) =>
  (work: { courseId: string }) =>
    work.courseId === courseId;

/** With work that the platform has not heard of, the oldest first. */
export const unsentRows = (owner: Owner) =>
  Database.getUnsentTracking(owner.originalDomain, owner.userId)
    .filter(({ unsent }) => unsent.some(isOf(owner)))
    .sort((one, other) => (one.timestamp ?? '').localeCompare(other.timestamp ?? ''));

/** The learning objects, as whole packages, in which it was done. */
export const unsentIds = (owner: Owner) =>
  new Set(unsentRows(owner).flatMap(({ unsent }) => unsent.filter(isOf(owner)).map(({ loId }) => loId)));

/** What a learner has downloaded; work in a course that has left the device is none. */
export const isDownloaded = ({ originalDomain, userId, courseId }: Owner) =>
  Boolean(
    Database.getCourseByKey(originalDomain, courseId) &&
      Database.getCourseMetadataByKey(originalDomain, userId, courseId),
  );
