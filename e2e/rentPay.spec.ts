import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, openRoute, pressBack, requestsTo, startProgram } from './phone';
import { button, enterPassword, fill, lastBody, press, pressTwiceOn } from './rentRoad';

const at = '2025-03-05T10:05:00+05:30';
const hosts = ['Harlune', 'KALVO'] as const;

const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();

async function choosePayer(page: Page, account: string) {
  await choose(page, 'Account');
  await page.getByRole('combobox', { name: 'Please Select Account Number' }).click();
  await page.getByRole('radio', { name: account }).click();
}

/** The operations asked for since the screen opened, by their names. */
async function operationsSince(page: Page, count: number) {
  const requests = await page.evaluate(() => window.simulator.requests);
  return requests.slice(count).map(({ path }) => path.split('/').at(-1));
}

const requestCount = (page: Page) => page.evaluate(() => window.simulator.requests.length);

test('a tenant pays from his account once, however fast he presses', async ({ page }) => {
  await startProgram(page, { customer: 'tenant', at });
  await press(page, 'Pay Now, Lakeview 4');
  await expect(page.getByText('₹30000.50', { exact: true })).toBeVisible();
  await expect(button(page, 'Pay Rent')).toBeDisabled();
  await choose(page, 'Account');
  await press(page, 'Pay Rent');
  await answerAlert(page, 'Please select your account number', 'OK');
  await choosePayer(page, 'SBA | 50100012345678');
  await pressTwiceOn(button(page, 'Pay Rent'));

  await expect(button(page, 'Confirm Payment')).toBeVisible();
  expect(await requestsTo(page, 'addPayment')).toHaveLength(1);
  expect(await lastBody(page, 'addPayment')).toMatchObject({
    amount: 30000.5,
    paymentMode: 'IMPS',
    fromAccNo: '50100012345678',
    toAccNo: '309811227744',
    remarks: 'Rent for Mar 2025',
  });
  await answerNext(page, 'impsTransfer', { delay: 3000 });
  await pressTwiceOn(button(page, 'Confirm Payment'));
  await expect(page.getByText('Loading')).toBeVisible();
  await pressBack(page);
  await page.clock.fastForward(3000);
  await expect(page.getByText('Success!')).toBeVisible();
  await expect(page.getByText('Wed, 05 Mar 2025 at 10:05 AM').last()).toBeVisible();
  expect(await requestsTo(page, 'impsTransfer')).toHaveLength(1);
  expect(await lastBody(page, 'impsTransfer')).toMatchObject({ amount: 30000.5 });
});

for (const from of hosts) {
  test(`a landlord whom ${from} has lost is added again, and can be paid`, async ({ page }) => {
    await startProgram(page, { customer: 'both', from, at });
    await page.getByRole('tab', { name: 'Rented Properties' }).click();
    await press(page, 'Pay Now, Lakeview 4');
    await choosePayer(page, 'SBA | 50100012345678');
    await press(page, 'Pay Rent');
    await answerAlert(page, 'Seems your payee is deleted', 'Cancel');
    await press(page, 'Pay Rent');
    await answerAlert(page, 'Seems your payee is deleted', 'OK');
    if (from === 'KALVO') await enterPassword(page);
    await expect(button(page, 'Confirm Payment')).toBeVisible();
    const added = from === 'KALVO' ? 'addPayeeDetails' : 'addPayeeDetailsInHarlune';
    expect(await requestsTo(page, added)).toHaveLength(1);
  });
}

test('a payment by UPI is recorded and made after one more question, and leads home', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await press(page, 'Pay Now, Lakeview 4');
  await choose(page, 'VPA ID');
  // The verdict on the address decides nothing, and holds up no payment.
  await answerNext(page, 'qorviValidateVPA', { connection: 'silent' });
  await press(page, 'Verify VPA ID');
  await press(page, 'Pay Rent');
  // A busy machine sends late what the pages before ask for.
  const former = ['getReminders', 'qorviVpaList', 'qorviValidateVPA'];
  await expect.poll(() => operationsSince(page, 0)).toEqual(expect.arrayContaining(former));
  const before = await requestCount(page);
  await pressTwiceOn(button(page, 'Yes'));
  await expect(page.getByText('Success!')).toBeVisible();
  expect(await operationsSince(page, before)).toEqual([
    'qorviValidateVPA',
    'addPayment',
    'qorviVpaList',
    'qorviValidateVPA',
    'qorviPayRequest',
    'updatePayment',
    'getDashBoardData1',
  ]);
  expect(await lastBody(page, 'qorviPayRequest')).toMatchObject({
    amount: 30000.5,
    payerVirtualAddr: 'asha.verma@qorvi',
    payeeVirtualAddr: 'suresh.k@okpay',
  });
  await button(page, 'Back to Home').waitFor();
  await page.clock.runFor(300);
  await pressBack(page);
  await expect(page.getByText('Rent Paid')).toBeVisible();
  await expect(button(page, 'Pay Rent')).toHaveCount(0);
});

for (const from of hosts) {
  test(`an owner collects by UPI on ${from}, and not by card`, async ({ page }) => {
    await startProgram(page, { customer: 'owner', from, at });
    await press(page, 'Collect Now, Palm Grove 14');
    await press(page, 'Collect Rent');
    await answerAlert(page, 'Please Select your vpa', 'OK');
    await page.getByRole('combobox', { name: 'Please Select Your VPA' }).click();
    await page.getByRole('radio', { name: /^mehta.homes@qorvi/ }).click();
    await fill(page, { 'Tenant VPA ID': 'imran@nowhere' });
    await press(page, 'Verify VPA ID');
    await expect(page.getByText('VPA ID Invalid')).toBeVisible();
    await press(page, 'Collect Rent');
    await answerAlert(page, 'Please Enter valid vpa', 'OK');
    await choose(page, 'Cards / NetBanking');
    await press(page, 'Collect Rent');
    await answerAlert(page, 'rent collection using Cards/Net banking is currently', 'OK');

    await choose(page, 'VPA ID');
    await fill(page, { 'Tenant VPA ID': 'imran@upi' });
    await press(page, 'Collect Rent');
    await expect(page.getByText('Success!')).toBeVisible();
    const isRetail = from === 'Harlune';
    expect(await lastBody(page, isRetail ? 'qorviCollectRequest' : 'collectrequest')).toMatchObject(
      isRetail
        ? { amount: 33500, payeeVirtualAddr: 'mehta.homes@qorvi', payerVirtualAddr: 'imran@upi' }
        : { amount: 33500, payeeVPA: 'mehta.homes@qorvi', payerVPA: 'imran@upi' },
    );
    expect(await requestsTo(page, 'addPayment')).toHaveLength(0);
  });
}

test('rent goes to a UPI address without a property, and is asked for from one', async ({
  page,
}) => {
  await startProgram(page, { customer: 'both', at });
  await press(page, 'Collect by UPI');
  await fill(page, { 'Collect From': 'farhan.q@okpay', Amount: '01' });
  await expect(page.getByText('Please Enter Numbers Only')).toBeVisible();
  await press(page, 'Proceed');
  await answerAlert(page, 'Please Enter Valid Rent Amount', 'OK');
  await fill(page, { Amount: '42000', Remarks: '' });
  // An address about which the bank says nothing isn't called wrong.
  await answerNext(page, 'qorviValidateVPA', { connection: 'lost' });
  await press(page, 'Proceed');
  await answerAlert(page, 'Unable to validate vpa at this moment.', 'OK');
  await press(page, 'Proceed');
  await expect(page.getByText('Rent for Mar 2025')).toBeVisible();
  await press(page, 'Back');
  await fill(page, { Remarks: 'Deposit, shop no. 4' });
  await press(page, 'Proceed');
  await press(page, 'Submit');
  await expect(page.getByText('Your Collection request has been')).toBeVisible();
  expect(await lastBody(page, 'qorviCollectRequest')).toMatchObject({
    amount: '42000',
    payerVirtualAddr: 'farhan.q@okpay',
    payeeVirtualAddr: 'kavya.nair@qorvi',
    // The service takes no other signs.
    paymentRemarks: 'Deposit shop no 4',
  });

  await press(page, 'Back to Home');
  await page.getByRole('tab', { name: 'Rented Properties' }).click();
  await openRoute(page, 'PayWithUpi');
  // Pasted from a message, with the blank behind it.
  await fill(page, { To: 'suresh.k@okpay ', Amount: '1250.5', Remarks: 'Keys, 2 sets' });
  await press(page, 'Send');
  const upright = page.viewportSize() ?? { width: 0, height: 0 };
  await page.setViewportSize({ width: 640, height: 360 });
  await expect(page.getByText('₹1250.5 to suresh.k@okpay')).toBeInViewport({ ratio: 1 });
  await page.setViewportSize(upright);
  await press(page, 'No');
  await press(page, 'Send');
  const refusal = { status: { code: '100', message: '' }, body: {} };
  await answerNext(page, 'updatePayment', { body: refusal });
  await press(page, 'Yes');
  await answerAlert(page, 'Payment Processed successfully.', 'OK');
  await expect(page.getByRole('heading', { name: 'UPI' })).toHaveCount(0);
  expect(await requestsTo(page, 'qorviPayRequest')).toHaveLength(1);
  const record = { amount: '1250.5', propertyId: '', remarks: 'Keys, 2 sets' };
  expect(await lastBody(page, 'addPayment')).toMatchObject(record);
  expect(await lastBody(page, 'updatePayment')).toMatchObject({ paymentRemarks: 'Keys, 2 sets' });
});
