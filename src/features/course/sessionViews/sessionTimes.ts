import { WEBINAR_SESSION_FORMAT_DATE } from '#/core/appConstants';
import { deviceClock } from '#/device/locale';
import type { ClassroomSessionDate } from '#/features/learning/sessionRecords';
import { t } from '#/i18n';
import { type Moment, moment } from '#/i18n/dates';

/** How the device writes an hour. */
const hourFormat = ({ is24Hour } = deviceClock()) => (is24Hour ? 'HH:mm' : 'hh:mm A');

/** By the learner's own clock, on which it may be another day than where the session takes place. */
export function ownTime(time: Moment, day: string, clock = deviceClock()) {
  const own = time.clone().tz(clock.zone);
  const hour = own.format(hourFormat(clock));
  return own.format('YYYY-MM-DD') === day ? hour : `${own.format('ll')}, ${hour}`;
}

type SessionTimes = {
  atLocation: string;
  locationOffset: string;
  /** Only where the learner's clock shows another hour. */
  own?: { time: string; offset: string };
};

/** When a lesson takes place, by the clocks there and by the learner's own. */
export function sessionTimes(
  { date, timeBegin, timeEnd, timezone }: ClassroomSessionDate,
  clock = deviceClock(),
): SessionTimes {
  const readIn = (zone: string, time: string) =>
    moment.tz(`${date} ${time}`, WEBINAR_SESSION_FORMAT_DATE, zone);
  const format = hourFormat(clock);
  const begin = readIn(timezone, timeBegin);
  const end = readIn(timezone, timeEnd);
  const span = [begin, end].map(time => time.format(format)).join(' - ');
  const offset = `GMT ${begin.format('Z')}`;

  const sameHourHere = readIn(clock.zone, timeBegin);
  if (begin.isSame(sameHourHere)) return { atLocation: span, locationOffset: offset };

  const hours = { time: Math.abs(sameHourHere.diff(begin, 'hours')) };
  const difference = sameHourHere.isAfter(begin)
    ? t('standard.{time} hours ahead of you', hours)
    : t('standard.{time} hours behind you', hours);
  return {
    atLocation: span,
    locationOffset: `${offset} | ${difference}`,
    own: {
      time: `${ownTime(begin, date, clock)} - ${end.tz(clock.zone).format(format)}`,
      offset: `GMT ${sameHourHere.format('Z')}`,
    },
  };
}
