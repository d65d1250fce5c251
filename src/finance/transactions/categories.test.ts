import { expect, test } from 'vitest';
import type { GraphCategory } from '../core/stores/CategoryGraphStore';
import { categoryChips, categoryMonths } from './categories';

const may = { month: 5, year: 2026 };

/** Takes the counts of May, April and so on; each transaction cost 10. */
const category = (categoryName: string, counts: number[], colors = {}) =>
  ({
    categoryName,
    ...colors,
    txnsSummary: counts.map((numOfTxn, ago) => ({
      month: ((16 - ago) % 12) + 1,
      year: ago < 5 ? 2026 : 2025,
      numOfTxn,
      totalCatTxnAmount: numOfTxn * 10,
      totalMonthlyTxnAmount: 100,
    })),
  }) as GraphCategory;

const series = [
  category('Food', [2, 1, 0, 0, 0, 3, 1, 9]),
  category('Rent', [0, 1]),
  category('Cash', [1], { graphCatTxnColor: '#111111', graphTotalTxnColor: '#eeeeee' }),
  category('Fuel', [4]),
  category('New', []),
];

test.each([
  ['all', 'ALL 7, Food 2, Cash 1, Fuel 4'],
  ['cash', 'CASH 1, Fuel 4, All 7, Food 2'],
  ['Rent', 'All 7, Food 2, Cash 1, Fuel 4'],
])('with "%s" active the chips are %s', (active, expected) => {
  const chips = categoryChips(series, may, active).map(
    ({ filterName, count, isActive }) =>
      `${isActive ? filterName.toUpperCase() : filterName} ${count}`,
  );
  expect(chips.join(', ')).toBe(expected);
});

test('a category shows with its month and the six before, as far as the bank knows them', () => {
  const food = categoryMonths(series, may, 'FOOD');
  expect(food?.months).toEqual(['Nov', 'Dec', 'Jan', 'Feb', 'Mar', 'Apr', 'May']);
  expect(food?.data.map(({ catAmount }) => catAmount)).toEqual([10, 30, 0, 0, 0, 10, 20]);
  const cash = categoryMonths(series, may, 'Cash');
  expect(cash).toEqual({
    months: ['May'],
    data: [{ totalAmount: 100, catAmount: 10 }],
    colors: { totalColor: '#eeeeee', catColor: '#111111' },
  });
  expect(categoryMonths(series, may, 'Gifts')).toBeUndefined();
  expect(categoryMonths(series, { month: 6, year: 2026 }, 'Food')).toBeUndefined();
});
