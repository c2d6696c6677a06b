import type { ServerAcceptance } from './acceptance';
import { type ServerTerms, toTermsAndConditionsResponse } from './termsMapper';

type Id = string | number;

export const toTermsAndConditionsRequest = (id: Id) => ({ id, answer: true as const });
export type TermsAndConditionsRequest = ReturnType<typeof toTermsAndConditionsRequest>;

export const toTrackTermsAndConditionsRequest = ({ id }: TermsAndConditionsRequest) => ({
  tc: { id, answer: true },
});

export const toTrackTermsAndConditionsResponse = (server: ServerAcceptance) => ({
  success: server.success ?? false,
  messages: server.message ?? [],
});
export type TrackTermsAndConditionsResponse = ReturnType<typeof toTrackTermsAndConditionsResponse>;

export type ServerTermsProfile = { tc: ServerTerms & { track_id?: Id; id_tc_version?: Id } };

/** The terms that the user has accepted. */
export function toTrackTermsAndConditionsProfileResponse({ tc }: ServerTermsProfile, language: string) {
  const { id: tc_id, ...texts } = toTermsAndConditionsResponse({ tc }, language);
  return { ...texts, tc_id, track_id: tc.track_id ?? '', id_tc_version: tc.id_tc_version ?? '' };
}
export type TermsAndConditionsProfile = ReturnType<typeof toTrackTermsAndConditionsProfileResponse>;

export const toSetTrackTermsAndConditionsProfileRequest = (
  trackId: Id,
  idTcVersion: Id,
  answer: boolean,
) => ({ trackId, payload: { id_tc_version: idTcVersion, track_answer: answer } });
export type TrackTermsProfileRequest = ReturnType<typeof toSetTrackTermsAndConditionsProfileRequest>;
