import { call, put } from 'typed-redux-saga';

import type { ActionOf } from '#/core/requests/family';
import { requestFlow, signedIn } from '#/core/requests/flow';
import * as sessionService from '#/features/learning/sessionService';
import * as Session from './courseSessionActions';

export const getSessionsDetailsSagas = requestFlow(
  ({ courseId }) => Session.getSessionsDetailsFailure(courseId),
  function* ({ payload: { courseId, type } }: ActionOf<typeof Session.getSessionsDetails>) {
    const { aliasDomain, accessToken } = yield* signedIn();
    const getDetails =
      type === 'webinar'
        ? sessionService.getWebinarSessionDetails
        : sessionService.getClassroomSessionDetails;
    const details = yield* call(getDetails, aliasDomain, accessToken, courseId);
    yield* put(Session.getSessionsDetailsSuccess(details, courseId));
  },
);

export const downloadAdditionalFileSagas = requestFlow(
  () => Session.downloadAdditionalFileFailure(),
  function* ({ payload: { url, name }, callbacks }: ActionOf<typeof Session.downloadAdditionalFileRequest>) {
    const uri = yield* call(sessionService.downloadAdditionalFile, url, name);
    yield* put(Session.downloadAdditionalFileSuccess());
    callbacks?.onSuccess?.({ uri, name });
  },
);
