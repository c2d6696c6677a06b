import type { Feature, Screens } from '#/core/feature';
import { WebViewScreen } from './WebViewScreen';

export const screens = { WebViewScreen: () => WebViewScreen } satisfies Screens;

export const webView: Feature = { screens };
