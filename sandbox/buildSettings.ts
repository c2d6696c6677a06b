/**
 * The origin of a port beside this one. It belongs to the same site: another name of the machine would not, and browsers
 * may let the pages of another site keep nothing in a frame.
 */
export function beside(address: string, distance: number) {
  const url = new URL(address);
  url.port = String(Number(url.port) + distance);
  return url.origin;
}

/** What a build is told that talks to this sandbox alone. */
export const buildSettingsFor = (address: string): Record<string, string> => ({
  CONTENT_ORIGIN: beside(address, 1),
  HOSTING_DOMAIN_SUFFIX: address.replace('http://', '.'),
  FIREBASE_PROD: 'true',
  FIREBASE_API_HOST_NAME_PROD: `${address}/companion`,
  FIREBASE_API_HOST_NAME_DEV: `${address}/companion-dev`,
  FIREBASE_HOST_NAME_PROD: `${address}/companion`,
  FIREBASE_HOST_NAME_DEV: `${address}/companion-dev`,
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

/** Tells a page what its build would have been told. A test may say otherwise. */
export function settingsScript({ url }: { url: string }) {
  const settings = JSON.stringify(buildSettingsFor(new URL(url).origin));
  return `<script>globalThis.__BUILD_SETTINGS__ = { ...${settings}, ...globalThis.__BUILD_SETTINGS__ }</script>`;
}
