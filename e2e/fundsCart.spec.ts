import { expect, type Page, test } from '@playwright/test';
import { button, heading, passwordField, sentPassword, startFunds } from './fundsRoad';
import { answerNext, answerSealed, encryptedBody, pressBack, requestsTo, saidAloud } from './phone';

const startCart = (page: Page, customer: string, at = '2026-03-10T10:00:00+05:30') =>
  startFunds(page, customer, { target: 'Cart', at });

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });
const factor = (page: Page) => dialog(page, '2-Factor Authentication');
const ok = (page: Page, name: string) =>
  dialog(page, name).getByRole('button', { name: 'Ok' }).click();

/** From the cart to the numbers that the folios of its sales have. */
async function orderSales(page: Page) {
  await button(page, 'Place Order').click();
  await ok(page, 'Cut-Off Alert');
  await factor(page).getByRole('button', { name: 'Ok' }).click();
}

async function confirm(page: Page, password: string) {
  await passwordField(page).fill(password);
  await button(page, 'Submit').click();
}

test('purchases are ordered first; the sale stays in the cart for an order of its own', async ({
  page,
}) => {
  await startCart(page, 'mixedCart');
  await expect(button(page, 'Place Order')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, 'Place Order').click();
  await expect(dialog(page, 'Alert')).toContainText(
    'The Buy transaction/s will be processed first',
  );
  await ok(page, 'Alert');
  await expect(dialog(page, 'Cut-Off Alert')).toContainText('execute 3 transactions.');
  await ok(page, 'Cut-Off Alert');
  await button(page, 'Save').click();
  await confirm(page, await sentPassword(page));
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  await pressBack(page);
  await button(page, 'Go To Dashboard').click();
  await expect(page.getByLabel('Lines in the cart')).toHaveText('1');

  await button(page, 'Cart').click();
  await page.getByRole('checkbox').click();
  // A sale takes none along.
  await expect(button(page, 'Nominee Details')).toHaveCount(0);
  await orderSales(page);
  await passwordField(page).fill(await sentPassword(page));
  await button(page, 'Submit').dblclick();
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  const { CartDetails } = await encryptedBody(page, 'CartDetails');
  expect(CartDetails).toMatchObject([
    { AddtoCart: 0, TransactionType: 4, AmountOrUnit: 'U', BankAccountNumber: '' },
  ]);
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(2);

  // What was ordered isn't offered again when the cart can't be loaded anew.
  for (const _ of ['leaving', 'coming back']) {
    await answerNext(page, '/getInvestment', { connection: 'unsent' });
  }
  await button(page, 'Go To Dashboard').click();
  await button(page, 'Cart').click();
  await ok(page, 'Alert');
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(button(page, 'Place Order')).toHaveCount(0);
  await button(page, 'Retry').click();
  await expect(page.getByText('YOUR CART SEEMS EMPTY')).toBeVisible();

  // A bank may say that with a code.
  const refusal = { ErrorCode: '404', ErrorDescription: 'No records found' };
  await answerSealed(page, '/getInvestment', refusal);
  await button(page, 'Back').click();
  await button(page, 'Cart').click();
  await expect(dialog(page, 'Alert')).toContainText('No records found');
  await ok(page, 'Alert');
  await expect(button(page, 'Add Transaction')).toBeVisible();
});

test('what has left the cart on another phone isn’t ordered', async ({ page }) => {
  await startCart(page, 'mixedCart');
  await page.getByRole('checkbox').click();
  await button(page, 'Place Order').click();
  await ok(page, 'Alert');
  await ok(page, 'Cut-Off Alert');
  await answerNext(page, '/getInvestment', { connection: 'unsent' });
  await button(page, 'Save').click();
  await expect(dialog(page, 'Alert')).toContainText('Your cart could not be loaded');
  await ok(page, 'Alert');
  await answerSealed(page, '/getInvestment', { ErrorCode: '', Data: [] });
  await button(page, 'Save').click();
  await expect(dialog(page, 'Alert')).toContainText('Your cart has changed');
  await ok(page, 'Alert');
  await expect(page.getByText('YOUR CART SEEMS EMPTY')).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toEqual([]);
});

for (const { customer, text } of [
  { customer: 'salesApart', text: /mobile number mis-match.*XXXXXX2345.*XXXXXX0000/ },
  { customer: 'salesWithoutMobile', text: /is invalid.*mobile number is not updated/ },
]) {
  test(`a password can't go to the folios of "${customer}", and nothing is ordered`, async ({
    page,
  }) => {
    await startCart(page, customer);
    await page.getByRole('checkbox').click();
    await orderSales(page);
    await expect(factor(page)).toContainText(text);
    await factor(page).getByRole('button', { name: 'Ok' }).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect(await requestsTo(page, '/eotp')).toEqual([]);
    expect(await requestsTo(page, '/saveOrderApi')).toEqual([]);
  });
}

test('only the latest password orders, also when the answer to its request got lost', async ({
  page,
}) => {
  await startCart(page, 'sales');
  await page.getByRole('checkbox').click();
  await orderSales(page);
  const old = await sentPassword(page);
  await confirm(page, '123456');
  const isWrong = 'OTP does not match, please input correct details';
  await expect(factor(page)).toContainText(isWrong);
  await expect.poll(() => saidAloud(page)).toEqual([isWrong]);
  await confirm(page, '123456');
  // Also the second time, where nothing else on the sheet changes.
  await expect.poll(() => saidAloud(page)).toEqual([isWrong, isWrong]);
  await page.clock.fastForward(200_000);
  await confirm(page, old);
  await expect(factor(page)).toContainText('Something went wrong');
  await button(page, 'Cancel').click();

  await answerNext(page, '/eotp', { connection: 'broken' });
  await orderSales(page);
  const latest = await sentPassword(page);
  await confirm(page, old);
  await expect(factor(page)).toContainText('OTP does not match');
  await answerNext(page, '/saveOrderApi', { connection: 'gateway' });
  await confirm(page, latest);
  await expect(dialog(page, 'Alert')).toContainText('check your order history');
  await ok(page, 'Alert');
  await expect(page.getByText('YOUR CART SEEMS EMPTY')).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);

  // Whether it still waits there, only the bank knows: its refusal doesn't say "empty".
  const refusal = { ErrorCode: '12', ErrorDescription: 'Closed until 6 am' };
  await answerSealed(page, '/getInvestment', refusal);
  await button(page, 'Cart').click();
  await ok(page, 'Alert');
  await expect(dialog(page, 'Alert')).toHaveCount(0);
  await expect(page.getByText(refusal.ErrorDescription)).toBeVisible();
  await button(page, 'Retry').click();
  await expect(page.getByText('YOUR CART SEEMS EMPTY')).toBeVisible();
});

test('each line of an order shows its own result, in whatever order the answers come', async ({
  page,
}) => {
  await startCart(page, 'sales');
  await page.getByRole('checkbox').click();
  await orderSales(page);
  const password = await sentPassword(page);
  const placed = { Description: 'Success', OrderNo: '88001' };
  await answerSealed(page, '/saveOrderApi', {
    ErrorCode: '',
    Data: [
      { CartReferenceNumber: '700503', ...placed },
      { CartReferenceNumber: '700502', Description: 'The folio is locked' },
      { CartReferenceNumber: '700501', ...placed },
    ],
  });
  await confirm(page, password);
  await expect(heading(page, 'Transaction Failed')).toBeVisible();
  const outcomes = page.getByRole('img', { name: /placed$/ });
  await expect(outcomes).toHaveCount(3);
  await expect(outcomes.nth(0)).toHaveAccessibleName(/: placed/);
  await expect(outcomes.nth(1)).toHaveAccessibleName(/: not placed/);
  await expect(outcomes.nth(2)).toHaveAccessibleName(/: placed/);
});

test('a plan can start today until the orders of the day go out; then it gets a later day, or leaves the cart', async ({
  page,
}) => {
  await startCart(page, 'fullCart', '2026-03-05T13:43:00+05:30');
  const calendar = dialog(page, 'Choose a date');
  const dayButton = (name: string) => calendar.getByRole('button', { name, exact: true });
  const start = (fund: string) => button(page, `Change the start date of ${fund}`);
  async function changeStart(fund: string, day: string, other: string) {
    await start(fund).click();
    await expect(dayButton(other)).toBeDisabled();
    await dayButton(day).click();
    await calendar.getByRole('button', { name: 'OK' }).click();
    await expect(start(fund)).toContainText(`${day.slice(0, 2).trim().padStart(2, '0')}-Mar`);
  }
  async function placeOrder() {
    await button(page, 'Place Order').click();
    await expect(dialog(page, 'Alert')).toContainText('Buy & Sell/Switch transactions together');
    await ok(page, 'Alert');
  }
  const sip = 'Aldermere Bluechip Fund - Growth';
  const fip = 'Brightwell Bluechip Fund - Growth';
  await changeStart(sip, '5 March 2026', '6 March 2026');
  await changeStart(fip, '5 March 2026', '4 March 2026');
  await page.getByRole('checkbox').first().click();
  await placeOrder();
  await expect(dialog(page, 'Cut-Off Alert')).toContainText('execute 9 transactions.');
  await button(page, 'Cancel').click();

  await page.clock.fastForward('03:00');
  await placeOrder();
  await expect(dialog(page, 'Alert')).toContainText('has an older SIP start date');
  await ok(page, 'Alert');
  await changeStart(fip, '31 March 2026', '5 March 2026');
  await button(page, `Delete ${sip}`).click();
  // The answer is lost, but the cart shows that the line has gone.
  await answerNext(page, '/saveInvestment', { connection: 'lost' });
  await ok(page, 'Delete Confirmation');
  await expect(button(page, `Delete ${sip}`)).toHaveCount(0);
  await placeOrder();
  await expect(dialog(page, 'Cut-Off Alert')).toContainText('execute 8 transactions.');
  await button(page, 'Cancel').click();

  await page.getByRole('link', { name: 'Qorvi Balanced Advantage Fund - Growth' }).click();
  await expect(heading(page, 'Fund Fact Sheet')).toBeVisible();
  expect(await encryptedBody(page, 'SchemeCode')).toMatchObject({ SchemeCode: 'QRV108' });
});
