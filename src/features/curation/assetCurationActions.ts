import { type ActionCallbacks, requestFamily } from '#/core/requests/family';
import type { MarkOutdatedResult } from '#/features/learning/enrollmentBadgeMapper';

const withId = (id: number | string, callbacks?: ActionCallbacks<object>) => ({ payload: { id }, callbacks });

const hide = requestFamily('HIDE_ASSET_OR_PLAYLIST_', { request: withId });
export const {
  HIDE_ASSET_OR_PLAYLIST_REQUEST,
  HIDE_ASSET_OR_PLAYLIST_SUCCESS,
  HIDE_ASSET_OR_PLAYLIST_FAILURE,
} = hide.types;
export const {
  request: hideAssetOrPlaylistRequest,
  success: hideAssetOrPlaylistSuccess,
  failure: hideAssetOrPlaylistFailure,
} = hide;

const unhide = requestFamily('UNHIDE_ASSET_OR_PLAYLIST_', { request: withId });
export const {
  UNHIDE_ASSET_OR_PLAYLIST_REQUEST,
  UNHIDE_ASSET_OR_PLAYLIST_SUCCESS,
  UNHIDE_ASSET_OR_PLAYLIST_FAILURE,
} = unhide.types;
export const {
  request: unhideAssetOrPlaylistRequest,
  success: unhideAssetOrPlaylistSuccess,
  failure: unhideAssetOrPlaylistFailure,
} = unhide;

const markOutdated = requestFamily('MARK_ASSET_OUTDATED_', {
  request: (id: number | string, callbacks?: ActionCallbacks<MarkOutdatedResult>) => ({
    payload: { id },
    callbacks,
  }),
});
export const { MARK_ASSET_OUTDATED_REQUEST, MARK_ASSET_OUTDATED_SUCCESS, MARK_ASSET_OUTDATED_FAILURE } =
  markOutdated.types;
export const {
  request: markAssetOutdated,
  success: markAssetOutdatedSuccess,
  failure: markAssetOutdatedFailure,
} = markOutdated;

export const assetCuration = { hide, unhide, markOutdated };
