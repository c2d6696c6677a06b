/** What screens need to lead out of the app, to tell failures apart and to choose a glyph. */
export { onOpenExternalLinkFromWebView, openExternalLink } from '#/core/externalLink';
export { getErrorCode, getErrorStatus } from '#/core/http/errors';
export { getAvailableApps, getAvailableAppsData, openMap, openMapApp } from '#/core/mapApps';
export { Icons } from '#/theme/Icons';
