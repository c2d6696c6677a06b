import { listOf } from '#/core/listOf';
import { type LocalizedText, toText } from '#/core/localizedText';

type Id = string | number;
type ServerSubPolicy = { id?: Id; sub_policy_acceptance_message: LocalizedText; mandatory?: unknown };
export type ServerPolicy = {
  policy: {
    policy_id?: Id;
    policy_acceptance_message: LocalizedText;
    policy_header: LocalizedText;
    policy_body: LocalizedText;
    enable_sub_policies?: boolean;
  };
  sub_policy?: ServerSubPolicy[] | null;
};

export function toPolicyResponse({ policy, sub_policy: subPolicies }: ServerPolicy, language: string) {
  return {
    policyData: {
      policyId: policy.policy_id ?? '',
      message: toText(policy.policy_acceptance_message, language),
      header: toText(policy.policy_header, language),
      body: toText(policy.policy_body, language),
      subPoliciesEnabled: policy.enable_sub_policies ?? false,
    },
    subPoliciesData: listOf(subPolicies).map(({ id, sub_policy_acceptance_message, mandatory }) => ({
      subPolicyId: id ?? '',
      message: toText(sub_policy_acceptance_message, language),
      mandatory: mandatory === 1,
    })),
  };
}

export type PolicyResponse = ReturnType<typeof toPolicyResponse>;
/** Whether the user must accept a policy, and which. */
export type PolicyCheck = { needUpdate: boolean; policyResponse?: PolicyResponse };

export function toCheckPolicyResponse([first]: Partial<ServerPolicy>[], language: string): PolicyCheck {
  if (!first?.policy) return { needUpdate: false };
  return { needUpdate: true, policyResponse: toPolicyResponse({ ...first, policy: first.policy }, language) };
}
