import type { ClassroomSessionDate } from '#/features/learning/sessionRecords';
import { sessionTimes } from './sessionTimes';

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
