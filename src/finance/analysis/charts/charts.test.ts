import { expect, test } from 'vitest';
import {
  type BalanceMonth,
  type BudgetMonth,
  balanceLines,
  balanceSides,
  budgetLines,
  freePlaces,
  outflowSide,
} from './monthLines';
import { spendingArcs } from './spendingArcs';

test.each([
  [0, 0, 0, 0],
  [45, 15, 0.45, 0.15],
  [150, 50, 0.75, 0.25],
])('outflows of %s%% and investments of %s%% take %s and %s of the ring', (...figures) => {
  const [expenseRatio, investmentRatio, ...turns] = figures;
  const arcs = spendingArcs(expenseRatio, investmentRatio);
  expect(arcs.map(arc => arc.turns)).toEqual(turns);
  expect(arcs[1].from).toBe(turns[0]);
});

/** Months before January 2021 and that one, the newest first. */
const months = [
  { month: 1, year: 2021 },
  ...[12, 11, 10, 9, 8, 7, 6, 5].map(month => ({ month, year: 2020 })),
];

function balance(own: number[], others: number[] = []) {
  const series = own.map((accountHolderBalance, index) => ({
    ...months[index],
    accountHolderBalance,
    peopleLikeYouBalance: others[index] ?? 0,
  })) as BalanceMonth[];
  return balanceLines(series, series[0] as BalanceMonth);
}

test('a chart tells of the seven months that end with the chosen one', () => {
  const { labels, lines } = balance([9000, 8000, 7000, 6000, 5000, 4000, 3000, 2000, 1000]);
  expect(labels).toEqual(['Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec', 'Jan']);
  expect(lines[0]).toEqual([3, 4, 5, 6, 7, 8, 9]);
  expect(balance([3000, 2000, 1000]).lines[0]).toEqual([0, 0, 0, 0, 1, 2, 3]);
});

test('a month that the bank leaves out moves no other month', () => {
  const series = [months[0], months[2]].map(month => ({ ...month, expenseAmount: 5000 }));
  const { lines } = budgetLines(series as BudgetMonth[], series[0] as BudgetMonth);
  expect(lines[0]).toEqual([0, 0, 0, 0, 5, 0, 5]);
});

test.each([
  ['nothing at all', [0], [0], 'K', [0, 1]],
  ['amounts above zero', [40_000], [20_000], 'K', [0, 45]],
  ['a debt in lakhs', [250_000, -300_000], [0], 'L', [-4.9, 4.9]],
  ['others with a debt', [20_000], [-5000], 'K', [-5, 23]],
])('the cash flow of %s has its range', (_, own, others, unit, range) => {
  const chart = balance(own, others);
  expect(chart.unit.name).toBe(unit);
  expect(chart.range.map(end => Number(end.toFixed(6)))).toEqual(range);
});

test.each([
  ['mine is higher', 40_000, 20_000, ['above', 'below']],
  ['mine is lower', 20_000, 40_000, ['below', 'above']],
  ['both are alike', 30_000, 30_000, ['below', 'above']],
  ['mine lies on the floor', 1000, 40_000, ['above', 'above']],
])('the callouts of two cash flows keep apart when %s', (_, own, others, sides) => {
  expect(balanceSides(balance([own], [others]))).toEqual(sides);
});

test('the chart of outflows has room for inflows and budget too', () => {
  const month = { ...months[0], expenseAmount: 1500, incomeAmount: 90_000, budgetAmount: 48_000 };
  const chart = budgetLines([month] as BudgetMonth[], month as BudgetMonth);
  expect(chart.range).toEqual([0, 90]);
  expect(outflowSide(chart)).toBe('above');
});

test('tags move no further than they must to cover nothing', () => {
  const taken = [{ top: 100, bottom: 160 }];
  expect(freePlaces([40, 110], { height: 30, taken })).toEqual([40, 85]);
  expect(freePlaces([50, 52], { height: 30, taken: [] })).toEqual([50, 80]);
});
