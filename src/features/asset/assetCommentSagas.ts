import { commentFlow, type PayloadOf } from '#/features/detail/comments/commentFlow';
import { assetComments as Comment } from './assetCommentActions';
import * as assetService from './assetService';

export const getCommentsSagas = commentFlow(
  (baseUrl, accessToken, { assetId, sortDirection }: PayloadOf<typeof Comment.getComments>) =>
    assetService.getComments(baseUrl, accessToken, assetId, sortDirection),
  (page, { assetId }) => Comment.getCommentsSuccess(page, assetId),
  Comment.getCommentsFailure,
);

export const setCommentSagas = commentFlow(
  (baseUrl, accessToken, { assetId, text }: PayloadOf<typeof Comment.setComment>) =>
    assetService.setComment(baseUrl, accessToken, assetId, text),
  (comment, change) => Comment.setCommentSuccess(comment, change.assetId, change),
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
