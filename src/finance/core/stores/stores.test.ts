import { getSnapshot } from 'mobx-state-tree';
import { expect, test, vi } from 'vitest';
import { openTestStore } from '../testBank';
import { createEnvironment } from './environment';
import { RootStoreModel } from './RootStore';
import { generalMessage } from './secureLoads';

const refusal = { statusCode: 200, errorCode: 'E1', message: { shortMessage: 'Not today' } };
const failure = { statusCode: 500, message: { shortMessage: 'Closed' } };
const unavailable = () => new Response('{}', { status: 503 });
const late = (after: number, reply: object) => async () => {
  await new Promise(resolve => setTimeout(resolve, after));
  return { statusCode: 200, ...reply };
};

test('loads that run together each fill their own store, in whatever order they are answered', async () => {
  const { store } = openTestStore({
    getTovrix: late(40, { tovrix: { tovrixvalue: 72, FAQ: {} } }),
    getProfileInfo: late(30, { description: 'Nearly there' }),
    getAnalysis: late(20, { type: 'budget' }),
    getServiceRecommendation: late(10, { serviceRecomendation: { numOfRecomendations: '3' } }),
  });
  const ends = await Promise.all([
    store.curatedStore.getDataFromApi(),
    store.profileStore.getProfile(),
    store.spendingStore.getSpending(),
    store.serviceStore.getService(),
  ]);
  expect(ends.map(({ ended }) => ended)).toEqual(Array(4).fill('done'));
  expect(store.curatedStore.tovrix.tovrixvalue).toBe(72);
  expect(store.curatedStore.userData.FedID).toBe('F1');
  expect(store.profileStore.profile.description).toBe('Nearly there');
  expect(store.spendingStore.spending.type).toBe('budget');
  expect(store.serviceStore.service.numOfRecomendations).toBe('3');
});

test('a slow line has three minutes for a year of payments', async () => {
  vi.useFakeTimers();
  const answer = late(170_000, {});
  const { store } = openTestStore({
    getAllTransactions: answer,
    getAccountWiseSummary: answer,
    getCatWiseGraphData: answer,
    getAnalysis: answer,
  });
  const loads = Promise.all([
    store.AllTransactionList.getAllTransactionList('date', 'desc'),
    store.AccountWiseSummary.getAccountWiseSummary(),
    store.CategoryWiseGraphSummary.getCategoryWiseGraphDataFromApi(),
    store.spendingStore.getSpending(),
  ]);
  await vi.advanceTimersByTimeAsync(170_000);
  vi.useRealTimers();
  expect((await loads).map(({ ended }) => ended)).toEqual(['done', 'done', 'done', 'failed']);
});

type Store = ReturnType<typeof openTestStore>['store'];
const distribution = [{ catName: 'Shopping', budgetAmt: 900 }];

/** The error text after a refusal, a reply of status 500, an empty reply and a failed exchange. */
const errorTexts: [
  string,
  string,
  (store: Store) => Promise<unknown>,
  (store: Store) => string,
  string[],
][] = [
  [
    'the score',
    'getTovrix',
    s => s.curatedStore.getDataFromApi(),
    s => s.curatedStore.error,
    ['Not today', '', '', ''],
  ],
  [
    'the profile',
    'getProfileInfo',
    s => s.profileStore.getProfile(),
    s => s.profileStore.error,
    ['Not today', '', '', 'server'],
  ],
  [
    'spending',
    'getAnalysis',
    s => s.spendingStore.getSpending(),
    s => s.spendingStore.error,
    ['Not today', '', '', ''],
  ],
  [
    'services',
    'getServiceRecommendation',
    s => s.serviceStore.getService(),
    s => s.serviceStore.error,
    ['Not today', 'Closed', '', ''],
  ],
  [
    'transactions',
    'getAllTransactions',
    s => s.AllTransactionList.getAllTransactionList('date', 'desc'),
    s => s.AllTransactionList.error,
    ['Not today', '', '', ''],
  ],
  [
    'upcoming payments',
    'getUpcomingTransactions',
    s => s.UpcomingTransactionStore.getUpcomingTransactionList(),
    s => s.UpcomingTransactionStore.error,
    ['Not today', '', '', ''],
  ],
  [
    'the summaries',
    'getAccountWiseSummary',
    s => s.AccountWiseSummary.getAccountWiseSummary(),
    s => s.AccountWiseSummary.error,
    ['Not today', '', '', 'server'],
  ],
  [
    'a proposed budget',
    'getCatBudgetDistribution',
    s => s.BudgetStore.getBudget('900', []),
    s => s.BudgetStore.error,
    ['Not today', 'Closed', generalMessage, generalMessage],
  ],
  [
    'a saved budget',
    'createUpdateBudget',
    s => s.BudgetStore.createUpdateBudget(900, distribution),
    s => s.BudgetStore.error,
    ['Not today', generalMessage, generalMessage, generalMessage],
  ],
  [
    'the category graph',
    'getCatWiseGraphData',
    s => s.CategoryWiseGraphSummary.getCategoryWiseGraphDataFromApi(),
    s => s.CategoryWiseGraphSummary.error,
    ['Not today', '', '', ''],
  ],
  [
    'the categories',
    'getCatList',
    s => s.CategoryList.getDataFromApi(),
    s => s.CategoryList.error,
    ['Not today', 'Closed', '', 'server'],
  ],
];

test.each(errorTexts)(
  '%s that can’t be had leaves the right text and tells its caller',
  async (_, path, load, errorOf, texts) => {
    const { store, answers } = openTestStore();
    const empty = () => Response.json({ encryptedKey: 'key', encryptedData: '' });
    const ends = [];
    const shown = [];
    for (const answer of [refusal, failure, empty, unavailable]) {
      answers[path] = answer;
      ends.push(await load(store));
      shown.push(errorOf(store));
    }
    expect(shown).toEqual(texts);
    const replied = texts
      .slice(0, 3)
      .map(text => (text ? { ended: 'refused', text } : { ended: 'failed' }));
    // The bank may have saved a budget without saying so.
    const lost = { ended: 'unknown' };
    const isSave = path === 'createUpdateBudget';
    const unsaved = [...replied.slice(0, 2), lost, lost];
    expect(ends).toEqual(isSave ? unsaved : [...replied, { ended: 'failed' }]);
  },
);

test('a refusal without words gets the general ones', async () => {
  const { store } = openTestStore({ getProfileInfo: { statusCode: 200, errorCode: 'E1' } });
  await store.profileStore.getProfile();
  expect(store.profileStore.error).toBe(generalMessage);
});

test('a reply that doesn’t fit ends as failed and leaves what was there', async () => {
  const { store, answers } = openTestStore({ getAnalysis: { statusCode: 200, type: 'budget' } });
  await store.spendingStore.getSpending();
  answers.getAnalysis = { statusCode: 200, type: 7 };
  expect(await store.spendingStore.getSpending()).toEqual({ ended: 'failed' });
  answers.getAnalysis = { statusCode: '200', type: 'spending' };
  expect(await store.spendingStore.getSpending()).toEqual({ ended: 'failed' });
  expect(store.spendingStore.spending.type).toBe('budget');
});

test('the exclusive offers stand apart from the other groups', async () => {
  const heading = 'AVAIL EXCLUSIVE OFFERS';
  const items = [
    { heading: 'CARDS' },
    { heading, productName: 'Car loan' },
    { heading, productName: 'Home loan' },
    { heading: heading.toLowerCase() },
  ];
  const tovrix = { curatedItemList: { items }, FAQ: {}, pushYourTovrix: {} };
  const { store } = openTestStore({ getTovrix: { statusCode: 200, tovrix } });
  await store.curatedStore.getDataFromApi();
  const { curatedForYou, tovrix: score } = store.curatedStore;
  expect(curatedForYou.items?.map(group => group.heading)).toEqual([
    'CARDS',
    heading.toLowerCase(),
  ]);
  expect(curatedForYou.availLoan?.productName).toBe('Car loan');
  expect(score.pushYourTovrix?.displayNudgeFlag).toBe('N');
});

test('score, offers and questions come with one reply, and none of them spoils the others', async () => {
  const { store, answers } = openTestStore();
  const { curatedStore } = store;
  async function load(...[tovrixvalue, heading, id]: unknown[]) {
    const curatedItemList = { items: [{ heading }] };
    const tovrix = { tovrixvalue, curatedItemList, FAQ: { questions: [{ id }] } };
    answers.getTovrix = { statusCode: 200, tovrix };
    const { ended } = await curatedStore.getDataFromApi();
    const { tovrix: score, curatedForYou, faq } = curatedStore;
    return [ended, score.tovrixvalue, curatedForYou.items?.[0]?.heading, faq.questions?.[0]?.id];
  }
  expect(await load(null, 'CARDS', '1')).toEqual(['done', undefined, 'CARDS', undefined]);
  expect(await load(50, null, 1)).toEqual(['done', 50, 'CARDS', 1]);
  expect(await load('60', null, 2)).toEqual(['failed', 50, 'CARDS', 1]);
  answers.getTovrix = { statusCode: 200 };
  expect(await curatedStore.getDataFromApi()).toEqual({ ended: 'failed' });
});

test('a list of payments that the bank leaves out is an empty one, unless it counts some', async () => {
  const { store, answers } = openTestStore({ getUpcomingTransactions: { statusCode: 200 } });
  const load = (counted: number) =>
    store.UpcomingTransactionStore.getUpcomingTransactionList(counted);
  expect(await load(0)).toMatchObject({ ended: 'done' });
  expect(await load(2)).toEqual({ ended: 'failed' });
  answers.getUpcomingTransactions = { statusCode: 200, summary: [{ numOfUpcomingTxn: 2 }] };
  expect(await load(0)).toEqual({ ended: 'failed' });
  // He has paid them meanwhile.
  answers.getUpcomingTransactions = { statusCode: 200, summary: [{ numOfUpcomingTxn: 0 }] };
  expect(await load(2)).toMatchObject({ ended: 'done' });
});

test('a savings offer that comes as a text is an empty offer', async () => {
  const budget = { savings: { savingsAmount: 5, offer: 'none' } };
  const { store } = openTestStore({ getAnalysis: { statusCode: 200, type: 'budget', budget } });
  await store.spendingStore.getSpending();
  expect(store.spendingStore.spending.budget?.savings).toMatchObject({
    savingsAmount: 5,
    offer: { title: '', button: { text: '', url: '' } },
  });
});

test('the list is asked for in its order', async () => {
  const { store, requests } = openTestStore();
  await store.AllTransactionList.getAllTransactionList('merchant', 'asc');
  const sorting = { sortBy: 'merchant', order: 'asc' };
  expect(requests[0]?.body).toEqual({ userId: 'ASHA01', FedID: 'F1', ...sorting });
});

test('the total of a proposed budget may come back as the text that was sent', async () => {
  const proposal = { statusCode: 200, totalBudgetAmt: '900' };
  const { store } = openTestStore({ getCatBudgetDistribution: proposal });
  await store.BudgetStore.getBudget('900', []);
  expect(store.BudgetStore.totalBudgetAmt).toBe(900);
});

test('only a budget that the bank has saved counts as created', async () => {
  const { store, answers, requests } = openTestStore({ createUpdateBudget: refusal });
  const save = () => store.BudgetStore.createUpdateBudget(900, distribution);
  expect(await save()).toEqual({ ended: 'refused', text: 'Not today' });
  answers.createUpdateBudget = unavailable;
  expect(await save()).toEqual({ ended: 'unknown' });
  expect(store.BudgetStore.budget.isBudgetCreated).toBeUndefined();
  answers.createUpdateBudget = { statusCode: 200, message: 'a text where a record belongs' };
  expect(await save()).toMatchObject({ ended: 'done' });
  expect(store.BudgetStore.budget).toMatchObject({
    isBudgetCreated: true,
    isBudgetCreatedNow: true,
  });
  expect(requests.at(-1)?.body).toMatchObject({
    totalBudgetAmt: 900,
    categoryDistribution: distribution,
  });
});

test('a budget of which the analysis tells first leaves nothing from before it, and the bank is asked anew', async () => {
  const budget = { txnSummary: [{ month: 4, year: 2026 }] };
  const unplanned = { statusCode: 200, type: 'spending' };
  const { store, answers, session } = openTestStore({
    getAnalysis: unplanned,
    getAccountWiseSummary: { statusCode: 200, accountWiseSummary: [{ budget }] },
  });
  const { spendingStore, AccountWiseSummary, BudgetStore } = store;
  await spendingStore.getSpending();
  expect([BudgetStore.hasBudget, spendingStore.spending.type]).toEqual([false, 'spending']);
  answers.getAnalysis = { statusCode: 200, type: 'budget' };
  await AccountWiseSummary.getAccountWiseSummary();
  expect([BudgetStore.hasBudget, spendingStore.spending.type]).toEqual([true, undefined]);
  await expect.poll(() => spendingStore.spending.type).toBe('budget');

  // An answer from a moment before the budget takes nothing back.
  answers.getAnalysis = unplanned;
  await spendingStore.getSpending();
  expect([BudgetStore.hasBudget, spendingStore.isOfBudget]).toEqual([true, false]);
  // What an earlier start has kept may be gone at the bank.
  const later = RootStoreModel.create(getSnapshot(store), createEnvironment(session));
  await later.spendingStore.getSpending();
  expect(later.BudgetStore.hasBudget).toBe(false);
});

test('the account list is led by all accounts, and an empty answer keeps the former one', async () => {
  const allAccounts = [{ accountNumber: '42', accountType: 'Credit Card' }];
  const { store, answers } = openTestStore({ getAllAccounts: { statusCode: 200, allAccounts } });
  await store.AllAccount.getAllAccounts();
  const all = [{ accountNumber: '', accountType: 'ALL ACCOUNTS' }, ...allAccounts];
  expect(getSnapshot(store.AllAccount.allAccounts)).toEqual(all);
  answers.getAllAccounts = { statusCode: 200, allAccounts: [] };
  expect(await store.AllAccount.getAllAccounts()).toEqual({ ended: 'failed' });
  expect(store.AllAccount.allAccounts).toHaveLength(2);
});

test('the budget wizard offers the expense categories of all accounts', async () => {
  const expense = { title: 'Expenses', description: 'dropped', categories: [{ catName: 'Cash' }] };
  const { store } = openTestStore({
    getCatList: { catList: [{ accountNumber: 'allAccounts', expense }] },
  });
  expect(await store.CategoryList.getDataFromApi()).toMatchObject({ ended: 'done' });
  const { title, desciption, categories } = store.CategoryList.budgetStep2;
  expect([title, desciption, categories?.[0]?.catName]).toEqual(['Expenses', undefined, 'Cash']);
});

test('samples answer without a request', async () => {
  const { store, requests } = openTestStore();
  await store.budgetStep1Store.getBudgetStep1();
  await store.budgetStep2Store.getBudgetStep2();
  expect(getSnapshot(store.budgetStep1Store.budgetStep1)).toEqual({
    recommendTitle: 'Monthly expense budget',
    recommendDesc: 'Fill an amount to set target for expenses',
    monthlyIncome: 30000,
    monthlySelectedExpenses: 18000,
    suggestedBudgetAmt: 24000,
  });
  expect(store.budgetStep2Store.budgetStep2.categories).toHaveLength(10);

  const names = () => store.AllTransactionList.expense[0]?.txns?.map(txn => txn.merchantName ?? '');
  await store.AllTransactionList.getAllTransactionList_Merchant_atoz();
  const fromA = names() ?? [];
  expect(fromA).toEqual([...fromA].sort());
  await store.AllTransactionList.getAllTransactionList_Merchant_ztoa();
  expect(names()?.[0]).toBe(fromA.at(-1));
  expect(requests).toEqual([]);
});
