import { getHttpClient } from '#/core/http/client';
import { type ServerPolicy, toCheckPolicyResponse } from './policyMappers';

export async function checkPolicy(
  baseUrl: string,
  accessToken: string,
  userId: string,
  subdomainId: string | undefined,
  language: string,
) {
  const { data } = await getHttpClient({ baseUrl, accessToken }).get<{ data?: Partial<ServerPolicy>[] }>(
    'manage/v1/policy/track/check',
    { user_id: userId, subdomain_id: subdomainId },
  );
  return toCheckPolicyResponse(data ?? [], language);
}
