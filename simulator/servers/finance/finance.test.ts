/*
 * Runs the program's real stores against the simulated finance back end and checks that the
 * figures they load agree with one another. Each opening builds a new server state, replaces the
 * global fetch with a direct call into the back end's operations, and returns a new root store, so
 * requests still pass the key and token check and the sealing. Session and fetch are shared by the
 * tests and point at the latest opening, so a store has to finish its loads before the next one is
 * opened. Dates are fixed in Indian time, because the totals depend on the day on which the ledger
 * ends.
 */
import { getSnapshot, type SnapshotOut } from 'mobx-state-tree';
import { expect, test, vi } from 'vitest';
import { moveTransactions } from '../../../src/finance/budget/moveTransactions';
import type { Month } from '../../../src/finance/core/months';
import { startSession } from '../../../src/finance/core/session';
import type { BudgetMonthModel } from '../../../src/finance/core/stores/accountSummary';
import { createEnvironment } from '../../../src/finance/core/stores/environment';
import { RootStoreModel } from '../../../src/finance/core/stores/RootStore';
import type { StartChoice } from '../../host/choice';
import { finance } from '.';

let session = startSession({});

/** The program's own stores, connected to this back end by the host's real bridge. */
function openAccounts(customer: string, now = new Date('2026-04-17T10:00:00+05:30')) {
  vi.spyOn(console, 'info').mockReturnValue();
  const start = { customer } as StartChoice;
  const state = finance.createState(start, now);
  // Set directly instead of through GenerateAccessToken. The server compares the token in each
  // envelope with this one, so the session below must carry the same text.
  state.accessToken = 'token';
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    // Operations are keyed by the path behind the server's own prefix, so everything up to and
    // including "/finance" is cut off.
    const path = url.split('/finance')[1];
    const text = String(init.body);
    const headers = init.headers as Record<string, string>;
    const body = JSON.parse(text);
    // Each request gets the same state and the same Date object, so what one request changes, or
    // what a test does to now, is seen by the next request.
    const call = { state, now, start, text, body, headers, address: 'bank', tell() {} };
    const answer = await finance.operations[`POST ${path}`]?.(call as never);
    return new Response(String(answer?.body), { status: answer?.status });
  });
  // What the former start still asks for would change the host's key under this one.
  session.ended = true;
  session = startSession({ userId: 'ASHA01' });
  session.accessToken = 'token';
  return RootStoreModel.create({}, createEnvironment(session));
}

const done = { ended: 'done' };
/**
 * A category that the month doesn't list counts as 0, just like one on which nothing was spent.
 */
const spentOn = (month: SnapshotOut<typeof BudgetMonthModel> | undefined, name: string) =>
  month?.categories?.find(({ catName }) => catName === name)?.expensesAmt ?? 0;
const sumOf = (amounts: (number | undefined)[]) =>
  amounts.reduce<number>((one, other) => one + (other ?? 0), 0);

// The number says how many of the twelve shown months have a budget: monthsAgo plus the current
// month. So 11 gives 12 for ravi, and 3 gives 4 for recentBudget.
test.each([
  ['asha', 0],
  ['ravi', 12],
  ['recentBudget', 4],
  ['meera', 0],
  ['overspender', 0],
  ['overBudget', 3],
  ['withoutIncome', 0],
  ['withoutScore', 0],
])(
  'every load of %s is answered, and the transactions add up to the summaries',
  async (customer, budgetMonths) => {
    const store = openAccounts(customer);
    const ends = await Promise.all([
      store.curatedStore.getDataFromApi(),
      store.profileStore.getProfile(),
      store.spendingStore.getSpending(),
      store.serviceStore.getService(),
      store.AllTransactionList.getAllTransactionList('merchant', 'asc'),
      store.UpcomingTransactionStore.getUpcomingTransactionList(),
      store.AccountWiseSummary.getAccountWiseSummary(),
      store.CategoryWiseGraphSummary.getCategoryWiseGraphDataFromApi(),
      store.CategoryList.getDataFromApi(),
      store.AllAccount.getAllAccounts(),
    ]);
    expect(ends).toMatchObject(Array(10).fill(done));
    expect(store.CategoryList.budgetStep2.categories?.length).toBeGreaterThan(5);

    // The first summary covers the accounts together; the others stand for one account each.
    const [all, ...accounts] = getSnapshot(store.AccountWiseSummary.data);
    const lists = getSnapshot(store.AllTransactionList.expense);
    // Months are paired by index, so both lists must run over the same months in the same order.
    // Each total is reached in three ways: from the transactions, from the categories and from the
    // single accounts. Exact comparison works because the ledger rounds amounts to whole rupees.
    for (const [index, month] of (all?.expense.txnSummary ?? []).entries()) {
      const transactions = lists[index]?.txns ?? [];
      expect(month.totalAmount).toBe(sumOf(transactions.map(({ amount }) => amount)));
      expect(month.totalAmount).toBe(sumOf((month.categories ?? []).map(({ amount }) => amount)));
      const ofAccounts = accounts.map(account => account.expense.txnSummary?.[index]?.totalAmount);
      expect(month.totalAmount).toBe(sumOf(ofAccounts));
    }
    expect(all?.budget.txnSummary ?? []).toHaveLength(budgetMonths);
    expect(all?.balance.txnSummary).toHaveLength(12 - budgetMonths);
    // The budget months are the newest, so putting the balance months behind them must give the
    // order of the income list, with no month lost or doubled.
    const months = [...(all?.budget.txnSummary ?? []), ...(all?.balance.txnSummary ?? [])];
    const places = (list: Partial<Month>[] = []) => list.map(({ month, year }) => [month, year]);
    expect(places(months)).toEqual(places(all?.income.txnSummary));
  },
);

test('a customer may overspend, earn nothing or have no score, from the first of the month', async () => {
  // The hardest day for the overspender, as only the habits of the 1st have happened in May.
  // Income is 92000 × 0.2 = 18400. Expenses are at least 9875 × 1.6 × 0.75 = 11850, and with the
  // investment of 8000 that makes 19850, which is still more.
  const firstOfMay = new Date('2026-05-01T10:00:00+05:30');
  const spendingOf = async (customer: string) => {
    const { spendingStore } = openAccounts(customer, firstOfMay);
    await spendingStore.getSpending();
    const { spending } = getSnapshot(spendingStore.spending);
    return [spending?.incomeAmount, sumOf([spending?.expenseAmount, spending?.investmentAmount])];
  };
  const [earned = 0, gone] = await spendingOf('overspender');
  expect(gone).toBeGreaterThan(earned);
  expect((await spendingOf('withoutIncome'))[0]).toBe(0);

  const { curatedStore } = openAccounts('withoutScore');
  await curatedStore.getDataFromApi();
  expect(curatedStore.tovrix.displayFlag).toBe(false);
  expect(curatedStore.curatedForYou.items).not.toHaveLength(0);
});

test('a customer may break the budget and save more than usual, on every day of the month', async () => {
  // The ledger grows during the month: 8 of the 30 habits have happened on the 1st, 20 by the 15th
  // and all of them by the 31st.
  for (const day of ['2026-05-01', '2026-05-15', '2026-05-31']) {
    const { spendingStore } = openAccounts('overBudget', new Date(`${day}T10:00:00+05:30`));
    await spendingStore.getSpending();
    const { expenses, savings } = getSnapshot(spendingStore.spending).budget ?? {};
    expect(expenses?.budgetDeviationAmount).toBeGreaterThan(0);
    expect(savings?.savingsAmount).toBeGreaterThan(savings?.avgSavingsAmount ?? 0);
    expect(savings?.offer?.title).toBeTruthy();
  }
});

test('when the month turns during a start, the budget goes on, and each month stands once', async () => {
  for (const [customer, budgetMonths] of [
    ['ravi', 12],
    ['recentBudget', 5],
  ] as const) {
    const now = new Date('2026-04-30T23:50:00+05:30');
    const { AccountWiseSummary } = openAccounts(customer, now);
    // Changes the very Date that the fetch stub passes on, so the state was created on 30 April
    // but the request arrives at 00:10 on 1 May. The budget of recentBudget then runs from January
    // to May, five months; ravi loses the oldest month and gains May, and stays at twelve.
    now.setMinutes(now.getMinutes() + 20);
    await AccountWiseSummary.getAccountWiseSummary();
    const { budget, balance } = getSnapshot(AccountWiseSummary.data)[0] ?? {};
    const months = [...(budget?.txnSummary ?? []), ...(balance?.txnSummary ?? [])];
    expect(months.map(({ month }) => month)).toEqual([5, 4, 3, 2, 1, 12, 11, 10, 9, 8, 7, 6]);
    expect(budget?.txnSummary).toHaveLength(budgetMonths);
  }
});

test('a saved budget and a moved transaction change all that depends on them', async () => {
  const store = openAccounts('asha');
  const { BudgetStore, AccountWiseSummary, AllTransactionList, spendingStore } = store;
  const chosen = ['Shopping', 'Cash', 'Medical', 'Insurance', 'Utilities'];
  await BudgetStore.getBudget(
    '24001',
    chosen.map(catName => ({ catName })),
  );
  // 24001 can't be divided evenly by five, so parts that were each rounded alone could miss the
  // total.
  const split = BudgetStore.budget.categoryDistribution ?? [];
  expect(sumOf(split.map(({ budgetAmt }) => budgetAmt))).toBe(24001);
  const rows = split.map(({ catName, budgetAmt }) => ({ catName, budgetAmt }));
  expect(await BudgetStore.createUpdateBudget(24001, rows)).toMatchObject(done);

  await Promise.all([spendingStore.getSpending(), AccountWiseSummary.getAccountWiseSummary()]);
  expect(spendingStore.spending.type).toBe('budget');
  const [month] = AccountWiseSummary.data[0]?.budget.txnSummary ?? [];
  expect(month).toMatchObject({ month: 4, year: 2026, budgetAmount: 24001 });
  expect(month?.categories?.map(({ catName }) => catName)).toEqual(chosen);

  // Read before the move, since the summaries are loaded again below.
  const before = spentOn(month, 'Shopping');

  await AllTransactionList.getAllTransactionList('date', 'desc');
  const [april] = getSnapshot(AllTransactionList.expense);
  // On 17 April the only medical entry of the month is the pharmacy's on the 9th; the clinic's
  // falls on the 24th. Moving this one must therefore bring Medical down to 0.
  const clinic = april?.txns?.find(txn => txn.categoryName === 'Medical');
  const transactions = clinic ? [clinic] : [];
  const move = { txnType: 'expense', transactions, targetCatName: 'Shopping' } as const;
  // The pharmacy is paid from the savings account, so the server doesn't find the transaction
  // among the wallet's entries and has to refuse.
  const wallet = 'DW98200123456';
  const refused = await moveTransactions(store, { accountNumber: wallet, ...move });
  expect(refused).toMatchObject({ ended: 'refused' });
  expect(await moveTransactions(store, move)).toMatchObject(done);
  await AccountWiseSummary.getAccountWiseSummary();
  const [changed] = AccountWiseSummary.data[0]?.budget.txnSummary ?? [];
  expect(spentOn(changed, 'Medical')).toBe(0);
  expect(spentOn(changed, 'Shopping')).toBe(before + (clinic?.amount ?? 0));
});
