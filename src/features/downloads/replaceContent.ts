import { extractLoId } from '#/core/commonUtils';
import { Database } from '#/core/database';
import { flattenChildren } from '#/features/learning/courseTreeHelpers';
import { getTracking, type Owner } from './ownProgress';

type Content = { resourceId: string; type: string };
type Tracks = NonNullable<ReturnType<typeof getTracking>>['tracks'];

/** What of the old content's progress the new one can go on with. */
function carryOver(tracks: Tracks, scoIds: string[]) {
  const known = new Map(tracks?.scoItems.map(({ scoId, cmiList }) => [scoId, cmiList]));
  const scoItems = scoIds.map(scoId => ({ scoId, cmiList: [...(known.get(scoId) ?? [])] }));
  return Database.deepSnapshot({ bookmark: tracks?.bookmark, scoItems });
}

/**
 * A learning object has new content on the device. All who had the old one go on there, also with what the platform has
 * not heard of yet.
 */
export function replaceContent(owner: Owner, loId: string, content: Content) {
  const { originalDomain, courseId } = owner;
  const nodes = flattenChildren(Database.getCourseByCourseId(originalDomain, courseId).tree);
  const own = nodes.filter(node => extractLoId(node.loId) === loId);
  const old = own.find(({ resourceId }) => resourceId && resourceId !== content.resourceId);
  if (!old) return;

  const { scoItems = [] } =
    Database.getResourceByKey(originalDomain, content.resourceId, content.type)?.metadata ?? {};
  const scoIds = scoItems.map(({ scoId }) => scoId);
  Database.write(() => {
    for (const { userId } of Database.getCourseMetadataByCourseId(originalDomain, courseId)) {
      const learner = { originalDomain, courseId, userId };
      const before = getTracking(learner, old);
      const isKnown = !before?.timestamp && getTracking(learner, content);
      if (!before || isKnown) continue;
      const tracks = carryOver(before.tracks, scoIds);
      Database.createTracking({ originalDomain, userId, ...content, tracks });
    }
    for (const node of own) Object.assign(node, content);
  });
}
