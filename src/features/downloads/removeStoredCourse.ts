import { Database } from '#/core/database';
import { files } from '#/device/files';
import { flattenChildren } from '#/features/learning/courseTreeHelpers';
import type { Owner } from './ownProgress';
import { packageFolder } from './packageFolder';

const remove = (rows: object | readonly object[] | undefined) =>
  rows && Database.write(() => Database.delete(rows));

/** What only this course holds: the device has the same content of two courses once. */
function contentOf(originalDomain: string, courseId: string) {
  const content = new Map<string, { type: string; resourceId: string }>();
  const courses = Database.getCoursesByOriginalDomain(originalDomain);
  const nodesOf = (isOwn: boolean) =>
    courses.filter(row => (row.courseId === courseId) === isOwn).flatMap(({ tree }) => flattenChildren(tree));
  for (const { type, resourceId } of nodesOf(true)) {
    // Without an id, it would be the content of all objects of that type.
    if (resourceId) content.set(`${type}/${resourceId}`, { type, resourceId });
  }
  for (const { type, resourceId } of nodesOf(false)) content.delete(`${type}/${resourceId}`);
  return [...content.values()];
}

/** Only what belongs to one learner. Gives false, and does nothing, when nobody else needs the rest. */
export function removeOwnCopy(owner: Owner) {
  const { originalDomain, userId, courseId } = owner;
  const rows = contentOf(originalDomain, courseId).flatMap(({ resourceId, type }) =>
    Database.getTrackingByResourceAndType(originalDomain, resourceId, type),
  );
  const isUnsent = rows.some(row => row.userId !== userId && row.timestamp);
  if (!isUnsent) return false;
  remove(rows.filter(row => row.userId === userId));
  remove(Database.getCourseStatusByKey(originalDomain, courseId, userId));
  remove(Database.getCourseMetadataByKey(originalDomain, userId, courseId));
  return true;
}

/** Frees the device of a course, with the progress of everybody who has it there. The course itself goes last. */
export async function removeStoredCourse(originalDomain: string, courseId: string) {
  for (const { resourceId, type } of contentOf(originalDomain, courseId)) {
    remove(Database.getTrackingByResourceAndType(originalDomain, resourceId, type));
    remove(Database.getResourceByKey(originalDomain, resourceId, type));
    try {
      await files.remove(packageFolder(originalDomain, type, resourceId));
    } catch (error) {
      console.error('A downloaded package could not be removed', error);
    }
  }
  remove(Database.getCourseStatusByCourseId(originalDomain, courseId));
  remove(Database.getCourseMetadataByCourseId(originalDomain, courseId));
  remove(Database.getCourseByKey(originalDomain, courseId));
}
