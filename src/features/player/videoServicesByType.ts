import { getVimeoVideoId, getWistiaVideoId, getYoutubeVideoId } from '#/core/urlUtils';
import { vimeoHTML, wistiaHTML, youtubeHTML } from '#/ui/players/embeddedVideoPages';

/** How each service writes its addresses and plays its videos. */
export const videoServicesByType = {
  vimeo: { getVideoId: getVimeoVideoId, videoHTML: vimeoHTML },
  wistia: { getVideoId: getWistiaVideoId, videoHTML: wistiaHTML },
  youtube: { getVideoId: getYoutubeVideoId, videoHTML: youtubeHTML },
};
