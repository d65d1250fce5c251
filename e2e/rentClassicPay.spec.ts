import { expect, type Page, test } from '@playwright/test';
import {
  answerAlert,
  answerNext,
  openRoute,
  pressBack,
  requestsTo,
  type StartOptions,
  startProgram,
} from './phone';
import {
  button,
  choose,
  enterClassicPassword,
  fill,
  lastBody,
  press,
  pressOnCardPage,
  pressTwiceOn,
} from './rentRoad';

const at = '2025-03-05T10:05:00+05:30';
const refusal = (message: string) => ({ status: { code: '120', message }, body: { message } });

/** On a classic screen, as it is opened from their dashboard. */
async function start(page: Page, options: StartOptions, route: string, params?: object) {
  await startProgram(page, { at, ...options });
  await page.waitForFunction(() =>
    window.simulator.requests.some(({ path }) => path.includes('getDashBoardData1')),
  );
  await button(page, 'Help').or(button(page, 'Profile')).first().waitFor();
  await openRoute(page, 'NewDashboard');
  await openRoute(page, route, params);
}

test('of two landlords with one nickname the chosen one is paid, and once', async ({ page }) => {
  await start(page, { customer: 'subtenant' }, 'PayRent');
  await choose(page, 'Property Name', 'Garage 12');
  await answerAlert(page, 'No linked landLords to this property.', 'OK');
  await press(page, 'Pay with Account');
  await answerAlert(page, 'Please select a property which is linked to landlord', 'OK');
  await choose(page, 'Property Name', 'Hillside 7');
  await press(page, 'Pay with Account');
  await answerAlert(page, 'Please select landlord.', 'OK');
  await choose(page, 'Deposit To', /Sunita/);
  await pressTwiceOn(button(page, 'Pay with Account'));
  await pressTwiceOn(button(page, 'PROCEED'));
  await answerAlert(page, /Success\s*Payment Processed successfully\s*OK$/, 'OK');
  expect(await requestsTo(page, 'addPayment')).toHaveLength(1);
  expect(await requestsTo(page, 'withInQorvi')).toHaveLength(1);
  expect(await lastBody(page, 'withInQorvi')).toMatchObject({
    beneName: 'Sunita Rao',
    amount: '24000',
    fromAccount: '50100012345678',
    scheduleDate: '20250305',
  });
  expect(await lastBody(page, 'updatePayment')).toMatchObject({ payMode: 'within qorvi' });
});

test('a landlord at another bank is paid by NEFT on either host', async ({ page }) => {
  async function payByNeft() {
    await press(page, 'Pay with Account');
    await page.getByRole('radio', { name: 'NEFT' }).click();
  }

  await start(page, { customer: 'tenant' }, 'PayRent');
  await payByNeft();
  await answerNext(page, 'neftTransfer', {
    body: refusal('<MESSAGE>Insufficient balance</MESSAGE>'),
  });
  await press(page, 'PROCEED');
  await answerAlert(page, /^Failure\s*Insufficient balance\s*OK$/, 'OK');
  expect(await lastBody(page, 'neftTransfer')).toMatchObject({
    consumerNumber: expect.stringMatching(/^309811227744 {24}MAPB0004411P\d+$/),
    paymentFrequency: '0',
  });

  await start(page, { customer: 'tenant', from: 'KALVO', os: 'ios' }, 'PayRent');
  await payByNeft();
  await press(page, 'PROCEED');
  await answerAlert(page, 'Please select From Account.', 'OK');
  await choose(page, 'From Account Number', '50100012345678');
  await press(page, 'PROCEED');
  await expect(page.getByText('FT(Fund Transfer), NEFT')).toBeVisible();
  await press(page, 'PROCEED');
  await press(page, 'SUBMIT');
  await answerAlert(page, 'OTP cannot be blank', 'OK');
  await answerNext(page, 'updatePayment', { body: refusal('Busy') });
  await enterClassicPassword(page);
  await answerAlert(page, 'Payment Processed successfully. It may take sometime to reflect.', 'OK');
  expect(await requestsTo(page, 'makeBrinvoTransfer')).toHaveLength(1);
  expect(await lastBody(page, 'makeBrinvoTransfer')).toMatchObject({
    txnType: 'RTG',
    payementRemark: 'Rent for Mar 2025',
  });
  expect(await lastBody(page, 'updatePayment')).toMatchObject({ payMode: 'NEFT' });
});

test('a payment by UPI wants an address that the bank knows, and isn’t a failure when its answer gets lost', async ({
  page,
}) => {
  await start(page, { customer: 'tenant', from: 'KALVO' }, 'PayRent');
  await press(page, 'Pay with upi');
  await fill(page, { 'payee Vpa': 'nobody@nowhere' });
  await press(page, 'PROCEED');
  await answerAlert(page, /^Failure\s*Please try again later/, 'OK');
  await fill(page, { 'payee Vpa': 'su.k@upi' });
  await press(page, 'PROCEED');
  await answerAlert(page, 'Please Enter valid vpa.', 'OK');
  await fill(page, { 'payee Vpa': 'suresh.k@okpay' });
  await answerNext(page, 'upiPayment', { body: refusal('Limit reached') });
  await press(page, 'PROCEED');
  await answerAlert(page, /^Failure 1\s*"Limit reached"/, 'OK');

  const bank = {
    listVirtualAddresses: { va: ['asha.verma@qorvi', 'asha@okpay'] },
    listcustomeraccounts: { listCustomerDetails: [{ account: '50200087654321' }] },
  };
  for (const [path, body] of Object.entries(bank)) {
    await answerNext(page, path, { body: { status: { code: '200' }, body } });
  }
  await press(page, 'Pay with upi');
  await choose(page, 'Select your Vpa', 'asha@okpay');
  await fill(page, { Amount: '29000' });
  await answerNext(page, 'upiPayment', { connection: 'lost' });
  await pressTwiceOn(button(page, 'PROCEED'));
  await answerAlert(page, 'The payment may have gone through.', 'OK');
  expect(await requestsTo(page, 'upiPayment')).toHaveLength(2);
  expect(await lastBody(page, 'upiPayment')).toMatchObject({
    payerVPA: 'asha@okpay',
    accNum: '50200087654321',
    payeeVPA: 'suresh.k@okpay',
    amount: '29000',
  });
  await pressBack(page);
  await expect(button(page, 'Pay with upi')).toHaveCount(0);
});

test('a quarterly series of two payments starts tomorrow', async ({ page }) => {
  await start(page, { customer: 'tenant' }, 'SchedulePayRent', { schedule: 'S' });
  await fill(page, { Installments: '1' });
  await press(page, 'Schedule Payment');
  await answerAlert(page, 'Installments should be greater than one.', 'OK');
  await choose(page, 'Payment Frequency', 'Quarterly');
  await fill(page, { Installments: '2', Amount: '1.2.3' });
  await press(page, 'Schedule Payment');
  await answerAlert(page, 'Please Enter valid rent amount.', 'OK');
  await fill(page, { Amount: '28500.50' });
  await pressTwiceOn(button(page, 'Schedule Payment'));
  await answerAlert(page, 'Transaction is scheduled successfully.', 'OK');
  expect(await requestsTo(page, 'neftTransfer')).toHaveLength(1);
  expect(await lastBody(page, 'neftTransfer')).toMatchObject({
    amount: '28500.50',
    scheduleDate: '20250306',
    paymentFrequency: '5',
    totalNoOfPayments: '2',
  });
  expect(await lastBody(page, 'addPayment')).toMatchObject({ whenToPay: 'L', paymentType: 'R' });
});

test('a card pays a landlord who is enrolled; another can be invited', async ({ page }) => {
  await start(page, { customer: 'subtenant' }, 'PayRent');
  await choose(page, 'Property Name', 'Hillside 7');
  await choose(page, 'Deposit To', /Anita/);
  await press(page, 'Pay with Credit Card');
  await answerAlert(page, 'Do you wish to intimate your landlord', 'Ok');
  await answerAlert(page, 'Request sent to your landlord successfully.', 'OK');

  await openRoute(page, 'PayRent');
  await choose(page, 'Property Name', 'Hillside 7');
  await choose(page, 'Deposit To', /Sunita/);
  await fill(page, { Amount: '12000' });
  await press(page, 'Pay with Credit Card');
  await press(page, 'Continue');
  await page.frameLocator('iframe').getByText('Pay', { exact: true }).waitFor();
  expect(await lastBody(page, 'paymentInitiation')).toMatchObject({
    qoid: 'QO-77310',
    payeeName: 'Sunita Rao',
    tranAmount: '12000',
  });
  // Who leaves the page before it has ended may have paid.
  await press(page, 'Close');
  await press(page, 'Pay Rent');
  await choose(page, 'Property Name', 'Hillside 7');
  await choose(page, 'Deposit To', /Sunita/);
  await press(page, 'Pay with Account');
  await answerAlert(page, 'The payment may have gone through.', 'Cancel');
  await press(page, 'Pay with Credit Card');
  await press(page, 'Continue');
  await answerAlert(page, 'The payment may have gone through.', 'Pay again');
  await answerNext(page, '/success', { connection: 'lost' });
  await pressOnCardPage(page, 'Pay');
  await answerAlert(page, 'The payment may have gone through.', 'OK');
  await expect(page.locator('iframe')).toHaveCount(0);
  expect(await requestsTo(page, 'paymentInitiation')).toHaveLength(2);
});

test('an owner collects by UPI, and by card once an account is enrolled', async ({ page }) => {
  const upiList = { vpas: ['rohan.mehta@qorvi', 'mehta.homes@qorvi'] };
  await start(page, { customer: 'owner', from: 'KALVO' }, 'CollectRent', { upiList });
  await choose(page, 'Property Name', 'Palm Grove 14');
  await press(page, 'PROCEED TO COLLECT');
  await answerAlert(page, 'Please Select your vpa', 'OK');
  await choose(page, 'Your Vpa', 'mehta.homes@qorvi');
  // A busy browser may still count the old text to the length, and cut the new one.
  await fill(page, { Remarks: '' });
  await fill(page, { Remarks: 'Rent, March', Amount: '33000' });
  await choose(page, 'Property Name', 'Palm Grove 14');
  await pressTwiceOn(button(page, 'PROCEED TO COLLECT'));
  await answerAlert(page, 'Collect request sent to tenant successfully.', 'OK');
  expect(await requestsTo(page, 'collectrequest')).toHaveLength(1);
  expect(await lastBody(page, 'collectrequest')).toMatchObject({
    payeeVPA: 'mehta.homes@qorvi',
    payerVPA: 'imran@upi',
    note: 'Rent, March',
    amount: '33000',
  });

  await openRoute(page, 'MerchantRegistration');
  await choose(page, 'Select Account Number', '50200087654321');
  await answerNext(page, 'getDashBoardData1', { body: refusal('Busy') });
  await press(page, 'Continue to enroll');
  await answerAlert(page, 'Something went wrong please try again.', 'OK');
  await openRoute(page, 'MerchantRegistration');
  await choose(page, 'Select Account Number', '50200087654321');
  await press(page, 'Continue to enroll');
  await answerAlert(page, 'You are successfully enrolled', 'OK');
  expect(await requestsTo(page, 'sorvexMerchantRegistration')).toHaveLength(1);

  await openRoute(page, 'CollectRentCC');
  await choose(page, 'Property Name', 'Palm Grove 14');
  await fill(page, { Amount: '33000' });
  await press(page, 'PROCEED TO COLLECT');
  await expect(page.getByText('Your account<50200087654321>will be credited')).toBeVisible();
  await answerNext(page, 'paymentInitiation', { body: { status: { code: '200' } } });
  await press(page, 'Continue');
  await answerAlert(page, 'Collect request sent to Tenant successfully.', 'Ok');
  const asked = { payOrCollect: 'C', tranAmount: '33000' };
  expect(await lastBody(page, 'paymentInitiation')).toMatchObject(asked);
});
