import { type LocalizedText, toExactText } from '#/core/localizedText';

type Id = string | number;
export type ServerPolicyProfile = {
  policy: {
    track_id?: Id;
    answer?: number;
    policy_id?: Id;
    id_policy_version?: Id;
    policy_acceptance_message: LocalizedText;
    policy_header: LocalizedText;
    policy_body: LocalizedText;
  };
  sub_policy: { id: Id; answer: number; mandatory: number; sub_policy_acceptance_message: LocalizedText }[];
};

/** What the user has agreed to. */
export const toGetTrackPolicyProfileResponse = ({ policy, sub_policy }: ServerPolicyProfile) => ({
  policyData: {
    trackId: policy.track_id ?? '',
    answer: policy.answer ?? 0,
    policyId: policy.policy_id ?? '',
    idPolicyVersion: policy.id_policy_version ?? '',
    message: toExactText(policy.policy_acceptance_message),
    header: toExactText(policy.policy_header),
    body: toExactText(policy.policy_body),
  },
  subPoliciesData: sub_policy.map(({ id, answer, mandatory, sub_policy_acceptance_message }) => ({
    subPolicyId: id,
    answer,
    mandatory,
    message: toExactText(sub_policy_acceptance_message),
  })),
});
export type PolicyProfile = ReturnType<typeof toGetTrackPolicyProfileResponse>;

type Answer = { id: Id; answer: boolean };

export const toSetTrackPolicyProfileRequest = (
  trackId: Id = '',
  idPolicyVersion: Id = '',
  answer: boolean,
  subPolicies: Answer[],
) => ({
  trackId,
  payload: { id_policy_version: idPolicyVersion, track_answer: answer, sub_policy: subPolicies },
});
export type TrackPolicyProfileRequest = ReturnType<typeof toSetTrackPolicyProfileRequest>;
