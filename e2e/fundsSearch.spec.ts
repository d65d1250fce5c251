import { expect, type Page, test } from '@playwright/test';
import { button, heading, passwordField, pressTwice, sentPassword, startFunds } from './fundsRoad';
import {
  answerNext,
  answerSealed,
  callsOf,
  encryptedBody,
  openRoute,
  requestsTo,
  type StartOptions,
} from './phone';

const at = '2026-03-21T10:00:00+05:30';

/** Starts with a list of funds open. */
const startWith = (page: Page, target: string, customer = 'asha', options: StartOptions = {}) =>
  startFunds(page, customer, { target, at, ...options });

const fundNames = (page: Page) =>
  page.getByRole('group').evaluateAll(cards => cards.map(card => card.getAttribute('aria-label')));

/** The searches that asked for this. */
async function searchesFor(page: Page, wanted: string) {
  const sent = await callsOf(page, 'Encryptor', 'encrypt');
  return sent.filter(([, , text]) => String(text).includes(wanted));
}

/** Buys a fund from the list into a folio that the client has, from an account with this balance. */
async function buy(page: Page, method: 'Lumpsum' | 'SIP', amount: string, balance: string) {
  await button(page, 'Buy Qorvi Bluechip Fund - Growth').dblclick();
  await page.getByRole('radio', { name: method }).click();
  await page.getByRole('textbox', { name: 'Amount' }).fill(amount);
  await page.getByRole('combobox', { name: 'Folio Number' }).click();
  await page.getByRole('option').nth(1).click();
  await button(page, 'Buy Now').dblclick();
  await pressTwice(page.getByRole('dialog', { name: 'Cut-Off Alert' }).getByText('Ok'));
  await page.getByRole('radio', { name: '50100112345678' }).click();
  await answerSealed(page, '/balanceInquiry', { balance });
  await pressTwice(button(page, 'Proceed'));
}

test('a wealth client orders from the list what the account covers today, once', async ({
  page,
}) => {
  await startWith(page, 'LargeCapFunds', 'wealthAccounts');
  for (const [balance, refusal] of [
    ['9999.99', /sufficient balance/],
    ['', /Unable to fetch bank balance/],
  ] as const) {
    await buy(page, 'Lumpsum', '10000', balance);
    await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText(refusal);
    await button(page, 'Ok').click();
  }
  // It takes nothing from the account before April.
  await buy(page, 'SIP', '10000', '');
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);
  const { CartDetails } = await encryptedBody(page, 'CartDetails');
  expect(CartDetails).toMatchObject([{ TransactionType: 1, StartDate: '20260405' }]);
});

const houses = (...names: string[]) => names.map(house => `${house} Tax Saver Fund - Growth`);
const byReturns = houses('Northlake', 'Aldermere', 'Qorvi', 'Brightwell');

test('a list is loaded once, narrowed by name, and sorted', async ({ page }) => {
  await startWith(page, 'TaxSaverFunds');
  await expect.poll(() => fundNames(page)).toEqual(byReturns);

  await button(page, 'Search').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('QORVI');
  await expect.poll(() => fundNames(page)).toEqual(houses('Qorvi'));
  await button(page, 'Back').click();
  await expect.poll(() => fundNames(page)).toEqual(byReturns);

  await button(page, 'Sort').click();
  await expect(page.getByRole('radio', { name: 'Return(3 Yr)' })).toBeChecked();
  await page.getByRole('radio', { name: 'Alphabetical' }).click();
  await button(page, 'Apply').click();
  await expect
    .poll(() => fundNames(page))
    .toEqual(houses('Aldermere', 'Brightwell', 'Northlake', 'Qorvi'));

  await button(page, 'Back').click();
  await openRoute(page, 'Funds', { title: 'Tax Saver Funds', category: 'ELSS' });
  await expect.poll(() => fundNames(page)).toEqual(byReturns);
  expect(await searchesFor(page, '"ELSS"')).toHaveLength(1);
});

test('a name is searched for when the customer pauses, and a late answer to an older one is dropped', async ({
  page,
}) => {
  await startWith(page, 'Cart');
  await expect(heading(page, 'Cart')).toBeVisible();
  await openRoute(page, 'Funds', { title: 'Search Schemes', key: 'search' });
  const search = page.getByRole('textbox', { name: 'Search' });
  await search.fill('ta');
  await page.clock.fastForward(1500);
  await answerNext(page, '/TSDSearchSchemeNew', { delay: 5000 });
  await search.fill('tax');
  expect(await searchesFor(page, '"SchemeName"')).toHaveLength(0);
  await page.clock.fastForward(1000);
  await expect(page.getByRole('progressbar', { name: 'Searching' })).toBeVisible();
  await search.fill('short');
  await expect(page.getByRole('group')).toHaveCount(4);
  await page.clock.fastForward(5000);
  await expect(page.getByRole('group', { name: /Tax Saver/ })).toHaveCount(0);
  await expect(page.getByRole('group', { name: /Short Term/ })).toHaveCount(4);
  expect(await searchesFor(page, '"SchemeName"')).toHaveLength(2);

  await answerNext(page, '/TSDSearchSchemeNew', { connection: 'unsent' });
  await search.fill('liquid');
  await page.clock.fastForward(1000);
  await button(page, 'Retry').click();
  await expect(page.getByRole('group', { name: /Liquid/ })).toHaveCount(4);
});

test('top-rated funds of a kind come with its tab, the recommended ones first', async ({
  page,
}) => {
  await startWith(page, 'TopRatedFunds');
  await expect(page.getByRole('group', { name: /Small Companies/ })).toHaveCount(3);
  expect(await searchesFor(page, '"Debt"')).toHaveLength(0);
  await page.getByRole('tab', { name: 'Debt' }).click();
  await expect(page.getByRole('group', { name: /Liquid/ })).toHaveCount(3);
  await expect(page.getByRole('group', { name: /Brightwell/ })).toHaveCount(0);
});

test('a new offer is found and subscribed once', async ({ page }) => {
  await startWith(page, 'NFO');
  await expect(page.getByRole('group')).toHaveCount(2);
  await button(page, 'Search').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('green');
  await expect(page.getByRole('group')).toHaveCount(1);
  await expect(page.getByText('Closure Date: 25-03-2026')).toBeVisible();
  await button(page, 'Buy Brightwell Green Energy Fund - Growth').dblclick();
  await button(page, 'Buy Now').dblclick();
  await pressTwice(page.getByRole('dialog', { name: 'Cut-Off Alert' }).getByText('Ok'));
  await button(page, 'Save').dblclick();
  await passwordField(page).fill(await sentPassword(page));
  await button(page, 'Submit').dblclick();
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);
});
