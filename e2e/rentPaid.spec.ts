import { expect, type Page, test } from '@playwright/test';
import type { NextAnswer } from '../simulator/phone/network';
import {
  answerAlert,
  answerNext,
  deedsOf,
  endWebPages,
  openRoute,
  pressBack,
  requestsTo,
  setInFront,
  startProgram,
} from './phone';
import { button, choose, chooseAccount, fill, payFromAccount, pick, press } from './rentRoad';

const at = '2025-03-05T10:05:00+05:30';
const payNow = 'Pay Now, Lakeview 4';
const refusal = { body: { status: { code: '120', message: 'Try later' }, body: {} } };
const unnumbered = { body: { status: { code: '200', message: 'Success' }, body: {} } };
const read = /^Your last payment\s*₹.*: It has gone through/;

const debits = (page: Page) => deedsOf(page, /debited/);

/** How often the bank was asked to complete the record of a payment. */
const updates = async (page: Page) => (await requestsTo(page, 'updatePayment')).length;

async function answerFrom(page: Page, path: string, answers: NextAnswer[]) {
  for (const answer of answers) await answerNext(page, path, answer);
}

test('a rent whose record is missing is paid again only when the customer wants it', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await answerFrom(page, 'updatePayment', [{ connection: 'unsent' }, refusal, refusal]);
  await payFromAccount(page);
  await answerAlert(page, /^Success\s*Payment Processed successfully/, 'OK');
  await expect.poll(() => updates(page)).toBe(2);

  await press(page, payNow);
  await chooseAccount(page);
  await answerAlert(page, read, 'Cancel');
  expect(await requestsTo(page, 'addPayment')).toHaveLength(1);
  await openRoute(page, 'userDashboard');
  await expect.poll(() => updates(page)).toBe(3);
  await page.clock.setSystemTime('2025-03-12T10:05:00+05:30');
  await page.evaluate(() => window.simulator.restart());
  await expect(page.getByText('Rent Paid')).toBeVisible();
  expect(await updates(page)).toBe(4);
  expect(await debits(page)).toHaveLength(1);
  // It was paid a week before its record was complete.
  await press(page, 'Lakeview 4');
  await expect(page.getByText('Paid On 05/03/2025')).toBeVisible();
  await openRoute(page, 'TxnHistory');
  await expect(page.getByText('2025-03-05')).toBeVisible();
});

test('without the number of its record no money moves', async ({ page }) => {
  await startProgram(page, { customer: 'tenant', at });
  await answerFrom(page, 'addPayment', [unnumbered, unnumbered]);
  await press(page, payNow);
  await chooseAccount(page);
  await expect(page.getByText('Something went wrong. Please try after sometime.')).toBeVisible();
  await expect(button(page, 'Confirm Payment')).toHaveCount(0);

  await openRoute(page, 'userDashboard');
  await press(page, payNow);
  await pick(page, 'VPA ID');
  await press(page, 'Pay Rent');
  await press(page, 'Yes');
  await answerAlert(page, /^Failure/, 'OK');
  expect(await debits(page)).toEqual([]);
});

async function payTo(page: Page, To: string, Amount: string) {
  await page.getByRole('button', { name: /^Pay to/ }).click();
  await expect(page.getByLabel('To', { exact: true })).toHaveAttribute('autocapitalize', 'none');
  await fill(page, { To, Amount });
  await press(page, 'Send');
  await press(page, 'Yes');
}

test('a UPI address is the same in capitals: after a lost answer it is paid once', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await answerNext(page, 'qorviPayRequest', { connection: 'gateway' });
  await payTo(page, 'Suresh.K@okpay', '1250');
  await answerAlert(page, 'The payment may have gone through.', 'OK');
  await payTo(page, 'suresh.k@okpay', '1250');
  await answerAlert(page, 'The payment may have gone through.', 'Cancel');
  expect(await debits(page)).toHaveLength(1);
});

test('a deposit without an answer is asked about until it is paid again, whatever else is paid', async ({
  page,
}) => {
  const landlord = 'suresh.k@okpay';
  const deposit = /₹90000 on 05 Mar: The payment may have gone through/;
  await startProgram(page, { customer: 'tenant', at });
  await answerNext(page, 'qorviPayRequest', { connection: 'gateway' });
  await payTo(page, landlord, '90000');
  await answerAlert(page, 'The payment may have gone through.', 'OK');

  await press(page, payNow);
  await chooseAccount(page);
  await answerAlert(page, deposit, 'Pay again');
  await press(page, 'Confirm Payment');
  await page.getByText('Success!').waitFor();

  await openRoute(page, 'userDashboard');
  await payTo(page, landlord, '90000');
  await answerAlert(page, deposit, 'Cancel');
  expect(await debits(page)).toHaveLength(2);
});

test('who has no property yet is asked again, too, once he has been home', async ({ page }) => {
  const address = { body: { status: { code: '200' }, body: { vpasList: ['dev@qorvi'] } } };
  await startProgram(page, { customer: 'newcomer', at });
  await press(page, 'Tenant');
  await answerFrom(page, 'qorviVpaList', Array(5).fill(address));
  await answerFrom(page, 'qorviPayRequest', [{ connection: 'gateway' }, refusal]);
  for (const answer of ['OK', 'Pay again', 'Cancel']) {
    await payTo(page, 'meera@okpay', '90000');
    await answerAlert(page, 'The payment may have gone through.', answer);
    if (answer === 'Pay again') await answerAlert(page, /^Failure/, 'OK');
  }
});

test('while the UPI service is down, rent is paid from an account all the same', async ({
  page,
}) => {
  await startProgram(page, { customer: 'both', at });
  await page.getByRole('tab', { name: 'Rented Properties' }).click();
  await answerNext(page, 'qorviVpaList', { connection: 'unsent' });
  await press(page, payNow);
  await pick(page, 'VPA ID');
  await expect(page.getByText('Your VPA IDs could not be loaded.')).toBeVisible();
  await press(page, 'Retry');
  await expect(page.getByText('kavya.nair@qorvi')).toBeVisible();

  await startProgram(page, { customer: 'tenant', at });
  await answerNext(page, 'qorviVpaList', { body: { status: { code: '147' } } });
  await press(page, payNow);
  await answerAlert(page, 'Please register your UPI', 'OK');
  await pick(page, 'VPA ID');
  await expect(page.getByText('You have no VPA ID yet.')).toBeVisible();

  await startProgram(page, { customer: 'tenant', at });
  await answerFrom(page, 'qorviVpaList', [{ ...refusal, delay: 3000 }, refusal]);
  await press(page, payNow);
  await pick(page, 'VPA ID');
  await press(page, 'Pay Rent');
  await page.clock.runFor(3000);
  await answerAlert(page, 'Transaction through VPA service is currently unavailable.', 'OK');
  await expect(page.getByText('Loading')).toHaveCount(0);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await openRoute(page, 'userDashboard');
  await answerNext(page, 'qorviVpaList', { ...refusal, delay: 30_000 });
  await press(page, payNow);
  await pick(page, 'VPA ID');
  await press(page, 'Pay Rent');
  await press(page, 'Stop waiting');
  await chooseAccount(page);
  await button(page, 'Confirm Payment').waitFor();
  await page.clock.runFor(300);
  await pressBack(page);
  await page.clock.fastForward(30_000);
  await expect(page.getByText('Your VPA IDs could not be loaded.')).toHaveCount(0);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await press(page, 'Pay Rent');
  await press(page, 'Confirm Payment');
  await expect.poll(() => debits(page)).toHaveLength(1);
});

test('who pays, and is in another app until his session has run out, reads of it and is asked before he pays again', async ({
  page,
}) => {
  const landlord = 'suresh.k@okpay';
  await startProgram(page, { customer: 'tenant', at });
  await answerNext(page, 'qorviPayRequest', { delay: 2000 });
  await answerNext(page, 'updatePayment', refusal);
  await payTo(page, landlord, '90000');
  await expect.poll(() => requestsTo(page, 'qorviPayRequest')).toHaveLength(1);
  await setInFront(page, false);
  await page.clock.runFor(2000);
  await expect.poll(() => updates(page)).toBe(1);
  await page.clock.runFor(1000);
  // The phone holds back the program's timers from here on.
  await page.clock.setSystemTime('2025-03-05T10:15:00+05:30');
  await setInFront(page, true);
  await answerAlert(page, /Session Expired.*₹90000 on 05 Mar: Payment Processed/s, 'OK');

  await page.evaluate(() => window.simulator.restart());
  await payTo(page, landlord, '90000');
  await answerAlert(page, /^Your last payment\s*₹90000 on 05 Mar/, 'Cancel');
  expect(await debits(page)).toHaveLength(1);
});

test('who is away too long while a card pays reads that the payment may have gone through', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await button(page, payNow).waitFor();
  const reaches = { deed: 'payment', party: ['7'] };
  const rUrl = new URL('/card', page.url()).href;
  // A page that can't be reached is tried again and again: that is none of the customer's doing.
  for (let attempt = 0; attempt < 20; attempt += 1) {
    await answerNext(page, '/card', { connection: 'unsent' });
  }
  await openRoute(page, 'WebViewLauncherRevamp', { dataObj: { rUrl, reaches } });
  await page.locator('iframe').waitFor();
  await expect(async () => {
    await page.clock.runFor(30_000);
    const expired = page.getByRole('alertdialog', { name: 'Session Expired' });
    await expect(expired).toContainText('The payment may have gone through', { timeout: 150 });
  }).toPass({ intervals: [0], timeout: 60_000 });
});

for (const isBack of [false, true]) {
  const when = isBack ? 'once he is back' : 'while he is away';
  test(`whose session runs out while a card pays reads of it, also when the phone ends the page ${when}`, async ({
    page,
  }) => {
    await startProgram(page, { customer: 'subtenant', at });
    await button(page, 'Pay Now, Hillside 7').waitFor();
    await openRoute(page, 'PayRent');
    await choose(page, 'Property Name', 'Hillside 7');
    await choose(page, 'Deposit To', /Sunita/);
    await press(page, 'Pay with Credit Card');
    await answerNext(page, 'paymentInitiation', { delay: 1000 });
    await press(page, 'Continue');
    await setInFront(page, false);
    await page.clock.runFor(2000);
    await page.frameLocator('iframe').getByText('Pay', { exact: true }).waitFor();
    await setInFront(page, true);

    await setInFront(page, false);
    if (!isBack) await endWebPages(page);
    await page.clock.runFor(1000);
    await page.clock.setSystemTime('2025-03-05T10:25:00+05:30');
    await setInFront(page, true);
    if (isBack) await endWebPages(page);
    await page.clock.runFor(1000);
    const alerts = page.getByRole('alertdialog');
    await expect(alerts).toHaveText(/^Session Expired.*The payment may have gone through/);
  });
}
