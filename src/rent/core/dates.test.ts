import { afterEach, expect, test, vi } from 'vitest';
import { dateValidator, daysUntil, momentInWords } from './dates';

afterEach(() => void vi.useRealTimers());

test.each([
  ['', ''],
  ['2020-06-30', '30 Jun 2020'],
  ['2020-06-30T20:00:00.000Z', '01 Jul 2020'],
  ['soon', ''],
])('the date "%s" reads "%s"', (date, text) => {
  expect(dateValidator(date, 'DD MMM YYYY')).toBe(text);
});

test.each([
  ['2021-07-05T15:04:00+05:30', 'Mon, 05 Jul 2021 at 3:04 PM'],
  ['2021-07-05T12:00:00+05:30', 'Mon, 05 Jul 2021 at 12:00 PM'],
  ['2021-07-04T18:30:00Z', 'Mon, 05 Jul 2021 at 12:00 AM'],
])('the moment %s reads "%s"', (moment, text) => {
  expect(momentInWords(Date.parse(moment))).toBe(text);
});

test.each([
  ['2024-01-02', 0],
  ['2024-01-03', 1],
  ['2024-01-01', 0],
  ['2023-12-31', -1],
  ['2024-01-02T06:30:00.000Z', 1],
  ['', undefined],
])('on 1 January 2024 at 10 in the morning, %s is %s whole days away', (date, days) => {
  vi.useFakeTimers({ now: new Date('2024-01-01T10:00:00+05:30') });
  expect(daysUntil(date)).toBe(days);
});
