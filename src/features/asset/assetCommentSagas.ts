import { call, put } from 'typed-redux-saga';

import type { ActionCallbacks, ActionOf, AppAction } from '#/core/requests/family';
import { requestFlow, signedIn } from '#/core/requests/flow';
import * as Comment from './assetCommentActions';
import * as assetService from './assetService';

type Request<Payload, Answer> = { type: string; payload: Payload; callbacks?: ActionCallbacks<Answer> };

/** Asks the platform, and hands its answer on. Without a connection it is the caller who tells the learner. */
const commentFlow = <Payload extends object, Answer>(
  ask: (baseUrl: string, accessToken: string, payload: Payload) => Promise<Answer>,
  success: (answer: Answer, payload: Payload) => AppAction,
  failure: () => AppAction,
) =>
  requestFlow(
    failure,
    function* ({ payload, callbacks }: Request<Payload, Answer>) {
      const { aliasDomain, accessToken } = yield* signedIn();
      const answer = yield* call(() => ask(aliasDomain, accessToken, payload));
      yield* put(success(answer, payload));
      callbacks?.onSuccess?.(answer);
    },
    { skipNoConnectionScreen: true },
  );

type PayloadOf<Creator> = ActionOf<Creator> extends { payload: infer Payload } ? Payload : never;

export const getCommentsSagas = commentFlow(
  (baseUrl, accessToken, { assetId, sortDirection }: PayloadOf<typeof Comment.getComments>) =>
    assetService.getComments(baseUrl, accessToken, assetId, sortDirection),
  (page, { assetId }) => Comment.getCommentsSuccess(page, assetId),
  Comment.getCommentsFailure,
);

export const setCommentSagas = commentFlow(
  (baseUrl, accessToken, { assetId, text }: PayloadOf<typeof Comment.setComment>) =>
    assetService.setComment(baseUrl, accessToken, assetId, text),
  (comment, { assetId }) => Comment.setCommentSuccess(comment, assetId),
  Comment.setCommentFailure,
);

export const editCommentSagas = commentFlow(
  (baseUrl, accessToken, { commentId, text }: PayloadOf<typeof Comment.editComment>) =>
    assetService.editComment(baseUrl, accessToken, commentId, text),
  Comment.editCommentSuccess,
  Comment.editCommentFailure,
);

export const replyCommentSagas = commentFlow(
  (baseUrl, accessToken, { commentId, text }: PayloadOf<typeof Comment.replyComment>) =>
    assetService.replyComment(baseUrl, accessToken, commentId, text),
  Comment.replyCommentSuccess,
  Comment.replyCommentFailure,
);

export const deleteAssetCommentSagas = commentFlow(
  (baseUrl, accessToken, { commentId }: PayloadOf<typeof Comment.deleteAssetComment>) =>
    assetService.deleteAssetComment(baseUrl, accessToken, commentId),
  Comment.deleteAssetCommentSuccess,
  Comment.deleteAssetCommentFailure,
);

type Vote = PayloadOf<typeof Comment.likeComment>;

export const likeCommentSagas = commentFlow(
  (baseUrl, accessToken, { commentId, commentType }: Vote) =>
    assetService.likeComment(baseUrl, accessToken, commentId, commentType),
  Comment.likeCommentSuccess,
  Comment.likeCommentFailure,
);

export const dislikeCommentSagas = commentFlow(
  (baseUrl, accessToken, { commentId, commentType }: Vote) =>
    assetService.dislikeComment(baseUrl, accessToken, commentId, commentType),
  Comment.dislikeCommentSuccess,
  Comment.dislikeCommentFailure,
);
