import type { MomentInput } from 'moment-timezone';

import { t } from '#/i18n';
import { moment } from '#/i18n/dates';
import { getDiffMinutes } from './commonUtils';

const MINUTES_A_DAY = 1440;

/** How long something takes, in words: "1 minutes and 30 seconds". */
export function duration(totalSeconds: number): string {
  const minutes = Math.floor(totalSeconds / 60);
  const seconds = totalSeconds - minutes * 60;
  if (minutes && seconds)
    return t('mobile.{{minutes}}_MINUTES_AND_{{seconds}}_SECONDS', { minutes, seconds });
  return minutes ? `${minutes} ${t('webapp.minutes')}` : `${seconds} ${t('standard._SECONDS')}`;
}

export const isExpired = (date?: MomentInput) => Boolean(date) && getDiffMinutes(date) > 0;

/** Whether the date comes within three days. */
export const isExpiring = (date?: MomentInput, days = -3) => {
  const minutes = date ? getDiffMinutes(date) : 0;
  return minutes < 0 && minutes > days * MINUTES_A_DAY;
};

/** Whole days between the date and now, whichever comes first. */
export const daysDiffToNow = (date?: MomentInput) =>
  date ? Math.abs(moment.utc().diff(moment.utc(date), 'days')) : 0;

export const isDaysDiffInRange = (date?: MomentInput, days = 15) => daysDiffToNow(date) <= days;

const isSame = (unit: 'week' | 'month' | 'year') => (date?: MomentInput) =>
  Boolean(date) && moment.utc().isSame(moment.utc(date), unit);
export const dayIsSameWeek = isSame('week');
export const dayIsSameMonth = isSame('month');
export const dayIsSameYear = isSame('year');
