import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  formatSipDates,
  getCutOffAvailableDate,
  getFirstAvailableDate,
  yearsSince,
} from './orderDays';
import { getFinancialYearFromDate, getFinancialYearToDate } from './reportDownload';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const itIs = (time: string) => vi.setSystemTime(new Date(`${time}+05:30`));

test('an order after 13:45 in India starts on the next day', () => {
  itIs('2026-03-10T13:45:00');
  expect(getCutOffAvailableDate()).toBe('2026-03-10');
  itIs('2026-03-10T13:45:01');
  expect(getCutOffAvailableDate()).toBe('2026-03-11');
});

test('a SIP starts on the first allowed day of a month', () => {
  itIs('2026-03-21T10:00:00');
  expect(formatSipDates(' 0, 5, ,x,20')).toEqual([5, 20]);
  expect(getFirstAvailableDate([5, 20], false)).toBe('2026-04-05');
  expect(getFirstAvailableDate([1, 2, 3], true)).toBe('2026-04-01');
  expect(getFirstAvailableDate([31], false, '2026-08-31')).toBe('2026-08-31');
  expect(getFirstAvailableDate([31], false, '2026-09-01')).toBe('2026-10-31');
  expect(getFirstAvailableDate([1.5, 40], false)).toBe('2026-03-21');
});

test('years are whole on the day itself', () => {
  itIs('2026-03-10T00:10:00');
  expect([yearsSince('2023-03-10'), yearsSince('2023-03-11')]).toEqual([3, 2]);
});

test('the financial year runs from April to March', () => {
  itIs('2026-03-31T23:00:00');
  expect([getFinancialYearFromDate(), getFinancialYearToDate()]).toEqual([
    '2025-04-01',
    '2026-03-31',
  ]);
  itIs('2026-04-01T00:30:00');
  expect([getFinancialYearFromDate(), getFinancialYearToDate()]).toEqual([
    '2026-04-01',
    '2027-03-31',
  ]);
});
