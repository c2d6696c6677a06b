/** What a build is told that talks to this sandbox alone. */
export const buildSettingsFor = (address: string): Record<string, string> => ({
  HOSTING_DOMAIN_SUFFIX: address.replace('http://', '.'),
  FIREBASE_PROD: 'true',
  FIREBASE_API_HOST_NAME_PROD: `${address}/companion`,
  FIREBASE_API_HOST_NAME_DEV: `${address}/companion-dev`,
  OAUTH_CLIENT_ID: 'learning-app',
  OAUTH_CLIENT_SECRET: 'secret',
  OEM_RELEASE_HOSTNAME: address,
  OEM_TEST_HOSTNAME: address,
  YOUTUBE_PLAYER_URL: `${address}/videos/youtube`,
  VIMEO_PLAYER_URL: `${address}/videos/vimeo`,
  WISTIA_PLAYER_URL: `${address}/videos/wistia`,
  YOUTUBE_OEMBED_URL: `${address}/oembed/youtube`,
  VIMEO_OEMBED_URL: `${address}/oembed/vimeo`,
  WISTIA_OEMBED_URL: `${address}/oembed/wistia`,
  OEM_FETCH_LMS_INFO: '/oem/api/{company}',
  STATIC_FILES_URL: address,
});
