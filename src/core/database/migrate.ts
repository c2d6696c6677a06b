import { extractLoId } from '#/core/commonUtils';
import type { ObjectDatabase } from '#/device/objects';
import { courseSchema, courseStatusSchema, type LoRow } from './schemas/courses';
import { trackingSchema } from './schemas/packages';
import { lmsSchema } from './schemas/platforms';

/** Brings what an older version of the app has written up to date. */
export function migrate(oldVersion: number, transaction: ObjectDatabase) {
  if (oldVersion < 11) addCustomSettings(transaction);
  if (oldVersion < 13) nameUnsentWork(transaction);
}

/** All of their fields have defaults. */
function addCustomSettings(transaction: ObjectDatabase) {
  for (const { bootstrap } of transaction.query(lmsSchema)) {
    if (bootstrap?.settings) Object.assign(bootstrap.settings, { customSettings: {} });
  }
}

const leavesOf = (nodes: readonly LoRow[]): LoRow[] =>
  nodes.flatMap(node => (node.children.length ? leavesOf(node.children) : [node]));

/** Where it was done had to be looked up in the courses, which may have changed since. */
function nameUnsentWork(transaction: ObjectDatabase) {
  const waiting = transaction.query(trackingSchema).filter(({ timestamp }) => timestamp);
  for (const row of waiting) {
    const { originalDomain, userId, resourceId, type } = row;
    for (const { courseId, tree } of transaction.query(courseSchema, { originalDomain })) {
      const leaf = leavesOf(tree).find(node => node.resourceId === resourceId && node.type === type);
      const [own] = transaction.query(courseStatusSchema, { originalDomain, userId, courseId });
      const status = own?.tree.find(({ loId }) => loId === leaf?.loId)?.status;
      if (!leaf || !status) continue;
      row.unsent = [{ courseId, loId: extractLoId(leaf.loId), status, refusedAt: undefined }];
      break;
    }
  }
}
