import { expect, type Page, test } from '@playwright/test';
import {
  answerAlert,
  answerNext,
  callsOf,
  endWebPages,
  openRoute,
  pressBack,
  requestsTo,
  startProgram,
} from './phone';
import {
  button,
  enterPassword,
  fill,
  lastBody,
  press,
  pressOnCardPage,
  pressTwiceOn,
} from './rentRoad';

const at = '2025-03-05T10:05:00+05:30';
const refusal = { status: { code: '100', message: 'Refused' }, body: {} };

const choose = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name }).filter({ visible: true }).last().click();

/** From the form of the rent to the page that confirms a payment. */
async function payFromAccount(page: Page, mode = 'IMPS') {
  await choose(page, 'Account');
  await page.getByRole('combobox', { name: 'Please Select Account Number' }).last().click();
  await choose(page, /50100012345678/);
  await choose(page, mode);
  await press(page, 'Pay Rent');
  await expect(button(page, 'Confirm Payment')).toBeVisible();
}

async function enterWrongPassword(page: Page) {
  await page.getByLabel('Digit 1').click();
  await page.keyboard.type('000000');
  await press(page, 'Submit OTP');
  await answerAlert(page, 'Invalid OTP', 'OK');
}

/** What the bank tells of the customer's rented flat and its landlord. */
async function rentedFlat(page: Page) {
  await button(page, 'Pay Now, Lakeview 4').waitFor();
  const [dashboard] = await requestsTo(page, 'getDashBoardData1');
  const { landlordTenants, properties } = JSON.parse(dashboard?.reply ?? '{}').body;
  const [property] = Object.values<{ propertyId: string; name: string }>(properties);
  return { property, landlord: landlordTenants[0] };
}

test('the business host pays with a password, which must be right', async ({ page }) => {
  await startProgram(page, { customer: 'tenant', from: 'KALVO', os: 'ios', at });
  await press(page, 'Pay Now, Lakeview 4');
  await payFromAccount(page, 'NEFT');
  await press(page, 'Confirm Payment');
  await enterWrongPassword(page);
  await press(page, 'Confirm Payment');
  // A new password is waited for on its sheet.
  await button(page, 'Resend OTP').waitFor();
  await answerNext(page, 'generateOtp', { delay: 3000 });
  await press(page, 'Resend OTP');
  await expect(page.getByText('Loading').last()).toBeInViewport();
  await page.clock.fastForward(3000);
  await expect(page.getByText('Loading')).toHaveCount(0);
  await answerNext(page, 'updatePayment', { body: refusal });
  await enterPassword(page);
  await answerAlert(page, /Success\s*Payment Processed successfully/, 'OK');
  await expect(button(page, 'Confirm Payment')).toHaveCount(0);
  expect(await requestsTo(page, 'makeBrinvoTransfer')).toHaveLength(2);
  expect(await lastBody(page, 'makeBrinvoTransfer')).toMatchObject({
    amount: 30000.5,
    fromAccount: '50100012345678',
    payeeAccNum: '309811227744',
    txnType: 'RTG',
  });
});

test('a new landlord is paid on a page that shows the agreement, also without a new dashboard', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  const { property, landlord } = await rentedFlat(page);
  const { landlordTenantId } = landlord;
  const rent = { properties: property, collectionDate: '2025-03-05', landlordTenantId };
  const begin = () => openRoute(page, 'RentCollect', { ...rent, screen: 'AddTenantRevamp' });

  await begin();
  await payFromAccount(page);
  await expect(page.getByText('Property Name : Lakeview 4')).toBeVisible();
  await expect(page.getByText('05/07/2024')).toBeVisible();
  await answerNext(page, 'getDashBoardData1', { body: refusal });
  await press(page, 'Confirm Payment');
  await expect(page.getByText('Success!')).toBeVisible();

  await begin();
  await choose(page, 'VPA ID');
  await press(page, 'Pay Rent');
  await answerNext(page, 'updatePayment', { connection: 'lost' });
  await press(page, 'Confirm Payment');
  await answerAlert(page, 'The rent of Lakeview 4 is paid.', 'Pay again');
  await expect(page.getByText('Success!')).toBeVisible();
  expect(await requestsTo(page, 'qorviPayRequest')).toHaveLength(1);
});

test('a payment for a later day is handed over once, and moves nothing', async ({ page }) => {
  await startProgram(page, { customer: 'tenant', from: 'KALVO', at });
  const { property } = await rentedFlat(page);
  await page.evaluate(flat => {
    const landLord = { name: 'Suresh Kulkarni' };
    const day = { isScheduled: true, scheduleDate: '2025-03-20' };
    const ftDataObj = { ...day, tranAmount: 30000.5, landLord, property: flat };
    const payWithAccount = () => window.simulator.calls.push(['Test', 'planned']);
    return window.simulator.open('PayRentAccountPreConfirm', { ftDataObj, payWithAccount });
  }, property);
  await expect(page.getByText('20/03/2025')).toBeVisible();
  await pressTwiceOn(button(page, 'Confirm Payment'));
  await expect(button(page, 'Confirm Payment')).toBeDisabled();
  expect(await callsOf(page, 'Test')).toHaveLength(1);
  expect(await requestsTo(page, 'generateOtp')).toHaveLength(0);
});

test('rent goes to an account that is typed in, once the password and the account are right', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', from: 'KALVO', at });
  await page.getByRole('button', { name: /^Pay with landlord details/ }).click();
  await press(page, 'Pay Rent');
  await answerAlert(page, 'Please select account number.', 'OK');
  await page.getByRole('combobox', { name: 'Please Select Account Number' }).click();
  await choose(page, '50100012345678');
  await choose(page, 'Other Bank');
  await fill(page, {
    'Payee Name': 'Meera Pillai',
    'Account No.': '778812340099',
    'Re-Enter Account No.': '778812340099',
    'IFSC Code': 'MAPB0004411',
    Amount: '1850.50',
  });
  await page.getByRole('combobox', { name: 'Enter Account Type' }).click();
  await choose(page, 'Savings Account');
  await pressTwiceOn(button(page, 'Pay Rent'));

  // He reads the amount, and goes back to correct it: all else is still there.
  await button(page, 'Confirm Payment').waitFor();
  await page.clock.runFor(300);
  await pressBack(page);
  await fill(page, { Amount: '18500.50' });
  await press(page, 'Pay Rent');
  await press(page, 'Confirm Payment');
  await enterWrongPassword(page);
  await press(page, 'Confirm Payment');
  await answerNext(page, 'quickPay', { body: refusal });
  await enterPassword(page);
  await answerAlert(page, 'Invalid bank account Type', 'OK');
  await press(page, 'Confirm Payment');
  await enterPassword(page);

  await expect(page.getByText('Your Transaction is successfully completed.')).toBeVisible();
  await expect(page.getByText('Wed, 05 Mar 2025 at 10:05 AM').last()).toBeVisible();
  expect(await requestsTo(page, 'addPayment')).toHaveLength(2);
  expect(await lastBody(page, 'quickPay')).toMatchObject({
    fromAccount: '50100012345678',
    toAccount: '778812340099',
    ifscCode: 'MAPB0004411',
    tranAmt: '18500.50',
  });
  expect(await lastBody(page, 'updatePayment')).toMatchObject({ paymentStatus: 'S' });
  await press(page, 'Back to Home');
  await expect(button(page, 'Pay Now, Lakeview 4')).toBeVisible();
});

test('a card pays on the page of the bank, which leads back however it ends', async ({ page }) => {
  const dashboard = page.waitForRequest(/getDashBoardData1$/);
  await startProgram(page, { customer: 'tenant', at });
  const { landlord } = await rentedFlat(page);
  const address = (await dashboard).url().replace('getDashBoardData1', 'paymentInitiation');
  const authorization = (await dashboard).headers().authorization ?? '';

  async function openCardPage() {
    const body = JSON.stringify({ ...landlord, payOrCollect: 'P', tranAmount: 30000.5 });
    const rUrl = await page.evaluate(
      async ([to, Authorization, text]) => {
        const headers = { 'Content-Type': 'application/json', Authorization };
        const reply = await fetch(to, { method: 'POST', headers, body: text });
        return (await reply.json()).body.URL;
      },
      [address, authorization, body] as const,
    );
    const reaches = { deed: 'payment', party: [landlord.landlordTenantId] };
    await openRoute(page, 'WebViewLauncherRevamp', { dataObj: { rUrl, reaches } });
  }

  /** A gateway answers in the bank's place. The test's clock hides the status of a page, which then has to name it. */
  function breakNext(path: string, times: number) {
    const body = '<script>performance.getEntriesByType = () => [{ responseStatus: 502 }]</script>';
    const gateway = { status: 502, contentType: 'text/html', body };
    return page.route(`**/rentapp/${path}`, route => route.fulfill(gateway), { times });
  }

  const cardPage = page.frameLocator('iframe');
  const pay = cardPage.getByText('Pay', { exact: true });
  // Before there is anything to pay, the page is tried again.
  await breakNext('card/*', 2);
  await openCardPage();
  await pay.waitFor();
  // The pages of other banks go on by what they post to themselves.
  const posted = pay.evaluate(
    () =>
      new Promise(resolve => {
        window.onmessage = ({ data }) => resolve(data);
        window.postMessage('next step');
      }),
  );
  expect(await posted).toBe('next step');
  // Whoever takes his time over the page, and goes on in it, keeps his session.
  await page.clock.fastForward('05:00');
  await pay.evaluate(() => location.assign('#card'));
  await page.clock.fastForward('05:00');
  // A wrong password brings the same page again.
  await pay.evaluate(() => location.reload());
  await page.clock.fastForward('05:00');
  await answerNext(page, '/card/password', { connection: 'lost' });
  await pay.evaluate(() => location.assign('password'));
  await answerAlert(page, 'The payment may have gone through.', 'OK');

  await openCardPage();
  await pay.waitFor();
  // His phone ends the page while he reads his password elsewhere.
  await endWebPages(page);
  await answerAlert(page, 'The payment may have gone through.', 'OK');

  // The page says where it goes, but the bank never hears of it.
  await page.route('**/rentapp/success*', () => {}, { times: 1 });
  await openCardPage();
  await pressOnCardPage(page, 'Pay');
  await page.clock.runFor(60_000);
  await answerAlert(page, 'The payment may have gone through.', 'OK');
  // Or it breaks on the way there.
  await breakNext('success*', 1);
  await openCardPage();
  await pressOnCardPage(page, 'Pay');
  await answerAlert(page, 'The payment may have gone through.', 'OK');

  for (const end of ['Decline', 'Cancel', 'Pay']) {
    await openCardPage();
    await cardPage.getByText(end, { exact: true }).evaluate((link: HTMLElement) => {
      link.click();
      // He touches the page once more before the next one has come.
      link.dispatchEvent(new Event('pointerdown', { bubbles: true }));
    });
    await expect(page.locator('iframe')).toHaveCount(0);
  }
  await expect(page.getByText('Rent Paid')).toBeVisible();
  const events = (await callsOf(page, undefined, 'trackEvent')).map(call => call[4]);
  expect(events).toEqual(['Success', 'Success', 'Failure', 'Callback', 'Success']);
});
