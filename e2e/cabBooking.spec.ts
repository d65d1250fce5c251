import { expect, type Page, test } from '@playwright/test';
import { answerNext, pressBack, requestsTo, type StartOptions, startProgram } from './phone';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function startCabs(page: Page, choice: StartOptions = {}) {
  await startProgram(page, { target: 'OLA', at: '2027-01-12T10:00:00+05:30', ...choice });
  await expect(button(page, 'RIDE NOW')).toBeVisible();
}

async function goToMuseum(page: Page) {
  await field(page, 'Enter drop location').fill('museum');
  await page.getByRole('button', { name: /^Museum, / }).click();
  await expect(page.getByRole('button', { name: 'Drop at Museum' })).toBeVisible();
}

/** Chooses a cab and asks what it costs. The estimate comes in place of the operator's own. */
async function askFare(page: Page, cab: string, estimate: object) {
  await page.getByRole('radio', { name: cab }).click();
  await button(page, 'RIDE NOW').click();
  await goToMuseum(page);
  await answerNext(page, '/products', { body: { categories: [{ id: cab }], ...estimate } });
  await button(page, 'RIDE NOW').click();
}

async function answerDialog(page: Page, title: string, text: string) {
  const dialog = page.getByRole('dialog', { name: title });
  await expect(dialog).toContainText(text);
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(dialog).toHaveCount(0);
}

async function bookings(page: Page): Promise<Record<string, unknown>[]> {
  return (await requestsTo(page, '/bookRide')).map(({ body }) => JSON.parse(body ?? ''));
}

test('the fare that is shown is booked once, from an account that can pay, and taken back', async ({
  page,
}) => {
  await startCabs(page, { customer: 'traveller' });
  await askFare(page, 'Mini', {
    ride_estimate: [{ category: 'mini', upfront: { fare: 120.4, fare_id: 'F1' } }],
    previous_cancellation_charges: [{ amount: 50 }, { amount: 25 }],
  });
  await expect(page.getByText('₹ 195')).toBeVisible();
  await expect(page.getByText('Including previous cancellation charges ₹ 75')).toBeVisible();

  const confirm = button(page, 'CONFIRM RIDE');
  await confirm.click();
  expect(await bookings(page)).toEqual([]);
  await button(page, 'Account Number SBA-50100012345678').click();
  await button(page, 'SBA-50100000000000').click();
  await button(page, 'Proceed').click();
  await confirm.click();
  await answerDialog(page, 'Booking Failed', 'There is not enough money in the account');

  await page.getByRole('button', { name: /SBA-50100000000000/ }).click();
  await page.getByRole('radio', { name: 'Fenlowe' }).click();
  await button(page, 'Proceed').click();
  await confirm.dblclick();
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  const [, booking, ...others] = await bookings(page);
  expect(others).toEqual([]);
  expect(booking).toMatchObject({
    ...{ accountNo: '50400099998888', accountType: 'FL', category: 'mini', fare_id: 'F1' },
    ...{ estimatedMinFare: 120, estimatedMaxFare: 195, upfrontFare: 195, upfrontFareFlag: true },
    drop_address: expect.stringContaining('Museum'),
  });

  await page.clock.runFor(8000);
  await button(page, 'Cancel Request').click();
  await expect(confirm).toBeVisible();
  await page.clock.runFor(40_000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await requestsTo(page, '/track_ride')).toHaveLength(1);
});

test('when nobody drives, the customer books anew; a booking without an answer is followed, not repeated', async ({
  page,
}) => {
  await startCabs(page, { os: 'ios' });
  await askFare(page, 'Bike', {
    ride_estimate: [{ category: 'bike', amount_min: 150.6, amount_max: 180.5, booking_fee: 20.5 }],
  });
  await expect(page.getByText('₹ 181')).toBeVisible();
  await button(page, 'Fare details').click();
  const details = page.getByRole('dialog', { name: 'Fare Details' });
  await expect(details).toContainText('Your Trip₹ 160');
  await expect(details).toContainText('Total Payable₹ 180.5');
  await button(page, 'GOT IT').click();

  const confirm = button(page, 'CONFIRM RIDE');
  await confirm.click();
  await button(page, 'Proceed').click();
  await confirm.click();
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  await page.clock.runFor(33_000);
  expect(await requestsTo(page, '/track_ride')).toHaveLength(6);
  await answerDialog(page, 'Driver Not Found', 'Please try after sometime');

  await answerNext(page, '/bookRide', { connection: 'unsent' });
  await confirm.click();
  await answerDialog(page, 'Exception', 'a cab may come. Please look at "My Rides"');
  await answerNext(page, '/bookRide', { connection: 'lost' });
  await answerNext(page, '/getUserRides', {});
  await answerNext(page, '/getUserRides', { connection: 'unsent' });
  await confirm.click();
  await answerDialog(page, 'Exception', 'a cab may come. Please look at "My Rides"');
  await confirm.click();
  await expect(page.getByText('Finding Driver...')).toBeVisible();

  // The driver who comes too late is followed in place of another booking.
  await page.clock.runFor(63_000);
  await answerDialog(page, 'Driver Not Found', 'Please try after sometime');
  await answerNext(page, '/track_ride', { connection: 'unsent' });
  await confirm.click();
  await answerDialog(page, 'Exception', 'Please check network connection.');
  const late = { status: 'SUCCESS', booking_status: 'CALL_DRIVER', driver_lat: 22, driver_lng: 78 };
  await answerNext(page, '/track_ride', { body: late });
  await confirm.click();
  await expect(page.getByRole('img', { name: 'Your cab' })).toBeVisible();
  const sent = await bookings(page);
  expect(sent).toHaveLength(3);
  expect(sent[0]).toMatchObject({
    ...{ estimatedMinFare: 151, estimatedMaxFare: 181, upfrontFare: 181, upfrontFareFlag: false },
    fare_id: '',
  });
});

test('who leaves the search and books anew gets one cab', async ({ page }) => {
  await startCabs(page);
  await button(page, 'RIDE NOW').click();
  await goToMuseum(page);
  await button(page, 'RIDE NOW').click();
  await button(page, 'CONFIRM RIDE').click();
  await button(page, 'Proceed').click();
  await button(page, 'CONFIRM RIDE').click();
  await expect(page.getByText('Finding Driver...')).toBeVisible();

  await pressBack(page);
  await button(page, 'RIDE NOW').click();
  await answerNext(page, '/abortRide', { status: 503, body: {} });
  await button(page, 'CONFIRM RIDE').click();
  await answerDialog(page, 'Failed', 'Please try again');
  expect(await bookings(page)).toHaveLength(1);

  await button(page, 'CONFIRM RIDE').click();
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  await page.clock.runFor(15_000);
  await expect(page.getByRole('img', { name: 'Your cab' })).toBeVisible();
  expect(await requestsTo(page, '/abortRide')).toHaveLength(2);
  const tracked = (await requestsTo(page, '/track_ride')).map(({ path }) => path);
  expect(new Set(tracked).size).toBe(1);
});

test('a booking without an answer is taken back once the customer wants another cab', async ({
  page,
}) => {
  await startCabs(page);
  await button(page, 'RIDE NOW').click();
  await goToMuseum(page);
  await button(page, 'RIDE NOW').click();
  await button(page, 'CONFIRM RIDE').click();
  await button(page, 'Proceed').click();
  await answerNext(page, '/bookRide', { connection: 'gateway' });
  await answerNext(page, '/getUserRides', { connection: 'unsent' });
  await button(page, 'CONFIRM RIDE').click();
  await answerDialog(page, 'Exception', 'a cab may come. Please look at "My Rides"');

  await pressBack(page);
  await page.getByRole('radio', { name: 'SUV' }).click();
  await button(page, 'RIDE NOW').click();
  await button(page, 'CONFIRM RIDE').click();
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  expect((await bookings(page)).map(({ category }) => category)).toEqual(['auto', 'suv']);
  expect(await requestsTo(page, '/abortRide')).toHaveLength(1);
});

test('places are found by name, nearby and among the saved ones', async ({ page }) => {
  await startCabs(page);
  await button(page, 'Save the pickup').click();
  await page.getByRole('radio', { name: 'Other' }).click();
  await field(page, 'Enter Location Name').fill('Club');
  await button(page, 'SAVE').click();
  await answerDialog(page, 'Location Saved', 'Favourite location saved successfully.');

  await page.getByRole('button', { name: /^Pickup from/ }).click();
  await field(page, 'Enter pickup location').fill('m');
  await field(page, 'Enter pickup location').fill('');
  await button(page, 'Current location').click();
  await page.getByRole('button', { name: /^Old Fort/ }).click();
  expect(await requestsTo(page, '/place/autocomplete/json')).toEqual([]);
  await page.getByRole('button', { name: /^Club/ }).click();
  await expect(page.getByRole('button', { name: 'Pickup from Old Fort' })).toBeVisible();
  await button(page, 'RIDE NOW').click();

  // In the fare view only the drop can change, and it brings a new fare.
  await expect(button(page, 'CONFIRM RIDE')).toBeVisible();
  await page.getByRole('button', { name: /^Pickup from/ }).click();
  await page.getByRole('button', { name: /^Drop at Club/ }).click();
  await goToMuseum(page);
  const asked = (await requestsTo(page, '/products')).map(({ path }) => path);
  expect(asked.at(-1)).toContain('category=auto');
  await expect(button(page, 'CONFIRM RIDE')).toBeVisible();
});
