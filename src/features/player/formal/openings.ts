import type { AnalyticsEvent } from '#/core/analyticsEvents';

type Opening = {
  event: AnalyticsEvent;
  /** That of learners who work offline. */
  offlineEvent?: AnalyticsEvent;
  /** What the platform is asked for. Other players ask by themselves. */
  needs?: 'embeddableLo' | 'launchParams';
};

const slides: Opening = {
  event: 'BF_4_6_Slides_player',
  offlineEvent: 'BF_5_2_Slides_player_and_synch',
  needs: 'launchParams',
};
const html: Opening = {
  event: 'BF_4_9_HTML_player',
  offlineEvent: 'BF_5_5_HTML_player_and_synch',
  needs: 'launchParams',
};
const survey: Opening = { event: 'BF_4_15_Survey_player', needs: 'launchParams' };

/** How learning objects are opened, by type. */
export const openings: Record<string, Opening | undefined> = {
  scormorg: {
    event: 'BF_4_1_SCORM_player',
    offlineEvent: 'BF_5_0_SCORM_player_and_synch',
    needs: 'embeddableLo',
  },
  tincan: {
    event: 'BF_4_2_Tincan_player',
    offlineEvent: 'BF_5_1_Tincan_player_and_synch',
    needs: 'embeddableLo',
  },
  aicc: { event: 'BF_4_5_AICC_player', needs: 'embeddableLo' },
  elucidat: { event: 'BF_4_3_Elucidat_player', needs: 'embeddableLo' },
  file: {
    event: 'BF_4_8_File_player',
    offlineEvent: 'BF_5_4_File_player_and_synch',
    needs: 'embeddableLo',
  },
  test: { event: 'BF_4_14_Test_Quiz_player' },
  pdf: slides,
  image: slides,
  images: slides,
  excel: slides,
  ppt: slides,
  authoring: slides,
  deliverable: slides,
  video: {
    event: 'BF_4_7_Video_player',
    offlineEvent: 'BF_5_3_Video_player_and_synch',
    needs: 'launchParams',
  },
  lti: { event: 'BF_4_4_LTI_player', needs: 'launchParams' },
  vimeo: { event: 'BF_4_13_Vimeo_video_player', needs: 'launchParams' },
  youtube: { event: 'BF_4_11_Youtube_video_player', needs: 'launchParams' },
  googledrive: { event: 'BF_4_10_Google_Drive_player', needs: 'launchParams' },
  wistia: { event: 'BF_4_12_Wistia_video_player', needs: 'launchParams' },
  html,
  htmlpage: html,
  survey,
  poll: survey,
  'e-signature': { event: 'BF_4_17_E_signature' },
};

/** Packages play on pages of their own. */
export const PACKAGES = ['scormorg', 'tincan', 'aicc', 'elucidat'];
