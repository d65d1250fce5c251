import { expect, type Page, test } from '@playwright/test';
import {
  answerAlert,
  answerNext,
  callsOf,
  expectEnded,
  pressBack,
  requestsTo,
  startProgram,
} from './phone';

const cab = { target: 'OLA' };
const header = (page: Page, title: string) => page.getByRole('heading', { name: title });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a customer links his cab account once, though its page ends twice, and comes to the home', async ({
  page,
}) => {
  await startProgram(page, { ...cab, customer: 'newRider' });
  const operator = page.frameLocator('iframe');
  await expect(operator.getByLabel('Phone')).toHaveValue('+91 9820033333');
  await operator.locator('form').evaluate((form: HTMLFormElement) => {
    form.requestSubmit();
    form.requestSubmit();
  });
  await expect(header(page, 'Book Ride')).toBeVisible();
  const [update, ...others] = await requestsTo(page, '/updateUserToken');
  expect(others).toEqual([]);
  expect(JSON.parse(update?.body ?? '')).toMatchObject({
    access_token: expect.stringMatching(/^[-\w]+==$/),
    token_type: 'bearer',
  });
});

test('a customer who does not link his account returns to the host at once', async ({ page }) => {
  await startProgram(page, { ...cab, customer: 'newRider' });
  await page.frameLocator('iframe').getByRole('button', { name: 'Not now' }).click();
  await expectEnded(page);
  expect(await requestsTo(page, '/updateUserToken')).toEqual([]);
});

test('a customer whose account could not be linked is told so and returns to the host', async ({
  page,
}) => {
  await startProgram(page, { ...cab, customer: 'newRider' });
  await answerNext(page, '/updateUserToken', { connection: 'unsent' });
  await page.frameLocator('iframe').getByRole('button', { name: 'Link account' }).click();
  const failed = page.getByRole('dialog', { name: 'Failed' });
  await expect(failed).toBeVisible();
  await page.mouse.click(200, 100);
  await expect(failed).toBeVisible();
  await button(page, 'OK').click();
  await expectEnded(page);
});

test('a ride under way is followed from the start; the back key leads to the cabs, then to the host', async ({
  page,
}) => {
  await startProgram(page, { ...cab, customer: 'passenger', at: '2027-01-12T10:00:00+05:30' });
  const car = page.getByRole('img', { name: 'Your cab' });
  await expect(car).toBeVisible();
  await expect(page.getByRole('img', { name: 'Drop' })).toBeVisible();

  // The way from an earlier position comes after that from the latest.
  await answerNext(page, '/directions/json', { delay: 15_000 });
  await page.clock.runFor(10_000);
  const ways = () => requestsTo(page, '/directions/json');
  await expect.poll(async () => (await ways()).length).toBe(2);
  await page.clock.runFor(10_000);
  await expect.poll(async () => (await ways())[2]?.reply).toBeTruthy();
  await page.clock.runFor(500);
  const line = page.locator('polyline');
  const latest = (await line.getAttribute('points')) ?? '';
  await page.clock.runFor(5000);
  await expect.poll(async () => (await ways())[1]?.reply).toBeTruthy();
  await expect(line).toHaveAttribute('points', latest);

  await pressBack(page);
  await expect(header(page, 'Book Ride')).toBeVisible();
  await expect(car).toHaveCount(0);
  await pressBack(page);
  await expectEnded(page);
});

for (const os of ['android', 'ios'] as const) {
  test(`a pan of the map moves the place that was last searched for, on ${os}`, async ({
    page,
  }) => {
    await startProgram(page, { ...cab, os, at: '2027-01-12T10:00:00+05:30' });
    await expect(header(page, 'Book Ride')).toBeVisible();
    await pan(page);
    await button(page, 'Pick me up where I am').click();
    await page.clock.fastForward(2000);
    await pressBack(page);
    expect(await requestsTo(page, '/geocode/json')).toHaveLength(1);
    await pan(page);
    const lastAsked = async () => (await requestsTo(page, '/products')).at(-1)?.path;
    await expect.poll(lastAsked).toContain('drop_lat');
  });
}

/** Below the middle: the pickup and the drop lie over the upper half. */
async function pan(page: Page) {
  const map = page.getByRole('img', { name: 'Map' });
  const { height = 0 } = (await map.boundingBox()) ?? {};
  await map.hover({ position: { x: 200, y: 0.8 * height } });
  await page.mouse.down();
  await map.hover({ position: { x: 100, y: 0.7 * height } });
  await page.mouse.up();
}

test('the menu shows the host’s support page, and begins a new ride where the phone is', async ({
  page,
}) => {
  await startProgram(page, cab);
  await button(page, 'Menu').click();
  await button(page, 'Support').click();
  const [[, , address] = []] = await callsOf(page, 'HostNativeLibrary', 'launchDezUzuderuScreen');
  expect(address).toMatch(/olssupport\?user_id=OLA-550123$/);
  await button(page, 'Menu').click();
  await button(page, 'New Ride').click();
  await expect.poll(async () => (await requestsTo(page, '/products')).length).toBe(2);
});

test('after ten idle minutes the session ends, and no ping follows', async ({ page }) => {
  await startProgram(page, { ...cab, at: '2027-01-12T10:00:00+05:30' });
  await expect(header(page, 'Book Ride')).toBeVisible();
  const pings = () => callsOf(page, 'HostNativeLibrary', 'extendSession');
  await page.clock.runFor(599_000);
  expect(await pings()).toHaveLength(6);
  await page.clock.runFor(2000);
  await answerAlert(page, 'your session is expired', 'OK');
  await expectEnded(page);
  await page.clock.runFor(200_000);
  expect(await pings()).toHaveLength(6);
});
