import { expect, type Locator, type Page, test } from '@playwright/test';
import {
  button,
  heading,
  passwordField,
  pressOn,
  pressTwice,
  sentPassword,
  startFunds,
} from './fundsRoad';
import {
  answerNext,
  callsOf,
  encryptedBody,
  openRoute,
  requestsTo,
  type StartOptions,
  saidAloud,
  startProgram,
} from './phone';

/** Opens the invest sheet for one of the sample's funds. */
async function openSheet(page: Page, fund: string, options: StartOptions = {}) {
  await startProgram(page, {
    program: 'Sample',
    target: 'fundsInvest',
    at: '2026-03-21T10:00:00+05:30',
    ...options,
  });
  await button(page, fund).click();
  await expect(button(page, 'Add to Cart')).toBeVisible();
}

test('a SIP goes into the cart once, and a purchase after it joins it there', async ({ page }) => {
  await openSheet(page, 'Large cap');
  await answerNext(page, '/saveInvestment', { delay: 5000 });
  await button(page, 'Add to Cart').dblclick();
  await page.clock.fastForward(1000);
  // What becomes of it is not known yet.
  await button(page, 'Close Qorvi Bluechip Fund - Growth').click();
  await expect(button(page, 'Buy Now')).toBeDisabled();
  await page.clock.fastForward(5000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await requestsTo(page, '/saveInvestment')).toHaveLength(1);
  expect(await encryptedBody(page, 'Mode')).toMatchObject({
    TransactionType: 1,
    StartDate: '20260405',
    TxnAmountUnit: 1000,
  });

  await button(page, 'Small cap').click();
  await pressOn(button(page, 'Add to Cart'));
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await requestsTo(page, '/saveInvestment')).toHaveLength(2);

  await button(page, 'Mid cap').click();
  await page.getByRole('radio', { name: 'Lumpsum' }).click();
  await button(page, 'Buy Now').click();
  await expect(heading(page, 'Cart')).toBeVisible();
  expect(await requestsTo(page, '/saveInvestment')).toHaveLength(3);
});

test('who taps once more on what is chosen keeps the rest of his plan', async ({ page }) => {
  await openSheet(page, 'Dividends');
  const choose = async (list: string, option: string) => {
    await page.getByRole('combobox', { name: list }).click();
    await page.getByRole('option', { name: option, exact: true }).click();
  };
  await page.getByRole('radio', { name: '5,000' }).click();
  await page.getByRole('radio', { name: 'Reinvest' }).click();
  await choose('No. of Instalments', '12');
  await page.getByRole('radio', { name: 'SIP' }).click();
  await choose('Frequency', 'Monthly');
  await button(page, 'Add to Cart').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await encryptedBody(page, 'Mode')).toMatchObject({
    TxnAmountUnit: 5000,
    NoofMonth: 12,
    DividendOption: 'R',
  });
});

test('a purchase at once keeps to the limits and is ordered once, from the sheet to its result', async ({
  page,
}) => {
  await openSheet(page, 'Large cap');
  await page.getByRole('radio', { name: 'Lumpsum' }).click();
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await amount.fill('1234');
  await expect(page.getByText('should be in Multiples of Rs 100')).toBeVisible();
  await expect(button(page, 'Buy Now')).toBeDisabled();
  await amount.fill('1200');
  await page.getByRole('combobox', { name: 'Folio Number' }).click();
  await page.getByRole('option', { name: '9100340/28' }).click();
  await button(page, 'Buy Now').dblclick();
  await pressTwice(page.getByRole('dialog', { name: 'Cut-Off Alert' }).getByText('Ok'));
  await button(page, 'Save').dblclick();
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);
  expect(await requestsTo(page, '/saveInvestment')).toEqual([]);
  const { CartDetails } = await encryptedBody(page, 'CartDetails');
  expect(CartDetails).toMatchObject([
    { TransactionType: 0, TxnAmountUnit: '1200', FolioNo: '9100340/28', StartDate: '' },
  ]);
});

test('the host’s trackers don’t learn the number of a folio', async ({ page }) => {
  await openSheet(page, 'Large cap');
  await page.getByRole('combobox', { name: 'Folio Number' }).click();
  await page.getByRole('option', { name: '9100340/28' }).click();
  const lastLabel = async () => {
    const [, , , fields] = (await callsOf(page, 'RNBridge', 'triggerGTMEvent')).at(-1) ?? [];
    return JSON.parse(String(fields)).eventLabel;
  };
  await expect.poll(lastLabel).toBe('Existing Folio');
});

/** Sets up the branded plan for ten years and confirms it. */
async function confirmPlan(page: Page) {
  await openRoute(page, 'MarivelSipInvestment');
  const invest = button(page, 'INVEST NOW');
  await page.getByRole('textbox', { name: 'Monthly amount' }).fill('10000001');
  await expect(invest).toBeDisabled();
  await page.getByRole('radio', { name: '₹10,000' }).click();
  await invest.click();
  const confirm = button(page, 'CONFIRM INVESTMENT');
  await expect(confirm).toBeDisabled();
  await page.getByRole('checkbox').click();
  await confirm.dblclick();
}

const startPlan = async (page: Page, customer: string) => {
  await startFunds(page, customer, { at: '2026-03-21T10:00:00+05:30' });
  await expect(button(page, 'Menu')).toBeVisible();
};

const tenYears = {
  NoofMonth: 120,
  StartDate: '20260405',
  SWPAmount: 15000,
  SWPEndDate: '20991205',
  MarivelSIP: 'Y',
};

test('the branded plan for ten years is ordered with its income', async ({ page }) => {
  await startPlan(page, 'asha');
  await confirmPlan(page);
  await page.getByRole('dialog', { name: 'Cut-Off Alert' }).getByText('Ok').click();
  await button(page, 'Save').click();
  await passwordField(page).fill(await sentPassword(page));
  await button(page, 'Submit').click();
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  const { CartDetails } = await encryptedBody(page, 'CartDetails');
  expect(CartDetails).toEqual([expect.objectContaining(tenYears)]);
});

test('with other lines in the cart the plan goes there, once', async ({ page }) => {
  await startPlan(page, 'mixedCart');
  await expect(page.getByLabel('Lines in the cart')).toBeVisible();
  await confirmPlan(page);
  await expect(heading(page, 'Cart')).toBeVisible();
  expect(await encryptedBody(page, 'Mode')).toMatchObject(tenYears);
  await confirmPlan(page);
  await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText('Already added in cart');
  expect(await requestsTo(page, '/saveInvestment')).toHaveLength(1);
});

test('who listens hears what each field of a SIP holds, up to the answers of its checkout', async ({
  page,
}) => {
  await startFunds(page, 'asha', { at: '2026-03-21T10:00:00+05:30' });
  await button(page, 'Buy Now').last().click();
  const holds = (field: Locator, value: string) =>
    expect(field).toHaveAttribute('aria-valuetext', value);
  const list = (name: string) => page.getByRole('combobox', { name });
  await holds(list('Frequency'), 'Monthly');
  await holds(list('Folio Number'), 'New Folio');
  await holds(list('No. of Instalments'), 'Perpetual');
  await holds(button(page, 'Choose Start Date'), '25/03/2026');
  await list('No. of Instalments').click();
  await page.getByRole('option', { name: '12', exact: true }).click();
  await holds(list('No. of Instalments'), '12');
  await page.getByRole('textbox', { name: 'Amount' }).pressSequentially('5000');
  // An amount that is typed through isn't called wrong on the way.
  expect(await saidAloud(page)).toEqual([]);
  await button(page, 'Add to Cart').click();
  await expect.poll(() => saidAloud(page)).toEqual(['Added to the cart']);

  await button(page, 'Cart').click();
  await holds(button(page, /^Change the start date of/), '25-Mar');
  await holds(button(page, 'FATCA Details'), 'Foreign Account Tax Compliance Act, Updated');
  await holds(button(page, 'Nominee Details'), 'Rohan Verma, Added');
  await button(page, 'Nominee Details').click();
  const answers = page.getByRole('button', { name: /^(No|Yes)$/ });
  const chosen = () => answers.evaluateAll(all => all.map(one => one.ariaSelected));
  await expect.poll(chosen).toEqual(['false', 'true', 'false', 'true']);
  await answers.first().click();
  await expect.poll(chosen).toEqual(['true', 'false']);
});
