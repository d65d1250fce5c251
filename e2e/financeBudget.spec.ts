import { expect, type Page, type Route, test } from '@playwright/test';
import { startFinance } from './financeRoad';
import {
  answerNext,
  answerSealed,
  callsOf,
  deedsOf,
  openRoute,
  requestsTo,
  saidAloud,
  startProgram,
} from './phone';

const at = '2026-04-17T10:00:00+05:30';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const category = (page: Page, name: string) => page.getByRole('checkbox', { name });
const amountField = (page: Page) => page.getByLabel('Budget amount in rupees');

/** Reads an alert of the program. */
async function acknowledge(page: Page, text: string | RegExp) {
  const alert = page.getByRole('dialog', { name: 'Alert' });
  await expect(alert).toContainText(text);
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toHaveCount(0);
}

const month = {
  type: 'spending',
  spending: { incomeAmount: 50_000, avgMonthlyIncomeAmount: 60_000.9 },
};
const refusal = { statusCode: 200, errorCode: 'PF-7', message: { shortMessage: 'Not at night' } };

/** A split as the bank proposes it. */
function splitOf(amounts: Record<string, number>) {
  const categoryDistribution = Object.entries(amounts).map(([catName, budgetAmt]) => ({
    catName,
    budgetAmt,
  }));
  const totalBudgetAmt = Object.values(amounts).reduce((sum, amount) => sum + amount, 0);
  return { statusCode: 200, totalBudgetAmt, categoryDistribution };
}

test('a budget is made in three steps, and the analysis and the home show it', async ({ page }) => {
  await startFinance(page, { at });
  await answerSealed(page, 'getAnalysis', { statusCode: 200, ...month });
  await press(page, 'Create budget');
  await expect(page.getByText('Your average income: ₹60,000')).toBeVisible();
  await amountField(page).fill('2500');
  await press(page, 'Next');
  await expect(page.getByText('Budget Amount cannot be below ₹2500.00')).toBeVisible();
  // A field selects its text a moment after it gets the focus, which would take the first figure away.
  await amountField(page).click();
  await expect.poll(() => page.evaluate(() => String(getSelection()))).toBe('2500');
  await amountField(page).clear();
  await amountField(page).pressSequentially('2,501.90');
  await press(page, 'Next');

  // Six are marked for a new customer.
  await category(page, 'Shopping').click();
  await category(page, 'Commuting').click();
  await press(page, 'Next');
  await acknowledge(page, 'Minimum 5 categories needs to be selected');
  await press(page, 'Back');
  await expect(amountField(page)).toHaveValue('2501');
  // A step that was left begins anew; one that another lies on stays as it is.
  await press(page, 'Next');
  await expect(category(page, 'Shopping')).toBeChecked();
  await press(page, 'Back');
  await page.getByLabel('Budget amount', { exact: true }).click();
  await expect(amountField(page)).toHaveValue('25000');

  // Opened anew, the wizard begins anew.
  await press(page, 'Back');
  await expect(page.getByRole('tab', { name: 'Inflows' })).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Create budget');
  await amountField(page).fill('25000');
  const many = Array.from({ length: 21 }, (_, index) => ({
    catName: `Number ${index}`,
    budgetSelected: true,
  }));
  const catList = [{ accountNumber: 'allAccounts', expense: { categories: many } }];
  await answerSealed(page, 'getCatList', { statusCode: 200, catList });
  await press(page, 'Next');
  await acknowledge(page, 'Maximum 20 categories can be selected');
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await category(page, 'Number 20').click();
  const amounts = { Shopping: 3000, Cash: 9000, Medical: 9000, Utilities: 9000, Others: 10_000 };
  for (const _ of [1, 2]) await answerSealed(page, 'getCatBudgetDistribution', splitOf(amounts));
  await press(page, 'Next');
  await press(page, 'Less for Shopping, more below');
  await press(page, 'Back');
  await expect(category(page, 'Number 20')).not.toBeChecked();
  await press(page, 'Next');
  await expect(page.getByText('₹ 3,000.00')).toBeVisible();

  await press(page, 'Less for Shopping, more below');
  await expect(page.getByText('₹ 2,000.00')).toBeVisible();
  await expect(page.getByText('₹ 10,000.00')).toHaveCount(2);
  const limit = page.getByText("You can't go below ₹ 2000.00 (5% of your total budget)");
  await expect(limit).toBeHidden();
  await press(page, 'Less for Shopping, more below');
  await expect(limit).toBeVisible();
  await expect(page.getByText('₹ 2,000.00')).toBeVisible();

  await page.getByRole('button', { name: 'SAVE BUDGET' }).dblclick();
  await expect(page.getByText('Your budget has been successfully set')).toBeVisible();
  const aloud = await saidAloud(page);
  expect(aloud.filter(text => /successfully set/.test(`${text}`))).toHaveLength(1);
  await expect(page.getByRole('tab', { selected: true }).first()).toContainText('Budget');
  expect(await requestsTo(page, 'createUpdateBudget')).toHaveLength(1);
  await page.clock.runFor(5000);
  await expect(page.getByText('Your budget has been successfully set')).toBeHidden();
  await press(page, 'Back');
  await expect(heading(page, 'Budget Analysis')).toBeVisible();
  await expect(page.getByText('/ 40,000')).toBeVisible();
});

test('amounts are typed in, restored, and refused beyond the limits', async ({ page }) => {
  await startFinance(page, { customer: 'ravi' });
  await answerSealed(page, 'getCatBudgetDistribution', splitOf({ Cash: 24_000.5, Medical: 6000 }));
  await openRoute(page, 'budgetCategoryDistribution', { amount: '30000', selectedCat: [] });
  await press(page, 'Edit the amounts');
  const dialog = page.getByRole('dialog', { name: 'Category distribution' });
  const pressHere = (name: string) => dialog.getByRole('button', { name }).click();
  await pressHere('More for Cash');
  await expect(dialog).toContainText('₹ 31,500.03/₹30,000.50');
  await dialog.getByLabel('Amount for Medical').fill('200');
  await expect(dialog).toContainText('₹ 4,300.47/₹30,000.50');
  await pressHere('Update');
  await expect(dialog).toContainText('cannot be below ₹1500.03 or above ₹');
  await pressHere('Restore original budget values');
  await expect(dialog).toContainText('100 %');
  await dialog.getByLabel('Amount for Medical').fill('2,000');
  await pressHere('Update');
  await expect(page.getByText('₹26,000.50')).toBeVisible();
  await press(page, 'SAVE BUDGET');
  await expect.poll(() => deedsOf(page, /^Budget/)).toEqual(['Budget of ₹ 26000.5 saved']);
});

test('a split that the bank didn’t propose or save is no budget, but one without an answer may be', async ({
  page,
}) => {
  await startFinance(page);
  const params = { amount: '30000', selectedCat: [] };
  await openRoute(page, 'budgetCategoryDistribution', params);
  await answerSealed(page, 'createUpdateBudget', refusal);
  await press(page, 'SAVE BUDGET');
  await acknowledge(page, 'Not at night');
  await expect(heading(page, 'Category distribution')).toBeVisible();

  // The store still holds the last split, and the text of the refusal.
  await answerNext(page, 'getCatBudgetDistribution', { connection: 'unsent' });
  await openRoute(page, 'budgetCategoryDistribution', params);
  await expect(page.getByRole('button', { name: 'SAVE BUDGET' })).toBeDisabled();
  await acknowledge(page, 'Something went wrong, please try again.');
  await page.evaluate(() => window.simulator.restart());
  await expect(page.getByRole('button', { name: 'Create budget' })).toBeVisible();

  await openRoute(page, 'budgetCategoryDistribution', params);
  await answerNext(page, 'createUpdateBudget', { connection: 'gateway' });
  await press(page, 'SAVE BUDGET');
  await acknowledge(page, 'your budget may have been saved');
  await openRoute(page, 'plentora', { fromWhere: 'balance' });
  await expect(page.getByRole('tab', { selected: true }).first()).toContainText('Budget');
});

test('the amount that a customer has set stays when the bank answers late', async ({ page }) => {
  await startFinance(page, { customer: 'ravi' });
  const held = new Promise<Route>(hold => page.route(/getAnalysis$/, hold));
  await openRoute(page, 'plentora', { fromWhere: 'balance' });
  await press(page, 'manage budget');
  await expect(amountField(page)).toHaveValue('48000');
  await amountField(page).fill('30000');
  const answered = page.waitForResponse(/getAnalysis$/);
  await (await held).continue();
  await answered;
  await press(page, 'Next');
  await expect(category(page, 'Shopping')).toBeChecked();
  await press(page, 'Back');
  await expect(amountField(page)).toHaveValue('30000');
  // A second press on it can't skip the categories, of which the program still knows the last ones.
  await answerNext(page, 'getCatList', { delay: 1000 });
  await press(page, 'Next');
  await expect(heading(page, 'Your expense categories')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Next' })).toBeEnabled();
  await press(page, 'Back');
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'manage budget' })).toBeVisible();
});

test('who has a budget finds it in the analysis and the wizard, also when the home couldn’t be loaded', async ({
  page,
}) => {
  await page.route(/getAnalysis$/, route => route.abort());
  await startProgram(page, { program: 'Plentora', customer: 'ravi', at });
  await press(page, 'See details');
  await expect(page.getByRole('tab', { selected: true }).first()).toHaveText('Budget₹7,801');
  await page.unrouteAll();
  await press(page, 'manage budget');
  await expect(amountField(page)).toHaveValue('48000');

  // The wizard alone, also when the bank tells of the budget without its amount at first.
  await page.route(/getAnalysis$/, route => route.abort());
  await page.evaluate(() => window.simulator.restart({ customer: 'recentBudget' }));
  const failure = page.getByText('Something went wrong, please try again.');
  await expect(failure).toBeVisible();
  await page.unrouteAll();
  const budget = { income: { incomeAmount: 50_000 } };
  await answerSealed(page, 'getAnalysis', { statusCode: 200, type: 'budget', budget });
  await openRoute(page, 'createBudget');
  await expect(failure).toBeVisible();
  await press(page, 'Try Again');
  await expect(amountField(page)).toHaveValue('48000');
});

test('before payday a budget shows as it is, and can be changed once the income has come in', async ({
  page,
}) => {
  await startFinance(page, { customer: 'ravi' });
  const budget = { income: { incomeAmount: 0 }, expenses: { budgetAmount: 48_000 } };
  await answerSealed(page, 'getAnalysis', { statusCode: 200, type: 'budget', budget });
  await openRoute(page, 'createBudget');
  await expect(page.getByText('once this month’s income has come in')).toBeVisible();
  await expect(amountField(page)).toHaveValue('48000');
  await press(page, 'Next');
  await expect(amountField(page)).toBeEditable();
  await press(page, 'Next');
  await expect(heading(page, 'Your expense categories')).toBeVisible();
});

test('a category is added to the budget as it is now, or to none', async ({ page }) => {
  await startFinance(page, { customer: 'ravi', at });
  await openRoute(page, 'createBudget');
  await amountField(page).fill('30000');
  await press(page, 'Next');
  await press(page, 'Next');
  // The bank is asked for the month's money after the save, and again for the press that needs it.
  for (const _ of [1, 2]) await answerNext(page, 'getAnalysis', { connection: 'unsent' });
  await press(page, 'SAVE BUDGET');
  await page.getByRole('tab', { name: 'Outflows' }).click();
  await press(page, 'See all transactions');
  await press(page, 'Manage');
  await page.getByRole('checkbox', { name: 'Home & Hearth' }).click();
  await press(page, '+ Add a category to your budget');
  await page.getByRole('radio', { name: 'Cash' }).click();
  await press(page, 'Next');
  await acknowledge(page, 'Your budget couldn’t be loaded.');
  // Who marks another one until it has come means that.
  const held = new Promise<Route>(hold => page.route(/getAnalysis$/, hold));
  await press(page, 'Next');
  const late = await held;
  await page.getByRole('radio', { name: 'Insurance' }).click();
  await late.continue();
  await expect(page.getByText('₹30,000.00')).toBeVisible();
  await press(page, 'SAVE AND MOVE TRANSACTION');
  await expect.poll(() => deedsOf(page, /^Moved/)).toEqual(['Moved to Insurance: Home & Hearth']);
});

/** As the list of transactions opens the picker for two of them. */
const move = {
  screen: 'allTransaction',
  accountNo: 'allAccounts',
  txnType: 'expense',
  month: 4,
  year: 2026,
  monthData: [{ label: 'APR 2026', value: 'apr_26', month: 4, year: 2026 }],
  selectedTransaction: [{ txnId: 'T20260408' }, { txnId: 'T20260402' }],
};

/** What the bank was asked to move. */
async function moves(page: Page): Promise<unknown[]> {
  const texts = (await callsOf(page, 'MainBridge', 'getEncryptedData')).map(call =>
    String(call[2]),
  );
  return texts
    .filter(text => text.includes('"targetCatName"'))
    .map(text => {
      const { accountNumber, txnIds, targetCatName } = JSON.parse(text);
      return [accountNumber, txnIds, targetCatName];
    });
}

test('transactions move to the marked category once the budget covers it', async ({ page }) => {
  await startFinance(page, { customer: 'ravi', at });
  await openRoute(page, 'budgetStep2', move);
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  for (const name of ['Cash', 'Insurance', 'Cash']) await page.getByRole('radio', { name }).click();
  await press(page, 'Next');
  await expect(page.getByText('₹48,000.00')).toBeVisible();

  await answerSealed(page, 'createUpdateBudget', refusal);
  await press(page, 'SAVE AND MOVE TRANSACTION');
  await acknowledge(page, 'Not at night');
  expect(await moves(page)).toEqual([]);
  await answerSealed(page, 'moveTransaction', { statusCode: 500 });
  await press(page, 'SAVE AND MOVE TRANSACTION');
  await acknowledge(page, 'saved, but your transactions were not moved. We are unable to process');
  await answerNext(page, 'moveTransaction', { connection: 'gateway' });
  await press(page, 'SAVE AND MOVE TRANSACTION');
  await acknowledge(page, 'your transactions may have been moved');
  await expect(heading(page, 'All transactions')).toBeVisible();
  const moved = ['allAccounts', ['T20260408', 'T20260402'], 'Cash'];
  expect(await moves(page)).toEqual([moved, moved]);
});

test('who moves transactions before payday can divide his budget, as far as it goes', async ({
  page,
}) => {
  await startFinance(page, { customer: 'ravi', at });
  const budget = { income: { incomeAmount: 0 }, expenses: { budgetAmount: 48_000 } };
  await answerSealed(page, 'getAnalysis', { statusCode: 200, type: 'budget', budget });
  await openRoute(page, 'createBudget');
  await expect(page.getByText('once this month’s income has come in')).toBeVisible();
  await openRoute(page, 'budgetStep2', move);
  await page.getByRole('radio', { name: 'Cash' }).click();
  await press(page, 'Next');
  await press(page, 'Edit the amounts');
  const dialog = page.getByRole('dialog', { name: 'Category distribution' });
  await dialog.getByLabel('Amount for Cash').fill('90000');
  await dialog.getByRole('button', { name: 'Update' }).click();
  await expect(dialog).toContainText('or above ₹48000');
  await dialog.getByLabel('Amount for Cash').fill('2500');
  await dialog.getByRole('button', { name: 'Update' }).click();
  await expect(dialog).toHaveCount(0);
});

test('transactions move at once to a category that the budget covers already', async ({ page }) => {
  await startFinance(page, { customer: 'ravi', at });
  await openRoute(page, 'budgetStep2', move);
  await press(page, 'Show Existing Categories');
  await answerSealed(page, 'moveTransaction', refusal);
  await press(page, 'Medical');
  await acknowledge(page, 'We are unable to process your request right now.');
  await answerNext(page, 'moveTransaction', { connection: 'silent' });
  await press(page, 'Medical');
  await expect(page.getByText('Moving your transactions')).toBeVisible();
  await page.clock.runFor(60_000);
  await acknowledge(page, 'your transactions may have been moved');
  await expect(heading(page, 'All transactions')).toBeVisible();
  expect(await moves(page)).toHaveLength(2);
});
