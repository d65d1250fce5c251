import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, deedsOf, openRoute, requestsTo, startProgram } from './phone';
import { button, choose, field, fill, lastBody, press } from './rentRoad';

const at = '2024-01-01T10:00:00+05:30';
const lost = { connection: 'unsent' } as const;
const refusal = { body: { status: { code: '120', message: 'Your PAN is missing.' }, body: {} } };

const home = (page: Page) => button(page, 'Add Property').waitFor();

async function enterProperty(page: Page, name: string, changes: Record<string, string> = {}) {
  await press(page, 'Add Property');
  const address = { Address: '12 MG Road', 'PIN Code': '560001', 'Rent Amount': '10000' };
  await fill(page, { 'Property Name': name, ...address, ...changes });
  for (const day of [/^Due date/, /^Agreement End Date/]) {
    await page.getByRole('button', { name: day }).last().click();
    await press(page, 'Apply');
  }
  await press(page, 'Add Rental Details');
}

test('a property keeps its place and its payments, whatever its customer corrects', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await press(page, 'Lakeview 4');
  await press(page, 'Edit Property');
  for (const code of ['400001', '411004']) await fill(page, { 'PIN Code': code });
  expect(await requestsTo(page, 'getPincodeData')).toHaveLength(1);

  const update = 'Update Rental Details';
  await answerNext(page, 'getPincodeData', lost);
  await fill(page, { 'PIN Code': '560001' });
  await answerAlert(page, 'Please try again after sometime', 'OK');
  await answerNext(page, 'getPincodeData', lost);
  await press(page, update);
  await answerAlert(page, 'Please try again after sometime', 'OK');
  expect(await requestsTo(page, 'updateProperties')).toHaveLength(0);
  await press(page, update);
  await press(page, 'Okay');
  expect(await lastBody(page, 'updateProperties')).toMatchObject({ city: 'Bengaluru' });

  await openRoute(page, 'userDashboard');
  await press(page, 'Lakeview 4');
  await press(page, 'Edit Property');
  await answerNext(page, 'getPincodeData', { body: { status: { code: '200' }, body: {} } });
  await fill(page, { 'PIN Code': '560002', 'Property Name': 'Lakeview 5' });
  await press(page, update);
  await press(page, 'Okay');
  const kept = { pin: '560002', city: 'Bengaluru' };
  expect(await lastBody(page, 'updateProperties')).toMatchObject(kept);
  await openRoute(page, 'userDashboard');
  await press(page, 'Lakeview 5');
  await expect(button(page, 'Download Receipt, 01/12/2023')).toBeVisible();

  // He renews his agreement, which the older form lets begin tomorrow at the earliest.
  await openRoute(page, 'Manage');
  await press(page, 'Lakeview 5');
  await page.getByRole('button', { name: /^Agreement Start Date/ }).click();
  await press(page, '2 January 2024');
  await press(page, 'Confirm');
  await press(page, 'UPDATE');
  await answerAlert(page, 'Property Details updated successfully', 'OK');
  await openRoute(page, 'userDashboard');
  await press(page, 'Lakeview 5');
  await expect(button(page, 'Download Receipt, 01/12/2023')).toBeVisible();
});

test('flats that are entered in a row are each stored once, also when an answer got lost', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await answerNext(page, 'addProperty', { connection: 'gateway' });
  await enterProperty(page, 'Rose Villa 1');
  await press(page, 'Back to Home');
  await enterProperty(page, 'Rose Villa 2');
  await field(page, 'Landlord Name').waitFor();
  // With another rent it isn't the one whose answer got lost.
  await openRoute(page, 'userDashboard');
  await enterProperty(page, 'Rose Villa 1', { 'Rent Amount': '11000' });
  await expect
    .poll(() => deedsOf(page, /added/))
    .toEqual(['1', '2', '1'].map(number => `Property added: Rose Villa ${number}`));
});

test('who changes one thing in a classic form needn’t change what another form has stored', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner', at });
  await home(page);
  const dashboard = (await requestsTo(page, 'getDashBoardData1')).at(-1);
  const { properties, landlordTenants } = JSON.parse(dashboard?.reply ?? '{}').body;
  const [property] = Object.values<object>(properties);
  const address = 'House 12, 4th Cross, Residency Road, Near the Old Town Hall';
  const stored = { ...property, type: 'r', address, rentAmount: 33500.5 };
  await openRoute(page, 'UpdateProperty', { rProperties: stored });
  await choose(page, 'Frequency', 'Quarterly');
  await press(page, 'UPDATE');
  await answerAlert(page, 'Property Details updated successfully', 'OK');
  const kept = { address, rentAmount: '33500.5', payFrequency: 'QT' };
  expect(await lastBody(page, 'updateProperties')).toMatchObject(kept);
  await openRoute(page, 'NewDashboard');
  await expect(page.getByText(/^33500.5/)).toHaveText('33500.50/Quarterly');

  const neha = { name: 'Dr. Neha Joshi', emailId: 'neha@joshi.info' };
  await openRoute(page, 'UpdateTenant', { utenant: { ...landlordTenants[0], ...neha } });
  await fill(page, { 'Mobile Number': '9812345671' });
  await press(page, 'UPDATE');
  await answerAlert(page, 'Tenant details updated successfully', 'OK');
  expect(await lastBody(page, 'updateTenant')).toMatchObject({ ...neha, mobileNo: '9812345671' });
});

test('a list that the bank leaves out after an addition or a change is loaded again', async ({
  page,
}) => {
  const loads = async () => (await requestsTo(page, 'getDashBoardData1')).length;
  const nothing = { status: { code: '200' }, body: { landlordTenant: [] } };
  await startProgram(page, { customer: 'owner', at });
  await home(page);
  await openRoute(page, 'Manage');
  await page.getByRole('tab', { name: 'Tenants' }).last().click();
  await press(page, 'Edit Neha Joshi');
  await answerNext(page, 'updateTenant', { body: nothing });
  await press(page, 'UPDATE');
  await answerAlert(page, 'Tenant details updated successfully', 'OK');
  await expect(button(page, 'Edit Neha Joshi')).toBeVisible();

  const before = await loads();
  await press(page, 'ADD TENANT');
  const ravi = { 'Tenant Name': 'Ravi Kumar', 'Mobile Number': '9812345670' };
  await fill(page, { ...ravi, PAN: 'ABCPK1234Z', VPA: 'ravi.k@okpay' });
  await choose(page, 'Property Name', 'Sea Breeze 3A');
  await answerNext(page, 'addTenant', { body: nothing });
  await press(page, 'SAVE');
  await expect(button(page, 'Edit Neha Joshi')).toBeVisible();
  expect(await loads()).toBe(before + 1);
});

test('who has only told his role goes on when the bank refuses it, but not without its answer', async ({
  page,
}) => {
  await startProgram(page, { customer: 'newcomer', at });
  await press(page, 'Tenant');
  await home(page);
  await answerNext(page, 'updateProfile', refusal);
  await enterProperty(page, 'Rose Villa 1');
  await expect(field(page, 'Landlord Name')).toBeVisible();

  await openRoute(page, 'merchantEnrollment');
  await page.getByRole('combobox', { name: 'Select Account Number' }).click();
  await page.getByRole('radio', { name: /SBA/ }).first().click();
  await answerNext(page, 'updateProfile', lost);
  await press(page, 'Continue to Enroll');
  await answerAlert(page, 'Registration Failed try again.', 'OK');
  expect(await requestsTo(page, 'sorvexMerchantRegistration')).toHaveLength(0);
  await answerNext(page, 'updateProfile', refusal);
  await press(page, 'Continue to Enroll');
  await expect(page.getByText('Successfully Enrolled!')).toBeVisible();

  await page.evaluate(() => window.simulator.restart());
  await press(page, 'Tenant');
  await expect(button(page, 'Rose Villa 1')).toBeVisible();
});
