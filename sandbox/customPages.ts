import { HOSTILE, LONG, RICH, RTL } from './texts';

let next = 100;
export const widget = (type: string, settings: object, title?: string, more: object = {}) => ({
  id: ++next,
  type,
  visible_on_mobile: true,
  settings: {
    ...settings,
    translationsLocalizableFields: { ...(title ? { title: { en: title, it: '', ar: title } } : {}), ...more },
  },
});

export const setting = (contribute: boolean) => [
  {
    id: 1,
    name: 'page',
    descriptions: {},
    data: { show_contribute_button: contribute, show_ask_the_expert_button: true },
  },
];
export const box = {
  showButton: true,
  backgroundType: 'image',
  backgroundColor: '#0B7A75',
  backgroundImage: 'hall.png',
  buttonTextColor: '#fff',
  buttonBackgroundColor: '#000',
  titleAndSubtitleColor: '#fff',
  showContentTitle: true,
  showContentSubtitle: true,
  contentVerticalAlignment: 'topAndBotton',
  contentHorizontalAlignment: 'center',
  minHeightPx: 220,
  openInANewTabWindow: false,
};

/** The pages that the company has made for its people, with every kind of widget. */
export const customPages: Record<string, object> = {
  1: {
    id: 1,
    names: { value: "Welcome to Larkfield, it's yours" },
    code: 'home',
    settings: setting(true),
    mobile_widgets: [
      widget(
        'customcontentbox',
        { ...box, destinationUrl: '{base}/learn/course/101/one-of-everything' },
        undefined,
        {
          contentTitle: { en: "Today's lesson" },
          contentSubtitle: { en: '' },
          text: { en: 'Open it' },
        },
      ),
      widget(
        'coursesandlearningplans',
        {
          displayMode: 'card',
          defaultSortBy: 'name_asc',
          lpFiltering: 'all',
          coursesStatus: 'all',
          showCourseDeadline: true,
          showFilters: true,
          showSearch: true,
          showSortBy: true,
        },
        'My courses & plans',
      ),
      widget('channels', { channelsToDisplay: 'all', displayMode: 'stream' }, 'Channels'),
      widget(
        'catalog',
        {
          catalogsToDisplay: 'all',
          displayModeMultiCatalog: 'stream',
          displayModeSingleCatalog: 'card',
          price: 'all',
          type: 'all',
          showSortByCatalogs: true,
          defaultSortBy: 'name_asc',
        },
        'Catalogue',
      ),
      widget(
        'myprofile',
        {
          showUserEmail: true,
          showMyProfileLink: true,
          showUserProfilePicture: true,
          additionalFieldsToShow: [1, 2],
        },
        "That's you",
      ),
    ],
  },
  6: {
    id: '6',
    names: { value: RTL },
    code: null,
    settings: [],
    mobile_widgets: [
      widget(
        'channels',
        {
          channelsToDisplay: 'custom',
          customChannelIds: [603],
          displayMode: 'card',
          showFiltersSelector: true,
          showSearchBar: true,
          showSortBy: true,
        },
        LONG,
      ),
      widget('channels', {
        channelsToDisplay: 'custom',
        customChannelIds: [601, 602, 607, 604],
        displayMode: 'stream',
      }),
      widget('channels', { channelsToDisplay: 'my', displayMode: 'list' }, 'My channel'),
      widget(
        'catalog',
        {
          catalogsToDisplay: 'custom',
          catalogs: [11],
          displayModeMultiCatalog: 'stream',
          displayModeSingleCatalog: 'card',
          price: 'all',
          type: 'elearning',
        },
        'One catalogue',
      ),
      widget(
        'catalog',
        { catalogsToDisplay: 'custom', catalogs: [11, 12, 13], displayModeMultiCatalog: 'stream' },
        'Three catalogues',
      ),
      widget('image', { image: 'hall.png' }, 'An image'),
      widget('image', { image: 'gone.png' }),
      widget('htmlwysiwyg', { htmlContent: { en: 'plain' }, widgetHeight: '240px' }, 'Some HTML', {
        htmlContent: { en: `${RICH}${HOSTILE}`, it: '' },
      }),
      widget('video-embed', { url: ' https://vimeo.com/100000003 ' }, 'A video'),
      widget('video-embed', { url: 'https://www.youtube.com/watch?v=gone0000000' }),
      widget(
        'customcontentbox',
        {
          ...box,
          backgroundType: 'color',
          contentVerticalAlignment: 'middle',
          showButton: false,
          minHeightPx: null,
        },
        undefined,
        { contentTitle: { en: HOSTILE } },
      ),
      widget('leaderboard-of-tomorrow', { anything: { deep: [1, null] } }, 'Unknown'),
      { id: 99, type: 'image', visible_on_mobile: false, settings: {} },
      { id: 98, type: 'catalog', settings: {} },
    ],
  },
};
