import { expect, type Page, test } from '@playwright/test';
import { answerDialog, askFareHome, button, press, startCabs } from './cabRoad';
import { answerNext, deedsOf, pressBack } from './phone';

const search = (page: Page) => page.getByText('Finding Driver...');
const car = (page: Page) => page.getByRole('img', { name: 'Your cab' });

async function book(page: Page) {
  await press(page, 'CONFIRM RIDE');
  await expect(search(page)).toBeVisible();
}

async function findDriver(page: Page) {
  await book(page);
  await page.clock.runFor(15_000);
  await expect(car(page)).toBeVisible();
}

/** The back key leads to the cabs, and from there to another booking. */
async function bookAnew(page: Page) {
  await pressBack(page);
  await press(page, 'RIDE NOW');
  await press(page, 'CONFIRM RIDE');
}

/** The same in a new start, in which the ride shows at once. */
async function comeAgain(page: Page) {
  await page.evaluate(() => window.simulator.restart());
  await expect(search(page).or(car(page))).toBeVisible();
  await pressBack(page);
  await askFareHome(page);
  await press(page, 'CONFIRM RIDE');
}

/** Who answers in the bank's place, though it has done its work, and what the customer reads of a withdrawal then. */
const answers = { gateway: 'Please try again', broken: 'Internal Server Error' };
const answering = Object.keys(answers) as (keyof typeof answers)[];

type Moment = [string, (page: Page) => Promise<void>, (page: Page) => Promise<void>];

/** What happens once the fare shows, and how the customer books once more. */
const moments: Record<string, Moment[]> = {
  'while his ride is booked': [
    [
      'an impatient finger',
      async page => {
        await button(page, 'CONFIRM RIDE').dblclick();
        await expect(search(page)).toBeVisible();
      },
      bookAnew,
    ],
    ...answering.map(
      (connection): Moment => [
        `no answer but "${connection}", and no list of rides`,
        async page => {
          await answerNext(page, '/bookRide', { connection });
          await answerNext(page, '/getUserRides', { connection: 'unsent' });
          await press(page, 'CONFIRM RIDE');
          // It may be a refusal: he reads its reason, too.
          const reason = connection === 'broken' ? `${answers.broken} ` : '';
          await answerDialog(page, 'Exception', `${reason}We do not know whether`);
        },
        bookAnew,
      ],
    ),
    [
      'it never arrives, and the bank does not list the next one yet',
      async page => {
        await answerNext(page, '/bookRide', { connection: 'unsent' });
        await press(page, 'CONFIRM RIDE');
        await answerDialog(page, 'Exception', 'a cab may come');
        await book(page);
      },
      async page => {
        await answerNext(page, '/getUserRides', { body: { status: { code: '200' }, body: {} } });
        await bookAnew(page);
      },
    ],
    [
      'the program is closed',
      async page => {
        await answerNext(page, '/bookRide', { delay: 60_000 });
        await press(page, 'CONFIRM RIDE');
      },
      comeAgain,
    ],
  ],
  'while a driver is sought': [
    ['the back key', book, bookAnew],
    ['the program is closed', book, comeAgain],
    ...answering.map(
      (connection): Moment => [
        `a withdrawal without an answer but "${connection}"`,
        async page => {
          await book(page);
          await answerNext(page, '/abortRide', { connection });
          await answerNext(page, '/track_ride', { connection: 'unsent' });
          await press(page, 'Cancel Request');
          await answerDialog(page, 'Failed', answers[connection]);
        },
        bookAnew,
      ],
    ),
  ],
  'once a driver has been found': [
    ['the back key', findDriver, bookAnew],
    ['the program is closed', findDriver, comeAgain],
    [
      'the operator is busy for a moment',
      findDriver,
      async page => {
        await answerNext(page, '/track_ride', { body: { code: 'BUSY', message: 'Try again' } });
        await bookAnew(page);
      },
    ],
    [
      'the operator is busy for a while',
      findDriver,
      async page => {
        const busy = { body: { code: 'BUSY', message: 'Try again' } };
        for (let asked = 0; asked < 2; asked++) await answerNext(page, '/track_ride', busy);
        await bookAnew(page);
        await answerDialog(page, 'Failed', 'no other was booked');
        await press(page, 'CONFIRM RIDE');
      },
    ],
    [
      'the operator is busy, and then cannot be reached',
      findDriver,
      async page => {
        await answerNext(page, '/track_ride', { body: { code: 'BUSY', message: 'Try again' } });
        await answerNext(page, '/track_ride', { connection: 'unsent' });
        await bookAnew(page);
        await answerDialog(page, 'Failed', 'no other was booked');
        await press(page, 'CONFIRM RIDE');
      },
    ],
    [
      'the ride has begun',
      async page => {
        await findDriver(page);
        await page.clock.fastForward(70_000);
        await expect(button(page, 'Emergency')).toBeVisible();
      },
      bookAnew,
    ],
    [
      'a cancellation without an answer',
      async page => {
        await findDriver(page);
        await press(page, 'Cancel');
        await page.getByRole('radio').first().click();
        await answerNext(page, '/cancelRide', { connection: 'lost' });
        await answerNext(page, '/track_ride', { connection: 'unsent' });
        await button(page, 'CANCEL RIDE').click();
        await answerDialog(page, 'Failed', 'Please try again');
        await button(page, "DON'T CANCEL").click();
        await expect(page.getByRole('dialog')).toHaveCount(0);
      },
      bookAnew,
    ],
  ],
};

for (const [stretch, rows] of Object.entries(moments)) {
  test(`a customer who books once more ${stretch} has one cab`, async ({ page }) => {
    await startCabs(page);
    for (const [moment, happen, bookOnceMore] of rows) {
      await test.step(moment, async () => {
        await page.evaluate(customer => window.simulator.restart({ customer }), moment);
        await askFareHome(page);
        await happen(page);
        await bookOnceMore(page);
        await expect(search(page).or(car(page))).toBeVisible();
        expect(await deedsOf(page, /cabs for one customer|lost his customer/)).toEqual([]);
      });
    }
  });
}

/** At the next sign-in the bank doesn't list the ride yet. */
const hideRides = (page: Page) =>
  page.route('**/authenticate', async route => {
    const response = await route.fetch();
    const { body, ...reply } = await response.json();
    const json = { ...reply, body: { ...body, userRidesResponseVO: {} } };
    await route.fulfill({ response, json });
  });

async function bookAndOpenAnew(page: Page, minutesLater: number) {
  await startCabs(page);
  await askFareHome(page);
  await answerNext(page, '/bookRide', { connection: 'silent' });
  await press(page, 'CONFIRM RIDE');
  await expect.poll(() => deedsOf(page, /Cab booked/)).toHaveLength(1);
  await page.clock.fastForward(60_000 * minutesLater);
  await hideRides(page);
  await page.reload();
}

test('a booking outlives the app, and counts though the bank lists it later', async ({ page }) => {
  await bookAndOpenAnew(page, 0);
  await answerDialog(page, 'Exception', 'a cab may come. Please look at "My Rides"');
  await askFareHome(page);
  await page.clock.fastForward(15_000);
  await press(page, 'CONFIRM RIDE');
  await answerDialog(page, 'Ride Under Way', 'no other was booked');
  await expect(car(page)).toBeVisible();
  expect(await deedsOf(page, /Cab booked/)).toEqual([]);

  // He has seen it: there is no more to tell.
  await page.reload();
  await askFareHome(page);
});

test('who closes the app once his ride is booked follows it in each new start, and has one cab', async ({
  page,
}) => {
  await startCabs(page);
  // Nobody takes a bike: on a busy machine a driver would be found before it is called off.
  await page.getByRole('radio', { name: 'Bike' }).click();
  await askFareHome(page);
  await book(page);
  await hideRides(page);
  for (const _ of ['closed', 'closed again']) {
    await page.reload();
    await expect(search(page)).toBeVisible();
  }
  await pressBack(page);
  await askFareHome(page);
  await book(page);
  expect(await deedsOf(page, /^Cab|cabs/)).toEqual([
    'Cab called off: bike',
    expect.stringMatching(/^Cab booked: auto /),
  ]);
});

test('a booking of an hour ago holds nobody up', async ({ page }) => {
  await bookAndOpenAnew(page, 60);
  await askFareHome(page);
  await answerNext(page, '/getUserRides', { connection: 'unsent' });
  await book(page);
});
