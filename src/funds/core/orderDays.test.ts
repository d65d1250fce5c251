import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  earliestStart,
  formatSipDates,
  getCutOffAvailableDate,
  getFirstAvailableDate,
  startDaysOf,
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

test('a plan starts on the first day that its frequency allows, and without one on none', () => {
  expect(formatSipDates(' 0, 5, ,x,20')).toEqual([5, 20]);
  expect(getFirstAvailableDate([5, 20], '2026-03-21')).toBe('2026-04-05');
  expect(getFirstAvailableDate([31], '2026-08-31')).toBe('2026-08-31');
  expect(getFirstAvailableDate([31], '2026-09-01')).toBe('2026-10-31');
  expect(getFirstAvailableDate([1.5, 40], '2026-03-21')).toBeUndefined();
  expect(startDaysOf('M', 'Q, M ,W', '1|5,20')).toEqual([5, 20]);
  expect(startDaysOf('M', 'Q,M', '|5')).toEqual([5]);
  for (const frequency of ['W', 'D', '', undefined]) {
    expect(startDaysOf(frequency, 'Q,M,W', '1|5,20')).toEqual([]);
  }
});

test('an incomplete registration delays a plan, and so does the offer of a new fund', () => {
  itIs('2026-03-10T14:00:00');
  const client = { Category: 'normal' };
  const late = { Category: 'BulkPR' };
  expect(earliestStart(client)).toBe('2026-03-11');
  expect(earliestStart(late, '2026-03-31')).toBe('2026-03-20');
  expect(earliestStart(client, '2026-03-31')).toBe('2026-04-15');
  expect(earliestStart(client, '31-03-2026')).toBe('2026-04-15');
  expect(earliestStart(client, 'soon')).toBe('2026-03-11');
  expect(earliestStart(client, '2019-03-31')).toBe('2026-03-11');
  expect(earliestStart(client, '31-12-2099')).toBe('2026-03-11');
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
