import type { LOStatus } from '#/core/appConstants/courses';

/** How far a learner is with a learning object. */
export type LoStatus = (typeof LOStatus)[keyof typeof LOStatus];

/** What the player needs to know of each learning object that it steps through. */
export type LoItem = {
  id: string;
  courseId: string;
  type: string;
  title: string;
  /** The description, or the name of the type. */
  info: string;
  /** The learner's; that of the signature is the course's own word for it. */
  status: string;
  resourceId: string;
  /** Others have to be completed first. */
  locked: boolean;
};

/** What a report tells beside the status: how far a video or a document has been seen, answers, or homework. */
export type LoTrackingBody = { track: { bookmark?: number; complete?: boolean } | Record<string, unknown> };
