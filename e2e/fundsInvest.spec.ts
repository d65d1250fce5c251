import { expect, type Page, test } from '@playwright/test';
import { answerNext, encryptedBody, requestsTo, type StartOptions, startProgram } from './phone';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Opens the invest sheet for one of the sample's funds. */
async function openSheet(page: Page, fund: string, options: StartOptions = {}) {
  await startProgram(page, {
    program: 'Sample',
    target: 'fundsInvest',
    at: '2026-03-21T10:00:00+05:30',
    ...options,
  });
  await button(page, fund).click();
  await expect(button(page, 'Add to Cart')).toBeVisible();
}

test('a SIP goes into the cart once, and a purchase after it joins it there', async ({ page }) => {
  await openSheet(page, 'Large cap');
  await answerNext(page, '/saveInvestment', { delay: 5000 });
  await button(page, 'Add to Cart').dblclick();
  await page.clock.fastForward(1000);
  // What becomes of it is not known yet.
  await button(page, 'Close Qorvi Bluechip Fund - Growth').click();
  await expect(button(page, 'Buy Now')).toBeDisabled();
  await page.clock.fastForward(5000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await requestsTo(page, '/saveInvestment')).toHaveLength(1);
  expect(await encryptedBody(page, 'Mode')).toMatchObject({
    TransactionType: 1,
    StartDate: '20260405',
    TxnAmountUnit: 1000,
  });

  await button(page, 'Mid cap').click();
  await page.getByRole('radio', { name: 'Lumpsum' }).click();
  await button(page, 'Buy Now').click();
  await expect(page.getByRole('heading', { name: 'Cart' })).toBeVisible();
  expect(await requestsTo(page, '/saveInvestment')).toHaveLength(2);
});

test('a purchase at once keeps to the limits and is ordered once, from the sheet to its result', async ({
  page,
}) => {
  await openSheet(page, 'Large cap');
  await page.getByRole('radio', { name: 'Lumpsum' }).click();
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await amount.fill('1234');
  await expect(page.getByText('should be in Multiples of Rs 100')).toBeVisible();
  await expect(button(page, 'Buy Now')).toBeDisabled();
  await amount.fill('1200');
  await page.getByRole('combobox', { name: 'Folio Number' }).click();
  await page.getByRole('option', { name: '9100340/28' }).click();
  await button(page, 'Buy Now').dblclick();
  await page.getByRole('dialog', { name: 'Cut-Off Alert' }).getByText('Ok').dblclick();
  await button(page, 'Save').dblclick();
  await expect(page.getByRole('heading', { name: 'Transaction Successful' })).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);
  expect(await requestsTo(page, '/saveInvestment')).toEqual([]);
  const { CartDetails } = await encryptedBody(page, 'CartDetails');
  expect(CartDetails).toMatchObject([
    { TransactionType: 0, TxnAmountUnit: '1200', FolioNo: '9100340/28', StartDate: '' },
  ]);
});
