import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, requestsTo, startProgram } from './phone';
import { button } from './rentRoad';

const at = '2025-03-05T10:05:00+05:30';

const press = (page: Page, name: string) => button(page, name).click();

async function choose(page: Page, list: string, row: string) {
  await page.getByRole('combobox', { name: list }).filter({ visible: true }).click();
  await page.getByRole('radio', { name: row, exact: true }).click();
}

test("the last week's credits are listed, and saved once the bank sends them", async ({ page }) => {
  await startProgram(page, { customer: 'owner', at });
  await press(page, 'Statement');
  await expect(page.getByText('Received from')).toHaveCount(3);
  await press(page, 'Filter');
  await choose(page, 'Select Date Range', 'Last Week');
  await press(page, 'Apply Filter');
  await answerAlert(page, 'Please select transaction type.', 'OK');
  await choose(page, 'Select Transaction Type', 'Credit');
  await press(page, 'Apply Filter');
  await expect(page.getByText('Received from')).toHaveCount(1);

  await page.getByRole('tab', { name: 'Debits' }).click();
  await expect(page.getByText('No Transactions done yet')).toBeVisible();
  const searches = (await requestsTo(page, 'getPayments')).map(({ body = '' }) => JSON.parse(body));
  const week = { txtFromDate: '2025-02-26', txtToDate: '2025-03-05' };
  const filtered = { propertyName: 'All', txnType: 'Credit', ...week };
  expect(searches).toEqual([{ propertyName: 'All', txnType: 'All' }, filtered, filtered]);

  await press(page, 'Download Statement');
  await answerNext(page, '2025-02-26/2025-03-05/Credit/All', { status: 500 });
  await press(page, 'Download Now');
  await answerAlert(page, /Failure\s*Please try again after sometime/, 'Ok');
  expect(await page.evaluate(() => window.simulator.files)).toEqual({});

  await press(page, 'Download Statement');
  await press(page, 'Download Now');
  await expect(page.getByText('Statement Downloaded')).toBeVisible();
  const files = await page.evaluate(() => Object.entries(window.simulator.files));
  expect(files).toEqual([
    ['/Download/Rent_Payments_26-02-2025_to_05-03-2025.pdf', expect.stringMatching(/^%PDF/)],
  ]);
  await press(page, 'Okay');
  await press(page, 'Clear Filter');
  await page.getByRole('tab', { name: 'All' }).click();
  await expect(page.getByText('Received from')).toHaveCount(3);
});
