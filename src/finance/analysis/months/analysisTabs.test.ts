/*
 * Checks the titles, order and amounts of the analysis tabs by running summaries through the real
 * store model and the same functions that the screen uses.
 */
import { getSnapshot, type SnapshotIn } from 'mobx-state-tree';
import { expect, test } from 'vitest';
import { AccountSummaryStoreModel } from '../../core/stores/accountSummary';
import { analysisTabs, hasCashFlowTab, recordsOfMonth } from './analysisTabs';

/**
 * June is the month asked for; entries of May are there to be passed over.
 */
const may = { month: 5, year: 2026 };
const june = { month: 6, year: 2026 };

/**
 * The model fills in the parts that a summary leaves out, so each test names only what it needs.
 */
function tabsOf(summary: SnapshotIn<typeof AccountSummaryStoreModel>, hasBudget = true) {
  const records = getSnapshot(AccountSummaryStoreModel.create(summary));
  const tabs = analysisTabs(
    recordsOfMonth(records, { month: june, hasBudget }),
    hasCashFlowTab(records, june),
  );
  return tabs.map(({ title, rs }) => `${title} ${rs}`);
}

// 99,999 is the last amount written in full, and 1,00,000 the first in lakhs. The fraction of
// -2500.75 is dropped, not rounded up to 2,501.
test.each([
  [99999, '₹99,999'],
  [100000, '₹1.00L'],
  [12_345_678.9, '₹1.23Cr'],
  [-2500.75, '-₹2,500'],
  [-100000, '-₹1.00L'],
])('an amount of %s reads %s on its tab', (amount, text) => {
  const balance = { txnSummary: [may, { ...june, accountHolderBalance: amount }] };
  expect(tabsOf({ accountNumber: 'allAccounts', balance })).toContain(`Cash Flow ${text}`);
});

test('the third tab is for the budget once there is one, and an account without cash flow has none', () => {
  const summary = {
    accountNumber: 'allAccounts',
    income: { txnSummary: [{ ...june, totalAmount: 92000 }] },
    balance: { txnSummary: [{ ...may, accountHolderBalance: 400 }] },
    budget: { txnSummary: [{ ...june, budgetDeviationAmount: 300 }] },
  };
  // Outflows and investments have no record in June and read as zero.
  const others = ['Inflows ₹92,000', 'Outflows ₹0', 'Investments ₹0'];
  const [inflows, outflows, investments] = others;
  expect(tabsOf(summary)).toEqual([inflows, outflows, 'Budget ₹300', investments]);
  expect(tabsOf(summary, false)).toEqual([inflows, outflows, 'Cash Flow ₹0', investments]);
  // Account 5010 has a balance for May only, so it loses the third tab although June has a budget
  // record; the sum of all accounts keeps it.
  expect(tabsOf({ ...summary, accountNumber: '5010' })).toEqual(others);
});
