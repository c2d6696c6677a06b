import { Database } from '#/core/database';
import { files } from '#/device/files';
import { flattenChildren } from '#/features/course/courseTreeHelpers';
import type { Owner } from './ownProgress';
import { packageFolder } from './packageFolder';

const remove = (rows: object | readonly object[] | undefined) =>
  rows && Database.write(() => Database.delete(rows));

/** Only what belongs to one learner. Gives false, and does nothing, when nobody else needs the rest. */
export function removeOwnCopy(owner: Owner) {
  const { originalDomain, userId, courseId } = owner;
  const nodes = flattenChildren(Database.getCourseByCourseId(originalDomain, courseId).tree);
  const rows = nodes.flatMap(({ resourceId, type }) =>
    resourceId ? Database.getTrackingByResourceAndType(originalDomain, resourceId, type) : [],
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
  const course = Database.getCourseByKey(originalDomain, courseId);
  for (const { resourceId, type } of flattenChildren(Database.deepSnapshot(course?.tree) ?? [])) {
    if (!resourceId) continue; // all packages of its type would go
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
  remove(course);
}
