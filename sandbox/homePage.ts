import { box, setting, widget } from './customPages';

const streams = {
  displayModeMultiCatalog: 'stream',
  displayModeSingleCatalog: 'stream',
  price: 'all',
  type: 'all',
};

/** What a company shows its people first: a greeting, what they are in the middle of, and a little to discover. */
export const homePage = {
  id: 1,
  names: { value: 'Larkfield' },
  code: 'home',
  settings: setting(true),
  mobile_widgets: [
    widget(
      'customcontentbox',
      {
        ...box,
        backgroundColor: '',
        backgroundImage: 'greeting.png',
        buttonBackgroundColor: '#15803D',
        titleAndSubtitleColor: '#14532D',
        contentHorizontalAlignment: 'left',
        destinationUrl: '{base}/learn/course/101/welcome-to-larkfield',
      },
      undefined,
      {
        contentTitle: { en: 'Your first weeks' },
        contentSubtitle: { en: 'Lunch is on us.' },
        text: { en: 'Go on' },
      },
    ),
    widget(
      'coursesandlearningplans',
      {
        displayMode: 'card',
        defaultSortBy: 'enrolled_date_asc',
        lpFiltering: 'all',
        coursesStatus: 'in-progress',
        showCourseDeadline: true,
      },
      'In the middle of',
    ),
    widget(
      'channels',
      { channelsToDisplay: 'custom', customChannelIds: [610, 601], displayMode: 'stream' },
      'From your colleagues',
    ),
    widget('catalog', { ...streams, catalogsToDisplay: 'custom', catalogs: [26] }, 'Something new'),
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
};
