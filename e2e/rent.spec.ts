import { expect, type Page, test } from '@playwright/test';
import {
  answerAlert,
  answerNext,
  callsOf,
  expectEnded,
  openRoute,
  pressBack,
  requestsTo,
  setInFront,
  startProgram,
} from './phone';

const pings = (page: Page) => callsOf(page, 'HostNativeLibrary', 'extendSession');

const opened = (page: Page, screen: string) =>
  expect(page.getByRole('heading', { name: screen })).toBeVisible();

async function authentication(page: Page) {
  await expect.poll(() => requestsTo(page, 'authenticate')).toHaveLength(1);
  const [request] = await requestsTo(page, 'authenticate');
  return JSON.parse(request?.body ?? 'null');
}

/** Starts once more, so that answers can be planned before the first request. */
async function restart(page: Page, customer: string) {
  await page.evaluate(name => window.simulator.restart({ customer: name }), customer);
}

test('the retail host starts with the savings account and is pinged after 90 seconds', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', os: 'ios', at: '2027-01-12T10:00:00+05:30' });
  await opened(page, 'Tenant');
  expect(await authentication(page)).toMatchObject({
    custId: 'TENANT01',
    accountNo: '50100012345678',
    channel: 'HLN',
    platForm: 'ios',
  });
  await page.clock.runFor(80_000);
  expect(await pings(page)).toHaveLength(0);
  await page.clock.runFor(10_000);
  expect(await pings(page)).toEqual([['HostNativeLibrary', 'extendSession', 'EXTENDSESSION']]);

  await page.getByRole('button', { name: 'Back' }).click();
  await expectEnded(page);
});

test('the business host starts with the company and its first account', async ({ page }) => {
  await startProgram(page, { customer: 'tenant', from: 'KALVO' });
  expect(await authentication(page)).toMatchObject({
    custBayId: 'CORP4411',
    custId: 'CORP4411',
    accountNo: '50200087654321',
    channel: 'KALV',
    platForm: 'Android',
  });
});

test('the page of a failure says what failed, and leads back to the dashboard', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant' });
  await opened(page, 'Tenant');
  await openRoute(page, 'Error', { text: 'Pay with account failed.' });
  await expect(page.getByText('Pay with account failed.')).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Welcome Back!')).toBeInViewport();
});

test('the role chooses the first screen', async ({ page }) => {
  await startProgram(page, { customer: 'newcomer' });
  await opened(page, 'Dravolumen');
  expect(await requestsTo(page, 'getDashBoardData1')).toHaveLength(0);

  const rented = { propertyId: '1', name: 'House', userRole: 'TNT' };
  for (const { tagging, text } of [
    { tagging: 'TNT', text: 'Welcome Back!' },
    { tagging: 'LNT', text: 'Collect Rent with ease' },
  ]) {
    const status = { code: '200', message: 'Success' };
    await answerNext(page, 'authenticate', { body: { status, body: { tagging, authToken: 'a' } } });
    await answerNext(page, 'getDashBoardData1', {
      body: { status, body: { properties: { 1: rented } } },
    });
    await restart(page, 'tenant');
    await expect(page.getByText(text)).toBeVisible();
  }
});

test('a start that fails says so and returns to the host', async ({ page }) => {
  await startProgram(page, { customer: 'newcomer', at: '2027-01-12T10:00:00+05:30' });
  await opened(page, 'Dravolumen');
  const failures = [
    { customer: 'tenant', answer: { body: { status: { code: 200 }, body: { tagging: 'TNT' } } } },
    { customer: 'tenant', answer: { connection: 'unsent' as const } },
    { customer: 'withoutSavings' },
    { customer: 'garbled' },
  ];
  for (const { customer, answer } of failures) {
    if (answer) await answerNext(page, 'authenticate', answer);
    await restart(page, customer);
    await answerAlert(page, /Failure\s*Please try after sometime\./, 'Ok');
    await expectEnded(page);
    await page.clock.runFor(100_000);
    expect(await pings(page)).toHaveLength(0);
  }

  // Of one that fails while he is in another app, the next customer hears nothing.
  await setInFront(page, false);
  await restart(page, 'garbled');
  await page.clock.runFor(1000);
  await restart(page, 'newcomer');
  await opened(page, 'Dravolumen');
  await setInFront(page, true);
  await page.clock.runFor(1000);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('of two landlords with one name, the one that was picked is taken', async ({ page }) => {
  await startProgram(page, { program: 'Sample', target: 'rentWidgets' });
  for (const picker of ['Pay To', 'Please Select Your Landlord']) {
    await page.getByRole('combobox', { name: picker }).click();
    await page.getByRole('radio', { name: 'Ravi Kumar (ravi.k@upi)' }).click();
    await expect(page.getByText('Said: landlord 2')).toBeAttached();
    await page.getByRole('combobox', { name: picker }).click();
    await expect(page.getByRole('radio', { checked: true })).toHaveText(/ravi.k@upi/);
    await pressBack(page);
  }
});

test('fields report what they show: shortened, in capitals, complete', async ({ page }) => {
  await startProgram(page, { program: 'Sample', target: 'rentWidgets' });
  const name = page.getByLabel('Landlord Name');
  await name.pressSequentially('ab1');
  await expect(page.getByText('It is too short')).toBeVisible();
  for (const [start, end] of [
    ['abcdefghij', ' l'],
    ['abcdefghijk', ' m'],
  ] as const) {
    await name.fill(start);
    await name.press('End');
    await name.pressSequentially(end);
    await answerAlert(page, 'Exceeded Maximum Length of 12 characters', 'OK');
    await expect(name).toHaveValue(start);
    await expect(page.getByText(`Said: ${start}`, { exact: true })).toBeVisible();
  }
  await name.selectText();
  await page.keyboard.insertText('Nopqrstuvwxyz');
  await answerAlert(page, 'Exceeded Maximum Length of 12 characters', 'OK');
  await expect(name).toHaveValue('Nopqrstuvwx');

  await page.getByLabel('IFSC Code').pressSequentially('mapb0001234');
  await expect(page.getByText('Said: IFSC MAPB0001234')).toBeVisible();
  await page.getByLabel('PIN Code').pressSequentially('411004');
  await expect(page.getByText('Said: PIN 411004')).toBeVisible();
  await page.getByLabel('PIN Code').press('1');
  await expect(page.getByText('Letters only, please')).toBeVisible();
  await expect(page.getByLabel('City')).not.toBeEditable();

  const missing = page.getByLabel('PAN Number');
  await page.getByRole('button', { name: 'Credit score' }).scrollIntoViewIfNeeded();
  await expect(missing).not.toBeInViewport();
  await page.getByRole('button', { name: 'Pay Rent' }).click();
  await expect(missing).toBeInViewport();
});

test('a one-time password needs all six digits', async ({ page }) => {
  await startProgram(page, {
    program: 'Sample',
    target: 'rentWidgets',
    at: '2027-01-12T10:00:00+05:30',
  });
  await page.getByRole('button', { name: 'One-time password', exact: true }).click();
  await expect(page.getByText('mobile number 98******45')).toBeVisible();
  const submit = page.getByRole('button', { name: 'Submit OTP' });
  await page.getByLabel('Digit 1').click();
  // A slow phone moves the focus later than the next key comes.
  await page.evaluate(() => {
    const { focus } = HTMLElement.prototype;
    HTMLElement.prototype.focus = function () {
      setTimeout(() => focus.call(this), 200);
    };
  });
  // He takes all back, with a press too many.
  await page.keyboard.type('47', { delay: 100 });
  await page.clock.runFor(1000);
  for (const _ of '123') await page.keyboard.press('Backspace', { delay: 50 });
  await page.clock.runFor(1000);
  await page.keyboard.type('475', { delay: 100 });
  // He corrects the last two.
  await page.clock.runFor(1000);
  await page.getByLabel('Digit 2').click();
  await page.keyboard.type('8291', { delay: 100 });
  await submit.click();
  await answerAlert(page, 'Please fill in all the fields', 'OK');
  // He takes two back, faster than the focus follows.
  await page.getByLabel('Digit 6').click();
  await page.keyboard.press('Backspace', { delay: 100 });
  // A phone may tell one press twice.
  await page.evaluate(() => {
    const press = { key: 'Backspace', bubbles: true };
    for (const _ of '12')
      document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', press));
  });
  await page.clock.runFor(1000);
  await page.keyboard.type('91', { delay: 100 });
  await page.getByLabel('Digit 6').fill('9');
  await page.keyboard.type('3');
  await submit.click();
  await expect(page.getByText('Said: OTP 482913')).toBeAttached();
});

test('the classic password sheet resends after 30 seconds, and again after 30 more', async ({
  page,
}) => {
  await startProgram(page, {
    program: 'Sample',
    target: 'rentWidgets',
    at: '2027-01-12T10:00:00+05:30',
  });
  await page.getByRole('button', { name: 'Classic one-time password' }).click();
  const resend = page.getByRole('button', { name: /Resend OTP/ });
  await expect(resend).toBeDisabled();
  await page.clock.runFor(31_000);
  await resend.click();
  await expect(page.getByText('Said: resent')).toBeAttached();
  await expect(resend).toBeDisabled();
});
