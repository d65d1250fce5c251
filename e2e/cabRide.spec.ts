import { expect, type Page, test } from '@playwright/test';
import { answerNext, callsOf, requestsTo, startProgram } from './phone';

const at = '2027-01-12T10:00:00+05:30';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function expectAlert(page: Page, title: string, text: string) {
  const alert = page.getByRole('dialog', { name: title });
  await expect(alert).toContainText(text);
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toHaveCount(0);
}

test('a driver comes, the ride begins, a call for help goes out, and the ride ends', async ({
  page,
}) => {
  await startProgram(page, { target: 'OLA', customer: 'waiting', at });
  await expect(page.getByText('OTP: 4821')).toBeVisible();
  await expect(page.getByRole('heading', { name: /^Mini, \dmin away$/ })).toBeVisible();
  await expect(button(page, 'Cancel')).toBeVisible();
  await expect(button(page, 'Emergency')).toHaveCount(0);
  await button(page, 'Call Driver').click();
  const [[, , number] = [], ...others] = await callsOf(page, 'Linking', 'openURL');
  expect([number, others]).toEqual([expect.stringMatching(/^tel:98200\d{5}$/), []]);
  const driver = await page.getByText('Name: ').innerText();

  await page.clock.runFor(60_000);
  const emergency = button(page, 'Emergency');
  await expect(emergency).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Mini', exact: true })).toBeVisible();
  await expect(page.getByText('OTP')).toHaveCount(0);
  await expect(button(page, 'Cancel')).toHaveCount(0);

  const status = { code: '503', message: 'Please call 112' };
  await answerNext(page, '/sendSosSignal', { body: { status } });
  await emergency.click();
  await expectAlert(page, 'Failed', 'Please call 112');
  await answerNext(page, '/sendSosSignal', { connection: 'unsent' });
  await emergency.click();
  await expectAlert(page, 'Failed', 'Please try again');
  await emergency.click();
  await expectAlert(page, 'Emergency Signal send...', 'Help is on the way');

  await page.clock.runFor(400_000);
  await expect(page.getByText('Completed')).toBeVisible();
  await expect(page.getByText(driver)).toBeVisible();
  await expect(emergency).toHaveCount(0);
});

test('a ride is cancelled once, with a reason, and the cabs return', async ({ page }) => {
  await startProgram(page, { target: 'OLA', customer: 'waiting', at });
  await expect(button(page, 'Cancel')).toBeVisible();
  await page.clock.runFor(10_000);
  await button(page, 'Cancel').click();
  const cancelRide = button(page, 'CANCEL RIDE');
  await cancelRide.click();
  await expectAlert(page, 'Reason Not Selected', 'Please select cancellation reason.');

  await page.getByRole('radio', { name: 'I changed my plans' }).click();
  await answerNext(page, '/cancelRide', { connection: 'unsent' });
  await cancelRide.click();
  await expectAlert(page, 'Failed', 'Please try again');
  await cancelRide.dblclick();
  await expectAlert(page, 'Success', 'Your ride has been cancelled.');
  await expect(page.getByRole('heading', { name: 'Book Ride' })).toBeVisible();

  const [, cancellation, ...others] = await requestsTo(page, '/cancelRide');
  expect(others).toEqual([]);
  const [opening] = await requestsTo(page, '/track_ride');
  expect(JSON.parse(cancellation?.body ?? '')).toEqual({
    rideId: expect.any(String),
    reason: 'I changed my plans',
    trackDetails: JSON.parse(opening?.reply ?? ''),
  });
});

test('a ride is rated, a finished one has its details, and the one under way is followed again', async ({
  page,
}) => {
  await startProgram(page, { target: 'OLA', os: 'ios', customer: 'passenger' });
  await button(page, 'Back').click();
  await openFromMenu(page, 'RateRide');
  await page.getByRole('radio', { name: '3 stars' }).click();
  await page.getByRole('radio', { name: 'Tester2' }).click();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await button(page, 'Back').click();

  await answerNext(page, '/getUserRides', { body: { status: { code: '500', message: 'Closed' } } });
  await openFromMenu(page, 'My Rides');
  await expectAlert(page, 'getRides Failed', 'Closed');
  await button(page, 'Back').click();

  await openFromMenu(page, 'My Rides');
  await page.getByRole('button', { name: /Completed.*Hill View.*Tech Park/ }).click();
  await expect(page.getByText('₹ 186')).toBeVisible();
  await button(page, 'SUPPORT').click();
  await page.frameLocator('iframe').getByText('Back to my rides').click();
  await button(page, 'Back').click();

  const current = page.getByRole('button', { name: /In Progress/ });
  await answerNext(page, '/track_ride', { connection: 'unsent' });
  await current.click();
  await current.click();
  await expect(button(page, 'Emergency')).toBeVisible();
});

async function openFromMenu(page: Page, entry: string) {
  await button(page, 'Menu').click();
  await button(page, entry).click();
}
