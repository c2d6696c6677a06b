import { getHttpClient } from '#/core/http/client';
import { sendAcceptance } from './acceptance';
import { type ServerTerms, toTermsAndConditionsResponse } from './termsMapper';
import {
  type ServerTermsProfile,
  type TermsAndConditionsRequest,
  type TrackTermsProfileRequest,
  toTrackTermsAndConditionsProfileResponse,
  toTrackTermsAndConditionsRequest,
  toTrackTermsAndConditionsResponse,
} from './termsRequest';

const TERMS = 'manage/v1/termsandconditions';
const TRACK = `${TERMS}/track`;

export async function getTermsAndConditions(baseUrl: string, id: string | number, language: string) {
  const path = `${TERMS}/${encodeURIComponent(id)}/versions/latest`;
  const { data } = await getHttpClient({ baseUrl }).get<{ data: { tc: ServerTerms } }>(path);
  return toTermsAndConditionsResponse(data, language);
}

export const trackTermsAndConditions = async (
  baseUrl: string,
  accessToken: string,
  request: TermsAndConditionsRequest,
) =>
  toTrackTermsAndConditionsResponse(
    await sendAcceptance(baseUrl, accessToken, TRACK, toTrackTermsAndConditionsRequest(request)),
  );

export const getTrackTermsAndConditionsProfile = (baseUrl: string, accessToken: string, language: string) =>
  getHttpClient({ baseUrl, accessToken })
    .get<{ data: ServerTermsProfile }>(TRACK)
    .then(({ data }) => toTrackTermsAndConditionsProfileResponse(data, language));

export const setTrackTermsAndConditionsProfile = (
  baseUrl: string,
  accessToken: string,
  { trackId, payload }: TrackTermsProfileRequest,
) =>
  getHttpClient({ baseUrl, accessToken })
    .put<{ data?: { success?: unknown } }>(`${TRACK}/${encodeURIComponent(trackId)}`, payload)
    .then(({ data }) => data);
