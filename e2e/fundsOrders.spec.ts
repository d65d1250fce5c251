import { expect, type Locator, type Page, test } from '@playwright/test';
import { button, heading, inDialog, passwordField, sentPassword, startFunds } from './fundsRoad';
import { answerNext, answerSealed, deedsOf, openRoute, pressBack, requestsTo } from './phone';

/** Something that mutual funds do at the bank, from their home to the button of the last press. */
type Deed = (page: Page) => Promise<Locator>;

const FUND = 'Qorvi Bluechip Fund - Growth';
const OTHER_FUND = 'Qorvi Corporate Bond Fund - Growth';
const FOLIO = '91003401/28';
const OTHER_FOLIO = '91003402/11';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const tick = (page: Page, name: string) =>
  page.getByRole('checkbox', { name, exact: true }).click();

async function choose(page: Page, list: string, option: string) {
  await page.getByRole('combobox', { name: list }).click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

async function chooseStart(page: Page) {
  await button(page, 'Choose Start Date').click();
  await inDialog(page, 'Choose a date', '15 March 2026').click();
  await inDialog(page, 'Choose a date', 'OK').click();
}

async function withPassword(page: Page) {
  await passwordField(page).fill(await sentPassword(page));
  return button(page, 'Submit');
}

async function openActions(page: Page) {
  await openTab(page, 'My MF');
  await button(page, `Actions for ${FUND}`).click();
}

/** From the holdings to a way out of the first. */
async function openMore(page: Page, way: string) {
  await openActions(page);
  await page.getByRole('menuitem', { name: 'More', exact: true }).click();
  await button(page, way).click();
}

async function sell(page: Page, press: string, question: string) {
  await button(page, press).click();
  await inDialog(page, question, 'Confirm').click();
  await inDialog(page, 'Capital Gain/Loss', 'Confirm').click();
  await inDialog(page, 'Cut-Off Alert', 'Ok').click();
  await inDialog(page, '2-Factor Authentication', 'Ok').click();
  return withPassword(page);
}

/** Up to the first question: what goes into a folio needs no checkout. */
async function investMore(page: Page) {
  await openActions(page);
  await page.getByRole('menuitem', { name: 'Invest More via Lumpsum' }).click();
  await choose(page, 'Folio Number', FOLIO);
  await button(page, 'Buy Now').click();
}

async function checkOut(page: Page) {
  await inDialog(page, 'Cut-Off Alert', 'Ok').click();
  await button(page, 'Save').click();
  return withPassword(page);
}

const purchases: Record<string, Deed> = {
  async ofFundAtHome(page) {
    await button(page, 'Buy Now').last().click();
    await page.getByRole('dialog').getByRole('button', { name: 'Buy Now' }).click();
    return checkOut(page);
  },
  async intoFolio(page) {
    await investMore(page);
    return inDialog(page, 'Cut-Off Alert', 'Ok');
  },
  async ofNewOffer(page) {
    await button(page, 'Menu').click();
    await button(page, 'New Fund Offer (NFO)').click();
    await button(page, 'Buy Brightwell Green Energy Fund - Growth').click();
    await button(page, 'Buy Now').click();
    return checkOut(page);
  },
  async ofPlanWithIncome(page) {
    await openRoute(page, 'MarivelSipInvestment');
    await button(page, 'INVEST NOW').click();
    await page.getByRole('checkbox').click();
    await button(page, 'CONFIRM INVESTMENT').click();
    return checkOut(page);
  },
  async ofAdvice(page) {
    await openTab(page, 'My MF');
    await button(page, /Your Portfolio Needs Attention/).click();
    await button(page, 'Execute').click();
    await inDialog(page, 'Alert', 'Ok').click();
    return inDialog(page, 'Cut-Off Alert', 'Ok');
  },
};

const sales: Record<string, Deed> = {
  async byPlan(page) {
    await openMore(page, 'SWP');
    await tick(page, `Folio ${FOLIO}`);
    await chooseStart(page);
    return sell(page, 'Sell Now', 'SWP Confirmation');
  },
  async byTransferPlan(page) {
    await openMore(page, 'STP');
    await choose(page, 'Select fund you want to transfer to', OTHER_FUND);
    await choose(page, 'Frequency', 'Monthly');
    await choose(page, 'Period', '12');
    await tick(page, `Folio ${FOLIO}`);
    await page.getByRole('textbox', { name: 'Amount' }).fill('1000');
    await chooseStart(page);
    return sell(page, 'Execute', 'STP Confirmation');
  },
  async bySwitch(page) {
    await openMore(page, 'Switch');
    await choose(page, 'Select fund you want to switch to', OTHER_FUND);
    await tick(page, `Folio ${OTHER_FOLIO}`);
    return sell(page, 'Switch Now', 'Switch Confirmation');
  },
  async atOnce(page) {
    await openActions(page);
    await page.getByRole('menuitem', { name: 'Sell' }).click();
    await tick(page, `Folio ${FOLIO}`);
    return sell(page, 'Sell Now', 'Sell Confirmation');
  },
};

const ordersOfCart: Record<string, Deed> = {
  async purchasesFirst(page) {
    await button(page, 'Cart').click();
    await page.getByRole('checkbox').click();
    await button(page, 'Place Order').click();
    await inDialog(page, 'Alert', 'Ok').click();
    return checkOut(page);
  },
  async thenSales(page) {
    await button(page, 'Cart').click();
    await page.getByRole('checkbox').click();
    await button(page, 'Place Order').click();
    await inDialog(page, 'Cut-Off Alert', 'Ok').click();
    await inDialog(page, '2-Factor Authentication', 'Ok').click();
    return withPassword(page);
  },
};

for (const { orders, customer, deeds } of [
  { orders: 'purchases', customer: 'wealth', deeds: purchases },
  { orders: 'sales', customer: 'wealth', deeds: sales },
  { orders: 'orders of the cart', customer: 'mixedCart', deeds: ordersOfCart },
]) {
  test(`${orders} whose answers were lost are placed once: no page stays that could do it again`, async ({
    page,
  }) => {
    await startFunds(page, customer, { at: '2026-03-10T10:00:00+05:30' });
    for (const [index, deed] of Object.values(deeds).entries()) {
      const lastPress = await deed(page);
      // A cart that got lost with the former order is asked for before this press.
      await expect(lastPress).toBeVisible();
      await answerNext(page, '/saveOrderApi', { connection: 'lost' });
      await answerNext(page, '/getInvestment', { connection: 'unsent' });
      await lastPress.click();
      await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText('order history');
      await inDialog(page, 'Alert', 'Ok').click();
      await expect(heading(page, 'Mutual Funds')).toBeVisible();
      await expect(page.getByLabel('Lines in the cart')).toHaveCount(0);
      await pressBack(page);
      await inDialog(page, 'Exit', 'No').click();
      expect(await deedsOf(page, /order lines placed/)).toHaveLength(index + 1);
      if (deeds !== sales) continue;
      // Units that may have been sold aren't offered before the folios are known anew.
      await answerNext(page, '/portfoliofetch', { connection: 'unsent' });
      await openTab(page, 'My MF');
      await expect(button(page, `Actions for ${FUND}`)).toHaveCount(0);
      await button(page, 'Retry').click();
      await expect(button(page, `Actions for ${FUND}`)).toBeVisible();
    }
  });
}

async function orderMore(page: Page) {
  await investMore(page);
  await inDialog(page, 'Cut-Off Alert', 'Ok').click();
}

test('an order that the bank was still at work on at a new start is told once before the next one', async ({
  page,
}) => {
  await startFunds(page, 'wealth', { at: '2026-03-10T10:00:00+05:30' });
  await answerNext(page, '/saveOrderApi', { delay: 20_000 });
  await orderMore(page);
  await expect.poll(() => deedsOf(page, /order lines placed/)).toHaveLength(1);
  await page.evaluate(() => window.simulator.restart());
  // Its success is read by nobody.
  await page.clock.fastForward(20_000);

  await orderMore(page);
  await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText('may have been placed');
  await inDialog(page, 'Alert', 'Order History').click();
  await expect(page.getByText('10-03-2026')).toBeVisible();
  await button(page, 'Go to home').click();
  await orderMore(page);
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
});

test('an order that was on its way when the app was closed is told before the next one, a refused one is not', async ({
  page,
}) => {
  await startFunds(page, 'wealth', { at: '2026-03-10T10:00:00+05:30' });
  const placed = () => deedsOf(page, /order lines placed/);
  const alert = page.getByRole('dialog', { name: 'Alert' });
  await answerNext(page, '/saveOrderApi', { connection: 'silent' });
  await orderMore(page);
  await expect.poll(placed).toHaveLength(1);

  await page.reload();
  await orderMore(page);
  await expect(alert).toContainText('may have been placed');
  expect(await placed()).toEqual([]);

  // He chooses to go on with another order, and closes the app before it goes out.
  await page.reload();
  await button(page, 'Buy Now').last().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Buy Now' }).click();
  await inDialog(page, 'Cut-Off Alert', 'Ok').click();
  await button(page, 'Save').click();
  await inDialog(page, 'Alert', 'Proceed').click();
  await passwordField(page).waitFor();
  await page.reload();
  await orderMore(page);
  await expect(alert).toContainText('may have been placed');
  const refusal = { ErrorCode: '12', ErrorDescription: 'Closed until 6 am' };
  await answerSealed(page, '/saveOrderApi', refusal);
  await inDialog(page, 'Alert', 'Proceed').click();
  await expect(alert).toContainText('Closed until 6 am');
  await inDialog(page, 'Alert', 'Ok').click();
  await orderMore(page);
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  expect(await placed()).toHaveLength(1);
});

test('an order that the bank lists only later is found at the next visit, and its units are sold once', async ({
  page,
}) => {
  await startFunds(page, 'lateBooking', { at: '2026-03-10T10:00:00+05:30' });
  const openHistory = async () => {
    await button(page, 'Menu').click();
    await button(page, 'Order History').click();
  };
  await openHistory();
  await openTab(page, 'Failed');
  await button(page, 'Choose Time Period').click();
  await page.getByRole('radio', { name: 'Last 1 Month' }).click();
  await button(page, 'Request Report').click();
  await button(page, 'Go to home').click();

  const lastPress = await sales.atOnce?.(page);
  await answerNext(page, '/saveOrderApi', { connection: 'lost' });
  await lastPress?.click();
  await inDialog(page, 'Alert', 'Ok').click();
  await openHistory();
  await expect(page.getByText('Last 5 Transactions')).toHaveCount(3);
  const orders = page.getByText('Order Status: In Process');
  await expect(orders).toHaveCount(1);
  await expect(orders).toBeInViewport();
  await button(page, 'Go to home').click();
  await openTab(page, 'My MF');
  await expect(button(page, `Actions for ${FUND}`)).toBeVisible();

  // Now it does.
  await page.clock.fastForward('01:00');
  await openHistory();
  await expect(orders).toHaveCount(2);
  await button(page, 'Go to home').click();
  await openActions(page);
  await page.getByRole('menuitem', { name: 'Sell' }).click();
  await tick(page, `Folio ${FOLIO}`);
  await button(page, 'Sell Now').click();
  await inDialog(page, 'Sell Confirmation', 'Confirm').click();
  await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText('pending transactions');
});

test('a plan that starts today is not ordered any more once the orders of the day have gone out', async ({
  page,
}) => {
  await startFunds(page, 'wealth', { at: '2026-03-15T13:43:00+05:30' });
  await openMore(page, 'SWP');
  await tick(page, `Folio ${FOLIO}`);
  await chooseStart(page);
  await page.clock.fastForward('03:00');
  await button(page, 'Sell Now').click();
  await inDialog(page, 'SWP Confirmation', 'Confirm').click();
  await inDialog(page, 'Capital Gain/Loss', 'Confirm').click();
  await inDialog(page, 'Cut-Off Alert', 'Ok').click();
  await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText('has passed');
  await inDialog(page, 'Alert', 'Ok').click();
  await button(page, 'Choose Start Date').click();
  await expect(inDialog(page, 'Choose a date', '15 March 2026')).toBeDisabled();
  await expect(inDialog(page, 'Choose a date', 'OK')).toBeDisabled();
});

test('a sale that the cart may have is added once, though the next press comes without the cart', async ({
  page,
}) => {
  await startFunds(page, 'wealth', { at: '2026-03-10T10:00:00+05:30' });
  await openMore(page, 'SWP');
  await tick(page, `Folio ${FOLIO}`);
  await chooseStart(page);

  /** Presses, and reads what the program says. */
  async function add(text: string, agree = async () => {}) {
    await button(page, 'Add To Cart').click();
    await agree();
    await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText(text);
    await inDialog(page, 'Alert', 'Ok').click();
  }

  await answerNext(page, '/saveInvestment', { connection: 'gateway' });
  await add('look into it', async () => {
    await answerNext(page, '/getInvestment', { connection: 'unsent' });
    await inDialog(page, 'Capital Gain/Loss', 'Confirm').click();
  });
  await answerNext(page, '/getInvestment', { connection: 'unsent' });
  await add('Your cart could not be loaded');
  await add('You have a pending transaction');
  expect(await deedsOf(page, /^Added to the cart/)).toHaveLength(1);
});

test('a registration whose answer got lost is looked for before the next try', async ({ page }) => {
  await startFunds(page, 'severalUnready');
  const choose = (name = 'Asha Verma') => page.getByRole('radio', { name }).click();
  const alert = page.getByRole('dialog', { name: 'Alert' });
  await answerNext(page, '/clientCreation', { connection: 'lost' });
  await choose();
  await expect(alert).toContainText('may have worked');
  await inDialog(page, 'Alert', 'Ok').click();
  expect(await requestsTo(page, '/clientIdentification')).toHaveLength(1);

  // Meanwhile he looks at the questions for another one.
  await choose('Kiran Verma');
  await inDialog(page, 'Create a Risk Profile', 'Create Now').click();
  await expect(page.getByRole('heading', { name: /^These questions/ })).toBeVisible();
  await pressBack(page);
  await answerNext(page, '/clientIdentification', { connection: 'unsent' });
  await choose();
  await inDialog(page, 'Alert', 'Ok').click();
  await choose();
  await expect(page.getByRole('dialog', { name: 'Create a Risk Profile' })).toBeVisible();
  expect(await deedsOf(page, /^Client code/)).toHaveLength(1);
  expect(await requestsTo(page, '/clientCreation')).toHaveLength(1);
});

test('a risk profile whose answer got lost is read again: the customer learns which one holds', async ({
  page,
}) => {
  const alert = page.getByRole('dialog', { name: 'Alert' });
  await startFunds(page, 'noProfile');
  await button(page, 'Create Now').click();
  await answerNext(page, '/submitRequest', { connection: 'lost' });
  for (const answer of ['Less than 10 lakh', '10% to 25%', 'Hold', '0% to 20%', '46 to 54 Years']) {
    await button(page, answer).click();
  }
  await expect(alert).toContainText('Your risk profile is Balanced now.');
  await inDialog(page, 'Alert', 'Ok').click();

  async function choose(label: string) {
    await page.getByRole('radio', { name: label }).click();
    await button(page, 'Start Investing Now').click();
    await inDialog(page, 'Alert', 'Ok').click();
  }
  await answerNext(page, '/submitRequest', { connection: 'unsent' });
  await choose('Growth');
  await expect(alert).toContainText('Your risk profile is Balanced now.');
  await inDialog(page, 'Alert', 'Ok').click();
  await answerNext(page, '/submitRequest', { connection: 'lost' });
  await answerNext(page, '/fetchRequest', { connection: 'unsent' });
  await choose('Growth');
  await expect(alert).toContainText('could not find out');
  await inDialog(page, 'Alert', 'Ok').click();
  await button(page, 'Retry').click();
  await expect(heading(page, 'Growth')).toBeVisible();

  await page.evaluate(() => window.simulator.restart({ customer: 'wealth' }));
  await button(page, 'Menu').click();
  await button(page, 'My Risk Profile').click();
  await answerNext(page, '/saveRisk', { connection: 'gateway' });
  await choose('Aggressive');
  await expect(alert).toContainText('Your risk profile is Aggressive now.');
});

test('plans that may have stopped are listed anew before the next stop, wherever they are stopped', async ({
  page,
}) => {
  await startFunds(page, 'asha');
  const plans = page.getByRole('checkbox');

  /** Stops the first plan of the page that is open. The answer doesn't come, and the bank refuses the new list. */
  async function stopFirst(confirm: () => Promise<unknown>) {
    await plans.first().click();
    await button(page, 'Stop Selected Transaction').click();
    await answerNext(page, '/stopSelectedTransaction', { connection: 'lost' });
    await confirm();
    await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText('could not find out');
    const refusal = { ErrorCode: '404', ErrorDescription: 'No records found' };
    await answerSealed(page, '/fetchSystematicTransactions', refusal);
    await inDialog(page, 'Alert', 'Ok').click();
    // It may be how the bank says that none runs any more.
    await expect(page.getByText('No records found').first()).toBeVisible();
    await expect(plans).toHaveCount(0);
    await button(page, 'Retry').click();
  }

  await openActions(page);
  await page.getByRole('menuitem', { name: 'Stop Transactions' }).click();
  await stopFirst(() => inDialog(page, 'Stop Transaction', 'Confirm').click());
  await expect(page.getByText('You currently do not have any SIP transactions')).toBeVisible();
  await button(page, 'Back').click();

  await button(page, 'Menu').click();
  await button(page, 'Systematic Transactions').click();
  await expect(plans).toHaveCount(2);
  await stopFirst(async () => {
    await button(page, 'Yes').click();
    await page.getByRole('radio', { name: 'Too risky to continue' }).click();
    await button(page, 'Submit').click();
  });
  await expect(plans).toHaveCount(1);
  expect(await deedsOf(page, /^Plan stopped/)).toHaveLength(2);
});

test('whoever says no to any question has nothing sold, stopped, bought or deleted', async ({
  page,
}) => {
  type Question = [name: string, yes: string, no: string];

  /** Begins again and again, goes one question further each time, and says no to that. */
  async function refuseEach(begin: () => Promise<unknown>, questions: Question[]) {
    for (const [index, [name, , no]] of questions.entries()) {
      await begin();
      for (const [before, yes] of questions.slice(0, index)) {
        await inDialog(page, before, yes).click();
      }
      await inDialog(page, name, no).click();
      await expect(page.getByRole('dialog')).toHaveCount(0);
    }
  }

  await startFunds(page, 'folios', { at: '2026-03-10T10:00:00+05:30' });
  await openActions(page);
  await page.getByRole('menuitem', { name: 'Sell' }).click();
  await tick(page, 'Folio 9100341/11');
  await refuseEach(
    () => button(page, 'Sell Now').click(),
    [
      ['Marivel Sip Confirmation', 'Yes', 'No'],
      ['Sell Confirmation', 'Confirm', 'Cancel'],
      ['Capital Gain/Loss', 'Confirm', 'Cancel'],
      ['Cut-Off Alert', 'Ok', 'Cancel'],
      ['2-Factor Authentication', 'Ok', 'Cancel'],
    ],
  );
  await button(page, 'Back').click();

  await openActions(page);
  await page.getByRole('menuitem', { name: 'Stop Transactions' }).click();
  await page.getByRole('checkbox').click();
  const stop = () => button(page, 'Stop Selected Transaction').click();
  await refuseEach(stop, [['Stop Transaction', 'Confirm', 'Cancel']]);
  await button(page, 'Back').click();
  await button(page, 'Menu').click();
  await button(page, 'Systematic Transactions').click();
  await page.getByRole('checkbox').first().click();
  await refuseEach(stop, [
    ['Stop Transaction', 'Yes', 'No'],
    ['Reason for Cancellation', 'Submit', 'Cancel'],
  ]);

  const restart = (customer: string, target: string) =>
    page.evaluate(choice => window.simulator.restart(choice), { customer, target });
  await restart('wealthAccounts', '');
  await refuseEach(
    () => investMore(page),
    [
      ['Cut-Off Alert', 'Ok', 'Cancel'],
      ['Select Account Number', 'Proceed', 'Close'],
    ],
  );

  await restart('mixedCart', 'Cart');
  await button(page, `Delete ${FUND}`).first().click();
  await inDialog(page, 'Delete Confirmation', 'Cancel').click();
  await page.getByRole('checkbox').click();
  const placeOrder = async () => {
    await button(page, 'Place Order').click();
    await inDialog(page, 'Alert', 'Ok').click();
  };
  await refuseEach(placeOrder, [['Cut-Off Alert', 'Ok', 'Cancel']]);
  await placeOrder();
  await inDialog(page, 'Cut-Off Alert', 'Ok').click();
  const save = () => button(page, 'Save').click();
  await refuseEach(save, [['2-Factor Authentication', 'Submit', 'Cancel']]);

  for (const path of ['/saveOrderApi', '/stopSelectedTransaction', '/saveInvestment']) {
    expect(await requestsTo(page, path)).toEqual([]);
  }
});
