import { expect, type Page, test } from '@playwright/test';
import { open, seal } from '../simulator/servers/hostCipher';
import { startFinance } from './financeRoad';
import {
  answerNext,
  answerSealed,
  callsOf,
  expectEnded,
  openRoute,
  type StartOptions,
  startProgram,
  tapTwice,
} from './phone';

async function openAnalysis(page: Page, params: object, start?: StartOptions) {
  await startProgram(page, { program: 'Plentora', at: '2026-04-17T10:00:00+05:30', ...start });
  await openRoute(page, 'plentora', params);
}

const shownTab = (page: Page) => page.getByRole('tab', { selected: true }).first();
const press = (page: Page, role: 'button' | 'radio' | 'tab', name: string) =>
  page.getByRole(role, { name }).click();

/** What was reported, as category, action and label. The home behind the analysis reports too. */
async function reports(page: Page): Promise<string[]> {
  const calls = await callsOf(page, 'MainBridge', 'trackGTMTap');
  return calls.flatMap(call => {
    const { EventCategory, EventAction, EventLabel } = JSON.parse(String(call[3]));
    if (/^(Plentora|Service_Recommendation)$/.test(EventCategory)) return [];
    return [EventCategory, EventAction, EventLabel].filter(Boolean).join(' ');
  });
}

test('a month picked on a page moves all tabs, and a category leads to its transactions', async ({
  page,
}) => {
  await openAnalysis(page, { fromWhere: 'expense' });
  await expect(shownTab(page)).toHaveText('Outflows₹40,199');
  await expect(page.getByText('5 upcoming transactions for')).toBeVisible();

  await press(page, 'button', 'Month: APR 2026');
  await press(page, 'radio', 'FEB 2026');
  await expect(shownTab(page)).toHaveText('Outflows₹49,123');
  await expect(page.getByRole('tab', { name: 'Inflows' })).toHaveText('Inflows₹94,090');
  await expect(page.getByText('upcoming transactions for')).toBeHidden();

  await press(page, 'button', 'Shopping, ');
  await press(page, 'button', 'Shopping • ');
  await expect(page.getByRole('heading', { name: 'All transactions' })).toBeVisible();
  expect(await reports(page)).toEqual([
    'spend_analyzer landing',
    'spend_analyzer expense_spend_analyzer month_dropdown',
    'Expenses Category Shopping_Click',
  ]);
});

test('a month of the rings keeps the tab, whose budget gives way to cash flow in earlier months', async ({
  page,
}) => {
  await openAnalysis(
    page,
    { budgetCreatedNow: true, fromWhere: 'balance' },
    { customer: 'recentBudget', os: 'ios' },
  );
  await expect(shownTab(page)).toContainText('Budget');
  await press(page, 'radio', 'NOV 2025');
  await expect(shownTab(page)).toContainText('Cash Flow');
  await press(page, 'tab', 'Outflows');
  await press(page, 'radio', 'MAR 2026');
  await expect(shownTab(page)).toContainText('Outflows');
  await press(page, 'tab', 'Investments');
  // The budget is for all accounts, so one of them has three tabs.
  await press(page, 'button', 'Account: ALL ACCOUNTS');
  await press(page, 'radio', 'Credit Card');
  await expect(shownTab(page)).toHaveText('Investments₹0');
  await expect(page.getByRole('tab')).toHaveCount(3);
});

test('who spent more than came in reads by how much, and where', async ({ page }) => {
  await openAnalysis(page, { fromWhere: 'expense' }, { customer: 'overspender' });
  await expect(page.getByText('₹45,790')).toBeVisible();
  await expect(page.getByText('High', { exact: true })).toBeVisible();
  await press(page, 'tab', 'Merchant');
  await press(page, 'button', 'Spice Route');
  await expect(page.getByRole('heading', { name: 'All transactions' })).toBeVisible();
  expect(await reports(page)).toEqual([
    'spend_analyzer landing',
    'spend_analyzer expense_spend_analyzer merchant_click',
    'expense_spend_analyzer expense_spend_analyzer_merchant transaction_detail_arrow_click',
  ]);
});

test('what the bank told last stays when it can’t be reached; without any, its words show', async ({
  page,
}) => {
  const refusal = {
    statusCode: 200,
    errorCode: 'PF-09',
    message: { shortMessage: 'Not before noon' },
  };
  await startProgram(page, { program: 'Plentora' });
  await answerSealed(page, 'getAccountWiseSummary', refusal);
  await answerNext(page, 'getAllAccounts', { connection: 'unsent' });
  await openRoute(page, 'plentora');
  await expect(page.getByText('Not before noon')).toBeVisible();

  await press(page, 'button', 'Try Again');
  await expect(shownTab(page)).toContainText('Inflows');
  await expect(page.getByRole('button', { name: 'Account: ALL ACCOUNTS' })).toBeVisible();
  await answerSealed(page, 'getAccountWiseSummary', refusal);
  await page.evaluate(() => window.simulator.restart());
  await openRoute(page, 'plentora');
  await expect(shownTab(page)).toContainText('Inflows');
});

test('a double press on the way back leads home, not out of the program', async ({ page }) => {
  await openAnalysis(page, { fromWhere: 'expense' }, { customer: 'withoutScore' });
  await expect(shownTab(page)).toContainText('Outflows');
  // All screens have it in the same place.
  const wayBack = [20, 58] as const;
  await tapTwice(page, [wayBack], 300);
  await press(page, 'button', 'Create budget');
  await expect(page.getByRole('heading', { name: 'Monthly expense budget' })).toBeVisible();
  await tapTwice(page, [wayBack], 500);
  await expect(page.getByRole('button', { name: 'Spend Analysis' })).toBeVisible();
  expect(await callsOf(page, 'MainBridge', 'stopSdk')).toEqual([]);
  // Who taps is there, also when the tap doesn't count.
  expect(await callsOf(page, 'MainBridge', 'increasedPlentoraSession')).toHaveLength(5);
  await page.clock.runFor(1000);
  await page.mouse.click(...wayBack);
  await expectEnded(page);
});

test('cash flow explains itself, follows the month, and leads to a first budget', async ({
  page,
}) => {
  await openAnalysis(page, { fromWhere: 'balance' });
  await expect(page.getByText('Great! Your balance is well maintained')).toBeVisible();
  await expect(page.getByText('Cash Flow of People like you: ₹21,500')).toBeVisible();

  const help = page.getByRole('button', { name: 'What is cash flow?' });
  await help.click();
  await expect(page.getByText(/^Cash flow is the difference/)).toBeVisible();
  await page.getByText('Your balance is well maintained').click();
  await expect(page.getByText(/^Cash flow is the difference/)).toBeHidden();

  await press(page, 'button', 'Month: APR 2026');
  await press(page, 'radio', 'FEB 2026');
  await expect(page.getByText('Cash Flow of People like you: ₹20,800')).toBeVisible();
  await press(page, 'button', 'Create budget & manage expenses');
  await expect(page.getByRole('heading', { name: 'Monthly expense budget' })).toBeVisible();
  const cashFlow = 'spend_analyzer cash_flow';
  expect(await reports(page)).toEqual([
    'spend_analyzer landing',
    `${cashFlow} landing`,
    `${cashFlow} help_icon_click`,
    `${cashFlow} month_dropdown`,
    `${cashFlow} create_budget`,
    'Create_Budget',
  ]);
});

test('a month in which no money has moved yet isn’t judged', async ({ page }) => {
  await startFinance(page, { at: '2026-04-30T23:58:00+05:30' });
  await page.clock.fastForward('05:00');
  await openRoute(page, 'plentora', { fromWhere: 'balance' });
  await expect(page.getByText('Monthly balance', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Month: MAY 2026' })).toBeVisible();
  await expect(page.getByText('You have spent all your income')).toBeHidden();
});

test('an overspent budget says by how much, and in which categories', async ({ page }) => {
  const params = { budgetCreatedNow: true, fromWhere: 'balance' };
  await openAnalysis(page, params, { customer: 'overBudget' });
  const overspent = page.getByText('You overshot your budget');
  const budget = page.getByText('Budget: ₹ 3,000');
  await expect(overspent).toBeVisible();
  const states: boolean[][] = [];
  for (let count = 0; count < 3; count++) {
    await press(page, 'button', 'Budget, Apr');
    states.push([await overspent.isVisible(), await budget.isVisible()]);
  }
  expect(states).toEqual([
    [false, true],
    [false, false],
    [false, true],
  ]);

  await press(page, 'tab', 'Categories');
  await press(page, 'button', 'Shopping, spent ₹6,859 of ₹774');
  await expect(page.getByText('Shopping • Overspent')).toBeVisible();
  await press(page, 'button', 'Shopping ₹');
  await expect(page.getByRole('heading', { name: 'All transactions' })).toBeVisible();
});

/** By these the program finds what belongs together; every other text may be left out. */
const keys = /^(type|accountNumber|txnId|catName|categoryName|percentage)$/;

/** A reply with its numbers alone. */
function withoutTexts(reply: unknown): unknown {
  if (Array.isArray(reply)) return reply.map(withoutTexts);
  if (typeof reply !== 'object' || !reply) return reply;
  const fields = Object.entries(reply).filter(
    ([name, value]) => typeof value !== 'string' || keys.test(name),
  );
  return Object.fromEntries(fields.map(([name, value]) => [name, withoutTexts(value)]));
}

test('texts that the bank leaves out leave no trace, and amounts show all the same', async ({
  page,
}) => {
  await page.route(/\/get(Analysis|AccountWiseSummary|AllTransactions)$/, async route => {
    const sealed = await (await route.fetch()).json();
    const reply = withoutTexts(JSON.parse(await open(sealed)));
    await route.fulfill({ json: await seal(JSON.stringify(reply)) });
  });
  await startFinance(page, { customer: 'overBudget', at: '2026-04-17T10:00:00+05:30' });
  const list = { type: 'expense', month: 4, year: 2026, monthData: [] };
  const screens = [
    ['dashboard', {}, '₹ 24,119 / 3,000'],
    ['plentora', { fromWhere: 'balance' }, 'Overspent amount  ₹21,119'],
    ['plentora', { fromWhere: 'balance', toTab: 'categories' }, '₹4,386'],
    ['allTransaction', { ...list, sortBy: 'date' }, 'Commuting₹1,408'],
    ['allTransaction', { ...list, sortBy: 'merchant_atoz' }, '₹1,408'],
  ] as const;
  for (const [route, params, text] of screens) {
    await openRoute(page, route, params);
    await expect(page.locator('#screen')).toContainText(text);
    await expect(page.locator('#screen')).not.toContainText(/undefined|null|NaN|₹ ?0|[•|]/);
  }
});
