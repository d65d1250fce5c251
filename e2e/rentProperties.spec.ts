import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, requestsTo, startProgram } from './phone';
import { button, enterPassword } from './rentRoad';

const at = '2024-01-01T10:00:00+05:30';

const sent = async (page: Page, operations: string[]) => {
  const requests = await page.evaluate(() => window.simulator.requests.map(({ path }) => path));
  return requests.map(path => path.split('/').at(-1) ?? '').filter(one => operations.includes(one));
};

test('a rented property goes after its landlord, whom a password removes', async ({ page }) => {
  const steps = ['getPayeeList', 'generateOtp', 'deleteLandLord', 'deleteProperty'];
  const remove = async () => {
    await button(page, 'Delete Property').click();
    // He needs them for his taxes, and finds them nowhere else.
    const question = page
      .getByRole('dialog')
      .filter({ hasText: 'Its receipts can’t be downloaded' });
    await question.getByRole('button', { name: 'Yes' }).click();
    await expect(page.getByRole('dialog', { name: 'Verification' })).toBeVisible();
  };
  await startProgram(page, { customer: 'tenant', from: 'KALVO', at });
  await button(page, 'Lakeview 4').click();

  await remove();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await remove();
  const status = { code: '145', message: 'He was added less than 30 minutes ago.' };
  await answerNext(page, 'deleteLandLord', { body: { status } });
  await enterPassword(page);
  await answerAlert(page, /Warning\s*He was added less than 30 minutes ago/, 'OK');
  await expect(page.getByText('Suresh Kulkarni')).toBeVisible();
  expect(await sent(page, steps.slice(2))).toEqual(['deleteLandLord']);

  const before = (await sent(page, steps)).length;
  await remove();
  await enterPassword(page);
  const removed = page.getByRole('dialog', { name: 'Selected Property has been Removed' });
  await expect(removed).toContainText('Your property named Lakeview 4 has been removed');
  expect((await sent(page, steps)).slice(before)).toEqual(steps);
  await removed.getByRole('button', { name: 'Close' }).click();
  await expect(button(page, 'Delete Property')).toHaveCount(0);
  await expect(button(page, 'Lakeview 4')).toHaveCount(0);
});

test('who deletes a property, and gets no answer, reads of no payment', async ({ page }) => {
  await startProgram(page, { customer: 'tenant', at });
  await button(page, 'Lakeview 4').click();
  await button(page, 'Delete Property').click();
  await answerNext(page, 'getHarlunePayeeList', { connection: 'unsent' });
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('Failed to delete property Details.')).toBeVisible();
});

test('a reminder is set for the marked day, and a receipt is saved or said to be missing', async ({
  page,
}) => {
  // As a bank may say that there are none.
  const none = { status: { code: '147', message: 'No reminders' } };
  await page.route('**/getReminders', route => route.fulfill({ json: none }));
  await startProgram(page, { customer: 'tenant', at });
  await button(page, 'Lakeview 4').click();
  await button(page, 'Set Reminder').click();
  await expect(button(page, '2 January 2024')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Next month').click();
  await button(page, '15 February 2024').click();
  await button(page, 'Set Reminder').click();
  await button(page, 'Okay').click();
  await expect(page.getByText('Reminder Set on 15/02/2024')).toBeVisible();
  const [reminder] = await requestsTo(page, 'addReminder');
  expect(reminder?.body).toContain('2024-02-15T06:30:00.000Z');

  const receipt = button(page, 'Download Receipt, 01/12/2023');
  await answerNext(page, '2023-12-01', { body: { error: 'No such payment' } });
  await receipt.click();
  await answerAlert(page, 'File not downloaded. Please try after sometime', 'OK');
  await receipt.click();
  await expect(page.getByText('Your rent receipt has been downloaded')).toBeVisible();
  const files = await page.evaluate(() => Object.entries(window.simulator.files));
  expect(files).toEqual([
    ['/Download/Rent_Receipt_01-12-2023.pdf', expect.stringMatching(/^%PDF/)],
  ]);
});

test('a payment history that never comes holds up nothing, and can be loaded again', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await button(page, 'Lakeview 4').waitFor();
  await answerNext(page, 'getPayments', { connection: 'silent' });
  await button(page, 'Lakeview 4').click();
  await button(page, 'Pay Now').click();
  await expect(page.getByRole('heading', { name: 'Pay Rent' })).toBeVisible();
  await button(page, 'Back').click();
  await page.clock.runFor(61_000);
  await expect(page.getByText('Unable to fetch transactions.')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(button(page, 'Download Receipt, 01/12/2023')).toBeVisible();
});

test('an owner finds his vacant properties, and asks a tenant for the credit score', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner', os: 'ios', at });
  await button(page, 'See More Properties').waitFor();
  // The customer goes on with what is known already.
  await answerNext(page, 'getProperties', { connection: 'silent' });
  await button(page, 'See More Properties').click();
  await expect(page.getByText('2/5 Properties Occupied')).toBeVisible();
  await page.getByRole('tab', { name: 'Vacant Properties' }).click();
  await button(page, 'Old Mill Loft').dblclick();
  await expect(page.getByText('Add a new tenant to this property.')).toBeVisible();
  await button(page, 'Back').click();

  await page.getByRole('tab', { name: 'Occupied Properties' }).click();
  await button(page, 'Palm Grove 14').click();
  const score = button(page, 'Check CIBIL Score');
  await score.click();
  await button(page, 'Okay').click();
  await score.click();
  await answerAlert(page, /CIBIL Initiated\s*Waiting for tenant's approval./, 'OK');
  await button(page, 'Back').click();
  await button(page, 'Palm Grove 12').click();
  await score.click();
  await expect(page.getByRole('dialog', { name: 'Cibil Score' })).toContainText('Neha Joshi');
  expect(await requestsTo(page, 'getCbillScore')).toHaveLength(1);
});
