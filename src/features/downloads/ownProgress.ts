import { Database } from '#/core/database';

/** One learner's copy of a course. */
export type Owner = { originalDomain: string; userId: string; courseId: string };
type Node = { resourceId?: string | null; type: string };

export const getTracking = ({ originalDomain, userId }: Owner, { resourceId, type }: Node) =>
  resourceId ? Database.getTrackingByKey(originalDomain, resourceId, type, userId) : undefined;

/** The platform does not know yet what the learner has done in it without a connection. */
export const isPending = (owner: Owner, node: Node) => Boolean(getTracking(owner, node)?.timestamp);
