import { expect, type Locator, type Page, test } from '@playwright/test';
import { startFinance } from './financeRoad';
import { button, passwordField, sentPassword, startFunds } from './fundsRoad';
import { answerAlert, answerSealed, encryptedBody, openRoute, startProgram } from './phone';
import {
  answerError,
  bodiesTo,
  enterBooking,
  priceTravellers,
  field as railField,
  startRail,
} from './railRoad';
import { fill, lastBody, lastPassword, press, field as rentField } from './rentRoad';

const written = (zero: string) => (text: string) =>
  text.replace(/\d/g, digit => String.fromCharCode(zero.charCodeAt(0) + Number(digit)));
const inHindi = written('०');
const inUrdu = written('۰');

/** A field cuts what is pasted where its phone would. */
async function paste(into: Locator, text: string) {
  await into.fill('');
  await into.page().keyboard.insertText(text);
}

/** From the holdings to the question whether so many units of a folio shall be sold. */
async function sellUnits(page: Page, typed: string) {
  await page.getByRole('tab', { name: 'My MF' }).click();
  await button(page, 'Actions for Qorvi Bluechip Fund - Growth').click();
  await page.getByRole('menuitem', { name: 'Sell', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Sell All', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Folio 9100340/28' }).click();
  await page.getByRole('checkbox', { name: 'Sell All of 9100340/28' }).click();
  const units = page.getByRole('textbox', { name: 'Units' });
  await units.fill('');
  await units.pressSequentially(typed);
  await button(page, 'Sell Now').click();
}

test('half a unit is sold as half a unit on an iPhone whose keys have a comma', async ({
  page,
}) => {
  // Its language is English (India): only the keys tell.
  await startFunds(page, 'folios', { os: 'ios' });
  await sellUnits(page, '5,5');
  await expect(page.getByText('sell 5.5 Units from')).toBeVisible();
});

test('units are sold with a password, both in the digits of Hindi', async ({ page }) => {
  await startFunds(page, 'folios');
  await sellUnits(page, inHindi('5.5'));
  await button(page, 'Confirm').click();
  await button(page, 'Confirm').click();
  await button(page, 'Ok').click();
  await button(page, 'Ok').click();
  const password = await sentPassword(page);
  await paste(passwordField(page), `${password}1`);
  await expect(page.getByText('The OTP has 6 digits')).toBeVisible();
  await expect(button(page, 'Submit')).toBeDisabled();
  await paste(passwordField(page), inHindi(`${password.slice(0, 3)} ${password.slice(3)}`));
  await button(page, 'Submit').click();
  await expect(page.getByRole('heading', { name: 'Transaction Successful' })).toBeVisible();
  const { CartDetails } = await encryptedBody(page, 'CartDetails');
  expect(CartDetails).toMatchObject([{ FolioNo: '9100340/28', TxnAmountUnit: '5.5' }]);
});

test('a landlord gets the whole account and mobile number that were pasted, or none', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', from: 'KALVO' });
  await button(page, 'Add Property').waitFor();
  await openRoute(page, 'FormOwner');
  await fill(page, { 'Landlord Name': 'Suresh K', PAN: 'ABCPK1234Z', VPA: 'suresh.k@okpay' });
  const mobile = rentField(page, 'Mobile Number');
  await paste(mobile, '98123456789');
  await press(page, 'SAVE');
  await answerAlert(page, 'Please Enter valid mobile number', 'OK');
  await expect(mobile).toHaveValue('98123456789');
  await mobile.fill('');
  await mobile.pressSequentially('+91 98123-45678');

  await press(page, 'Add Account Details');
  // The keyboard puts a blank behind a name that it proposes.
  await fill(page, { 'Account Name': 'Suresh Kulkarni ', 'Nick Name': ' Suresh ' });
  const accounts = ['Account Number', 'RE-Enter Account Number'].map(name => rentField(page, name));
  for (const account of accounts) {
    await paste(account, '0123 4567 8901 2345 67');
    await page.keyboard.insertText('890');
    await answerAlert(page, 'Exceeded Maximum Length of 20 characters', 'OK');
  }
  await press(page, 'SAVE');

  await press(page, 'SAVE');
  const password = rentField(page, 'One-time password');
  await password.waitFor();
  await paste(password, `${await lastPassword(page)}1`);
  await press(page, 'SUBMIT');
  await answerAlert(page, 'The OTP has 6 digits', 'OK');
  await paste(password, inUrdu(await lastPassword(page)));
  await press(page, 'SUBMIT');
  await answerAlert(page, 'Owner saved successfully.', 'OK');
  expect(await lastBody(page, 'addLanlord')).toMatchObject({
    mobileNo: '9812345678',
    account: { accName: 'Suresh Kulkarni', accNo: '012345678901234567', nickName: 'Suresh' },
  });
});

test('a traveller can give his name and number as his phone has them, and his age in Hindi', async ({
  page,
}) => {
  await startRail(page);
  await enterBooking(page);
  await railField(page, 'Name').fill('');
  await railField(page, 'Name').pressSequentially('Meera Nair ');
  await railField(page, 'Age').fill(inHindi('34'));
  const mobile = railField(page, 'Mobile');
  await mobile.fill('');
  await mobile.pressSequentially('98765432101');
  await button(page, 'Proceed to Book').click();
  await answerError(page, 'Enter mobile number');
  await mobile.fill('');
  await mobile.pressSequentially('919876543210');
  await expect(mobile).toHaveValue('9876543210');
  await priceTravellers(page);
  const { enquiryRequestDTO } = (await bodiesTo(page, 'avlFareenquiry')).at(-1);
  expect(enquiryRequestDTO).toMatchObject({
    mobileNumber: '9876543210',
    passengerList: [{ passengerName: 'Meera Nair', passengerAge: '34' }],
  });
});

test('a budget is typed in the digits of Hindi', async ({ page }) => {
  await startFinance(page, { at: '2026-04-17T10:00:00+05:30' });
  await answerSealed(page, 'getAnalysis', {
    statusCode: 200,
    type: 'spending',
    spending: { incomeAmount: 50_000, avgMonthlyIncomeAmount: 60_000 },
  });
  await button(page, /Create budget/).click();
  const amount = page.getByLabel('Budget amount in rupees');
  await amount.fill(inHindi('25 000'));
  await expect(amount).toHaveValue('25000');
  await button(page, 'Next').click();
  await expect(page.getByText('Step 2/3')).toBeVisible();
});
