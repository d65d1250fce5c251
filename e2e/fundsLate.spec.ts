import { expect, type Page, test } from '@playwright/test';
import { seal } from '../simulator/servers/hostCipher';
import { button, heading, startFunds, startLate } from './fundsRoad';
import { answerNext, openRoute, pressBack, requestsTo } from './phone';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

/** A purchase into a folio that the client has: it needs no password. */
const purchase = {
  TransactionType: 0,
  TxnAmountUnit: '5000',
  FolioNo: '91003401/28',
  FundCode: 'QRV100',
  FundName: 'Qorvi Bluechip Fund - Growth',
  CartReferenceNumber: 11,
};

test('KYC and accounts that are late or got lost are asked for once more; only a refusal stops an order', async ({
  page,
}) => {
  const lost = { connection: 'lost' } as const;
  await startLate(page, 'bulkpr', [
    ['/fetchAccountNumber', lost],
    ['/paninquiry.asmx', lost],
    ['/paninquiry.asmx', lost],
    ['/paninquiry.asmx', { delay: 20_000 }],
    // A password, and then the word of the agency.
    ['/paninquiry.asmx', {}],
    ['/paninquiry.asmx', { body: '<ERROR_MSG>PAN on hold</ERROR_MSG>' }],
  ]);
  await expect(button(page, 'Menu')).toBeVisible();
  await expect.poll(() => requestsTo(page, '/paninquiry.asmx')).toHaveLength(2);
  await openRoute(page, 'FatcaNomination', { saveOrderData: [purchase] });
  await button(page, 'Save').click();
  await expect(dialog(page, 'Alert')).toContainText('PAN on hold');
  await button(page, 'Ok').click();
  expect(await requestsTo(page, '/saveOrderApi')).toEqual([]);
  await button(page, 'Save').click();
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
});

test('a new customer goes to no branch because the answer about his KYC got lost', async ({
  page,
}) => {
  const agency = '/paninquiry.asmx';
  const lost = { connection: 'lost' } as const;
  await startLate(page, 'new', [
    [agency, lost],
    [agency, lost],
  ]);
  await expect(dialog(page, 'Alert')).toContainText('Your KYC could not be checked');
  await answerNext(page, agency, lost);
  await page.evaluate(() => window.simulator.restart());
  await expect(heading(page, 'What is your total annual income before taxes?')).toBeVisible();
});

test('folios that come late are offered in the sheet that is open already', async ({ page }) => {
  await startLate(
    page,
    'asha',
    [
      ['/portfoliofetch', { status: 500 }],
      ['/portfoliofetch', { delay: 20_000 }],
    ],
    { target: 'LargeCapFunds' },
  );
  await button(page, 'Buy Qorvi Bluechip Fund - Growth').click();
  await expect(page.getByText('Your folios could not be loaded.')).toBeVisible();
  await button(page, 'Retry').click();
  await page.getByRole('combobox', { name: 'Folio Number' }).click();
  await expect(page.getByRole('option')).toHaveText(['New Folio']);
  await page.clock.fastForward(20_000);
  await expect(page.getByRole('option')).toHaveCount(4);
});

test('nominees, the tax declaration and the lists of its form are asked for again where the order needs them', async ({
  page,
}) => {
  const unsent = { connection: 'unsent' } as const;
  await startLate(page, 'nro', [
    ['/nomination', unsent],
    ['/nomination', unsent],
    ['/viewFatca', unsent],
    ['/fetchFatca', unsent],
    ['/fetchFatca', unsent],
  ]);
  await button(page, 'Cart').click();
  await button(page, 'Nominee Details').click();
  const retry = button(page, 'Retry');
  await expect(retry).toHaveCount(2);
  await expect(page.getByText('Your registered nominees could not be loaded.')).toBeVisible();
  await retry.first().click();
  await expect(page.getByText('100 %')).toBeVisible();

  await retry.click();
  await button(page, 'Edit 1st Account Holder').click();
  await expect(page.getByText('The choices for this form could not be loaded.')).toBeVisible();
  await retry.click();
  await page.getByRole('combobox', { name: 'Country of Birth' }).click();
  await expect(page.getByRole('option', { name: 'India', exact: true })).toBeVisible();
});

test('nobody has to wait for late plans: they come on the next visit', async ({ page }) => {
  await startFunds(page, 'asha');
  await answerNext(page, '/fetchSystematicTransactions', { connection: 'silent' });
  const openPlans = async () => {
    await button(page, 'Menu').click();
    await button(page, 'Systematic Transactions').click();
  };
  await openPlans();
  await button(page, 'Go to home').click();
  await openPlans();
  await expect(page.getByRole('checkbox').first()).toBeVisible();
});

test('what could not be loaded is not told as nothing, and can be tried again', async ({
  page,
}) => {
  const fails = { status: 500 };
  await startLate(page, 'asha', [
    ['/portfoliofetch', fails],
    ['/TSDSearchSchemeNew', { body: await seal('{ "ErrorCode": "", "Data": [] }') }],
  ]);
  const retry = button(page, 'Retry');
  await expect(retry).toHaveCount(2);
  await expect(page.getByText('This is where dreams begin')).toHaveCount(0);
  await retry.last().click();
  await expect(heading(page, 'Funds to Explore')).toBeVisible();
  await page.getByRole('tab', { name: 'My MF' }).click();
  await retry.click();
  await expect(page.getByText('Portfolio value', { exact: true })).toBeVisible();
  await answerNext(page, '/transactionAvailable', fails);
  await button(page, 'Actions for Qorvi Bluechip Fund - Growth').click();
  await expect(page.getByRole('menuitem')).toHaveText(['Stop Transactions']);
  await retry.click();
  await expect(page.getByRole('menuitem', { name: 'Sell' })).toBeVisible();
  await pressBack(page);

  await answerNext(page, '/schemesearch', fails);
  await button(page, 'Menu').click();
  await button(page, 'New Fund Offer (NFO)').click();
  await retry.click();
  const funds = page.getByRole('group');
  await expect(funds).toHaveCount(2);

  for (const list of [{ category: 'ELSS' }, { fundType: 'Index' }, { key: 'topRated' }]) {
    await answerNext(page, '/TSDSearchSchemeNew', fails);
    await openRoute(page, 'Funds', list);
    await retry.click();
    await expect(funds.first()).toBeVisible();
    await pressBack(page);
  }
});
