import { getHttpClient } from '#/core/http/client';
import { toPathSegment } from '#/core/urlUtils';
import { type ServerAcknowledge, toAcknowledge } from './quizAcknowledgeMapper';
import { type ServerPlayParams, toPlayParams } from './quizPlayParamsMapper';
import type { QuizTrackAction } from './quizRecords';
import { toTrackAction } from './quizTrackMapper';
import { type ServerPresignedData, toPresignedData } from './quizUserStatusMapper';

type Answer<Data> = { data: Data };
const pathOf = (quizId: string) => `/learn/v1/lo/${toPathSegment(quizId)}`;

export async function getPlayParams(baseUrl: string, accessToken: string, quizId: string) {
  const client = getHttpClient({ baseUrl, accessToken });
  const { data } = await client.get<Answer<{ launch_params: ServerPlayParams }>>(`${pathOf(quizId)}/play`);
  return toPlayParams(data.launch_params);
}

/** Takes a step of the test, with the answers of the page that is left. */
export async function track(
  baseUrl: string,
  accessToken: string,
  quizId: string,
  trackAction: QuizTrackAction,
) {
  const client = getHttpClient({ baseUrl, accessToken });
  const body = toTrackAction(trackAction);
  const { data } = await client.post<Answer<{ acknowledge: ServerAcknowledge }>>(
    `${pathOf(quizId)}/track`,
    body,
  );
  return toAcknowledge(data.acknowledge);
}

export async function getPresignedUrl(
  baseUrl: string,
  accessToken: string,
  filename: string,
  mime: string,
  cdnQs: Record<string, string>,
  toggle: boolean,
) {
  const query = {
    operation: 'write',
    filename,
    mime,
    collection: 'test',
    keep_original_filename: true,
  };
  const client = getHttpClient({ baseUrl, accessToken });
  const { data } = await client.get<Answer<ServerPresignedData>>('/manage/v1/upload/presigned_url', query);
  return toPresignedData(data, cdnQs, toggle);
}
