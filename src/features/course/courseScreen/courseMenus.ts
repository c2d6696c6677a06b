import type { LearningObjectNode } from '#/features/learning/courseRecords';
import { t } from '#/i18n';
import type { BottomSheetOption } from '#/ui/OptionListItem';
import { isDownloadable, isTakenAlong } from '../learningObjects/playRules';
import { loDownloadState } from '../learningObjects/toRows';
import type { CourseFacts } from './courseFacts';
import { canUnenroll, isCoursePlayable } from './courseStatus';

/** What a folder holds does not count. */
const hasDownloads = (facts: CourseFacts) =>
  facts.enableExternalTincan || Boolean(facts.course?.tree.some(node => isDownloadable(node, facts)));

/** Whether there is a menu for the whole course. */
export function hasCourseMenu(facts: CourseFacts) {
  const { course, offlineMode, isOfflineEnabled } = facts;
  if (offlineMode || !isCoursePlayable(course)) return false;
  const canDownload =
    isOfflineEnabled && isTakenAlong(course) && Boolean(course?.tree.length) && hasDownloads(facts);
  return canDownload || canUnenroll(course);
}

type CourseMenuActions = { download: () => void; unenroll: () => void };

export function courseMenu(facts: CourseFacts, { download, unenroll }: CourseMenuActions) {
  const options: BottomSheetOption[] = [];
  if (isTakenAlong(facts.course) && facts.isOfflineEnabled && hasDownloads(facts)) {
    const running = Object.values(facts.losStatus).filter(({ error }) => !error);
    const isRunning = running.length > 0;
    const title = running.some(({ preparing }) => preparing)
      ? t('mobile.Preparing your download')
      : isRunning
        ? t('mobile.download in progress')
        : t('standard._DOWNLOAD');
    options.push({
      type: 'text',
      leftIcon: isRunning ? 'in-progress' : 'download',
      title,
      disabled: isRunning || facts.offlineMode,
      onPress: download,
    });
  }
  if (canUnenroll(facts.course)) {
    options.push({ type: 'text', leftIcon: 'unenroll', title: t('standard.Unenroll'), onPress: unenroll });
  }
  return options;
}

/** The menu of one learning object, which at most can be downloaded. */
export function learningObjectMenu(
  node: LearningObjectNode,
  facts: CourseFacts,
  download: () => void,
): BottomSheetOption[] {
  if (!isTakenAlong(facts.course) || !facts.isOfflineEnabled) return [];
  const titles = {
    downloaded: t('mobile.Already downloaded'),
    downloading: t('webapp.Downloading'),
    preparing: t('mobile.Preparing your download'),
    none: t('standard._DOWNLOAD'),
    errored: t('standard._DOWNLOAD'),
  };
  const { status } = loDownloadState(node, facts);
  const canStart = status === 'none' || status === 'errored';
  return [
    { type: 'text', leftIcon: 'download', title: titles[status], disabled: !canStart, onPress: download },
  ];
}
