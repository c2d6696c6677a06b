import { call, put } from 'typed-redux-saga';

import type { ActionOf } from '#/core/requests/family';
import { requestFlow, signedIn } from '#/core/requests/flow';
import * as courseService from '#/features/learning/courseService';
import * as Course from './courseActions';

export const ratingCourseSagas = requestFlow(
  ({ courseId }) => Course.ratingCourseFailure(courseId),
  function* ({ payload: { courseId, stars } }: ActionOf<typeof Course.ratingCourse>) {
    const { aliasDomain, accessToken } = yield* signedIn();
    const result = yield* call(courseService.rating, aliasDomain, accessToken, courseId, stars);
    yield* put(Course.ratingCourseSuccess(courseId, result, true));
  },
);

export const getCourseNewRatingSagas = requestFlow(
  ({ courseId }) => Course.getNewRatingFailure(courseId),
  function* ({ payload: { courseId } }: ActionOf<typeof Course.ratingCourseSuccess>) {
    const { aliasDomain, accessToken } = yield* signedIn();
    const rating = yield* call(courseService.getNewRating, aliasDomain, accessToken, courseId);
    yield* put(Course.getNewRatingSuccess(rating, courseId));
  },
);
