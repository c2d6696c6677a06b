import type { Feature } from '#/core/feature';
import { WebViewScreen } from './WebViewScreen';

export const webView: Feature = { screens: { WebViewScreen: () => WebViewScreen } };
