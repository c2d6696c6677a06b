import { moment } from '#/i18n/dates';

/** "01h 2m 05s", or "2m 05s". */
export function timeText(seconds: number) {
  const time = moment.utc(Math.max(0, seconds) * 1000);
  return time.format(time.hours() ? 'HH[h] m[m] ss[s]' : 'm[m] ss[s]');
}
