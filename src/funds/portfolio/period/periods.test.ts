/*
 * Pins down the date ranges at the edges of months and financial years, and when a choice counts
 * as complete.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { isComplete, type Period, reportDateRange, statementPeriods } from './periods';

// Fake timers would otherwise leak into later tests.
afterEach(() => vi.useRealTimers());

const period = (value: Period['value']) => statementPeriods.find(one => one.value === value);

// The financial year turns between 31 March and 1 April. Where the target month is too short, its
// last day is taken: one month before 31 March 2026 is 28 February.
test.each([
  ['2026-03-31', 'cy', '2025-04-01', '2026-03-31'],
  ['2026-04-01', 'cy', '2026-04-01', '2027-03-31'],
  ['2026-03-31', '1m', '2026-02-28', '2026-03-31'],
  ['2026-08-31', '6m', '2026-02-28', '2026-08-31'],
  ['2028-02-29', '1y', '2027-02-28', '2028-02-29'],
] as const)('on %s the period "%s" is %s to %s', (today, value, from, to) => {
  // In India the day has begun; on a phone in London it hasn't.
  vi.useFakeTimers({ now: new Date(`${today}T00:30:00+05:30`) });
  expect(reportDateRange({ period: period(value) })).toEqual({ from, to });
});

test('a custom period needs both its days', () => {
  const chosen = { period: period('custom'), from: '2026-01-01' };
  expect([{}, chosen, { ...chosen, to: '2026-03-31' }].map(isComplete)).toEqual([
    false,
    false,
    true,
  ]);
});
