import { expect, type Page, test } from '@playwright/test';
import { button, heading, passwordField, sentPassword, startFunds } from './fundsRoad';
import { answerNext, answerSealed, deedsOf, encryptedBody, requestsTo, saidAloud } from './phone';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });
const box = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const press = (page: Page, inDialog: string, name: string) =>
  dialog(page, inDialog).getByRole('button', { name, exact: true }).click();

/** From the holdings to one of the ways out of the first. */
async function openHolding(page: Page, way: 'Sell' | 'Switch' | 'SWP' | 'STP') {
  await page.getByRole('tab', { name: 'My MF' }).click();
  await button(page, 'Actions for Qorvi Bluechip Fund - Growth').click();
  const name = way === 'Sell' ? way : 'More';
  await page.getByRole('menuitem', { name, exact: true }).click();
  if (way !== 'Sell') await button(page, way).click();
  await expect(heading(page, way)).toBeVisible();
}

async function choose(page: Page, list: string, option: string) {
  await page.getByRole('combobox', { name: list }).click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

/** From the gains to the result of the order. */
async function order(page: Page) {
  await press(page, 'Capital Gain/Loss', 'Confirm');
  await press(page, 'Cut-Off Alert', 'Ok');
  await press(page, '2-Factor Authentication', 'Ok');
  await passwordField(page).fill(await sentPassword(page));
  await button(page, 'Submit').dblclick();
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);
  return (await encryptedBody(page, 'CartDetails')).CartDetails;
}

test('all units of a folio are sold once, and no more than earlier orders leave', async ({
  page,
}) => {
  await startFunds(page, 'folios');
  await openHolding(page, 'Sell');
  await button(page, 'Sell Now').dblclick();
  await press(page, 'Marivel Sip Confirmation', 'Yes');
  await expect(dialog(page, 'Sell Confirmation')).toContainText('sell 250.25 Units from');
  await press(page, 'Sell Confirmation', 'Confirm');
  await expect(dialog(page, 'Alert')).toContainText(
    /9100341\/11\s*Units pending for settlement: 40\s*Available Units: 60/,
  );
  await press(page, 'Alert', 'Ok');

  await box(page, 'Sell All').click();
  await expect(button(page, 'Sell Now')).toBeDisabled();
  // Rounded, they would be more than can be sold.
  await expect(page.getByText('50.25', { exact: true })).toBeVisible();
  await box(page, 'Folio 9100341/11').click();
  await box(page, 'Sell All of 9100341/11').click();
  const units = page.getByRole('textbox', { name: 'Units' });
  await units.fill('61');
  await button(page, 'Sell Now').click();
  await expect(page.getByText('input units equal to or less than 60')).toBeVisible();
  await units.fill('60');
  await button(page, 'Sell Now').dblclick();
  await expect(dialog(page, 'Sell Confirmation')).toContainText('sell 60 Units from');
  await press(page, 'Sell Confirmation', 'Cancel');

  await box(page, 'Folio 9100341/11').click();
  await box(page, 'Folio 9100340/28').click();
  await button(page, 'Sell Now').dblclick();
  await press(page, 'Sell Confirmation', 'Confirm');
  const gains = dialog(page, 'Capital Gain/Loss');
  await expect(gains.getByText('Folio Number:')).toHaveText(['Folio Number: 9100340/28']);
  expect(await order(page)).toMatchObject([
    { TransactionType: 4, AllorPartial: 'A', FolioNo: '9100340/28', TxnAmountUnit: '100' },
  ]);

  await button(page, 'Go To Dashboard').click();
  await openHolding(page, 'Sell');
  await box(page, 'Sell All').click();
  await box(page, 'Folio 9100340/28').click();
  await button(page, 'Sell Now').click();
  await press(page, 'Sell Confirmation', 'Confirm');
  await expect(dialog(page, 'Alert')).toContainText(
    /9100340\/28\s*Units pending for settlement: 100/,
  );
});

test('folios of two mobile numbers are not sold together', async ({ page }) => {
  await startFunds(page, 'foliosApart', { os: 'ios' });
  await openHolding(page, 'Sell');
  await button(page, 'Sell Now').click();
  await press(page, 'Sell Confirmation', 'Confirm');
  await press(page, 'Capital Gain/Loss', 'Confirm');
  await press(page, 'Cut-Off Alert', 'Ok');
  const factor = dialog(page, '2-Factor Authentication');
  await factor.getByRole('button', { name: 'Ok' }).click();
  await expect(factor).toContainText('mobile number mis-match');
  await factor.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await requestsTo(page, '/saveOrderApi')).toEqual([]);

  // The fund house writes the other one's number with a blank inside.
  await box(page, 'Folio 9100340/28').click();
  await button(page, 'Sell Now').click();
  await press(page, 'Sell Confirmation', 'Confirm');
  await order(page);
  expect(await deedsOf(page, /^One-time password for 9811100000: /)).toHaveLength(1);
});

test('a switch sends what its cards show, and its cart takes no line twice', async ({ page }) => {
  await startFunds(page, 'foliosApart');
  await openHolding(page, 'Switch');
  await expect(button(page, 'Switch Now')).toBeDisabled();
  await answerNext(page, '/buyOrderValidation', { connection: 'unsent' });
  const list = 'Select fund you want to switch to';
  await choose(page, list, 'Qorvi Corporate Bond Fund - Growth');
  await press(page, 'Alert', 'Ok');
  await expect(button(page, 'Switch Now')).toBeDisabled();
  await choose(page, list, 'Qorvi Corporate Bond Fund - Growth');

  await box(page, 'Folio 9100341/11').click();
  await button(page, 'Amount of 9100340/28').click();
  await box(page, 'Switch All of 9100340/28').click();
  await page.getByRole('radio', { name: 'Amount' }).click();
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await expect(amount).toHaveValue('500');
  await amount.fill('600');
  await button(page, 'Add To Cart').click();
  await expect(dialog(page, 'Alert')).toContainText('is ₹5000, please increase the investment');
  await press(page, 'Alert', 'Ok');

  // Whole folios are counted in units: the rupees that were typed are asked for again, also in a folded card.
  await button(page, 'Amount of 9100340/28').click();
  await box(page, 'Folio 9100341/11').click();
  await expect(page.getByText('Please enter the Unit to  Transfer')).toBeVisible();
  await expect(button(page, 'Switch Now')).toBeDisabled();
  await button(page, 'Amount of 9100340/28').click();
  await box(page, 'Switch All of 9100340/28').click();
  await button(page, 'Switch Now').click();
  await expect(dialog(page, 'Switch Confirmation')).toContainText('switch 180 Units from');
  await press(page, 'Switch Confirmation', 'Cancel');

  // One of the two lines is refused: only that one goes again.
  await button(page, 'Add To Cart').dblclick();
  await answerSealed(page, '/saveInvestment', {
    ErrorCode: '77',
    ErrorDescription: 'The folio is locked',
  });
  await press(page, 'Capital Gain/Loss', 'Confirm');
  await expect(dialog(page, 'Alert')).toHaveText(/Folio Number: 9100340\/28\s*The folio is locked/);
  await press(page, 'Alert', 'Ok');
  await expect(box(page, 'Folio 9100341/11')).not.toBeChecked();
  await box(page, 'Folio 9100341/11').click();
  await expect(dialog(page, 'Alert')).toContainText('pending transaction for the same scheme');
  await press(page, 'Alert', 'Ok');
  await button(page, 'Switch Now').click();
  await expect(dialog(page, 'Switch Confirmation')).toContainText('switch 100 Units from');
  await press(page, 'Switch Confirmation', 'Confirm');
  await press(page, 'Capital Gain/Loss', 'Confirm');
  await expect(heading(page, 'Cart')).toBeVisible();
  expect(await requestsTo(page, '/saveInvestment')).toHaveLength(3);
  expect(await encryptedBody(page, 'Mode')).toMatchObject({
    TransactionType: 5,
    FolioNo: '9100340/28',
    AmountOrUnit: 'U',
    TxnAmountUnit: 100,
    TargetFundCode: 'QRV106',
  });
});

test('a plan of withdrawals by quarter has a quarter’s terms, and one of transfers those of its target', async ({
  page,
}) => {
  await startFunds(page, 'folios', { at: '2026-03-10T10:00:00+05:30' });
  await openHolding(page, 'STP');
  await choose(page, 'Select fund you want to transfer to', 'Qorvi Multi Cap Growth Fund - Growth');
  await choose(page, 'Frequency', 'Weekly');
  await expect(page.getByRole('combobox', { name: 'Period' })).toHaveText('-- Select --');
  await choose(page, 'Period', '8');
  await box(page, 'Folio 9100340/28').click();
  await page.getByRole('textbox', { name: 'Amount' }).fill('600');
  await chooseStart(page, '15 March 2026');
  await expect(button(page, 'Execute')).toBeDisabled();
  await page.getByRole('radio', { name: 'Reinvest' }).click();
  await button(page, 'Add To Cart').click();
  await press(page, 'Capital Gain/Loss', 'Confirm');
  await expect(heading(page, 'My Mutual Funds')).toBeVisible();
  expect(await saidAloud(page)).toContain('Added to the cart');
  expect(await encryptedBody(page, 'Mode')).toMatchObject({
    TransactionType: 2,
    DividendOption: 'R',
    FundOption: 'Dividend',
    Frequency: 'W',
    NoofMonth: 8,
    Period: '',
    StartDate: '20260315',
    TxnAmountUnit: 600,
  });

  await button(page, 'Cart').click();
  await button(page, 'Delete Qorvi Bluechip Fund - Growth').click();
  await press(page, 'Delete Confirmation', 'Ok');
  await expect(page.getByText('YOUR CART SEEMS EMPTY')).toBeVisible();
  await button(page, 'Back').click();
  await openHolding(page, 'SWP');
  await box(page, 'Folio 9100340/28').click();
  await chooseStart(page, '5 April 2026');
  await expect(button(page, 'Sell Now')).toBeEnabled();
  await choose(page, 'Frequency', 'Quarterly');
  await expect(page.getByRole('combobox', { name: 'Period' })).toHaveText('4');
  await expect(page.getByRole('textbox', { name: 'Amount' })).toHaveValue('1,500');
  await expect(button(page, 'Sell Now')).toBeDisabled();
  await page.getByRole('combobox', { name: 'Period' }).click();
  // The last of nearly a thousand choices is one fling away.
  await page.getByRole('option', { name: '5', exact: true }).hover();
  await page.mouse.wheel(0, 50_000);
  await page.getByRole('option', { name: 'Perpetual' }).click();
  await chooseStart(page, '1 April 2026');
  await button(page, 'Sell Now').dblclick();
  await expect(dialog(page, 'SWP Confirmation')).toContainText(
    'sell ₹ 1,500 Quarterly for Period of 999 from Qorvi Bluechip Fund - Growth fund',
  );
  await press(page, 'SWP Confirmation', 'Confirm');
  expect(await order(page)).toMatchObject([
    {
      TransactionType: 3,
      AllorPartial: 'P',
      AmountOrUnit: 'A',
      Frequency: 'Q',
      Period: 999,
      NoofMonth: '',
      StartDate: '20260401',
      TxnAmountUnit: '1500',
    },
  ]);
});

async function chooseStart(page: Page, day: string) {
  await button(page, 'Choose Start Date').click();
  const calendar = dialog(page, 'Choose a date');
  await expect(calendar).toBeVisible();
  const dayButton = calendar.getByRole('button', { name: day, exact: true });
  if (!(await dayButton.isVisible())) await calendar.getByRole('button', { name: /next/i }).click();
  await dayButton.click();
  await calendar.getByRole('button', { name: 'OK' }).click();
}
