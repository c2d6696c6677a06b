import { call, put } from 'typed-redux-saga';

import type { ActionOf } from '#/core/requests/family';
import { requestFlow, signedIn } from '#/core/requests/flow';
import * as sessionService from '#/features/learning/sessionService';
import * as Webinar from './webinarActions';

export const joinWebinarSagas = requestFlow(
  () => Webinar.joinWebinarFailure(),
  function* ({ payload, callbacks }: ActionOf<typeof Webinar.joinWebinar>) {
    const { courseId, sessionId, sessionDateId } = payload;
    const { aliasDomain, accessToken } = yield* signedIn();
    const entry = yield* call(
      sessionService.joinWebinar,
      aliasDomain,
      accessToken,
      courseId,
      sessionId,
      sessionDateId,
    );
    yield* put(Webinar.joinWebinarSuccess());
    callbacks?.onSuccess?.(entry);
  },
  { skipNoConnectionScreen: true },
);
