/*
 * Checks the wording of periods and the shares of the bar, including a return above the category's
 * highest.
 */
import { expect, test } from 'vitest';
import { periodLabel, returnBar } from './peerReturns';

test('a row says over how long its returns were earned', () => {
  const labels = [1, 3, 12, 18, 24, 60].map(periodLabel);
  expect(labels).toEqual(['1 Months', '3 Months', '1 Year', '1.5 Years', '2 Years', '5 Years']);
});

test('the bar puts the return of the fund between the lowest and the highest of its category', () => {
  // In the third case 40 exceeds the highest, 30, so the share stops at 100. In the last, a
  // highest of 0 counts as 1, which gives 25.
  const cases: [fund: number, lowest: number, highest: number, ...shares: [number, number]][] = [
    [15, -10, 30, 25, 50],
    [-5, -20, 20, 50, 25],
    [40, 10, 30, 25, 100],
    [0.25, 0, 0, 0, 25],
  ];
  for (const [fundReturn, minimumReturn, maximumReturn, lowestShare, fundShare] of cases) {
    expect(returnBar({ fundReturn, minimumReturn, maximumReturn })).toMatchObject({
      lowestShare,
      fundShare,
    });
  }
});
