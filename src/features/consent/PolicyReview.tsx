import { useDispatch, useStore } from 'react-redux';

import type { AppState } from '#/core/state/appState';
import { useAppState } from '#/core/state/hooks';
import { t } from '#/i18n';
import { useFailureNotice } from '#/ui/useFailureNotice';
import { getTrackPolicyProfile } from './policyActions';
import { ReviewPage } from './ReviewPage';
import { useConsentDialog } from './useConsentDialog';

/** The privacy policy, each part of which can be agreed to or not. */
export function PolicyReview() {
  const { policy, sendingRequest } = useAppState(({ policyReducer }) => policyReducer);
  const store = useStore<AppState>();
  const openDialog = useConsentDialog();
  const onError = useFailureNotice();
  const dispatch = useDispatch();

  const onSuccess = () => {
    const { policyProfile } = store.getState().policyReducer;
    if (policy && policyProfile) openDialog(policyProfile);
  };
  return (
    <ReviewPage
      title={t('standard.Privacy Policy')}
      text={policy?.policyData}
      buttonLabel={t('mobile.Manage Privacy Policy')}
      isBusy={sendingRequest}
      onPress={() => dispatch(getTrackPolicyProfile({ onSuccess, onError }))}
    />
  );
}
