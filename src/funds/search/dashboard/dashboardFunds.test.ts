/*
 * Checks the dashboard's lists with made-up funds whose order by five years runs against that by
 * three, so a list sorted by the wrong period fails.
 */
import { expect, test } from 'vitest';
import { readScheme } from '../../core/records';
import { dashboardFunds, returnOver } from './dashboardFunds';

/** Funds 1 to `count`: the higher the number, the better five years and the worse three years, but for 1 and 2. */
const funds = (count: number) =>
  Array.from({ length: count }, (_, index) =>
    readScheme({
      SchemeCode: index + 1,
      ValueResearchRating: '4',
      SCHEME_RETURNS_5_YEAR: String(index + 1),
      SCHEME_RETURNS_3_YEAR: index < 2 ? '50' : String(30 - index),
    }),
  );

const codes = (list: { SchemeCode: string }[]) => list.map(fund => fund.SchemeCode).join(' ');

test('the dashboard shows five funds to explore, and two of the rated others', () => {
  const { toExplore, topRated, toStartWith } = dashboardFunds(funds(12));
  expect(codes(toExplore)).toBe('12 11 10 9 8');
  // Funds 7 to 1 are left after the five to explore. By three years 1 and 2 lead with 50, then 3,
  // 4 and 5 with 28, 27 and 26, so 6 and 7 take places six and seven.
  expect(codes(topRated)).toBe('6 7');
  expect(codes(toStartWith)).toBe('2 1 3 4 5 6 7 8 9 10');
  // Ten funds leave only five after those to explore, and the slice begins behind them.
  expect(dashboardFunds(funds(10)).topRated).toEqual([]);
});

test('a fund too young for a return shows none', () => {
  for (const [given, shown] of [
    ['12.5', '12.5%'],
    [-3, '-3%'],
    ['0.00', '-'],
    [0, '-'],
    ['', '-'],
    [undefined, '-'],
  ]) {
    expect(returnOver(5, readScheme({ SCHEME_RETURNS_5_YEAR: given })), `${given}`).toBe(shown);
  }
});
