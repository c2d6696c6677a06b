import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { useAppState } from '#/core/state/hooks';
import { trackUserActivity } from '#/core/trackUserActivity';
import { t } from '#/i18n';
import { AcceptancePage } from './AcceptancePage';
import { resetTrackPolicyReducer, trackPolicy } from './policyActions';
import { questionsOfPolicy, usePolicyFields } from './policyFields';
import type { PolicyResponse } from './policyMappers';
import { toPolicyRequest } from './policyRequest';
import { type GateParams, useGatePassing } from './useGatePassing';
import { useRefusalAlert } from './useRefusalAlert';

type Params = GateParams & {
  /** Otherwise it is only shown. */
  isMandatoryScreen?: boolean;
  policy?: PolicyResponse;
};

export function PolicyScreen({ isMandatoryScreen = true, policy: given, ...params }: Params) {
  const state = useAppState(({ policyReducer }) => policyReducer);
  const { sendingRequest, checkPolicyResponse: check } = state;
  const policy = given ?? (check?.needUpdate ? check.policyResponse : state.policy);
  const fields = usePolicyFields(isMandatoryScreen && policy ? questionsOfPolicy(policy) : []);
  const pass = useGatePassing(params);
  const complain = useRefusalAlert('policyReducer');
  const dispatch = useDispatch();
  useEffect(() => () => void dispatch(resetTrackPolicyReducer()), [dispatch]);

  const onConfirm = () => {
    if (!policy) return;
    const request = toPolicyRequest(fields.policyFields, policy.policyData.policyId);
    const onSuccess = ({ success }: { success: boolean }) => (success ? pass() : complain());
    dispatch(trackPolicy(request, { onSuccess, onError: complain }));
    trackUserActivity('BF_1_11_PP_acceptance_after_login');
  };
  return (
    <AcceptancePage
      title={`${t('glossary._TERMS')} & ${t('lti.Privacy')}`}
      text={policy?.policyData}
      isLoading={sendingRequest}
      gate={
        isMandatoryScreen
          ? {
              ...fields,
              onConfirm,
              isSending: sendingRequest,
              refusalNotice: t('mobile.Login and accept the Privacy Policy to continue using the app'),
            }
          : undefined
      }
    />
  );
}
