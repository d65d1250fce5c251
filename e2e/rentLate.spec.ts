import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, openRoute, pressBack, requestsTo, startProgram } from './phone';
import { field, fill, press } from './rentRoad';

const at = '2024-01-01T10:00:00+05:30';
const lost = { connection: 'unsent' } as const;

const answered = async (page: Page) =>
  (await requestsTo(page, 'getDashBoardData1')).filter(({ reply }) => reply).length;

/** Up to the press that saves it. */
async function raiseRent(page: Page) {
  await startProgram(page, { customer: 'tenant', at });
  await press(page, 'Lakeview 4');
  await press(page, 'Edit Property');
  await fill(page, { 'Rent Amount': '33500.50' });
}

test('a raised rent stays raised and is paid so, though an older dashboard comes after it', async ({
  page,
}) => {
  await raiseRent(page);
  await answerNext(page, 'updateProperties', lost);
  await answerNext(page, 'getDashBoardData1', { delay: 30_000 });
  await press(page, 'Update Rental Details');
  await expect(page.getByText('Failed to update property details.')).toBeVisible();
  await page.clock.runFor(500);
  await pressBack(page);
  await press(page, 'Update Rental Details');
  await press(page, 'Okay');

  await openRoute(page, 'userDashboard');
  const before = await answered(page);
  await page.clock.fastForward(30_000);
  await expect.poll(() => answered(page)).toBeGreaterThan(before);
  await press(page, 'Pay Now, Lakeview 4');
  await expect(page.getByText('₹35001').last()).toBeInViewport();
});

test('who pays while nobody knows his records waits as long as he likes, and pays no old rent', async ({
  page,
}) => {
  const form = page.getByRole('heading', { name: 'Pay Rent' });
  const payNow = 'Pay Now, Lakeview 4';
  await raiseRent(page);
  // The bank has raised it, but its answer is lost, and the next dashboards are late, then lost.
  await answerNext(page, 'updateProperties', { connection: 'lost' });
  await answerNext(page, 'getDashBoardData1', { status: 504, delay: 30_000 });
  await press(page, 'Update Rental Details');
  await press(page, 'Back to Home');
  await press(page, payNow);
  await press(page, 'Stop waiting');
  await expect(page.getByText('Loading')).toHaveCount(0);
  await press(page, payNow);
  await answerNext(page, 'getDashBoardData1', lost);
  await page.clock.fastForward(30_000);
  await answerAlert(page, 'Your records could not be loaded. Please try again.', 'OK');
  await expect(form).toHaveCount(0);

  await answerNext(page, 'getDashBoardData1', lost);
  await openRoute(page, 'PayRent');
  await expect(page.getByText('Your properties could not be loaded.')).toBeVisible();
  await press(page, 'Retry');
  await expect(page.getByLabel('Amount', { exact: true })).toHaveValue('33500.50');

  // The next dashboard after the payment is late: by the former one, the rent is still due.
  await openRoute(page, 'userDashboard');
  await press(page, payNow);
  await expect(page.getByText('₹35001').last()).toBeInViewport();
  await page.getByRole('radio', { name: 'VPA ID' }).last().click();
  await press(page, 'Pay Rent');
  // So is the one that home asks for.
  for (const delay of [60_000, 30_000]) await answerNext(page, 'getDashBoardData1', { delay });
  await press(page, 'Yes');
  await expect.poll(() => requestsTo(page, 'updatePayment')).toHaveLength(1);
  await page.clock.fastForward(20_000);
  await answerAlert(page, 'Payment Processed successfully.', 'OK');
  await press(page, payNow);
  await page.clock.fastForward(40_000);
  await expect(page.getByText('Rent Paid').last()).toBeVisible();
  await expect(form).toHaveCount(0);
});

test('what is put back after a change without an answer is saved once more', async ({ page }) => {
  /** The bank takes a change, its answer is lost, and the customer changes his mind. */
  async function putBack(name: string, wrong: string, saveWith: string, path: string) {
    const right = await field(page, name).inputValue();
    await fill(page, { [name]: wrong });
    await answerNext(page, path, { connection: 'lost' });
    await answerNext(page, 'getDashBoardData1', { delay: 30_000 });
    await press(page, saveWith);
    await expect(page.getByText('The bank may have saved it all the same.')).toBeVisible();
    await page.clock.runFor(500);
    await pressBack(page);
    await fill(page, { [name]: right });
    await press(page, saveWith);
    await press(page, 'Okay');
    expect(await requestsTo(page, path)).toHaveLength(2);
  }
  await startProgram(page, { customer: 'tenant', at });
  await press(page, 'Lakeview 4');
  await press(page, 'Edit Property');
  await putBack('Rent Amount', '33500.50', 'Update Rental Details', 'updateProperties');
  await press(page, 'Next');
  await putBack('VPA ID', 'somebody@okpay', 'Update Landlord Details', 'updatetLandlord');
});
