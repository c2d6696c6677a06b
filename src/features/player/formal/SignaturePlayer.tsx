import { useDispatch } from 'react-redux';

import { COMPLETED_COURSE } from '#/core/appConstants/courses';
import { useAppState } from '#/core/state/hooks';
import { canSignBy } from '#/features/learning/eSignature';
import { useLeave } from '#/navigation/leaving';
import { ESignatureVerification } from '../eSignature/ESignatureVerification';
import * as Lo from '../loActions';
import type { Stage } from './stage';

export function SignaturePlayer({ item, user, statusCourse, showToast, navigationBarHeight }: Stage) {
  const dispatch = useDispatch();
  const { sendingRequest } = useAppState(state => state.loReducer);
  const eSignature = useAppState(state => state.appConfigReducer.bootstrap?.settings.eSignature);
  const { email = '', authenticatorAppPairDate } = user;
  const signer = { eSignature, user };
  return (
    <ESignatureVerification
      putESignatureOTP={(...request) => dispatch(Lo.putESignatureOTP(...request))}
      sendESignatureMail={callbacks => dispatch(Lo.sendESignatureMail(callbacks))}
      putESignatureRecovery={(...request) => dispatch(Lo.putESignatureRecovery(...request))}
      sendingRequest={sendingRequest}
      email={email}
      authenticatorAppEnabled={canSignBy(signer, 'authenticatorapp') && Boolean(authenticatorAppPairDate)}
      emailEnabled={canSignBy(signer, 'email') && Boolean(email)}
      notRequired={(statusCourse === COMPLETED_COURSE) !== (item.status === 'signed')}
      onClose={useLeave()}
      showToast={showToast}
      navigationBarHeight={navigationBarHeight}
    />
  );
}
