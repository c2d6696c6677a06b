import { Database } from '#/core/database';
import { downloadFile, thumbnailPath } from '#/core/downloadFile';
import { buildUrlWithProtocol } from '#/core/urlUtils';
import type { CourseDetail, LearningObjectNode } from '#/features/course/courseRecords';
import { isPending } from './ownProgress';

/** Folders, too. */
const allNodes = (nodes: LearningObjectNode[]): LearningObjectNode[] =>
  nodes.flatMap(node => [node, ...allNodes(node.children)]);

/** Where the learner is further than the platform knows, the device is right. */
function writeStatus(originalDomain: string, userId: string, course: CourseDetail) {
  const { courseId, canEnter, esignatureStatus } = course;
  const owner = { originalDomain, userId, courseId };
  const nodes = allNodes(course.tree);
  const pending = new Set(nodes.filter(node => isPending(owner, node)).map(({ loId }) => loId));
  const stored = pending.size ? Database.getCourseStatusByKey(originalDomain, courseId, userId) : undefined;
  const own = new Map(stored?.tree.map(entry => [entry.loId, entry]));

  Database.writeCourseStatus({
    ...owner,
    canEnter,
    esignatureStatus,
    status: stored?.status ?? course.status,
    tree: nodes.map(({ loId, ...node }) => ({
      loId,
      locked: node.locked && own.get(loId)?.locked !== false,
      status: (pending.has(loId) && own.get(loId)?.status) || node.status || '',
    })),
  });
}

/** Keeps a course on the device as the platform tells it. It is there before its picture, for which this waits. */
export async function insertDataOnDatabase(originalDomain: string, userId: string, course: CourseDetail) {
  const { courseId, backgroundImage, thumbnail } = course;
  Database.writeCourse({
    ...course,
    originalDomain,
    backgroundImage: { ...backgroundImage, aspectRatio: String(backgroundImage.aspectRatio) },
    currentRating: course.currentRating ?? 0,
    thumbnail: undefined,
  });
  writeStatus(originalDomain, userId, course);
  if (!thumbnail) return;

  const address = buildUrlWithProtocol(thumbnail);
  const row = () => Database.getCourseByKey(originalDomain, courseId);
  if (row()?.thumbnail === thumbnailPath(originalDomain, address)) return;
  const path = await downloadFile(originalDomain, address).catch(() => undefined);
  Database.write(() => {
    const stored = row();
    if (stored && path) stored.thumbnail = path;
  });
}
