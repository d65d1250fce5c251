/*
 * Checks how monthRings merges the budget months with the earlier ones, and how dark an overspent
 * ring ends. Store models are filled and passed on as snapshots, the plain form that the function
 * takes.
 */
import { getSnapshot } from 'mobx-state-tree';
import { expect, test } from 'vitest';
import { AccountSummaryStoreModel } from '../../core/stores/accountSummary';
import { monthRings } from './monthRings';

const month = (number: number) => ({ month: number, year: 2026 });
const total = (number: number, totalAmount: number) => ({ ...month(number), totalAmount });

// Months 6 and 5 come from the budget, with three rings each: 250/100 gives 2.5 turns, 30/90 gives
// 0.33, and negative savings give 0. The earlier ones have outflows alone: 100/200 is 0.5 and
// 150/100 is 1.5. Month 4 has no income, so its ring is one full turn.
test('the strip runs from the oldest month to the newest, each with its own amounts', () => {
  const summary = AccountSummaryStoreModel.create({
    // The bank may leave out a month in which nothing came in.
    income: { txnSummary: [total(6, 9), total(5, 9), total(3, 100), total(2, 200)] },
    expense: { txnSummary: [total(6, 9), total(4, 70), total(3, 150), total(2, 100)] },
    balance: { txnSummary: [month(4), month(3), month(2)] },
    budget: {
      txnSummary: [
        {
          ...month(6),
          incomeAmount: 250,
          avgIncomeAmount: 100,
          expenseAmount: 30,
          budgetAmount: 90,
          savingsAmount: -40,
          avgSavingsAmount: 20,
        },
        { ...month(5), incomeAmount: 10, avgIncomeAmount: 0 },
      ],
    },
  });
  const entries = monthRings(getSnapshot(summary));
  expect(
    entries.map(({ rings, ...entry }) => [entry.month, rings.map(({ turns }) => turns)]),
  ).toEqual([
    [2, [0.5]],
    [3, [1.5]],
    [4, [1]],
    [5, [0, 0, 0]],
    [6, [2.5, 0.33, 0]],
  ]);
  // Budget months are not marked as overspent; month 4 is, since 70 exceeds 0.
  expect(entries.map(({ isOverspent }) => isOverspent)).toEqual([false, true, true, false, false]);
});

// With 100 coming in, the amount spent equals the percentage, so 120 means 1.2 turns.
test.each([
  [120, 'rgb(233, 87, 44)'],
  [150, 'rgb(207, 70, 36)'],
  [400, 'rgb(106, 4, 4)'],
  [401, 'rgb(104, 3, 3)'],
])('outflows of %s%% of the inflows end in %s', (amount, color) => {
  const summary = AccountSummaryStoreModel.create({
    income: { txnSummary: [total(1, 100)] },
    expense: { txnSummary: [total(1, amount)] },
    balance: { txnSummary: [month(1)] },
  });
  expect(monthRings(getSnapshot(summary))[0]?.rings[0]?.colors[1]).toBe(color);
});
