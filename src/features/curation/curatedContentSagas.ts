import { call, put } from 'typed-redux-saga';

import { getHttpClient } from '#/core/http/client';
import type { ActionOf } from '#/core/requests/family';
import { requestFlow, signedIn } from '#/core/requests/flow';
import { toPathSegment } from '#/core/urlUtils';
import {
  type CuratedContentExclusion,
  type markSorvellaContentNotInteresting,
  markSorvellaContentNotInterestingFailure,
  markSorvellaContentNotInterestingSuccess,
  type undoMarkSorvellaContentNotInteresting,
  undoMarkSorvellaContentNotInterestingFailure,
  undoMarkSorvellaContentNotInterestingSuccess,
} from './curatedContentActions';

const EXCLUSIONS = '/share/v1/discover/exclusion';

type Id = number | string;
type Answer = { data: { item: { id: Id; content_id: Id; user_id: Id } } };
const toExclusion = ({ data: { item } }: Answer): CuratedContentExclusion => ({
  id: item.id,
  contentId: item.content_id,
  userId: item.user_id,
});

type Item = ActionOf<typeof markSorvellaContentNotInteresting>['payload'];

async function exclude(baseUrl: string, accessToken: string, item: Item) {
  const body = {
    content_id: item.assetId,
    title: item.title,
    description: item.description,
    link_url: item.linkUrl,
    skill: item.skill,
  };
  return toExclusion(await getHttpClient({ baseUrl, accessToken }).post<Answer>(EXCLUSIONS, body));
}

async function include(baseUrl: string, accessToken: string, exclusionId: Id) {
  const path = `${EXCLUSIONS}/${toPathSegment(exclusionId)}`;
  return toExclusion(await getHttpClient({ baseUrl, accessToken }).delete<Answer>(path));
}

export const markSorvellaContentNotInterestingSagas = requestFlow(
  () => markSorvellaContentNotInterestingFailure(),
  function* ({ payload, callbacks }: ActionOf<typeof markSorvellaContentNotInteresting>) {
    const { aliasDomain, accessToken } = yield* signedIn();
    const exclusion = yield* call(exclude, aliasDomain, accessToken, payload);
    yield* put(markSorvellaContentNotInterestingSuccess());
    callbacks?.onSuccess?.(exclusion);
  },
);

export const undoMarkSorvellaContentNotInterestingSagas = requestFlow(
  () => undoMarkSorvellaContentNotInterestingFailure(),
  function* ({ payload, callbacks }: ActionOf<typeof undoMarkSorvellaContentNotInteresting>) {
    const { aliasDomain, accessToken } = yield* signedIn();
    const exclusion = yield* call(include, aliasDomain, accessToken, payload.sorvellaContentDeletedId);
    yield* put(undoMarkSorvellaContentNotInterestingSuccess());
    callbacks?.onSuccess?.(exclusion);
  },
);
