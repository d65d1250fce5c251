import { expect, test } from 'vitest';
import { roundedTenure, wholeTenure } from './agreement';

test.each([
  ['2023-01-15', '2023-12-31', '12 Months', '11.0 Months'],
  ['2023-01-15', '2024-01-15', '12 Months', '12.0 Months'],
  ['2023-01-15', '2023-12-14', '11 Months', '10.0 Months'],
  ['2023-01-31', '2023-02-28', '1 Months', '1.0 Months'],
  ['2023-01-15', '2023-01-29', '0 Months', '0.0 Months'],
  ['2023-03-15', '2023-01-14', '-2 Months', '-2.0 Months'],
  ['', '2024-01-15', '-', '-'],
])('an agreement from %s to %s runs %s, or %s that are over', (start, end, rounded, whole) => {
  const agreement = { aggrementStartDt: start, aggrementEndDt: end };
  expect(roundedTenure(agreement)).toBe(rounded);
  expect(wholeTenure(agreement)).toBe(whole);
});
