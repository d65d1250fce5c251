import { afterEach, expect, test, vi } from 'vitest';
import {
  addDays,
  addMonths,
  dayOf,
  daysBetween,
  formatDay,
  instantOf,
  isToday,
  readDay,
  timeOf,
  weekdayOf,
} from './kolkata';

const zone = process.env.TZ;
afterEach(() => {
  vi.useRealTimers();
  process.env.TZ = zone;
});

test.each(['Asia/Kolkata', 'America/Los_Angeles', 'Pacific/Auckland'])(
  'the day changes at midnight in India on a phone set to %s',
  phoneZone => {
    process.env.TZ = phoneZone;
    vi.useFakeTimers({ now: new Date('2027-01-31T18:29:59Z') });
    expect([dayOf(), timeOf()]).toEqual(['2027-01-31', '23:59:59']);
    vi.advanceTimersByTime(1000);
    expect([dayOf(), timeOf()]).toEqual(['2027-02-01', '00:00:00']);
    expect(isToday('2027-02-01')).toBe(true);
    expect(isToday('2027-01-31')).toBe(false);
    expect(instantOf('2027-02-01', '13:45').toISOString()).toBe('2027-02-01T08:15:00.000Z');
    expect(weekdayOf('2027-02-01')).toBe(1);
  },
);

test('days and months are counted over the ends of months and years', () => {
  expect(addDays('2027-12-31', 1)).toBe('2028-01-01');
  expect(addDays('2028-03-01', -1)).toBe('2028-02-29');
  expect(addMonths('2027-01-31', 1)).toBe('2027-02-28');
  expect(addMonths('2027-01-31', -2)).toBe('2026-11-30');
  expect(addMonths('2028-02-29', 12 * 18)).toBe('2046-02-28');
  expect(daysBetween('2027-12-30', '2028-01-02')).toBe(3);
});

test.each([
  ['DD-MM-YYYY', '05-03-2027'],
  ['YYYYMMDD', '20270305'],
  ['D/M/YY', '5/3/27'],
  ['ddd, DD MMM, YYYY', 'Fri, 05 Mar, 2027'],
  ['dddd, D MMMM', 'Friday, 5 March'],
])('the fifth of March as %s is %s', (pattern, text) => {
  expect(formatDay('2027-03-05', pattern)).toBe(text);
});

test.each([
  ['05-03-2027', 'DD-MM-YYYY', '2027-03-05'],
  ['5-3-2027', 'D-M-YYYY', '2027-03-05'],
  ['20270305', 'YYYYMMDD', '2027-03-05'],
  ['5-3-2027', 'DD-MM-YYYY', undefined],
  ['05 Mar 2027', 'DD MMM YYYY', '2027-03-05'],
  ['05 Mai 2027', 'DD MMM YYYY', undefined],
  ['30-02-2027', 'DD-MM-YYYY', undefined],
  ['2027-03-05T10:00', 'YYYY-MM-DD', undefined],
  ['', 'DD-MM-YYYY', undefined],
])('"%s" read as %s is %s', (text, pattern, day) => {
  expect(readDay(text, pattern)).toBe(day);
});
