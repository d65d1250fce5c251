import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, deedsOf, openRoute, requestsTo, startProgram } from './phone';
import {
  button,
  choose,
  chooseAccount,
  enterPassword,
  fill,
  payFromAccount,
  pick,
  press,
} from './rentRoad';

const at = '2025-03-05T10:05:00+05:30';

type Rent = 'due' | 'paid';

interface Way {
  customer?: 'subtenant';
  from?: 'KALVO';
  pay: (page: Page) => Promise<void>;
  /** What his pages say of the rent once he has read that it is paid. */
  rent: Rent;
}

const flats = { tenant: 'Lakeview 4', subtenant: 'Hillside 7' };

/** Up to the press that pays, on the older form. */
async function fillClassicForm(page: Page, customer: keyof typeof flats) {
  await openRoute(page, 'NewDashboard');
  await press(page, 'Pay Rent');
  if (customer === 'tenant') return;
  await choose(page, 'Property Name', flats[customer]);
  await choose(page, 'Deposit To', /Sunita/);
}

async function chooseLandlord(page: Page, name: string) {
  await page.getByRole('combobox', { name: 'Please Select Your Landlord' }).click();
  await pick(page, name);
}

async function payByCard(page: Page) {
  await fillClassicForm(page, 'subtenant');
  await press(page, 'Pay with Credit Card');
  await press(page, 'Continue');
  await page.route('**/rentapp/success*', async route => {
    // The connection is slow.
    await page.clock.runFor(1000);
    await route.continue();
  });
  // An iPhone also tells of the address that leads on to the result.
  const pay = page.frameLocator('iframe').getByText('Pay', { exact: true });
  await pay.evaluate(({ href }: HTMLAnchorElement) => {
    location.assign(href.replace(/success.*/, 'callBack'));
    location.assign(href);
  });
  await expect(page.locator('iframe')).toHaveCount(0);
}

/** From now on the bank shows his rent as it is now, whatever he pays. */
async function showLate(page: Page) {
  const dashboard = (await requestsTo(page, 'getDashBoardData1')).at(-1);
  for (let asked = 0; asked < 9; asked += 1) {
    await answerNext(page, 'getDashBoardData1', { body: dashboard?.reply });
  }
}

const ways: Record<string, Way> = {
  'from an account': {
    rent: 'paid',
    async pay(page) {
      await payFromAccount(page);
      await page.getByText('Success!').waitFor();
    },
  },
  'from an account, while the bank takes its time to show it': {
    rent: 'due',
    async pay(page) {
      await showLate(page);
      await payFromAccount(page);
      await page.getByText('Success!').waitFor();
    },
  },
  'by UPI': {
    rent: 'paid',
    async pay(page) {
      await press(page, 'Pay Now, Lakeview 4');
      await pick(page, 'VPA ID');
      await press(page, 'Pay Rent');
      await press(page, 'Yes');
      await page.getByText('Success!').waitFor();
    },
  },
  'to the UPI address of the landlord': {
    rent: 'due',
    async pay(page) {
      await page.getByRole('button', { name: /^Pay to a UPI ID/ }).click();
      await fill(page, { To: 'Suresh.K@okpay', Amount: '30000' });
      await press(page, 'Send');
      await press(page, 'Yes');
      await page.getByText('Success!').waitFor();
    },
  },
  'to the account of the landlord': {
    from: 'KALVO',
    rent: 'due',
    async pay(page) {
      await page.getByRole('button', { name: /^Pay with landlord details/ }).click();
      await page.getByRole('combobox', { name: 'Please Select Account Number' }).click();
      await pick(page, '50200087654321');
      await fill(page, {
        'Payee Name': 'Suresh',
        'Account No.': '309811227744',
        'Re-Enter Account No.': '309811227744',
        Amount: '30000',
      });
      await page.getByRole('combobox', { name: 'Enter Account Type' }).click();
      await pick(page, 'Savings Account');
      await press(page, 'Pay Rent');
      await press(page, 'Confirm Payment');
      await enterPassword(page);
      await page.getByText('Your Transaction is successfully completed.').waitFor();
    },
  },
  'to the second of two landlords': {
    customer: 'subtenant',
    rent: 'paid',
    async pay(page) {
      await press(page, 'Pay Now, Hillside 7');
      await chooseLandlord(page, 'Sunita Rao');
      await chooseAccount(page);
      await press(page, 'Confirm Payment');
      await page.getByText('Success!').waitFor();
    },
  },
  'on the older form': {
    customer: 'subtenant',
    rent: 'paid',
    async pay(page) {
      await fillClassicForm(page, 'subtenant');
      await press(page, 'Pay with Account');
      await press(page, 'PROCEED');
      await answerAlert(page, 'Payment Processed successfully', 'OK');
    },
  },
  'by card': { customer: 'subtenant', rent: 'paid', pay: payByCard },
  'by card, while the bank takes its time to show it': {
    customer: 'subtenant',
    rent: 'due',
    async pay(page) {
      await showLate(page);
      await payByCard(page);
    },
  },
};

const pages = {
  due: { home: 'Pay Now', count: '1', list: 'Pay Now', flat: 'Pay Now' },
  paid: {
    home: 'Set Reminder',
    count: '0',
    list: 'Set Reminder',
    flat: 'You have no upcoming payments.',
  },
};

/** What his pages say of the rent of a flat. */
async function seen(page: Page, flat: string) {
  const next = page.getByRole('button', { name: new RegExp(`, ${flat}$`) }).last();
  await openRoute(page, 'userDashboard');
  const home = await next.textContent();
  await openRoute(page, 'PropertyTnt');
  const count = (
    await page
      .getByText(/Payments are Due/)
      .last()
      .textContent()
  )?.split('/')[0];
  const list = await next.textContent();
  await press(page, flat);
  const rent = button(page, 'Pay Now').or(page.getByText('You have no upcoming payments.'));
  const onItsPage = await rent.last().textContent();
  await openRoute(page, 'userDashboard');
  return { home, count, list, flat: onItsPage };
}

for (const [how, { customer = 'tenant', from = 'Harlune', pay, rent }] of Object.entries(ways)) {
  test(`a rent paid ${how} is ${rent} on every page, and nobody pays it again unasked`, async ({
    page,
  }) => {
    const flat = flats[customer];
    const debits = () => deedsOf(page, /debited/);
    await startProgram(page, { customer, from, at });
    await button(page, `Pay Now, ${flat}`).waitFor();
    expect(await seen(page, flat)).toEqual(pages.due);
    await pay(page);
    const paid = await debits();
    expect(await seen(page, flat)).toEqual(pages[rent]);

    // He follows what he reads; where it says nothing of a rent, the older form still offers to pay it.
    if (rent === 'due') {
      await press(page, `Pay Now, ${flat}`);
      // The other one hasn't got anything, but they share the rent.
      if (customer === 'subtenant') await chooseLandlord(page, 'Anita Rao');
      await chooseAccount(page);
      await answerAlert(page, /^Your last payment\s*₹.*: It has gone through/, 'Cancel');
    }
    await fillClassicForm(page, customer);
    await press(page, 'Pay with Account');
    const question = rent === 'due' ? 'It has gone through.' : `The rent of ${flat} is paid.`;
    await answerAlert(page, question, 'Cancel');
    expect(await debits()).toEqual(paid);
  });
}

test('who pays to a UPI address and closes the app is asked once before he pays the rent', async ({
  page,
}) => {
  const debits = () => deedsOf(page, /debited/);
  await startProgram(page, { customer: 'tenant', at });
  await ways['to the UPI address of the landlord']?.pay(page);
  await page.reload();
  await press(page, 'Pay Now, Lakeview 4');
  await chooseAccount(page);
  await answerAlert(page, 'It has gone through.', 'Pay again');
  await press(page, 'Confirm Payment');
  await page.getByText('Success!').waitFor();
  expect(await debits()).toHaveLength(1);
  expect(await seen(page, flats.tenant)).toEqual(pages.paid);
});
