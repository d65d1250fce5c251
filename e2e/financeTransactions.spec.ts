import { expect, type Page, type Route, test } from '@playwright/test';
import { open, seal } from '../simulator/servers/hostCipher';
import {
  answerNext,
  answerSealed,
  callsOf,
  deedsOf,
  encryptedBody,
  openRoute,
  pressBack,
  requestsTo,
  type StartOptions,
  startProgram,
} from './phone';

const press = (page: Page, role: 'button' | 'radio' | 'tab' | 'checkbox', name: string | RegExp) =>
  page.getByRole(role, { name }).first().click();

async function openOutflows(page: Page, start?: StartOptions) {
  await startProgram(page, { program: 'Plentora', at: '2026-04-17T10:00:00+05:30', ...start });
  await openRoute(page, 'plentora', { fromWhere: 'expense' });
}

const chips = (page: Page) => page.getByRole('tablist').last().getByRole('tab');

test('ticked transactions go to another category, and everything follows', async ({ page }) => {
  await openOutflows(page);
  await press(page, 'button', 'See all transactions');
  await expect(chips(page)).toContainText(['All (18)', 'Food & Drinks (5)', 'Shopping (2)']);

  await press(page, 'button', 'Manage');
  const move = page.getByRole('button', { name: 'Move to another category' });
  await expect(move).toBeDisabled();
  await press(page, 'checkbox', 'Home & Hearth');
  await press(page, 'checkbox', 'Fast Fibre');
  await move.click();
  const message = { shortMessage: 'Not at night' };
  await answerSealed(page, 'moveTransaction', { statusCode: 200, errorCode: 'PF-7', message });
  await press(page, 'button', /^Food & Drinks$/);
  await expect(page.getByRole('alert')).toContainText('We are unable to process your request');
  await press(page, 'button', 'OK');
  await expect(page.getByText('2 transactions selected')).toBeVisible();

  await page.getByRole('button', { name: /^Food & Drinks$/ }).dblclick();
  await expect(chips(page)).toContainText(['Food & Drinks (7)', 'Shopping (1)']);
  expect(await requestsTo(page, 'moveTransaction')).toHaveLength(2);
  expect(await encryptedBody(page, 'txnIds')).toMatchObject({
    accountNumber: 'allAccounts',
    txnType: 'expense',
    txnIds: ['T20260419', 'T20260418'],
    targetCatName: 'Food & Drinks',
  });
  await press(page, 'button', 'Back');
  await press(page, 'button', 'Show categories');
  await expect(page.getByRole('button', { name: /^Food & Drinks.*7 transactions/ })).toBeVisible();
});

test('a move whose answer is lost may have been made, and the list shows whether it was', async ({
  page,
}) => {
  await openOutflows(page);
  await press(page, 'button', 'See all transactions');
  await press(page, 'button', 'Manage');
  await press(page, 'checkbox', 'Home & Hearth');
  await press(page, 'button', 'Move to another category');
  await pressBack(page);
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'All transactions' })).toBeVisible();

  await press(page, 'button', 'Manage');
  await press(page, 'button', 'Move to another category');
  await answerNext(page, 'moveTransaction', { connection: 'gateway' });
  await answerNext(page, 'getAllTransactions', { connection: 'unsent' });
  await answerNext(page, 'getCatWiseGraphData', { connection: 'unsent' });
  await press(page, 'button', /^Medical$/);
  await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText('may have been moved');
  await press(page, 'button', 'OK');
  await expect(page.getByText('Something went wrong, please try again.')).toBeVisible();
  await expect(chips(page)).toHaveCount(0);
  await press(page, 'button', 'Try Again');
  await expect(page.getByText('11:45AM • Medical')).toBeVisible();
  await expect(chips(page)).toContainText(['All (18)', 'Food & Drinks (5)', 'Shopping (1)']);
  expect(await deedsOf(page, /^Moved/)).toEqual(['Moved to Medical: Home & Hearth']);
});

test('what is shown and moved belongs to the account that was chosen', async ({ page }) => {
  await openOutflows(page);
  await press(page, 'button', 'Account: ALL ACCOUNTS');
  await press(page, 'radio', 'Credit Card');
  // On the tab, in the banner, and in the middle of the ring.
  await expect(page.getByText('₹21,718', { exact: true })).toHaveCount(3);
  await expect(page.getByText('1 upcoming transaction for')).toBeVisible();
  await press(page, 'button', 'See upcoming transactions');
  await expect(page.getByRole('heading', { name: '1 Upcoming' })).toBeVisible();
  await expect(page.getByText('₹479', { exact: true }).last()).toBeVisible();
  await press(page, 'button', 'Back');

  await press(page, 'button', 'Food & Drinks, ');
  await press(page, 'button', 'Food & Drinks • ');
  await expect(chips(page).first()).toHaveText('Food & Drinks (3)');
  await expect(page.getByText('Corner Bakery')).toHaveCount(0);
  await press(page, 'button', 'Back');
  await press(page, 'button', 'See all transactions');
  await expect(chips(page).first()).toHaveText('All (8)');
  await expect(page.getByText('Safe Life Insurance')).toHaveCount(0);

  await press(page, 'button', 'Manage');
  await press(page, 'checkbox', 'Home & Hearth');
  await press(page, 'button', 'Move to another category');
  await press(page, 'button', /^Medical$/);
  await expect(chips(page).first()).toHaveText('All (8)');
  await expect(page.getByText('11:45AM • Medical')).toBeVisible();
  const accountNumber = '4375518800126034';
  expect(await encryptedBody(page, 'txnIds')).toMatchObject({ accountNumber });
  await press(page, 'button', 'Back');
  await expect(page.getByRole('button', { name: 'Medical, ' })).toBeVisible();
});

test('with a budget, ticked transactions can go to its categories, and the list comes back with them', async ({
  page,
}) => {
  await openOutflows(page, { customer: 'ravi' });
  await press(page, 'button', 'See all transactions');
  await press(page, 'button', 'Manage');
  await press(page, 'checkbox', 'Home & Hearth');
  await press(page, 'button', 'Move to another category');
  const target = page.getByRole('button', { name: 'Add a category to your budget', exact: true });
  await target.click();
  await press(page, 'button', 'Back');
  await expect(page.getByText('1 transaction selected')).toBeInViewport();

  await target.click();
  await press(page, 'button', 'Show Existing Categories');
  await press(page, 'button', /^Medical$/);
  await expect(chips(page).first()).toHaveText('Medical (2)');
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await expect(page.getByText('Home & Hearth')).toBeVisible();
  await press(page, 'button', 'Manage');
  // Also on a turned phone.
  await page.setViewportSize({ width: 780, height: 360 });
  const last = page.getByRole('button', { name: '+ Add a category to your budget' });
  await expect(last).toBeInViewport({ ratio: 1 });
});

test('the list follows category, order and month; the chosen category changes nothing', async ({
  page,
}) => {
  await openOutflows(page);
  await press(page, 'tab', 'Merchant');
  await press(page, 'button', 'See all transactions');
  await expect(page.getByText('Showing as per your merchant based spending')).toBeVisible();
  await expect(page.getByText('Bright Power Co | Utilities')).toBeVisible();
  expect(await encryptedBody(page, 'sortBy')).toMatchObject({ sortBy: 'merchant', order: 'asc' });

  await chips(page).filter({ hasText: 'Shopping' }).dblclick();
  await expect(chips(page).first()).toHaveText('Shopping (2)');
  await expect(page.getByText('Monthly expenses')).toBeVisible();
  await expect(page.getByText('Bright Power Co | Utilities')).toHaveCount(0);
  const loads = async () => (await requestsTo(page, 'getAllTransactions')).length;
  const before = await loads();
  await chips(page).first().click({ force: true });
  await expect(page.getByText('Home & Hearth | Shopping')).toBeVisible();
  expect(await loads()).toBe(before);
  await press(page, 'tab', 'All (');
  await expect(page.getByText('Bright Power Co | Utilities')).toBeVisible();

  await press(page, 'button', 'Sort by: ');
  await press(page, 'radio', 'DATE');
  await page.getByText('Wednesday | 1st April 2026').scrollIntoViewIfNeeded();
  await press(page, 'button', 'Month: ');
  await press(page, 'radio', 'MAR 2026');
  await expect(page.getByText('Thursday | 26th March 2026')).toBeInViewport();
  const reports = await callsOf(page, 'MainBridge', 'trackGTMTap');
  const labels = reports.flatMap(call => {
    const event = JSON.parse(String(call[3]));
    return event.screen_name === 'allTransaction' ? [event.EventLabel] : [];
  });
  expect(labels).toEqual(['Shopping', 'All', 'sort_dropdown', 'month_dropdown']);
});

test('what has come once shows at once, while a slow line brings it again', async ({ page }) => {
  await openOutflows(page);
  await press(page, 'button', 'See all transactions');
  await expect(page.getByText('Bright Power Co')).toBeVisible();
  const held: Route[] = [];
  await page.route(/get(AccountWiseSummary|AllTransactions)$/, route => void held.push(route));
  await press(page, 'tab', /^Shopping/);
  await press(page, 'button', 'Manage');
  await press(page, 'checkbox', 'Home & Hearth');
  await expect(page.getByText('Bright Power Co')).toHaveCount(0);

  // A payment has come since. It takes no tick away, and shows with the next choice.
  const [route] = held.splice(0);
  const reply = JSON.parse(await open(await (await route?.fetch())?.json()));
  const [april] = reply.txnsList.expense;
  april.txns.unshift({ ...april.txns[0], txnId: 'new', merchantName: 'Night Market' });
  await route?.fulfill({ json: await seal(JSON.stringify(reply)) });
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(localStorage)))
    .toMatch(/Night Market/);
  await expect(page.getByText('1 transaction selected')).toBeVisible();
  await press(page, 'tab', /^All/);
  await expect(page.getByText('Night Market')).toBeVisible();

  await press(page, 'button', 'Back');
  await press(page, 'button', 'Back');
  await press(page, 'button', 'See details');
  await expect(page.getByRole('tab', { selected: true })).toContainText('Cash Flow');
});

test('who chooses a category while his payments are on their way waits for one list, not for several', async ({
  page,
}) => {
  await openOutflows(page);
  const lists: Route[] = [];
  await page.route(/getAllTransactions$/, route => void lists.push(route));
  await press(page, 'button', 'See all transactions');
  for (const name of ['Shopping', 'Food & Drinks']) {
    await chips(page).filter({ hasText: name }).click();
    await expect(chips(page).first()).toContainText(name);
  }
  expect(lists).toHaveLength(1);
  await lists[0]?.continue();
  await expect(page.getByText('Spice Route').first()).toBeVisible();
});

test('a month without transactions says so, and a list that can’t be had does not', async ({
  page,
}) => {
  const opened = { type: 'income', month: 4, year: 2026, monthData: [] };
  await page.route(/get(AllTransactions|CatWiseGraphData)$/, route => route.abort());
  await startProgram(page, {
    program: 'Plentora',
    customer: 'withoutIncome',
    at: '2026-04-17T10:00:00+05:30',
  });
  await openRoute(page, 'allTransaction', opened);
  await expect(page.getByText('Something went wrong, please try again.')).toBeVisible();
  await page.unrouteAll();
  await press(page, 'button', 'Try Again');
  await expect(page.getByText('No transactions done in April 2026')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Manage' })).toHaveCount(0);

  // The bank counts 18, but sends none.
  await answerSealed(page, 'getAllTransactions', { statusCode: 200 });
  await openRoute(page, 'allTransaction', { ...opened, type: 'expense' });
  await expect(page.getByText('Something went wrong, please try again.')).toBeVisible();
});

test('payments to come show with their way to pay, or that none are due', async ({ page }) => {
  await openOutflows(page);
  // The bank counts 5, but sends none.
  await answerSealed(page, 'getUpcomingTransactions', { statusCode: 200, summary: [] });
  await press(page, 'button', 'See upcoming transactions');
  await press(page, 'button', 'Try Again');
  await expect(page.getByRole('heading', { name: '5 Upcoming transactions' })).toBeVisible();
  await expect(page.getByText('Safe Life Insurance')).toBeVisible();
  await press(page, 'button', 'PAY NOW');
  const [opened] = await callsOf(page, 'MainBridge', 'openPlentoraDeeplink');
  expect(opened?.[2]).toBe('#BillPaySection');

  await answerSealed(page, 'getUpcomingTransactions', {
    statusCode: 200,
    summary: [],
    txnList: [],
  });
  await press(page, 'button', 'Back');
  await press(page, 'button', 'See upcoming transactions');
  await expect(page.getByText('No payments due')).toBeVisible();
});
