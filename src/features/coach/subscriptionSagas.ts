import { call, delay, put, race } from 'typed-redux-saga';

import type { ActionOf } from '#/core/requests/family';
import { buildSetting } from '#/device/buildSettings';
import { deviceInfo, os } from '#/device/system';
import {
  type deletePushToken,
  deletePushTokenFailure,
  deletePushTokenSuccess,
  type setPushToken,
  setPushTokenFailure,
  setPushTokenSuccess,
} from '#/features/push/pushTokenActions';
import { coachContext, coachFlow, coachState, PATIENCE, waitForChannelId } from './coachContext';
import { getChannelId } from './virtualCoachActions';
import * as virtualCoachService from './virtualCoachService';

export const setPushTokenSaga = coachFlow(
  setPushTokenFailure,
  function* (request: ActionOf<typeof setPushToken>) {
    const { channelId } = yield* coachState();
    if (!channelId) {
      yield* put(getChannelId());
      return yield* waitForChannelId(request);
    }
    const { baseUrl, accessToken, identity } = yield* coachContext();
    yield* call(
      virtualCoachService.setPushToken,
      baseUrl,
      accessToken,
      channelId,
      identity,
      request.payload.fcmToken,
      os,
      deviceInfo.version,
      buildSetting('FIREBASE_CONFIGURATION_PROJECT_ID') ?? '',
      buildSetting('FIREBASE_CONFIGURATION_FILE_PATH') ?? '',
    );
    yield* put(setPushTokenSuccess());
  },
  { skipNoConnectionScreen: true },
);

/**
 * The sign-out waits for the outcome. So no failure goes to the central error handler: a token that has run out would
 * begin another sign-out there.
 */
export function* deletePushTokenSaga({ payload }: ActionOf<typeof deletePushToken>) {
  try {
    const { baseUrl, accessToken, identity } = yield* coachContext();
    let { channelId } = yield* coachState();
    if (!channelId) {
      const lookUp = call(virtualCoachService.getChannelId, baseUrl, accessToken, identity);
      ({ channelId } = yield* race({ channelId: lookUp, tooLate: delay(PATIENCE) }));
    }
    if (!channelId) throw new Error('The coach does not answer');
    const service = virtualCoachService.deletePushToken;
    yield* call(service, baseUrl, accessToken, channelId, identity, payload.fcmToken);
    yield* put(deletePushTokenSuccess());
  } catch {
    yield* put(deletePushTokenFailure());
  }
}
