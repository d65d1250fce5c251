import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, deedsOf, openRoute, requestsTo, startProgram } from './phone';
import { button, chooseAccount, enterPassword, field, fill, lastBody, press } from './rentRoad';

const at = '2024-01-01T10:00:00+05:30';

/** Takes the days that the sheets propose. */
async function takeDays(page: Page) {
  for (const field of [/^Due date/, /^Agreement End Date/]) {
    await page.getByRole('button', { name: field }).click();
    await press(page, 'Apply');
  }
}

const heights = {
  'Property Name': 'ABC Heights',
  Address: '12 MG Road',
  'PIN Code': '560001',
  'Rent Amount': '10000',
};
const suresh = {
  'Landlord Name': 'Suresh Kulkarni',
  'Mobile Number': '9812345678',
  'PAN Number': 'ABCPK1234Z',
  'Email ID': 'suresh@example.com',
  'VPA ID': 'suresh.k@okpay',
};
const ravi = {
  'Tenant Name': 'Ravi Kumar',
  'Mobile Number': '9812345670',
  'PAN Number': 'ABCPK1234Z',
  'Email ID': 'ravi@example.com',
  'VPA ID': 'ravi@okpay',
};
const account = {
  'Payee Name': 'Suresh K',
  // Some banks have no longer ones.
  'Account No.': '309811227',
  'Re-Enter Account No.': '309811227',
};

async function expectEmpty(page: Page, fields: Record<string, string>) {
  for (const label of Object.keys(fields)) await expect(field(page, label)).toHaveValue('');
}

/** The page of the rent: the road that begins with a property ends there. */
const collects = (page: Page) => page.getByRole('heading', { name: /^(Pay|Collect) Rent$/ }).last();

async function enterProperty(page: Page, changes: Record<string, string> = {}) {
  await fill(page, { ...heights, ...changes });
  await takeDays(page);
}

async function enterAccount(page: Page) {
  await fill(page, account);
  await page.getByRole('combobox', { name: 'Enter Account Type' }).last().click();
  await page.getByRole('radio', { name: 'Savings Account' }).click();
}

test('a new tenant enters two properties, each with its landlord', async ({ page }) => {
  await startProgram(page, { customer: 'newcomer', at });
  await press(page, 'Tenant');
  await press(page, 'Add Property');
  await enterProperty(page);
  await answerNext(page, 'addProperty', { delay: 400 });
  await page.getByRole('button', { name: 'Add Rental Details' }).dblclick();
  await field(page, 'Landlord Name').waitFor();
  expect(await requestsTo(page, 'addProperty')).toHaveLength(1);
  expect(await lastBody(page, 'addProperty')).toMatchObject({
    rentAmount: '10000',
    city: 'Bengaluru',
    dueDt: '2024-01-01',
    aggrementEndDt: '2024-04-01',
    user_role: 'TNT',
  });

  // The press comes straight from the name, about which the bank is asked then.
  const { 'Landlord Name': name, ...others } = suresh;
  await fill(page, others);
  await fill(page, { 'Landlord Name': name });
  await press(page, 'Next');
  await enterAccount(page);
  await press(page, 'Add Landlord Details');
  await expect(collects(page)).toBeVisible();
  await answerAlert(page, "don't have registered vpa's", 'OK');
  expect(await lastBody(page, 'addLanlord')).not.toHaveProperty('vortaAccountVO');

  await openRoute(page, 'userDashboard');
  await press(page, 'Add Property');
  await expectEmpty(page, heights);
  await enterProperty(page, { 'Property Name': 'Lake House' });
  await press(page, 'Add Rental Details');
  await expectEmpty(page, suresh);
  await fill(page, { ...suresh, 'Landlord Name': 'Meera Kapoor', 'Mobile Number': '9812345679' });
  await press(page, 'Next');
  await expectEmpty(page, account);
  await enterAccount(page);
  await press(page, 'Add Landlord Details');
  await expect(collects(page)).toBeVisible();
  await answerAlert(page, "don't have registered vpa's", 'OK');

  const landlords = (await requestsTo(page, 'addLanlord')).map(({ body }) =>
    JSON.parse(body ?? ''),
  );
  expect(landlords.map(landlord => landlord.name)).toEqual(['Suresh Kulkarni', 'Meera Kapoor']);
  expect(landlords[0].propertyId).not.toBe(landlords[1].propertyId);
  await chooseAccount(page);
  await expect(button(page, 'Confirm Payment')).toBeVisible();
});

test('a new customer finds his first property again, whichever role he has chosen', async ({
  page,
}) => {
  for (const role of ['Tenant', 'Landlord & Tenant']) {
    await startProgram(page, { customer: 'newcomer', at });
    await press(page, role);
    if (role !== 'Tenant') await openRoute(page, 'WelcomeScreen');
    await press(page, 'Add Property');
    await enterProperty(page);
    await answerNext(page, 'updateProfile', { connection: 'unsent' });
    await press(page, 'Add Rental Details');
    await answerAlert(page, 'Registration Failed try again.', 'OK');
    expect(await deedsOf(page, /added/)).toEqual([]);
    await press(page, 'Add Rental Details');
    await expect(field(page, 'Landlord Name')).toBeVisible();
    await press(page, 'Back');
    await press(page, 'Save Property Details');
    await expect(button(page, 'Add Landlord, ABC Heights')).toBeInViewport();
    await openRoute(page, 'WelcomeScreen');
    await expect(button(page, 'Add Landlord, ABC Heights')).toBeInViewport();

    await page.evaluate(() => window.simulator.restart());
    if (role !== 'Tenant') await page.getByRole('tab', { name: 'Rented Property' }).click();
    await expect(button(page, 'Add Landlord, ABC Heights')).toBeVisible();
  }
});

test('a home that could not be loaded invites nobody to add what may be there', async ({
  page,
}) => {
  await startProgram(page, { customer: 'newcomer', at });
  await press(page, 'Tenant');
  await press(page, 'Add Property');
  await enterProperty(page);
  await answerNext(page, 'addProperty', { connection: 'lost' });
  for (const _ of ['after that', 'at home']) {
    await answerNext(page, 'getDashBoardData1', { status: 504, delay: 30_000 });
  }
  const failure = page.getByText('Your properties could not be loaded.');
  await press(page, 'Add Rental Details');
  await press(page, 'Back to Home');
  await expect(page.getByText('Welcome Back!').last()).toBeInViewport();
  for (const loads of [2, 3]) {
    await expect.poll(() => requestsTo(page, 'getDashBoardData1')).toHaveLength(loads);
    await expect(failure).toHaveCount(0);
    await page.clock.fastForward(30_000);
  }
  await expect(failure.last()).toBeInViewport();
  await expect(page.getByText('Get started by adding your property now!')).toHaveCount(0);
  await expect.poll(() => requestsTo(page, 'getDashBoardData1')).toHaveLength(3);
  await press(page, 'Retry');
  await expect(button(page, 'Add Landlord, ABC Heights')).toBeVisible();
});

test('an addition or removal whose answer got lost is not done a second time', async ({ page }) => {
  await startProgram(page, { customer: 'tenant', at });
  await press(page, 'Add Property');
  await enterProperty(page);
  await answerNext(page, 'addProperty', { connection: 'lost' });
  await press(page, 'Add Rental Details');
  await expect(page.getByText('Failed to save property')).toBeVisible();
  await press(page, 'Back to Home');
  await expect(button(page, 'Add Landlord, ABC Heights')).toBeVisible();
  await press(page, 'Add Property');
  await enterProperty(page);
  await press(page, 'Add Rental Details');

  await fill(page, suresh);
  await press(page, 'Next');
  await enterAccount(page);
  await answerNext(page, 'addLanlord', { connection: 'lost' });
  await press(page, 'Add Landlord Details');
  await answerAlert(page, 'Please try after sometime.', 'OK');
  await press(page, 'Add Landlord Details');
  await expect(collects(page)).toBeVisible();

  await openRoute(page, 'userDashboard');
  await press(page, 'Lakeview 4');
  await answerNext(page, 'addReminder', { connection: 'lost' });
  await press(page, 'Set Reminder');
  await page.getByRole('dialog').getByRole('button', { name: 'Set Reminder' }).click();
  await answerAlert(page, 'Please try after sometime.', 'OK');
  await expect(page.getByText('Reminder Set on 02/01/2024').last()).toBeVisible();
  expect(await deedsOf(page, /added|set/)).toEqual([
    'Property added: ABC Heights',
    'Landlord added: Suresh Kulkarni',
    'Reminder set: Lakeview 4',
  ]);

  const remove = async () => {
    await press(page, 'Delete Property');
    await press(page, 'Yes');
  };
  await answerNext(page, 'deleteLandLord', { connection: 'lost' });
  await remove();
  await answerAlert(page, 'Failed to delete landlord Details.', 'OK');
  await expect(button(page, 'Add New Landlord')).toBeVisible();
  await remove();
  await expect(page.getByText('Selected Property has been Removed')).toBeVisible();
});

test('whether a property was added stays open for its customer, not for the next one', async ({
  page,
}) => {
  const addProperty = async () => {
    await press(page, 'Add Property');
    await enterProperty(page);
    await press(page, 'Add Rental Details');
  };
  await startProgram(page, { customer: 'tenant', at });
  await answerNext(page, 'addProperty', { connection: 'gateway' });
  await addProperty();
  await expect(page.getByText('Failed to save property')).toBeVisible();
  await page.evaluate(() => window.simulator.restart({ customer: 'subtenant' }));
  await expect(button(page, 'Add Property')).toBeVisible();
  const loads = await requestsTo(page, 'getDashBoardData1');
  await addProperty();
  await expect(field(page, 'Landlord Name')).toBeVisible();
  expect(await requestsTo(page, 'getDashBoardData1')).toHaveLength(loads.length);
  expect(await deedsOf(page, /added/)).toHaveLength(2);
});

test('an owner enters a property, which has to be right, and asks its tenant for his credit score', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner', at });
  await press(page, 'Add Property');
  await press(page, 'Add Property Details');
  await answerAlert(page, 'Please accept terms and conditions to proceed', 'OK');
  await page.getByRole('checkbox').click();

  await fill(page, { ...heights, 'PIN Code': '990001' });
  await answerAlert(page, 'Please enter valid pincode', 'OK');
  await press(page, 'Add Property Details');
  await answerAlert(page, 'Please enter valid pincode', 'OK');
  await fill(page, { 'PIN Code': '560001' });
  await page.getByRole('switch').click();
  await fill(page, { 'Maintenance Amount': '10000.01' });
  await press(page, 'Add Property Details');
  await answerAlert(page, 'Maintenance amount should be less than rent amount.', 'OK');
  await fill(page, { 'Maintenance Amount': '10000' });
  await takeDays(page);
  await press(page, 'Add Property Details');
  await expectEmpty(page, ravi);
  expect(await requestsTo(page, 'addProperty')).toHaveLength(1);

  await fill(page, { ...ravi, 'PAN Number': 'ABCPX1234Z' });
  await answerAlert(page, "Entered tenant name doesn't match with the name in Pan Card.", 'OK');
  await fill(page, { 'PAN Number': ravi['PAN Number'] });
  // The bank adds him, and says no more than that.
  await page.route('**/addTenant', async route => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { status: { code: '200' }, body: {} } });
  });
  await answerNext(page, 'getCbillScore', { connection: 'lost' });
  await press(page, 'Check CIBIL Score');
  await answerAlert(page, 'The request may have been sent.', 'Ok');
  await press(page, 'Check CIBIL Score');
  await answerAlert(page, 'Awaiting Confirmation', 'Ok');
  expect(await requestsTo(page, 'getCbillScore')).toHaveLength(1);
  await fill(page, { 'Mobile Number': '9812345671' });
  await press(page, 'Check CIBIL Score');
  await answerAlert(page, 'Awaiting Confirmation', 'Ok');
  expect(await lastBody(page, 'updateTenant')).toMatchObject({ mobileNo: '9812345671' });
  await press(page, 'Update Tenant');
  await expect(collects(page)).toBeVisible();
  expect(await requestsTo(page, 'addTenant')).toHaveLength(1);
});

test('what is changed is sent, and nothing else', async ({ page }) => {
  await startProgram(page, { customer: 'owner', at });
  await press(page, 'See More Properties');
  await press(page, 'Palm Grove 12');
  await press(page, 'Edit Property');
  await press(page, 'Update Property Details');
  await expect(field(page, 'Tenant Name')).toHaveValue('Neha Joshi');
  await press(page, 'Update Tenant');
  await expect(collects(page)).toBeVisible();
  expect(await requestsTo(page, 'updateProperties')).toHaveLength(0);
  expect(await requestsTo(page, 'updateTenant')).toHaveLength(0);

  await openRoute(page, 'userDashboard');
  await press(page, 'Palm Grove 14');
  await press(page, 'Edit Property');
  await press(page, 'Update Property Details');
  await fill(page, { 'Mobile Number': '9812345671' });
  const reply = { status: { code: '200', message: '' }, body: { landlordTenant: [] } };
  await answerNext(page, 'updateTenant', { body: reply });
  await press(page, 'Update Tenant');
  await expect(page.getByText('Your tenant changes have')).toBeVisible();
  await press(page, 'Okay');
  await expect(collects(page)).toBeVisible();
  await openRoute(page, 'userDashboard');
  await expect(button(page, 'Collect Now, Palm Grove 14')).toBeVisible();

  await press(page, 'Palm Grove 14');
  await press(page, 'Edit Property');
  await fill(page, { 'Rent Amount': '34000' });
  await answerNext(page, 'updateProperties', { connection: 'gateway' });
  await press(page, 'Update Property Details');
  await expect(page.getByText(/details. The bank may have saved it all the same/)).toBeVisible();
  await press(page, 'Back to Home');
  await expect(page.getByText('₹34000/month').last()).toBeInViewport();
});

test('who enters a new landlord over the former reads whose account still gets the rent', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await press(page, 'Lakeview 4');
  await press(page, 'Edit Property');
  await press(page, 'Update Rental Details');
  await fill(page, { 'Landlord Name': 'Ravi Kulkarni', 'VPA ID': 'ravi@okpay' });
  await press(page, 'Next');
  await press(page, 'Update Landlord Details');
  await press(page, 'Okay');
  const payee = page.getByText('Payee Name').filter({ visible: true });
  await chooseAccount(page);
  await expect(payee.locator('..')).toContainText('Suresh Kulkarni');

  await openRoute(page, 'userDashboard');
  await press(page, 'Pay Now, Lakeview 4');
  await chooseAccount(page);
  await expect(payee.locator('..')).toContainText('Suresh Kulkarni');
});

test('a form stays as it is filled in while its customer types, and when the bank can check nothing', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner', at });
  await button(page, 'Add Property').waitFor();
  await openRoute(page, 'AddTenantRevamp', { property: { propertyId: '1' } });
  const { 'PAN Number': pan, ...others } = ravi;
  for (const [label, text] of Object.entries(others)) {
    await page.clock.runFor(200_000);
    await fill(page, { [label]: text });
  }
  await answerNext(page, 'validatePAN', { connection: 'lost' });
  await fill(page, { 'PAN Number': pan });
  await expect.poll(() => requestsTo(page, 'validatePAN')).toHaveLength(1);

  await answerNext(page, 'validatePAN', { connection: 'silent' });
  await press(page, 'Add Tenant');
  await page.clock.runFor(61_000);
  await answerAlert(page, 'Failed to Validate Pan', 'OK');
  await answerNext(page, 'qorviValidateVPA', { connection: 'lost' });
  await press(page, 'Add Tenant');
  await answerAlert(page, 'Unable to validate vpa', 'Ok');
  await expect(field(page, 'Tenant Name')).toHaveValue('Ravi Kumar');
  await press(page, 'Add Tenant');
  await expect(collects(page)).toBeVisible();
});

test('the business host takes a landlord with a password, and not without it', async ({ page }) => {
  await startProgram(page, { customer: 'tenant', from: 'KALVO', os: 'ios', at });
  await press(page, 'Lakeview 4');
  await press(page, 'Edit Property');
  await fill(page, { 'Rent Amount': '29000' });
  await press(page, 'Update Rental Details');
  await press(page, 'Okay');
  expect(await lastBody(page, 'updateProperties')).toMatchObject({
    rentAmount: '29000',
    aggrementStartDt: '2023-05-01',
  });

  await fill(page, { 'Email ID': 'kulkarni@example.com' });
  await press(page, 'Next');
  await press(page, 'Update Landlord Details');
  await page.getByRole('dialog', { name: 'Verification' }).getByLabel('Close').click();
  expect(await requestsTo(page, 'updatetLandlord')).toHaveLength(0);
  await press(page, 'Update Landlord Details');
  await enterPassword(page);
  await press(page, 'Okay');
  await expect(collects(page)).toBeVisible();
  expect(await lastBody(page, 'updatetLandlord')).toMatchObject({
    emailId: 'kulkarni@example.com',
    account: { accType: 'SA', payeeId: 'P1002', beneficiaryID: 'B-P1002' },
    vortaAccountVO: { callMode: 'Proceed', bankType: 'OTHERS' },
  });

  await openRoute(page, 'userDashboard');
  await press(page, 'Add Property');
  await enterProperty(page);
  await press(page, 'Add Rental Details');
  await fill(page, suresh);
  await press(page, 'Next');
  await page.getByRole('radio', { name: 'Other Bank' }).click();
  await fill(page, { 'IFSC Code': 'MAPB0004411' });
  await enterAccount(page);
  await press(page, 'Add Landlord Details');
  await enterPassword(page);
  await expect(collects(page)).toBeVisible();
  const { vortaAccountVO } = await lastBody(page, 'addLanlord');
  const sent = (await requestsTo(page, 'generateOtp')).at(-1);
  const { body } = JSON.parse(sent?.reply ?? '');
  expect(vortaAccountVO).toMatchObject({ bankType: 'OTHER', tokenID: body.tokenID });
});

test('a blank or a letter more in a stored name that fills its field takes none of it', async ({
  page,
}) => {
  const name = 'Sri Lakshmi Narasimha Properties Joshila';
  await page.route(/getDashBoardData1/, async route => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('Neha Joshi', name) });
  });
  await startProgram(page, { customer: 'owner', at });
  await press(page, 'See More Properties');
  await press(page, 'Palm Grove 12');
  await press(page, 'Edit Property');
  await press(page, 'Update Property Details');
  await field(page, 'Tenant Name').press('End');
  await field(page, 'Tenant Name').pressSequentially(' ');
  for (const place of ['End', 'Home']) {
    await field(page, 'Tenant Name').press(place);
    await field(page, 'Tenant Name').pressSequentially('x');
    await answerAlert(page, 'Exceeded Maximum Length of 40 characters', 'OK');
  }
  await press(page, 'Update Tenant');
  await expect(collects(page)).toBeVisible();
});
