import { getSnapshot } from 'mobx-state-tree';
import { expect, test } from 'vitest';
import { CategoriesList } from '../../core/stores/CategoryList';
import { openTestStore } from '../../core/testBank';
import { currentBudget, withCategory } from './currentBudget';

/** What the bank tells of a budget: its total, and its categories. */
function repliesOf(budgetAmount: number, ...names: string[]) {
  const categories = names.map(catName => ({ catName, budgetSelected: true }));
  return {
    getAnalysis: { statusCode: 200, type: 'budget', budget: { expenses: { budgetAmount } } },
    getCatList: { catList: [{ accountNumber: 'allAccounts', expense: { categories } }] },
  };
}

const before = repliesOf(48_000, 'Cash');
const after = repliesOf(30_000, 'Cash', 'Medical', 'Rent');
/** Goes to the budget, which may cover it already: no answer came when it was added. */
const medical = getSnapshot(CategoriesList.create({ catName: 'Medical' }));

/** The budget is changed while a load is on its way, whose answer comes once the changed one was asked for. */
async function budgetAfterChange(path: keyof typeof before, ...answers: (object | 'lost')[]) {
  const { store, requests, answers: bank } = openTestStore({ ...before });
  const load = () =>
    Promise.all([store.spendingStore.getSpending(), store.CategoryList.getDataFromApi()]);
  await load();
  let answerLate = () => {};
  const late = new Promise<object>(resolve => {
    answerLate = () => resolve(before[path]);
  });
  bank[path] = () => late;
  const loads = load();
  await expect.poll(() => requests.length).toBe(4);

  Object.assign(bank, after, { createUpdateBudget: { statusCode: 200 } });
  bank[path] = () => {
    const answer = answers.shift() ?? 'lost';
    return answer === 'lost' ? new Response('', { status: 503 }) : (answer as object);
  };
  await store.BudgetStore.createUpdateBudget(30_000, []);
  const budget = currentBudget(store);
  answerLate();
  await loads;
  const found = await budget;
  return (
    found && [
      found.amount,
      ...withCategory(found.categories, medical).map(({ catName }) => catName),
    ]
  );
}

test.each(['getAnalysis', 'getCatList'] as const)(
  'a budget that was changed is the changed one, or none, however %s is answered',
  async path => {
    const changed = [30_000, 'Medical', 'Cash', 'Rent'];
    const refusal = { statusCode: 200, errorCode: 'PF-7' };
    expect(await budgetAfterChange(path, after[path])).toEqual(changed);
    expect(await budgetAfterChange(path, 'lost', after[path])).toEqual(changed);
    expect(await budgetAfterChange(path, 'lost', 'lost')).toBeUndefined();
    expect(await budgetAfterChange(path, refusal, refusal)).toBeUndefined();
    expect(await budgetAfterChange(path, { statusCode: 200 })).toBeUndefined();
  },
);

test.each(['getAnalysis', 'getCatList'] as const)(
  'a budget of which %s tells nothing isn’t to be had, and is asked for again',
  async path => {
    const { store, answers } = openTestStore({ ...after, [path]: repliesOf(0)[path] });
    expect(await currentBudget(store)).toBeUndefined();
    answers[path] = after[path];
    expect(await currentBudget(store)).toMatchObject({ amount: 30_000 });
  },
);
