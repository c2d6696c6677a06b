import type { Bootstrap } from '#/core/appConfig/bootstrap';
import { RAVENSET_PLUGIN } from '#/core/appConstants';
import { t } from '#/i18n';
import choice from '../../../../App/Assets/Choice.png';
import flight from '../../../../App/Assets/Flight.png';
import share from '../../../../App/Assets/Share.png';
import start from '../../../../App/Assets/Start.png';

/** Only what the platform offers is presented. */
export const introSlides = (bootstrap?: Bootstrap) =>
  [
    bootstrap?.activePlugins.includes(RAVENSET_PLUGIN) && {
      key: 'page1',
      title: t('standard.Share'),
      text: t('mobile.CAPTURE_UPLOAD_AND_SHARE_CONTENT_WITH_OTHER_LEARNERS_AND_ACROSS_TEAMS'),
      image: share,
    },
    {
      key: 'page2',
      title: t('mobile.Make your Choice'),
      text: t(
        'mobile.BROWSE_THE_COURSE_LIBRARY_AND_INFORMAL_ASSETS_CHOOSE_THE_CONTENT_THAT_FITS_YOU_THE_BEST',
      ),
      image: choice,
    },
    bootstrap?.settings.customSettings?.offlineEnabled !== false && {
      key: 'page3',
      title: t('mobile.Offline Mode'),
      text: t(
        'mobile.LEARN_ANYTIME_AND_ANYWHERE_WHILE_OFFLINE_YOUR_PROGRESS_WILL_BE_AUTOMATICALLY_SYNCED_WHEN_BACK_ONLINE',
      ),
      image: flight,
    },
    {
      key: 'page4',
      title: t('mobile.Start Learning'),
      text: t('mobile.Begin your learning experience right now!'),
      image: start,
    },
  ].filter(slide => slide !== false && slide !== undefined);
