import type { ClassroomSessionDate, WebinarSessionDate } from '#/features/learning/sessionRecords';
import { moment } from '#/i18n/dates';
import { sessionTimes } from './sessionTimes';
import { countdownNotice } from './webinarTexts';

const lesson = (date: string, timezone: string) =>
  ({ date, timezone, timeBegin: '09:00:00', timeEnd: '17:30:00' }) as ClassroomSessionDate;

test.each([
  [
    'behind',
    '2026-07-01',
    'America/New_York',
    'GMT +02:00 | 6 hours ahead of you',
    '03:00 - 11:30',
    'GMT -04:00',
  ],
  [
    'half an hour off',
    '2026-07-01',
    'Asia/Kolkata',
    'GMT +02:00 | 3 hours behind you',
    '12:30 - 21:00',
    'GMT +05:30',
  ],
  // Italy has gone over to its winter time, New York has not.
  [
    'apart for a week',
    '2026-10-28',
    'America/New_York',
    'GMT +01:00 | 5 hours ahead of you',
    '04:00 - 12:30',
    'GMT -04:00',
  ],
  [
    'for whom it begins the day before',
    '2026-07-01',
    'Pacific/Honolulu',
    'GMT +02:00 | 12 hours ahead of you',
    'Jun 30, 2026, 21:00 - 05:30',
    'GMT -10:00',
  ],
  ['by the same clock', '2026-07-01', 'Europe/Berlin', 'GMT +02:00', undefined, undefined],
])('a lesson for a learner %s', (_, date, zone, locationOffset, time, offset) => {
  const times = sessionTimes(lesson(date, 'Europe/Rome'), { zone, is24Hour: true });
  expect([times.locationOffset, times.own?.time, times.own?.offset]).toEqual([locationOffset, time, offset]);
});

test('hours are written as the device writes them', () => {
  const clock = { zone: 'Europe/Rome', is24Hour: false };
  expect(sessionTimes(lesson('2026-07-01', 'Europe/Rome'), clock).atLocation).toBe('09:00 AM - 05:30 PM');
});

test.each([
  [3 * 1440 + 5, undefined],
  [2 * 1440 + 5, 'Your webinar starts in 2 days'],
  [47 * 60, 'Your webinar starts in 2 days'],
  [26 * 60, 'Your webinar starts tomorrow'],
  [23 * 60, 'Your webinar starts in 23 hours'],
  [90, 'Your webinar starts in 1 hour and 30 minutes'],
  [60, 'Your webinar starts in 60 minutes'],
  [0.5, undefined],
  [-30, undefined],
])('a webinar in %s minutes', (minutes, notice) => {
  const webinar = { day: '2026-07-01', startHour: '09:00:00', timezone: 'Europe/Rome' } as WebinarSessionDate;
  const now = moment.utc('2026-07-01 07:00:00').subtract(minutes * 60, 'seconds');
  expect(countdownNotice(webinar, now, { zone: 'Europe/Rome', is24Hour: true })).toBe(notice);
});
