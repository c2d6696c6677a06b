import { type ActionCallbacks, requestFamily } from '#/core/requests/family';
import type { MarkOutdatedResult } from '#/features/learning/enrollmentBadgeMapper';
import type { CourseId } from './courseActions';

const withId = (id: CourseId, callbacks?: ActionCallbacks<object>) => ({ payload: { id }, callbacks });

const hide = requestFamily('HIDE_COURSE_', { request: withId });
export const { HIDE_COURSE_REQUEST, HIDE_COURSE_SUCCESS, HIDE_COURSE_FAILURE } = hide.types;
export const { request: hideCourseRequest, success: hideCourseSuccess, failure: hideCourseFailure } = hide;

const unhide = requestFamily('UNHIDE_COURSE_', { request: withId });
export const { UNHIDE_COURSE_REQUEST, UNHIDE_COURSE_SUCCESS, UNHIDE_COURSE_FAILURE } = unhide.types;
export const {
  request: unhideCourseRequest,
  success: unhideCourseSuccess,
  failure: unhideCourseFailure,
} = unhide;

const markOutdated = requestFamily('MARK_COURSE_OUTDATED_', {
  request: (id: CourseId, callbacks?: ActionCallbacks<MarkOutdatedResult>) => ({
    payload: { id },
    callbacks,
  }),
});
export const { MARK_COURSE_OUTDATED_REQUEST, MARK_COURSE_OUTDATED_SUCCESS, MARK_COURSE_OUTDATED_FAILURE } =
  markOutdated.types;
export const {
  request: markCourseOutdated,
  success: markCourseOutdatedSuccess,
  failure: markCourseOutdatedFailure,
} = markOutdated;

export const courseCuration = { hide, unhide, markOutdated };
