import { call, put, select } from 'typed-redux-saga';

import type { ActionOf } from '#/core/requests/family';
import { requestFlow, signedIn } from '#/core/requests/flow';
import type { AppState } from '#/core/state/appState';
import * as learningObjectService from '#/features/learning/learningObjectService';
import * as Lo from './loActions';

const courseIdOf = (state: AppState) => state.courseReducer.course?.courseId ?? '';

export const putESignatureOTPSagas = requestFlow(
  () => Lo.putESignatureOTPFailure(),
  function* ({ payload, callbacks }: ActionOf<typeof Lo.putESignatureOTP>) {
    const courseId = yield* select(courseIdOf);
    const { aliasDomain, accessToken } = yield* signedIn();
    yield* call(learningObjectService.putEsignatureOTP, aliasDomain, accessToken, courseId, payload);
    yield* put(Lo.putESignatureOTPSuccess());
    callbacks?.onSuccess?.({});
  },
);

export const sendESignatureMailSagas = requestFlow(
  () => Lo.sendESignatureMailFailure(),
  function* ({ callbacks }: ActionOf<typeof Lo.sendESignatureMail>) {
    const { aliasDomain, accessToken } = yield* signedIn();
    yield* call(learningObjectService.sendESignatureMail, aliasDomain, accessToken);
    yield* put(Lo.sendESignatureMailSuccess());
    callbacks?.onSuccess?.(undefined);
  },
  { skipNoConnectionScreen: true },
);

export const putESignatureRecoverySagas = requestFlow(
  () => Lo.putESignatureRecoveryFailure(),
  function* ({ payload, callbacks }: ActionOf<typeof Lo.putESignatureRecovery>) {
    const courseId = yield* select(courseIdOf);
    const { aliasDomain, accessToken } = yield* signedIn();
    const { putEsignatureRecovery } = learningObjectService;
    const { recoveryCode } = yield* call(putEsignatureRecovery, aliasDomain, accessToken, courseId, payload);
    yield* put(Lo.putESignatureRecoverySuccess());
    callbacks?.onSuccess?.(recoveryCode);
  },
);
