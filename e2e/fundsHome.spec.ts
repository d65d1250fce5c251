import { expect, type Page, test } from '@playwright/test';
import {
  button,
  heading,
  passwordField,
  pressTwice,
  sentPassword,
  startFunds,
  startLate,
} from './fundsRoad';
import {
  answerNext,
  answerSealed,
  encryptedBody,
  endWebPages,
  pressBack,
  requestsTo,
} from './phone';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });
const openTab = (page: Page, name: string, options?: { timeout: number }) =>
  page.getByRole('tab', { name }).click(options);

/** Confirms the cut-off times, the last question before an order or its checkout. */
const confirmCutOff = (page: Page) =>
  pressTwice(dialog(page, 'Cut-Off Alert').getByRole('button', { name: 'Ok' }));

test('a fund of the dashboard is ordered once, and rules that come late open nothing', async ({
  page,
}) => {
  await startFunds(page, 'asha', { at: '2026-03-10T10:00:00+05:30' });
  const buttons = button(page, 'Buy Now');
  await expect(buttons).toHaveCount(7);
  await answerNext(page, '/buyOrderValidation', { delay: 20_000 });
  await buttons.first().click();
  await buttons.last().dblclick();
  const sheet = dialog(page, 'Qorvi Tax Saver Fund - Growth');
  await expect(sheet).toBeVisible();
  await button(page, 'Close Qorvi Tax Saver Fund - Growth').click();
  await page.clock.fastForward(20_000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await requestsTo(page, '/buyOrderValidation')).toHaveLength(2);

  await buttons.last().dblclick();
  await sheet.getByRole('button', { name: 'Buy Now' }).dblclick();
  await confirmCutOff(page);
  await button(page, 'Save').dblclick();
  await passwordField(page).fill(await sentPassword(page));
  await button(page, 'Submit').dblclick();
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);
});

test('a second press on a button that leaves with its sheet reaches nothing below it', async ({
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  // Here the sheet's button stands over that of a tab.
  await page.setViewportSize({ width: 360, height: 640 });
  await startFunds(page, 'asha');
  await button(page, 'Buy Now').first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Buy Now' }).dblclick();
  await dialog(page, 'Cut-Off Alert').getByRole('button', { name: 'Cancel' }).click();
  await expect(heading(page, 'Mutual Funds')).toBeVisible();
});

test('a newcomer starts with the best funds, and finds two of them on the dashboard afterwards', async ({
  page,
}) => {
  await startFunds(page, 'newcomer', { os: 'ios' });
  const buttons = button(page, 'Buy Now');
  await expect(buttons).toHaveCount(7);
  await button(page, 'Start Now').click();
  await expect(heading(page, 'Best 3 year return SIP Schemes')).toBeVisible();
  await expect(buttons).toHaveCount(10);
  await button(page, 'Back').click();
  await expect(heading(page, 'Top Rated Funds')).toBeVisible();
  await expect(buttons).toHaveCount(7);

  // That he has no orders and no plans, the bank says with a code.
  for (const [entry, text] of [
    ['Order History', /There are no Pending Transactions/],
    ['Systematic Transactions', 'Start SIP'],
  ] as const) {
    await button(page, 'Menu').click();
    await button(page, entry).click();
    await expect(page.getByText(text)).toBeVisible();
    await button(page, 'Go to home').click();
  }
  await openTab(page, 'My MF');
  await button(page, 'Start Investments').click();
  await expect(page.getByRole('tab')).toHaveCount(0);
});

test('a wealth client invests more into a folio, with enough money in the chosen account', async ({
  page,
}) => {
  await startFunds(page, 'wealthAccounts', { at: '2026-03-10T10:00:00+05:30' });
  await openTab(page, 'My MF');
  const openActions = () => button(page, 'Actions for Qorvi Bluechip Fund - Growth').click();

  for (const _ of ['once', 'again']) {
    await answerSealed(page, '/transactionAvailable', { Data: [{ SCM_RED_AVAILABLE: 'Yes' }] });
    await openActions();
    await expect(page.getByRole('menuitem')).toHaveText(['Sell', 'Stop Transactions']);
    await pressBack(page);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }

  /** Up to the account that pays. The bank is asked for both balances, and for the chosen one anew. */
  async function investMore(balance: string) {
    for (const _ of ['first', 'second', 'chosen']) {
      await answerSealed(page, '/balanceInquiry', { balance });
    }
    await openActions();
    await page.getByRole('menuitem', { name: 'Invest More via Lumpsum' }).click();
    await page.getByRole('textbox', { name: 'Amount' }).fill('10000');
    await page.getByRole('combobox', { name: 'Folio Number' }).click();
    await page.getByRole('option', { name: '91003401/28' }).click();
    await button(page, 'Buy Now').click();
    await confirmCutOff(page);
    const accounts = dialog(page, 'Select Account Number');
    const proceed = accounts.getByRole('button', { name: 'Proceed' });
    await expect(proceed).toBeDisabled();
    await accounts.getByRole('radio', { name: '50100166662000' }).click();
    await pressTwice(proceed);
  }

  await investMore('9999.99');
  const alert = dialog(page, 'Alert');
  await expect(alert).toContainText('You do not have sufficient balance');
  expect(await encryptedBody(page, 'acctNo')).toEqual({ acctNo: '50100166662000' });
  await alert.getByRole('button', { name: 'Ok' }).click();
  expect(await requestsTo(page, '/saveOrderApi')).toEqual([]);

  await answerNext(page, '/saveOrderApi', { delay: 20_000 });
  await investMore('10000');
  await expect.poll(() => requestsTo(page, '/saveOrderApi')).toHaveLength(1);
  // The tabs don't lead away from an order whose outcome isn't known yet, once the sheet has made room for the cover.
  await expect(dialog(page, 'Select Account Number')).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await expect(openTab(page, 'Home', { timeout: 1000 })).rejects.toThrow(
    'intercepts pointer events',
  );
  await page.clock.fastForward(20_000);
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  const { CartDetails } = await encryptedBody(page, 'CartDetails');
  expect(CartDetails).toMatchObject([
    { FolioNo: '91003401/28', TxnAmountUnit: '10000', BankAccountNumber: '50100166662000' },
  ]);
});

test('the calculator tells what a target takes and what payments grow to', async ({ page }) => {
  await startFunds(page, 'asha');
  await button(page, 'Investment Calculator').click();
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  const choose = (name: string) => page.getByRole('radio', { name, exact: true }).click();
  const result = page.getByText('Current Value').locator('..');
  await expect(result).toHaveText('Current Value₹0');
  await field('ERR').fill('12');
  await expect(result).toHaveText('Current Value₹19,819');

  await field('Target Amount').fill('500');
  await field('No. of Years').fill('1');
  await expect(result).toHaveText('Current Value₹39');
  await choose('Amount to Invest Right Now');
  await expect(field('Monthly Investment Amount')).toHaveValue('10,000');
  await field('Monthly Investment Amount').fill('50');
  await expect(result).toHaveText('Current Value₹638');
  await choose('One-Time');
  await expect(field('Investment Amount')).toHaveValue('10,00,000');
  await field('Investment Amount').fill('500');
  await field('No. of Years').fill('2');
  await field('ERR').fill('10');
  await expect(result).toHaveText('Current Value₹605');
  await field('No. of Years').click();
  await expect(result).toHaveText('Current Value₹0');
  await button(page, 'View Suggested Portfolio').click();
  await expect(heading(page, 'Suggestions')).toBeVisible();
});

test('a non-resident client finds funds, terms and answers of their own', async ({ page }) => {
  await startFunds(page, 'nro');
  await expect(button(page, 'Hybrid')).toHaveCount(2);
  await expect(button(page, 'Suggestions')).toHaveCount(0);
  await button(page, 'View All').first().click();
  await expect(button(page, 'Top Rated Funds')).toBeVisible();
  await expect(button(page, 'Investment Suggestions')).toHaveCount(0);
  await page.getByRole('link', { name: 'Terms of Use' }).click();
  const terms = dialog(page, 'TERMS AND CONDITIONS');
  await expect(terms.frameLocator('iframe').getByText('GOVERNING LAW')).toBeVisible();
  await endWebPages(page);
  await expect(terms.frameLocator('iframe').getByText('GOVERNING LAW')).toBeVisible();
  await pressBack(page);
  await expect(terms).toHaveCount(0);
  await button(page, "What's New").click();
  await expect(heading(page, 'New Fund Offer (NFO)')).toBeVisible();

  await pressBack(page);
  await button(page, 'Back').click();
  await button(page, 'Menu').click();
  await button(page, 'FAQs').click();
  const search = page.getByRole('textbox', { name: 'Search' });
  await search.fill('ombrevia');
  await expect(page.getByText('Sorry, try searching some other keyword')).toBeVisible();
  await search.fill('Kyc');
  await button(page, 'What is KYC, and who must comply with it?').click();
  await expect(page.getByText('every investor')).toBeVisible();
});

test('the portfolio comes while the risk profile is looked at, and is asked for once', async ({
  page,
}) => {
  await startLate(page, 'asha', [['/riskProfile/fetchRequest', { delay: 20_000 }]]);
  const answers = async () =>
    (await requestsTo(page, '/portfoliofetch')).map(({ reply }) => Boolean(reply));
  await expect.poll(answers).toEqual([true]);
  await page.clock.fastForward(20_000);
  await expect(button(page, 'View Portfolio')).toBeVisible();
  expect(await answers()).toEqual([true]);
});
