import { countedHeading, isEnglish, t } from '#/i18n';

/** "4 courses", of a learning plan. */
export function courseCount(count: number) {
  if (count === 1) return `1 ${t('standard.course')}`;
  return countedHeading(count, t(isEnglish ? 'standard.courses' : 'learn.Courses'));
}
