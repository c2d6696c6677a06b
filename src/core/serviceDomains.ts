import { buildSetting } from '#/device/buildSettings';

/** Where videos and documents of other services live. A build may point them elsewhere. */
export const serviceDomains = {
  youtube: buildSetting('YOUTUBE_DOMAIN') ?? 'youtube.com',
  youtubeShort: buildSetting('YOUTUBE_SHORT_DOMAIN') ?? 'youtu.be',
  vimeo: buildSetting('VIMEO_DOMAIN') ?? 'vimeo.com',
  wistia: buildSetting('WISTIA_DOMAIN') ?? 'wistia.com',
  wistiaShort: buildSetting('WISTIA_SHORT_DOMAIN') ?? 'wi.st',
  googleDocuments: buildSetting('GOOGLE_DOCUMENTS_DOMAIN') ?? 'docs.google.com',
};
