import { expect, test, vi } from 'vitest';
import {
  compareDepatureTime,
  departureOf,
  formatArrival,
  formatAvailablityDate,
  formatDepature,
  formatDuration,
  isOlderThan,
  isOlderThanCurrentTime,
  isOlderThanCurrentTimeForTdr,
} from './journeyTimes';

test('a journey is told by its day and times, also when it lasts for days', () => {
  expect(formatDepature('03-07-2024', '20:10')).toBe('20:10, Wed, 03‑Jul');
  expect(formatArrival('03-07-2024', '20:10', '03:49')).toBe('23:59, Wed, 03‑Jul');
  expect(formatArrival('31-12-2024', '20:10', '49:45')).toBe('21:55, Thu, 02‑Jan');
  expect(formatDuration('05:30')).toBe('05h:30m');
  expect(formatAvailablityDate('5-7-2024')).toBe('05-07-2024');
});

test('a departure is read with one or two digits, and only when it exists', () => {
  expect(departureOf('05-07-2024', '10:30')).toEqual(new Date('2024-07-05T10:30:00+05:30'));
  expect(departureOf('05-7-2024', '10:30')).toEqual(new Date('2024-07-05T10:30:00+05:30'));
  expect(departureOf('31-06-2024', '10:30')).toBeUndefined();
  expect(departureOf('05-07-2024', '24:30')).toBeUndefined();
});

test('bookings stand with the latest departure first, ties as they came', () => {
  const bookings = [
    { id: 1, journeyDate: '03-07-2024', depatureTime: '10:00' },
    { id: 2, journeyDate: '', depatureTime: '' },
    { id: 3, journeyDate: '04-12-2023', depatureTime: '23:00' },
    { id: 4, journeyDate: '03-07-2024', depatureTime: '10:00' },
    { id: 5, journeyDate: '03-07-2024', depatureTime: '10:01' },
  ];
  expect(bookings.sort(compareDepatureTime).map(({ id }) => id)).toEqual([5, 1, 4, 3, 2]);
});

test('what can be done with a ticket depends on the time until the departure', () => {
  vi.useFakeTimers({ now: new Date('2024-07-03T10:00:00+05:30') });
  const times = ['15:00', '13:00', '09:59'];
  expect(times.map(time => isOlderThanCurrentTime('03-07-2024', time))).toEqual([
    false,
    false,
    true,
  ]);
  expect(times.map(time => isOlderThanCurrentTimeForTdr('03-07-2024', time))).toEqual([
    false,
    true,
    true,
  ]);
  expect(isOlderThanCurrentTime('no day', '09:59')).toBe(false);
  expect(isOlderThan('2006-07-05', 18)).toBe(true);
  expect(isOlderThan('2006-07-06', 18)).toBe(false);
  vi.useRealTimers();
});
