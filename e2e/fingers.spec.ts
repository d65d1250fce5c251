import { expect, type Locator, type Page, test } from '@playwright/test';
import { startCabs } from './cabRoad';
import { button, startFunds, startLate } from './fundsRoad';
import {
  answerAlert,
  answerNext,
  letPass,
  openRoute,
  type Place,
  placeOf,
  pressBack,
  startProgram,
  stopClock,
  tapTwice,
  touch,
} from './phone';
import {
  bookClass,
  choosePayment,
  enterBooking,
  enterTraveller,
  operatorPage,
  pay,
  priceBooking,
  searchTrains,
  startRail,
  trainCard,
} from './railRoad';

const rentAt = '2025-03-05T10:05:00+05:30';
const financeAt = '2026-04-17T10:00:00+05:30';
const fundsAt = '2026-03-10T10:00:00+05:30';

interface Swipe {
  /** Up to what is tapped. */
  go: (page: Page) => Promise<Locator>;
  /** What the swipe changes. */
  moves: (page: Page) => Promise<unknown>;
}

const topOf = async (target: Locator) => (await target.boundingBox())?.y;

const swipes: Record<string, Swipe> = {
  'a list that has come': {
    async go(page) {
      await startProgram(page, { program: 'Plentora', at: financeAt });
      await openRoute(page, 'plentora', { fromWhere: 'expense' });
      return button(page, 'See all transactions');
    },
    moves: page => topOf(page.getByText('Fuel Point')),
  },
  'a form that has come': {
    async go(page) {
      await startRail(page);
      await searchTrains(page, 'NDLS', 'MMCT');
      const train = trainCard(page, 'PASCHIM EXPRESS');
      await train.getByRole('radio', { name: 'Class SL' }).click();
      return train.getByRole('button', { name: /^BOOK/ }).last();
    },
    moves: page => topOf(page.getByText('Traveller Information')),
  },
  'from an unfolded question': {
    async go(page) {
      await startFunds(page, 'asha', { at: fundsAt });
      await button(page, 'Menu').click();
      await button(page, 'FAQs').click();
      return page.getByRole('button', { expanded: false }).nth(5);
    },
    moves: page => topOf(page.getByRole('button', { expanded: true })),
  },
  'the map, and the drop with it': {
    async go(page) {
      await startCabs(page, { os: 'ios' });
      await button(page, 'Drop at').click();
      return page.getByRole('button', { name: /^Work/ });
    },
    moves: page => page.getByRole('button', { name: /^Drop/ }).innerText(),
  },
};

for (const [name, { go, moves }] of Object.entries(swipes)) {
  test(`a finger that has just tapped scrolls ${name}`, async ({ page }) => {
    const place = await placeOf(await go(page));
    await stopClock(page);
    await touch(page, place);
    await letPass(page, 400);
    const before = await moves(page);
    expect(before).toBeTruthy();
    await touch(page, place, 150);
    await page.clock.resume();
    await expect.poll(() => moves(page)).not.toBe(before);
  });
}

interface DoubleTap {
  /** Up to what is tapped twice. */
  go: (page: Page) => Promise<Place>;
  /** What the customer then meets. */
  meets: (page: Page) => Locator;
  /** What a press on that which has come there would have brought. */
  harm: (page: Page) => Locator;
}

const doubleTaps: Record<string, DoubleTap> = {
  'into a field presses nothing that the keyboard lifts there': {
    async go(page) {
      await startProgram(page, { program: 'Plentora', at: financeAt, keyboard: 'shown' });
      await page.getByRole('button', { name: /Create budget/ }).click();
      return placeOf(page.getByLabel('Budget amount in rupees'));
    },
    meets: page => button(page, 'Next'),
    harm: page => page.getByText('Budget Amount cannot be below'),
  },
  'on "Retry" buys no fund': {
    async go(page) {
      await page.setViewportSize({ width: 360, height: 740 });
      await startLate(page, 'asha', [
        ['/portfoliofetch', { connection: 'gateway' }],
        ['/TSDSearchSchemeNew', { connection: 'gateway' }],
      ]);
      await expect(button(page, 'Retry')).toHaveCount(2);
      const retry = button(page, 'Retry').last();
      await retry.evaluate(element => element.scrollIntoView());
      const [x, y] = await placeOf(retry);
      // "Buy Now" comes on the right.
      return [x + 50, y];
    },
    meets: page => button(page, 'Buy Now').first(),
    harm: page => page.getByRole('dialog'),
  },
  'on "Retry" opens no scheduled collection': {
    async go(page) {
      await startProgram(page, { customer: 'owner', at: rentAt });
      await page.getByText('Welcome Back!').waitFor();
      await answerNext(page, 'getSchedulePaymentTransaction', { connection: 'gateway' });
      await openRoute(page, 'ScheduledPayCollect');
      return placeOf(button(page, 'Retry'));
    },
    meets: page => page.getByText('1 Scheduled Collections'),
    harm: page => button(page, 'Modify'),
  },
  'on "Try Again" opens no ride': {
    async go(page) {
      await startCabs(page);
      await answerNext(page, '/getUserRides', { connection: 'gateway' });
      await button(page, 'Menu').click();
      await button(page, 'My Rides').click();
      await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
      return placeOf(button(page, 'Try Again'));
    },
    meets: page => page.getByRole('heading', { name: 'My Rides' }),
    harm: page => page.getByRole('heading', { name: 'Ride Details' }),
  },
  'on "Edit" saves no profile': {
    async go(page) {
      await startProgram(page, { customer: 'tenant', at: rentAt });
      await button(page, 'My Profile').click();
      return placeOf(button(page, 'Edit'));
    },
    meets: page => button(page, 'Save Changes'),
    harm: page => page.getByText('Changes Saved.'),
  },
  'on "Back" asks nobody whether he wants to leave': {
    async go(page) {
      await startFunds(page, 'newcomer', { at: fundsAt });
      await button(page, 'Start Now').click();
      return placeOf(button(page, 'Back'));
    },
    meets: page => button(page, 'Start Now'),
    harm: page => page.getByRole('dialog'),
  },
  'on "Proceed" doesn’t answer whether to book again': {
    async go(page) {
      await bookAfterUnclearPayment(page);
      const [x, y] = await placeOf(
        page.getByRole('dialog').getByRole('button', { name: 'Proceed' }),
      );
      // The question's buttons come over its upper half.
      return [x, y - 18];
    },
    meets: page => page.getByRole('alertdialog').getByRole('button', { name: 'Book again' }),
    harm: page => page.getByRole('heading', { name: 'Review Itenary' }),
  },
  'on "Pay again" leaves no unclear payment unread': {
    async go(page) {
      const payRent = async () => {
        await button(page, 'Pay Now, Lakeview 4').click();
        await page.getByRole('radio', { name: 'VPA ID' }).click();
        await button(page, 'Pay Rent').click();
        await button(page, 'Yes').click();
      };
      await startProgram(page, { customer: 'tenant', at: rentAt });
      await answerNext(page, 'qorviPayRequest', { connection: 'gateway' });
      await payRent();
      await answerAlert(page, 'The payment may have gone through.', 'OK');
      await payRent();
      const again = button(page, 'Pay again');
      await again.waitFor();
      await answerNext(page, 'qorviPayRequest', { connection: 'gateway' });
      return placeOf(again);
    },
    meets: page => page.getByRole('alertdialog').getByRole('button', { name: 'OK' }),
    harm: page => button(page, 'Pay Now, Lakeview 4'),
  },
  'on "Add adult" adds one': {
    async go(page) {
      await startRail(page);
      await searchTrains(page, 'NDLS', 'MMCT');
      await bookClass(page, 'PASCHIM EXPRESS', 'SL');
      await enterTraveller(page, 'Asha Verma', '34');
      return placeOf(button(page, 'Add adult (5+ Yrs)'));
    },
    meets: page => button(page, /^Remove Asha/),
    harm: page => page.getByRole('dialog'),
  },
};

/** Up to the dialog whose "Proceed" leads to the question whether to book again. */
async function bookAfterUnclearPayment(page: Page) {
  await startRail(page);
  await priceBooking(page);
  await choosePayment(page);
  await pay(page);
  await operatorPage(page).getByText('Sign in to book your ticket').waitFor();
  await page.reload();
  await enterBooking(page);
  await button(page, 'Proceed to Book').click();
}

for (const [name, { go, meets, harm }] of Object.entries(doubleTaps)) {
  test(`a double tap ${name}`, async ({ page }) => {
    const place = await go(page);
    await tapTwice(page, [place], 400);
    await letPass(page, 1000);
    await expect(meets(page)).toBeVisible();
    await expect(harm(page)).toHaveCount(0);
  });
}

test('the back key leaves no page that is about to ask', async ({ page }) => {
  await bookAfterUnclearPayment(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await letPass(page, 400);
  await pressBack(page);
  await letPass(page, 1000);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(button(page, 'Proceed to Book')).toBeVisible();
});
