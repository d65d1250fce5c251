import { expect, type Page, test } from '@playwright/test';
import {
  answerAlert,
  answerNext,
  deedsOf,
  expectEnded,
  openRoute,
  pressBack,
  requestsTo,
  type StartOptions,
  startProgram,
} from './phone';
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

async function startManaging(page: Page, choice: StartOptions) {
  await startProgram(page, { at: '2024-01-01T10:00:00+05:30', ...choice });
  await button(page, 'Add Property').waitFor();
  await openRoute(page, 'Manage');
}

const show = (page: Page, tab: string) => page.getByRole('tab', { name: tab }).last().click();

test('an owner finds a property, sees what his tenants share, and deletes a tenant and a reminder', async ({
  page,
}) => {
  await startManaging(page, { customer: 'owner' });
  const search = page.getByLabel('Search');
  await search.fill('pALM');
  await expect(button(page, 'Palm Grove 14')).toBeVisible();
  await expect(button(page, 'Garden House')).toHaveCount(0);
  await search.fill('Lakeside');
  await expect(page.getByText('No Results Found')).toBeVisible();

  await show(page, 'Tenants');
  await press(page, 'View CIBIL Score');
  await expect(page.getByRole('dialog', { name: 'Cibil Score' })).toContainText('Neha Joshi');
  await press(page, 'Ok');
  await press(page, 'Check CIBIL Score');
  await answerAlert(page, /Success.*waiting for tenant/, 'Ok');
  await press(page, 'Awaiting Response');
  await answerAlert(page, 'Awaiting Confirmation', 'Ok');
  expect(await requestsTo(page, 'getCbillScore')).toHaveLength(1);

  await pressTwiceOn(button(page, 'Delete Neha Joshi'));
  await answerAlert(page, 'Delete Tenant?', 'Cancel');
  await answerNext(page, 'deleteTenant', { body: { status: { code: '200' }, body: {} } });
  await press(page, 'Delete Neha Joshi');
  await answerAlert(page, 'Delete Tenant?', 'Ok');
  await answerAlert(page, 'Failed to delete Tenant.', 'OK');
  await press(page, 'Delete Neha Joshi');
  await answerAlert(page, 'Delete Tenant?', 'Ok');
  await expect(button(page, 'Delete Neha Joshi')).toHaveCount(0);
  await expect(button(page, 'Delete Imran Shaikh')).toBeVisible();

  await show(page, 'Reminders');
  await expect(page.getByText('1 day to go')).toBeVisible();
  // The bank deletes it, but its answer is lost.
  await answerNext(page, 'deleteReminder', { connection: 'lost' });
  await pressTwiceOn(button(page, 'Delete Palm Grove 12'));
  await answerAlert(page, 'Delete Reminder?', 'Ok');
  await answerAlert(page, 'Failed to delete Reminder.', 'OK');
  await expect(page.getByText('No Reminders Found....')).toBeVisible();
});

test('no list is called empty that could not be loaded', async ({ page }) => {
  await startManaging(page, { customer: 'tenant' });
  await answerNext(page, 'getReminders', { connection: 'lost' });
  await show(page, 'Reminders');
  await expect(page.getByText('Your records could not be loaded.')).toBeVisible();
  await press(page, 'Retry');
  await expect(page.getByText('No Reminders Found....')).toBeVisible();
});

test('a search ends with its field, once few properties are left', async ({ page }) => {
  await startManaging(page, { customer: 'owner' });
  await page.getByLabel('Search').fill('Garden');
  await press(page, 'Garden House');
  await press(page, 'DELETE');
  await answerAlert(page, 'Delete Property?', 'Ok');
  await expect(button(page, 'Palm Grove 12')).toBeInViewport();
  await expect(page.getByLabel('Search')).toHaveCount(0);
});

test('a landlord goes at once on the retail host, and with a password on the business host', async ({
  page,
}) => {
  for (const from of ['Harlune', 'KALVO'] as const) {
    await startManaging(page, { customer: 'tenant', from });
    await show(page, 'Landlords');
    await press(page, 'Delete Suresh Kulkarni');
    await answerAlert(page, 'Delete Owner?', 'Ok');
    if (from === 'KALVO') await enterClassicPassword(page);
    await expect(page.getByText('No Landlords Found....')).toBeVisible();
    expect(await requestsTo(page, 'generateOtp')).toHaveLength(from === 'KALVO' ? 1 : 0);
    expect(await requestsTo(page, 'deleteLandLord')).toHaveLength(1);
    expect(await lastBody(page, 'deleteLandLord')).toMatchObject(
      from === 'KALVO'
        ? { deleteAccountRequestVO: { bankType: 'OTHER', manageType: 'D', otpType: 'KELMOTP' } }
        : { harluneDeletePayeeRequestVO: { timeStamp: '01 - 01 - 2024' } },
    );
  }
});

test('of two landlords with one nickname the customer reads which one goes', async ({ page }) => {
  await startManaging(page, { customer: 'subtenant' });
  await show(page, 'Landlords');
  await expect(page.getByText('Rao sisters (Anita@okpay)')).toBeVisible();
  const status = { code: '145', message: 'She was added less than 30 minutes ago.' };
  await answerNext(page, 'deleteLandLord', { body: { status, body: {} } });
  await press(page, 'Delete Sunita Rao');
  await answerAlert(page, 'Delete Owner?', 'Ok');
  await answerAlert(page, status.message, 'OK');
  await press(page, 'Delete Sunita Rao');
  await answerAlert(page, 'Do you want to delete Rao sisters (Sunita@okpay)?', 'Ok');
  await expect(button(page, 'Delete Sunita Rao')).toHaveCount(0);
  await expect(button(page, 'Delete Anita Rao')).toBeVisible();
});

test('who rents too and has deleted her only tenant has nobody to collect from', async ({
  page,
}) => {
  await startManaging(page, { customer: 'both' });
  await show(page, 'Tenants');
  await press(page, 'Delete Farhan Qureshi');
  await answerAlert(page, 'Delete Tenant?', 'Ok');
  await expect(button(page, 'Delete Farhan Qureshi')).toHaveCount(0);
  await openRoute(page, 'NewDashboard');
  await press(page, 'Collect Rent');
  await answerAlert(page, 'No Tenants linked yet', 'Cancel');
});

test('who becomes an owner finds his tenants under "Manage", but only once the bank has saved it', async ({
  page,
}) => {
  await startManaging(page, { customer: 'tenant' });
  await expect(page.getByRole('tab', { name: 'Landlords' })).toBeVisible();
  await pressBack(page);
  await press(page, 'My Profile');
  await fill(page, { Name: '' });
  await press(page, 'NEXT');
  await answerAlert(page, 'Name cannot be blank', 'OK');
  await fill(page, { Name: 'Asha' });
  await choose(page, 'Tagging', /^Property Owner$/);
  await answerNext(page, 'updateProfile', { connection: 'unsent' });
  await press(page, 'NEXT');
  await answerAlert(page, 'Registration Failed try again.', 'OK');
  await press(page, 'Back');

  await press(page, 'My Profile');
  await expect(field(page, 'Name')).toHaveValue('Asha Verma');
  await expect(page.getByRole('combobox', { name: 'Tagging' }).last()).toHaveText('Tenant');
  await choose(page, 'Tagging', /^Property Owner$/);
  await press(page, 'NEXT');
  // Owners who aren't enrolled for collections by card come to that next.
  await expect(page.getByRole('heading', { name: 'Enroll' })).toBeVisible();
  expect(await lastBody(page, 'updateProfile')).toMatchObject({
    tagging: 'LRD',
    name: 'Asha Verma',
  });
  await openRoute(page, 'Manage');
  await show(page, 'Tenants');
  await press(page, 'ADD TENANT');
  await answerAlert(page, 'No Properties Added', 'OK');
});

test('who takes a letter from a long name in his profile keeps the rest', async ({ page }) => {
  await startProgram(page, { customer: 'owner' });
  await button(page, 'Add Property').waitFor();
  const name = 'Sri Venkateswara Traders and Enterprises Private Limited';
  await openRoute(page, 'UpdateProfile', { user: { fullName: `${name}d`, tagging: 'LRD' } });
  await field(page, 'Name').press('End');
  await field(page, 'Name').press('Backspace');
  await press(page, 'NEXT');
  await expect.poll(() => deedsOf(page, new RegExp(`^Profile: LRD, ${name},`))).not.toEqual([]);
});

test('from the classic homes an owner collects rent by UPI, and a new customer registers', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner' });
  await button(page, 'Add Property').waitFor();
  await openRoute(page, 'LandlordHome');
  await answerNext(page, 'qorviVpaList', { body: { status: { code: '147' } } });
  await press(page, 'Collect Rent');
  await answerAlert(page, /Failure.*Please try again later/, 'OK');
  await press(page, 'Collect Rent');
  await expect(button(page, 'Collect Rent')).toBeHidden();

  await openRoute(page, 'Profile');
  await fill(page, { Name: '' });
  await press(page, 'NEXT');
  await answerAlert(page, 'Name cannot be blank', 'OK');
  await fill(page, { Name: 'Kavya' });
  await answerNext(page, 'getDashBoardData1', { connection: 'unsent' });
  await press(page, 'NEXT');
  await answerAlert(page, 'Please try after sometime.', 'Ok');
  await expectEnded(page);
});
