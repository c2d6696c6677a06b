import { getHttpClient } from '#/core/http/client';
import { sendAcceptance } from './acceptance';
import { type ServerPolicy, toCheckPolicyResponse, toPolicyResponse } from './policyMappers';
import {
  type ServerPolicyProfile,
  type TrackPolicyProfileRequest,
  toGetTrackPolicyProfileResponse,
} from './policyProfile';
import { type PolicyRequest, toTrackPolicyRequest, toTrackPolicyResponse } from './policyRequest';

const TRACK = 'manage/v1/policy/track';

export async function getPolicy(baseUrl: string, policyId: string | number, language: string) {
  const path = `manage/v1/policy/${encodeURIComponent(policyId)}/versions/latest`;
  const { data } = await getHttpClient({ baseUrl }).get<{ data: ServerPolicy }>(path);
  return toPolicyResponse(data, language);
}

export async function checkPolicy(
  baseUrl: string,
  accessToken: string,
  userId: string,
  subdomainId: string | undefined,
  language: string,
) {
  const { data } = await getHttpClient({ baseUrl, accessToken }).get<{ data?: Partial<ServerPolicy>[] }>(
    `${TRACK}/check`,
    { user_id: userId, subdomain_id: subdomainId },
  );
  return toCheckPolicyResponse(data ?? [], language);
}

export const trackPolicy = async (
  baseUrl: string,
  accessToken: string,
  userId: string,
  request: PolicyRequest,
) =>
  toTrackPolicyResponse(
    await sendAcceptance(baseUrl, accessToken, TRACK, toTrackPolicyRequest(userId, request)),
  );

export const getTrackPolicyProfile = (baseUrl: string, accessToken: string) =>
  getHttpClient({ baseUrl, accessToken })
    .get<{ data: ServerPolicyProfile }>(TRACK)
    .then(({ data }) => toGetTrackPolicyProfileResponse(data));

export const setTrackPolicyProfile = (
  baseUrl: string,
  accessToken: string,
  { trackId, payload }: TrackPolicyProfileRequest,
) =>
  getHttpClient({ baseUrl, accessToken })
    .put<{ data?: { success?: unknown; logout?: unknown } }>(
      `${TRACK}/${encodeURIComponent(trackId)}`,
      payload,
    )
    .then(({ data }) => data);
