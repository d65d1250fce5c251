import { expect, test } from '@playwright/test';
import {
  answerAlert,
  answerNext,
  expectEnded,
  openRoute,
  pressBack,
  requestsTo,
  startProgram,
} from './phone';
import { button, enterPassword, field, press } from './rentRoad';

test('an owner comes home by the back key, and collects by UPI into an address of his own', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner', from: 'KALVO' });
  await press(page, 'See More Properties');
  // Once it has loaded: the loader keeps the back key too.
  await page.getByRole('tab', { name: 'Occupied' }).click({ trial: true });
  await pressBack(page);
  await expect(page.getByText('31000/Monthly')).toBeInViewport();

  const collect = button(page, 'Collect Rent');
  async function collectByUpi() {
    await collect.click();
    await answerAlert(page, 'Please select mode for collecting rent from your tenant.', 'UPI');
  }
  const none = { status: { code: '200' }, body: { va: [] } };
  await answerNext(page, 'listVirtualAddresses', { body: none });
  await collectByUpi();
  await answerAlert(page, /^Failure.*registered vpa's/, 'OK');
  const refused = { status: { code: '147' }, body: { message: 'Register first' } };
  await answerNext(page, 'listVirtualAddresses', { body: refused });
  await collectByUpi();
  await answerAlert(page, /^Failure.*Register first/, 'OK');
  await collectByUpi();
  await expect(collect).not.toBeInViewport();
});

test('the walkthrough leads to the classic home, where the back key belongs to the tab shown', async ({
  page,
}) => {
  await startProgram(page, { customer: 'both' });
  await expect(page.getByText('Welcome Back!')).toBeVisible();
  await openRoute(page, 'Intro');
  for (const text of ['Tab for Dashboard', 'Tab for Owner', 'Tab for Favourites']) {
    await expect(page.getByRole('dialog', { name: text })).toBeInViewport();
    await press(page, 'Next');
  }
  await press(page, 'Skip');

  const tabs = page.getByRole('tab', { name: 'Dashboard' });
  await tabs.last().click();
  await page.getByRole('tab', { name: 'Tenant', exact: true }).last().click();
  await expect(page.getByRole('tab', { name: 'Tenant', exact: true })).toHaveCount(2);
  await expect(page.getByText('Rent Unpaid')).toBeInViewport();
  await pressBack(page);
  await answerAlert(page, 'Are you sure you want to exit from Dravolumen?', 'Cancel');
  await tabs.first().click();
  await expect(button(page, 'Pay Rent')).toBeInViewport();
  await pressBack(page);
  await expectEnded(page);
});

test('nothing leads back into a walkthrough that is over', async ({ page }) => {
  await startProgram(page, { customer: 'both' });
  await expect(page.getByText('Welcome Back!')).toBeVisible();
  await openRoute(page, 'Intro');
  await press(page, 'Skip');
  await page.getByRole('tab', { name: 'Favourites' }).click();
  await expect(page.getByRole('heading', { name: 'Favourites', exact: true })).toBeInViewport();
  await pressBack(page);
  await expect(page.getByText('Welcome Back!')).toBeVisible();
});

test('the sign-up to the digital locker takes twelve digits, two consents and a password', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant' });
  await expect(page.getByText('Welcome Back!')).toBeVisible();
  await openRoute(page, 'DigitalLocker');
  const verify = button(page, 'Verify');
  await verify.click();
  await answerAlert(page, 'Please select account number', 'OK');
  await page.getByRole('combobox').last().click();
  await page.getByRole('radio', { name: '50100012345678' }).click();

  const aadhaar = field(page, 'Aadhaar Number');
  await aadhaar.fill('12341234123');
  await verify.click();
  await answerAlert(page, 'Please fill valid Aadhar number.', 'OK');
  await aadhaar.fill('1234123412345');
  await answerAlert(page, 'Exceeded Maximum Length of 12 characters', 'OK');
  await expect(aadhaar).toHaveValue('12341234123');
  await aadhaar.fill('1234 1234 1234');

  await page.getByRole('checkbox', { name: 'I have read' }).click();
  await verify.click();
  await answerAlert(page, 'Please accept to share your Aadhaar Number', 'OK');
  await page.getByRole('checkbox', { name: 'By clicking the proceed button' }).click();
  await verify.click();
  await enterPassword(page);
  await press(page, 'I Agree');
  await expect(aadhaar).toHaveValue('123412341234');
  expect(await requestsTo(page, 'generateOtp')).toHaveLength(1);
});
