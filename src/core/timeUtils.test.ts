import { moment } from '#/i18n/dates';
import {
  dayIsSameMonth,
  dayIsSameWeek,
  duration,
  isDaysDiffInRange,
  isExpired,
  isExpiring,
} from './timeUtils';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

test.each([
  [0, '0 Seconds'],
  [45, '45 Seconds'],
  [90, '1 minutes and 30 seconds'],
  [120, '2 minutes'],
])('%i seconds read "%s"', (seconds, text) => {
  expect(duration(seconds)).toBe(text);
});

test.each([
  [-DAY, { expired: true, expiring: false }],
  [-MINUTE, { expired: true, expiring: false }],
  [-MINUTE + 1, { expired: false, expiring: false }],
  [MINUTE - 1, { expired: false, expiring: false }],
  [MINUTE, { expired: false, expiring: true }],
  [3 * DAY - MINUTE, { expired: false, expiring: true }],
  [3 * DAY, { expired: false, expiring: false }],
  [undefined, { expired: false, expiring: false }],
])('a deadline in %p ms: %p', (distance, expected) => {
  jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00Z') });
  const date = distance === undefined ? undefined : moment().add(distance, 'ms');
  expect({ expired: isExpired(date), expiring: isExpiring(date) }).toEqual(expected);
});

test('days count when they are whole', () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00Z') });
  expect(isDaysDiffInRange(moment.utc().subtract({ days: 15, hours: 23 }))).toBe(true);
  expect(isDaysDiffInRange(moment.utc().add({ days: 16 }))).toBe(false);
});

test.each(['America/Los_Angeles', 'Asia/Kolkata'])('a date of the platform is the same in %s', zone => {
  jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00Z') });
  moment.tz.setDefault(zone);
  expect([isExpired('2026-03-01 11:00:00'), isExpired('2026-03-01 13:00:00')]).toEqual([true, false]);
  expect([isDaysDiffInRange('2026-03-17 11:00:00'), isDaysDiffInRange('2026-03-17 13:00:00')]).toEqual([
    true,
    false,
  ]);
  expect([dayIsSameMonth('2026-03-01 00:30:00'), dayIsSameMonth('2026-02-28 23:30:00')]).toEqual([
    true,
    false,
  ]);
  moment.tz.setDefault();
});

test('a week is that of the calendar', () => {
  jest.useFakeTimers({ now: new Date('2026-03-04T12:00:00Z') });
  expect([dayIsSameWeek('2026-03-02'), dayIsSameWeek('2026-02-27'), dayIsSameWeek()]).toEqual([
    true,
    false,
    false,
  ]);
});
