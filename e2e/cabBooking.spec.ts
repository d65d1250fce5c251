import { expect, type Locator, type Page, test } from '@playwright/test';
import {
  answerDialog,
  askFareHome,
  button,
  field,
  goToMuseum,
  pan,
  press,
  startCabs,
} from './cabRoad';
import { answerNext, pressBack, requestsTo } from './phone';

/** Chooses a cab and asks what it costs. The estimate comes in place of the operator's own. */
async function askFare(page: Page, cab: string, estimate: object) {
  await page.getByRole('radio', { name: cab }).click();
  await press(page, 'RIDE NOW');
  await goToMuseum(page);
  await answerNext(page, '/products', { body: { categories: [{ id: cab }], ...estimate } });
  await press(page, 'RIDE NOW');
}

async function bookings(page: Page): Promise<Record<string, unknown>[]> {
  return (await requestsTo(page, '/bookRide')).map(({ body }) => JSON.parse(body ?? ''));
}

/** Also on a small phone that is turned. */
async function expectWhole(page: Page, target: Locator) {
  const upright = page.viewportSize();
  await page.setViewportSize({ width: 568, height: 320 });
  await expect(target).toBeInViewport({ ratio: 0.9 });
  if (upright) await page.setViewportSize(upright);
}

test('the fare that is shown is booked once, from an account that can pay, and taken back', async ({
  page,
}) => {
  await startCabs(page, { customer: 'traveller' });
  await askFare(page, 'Mini', {
    ride_estimate: [{ category: 'mini', upfront: { fare: 120.4, fare_id: 'F1' } }],
    previous_cancellation_charges: [{ amount: 50 }, { amount: 25 }],
  });
  await expectWhole(page, page.getByText('₹ 195'));
  await expect(page.getByText('Including previous cancellation charges ₹ 75')).toBeVisible();

  const confirm = button(page, 'CONFIRM RIDE');
  await confirm.click();
  expect(await bookings(page)).toEqual([]);
  await button(page, 'Account Number SBA-50100012345678').click();
  await button(page, 'SBA-50100000000000').click();
  // Its type is chosen already.
  await page.getByRole('radio', { name: 'Saving Accounts' }).click();
  await button(page, 'Proceed').click();
  // The fare may have run out: the panel gets the one of now.
  await answerNext(page, '/products', {
    body: {
      categories: [{ id: 'mini' }],
      ride_estimate: [{ category: 'mini', upfront: { fare: 1230.6, fare_id: 'F2' } }],
      previous_cancellation_charges: [{ amount: 50 }],
    },
  });
  await confirm.click();
  const refusal = 'There is not enough money in the account\n\nThe fare is now ₹ 1,281.';
  await answerDialog(page, 'Booking Failed', refusal);
  await expect(page.getByText('₹ 1,281')).toBeVisible();

  await page.getByRole('button', { name: /SBA-50100000000000/ }).click();
  await page.getByRole('radio', { name: 'Fenlowe' }).click();
  await button(page, 'Proceed').click();
  await confirm.dblclick();
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  await expectWhole(page, button(page, 'Cancel Request'));
  const [, booking, ...others] = await bookings(page);
  expect(others).toEqual([]);
  expect(booking).toMatchObject({
    ...{ accountNo: '50400099998888', accountType: 'FL', category: 'mini', fare_id: 'F2' },
    ...{ estimatedMinFare: 1231, estimatedMaxFare: 1281, upfrontFare: 1281, upfrontFareFlag: true },
    drop_address: expect.stringContaining('Museum'),
    ...{ pickup_lat: expect.closeTo(22.004, 3), drop_lat: expect.closeTo(22.011, 3) },
  });

  // Who has left the search finds it again.
  await pressBack(page);
  await button(page, 'Menu').click();
  await button(page, 'My Rides').click();
  await page.getByRole('button', { name: /Pending/ }).click();
  await page.clock.runFor(8000);
  await button(page, 'Cancel Request').click();
  await expect(confirm).toBeVisible();
  const { length } = await requestsTo(page, '/track_ride');
  await page.clock.runFor(70_000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await requestsTo(page, '/track_ride')).toHaveLength(length);
});

test('who takes a cab without a fare reads that it is known after the ride', async ({ page }) => {
  await startCabs(page);
  await press(page, 'RIDE NOW');
  await goToMuseum(page);
  // Nor does the list of cabs name one.
  const auto = { body: { categories: [{ id: 'auto' }] } };
  for (let asked = 0; asked < 2; asked++) await answerNext(page, '/products', auto);
  await press(page, 'RIDE NOW');
  await expectWhole(page, page.getByText('The fare is only known after the ride.'));
  await press(page, 'CONFIRM RIDE');
  await button(page, 'Proceed').click();
  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  expect(await bookings(page)).toMatchObject([{ upfrontFare: 0, upfrontFareFlag: false }]);
});

test('when nobody drives, the customer books anew; a booking without an answer is followed', async ({
  page,
}) => {
  await startCabs(page, { os: 'ios' });
  await askFare(page, 'Bike', {
    ride_estimate: [{ category: 'bike', amount_min: 150.6, amount_max: 180.5, booking_fee: 20.5 }],
  });
  await expect(page.getByText('₹ 181')).toBeVisible();
  await press(page, 'Fare details');
  const details = page.getByRole('dialog', { name: 'Fare Details' });
  await expect(details).toContainText('Your Trip₹ 160');
  await expect(details).toContainText('Total Payable₹ 180.5');
  await button(page, 'GOT IT').click();

  await press(page, 'CONFIRM RIDE');
  await button(page, 'Proceed').click();
  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  // The operator looks for 90 seconds, also for who opens the ride again meanwhile.
  await page.clock.runFor(10_000);
  await pressBack(page);
  await button(page, 'Menu').click();
  await button(page, 'My Rides').click();
  await page.getByRole('button', { name: /Pending/ }).click();
  await stillSeeksDriver(page, 75_000);
  await page.clock.runFor(8000);
  await answerDialog(page, 'Driver Not Found', 'Please try after sometime');

  await answerNext(page, '/bookRide', { connection: 'unsent' });
  await press(page, 'CONFIRM RIDE');
  await answerDialog(page, 'Exception', 'a cab may come. Please look at "My Rides"');
  await answerNext(page, '/bookRide', { connection: 'gateway' });
  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();

  // Without an answer nobody knows how long he looks, until he says that he no longer does.
  await stillSeeksDriver(page, 85_000);
  await page.clock.runFor(10_000);
  await answerDialog(page, 'Driver Not Found', 'Please try after sometime');
  // The driver who comes too late is followed in place of another booking.
  await answerNext(page, '/track_ride', { connection: 'unsent' });
  await press(page, 'CONFIRM RIDE');
  await answerDialog(page, 'Failed', 'whether an earlier cab is still coming');
  const late = { status: 'SUCCESS', booking_status: 'CALL_DRIVER', driver_lat: 22, driver_lng: 78 };
  await answerNext(page, '/track_ride', { body: late });
  await press(page, 'CONFIRM RIDE');
  await answerDialog(page, 'Ride Under Way', 'no other was booked');
  await expect(page.getByRole('img', { name: 'Your cab' })).toBeVisible();
  const sent = await bookings(page);
  expect(sent).toHaveLength(3);
  expect(sent[0]).toMatchObject({
    ...{ estimatedMinFare: 151, estimatedMaxFare: 181, upfrontFare: 181, upfrontFareFlag: false },
    fare_id: '',
  });
});

/** Also after the operator's answer to what is asked then. */
async function stillSeeksDriver(page: Page, milliseconds: number) {
  const { length } = await requestsTo(page, '/track_ride');
  await page.clock.fastForward(milliseconds);
  const answers = async () => (await requestsTo(page, '/track_ride')).slice(length);
  await expect.poll(async () => (await answers()).at(-1)?.reply).toBeTruthy();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('Finding Driver...')).toBeVisible();
}

test('a pickup that is chosen as the search ends counts, with its own fare', async ({ page }) => {
  await startCabs(page);
  await page.getByRole('radio', { name: 'Bike' }).click();
  await askFareHome(page);
  const fare = async () => Number((await page.getByText(/^₹ \d/).innerText()).slice(2));
  const former = await fare();
  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  await pressBack(page);
  await page.getByRole('button', { name: /^Pickup from/ }).click();
  await field(page, 'Enter pickup location').fill('central station');
  const station = page.getByRole('button', { name: /^Central Station, / });
  await expect(station).toBeVisible();
  await page.clock.fastForward(95_000);
  await answerDialog(page, 'Driver Not Found', 'Please try after sometime');
  await station.click();

  await expect.poll(fare).not.toBe(former);
  const shown = await fare();
  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  const [, booking] = await bookings(page);
  expect(booking).toMatchObject({ upfrontFare: shown, category: 'bike' });
  expect(booking?.pickup_address).toContain('Central Station');
  // The cabs behind it come there, too.
  const { path = '' } = (await requestsTo(page, '/products')).at(-1) ?? {};
  expect(path).toContain(`pickup_lat=${booking?.pickup_lat}`);
  expect(path).not.toContain('category');
});

test('a second tap books nothing unread, and a phone that slept still finds the driver', async ({
  page,
}) => {
  await startCabs(page);
  await askFareHome(page);
  await pressBack(page);
  await button(page, 'RIDE NOW').click({ trial: true });
  const { x = 0, y = 0 } = (await button(page, 'RIDE NOW').boundingBox()) ?? {};
  await page.mouse.click(x + 100, y + 20);
  await expect(button(page, 'CONFIRM RIDE')).toBeVisible();
  await page.mouse.click(x + 100, y + 20);
  await press(page, 'Fare details');
  await button(page, 'GOT IT').click();
  expect(await bookings(page)).toEqual([]);

  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  await answerNext(page, '/track_ride', { connection: 'unsent' });
  await answerNext(page, '/track_ride', { connection: 'unsent' });
  await page.clock.fastForward(40_000);
  await expect.poll(async () => (await requestsTo(page, '/track_ride')).length).toBe(2);
  await page.clock.runFor(5000);
  await expect(page.getByRole('img', { name: 'Your cab' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // In his pocket for the whole ride, it tells of no driver who was not found.
  await page.evaluate(() => window.simulator.restart({ customer: 'rider' }));
  await askFareHome(page);
  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  await page.clock.fastForward(540_000);
  await expect(page.getByText('Completed', { exact: true })).toBeVisible();
});

test('the cab drives from pin to pin, though the customer is quicker than the map, for the fare that shows', async ({
  page,
}) => {
  await startCabs(page);
  await page.getByRole('button', { name: /^Pickup from/ }).click();
  await expect(field(page, 'Enter pickup location')).toBeVisible();
  await button(page, 'Back').click();
  await answerNext(page, '/geocode/json', { delay: 2000 });
  await pan(page);
  await press(page, 'RIDE NOW');
  await expect(field(page, 'Enter drop location')).toHaveCount(0);
  const pickup = await placeUnderPin(page);

  // The operator names a fare, but not by the name of the cab.
  await page.clock.runFor(2000);
  await press(page, 'RIDE NOW');
  await goToMuseum(page);
  const auto = { categories: [{ id: 'auto' }] };
  const other = { ...auto, ride_estimate: [{ category: 'rickshaw', amount_max: 99 }] };
  await answerNext(page, '/products', { body: other });
  await press(page, 'RIDE NOW');
  await expect(page.getByText('₹ 99')).toBeVisible();
  await press(page, 'CONFIRM RIDE');
  await button(page, 'Proceed').click();

  // For another drop it names none at all: then the list of cabs does.
  await answerNext(page, '/geocode/json', { delay: 2000 });
  await answerNext(page, '/products', { body: auto });
  await pan(page);
  await press(page, 'CONFIRM RIDE');
  const drop = await placeUnderPin(page);
  expect(await bookings(page)).toEqual([]);
  await page.clock.runFor(2000);
  await expect(page.getByText('₹ 99')).toHaveCount(0);
  const fare = Number((await page.getByText(/^₹ [1-9]/).innerText()).slice(2));
  // An impatient finger, that hasn't read the new fare.
  await button(page, 'CONFIRM RIDE').click({ force: true });
  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  const [{ pickup_lat, pickup_lng, drop_lat, drop_lng, upfrontFare } = {}] = await bookings(page);
  expect([pickup_lat, pickup_lng].join()).toBe(pickup);
  expect([drop_lat, drop_lng].join()).toBe(drop);
  expect(upfrontFare).toBe(fare);
});

/** The last point whose address was asked for. */
async function placeUnderPin(page: Page): Promise<string | null> {
  const { path = '' } = (await requestsTo(page, '/geocode/json')).at(-1) ?? {};
  return new URL(path, 'http://maps').searchParams.get('latlng');
}

test('a new ride begins where the phone is, not where the last one did', async ({ page }) => {
  await startCabs(page);
  await page.getByRole('button', { name: /^Pickup from/ }).click();
  await field(page, 'Enter pickup location').fill('central station');
  await page.getByRole('button', { name: /^Central Station, / }).click();
  await expect(field(page, 'Enter drop location')).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole('button', { name: /Central Station/ })).toBeVisible();

  await answerNext(page, '/geocode/json', { delay: 5000 });
  await button(page, 'Menu').click();
  await button(page, 'New Ride').click();
  await page.getByRole('button', { name: /^Drop at/ }).click();
  await goToMuseum(page);
  await press(page, 'RIDE NOW');
  await page.clock.runFor(5000);
  await press(page, 'RIDE NOW');
  await press(page, 'CONFIRM RIDE');
  await button(page, 'Proceed').click();
  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  const [booking] = await bookings(page);
  expect(booking?.pickup_address).toContain('241 College Road');
});

test('a booking stays out while the earlier one can neither be taken back nor followed', async ({
  page,
}) => {
  await startCabs(page);
  await askFareHome(page);
  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();

  await pressBack(page);
  await press(page, 'RIDE NOW');
  const status = { code: '500', message: 'Too late' };
  await answerNext(page, '/abortRide', { body: { status } });
  await press(page, 'CONFIRM RIDE');
  await answerDialog(page, 'Failed', 'Too late');
  expect(await bookings(page)).toHaveLength(1);

  // An old entry that the operator doesn't know keeps nobody from booking.
  const unknown = { body: { code: 'UNKNOWN', message: 'No such ride' } };
  for (let asked = 0; asked < 3; asked++) await answerNext(page, '/track_ride', unknown);
  await answerNext(page, '/abortRide', { body: { status } });
  await press(page, 'CONFIRM RIDE');
  await expect(page.getByText('Finding Driver...')).toBeVisible();
  expect(await bookings(page)).toHaveLength(2);

  // This time it is taken back, but the other isn't booked.
  await pressBack(page);
  await press(page, 'RIDE NOW');
  await answerNext(page, '/bookRide', { body: { status: { code: '412', message: 'No money' } } });
  const fares = async () => (await requestsTo(page, '/products')).length;
  const asked = await fares();
  await answerNext(page, '/products', { connection: 'silent' });
  await press(page, 'CONFIRM RIDE');
  // He reads why, also when the operator doesn't tell the fare of now.
  await expect.poll(fares).toBe(asked + 1);
  await page.clock.runFor(5000);
  await answerDialog(page, 'Booking Failed', 'No cab is coming for your earlier request');
});

/** Saves the pickup under a name of his own. */
async function savePickup(page: Page, name: string) {
  await button(page, 'Save the pickup').click();
  await page.getByRole('radio', { name: 'Other' }).click();
  await field(page, 'Enter Location Name').fill(name);
  await button(page, 'SAVE').click();
  await answerDialog(page, 'Location Saved', 'Favourite location saved successfully.');
}

test('a search shows nothing of the one before, also where places share a point or an id', async ({
  page,
}) => {
  await startCabs(page);
  await press(page, /^Pickup from/);
  const geometry = { location: { lat: 22.01, lng: 78.01 } };
  const results = ['Shoes', 'Books', 'Toys'].map(name => ({ name, geometry }));
  await answerNext(page, '/place/nearbysearch/json', { body: { results } });
  await press(page, 'Current location');
  await expect(button(page, 'Books')).toBeVisible();
  const predictions = ['Fort', 'Old Fort', 'Castle'].map(description => ({
    place_id: 'fort',
    description,
  }));
  await answerNext(page, '/place/autocomplete/json', { body: { predictions } });
  await field(page, 'Enter pickup location').fill('fort');
  await expect(button(page, 'Old Fort')).toBeVisible();
  await expect(button(page, /^(Shoes|Books|Toys)$/)).toHaveCount(0);
  await field(page, 'Enter pickup location').fill('museum');
  await expect(button(page, /^Museum, /)).toBeVisible();
  await expect(button(page, /^(Fort|Old Fort|Castle)$/)).toHaveCount(0);
});

test('places are found by name, nearby and among the saved ones', async ({ page }) => {
  await startCabs(page);
  // The list of his places doesn't come: he saves one all the same, and keeps the others.
  await answerNext(page, '/getFavouritesLocs', { connection: 'unsent' });
  await answerNext(page, '/getFavouritesLocs', { connection: 'broken' });
  await page.evaluate(() => window.simulator.restart());
  await savePickup(page, 'Gym');
  await press(page, 'RIDE NOW');
  for (const name of [/^Home/, /^Gym/]) await expect(button(page, name)).toBeVisible();
  await button(page, 'Back').click();
  await savePickup(page, 'Club');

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
