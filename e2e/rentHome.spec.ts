import { expect, type Page, test } from '@playwright/test';
import {
  answerAlert,
  answerNext,
  expectEnded,
  openRoute,
  pressBack,
  requestsTo,
  startProgram,
} from './phone';
import { button, press } from './rentRoad';

const at = '2024-01-01T10:00:00+05:30';
const refusal = { body: { status: { code: '100', message: 'Refused' } } };

const opened = (page: Page, heading: string) =>
  expect(page.getByRole('heading', { name: heading, exact: true }).last()).toBeInViewport();

async function bodiesOf(page: Page, path: string) {
  const requests = await requestsTo(page, path);
  return requests.map(({ body }) => JSON.parse(body ?? 'null'));
}

test('an owner enrols his account once, also when the new dashboard gets lost', async ({
  page,
}) => {
  await startProgram(page, { customer: 'newcomer', at });
  await press(page, 'Landlord');
  await opened(page, 'Rent Collection Enrollment');
  const enrol = button(page, 'Continue to Enroll');
  await expect(enrol).toBeDisabled();

  async function chooseAccount() {
    await page.getByRole('combobox').last().click();
    await page.getByRole('radio', { name: 'SBA | 50100012345678' }).click();
    await enrol.click();
  }
  await answerNext(page, 'sorvexMerchantRegistration', { connection: 'gateway' });
  await answerNext(page, 'getDashBoardData1', { connection: 'lost' });
  await chooseAccount();
  await expect(page.getByText('Something went wrong. Please try after sometime')).toBeVisible();

  await openRoute(page, 'merchantEnrollment');
  await opened(page, 'Rent Collection Enrollment');
  await answerAlert(page, 'You are already enrolled', 'Cancel');
  await chooseAccount();
  await expect(page.getByText('Successfully Enrolled!')).toBeVisible();
  const [request, ...others] = await bodiesOf(page, 'sorvexMerchantRegistration');
  expect(others).toHaveLength(0);
  expect(Object.entries(request).filter(([, value]) => value !== '')).toEqual([
    ['PAN_GIR_NUM', 'DLMPS9047E'],
    ['creditAccountNumber', '50100012345678'],
    ['emailId', 'dev.sharma@example.com'],
    ['merchantName', 'Dev Sharma'],
    ['merchant_shortname', 'Dev Sharma'],
    ['mobileNo', '9820011111'],
  ]);
  expect(Object.keys(request)).toHaveLength(19);

  await press(page, 'Okay');
  await expect(page.getByText('Collect Rent with ease')).toBeInViewport();
  await page.evaluate(() => window.simulator.restart());
  await expect(page.getByText('Collect Rent with ease')).toBeInViewport();
  await press(page, 'Back');
  await expectEnded(page);
});

test('a role is sent until the bank has taken it, and a lost connection is told once', async ({
  page,
}) => {
  await startProgram(page, { customer: 'newcomer', at });
  await press(page, 'Tenant');
  await opened(page, 'Tenant');
  expect(await requestsTo(page, 'updateProfile')).toHaveLength(0);

  await answerNext(page, 'updateProfile', { connection: 'lost' });
  await answerNext(page, 'updateProfile', { connection: 'lost' });
  await openRoute(page, 'userDashboard');
  await expect(page.getByText('Registration Failed try again.')).toBeVisible();
  await press(page, 'Retry');
  await expect.poll(() => requestsTo(page, 'updateProfile')).toHaveLength(2);

  async function openAnew() {
    await press(page, 'Help');
    await opened(page, 'Help');
    await pressBack(page);
    await opened(page, 'Tenant');
  }
  await answerNext(page, 'updateProfile', refusal);
  for (const sent of [3, 4, 4]) {
    await openAnew();
    await expect.poll(() => requestsTo(page, 'updateProfile')).toHaveLength(sent);
  }
  expect((await bodiesOf(page, 'updateProfile')).at(-1)).toEqual({
    tagging: 'TNT',
    name: 'Dev Sharma',
    pan: 'DLMPS9047E',
  });
});

test('the dashboard shows the first two properties with their rent and the next step', async ({
  page,
}) => {
  await startProgram(page, { customer: 'newcomer', at });
  await opened(page, 'Dravolumen');
  const property = { userRole: 'LRD', rentAmount: 900, dueDt: '2024-02-05' };
  const tenant = (propertyId: string, lastPaidFlag: number) => ({
    type: 'TNT',
    propertyId,
    lastPaidFlag,
    landlordTenantId: `${propertyId}${lastPaidFlag}`,
  });
  await answerNext(page, 'getDashBoardData1', {
    body: {
      status: { code: '200' },
      body: {
        properties: {
          1: { ...property, propertyId: '1', name: 'Empty House' },
          2: { ...property, propertyId: '2', name: 'Ten Letter', propertyCharge: [{ amount: 50 }] },
          3: { ...property, propertyId: '3', name: 'Eleven Lett' },
        },
        landlordTenants: [tenant('3', 1), tenant('2', 1), tenant('2', 0)],
      },
    },
  });
  await page.evaluate(() => window.simulator.restart({ customer: 'owner' }));
  await opened(page, 'Landlord');
  await expect(page.getByText(/^(Ten|Eleven|Empty)/)).toHaveText(['Ten Letter', 'Eleven Let...']);
  await expect(page.getByText(/month$/)).toHaveText(['₹950/month', '₹900/month']);
  await expect(page.getByText(/^Rent (Due|Paid)$/)).toHaveText(['Rent Due', 'Rent Paid']);

  await press(page, 'Set Reminder, Eleven Lett');
  await expect(page.getByRole('dialog', { name: 'Set Reminder' })).toBeVisible();
  await pressBack(page);
  await press(page, 'See More Properties');
  await expect(page.getByText('Welcome Back!')).not.toBeInViewport();
});

test('the profile is saved before it says so, and refuses an address that is none', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner', at });
  await press(page, 'My Profile');
  await press(page, 'Edit');
  const email = page.getByRole('textbox', { name: 'Email ID' });
  await email.fill('rohan@');
  await press(page, 'Save Changes');
  await answerAlert(page, 'Please enter valid email-id.', 'OK');
  await email.fill('rohan@mehta.in');
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'Tenant', exact: true }).click();

  await answerNext(page, 'updateProfile', refusal);
  await press(page, 'Save Changes');
  await answerAlert(page, 'Registration Failed. Please try again.', 'OK');
  await press(page, 'Save Changes');
  await expect(page.getByText('Changes Saved.')).toBeVisible();
  const changes = await bodiesOf(page, 'updateProfile');
  expect(changes).toEqual(Array(2).fill({ tagging: 'TNT', email_id: 'rohan@mehta.in' }));
  await press(page, 'Okay');

  await press(page, 'Next');
  await expect(page.getByText('Pay Rent with ease').last()).toBeInViewport();
});

test('who is not enrolled passes the enrolment on the way back from his profile', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at });
  await press(page, 'My Profile');
  await opened(page, 'My Profile');
  await press(page, 'Back');
  await opened(page, 'Rent Collection Enrollment');
  await press(page, 'Back');
  await expect(page.getByText('Welcome Back!')).toBeInViewport();
});

test('who becomes an owner too still finds his flat, after an enrolment and at the next start', async ({
  page,
}) => {
  const flat = button(page, 'Pay Now, Lakeview 4');
  await startProgram(page, { customer: 'tenant', at });
  await press(page, 'My Profile');
  await press(page, 'Back');
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'SBA | 50100012345678' }).click();
  await press(page, 'Continue to Enroll');
  await press(page, 'Okay');
  await expect(flat).toBeInViewport();

  await press(page, 'My Profile');
  await press(page, 'Edit');
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'Property Owner & Tenant' }).click();
  await press(page, 'Next');
  for (const _ of ['now', 'at the next start']) {
    await expect(page.getByText('Collect Rent with ease')).toBeInViewport();
    await page.getByRole('tab', { name: 'Rented Property' }).click();
    await expect(flat).toBeInViewport();
    await page.evaluate(() => window.simulator.restart());
  }
});

test('only the business host pays to account details, and only the other one speaks of schedules', async ({
  page,
}) => {
  const scheduled = button(page, 'Scheduled Payments');
  const banner = 'Pay with landlord details. Straight to a bank account';
  await startProgram(page, { customer: 'tenant', at });
  await scheduled.click();
  await answerAlert(page, /Schedule Payment\s*Coming Soon/, 'Ok');
  await press(page, banner);
  await answerAlert(page, /Pay With Landlord Details\s*Coming Soon/, 'Ok');

  await page.evaluate(() => window.simulator.restart({ from: 'KALVO' }));
  await press(page, banner);
  await expect(page.getByText('Welcome Back!')).not.toBeInViewport();
  await expect(scheduled).toHaveCount(0);
});
