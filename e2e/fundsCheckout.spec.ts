import { expect, type Page, test } from '@playwright/test';
import {
  button,
  heading,
  inDialog,
  passwordField,
  pressOn,
  sentPassword,
  startFunds,
} from './fundsRoad';
import { answerNext, answerSealed, encryptedBody, openRoute, requestsTo } from './phone';

async function startCheckout(page: Page, customer: string, params = {}) {
  await startFunds(page, customer, { at: '2026-03-10T10:00:00+05:30' });
  await expect(page.getByLabel('Lines in the cart')).toBeVisible();
  await openRoute(page, 'FatcaNomination', params);
}

test('a purchase into a new folio is ordered once, with a password and enough money', async ({
  page,
}) => {
  await startCheckout(page, 'minor');
  const alert = page.getByRole('dialog', { name: 'Alert' });
  await answerSealed(page, '/balanceInquiry', { balance: '4999' });
  await button(page, 'Save').click();
  await expect(alert).toContainText('You do not have sufficient balance');
  await alert.getByRole('button', { name: 'Ok' }).click();

  await answerSealed(page, '/balanceInquiry', { balance: '5000' });
  await button(page, 'Save').dblclick();
  const code = await sentPassword(page);
  await passwordField(page).fill(code);
  await button(page, 'Submit').dblclick();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Neither pressing on nor going back keeps the customer from the result.
  await pressOn(button(page, 'Save'));
  await page.evaluate(() => setInterval(() => window.simulator.pressBack(), 5));
  await expect(button(page, 'Go To Dashboard')).toBeVisible();
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);
});

test('the order names the nominees that the customer sees, and all of them together inherit all', async ({
  page,
}) => {
  await startCheckout(page, 'joint');
  const reminder = page.getByRole('dialog', { name: 'Add Another Information' });
  await reminder.getByRole('button', { name: 'Close' }).click();
  const save = button(page, 'Save');
  await button(page, 'No').first().click();
  // Without its tick it counts for this visit only.
  await button(page, 'Back').click();
  await openRoute(page, 'FatcaNomination');
  await expect(page.getByText('60 %')).toBeVisible();
  await reminder.getByRole('button', { name: 'Close' }).click();
  await button(page, 'No').first().click();
  await expect(save).toBeDisabled();
  await page.getByRole('checkbox', { name: 'No nominee' }).click();
  await expect(save).toBeEnabled();

  await button(page, 'Yes').click();
  await expect(page.getByText('60 %')).toBeVisible();
  await reminder.getByRole('button', { name: 'Proceed' }).click();
  const form = page.getByRole('dialog', { name: 'Add A New Nominee' });
  const share = form.getByRole('textbox', { name: '% Share' });
  // The session doesn't end under a customer who takes his time, as long as he types.
  await form.getByRole('textbox', { name: 'Name' }).fill('Leela Verma');
  await page.clock.fastForward(200_000);
  await form.getByRole('textbox', { name: 'Address' }).fill('14 Lake View Road, Pune');
  await page.clock.fastForward(200_000);
  await share.fill('50');
  await expect(form).toContainText('Max share can be 40%');
  await expect(form.getByRole('button', { name: 'Save' })).toBeDisabled();
  await share.fill('40');
  await form.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('40 %')).toBeVisible();
  await expect(button(page, 'Add Nominee')).toHaveCount(0);

  await pressOn(save);
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);
  const { CartDetails } = await encryptedBody(page, 'CartDetails');
  expect(CartDetails).toMatchObject([
    {
      BankAccountNumber: '50100112345678',
      NomineeDetails: [
        { NomineeSrno: 1, NomineeName: 'Rohan Verma', NomineeShare: '60' },
        { NomineeSrno: 2, NomineeName: 'Leela Verma', NomineeShare: '40' },
      ],
    },
  ]);
});

test('sales that another page hands over need the password too; running SIPs stop after them', async ({
  page,
}) => {
  const sale = { TransactionType: 4, TxnAmountUnit: 900, FolioNo: '91003401/28' };
  await startCheckout(page, 'sales', {
    saveOrderData: [{ ...sale, CartReferenceNumber: 11, FundName: 'Sold Fund' }],
    stopSipData: [{ requestid: '770000', txntype: 'STOPSIP', scheme_name: 'Stopped Fund' }],
    showEmployeeId: true,
  });
  // Only purchases take along who inherits and who has helped.
  await expect(heading(page, 'FATCA Details')).toBeVisible();
  await expect(heading(page, 'Nominee Details')).toHaveCount(0);
  await expect(page.getByRole('textbox', { name: 'Employee Id' })).toHaveCount(0);
  await button(page, 'Save').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Ok' }).click();
  const code = await sentPassword(page);
  expect(await requestsTo(page, '/saveOrderApi')).toEqual([]);
  await passwordField(page).fill(code);
  await button(page, 'Submit').click();
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  expect(await encryptedBody(page, 'RequestID')).toMatchObject({ RequestID: '770000' });
});

test('running SIPs stop only when something was placed, and an answer without the line names the order history', async ({
  page,
}) => {
  const bought = { TransactionType: 0, TxnAmountUnit: 500, FolioNo: '91003401/28' };
  const order = {
    saveOrderData: [{ ...bought, CartReferenceNumber: 11, FundName: 'Bought Fund' }],
    stopSipData: [{ requestid: '770000', txntype: 'STOPSIP', scheme_name: 'Stopped Fund' }],
  };
  await startCheckout(page, 'sales', order);
  const refused = { CartReferenceNumber: 11, Description: 'The folio is locked' };
  const unnamed = { OrderNo: '88001', Description: 'Success' };
  for (const { row, title, purchase, sip, requests } of [
    { row: refused, title: 'Failed', purchase: 'not placed', sip: 'not placed', requests: 0 },
    { row: unnamed, title: 'Not Confirmed', purchase: 'not known', sip: 'not placed', requests: 0 },
    { row: undefined, title: 'Successful', purchase: 'placed', sip: 'placed', requests: 1 },
  ]) {
    if (row) await answerSealed(page, '/saveOrderApi', { ErrorCode: '', Data: [row] });
    await button(page, 'Save').click();
    await expect(heading(page, `Transaction ${title}`)).toBeVisible();
    const marks = page.getByRole('img', { name: /^(Bought|Stopped) Fund: / });
    await expect(marks.first()).toHaveAccessibleName(`Bought Fund: ${purchase}`);
    await expect(marks.last()).toHaveAccessibleName(`Stopped Fund: ${sip}`);
    await expect(page.getByText(/check your order history/)).toHaveCount(row === unnamed ? 1 : 0);
    expect(await requestsTo(page, '/stopSelectedTransaction')).toHaveLength(requests);
    await button(page, 'Go To Dashboard').click();
    await openRoute(page, 'FatcaNomination', order);
  }

  // As long as one of them isn't known, a refusal doesn't say that there are none, also once the app was closed.
  const refusal = { ErrorCode: '12', ErrorDescription: 'Closed until 6 am', Data: [] };
  await button(page, 'Back').click();
  for (const _ of ['at once', 'in a new start']) {
    // One for each tab.
    for (const __ of [1, 2, 3]) await answerSealed(page, '/GetOrderHistoryReport', refusal);
    await button(page, 'Menu').click();
    await button(page, 'Order History').click();
    await expect(page.getByText('Closed until 6 am').first()).toBeVisible();
    await page.reload();
  }
  // Of the cart he goes on by what the program has.
  await expect(page.getByLabel('Lines in the cart')).toBeVisible();
  await answerSealed(page, '/getInvestment', refusal);
  await button(page, 'Cart').click();
  await inDialog(page, 'Alert', 'Ok').click();
  await expect(button(page, 'Place Order')).toBeVisible();
});

test('a tax declaration that arrives late is completed and saved before the order', async ({
  page,
}) => {
  await startFunds(page, 'nro', { at: '2026-03-10T10:00:00+05:30', os: 'ios' });
  await answerNext(page, '/viewFatca', { delay: 20_000 });
  await button(page, 'Cart').click();
  await page.getByRole('checkbox').click();
  async function orderCart() {
    await button(page, 'Place Order').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Ok' }).click();
    await expect(heading(page, 'FATCA Details')).toBeVisible();
  }
  await orderCart();
  const edit = button(page, 'Edit 1st Account Holder');
  await expect(edit).toHaveCount(0);
  await page.clock.fastForward(20_000);

  await edit.click();
  const form = page.getByRole('dialog', { name: 'Fatca: 1st Account Holder' });
  const fill = (name: string, text: string) => form.getByRole('textbox', { name }).fill(text);
  async function choose(list: string | RegExp, choice: string) {
    await form.getByRole('combobox', { name: list }).click();
    await form.getByRole('option', { name: choice, exact: true }).click();
  }
  await choose('Gender', 'Male');
  await fill("Applicant's Mother's Name", 'Leela Verma');
  await form.getByRole('button', { name: 'Relative' }).click();
  await choose('No of NRI Countries', '1');
  await form.getByRole('button', { name: 'NRI Details 1' }).click();
  await choose(/TAX Purposes/, 'Singapore');
  await choose(/holding TIN/, 'No');
  await expect(form.getByRole('button', { name: 'Done' })).toBeDisabled();
  await fill('Passport Number', 'Z9912345');
  await form.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Updated').last()).toBeVisible();

  await answerNext(page, '/saveFatca', { connection: 'unsent' });
  await button(page, 'Save').click();
  const alert = page.getByRole('dialog', { name: 'Alert' });
  await expect(alert).toContainText('#022');
  await alert.getByRole('button', { name: 'Ok' }).click();
  // What could not be saved goes out with the next order, also after a look at the cart.
  await button(page, 'Back').click();
  await orderCart();
  await button(page, 'Save').click();
  await expect(passwordField(page)).toBeVisible();
  expect(await requestsTo(page, '/saveFatca')).toHaveLength(2);
  const { FatcaDetails } = await encryptedBody(page, 'FatcaDetails');
  expect(FatcaDetails).toMatchObject([
    {
      PoliticalStatus: 'Relative',
      NRIDetails: [{ CountryOfTaxResidence: '65', PassportNumber: 'Z9912345' }],
    },
  ]);
});

test('what a first buyer has declared stays until it goes out with an order, whatever else he looks at', async ({
  page,
}) => {
  await startFunds(page, 'new', { at: '2026-03-10T10:00:00+05:30' });
  for (const answer of ['Less than 10 lakh', '10% to 25%', 'Hold', '0% to 20%', '46 to 54 Years']) {
    await button(page, answer).click();
  }
  await button(page, 'Start Investing Now').click();
  async function buy(amount: string) {
    await button(page, 'Buy Now').first().click();
    const sheet = page.getByRole('dialog');
    await sheet.getByRole('textbox', { name: 'Amount' }).fill(amount);
    await sheet.getByRole('button', { name: 'Buy Now' }).click();
    await inDialog(page, 'Cut-Off Alert', 'Ok').click();
    await expect(heading(page, 'FATCA Details')).toBeVisible();
  }
  await buy('3000');
  await button(page, 'Edit 1st Account Holder').click();
  const form = page.getByRole('dialog', { name: 'Fatca: 1st Account Holder' });
  for (const [list, choice] of [
    ['Gender', 'Male'],
    ['Marital Status', 'Unmarried'],
    ['Nationality', 'Indian'],
    ['Country of Birth', 'India'],
    ['Occupation', 'Service'],
    ['Gross Annual Income', '5 to 10 lakh'],
    ['Source of Wealth', 'Salary'],
  ]) {
    await form.getByRole('combobox', { name: list }).click();
    await form.getByRole('option', { name: choice, exact: true }).click();
  }
  await form.getByRole('textbox', { name: 'Father’s Name' }).fill('Mahesh Verma');
  await form.getByRole('textbox', { name: "Mother's Name" }).fill('Leela Verma');
  await form.getByRole('textbox', { name: 'Place of Birth' }).fill('Shillong');
  await form.getByRole('button', { name: 'Done' }).click();
  const updated = page.getByText('Updated', { exact: true });
  await expect(updated).toBeVisible();

  await button(page, 'Back').click();
  await button(page, 'Cart').click();
  await expect(page.getByText('YOUR CART SEEMS EMPTY')).toBeVisible();
  await button(page, 'Back').click();
  await buy('4000');
  await expect(updated).toBeVisible();
  await answerNext(page, '/saveFatca', { connection: 'unsent' });
  await button(page, 'Save').click();
  await inDialog(page, 'Alert', 'Ok').click();
  await button(page, 'Back').click();
  await buy('5000');
  await expect(updated).toBeVisible();
  await button(page, 'Save').click();
  await passwordField(page).fill(await sentPassword(page));
  expect(await encryptedBody(page, 'FatcaDetails')).toMatchObject({
    FatcaDetails: [{ PlaceOfBirth: 'Shillong' }],
    FathersName: 'Mahesh Verma',
  });
  await button(page, 'Submit').click();
  await button(page, 'Go To Dashboard').click();

  await buy('3000');
  await expect(updated).toBeVisible();
  await button(page, 'Save').click();
  await expect(passwordField(page)).toBeVisible();
  expect(await requestsTo(page, '/saveFatca')).toHaveLength(2);
});

test('who could order at once goes by the checkout while the bank lacks what he has declared', async ({
  page,
}) => {
  await startFunds(page, 'wealth', { at: '2026-03-10T10:00:00+05:30' });
  async function investInto(folio: string) {
    await page.getByRole('tab', { name: 'My MF' }).click();
    await button(page, 'Actions for Qorvi Bluechip Fund - Growth').click();
    await page.getByRole('menuitem', { name: 'Invest More via Lumpsum' }).click();
    await page.getByRole('combobox', { name: 'Folio Number' }).click();
    await page.getByRole('option', { name: folio }).click();
    await button(page, 'Buy Now').click();
    await inDialog(page, 'Cut-Off Alert', 'Ok').click();
  }
  await investInto('New Folio');
  await button(page, 'Edit 1st Account Holder').click();
  await page.getByRole('combobox', { name: 'Gender' }).click();
  await page.getByRole('option', { name: 'Transgender' }).click();
  await page.getByRole('textbox', { name: "Mother's Name" }).fill('Leela Verma');
  await button(page, 'Done').click();
  await button(page, 'Back').click();

  for (const leadsToCheckout of [true, false]) {
    await investInto('91003401/28');
    if (leadsToCheckout) await button(page, 'Save').click();
    await expect(heading(page, 'Transaction Successful')).toBeVisible();
    expect(await requestsTo(page, '/saveFatca')).toHaveLength(1);
    await button(page, 'Go To Dashboard').click();
  }
});

for (const [ending, connection, words, leave] of [
  ['was placed', undefined, 'Transaction Successful', 'Go To Dashboard'],
  ['may have been placed', 'gateway', /whether your order was placed/, 'Ok'],
] as const) {
  test(`who lacks a risk profile reads first that his order ${ending}, and then buys no more`, async ({
    page,
  }) => {
    await startFunds(page, 'several', { at: '2026-03-10T10:00:00+05:30' });
    await page.getByRole('radio', { name: 'Asha Verma', exact: true }).click();
    // At the entry, and once more for the menu.
    await expect.poll(() => requestsTo(page, '/riskProfile/fetchRequest')).toHaveLength(2);
    const none = { Response: { ProfileDesc: 'NA', RiskprofileDate: 'NA' } };
    await answerSealed(page, '/riskProfile/fetchRequest', none, 20_000);
    await button(page, 'Menu').click();
    await page.getByRole('radio', { name: 'Verma Family HUF' }).click();
    const bought = { TransactionType: 0, TxnAmountUnit: 500, FolioNo: '91003401/28' };
    await openRoute(page, 'FatcaNomination', {
      saveOrderData: [{ ...bought, CartReferenceNumber: 11, FundName: 'Bought Fund' }],
    });
    await answerNext(page, '/saveOrderApi', { delay: 30_000, connection });
    await button(page, 'Save').click();
    await page.getByRole('radio', { name: '50100112345678' }).click();
    await button(page, 'Proceed').click();
    await expect.poll(() => requestsTo(page, '/saveOrderApi')).toHaveLength(1);
    await page.clock.runFor(30_000);
    await expect(page.getByText(words)).toBeVisible();
    await button(page, leave).click();
    await inDialog(page, 'Create a Risk Profile', 'Create Now').click();
    await expect(page.getByText('What is your total annual income before taxes?')).toBeVisible();
  });
}
