import { expect, type Page, test } from '@playwright/test';
import {
  answerAlert,
  answerNext,
  deedsOf,
  expectEnded,
  openRoute,
  pressBack,
  requestsTo,
  startProgram,
} from './phone';
import {
  button,
  choose,
  chooseAccount,
  enterClassicPassword,
  enterPassword,
  fill,
  payFromAccount,
  pick,
  press,
} from './rentRoad';

const paid = 'The payment may have gone through.';
const planned = 'The payments may have been scheduled.';
const asked = 'The request may have been sent.';
const lateNews = /^Your last payment\s*₹30000.50 on 05 Mar: Payment Processed successfully/;
const again: Record<string, string> = {
  [paid]: 'Pay again',
  [planned]: 'Schedule again',
  [asked]: 'Collect again',
};

const at = '2025-03-05T10:05:00+05:30';

async function openNewLandlord(page: Page) {
  await button(page, 'Pay Now, Lakeview 4').waitFor();
  const dashboard = (await requestsTo(page, 'getDashBoardData1')).at(-1);
  const [properties] = Object.values(JSON.parse(dashboard?.reply ?? '{}').body.properties);
  const rent = { properties, collectionDate: '2025-03-05', screen: 'AddTenantRevamp' };
  await openRoute(page, 'RentCollect', rent);
}

async function openClassicHome(page: Page) {
  await page.getByText('Welcome Back!').waitFor();
  await openRoute(page, 'NewDashboard');
  await page.getByRole('heading', { name: 'DashBoard' }).waitFor();
}

interface Way {
  customer: string;
  from?: 'KALVO';
  /** The operation in which the bank does it. */
  operation: string;
  /** From home to the press that counts. */
  go: (page: Page) => Promise<void>;
  /** What the customer reads when its answer gets lost. */
  doubt: string;
}

const ways: Record<string, Way> = {
  'rent from an account': {
    customer: 'tenant',
    operation: 'impsTransfer',
    doubt: paid,
    go: payFromAccount,
  },
  'rent from a business account': {
    customer: 'tenant',
    from: 'KALVO',
    operation: 'makeBrinvoTransfer',
    doubt: paid,
    async go(page) {
      await payFromAccount(page);
      await enterPassword(page);
    },
  },
  'rent by UPI': {
    customer: 'tenant',
    operation: 'qorviPayRequest',
    doubt: paid,
    async go(page) {
      await press(page, 'Pay Now, Lakeview 4');
      await pick(page, 'VPA ID');
      // He has another address each time, and is the same landlord.
      await fill(page, { 'Landlord VPA ID': `suresh.${Date.now()}@okpay` });
      await press(page, 'Pay Rent');
      await press(page, 'Yes');
    },
  },
  'the first rent to a landlord by UPI': {
    customer: 'tenant',
    operation: 'qorviPayRequest',
    doubt: paid,
    async go(page) {
      await openNewLandlord(page);
      await pick(page, 'VPA ID');
      await press(page, 'Pay Rent');
      await press(page, 'Confirm Payment');
    },
  },
  'money to a UPI address': {
    customer: 'tenant',
    operation: 'qorviPayRequest',
    doubt: paid,
    async go(page) {
      await page.getByRole('button', { name: /^Pay to/ }).click();
      await fill(page, { To: 'suresh.k@okpay', Amount: '1250' });
      await press(page, 'Send');
      await press(page, 'Yes');
    },
  },
  'money to an account that is typed in': {
    customer: 'tenant',
    from: 'KALVO',
    operation: 'quickPay',
    doubt: paid,
    async go(page) {
      await page.getByRole('button', { name: /^Pay with landlord details/ }).click();
      await page.getByRole('combobox', { name: 'Please Select Account Number' }).click();
      await pick(page, '50200087654321');
      await fill(page, {
        'Payee Name': 'Meera Pillai',
        'Account No.': '778812340099',
        'Re-Enter Account No.': '778812340099',
        Amount: '18500',
      });
      await page.getByRole('combobox', { name: 'Enter Account Type' }).click();
      await pick(page, 'Savings Account');
      await press(page, 'Pay Rent');
      await press(page, 'Confirm Payment');
      await enterPassword(page);
    },
  },
  'rent on the classic form': {
    customer: 'tenant',
    operation: 'impsTransfer',
    doubt: paid,
    async go(page) {
      await openClassicHome(page);
      await press(page, 'Pay Rent');
      await press(page, 'Pay with Account');
      await press(page, 'PROCEED');
    },
  },
  'rent on the classic form, from a business account': {
    customer: 'tenant',
    from: 'KALVO',
    operation: 'makeBrinvoTransfer',
    doubt: paid,
    async go(page) {
      await openClassicHome(page);
      await press(page, 'Pay Rent');
      await press(page, 'Pay with Account');
      await choose(page, 'From Account Number', '50100012345678');
      await press(page, 'PROCEED');
      await expect(page.getByText('FT(Fund Transfer), IMPS')).toBeVisible();
      await press(page, 'PROCEED');
      await enterClassicPassword(page);
    },
  },
  'rent by UPI on the classic form': {
    customer: 'tenant',
    from: 'KALVO',
    operation: 'upiPayment',
    doubt: paid,
    async go(page) {
      await openClassicHome(page);
      await press(page, 'Pay Rent');
      await press(page, 'Pay with upi');
      await press(page, 'PROCEED');
    },
  },
  'a series of payments': {
    customer: 'tenant',
    operation: 'neftTransfer',
    doubt: planned,
    async go(page) {
      await openClassicHome(page);
      await openRoute(page, 'SchedulePayRent', { schedule: 'S' });
      await choose(page, 'Payment Frequency', 'Quarterly');
      await fill(page, { Installments: '2' });
      await press(page, 'Schedule Payment');
    },
  },
  'a request for rent by UPI': {
    customer: 'both',
    operation: 'qorviCollectRequest',
    doubt: asked,
    async go(page) {
      await press(page, 'Collect Now, Corner Shop');
      await press(page, 'Collect Rent');
    },
  },
  'a request for money by UPI': {
    customer: 'both',
    operation: 'qorviCollectRequest',
    doubt: asked,
    async go(page) {
      await press(page, 'Collect by UPI');
      await fill(page, { 'Collect From': 'farhan.q@okpay', Amount: '42000' });
      await press(page, 'Proceed');
      await press(page, 'Submit');
    },
  },
  'a classic request for rent by UPI': {
    customer: 'both',
    from: 'KALVO',
    operation: 'collectrequest',
    doubt: asked,
    async go(page) {
      await openClassicHome(page);
      await openRoute(page, 'CollectRent', { upiList: { vpas: ['kavya.nair@qorvi'] } });
      await press(page, 'PROCEED TO COLLECT');
    },
  },
  'a request for rent by card': {
    customer: 'owner',
    operation: 'paymentInitiation',
    doubt: asked,
    async go(page) {
      await openClassicHome(page);
      await openRoute(page, 'CollectRentCC');
      await choose(page, 'Property Name', 'Palm Grove 14');
      await press(page, 'PROCEED TO COLLECT');
      await press(page, 'Continue');
    },
  },
};

for (const [what, { customer, from = 'Harlune', operation, go, doubt }] of Object.entries(ways)) {
  test(`${what}: the bank has it once, until the customer wants it again`, async ({ page }) => {
    const deeds = () => deedsOf(page, /debited|planned|asked for/);
    await startProgram(page, { customer, from, at });
    await answerNext(page, operation, { connection: 'gateway' });
    await go(page);
    await answerAlert(page, doubt, 'OK');
    // He is home, and no form lies below.
    await page.clock.runFor(300);
    await pressBack(page);
    await expectEnded(page);

    await page.evaluate(() => window.simulator.restart());
    const recorded = await requestsTo(page, 'addPayment');
    const going = go(page);
    await expect(page.getByRole('alertdialog')).toContainText(doubt);
    expect(await deeds()).toHaveLength(1);
    expect(await requestsTo(page, 'addPayment')).toHaveLength(recorded.length);
    // This time the bank's server breaks after its work.
    await answerNext(page, operation, { connection: 'broken' });
    await answerAlert(page, doubt, again[doubt] ?? '');
    await going;
    await answerAlert(page, doubt, 'OK');
    expect(await deeds()).toHaveLength(2);
  });
}

interface Addition extends Omit<Way, 'doubt'> {
  /** What the customer reads once the bank has it. */
  done: string;
}

/** The bank can be asked what it has of these. */
const additions: Record<string, Addition> = {
  'a property': {
    customer: 'tenant',
    operation: 'addProperty',
    done: 'Landlord Name',
    async go(page) {
      await press(page, 'Add Property');
      await fill(page, {
        'Property Name': 'ABC Heights',
        Address: '12 MG Road',
        'PIN Code': '560001',
        'Rent Amount': '10000',
      });
      for (const day of [/^Due date/, /^Agreement End Date/]) {
        await page.getByRole('button', { name: day }).click();
        await press(page, 'Apply');
      }
      await press(page, 'Add Rental Details');
    },
  },
  'a tenant': {
    customer: 'owner',
    operation: 'addTenant',
    done: 'DashBoard',
    async go(page) {
      await openClassicHome(page);
      await openRoute(page, 'FormTenant');
      await fill(page, {
        'Tenant Name': 'Ravi Kumar',
        'Mobile Number': '9812345670',
        PAN: 'ABCPK1234Z',
        VPA: 'ravi.k@okpay',
      });
      await choose(page, 'Property Name', 'Sea Breeze 3A');
      await press(page, 'SAVE');
    },
  },
  'an enrolment': {
    customer: 'both',
    operation: 'sorvexMerchantRegistration',
    done: 'You are successfully enrolled',
    async go(page) {
      await openClassicHome(page);
      await openRoute(page, 'MerchantRegistration');
      await press(page, 'Continue to enroll');
    },
  },
};

for (const [what, { customer, operation, go, done }] of Object.entries(additions)) {
  for (const connection of ['gateway', 'broken'] as const) {
    test(`${what}, ${connection}: the bank has it once, also when the customer closes the app`, async ({
      page,
    }) => {
      const deeds = () => deedsOf(page, /added|set|Enrolled/);
      await startProgram(page, { customer, at });
      await answerNext(page, operation, { connection });
      await go(page);
      await expect.poll(deeds).toHaveLength(1);
      await page.reload();
      await go(page);
      await expect(page.getByText(done).last()).toBeVisible();
      expect(await deeds()).toEqual([]);
    });
  }
}

/** As if the loader weren't drawn yet, which would take the second press. */
async function confirmAndLeave(page: Page) {
  await button(page, 'Confirm Payment').dispatchEvent('click');
  await button(page, 'Back').dispatchEvent('click');
}

test('who leaves in the moment of confirming hears of money that has moved, and no other moves', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await openNewLandlord(page);
  await pick(page, 'VPA ID');
  await press(page, 'Pay Rent');
  await answerNext(page, 'addPayment', { delay: 3000 });
  await confirmAndLeave(page);
  await expect(page.getByText('Loading')).toBeVisible();
  await page.clock.fastForward(3000);
  await expect(page.getByText('Loading')).toHaveCount(0);
  expect(await deedsOf(page, /debited/)).toEqual([]);

  await chooseAccount(page);
  await answerNext(page, 'impsTransfer', { delay: 3000 });
  await confirmAndLeave(page);
  await page.clock.fastForward(3000);
  await button(page, 'Set Reminder').waitFor();
  await page.clock.runFor(300);
  await pressBack(page);
  await expect(page.getByText('Rent Paid')).toBeVisible();
  await expect(button(page, 'Pay Rent')).toHaveCount(0);
});

test('a payment outlasts a new start of the same customer, and concerns nobody else', async ({
  page,
}) => {
  const alerts = page.getByRole('alertdialog');
  const pay = async () => {
    await answerNext(page, 'impsTransfer', { delay: 30_000 });
    await payFromAccount(page);
    await expect.poll(() => deedsOf(page, /debited/)).toHaveLength(1);
  };
  await startProgram(page, { customer: 'tenant', at });
  await pay();
  await page.evaluate(() => window.simulator.restart());
  await press(page, 'Pay Now, Lakeview 4');
  await chooseAccount(page);
  await answerAlert(page, paid, 'Cancel');
  await page.clock.fastForward(30_000);
  await answerAlert(page, 'Payment Processed successfully.', 'OK');
  await expect(page.getByText('Rent Paid')).toBeVisible();
  await expect(button(page, 'Confirm Payment')).toHaveCount(0);

  await startProgram(page, { customer: 'tenant', at });
  await pay();
  await page.evaluate(() => window.simulator.restart({ customer: 'owner' }));
  await button(page, 'Collect Now, Palm Grove 14').waitFor();
  await page.clock.runFor(31_000);
  await expect(alerts).toHaveCount(0);
  expect(await requestsTo(page, 'updatePayment')).toHaveLength(0);
});

test('what the bank has confirmed is told after 20 seconds, whatever it still has to do', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await answerNext(page, 'updatePayment', { connection: 'silent' });
  await payFromAccount(page);
  await expect.poll(() => requestsTo(page, 'updatePayment')).toHaveLength(1);
  await page.clock.fastForward(20_000);
  // What got stuck is tried once more when he comes home.
  await answerAlert(page, /^Success\s*Payment Processed successfully/, 'OK');
  await expect(page.getByText('Rent Paid')).toBeVisible();
});

test('who closes the app while he pays is asked before the next payment', async ({ page }) => {
  const debits = () => deedsOf(page, /debited/);
  await startProgram(page, { customer: 'tenant', at });
  await answerNext(page, 'impsTransfer', { connection: 'silent' });
  await payFromAccount(page);
  await expect.poll(debits).toHaveLength(1);

  // He chooses to pay again, and thinks better of it: at home, and by closing the app.
  await page.reload();
  for (const _ of ['home', 'closed']) {
    await press(page, 'Pay Now, Lakeview 4');
    await chooseAccount(page);
    await answerAlert(page, paid, 'Pay again');
    await button(page, 'Confirm Payment').waitFor();
    await page.clock.runFor(300);
    await pressBack(page);
    await button(page, 'Pay Rent').waitFor();
    await page.clock.runFor(300);
    await pressBack(page);
  }

  await page.reload();
  const going = payFromAccount(page);
  await expect(page.getByRole('alertdialog')).toContainText(paid);
  expect(await requestsTo(page, 'addPayment')).toHaveLength(0);
  await answerNext(page, 'updatePayment', { connection: 'silent' });
  await answerAlert(page, paid, 'Pay again');
  await going;
  await expect.poll(() => requestsTo(page, 'updatePayment')).toHaveLength(1);
  expect(await debits()).toHaveLength(1);
  const [update] = await requestsTo(page, 'updatePayment');

  // Of this one the record isn't complete yet.
  await page.reload();
  await expect(page.getByText('Rent Paid')).toBeVisible();
  expect((await requestsTo(page, 'updatePayment')).map(({ body }) => body)).toEqual([update?.body]);
});

test('who has gone on without an answer hears of it where he is, and home knows of it', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await answerNext(page, 'impsTransfer', { delay: 90_000 });
  await payFromAccount(page);
  await expect.poll(() => requestsTo(page, 'impsTransfer')).toHaveLength(1);
  await page.clock.fastForward(60_000);
  await answerAlert(page, paid, 'OK');
  await press(page, 'Pay Now, Lakeview 4');
  await button(page, 'Pay Rent').waitFor();
  await page.clock.fastForward(30_000);
  await answerAlert(page, lateNews, 'OK');
  await expect(button(page, 'Pay Rent')).toBeInViewport();
  await page.clock.runFor(300);
  await pressBack(page);
  await expect(page.getByText('Rent Paid')).toBeVisible();
  expect(await deedsOf(page, /debited/)).toHaveLength(1);
  expect(await requestsTo(page, 'updatePayment')).toHaveLength(1);
});

for (const from of ['Harlune', 'KALVO'] as const) {
  const needsPassword = from === 'KALVO';
  const operation = needsPassword ? 'makeBrinvoTransfer' : 'impsTransfer';
  test(`${from}: who is about to pay again is led home once the bank says that it is paid`, async ({
    page,
  }) => {
    await startProgram(page, { customer: 'tenant', from, at });
    await answerNext(page, operation, { delay: 90_000 });
    await payFromAccount(page);
    if (needsPassword) await enterPassword(page);
    await expect.poll(() => requestsTo(page, operation)).toHaveLength(1);
    await page.clock.fastForward(60_000);
    await answerAlert(page, paid, 'OK');

    await press(page, 'Pay Now, Lakeview 4');
    await chooseAccount(page);
    await answerAlert(page, paid, 'Pay again');
    await button(page, 'Confirm Payment').waitFor();
    if (needsPassword) {
      await press(page, 'Confirm Payment');
      await page.getByRole('dialog', { name: 'Verification' }).waitFor();
    }
    // He hears of it before its record is complete.
    await answerNext(page, 'updatePayment', { delay: 15_000 });
    await page.clock.fastForward(30_000);
    await answerAlert(page, lateNews, 'OK');
    await page.clock.fastForward(15_000);
    await expect(page.getByText('Rent Paid')).toBeVisible();
    await expect(button(page, 'Confirm Payment')).toHaveCount(0);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect(await deedsOf(page, /debited/)).toHaveLength(1);
  });
}

test('a silent bank keeps nobody waiting for longer than a minute', async ({ page }) => {
  await startProgram(page, { customer: 'tenant', at });
  await press(page, 'Pay Now, Lakeview 4');
  await pick(page, 'VPA ID');
  await press(page, 'Pay Rent');
  await answerNext(page, 'addPayment', { connection: 'silent' });
  await press(page, 'Yes');
  await expect.poll(() => requestsTo(page, 'addPayment')).toHaveLength(1);
  await page.clock.fastForward(60_000);
  await answerAlert(page, /^Failure\s*Something went wrong/, 'OK');

  await answerNext(page, 'qorviVpaList', { connection: 'silent' });
  await page.getByRole('button', { name: /^Pay to/ }).click();
  await press(page, 'Stop waiting');
  await expect(page.getByText('Loading')).toHaveCount(0);
  await answerNext(page, 'qorviVpaList', { connection: 'silent' });
  await page.getByRole('button', { name: /^Pay to/ }).click();
  await button(page, 'Stop waiting').waitFor();
  await page.clock.fastForward(60_000);
  await expect(page.getByText('Something went wrong.')).toBeVisible();
});

test('who is away too long, or has left, hears of no outcome any more', async ({ page }) => {
  const alerts = page.getByRole('alertdialog');
  const answered = async () =>
    (await requestsTo(page, 'impsTransfer')).filter(({ reply }) => reply).length;
  const refusal = { status: { code: '120', message: 'Refused' }, body: { message: 'No payee' } };
  await startProgram(page, { customer: 'tenant', at });
  await answerNext(page, 'impsTransfer', { body: refusal, delay: 500_000 });
  await payFromAccount(page);
  await expect.poll(() => requestsTo(page, 'impsTransfer')).toHaveLength(1);
  await page.clock.runFor(60_000);
  await expect(alerts).toContainText(paid);
  // On some phones the next alert takes the place of this one.
  await page.clock.runFor(361_000);
  await expect(alerts.last()).toHaveText(/Session Expired.*The payment may have gone through/s);
  await page.clock.runFor(80_000);
  await expect.poll(answered).toBe(1);
  await expect(alerts).toHaveCount(2);
  await answerAlert(page, 'Session Expired', 'OK');
  await expectEnded(page);

  // By now the bank has refused it: nobody asks him.
  await page.evaluate(() => window.simulator.restart());
  await answerNext(page, 'impsTransfer', { body: refusal, delay: 3000 });
  await payFromAccount(page);
  await expect.poll(() => requestsTo(page, 'impsTransfer')).toHaveLength(2);
  await page.evaluate(() => window.simulator.end());
  await page.clock.runFor(4000);
  await expect.poll(answered).toBe(2);
  await expect(alerts).toHaveCount(0);
});
