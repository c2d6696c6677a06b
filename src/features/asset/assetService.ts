import { getHttpClient } from '#/core/http/client';
import { listOf } from '#/core/listOf';
import { toPathSegment } from '#/core/urlUtils';
import type { CommentKind } from '#/ui/comments/CommentViewItem';
import {
  type ServerComment,
  type ServerComments,
  toAssetComment,
  toAssetCommentsResponse,
} from './assetCommentMapper';
import {
  type MediaSignature,
  type ServerAsset,
  type ServerPlaylist,
  type ServerRelated,
  toAsset,
  toPlaylist,
  toRating,
  toRelateds,
} from './assetMapper';
import type { Id } from './assetRecords';

type Answer<Data = unknown> = { data: Data };
export type SortDirection = 'asc' | 'desc';

const assetAt = (id: Id) => `/share/v1/assets/${toPathSegment(id)}`;
const commentAt = (id: Id, kind: CommentKind = 'comments') => `/share/v1/${kind}/${toPathSegment(id)}`;

export async function getAsset(baseUrl: string, accessToken: string, assetId: Id, signature: MediaSignature) {
  const client = getHttpClient({ baseUrl, accessToken });
  return toAsset((await client.get<Answer<ServerAsset>>(assetAt(assetId))).data, signature);
}

const MOST_RELATED = 7;
export async function getRelateds(baseUrl: string, accessToken: string, assetId: Id) {
  const { data } = await getHttpClient({ baseUrl, accessToken }).get<Answer<{ items: ServerRelated[] }>>(
    `/share/v1/similars/${toPathSegment(assetId)}`,
    { page_size: MOST_RELATED, page: 1 },
  );
  return listOf(data.items)
    .filter(({ type_id }) => type_id !== 'playlist')
    .map(toRelateds);
}

export async function track(baseUrl: string, accessToken: string, id: Id) {
  await getHttpClient({ baseUrl, accessToken }).put(`${assetAt(id)}/track`);
}

export async function rating(baseUrl: string, accessToken: string, assetId: Id, stars: number) {
  const client = getHttpClient({ baseUrl, accessToken });
  const path = `${assetAt(assetId)}/rating`;
  return toRating((await client.put<Answer<Parameters<typeof toRating>[0]>>(path, { rating: stars })).data);
}

export async function getPlaylist(baseUrl: string, accessToken: string, playlistId: Id) {
  const path = `/vorn/share/v1/playlist/${toPathSegment(playlistId)}`;
  return toPlaylist(await getHttpClient({ baseUrl, accessToken }).get<ServerPlaylist>(path));
}

/** The platform keeps comments of assets as questions of this type. */
const COMMENT = 2;
export async function getComments(
  baseUrl: string,
  accessToken: string,
  assetId: Id,
  sortDirection: SortDirection,
) {
  const { data } = await getHttpClient({ baseUrl, accessToken }).get<Answer<ServerComments>>(
    '/share/v1/questions',
    {
      id_asset: assetId,
      type_question: COMMENT,
      page_size: -1,
      sort_attr: 'id',
      sort_dir: sortDirection,
    },
  );
  return toAssetCommentsResponse(data);
}

export async function setComment(baseUrl: string, accessToken: string, assetId: Id, text: string) {
  const client = getHttpClient({ baseUrl, accessToken });
  const body = { id_asset: assetId, title: text };
  return toAssetComment((await client.post<Answer<ServerComment>>('/share/v1/comments', body)).data);
}

export async function editComment(baseUrl: string, accessToken: string, commentId: Id, text: string) {
  const client = getHttpClient({ baseUrl, accessToken });
  return (await client.put<Answer>(commentAt(commentId), { title: text })).data;
}

export async function replyComment(baseUrl: string, accessToken: string, commentId: Id, text: string) {
  const client = getHttpClient({ baseUrl, accessToken });
  return (await client.post<Answer>(`${commentAt(commentId)}/reply`, { content: text })).data;
}

export async function deleteAssetComment(baseUrl: string, accessToken: string, commentId: Id) {
  return (await getHttpClient({ baseUrl, accessToken }).delete<Answer>(commentAt(commentId))).data;
}

const evaluate =
  (method: 'put' | 'delete') =>
  async (baseUrl: string, accessToken: string, commentId: Id, kind: CommentKind) => {
    const path = `${commentAt(commentId, kind)}/evaluate`;
    return (await getHttpClient({ baseUrl, accessToken })[method]<Answer>(path)).data;
  };
export const likeComment = evaluate('put');
export const dislikeComment = evaluate('delete');
