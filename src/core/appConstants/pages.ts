/** The widgets of a page. */
export const MY_COURSES_WIDGET_IDENTIFIER = 'mycoursespage';
export const ALL_CHANNELS_WIDGET_IDENTIFIER = 'allchannelspage';
export const MY_CHANNEL_WIDGET_IDENTIFIER = 'mychannelpage';
export const CUSTOM_CHANNELS_WIDGET_IDENTIFIER = 'customChannels';
export const CUSTOM_CONTENT_BOX_WIDGET_IDENTIFIER = 'customcontentbox';
export const IMAGE_WIDGET_IDENTIFIER = 'image';
export const HTML_WIDGET_IDENTIFIER = 'htmlwysiwyg';
export const EMBED_VIDEO_WIDGET_IDENTIFIER = 'video-embed';
export const CATALOGS_WIDGET_IDENTIFIER = 'catalog';
export const OFFLINE_CONTENT_WIDGET_IDENTIFIER = 'offlinecontentpage';
export const PROFILE_WIDGET_IDENTIFIER = 'myprofile';
export const DEMO_LAYOUT_WIDGET_IDENTIFIER = 'demoLayoutWidget';
export const WIDGET_STREAM_DEMO_IDENTIFIER = 'widgetStreamDemo';
export const WIDGET_GRID_DEMO_IDENTIFIER = 'widgetGridDemo';

/** The words that a deep link begins with, after its scheme. */
export const PAGE_DEEPLINK_IDENTIFIER = 'pages';
export const WIDGETS_DEEP_LINK_IDENTIFIER = [
  CATALOGS_WIDGET_IDENTIFIER,
  ALL_CHANNELS_WIDGET_IDENTIFIER,
  MY_CHANNEL_WIDGET_IDENTIFIER,
  MY_COURSES_WIDGET_IDENTIFIER,
  PAGE_DEEPLINK_IDENTIFIER,
  OFFLINE_CONTENT_WIDGET_IDENTIFIER,
];
export const LEARN = 'learn';
/** Stands for the page of a link that leads to content or to the home page. */
export const SET_HOME_PAGE = 'SET_HOME_PAGE';

export const DISPLAY_MODE = {
  GRID: 'grid',
  LIST: 'list',
  STREAM: 'stream',
  CARD: 'card',
  CALENDAR: 'calendar',
  DEFAULT: 'default',
} as const;
