const join = (...parts: string[]) => parts.join('-');

// The order of the parts differs from kind to kind, and rows on devices have it.
export const keyForCourse = (originalDomain: string, courseId: string) => join(originalDomain, courseId);
export const keyForCourseMetadata = (originalDomain: string, userId: string, courseId: string) =>
  join(originalDomain, userId, courseId);
export const keyForCourseStatus = (originalDomain: string, courseId: string, userId: string) =>
  join(originalDomain, courseId, userId);
export const keyForLms = (originalDomain: string) => originalDomain;
export const keyForResource = (originalDomain: string, resourceId: string, type: string) =>
  join(originalDomain, resourceId, type);
export const keyForTracking = (originalDomain: string, resourceId: string, type: string, userId: string) =>
  join(originalDomain, resourceId, type, userId);
/** A completion stands beside the place that was reached after it. */
export const keyForUnsentWork = (
  originalDomain: string,
  userId: string,
  loId: string,
  isCompleted: boolean,
) => join(originalDomain, userId, loId, isCompleted ? 'completed' : 'place');
export const keyForUser = (originalDomain: string, userId: string) => join(originalDomain, userId);
export const keyForScorm = (originalDomain: string, resourceId: string, userId: string) =>
  join(originalDomain, resourceId, userId);
export const keyForTranslationList = (aliasDomain: string, languageCode: string) =>
  join(aliasDomain, languageCode);
