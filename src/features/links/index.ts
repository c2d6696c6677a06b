import { startDeepLinkProcess } from '#/core/appConfig/appConfigActions';
import type { Feature } from '#/core/feature';
import { every } from '#/core/requests/bindings';
import { manageDeepLinksSaga } from './deepLinkSagas';

export const links: Feature = { bindings: [every(startDeepLinkProcess, manageDeepLinksSaga)] };
