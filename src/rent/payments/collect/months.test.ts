import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { monthOptions, yearOptions } from './months';

beforeEach(() => vi.useFakeTimers({ now: new Date('2025-03-05T10:05:00+05:30') }));
afterEach(() => vi.useRealTimers());

test.each([
  ['2023-02-05', '2026-01-31', ['2023', '2024', '2025', '2026']],
  ['2025-02-05', '2025-12-31', ['2025']],
  ['2024-12-05', '2023-12-31', ['2025']],
])('with rent paid on %s and an agreement until %s the years are %j', (lastPaid, end, years) => {
  expect(yearOptions(lastPaid, end).map(year => year.label)).toEqual(years);
});

test.each([
  ['2025-06-30', 6, 'June'],
  ['2026-06-30', 12, 'December'],
])('an agreement until %s offers %i months, the last one %s', (end, count, last) => {
  const months = monthOptions(end);
  expect(months).toHaveLength(count);
  expect(months.at(-1)?.label).toBe(last);
});
