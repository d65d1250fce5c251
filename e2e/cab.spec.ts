import { expect, type Page, test } from '@playwright/test';
import { answerDialog, button, field, pan, press, startCabs } from './cabRoad';
import {
  answerAlert,
  answerNext,
  callsOf,
  endWebPages,
  expectEnded,
  openRoute,
  pressBack,
  requestsTo,
  startProgram,
  stopClock,
} from './phone';

const cab = { target: 'OLA' };
const header = (page: Page, title: string) => page.getByRole('heading', { name: title });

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

test('the next customer on the phone is not signed in to the former one’s cab account', async ({
  page,
}) => {
  await startProgram(page, { ...cab, customer: 'newRider' });
  const operator = page.frameLocator('iframe');
  await operator.getByRole('button', { name: 'Link account' }).click();
  await expect(header(page, 'Book Ride')).toBeVisible();
  await page.evaluate(() => window.simulator.restart({ customer: 'newcomer' }));
  await expect(operator.getByLabel('Phone')).toHaveValue('+91 9820011111');
});

test('a customer whose phone ends the page while he reads his password elsewhere links his account all the same', async ({
  page,
}) => {
  await startProgram(page, { ...cab, customer: 'newRider', os: 'ios' });
  const link = page.frameLocator('iframe').getByRole('button', { name: 'Link account' });
  await link.waitFor();
  await endWebPages(page);
  await link.click();
  await expect(header(page, 'Book Ride')).toBeVisible();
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

  const ways = () => requestsTo(page, '/directions/json');
  await expect.poll(async () => (await ways())[0]?.reply).toBeTruthy();
  await stopClock(page);

  // The way from an earlier position comes after that from the latest.
  await answerNext(page, '/track_ride', { delay: 9000 });
  await answerNext(page, '/directions/json', { delay: 5000 });
  const latestWay = async () => {
    await page.clock.runFor(1000);
    return (await ways())[2]?.reply;
  };
  await expect.poll(latestWay, { intervals: [50] }).toBeTruthy();
  await page.clock.runFor(500);
  expect((await ways())[1]?.reply).toBeFalsy();
  const line = page.locator('polyline');
  const latest = (await line.getAttribute('points')) ?? '';
  await page.clock.runFor(5000);
  await expect.poll(async () => (await ways())[1]?.reply).toBeTruthy();
  await expect(line).toHaveAttribute('points', latest);
  await page.clock.resume();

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
    await pressBack(page);
    // Both times for the place of the phone, never for the middle of the map.
    const addresses = async () => (await requestsTo(page, '/geocode/json')).map(({ path }) => path);
    await expect.poll(addresses).toHaveLength(2);
    expect(new Set(await addresses()).size).toBe(1);
    // The map still flies.
    await pan(page);
    const lastAsked = async () => (await requestsTo(page, '/products')).at(-1)?.path;
    await expect.poll(lastAsked).toContain('drop_lat');
  });
}

test('a map platform that never answers keeps the customer ten seconds, and the cab operator thirty', async ({
  page,
}) => {
  await startCabs(page);
  await answerNext(page, '/geocode/json', { connection: 'silent' });
  await page.evaluate(() => window.simulator.restart());
  await expect.poll(async () => (await requestsTo(page, '/geocode/json')).length).toBe(2);
  await expect(header(page, 'Book Ride')).toHaveCount(0);
  await expect(button(page, 'Back')).toBeVisible();
  await page.clock.runFor(10_000);
  await expect(page.getByRole('button', { name: 'Pickup from 241 College Road' })).toBeVisible();

  await press(page, 'RIDE NOW');
  await field(page, 'Enter drop location').fill('museum');
  await answerNext(page, '/place/details/json', { connection: 'silent' });
  await page.getByRole('button', { name: /^Museum, / }).click();
  await expect.poll(async () => (await requestsTo(page, '/details/json')).length).toBe(1);
  await page.clock.runFor(10_000);
  await answerDialog(page, 'Failed', 'Something went wrong please try again.');

  await page.getByRole('button', { name: /^Museum, / }).click();
  const products = () => requestsTo(page, '/products');
  await expect.poll(async () => (await products()).at(-1)?.path).toContain('drop_lat');
  const before = (await products()).length;
  await answerNext(page, '/products', { connection: 'silent' });
  await press(page, 'RIDE NOW');
  await expect.poll(async () => (await products()).length).toBe(before + 1);
  await page.clock.runFor(30_000);
  await answerDialog(page, 'Failed', 'Something went wrong.');
});

async function expectPickupInMiddle(page: Page) {
  const boxOf = (name: string) => page.getByRole('img', { name, exact: true }).boundingBox();
  const [map, pin] = [await boxOf('Map'), await boxOf('Pick-up')];
  if (!map || !pin) throw new Error('The map shows no pin');
  expect(pin.x + pin.width / 2).toBeCloseTo(map.x + map.width / 2, 0);
  expect(pin.y + pin.height).toBeCloseTo(map.y + map.height / 2, 0);
}

test('the pin points at the place where the ride begins, also on an iPhone', async ({ page }) => {
  await startCabs(page, { os: 'ios' });
  await expectPickupInMiddle(page);
});

test('on an Android, the map shows the place that was just chosen, and from near', async ({
  page,
}) => {
  await startCabs(page, { os: 'android', bars: 'outside', keyboard: 'shown' });
  await page.getByRole('button', { name: /^Pickup from/ }).click();
  await field(page, 'Enter pickup location').fill('central station');
  await press(page, /^Central Station, /);
  await expect(field(page, 'Enter drop location')).toBeVisible();
  await pressBack(page);
  await page.clock.runFor(1500);
  await expectPickupInMiddle(page);
  await pan(page);
  const lastAsked = async () => (await requestsTo(page, '/products')).at(-1)?.path ?? '';
  await expect.poll(lastAsked).toContain('drop_lng');
  const asked = new URL(await lastAsked(), 'http://cabs').searchParams;
  // A finger that moves by a quarter of the screen takes the drop some streets away, not to another part of the city.
  const distance = Number(asked.get('drop_lng')) - Number(asked.get('pickup_lng'));
  expect(distance).toBeGreaterThan(0);
  expect(distance).toBeLessThan(0.005);
});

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

const operatorPage = (page: Page) => page.frameLocator('iframe').locator('h1');

/** Where the customer leaves his phone alone, and what he has done there before. */
const idlePlaces: [string, string, (page: Page) => Promise<void>][] = [
  ['on the home', 'rider', page => expect(header(page, 'Book Ride')).toBeVisible()],
  [
    'at the word that he could not be signed in',
    'rider',
    async page => {
      await expect(header(page, 'Book Ride')).toBeVisible();
      await answerNext(page, '/authenticate', { connection: 'unsent' });
      await page.evaluate(() => window.simulator.restart());
      await expect(page.getByRole('dialog', { name: 'Failed' })).toBeVisible();
    },
  ],
  [
    'on the operator’s page for signing in',
    'newRider',
    page => expect(operatorPage(page)).toHaveText('Link your account'),
  ],
  [
    'on another page that he has opened there',
    'newRider',
    async page => {
      await expect(operatorPage(page)).toHaveText('Link your account');
      await page.clock.runFor(540_000);
      await operatorPage(page).evaluate(() => location.assign('../help'));
      await expect(operatorPage(page)).toHaveText('Help centre');
    },
  ],
  [
    'in the help centre',
    'rider',
    async page => {
      await expect(header(page, 'Book Ride')).toBeVisible();
      await openRoute(page, 'DezUzuderu');
      await expect(operatorPage(page)).toHaveText('How can we help?');
      await page.clock.runFor(540_000);
      await page.frameLocator('iframe').getByText('I have a question about a ride').click();
      await expect(operatorPage(page)).toHaveText('Help centre');
    },
  ],
];

for (const [place, customer, goThere] of idlePlaces) {
  test(`after ten idle minutes ${place} the session ends, and no ping follows`, async ({
    page,
  }) => {
    await startProgram(page, { ...cab, customer, at: '2027-01-12T10:00:00+05:30' });
    await goThere(page);
    const pings = async () => (await callsOf(page, 'HostNativeLibrary', 'extendSession')).length;
    const before = await pings();
    await page.clock.runFor(599_000);
    expect(await pings()).toBe(before + 6);
    await page.clock.runFor(2000);
    await answerAlert(page, 'your session is expired', 'OK');
    await expectEnded(page);
    await page.clock.runFor(200_000);
    expect(await pings()).toBe(before + 6);
  });
}
