import { expect, type Page, test } from '@playwright/test';
import { answerDialog, button, press } from './cabRoad';
import {
  answerNext,
  callsOf,
  expectEnded,
  letPass,
  placeOf,
  requestsTo,
  saidAloud,
  startProgram,
  stopClock,
  touch,
} from './phone';

const at = '2027-01-12T10:00:00+05:30';

test('a driver comes, the ride begins, a call for help goes out, and the ride ends', async ({
  page,
}) => {
  await startProgram(page, { target: 'OLA', customer: 'waiting', at });
  await expect(page.getByText('OTP: 4821')).toBeVisible();
  await expect(page.getByRole('heading', { name: /^Mini, \dmin away$/ })).toBeVisible();
  expect((await saidAloud(page)).at(-1)).toMatch(/^Mini, \dmin away$/);
  await expect(button(page, 'Cancel')).toBeVisible();
  await expect(button(page, 'Emergency')).toHaveCount(0);
  await button(page, 'Call Driver').click();
  const [[, , number] = [], ...others] = await callsOf(page, 'Linking', 'openURL');
  expect([number, others]).toEqual([expect.stringMatching(/^tel:98200\d{5}$/), []]);
  const driver = await page.getByText('Name: ').innerText();

  await page.clock.fastForward(60_000);
  const emergency = button(page, 'Emergency');
  await expect(emergency).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Mini', exact: true })).toBeVisible();
  await expect(page.getByText('OTP')).toHaveCount(0);
  await expect(button(page, 'Cancel')).toHaveCount(0);

  const status = { code: '503', message: 'Please call 112' };
  await answerNext(page, '/sendSosSignal', { body: { status } });
  await emergency.click();
  await answerDialog(page, 'Failed', 'Please call 112');
  await answerNext(page, '/sendSosSignal', { connection: 'unsent' });
  await emergency.click();
  await answerDialog(page, 'Failed', 'Please try again');
  await emergency.click();
  await answerDialog(page, 'Emergency Signal send...', 'Help is on the way');

  await page.clock.fastForward(400_000);
  await expect(page.getByText('Completed')).toBeVisible();
  expect(await saidAloud(page)).toEqual(expect.arrayContaining(['In Progress', 'Completed']));
  await expect(page.getByText(driver)).toBeVisible();
  await expect(emergency).toHaveCount(0);
});

test('a ride is cancelled once, with a reason, and the customer reads that first of all', async ({
  page,
}) => {
  await startProgram(page, { target: 'OLA', customer: 'waiting', position: 'refused', at });
  const ways = () => requestsTo(page, '/directions/json');
  await expect.poll(async () => (await ways())[0]?.reply).toBeTruthy();
  await page.clock.runFor(10_000);
  await expect.poll(async () => (await ways())[1]?.reply).toBeTruthy();
  // The operator's reasons don't come: others take their place.
  await answerNext(page, '/cancel/reasons', { connection: 'silent' });
  await press(page, 'Cancel');
  await expect.poll(async () => (await requestsTo(page, '/cancel/reasons')).length).toBe(1);
  await page.clock.runFor(10_000);
  const cancelRide = button(page, 'CANCEL RIDE');
  await cancelRide.click();
  await answerDialog(page, 'Reason Not Selected', 'Please select cancellation reason.');

  await page.getByRole('radio', { name: 'Driver denied duty' }).click();
  // The bank cancels the ride, but nobody hears of it. It refuses to do so once more.
  await answerNext(page, '/cancelRide', { connection: 'gateway' });
  await answerNext(page, '/track_ride', { connection: 'unsent' });
  await cancelRide.click();
  await answerDialog(page, 'Failed', 'Please try again');
  await cancelRide.dblclick();
  const success = page.getByRole('dialog', { name: 'Success' });
  await expect(success).toContainText('Your ride has been cancelled.');
  await success.getByRole('button', { name: 'OK' }).dblclick();
  await expect(page.getByRole('heading', { name: 'Book Ride' })).toBeVisible();
  await answerDialog(page, 'Location Conflict', 'Unable to fetch your location');

  const [, cancellation, ...others] = await requestsTo(page, '/cancelRide');
  expect(others).toEqual([]);
  const [opening] = await requestsTo(page, '/track_ride');
  expect(JSON.parse(cancellation?.body ?? '')).toEqual({
    rideId: expect.any(String),
    reason: 'Driver denied duty',
    trackDetails: JSON.parse(opening?.reply ?? ''),
  });
});

test('a passenger whose phone has no position still calls for help', async ({ page }) => {
  await startProgram(page, { target: 'OLA', customer: 'passenger', position: 'refused', at });
  await expect(page.getByRole('img', { name: 'Your cab' })).toBeVisible();
  await answerNext(page, '/sendSosSignal', { delay: 30_000 });
  await press(page, 'Emergency');
  await expect(button(page, 'Emergency')).toHaveAttribute('aria-busy', 'true');
  await button(page, 'Emergency').click();
  await answerDialog(page, 'Emergency Signal send...', 'Help is on the way');

  await button(page, 'Back').click();
  await press(page, 'Try Again');
  await answerDialog(page, 'Location Conflict', 'Unable to fetch your location');
  await expectEnded(page);
});

test('a tap meant for "Cancel" calls no help, and who hammers on "Emergency" is heard', async ({
  page,
}) => {
  const emergency = button(page, 'Emergency');
  const calls = async () => (await requestsTo(page, '/sendSosSignal')).length;
  const comes = async () => {
    while ((await emergency.count()) === 0) await page.clock.runFor(100);
  };

  await startProgram(page, { target: 'OLA', customer: 'waiting', at });
  const place = await placeOf(button(page, 'Cancel'));
  await stopClock(page);
  await comes();
  for (const _ of ['for "Cancel"', 'once more', 'for help']) {
    expect(await calls()).toBe(0);
    await touch(page, place);
    await letPass(page, 350);
  }
  expect(await calls()).toBe(1);

  // The panel comes where the finger is already.
  await page.clock.resume();
  await answerDialog(page, 'Emergency Signal send...', 'Help is on the way');
  await button(page, 'Back').click();
  await openFromMenu(page, 'My Rides');
  const ride = await placeOf(page.getByRole('button', { name: /In Progress/ }));
  await answerNext(page, '/track_ride', { delay: 1000 });
  await stopClock(page);
  await page.mouse.click(...ride);
  await page.mouse.click(...place);
  await comes();
  for (let taps = 0; taps < 5; taps += 1) {
    await touch(page, place);
    await letPass(page, 200);
  }
  expect(await calls()).toBeGreaterThan(1);
});

test('a ride is rated, a finished one has its details, and the one under way is followed again', async ({
  page,
}) => {
  await startProgram(page, { target: 'OLA', os: 'ios', customer: 'passenger' });
  await expect(button(page, 'Emergency')).toBeVisible();
  await button(page, 'Back').click();
  await openFromMenu(page, 'RateRide');
  await page.getByRole('radio', { name: '3 stars' }).click();
  await page.getByRole('radio', { name: 'Tester2' }).click();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await button(page, 'Back').click();

  await answerNext(page, '/getUserRides', { body: { status: { code: '500', message: 'Closed' } } });
  await openFromMenu(page, 'My Rides');
  await answerDialog(page, 'getRides Failed', 'Closed');
  await button(page, 'Try Again').click();
  await page.getByRole('button', { name: /Completed.*Hill View.*Tech Park/ }).click();
  await expect(page.getByText('₹ 82')).toBeVisible();
  await button(page, 'SUPPORT').click();
  await page.frameLocator('iframe').getByText('Back to my rides').click();
  await button(page, 'Back').click();

  const current = page.getByRole('button', { name: /In Progress/ });
  await answerNext(page, '/track_ride', { connection: 'unsent' });
  await current.click();
  await answerDialog(page, 'Failed', 'Your ride could not be loaded.');
  await current.click();
  await expect(button(page, 'Emergency')).toBeVisible();
});

async function openFromMenu(page: Page, entry: string) {
  await button(page, 'Menu').click();
  await button(page, entry).click();
}
