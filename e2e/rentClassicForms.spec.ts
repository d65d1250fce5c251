import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, openRoute, requestsTo, startProgram } from './phone';
import {
  button,
  choose,
  enterClassicPassword,
  field,
  fill,
  lastBody,
  press,
  pressTwiceOn,
} from './rentRoad';

test('a charge beside the rent needs a name', async ({ page }) => {
  await startProgram(page, { program: 'Sample', target: 'rentWidgets' });
  await press(page, 'New charge');
  const name = page.getByLabel('Name of the charge');
  await name.fill('');
  await press(page, 'ADD');
  await answerAlert(page, 'Property charges should not be blank.', 'OK');
  await name.fill('Parking');
  await page.getByRole('checkbox', { name: 'Frequency Required?' }).click();
  await press(page, 'ADD');
  await expect(page.getByText('Said: Parking true false')).toBeAttached();
});

/** Picks a day of a month that lies so many ahead of the one shown. */
async function pickDay(page: Page, label: string, day: string, months = 0) {
  await page
    .getByRole('button', { name: new RegExp(`^${label}`) })
    .last()
    .click();
  for (let month = 0; month < months; month += 1) await press(page, 'Next month');
  await press(page, day);
  await press(page, 'Confirm');
}

/** A record out of the list that the bank has sent last. */
async function listed(page: Page, path: string, list: string, name: string) {
  const [request] = (await requestsTo(page, path)).slice(-1);
  const records: { name: string }[] = JSON.parse(request?.reply ?? '{}').body[list];
  return records.find(record => record.name === name);
}

test('a property is added once its PIN code has a place, changed, and deleted when that is confirmed', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at: '2024-01-01T10:00:00+05:30' });
  await button(page, 'Add Property').waitFor();
  await openRoute(page, 'FormProperty');
  await fill(page, {
    'Name of Property': 'ABC Heights',
    Address: '12 MG Road',
    'Rent amount': '10000',
    Pincode: '990001',
  });
  await answerAlert(page, 'Please enter valid pincode', 'OK');
  await choose(page, 'Type of Property', 'Residential');
  await choose(page, 'Frequency', 'Quarterly');
  await press(page, 'SAVE');
  await answerAlert(page, /Invalid Input\s*Please enter valid pincode./, 'OK');
  await pickDay(page, 'Agreement Start Date', '2 January 2024');
  await pickDay(page, 'Agreement End Date', '1 April 2024', 3);
  await pickDay(page, 'Due Date', '5 January 2024');

  // The press waits for the place of the PIN code.
  await answerNext(page, 'getPincodeData', { delay: 300 });
  await fill(page, { Pincode: '560001' });
  await press(page, 'SAVE');
  await answerAlert(page, 'should be 3 months', 'OK');
  await pickDay(page, 'Agreement End Date', '2 April 2024');
  await pressTwiceOn(button(page, 'SAVE'));
  await expect(button(page, 'Add Property')).toBeVisible();
  expect(await requestsTo(page, 'addProperty')).toHaveLength(1);
  expect(await lastBody(page, 'addProperty')).toMatchObject({
    type: 'r',
    city: 'Bengaluru',
    aggrementEndDt: '2024-04-02',
    payFrequency: 'QT',
    user_role: 'TNT',
    additionalCharges: [],
  });

  const added = await listed(page, 'addProperty', 'property', 'ABC Heights');
  await openRoute(page, 'UpdateProperty', { rProperties: added });
  await fill(page, { 'Rent amount': '12000' });
  await press(page, 'UPDATE');
  await answerAlert(page, 'Property Details updated successfully', 'OK');
  expect(await lastBody(page, 'updateProperties')).toMatchObject({
    rentAmount: '12000',
    city: 'Bengaluru',
  });

  await openRoute(page, 'UpdateProperty', { rProperties: added });
  await press(page, 'DELETE');
  await answerAlert(page, 'Delete Property?', 'Cancel');
  expect(await requestsTo(page, 'deleteProperty')).toHaveLength(0);
  await press(page, 'DELETE');
  await answerAlert(page, 'Delete Property?', 'Ok');
  await expect(button(page, 'Add Property')).toBeVisible();
  expect(await requestsTo(page, 'deleteProperty')).toHaveLength(1);
});

const suresh = {
  'Landlord Name': 'Suresh K',
  'Mobile Number': '9812345678',
  PAN: 'ABCPK1234Z',
  VPA: 'suresh.k@okpay',
};

test('a landlord is taken with his account at another bank and a password, and changed with another', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', from: 'KALVO' });
  await button(page, 'Add Property').waitFor();
  await openRoute(page, 'Manage');
  await page.getByRole('tab', { name: 'Landlords' }).click();
  await press(page, 'ADD LANDLORD');
  await fill(page, suresh);
  await press(page, 'SAVE');
  await answerAlert(page, 'Please add account for LandLord', 'OK');
  await press(page, 'Add Account Details');
  await page.getByRole('radio', { name: 'Other Bank' }).click();
  await fill(page, {
    'Account Name': 'Suresh Kulkarni',
    'Account Number': '309811227745',
    'RE-Enter Account Number': '309811227744',
    'Nick Name': 'Suresh',
    'IFSC Code': 'MAPB0000000',
  });
  await answerAlert(page, 'Invalid IFSC Code', 'OK');
  await press(page, 'SAVE');
  await answerAlert(page, 'Please re-enter account number correctly', 'OK');
  // The first number is hidden: here the customer sees what he types.
  await expect(field(page, 'RE-Enter Account Number')).not.toHaveAttribute('type', 'password');
  await fill(page, { 'Account Number': '309811227744' });
  await press(page, 'SAVE');
  await answerAlert(page, 'Please Enter valid Ifsc code', 'OK');
  await fill(page, { 'IFSC Code': 'mapb0004411' });
  await answerAlert(page, 'Valid IFSC Code', 'OK');
  await choose(page, 'Account Type', 'Saving Account');
  await press(page, 'SAVE');

  await press(page, 'SAVE');
  await press(page, 'SUBMIT');
  await answerAlert(page, 'OTP cannot be blank', 'OK');
  await enterClassicPassword(page);
  await answerAlert(page, 'Owner saved successfully.', 'OK');
  await expect(button(page, 'Edit Suresh K')).toBeVisible();
  expect(await requestsTo(page, 'addLanlord')).toHaveLength(1);
  expect(await lastBody(page, 'addLanlord')).toMatchObject({
    account: { accBank: 'OTHERS', accNo: '309811227744', ifscCode: 'MAPB0004411', accType: 'SA' },
    vortaAccountVO: { bankType: 'OTHER', payeeType: 'TPA' },
  });

  await press(page, 'Edit Suresh K');
  await fill(page, { 'Mobile Number': '9812345679' });
  await press(page, 'UPDATE');
  await enterClassicPassword(page);
  await answerAlert(page, 'Landlord Details updated successfully', 'OK');
  expect(await lastBody(page, 'updatetLandlord')).toMatchObject({
    mobileNo: '9812345679',
    account: { accNo: '309811227744' },
    vortaAccountVO: { callMode: 'Proceed', bankType: 'OTHER' },
  });

  // The next landlord doesn't get the account of this one.
  await openRoute(page, 'FormOwner');
  await fill(page, suresh);
  await press(page, 'SAVE');
  await answerAlert(page, 'Please add account for LandLord', 'OK');
});

test('a tenant needs a UPI address that the bank knows, and is not added twice', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner' });
  await button(page, 'Add Property').waitFor();
  await openRoute(page, 'FormTenant');
  await fill(page, {
    'Tenant Name': 'Ravi Kumar',
    'Mobile Number': '9812345670',
    'E-mail ID': 'ravi@',
    PAN: 'abcpk1234z',
    VPA: 'nobody.at.all',
  });
  await press(page, 'SAVE');
  await answerAlert(page, 'Please Enter valid Email-id', 'OK');
  await fill(page, { 'E-mail ID': '' });
  await press(page, 'SAVE');
  await answerAlert(page, 'Please Select property Name', 'OK');
  await choose(page, 'Property Name', 'Sea Breeze 3A');
  await press(page, 'SAVE');
  await answerAlert(page, 'The UPI address does not exist', 'OK');
  expect(await requestsTo(page, 'addTenant')).toHaveLength(0);

  await fill(page, { VPA: 'ravi.k@okpay' });
  await answerNext(page, 'addTenant', { connection: 'lost' });
  await press(page, 'SAVE');
  await answerAlert(page, 'Failed to add tenant.', 'OK');
  await openRoute(page, 'FormTenant');
  await fill(page, {
    'Tenant Name': 'Ravi Kumar',
    'Mobile Number': '9812345670',
    PAN: 'ABCPK1234Z',
    VPA: 'ravi.k@okpay',
  });
  await choose(page, 'Property Name', 'Sea Breeze 3A');
  await press(page, 'SAVE');
  await expect(button(page, 'Add Property')).toBeVisible();
  expect(await requestsTo(page, 'addTenant')).toHaveLength(1);
  expect(await lastBody(page, 'addTenant')).toMatchObject({ pan: 'ABCPK1234Z', emailId: '' });
});

test('a reminder is set for a day from tomorrow on', async ({ page }) => {
  await startProgram(page, { customer: 'tenant', at: '2024-01-01T10:00:00+05:30' });
  await button(page, 'Add Property').waitFor();
  await openRoute(page, 'FormReminder');
  await fill(page, { 'Name of Reminder': 'Rent is due' });
  await press(page, 'SAVE');
  await answerAlert(page, 'Please Select reminder type.', 'OK');
  await choose(page, 'Type of Reminder', 'Payment Due');
  await page.getByRole('button', { name: /^Payment Date/ }).click();
  await expect(button(page, '1 January 2024')).toBeDisabled();
  await press(page, '5 January 2024');
  await press(page, 'Confirm');
  await press(page, 'SAVE');
  await answerAlert(page, 'Reminder saved successfully.', 'OK');
  expect(await lastBody(page, 'addReminder')).toMatchObject({
    name: 'Rent is due',
    reminderType: 'Payment',
    reminderDt: '2024-01-05',
  });
});
