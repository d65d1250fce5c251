import { expect, type Locator, type Page, test } from '@playwright/test';
import { startCabs } from './cabRoad';
import { startFunds } from './fundsRoad';
import {
  answerNext,
  answerSealed,
  callsOf,
  letPass,
  openRoute,
  type Place,
  placeOf,
  requestsTo,
  startProgram,
  stopClock,
  tapTwice,
} from './phone';
import { bookClass, enterTraveller, searchTrains, startRail } from './railRoad';
import { choose } from './rentRoad';

// Pages and sheets move, as on most phones.
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

const rentAt = '2025-03-05T10:05:00+05:30';
const financeAt = '2026-04-17T10:00:00+05:30';
const fundsAt = '2026-03-10T10:00:00+05:30';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const press = (page: Page, name: string | RegExp) => button(page, name).first().click();

async function tickTransaction(page: Page, customer = 'asha') {
  await startProgram(page, { program: 'Plentora', at: financeAt, customer });
  await openRoute(page, 'plentora', { fromWhere: 'expense' });
  await press(page, 'See all transactions');
  await press(page, 'Manage');
  await page.getByRole('checkbox', { name: 'Home & Hearth' }).first().click();
}

interface Road {
  /** Up to the button that is tapped twice; or to several, which are tapped one after the other. */
  go: (page: Page) => Promise<[Place, ...Place[]]>;
  /** Milliseconds between the taps. */
  gap: number;
  /** What the customer then meets. */
  meets: (page: Page) => Locator;
  /** What the second tap must not have brought: a request to the bank, or something on the page. */
  harm?: string | ((page: Page) => Locator);
}

const roads: Record<string, Road> = {
  'pays no rent unconfirmed': {
    async go(page) {
      await startProgram(page, { customer: 'tenant', at: rentAt });
      await press(page, 'Pay Now, Lakeview 4');
      await page.getByRole('radio', { name: 'Account', exact: true }).click();
      await page.getByRole('combobox', { name: 'Please Select Account Number' }).click();
      await page.getByRole('radio', { name: 'SBA | 50100012345678' }).click();
      // Who sees nothing happen goes on tapping.
      const pay = await placeOf(button(page, 'Pay Rent'));
      return [pay, pay, pay];
    },
    gap: 500,
    meets: page => button(page, 'Confirm Payment'),
    harm: 'impsTransfer',
  },
  'pays no classic rent from an account that nobody chose': {
    async go(page) {
      await startProgram(page, { customer: 'subtenant', at: rentAt });
      await button(page, 'Help').waitFor();
      await openRoute(page, 'NewDashboard');
      await openRoute(page, 'PayRent');
      await choose(page, 'Property Name', 'Hillside 7');
      await choose(page, 'Deposit To', /Sunita/);
      return [await placeOf(button(page, 'Pay with Account'))];
    },
    gap: 400,
    meets: page => button(page, 'PROCEED'),
    harm: 'withInQorvi',
  },
  'asks no tenant for money unread': {
    async go(page) {
      await startProgram(page, { customer: 'both', at: rentAt });
      await press(page, 'Collect by UPI');
      await page.getByLabel('Collect From', { exact: true }).fill('farhan.q@okpay');
      await page.getByLabel('Amount', { exact: true }).fill('42000');
      return [await placeOf(button(page, 'Proceed'))];
    },
    gap: 300,
    meets: page => button(page, 'Submit'),
    harm: 'qorviCollectRequest',
  },
  'moves no transactions to the category under the finger': {
    async go(page) {
      await tickTransaction(page);
      return [await placeOf(button(page, 'Move to another category'))];
    },
    gap: 200,
    meets: page => button(page, 'Medical'),
    harm: 'moveTransaction',
  },
  'moves no transactions to the existing category under the finger': {
    async go(page) {
      await tickTransaction(page, 'ravi');
      await press(page, 'Move to another category');
      await press(page, 'Add a category to your budget');
      return [await placeOf(button(page, 'Show Existing Categories'))];
    },
    gap: 500,
    meets: page => button(page, 'Medical'),
    harm: 'moveTransaction',
  },
  'moves no transactions again that the bank has refused to move': {
    async go(page) {
      await tickTransaction(page);
      await press(page, 'Move to another category');
      const refusal = { shortMessage: 'Not at night' };
      const reply = { statusCode: 200, errorCode: 'PF-7', message: refusal };
      await answerSealed(page, 'moveTransaction', reply);
      await press(page, 'Medical');
      return [await placeOf(page.getByRole('alert').getByRole('button', { name: 'OK' }))];
    },
    gap: 300,
    meets: page => button(page, 'Medical'),
    harm: 'moveTransaction',
  },
  'saves no budget unread': {
    async go(page) {
      await startProgram(page, { program: 'Plentora', at: financeAt });
      await press(page, /Create budget/);
      await page.getByLabel('Budget amount in rupees').fill('25000');
      await press(page, 'Next');
      await page.getByRole('checkbox', { name: 'Shopping' }).waitFor();
      return [await placeOf(button(page, 'Next'))];
    },
    gap: 400,
    meets: page => button(page, 'SAVE BUDGET'),
    harm: 'createUpdateBudget',
  },
  'opens one category of funds': {
    async go(page) {
      await startFunds(page, 'asha', { at: fundsAt });
      return [await placeOf(button(page, 'Equity')), await placeOf(button(page, 'Hybrid'))];
    },
    gap: 100,
    meets: page => page.getByRole('heading', { name: 'Equity' }),
    harm: page => page.getByText('No Results Found'),
  },
  'leads home, and asks nobody whether he wants to leave': {
    async go(page) {
      await startFunds(page, 'asha', { at: fundsAt });
      await press(page, 'Fund Facts');
      await page.getByRole('tab', { name: 'Peers' }).waitFor();
      return [await placeOf(button(page, 'Back'))];
    },
    gap: 300,
    meets: page => button(page, 'Menu'),
    harm: page => page.getByRole('dialog'),
  },
  'chooses a station, and doesn’t swap it': {
    async go(page) {
      // Here the upper half of the first station lies over the button that swaps them.
      await page.setViewportSize({ width: 360, height: 640 });
      await startRail(page);
      await press(page, /^From station/);
      await page.getByRole('textbox').fill('NDLS');
      const [x, y] = await placeOf(page.getByRole('button', { name: '(NDLS)' }));
      return [[x, y - 18]];
    },
    gap: 500,
    meets: page => button(page, /^From station NEW DELHI/i),
  },
  'removes one traveller, and not the next, too': {
    async go(page) {
      await startRail(page);
      await searchTrains(page, 'NDLS', 'MMCT');
      await bookClass(page, 'PASCHIM EXPRESS', 'SL');
      for (const name of ['Asha Verma', 'Tara Verma']) {
        await enterTraveller(page, name, '34');
        await press(page, 'Add adult (5+ Yrs)');
      }
      return [await placeOf(button(page, /^Remove Asha/))];
    },
    gap: 300,
    meets: page => button(page, /^Remove Tara/),
  },
  'chooses a year of birth, and no day': {
    async go(page) {
      await startRail(page);
      await openRoute(page, 'IRCTCAccountCreationStep2');
      await press(page, /^Date Of Birth/);
      await press(page, 'July 2006');
      return [await placeOf(button(page, '1993'))];
    },
    gap: 300,
    meets: page => button(page, 'July 1993'),
  },
  'chooses the pickup, and no drop': {
    async go(page) {
      await startCabs(page);
      await press(page, /^Pickup from/);
      return [await placeOf(page.getByRole('button', { name: /^Home/ }))];
    },
    gap: 300,
    // Its search comes next, with the same places.
    meets: page => page.getByRole('textbox', { name: 'Enter drop location' }),
  },
  'cancels a ticket for nobody who wasn’t ticked': {
    async go(page) {
      await startRail(page);
      await page.getByRole('tab', { name: 'My Bookings' }).click();
      return [await placeOf(button(page, 'Cancel Ticket HOWRAH RAJDHANI'))];
    },
    gap: 400,
    meets: page => page.getByRole('checkbox', { name: 'Select All' }),
    harm: page => page.getByRole('checkbox', { checked: true }),
  },
  'opens the list of folios, and takes none': {
    async go(page) {
      await startFunds(page, 'asha', { at: fundsAt });
      await press(page, 'Buy Now');
      return [await placeOf(page.getByRole('combobox', { name: 'Folio Number' }))];
    },
    gap: 200,
    meets: page => page.getByRole('option').first(),
  },
  'leaves a list open': {
    async go(page) {
      await startProgram(page, { program: 'Plentora', at: financeAt, bars: 'outside' });
      await openRoute(page, 'plentora', { fromWhere: 'expense' });
      return [await placeOf(button(page, 'Month: APR 2026'))];
    },
    gap: 500,
    meets: page => page.getByRole('radio', { name: 'FEB 2026' }),
  },
};

for (const [name, { go, gap, meets, harm }] of Object.entries(roads)) {
  test(`a quick second tap ${name}`, async ({ page }) => {
    const places = await go(page);
    const requests = async () => (typeof harm === 'string' ? requestsTo(page, harm) : []);
    const before = await requests();
    await tapTwice(page, places, gap);
    await letPass(page, 1000);
    await expect(meets(page)).toBeVisible();
    expect(await requests()).toHaveLength(before.length);
    if (typeof harm === 'function') await expect(harm(page)).toHaveCount(0);
  });
}

test('a fact sheet is all of the first fund, though another is tapped right after it', async ({
  page,
}) => {
  await startFunds(page, 'asha', { at: fundsAt });
  const facts = button(page, 'Fund Facts');
  // The last two stand still.
  await facts.last().click({ trial: true });
  await tapTwice(page, [await placeOf(facts.nth(5)), await placeOf(facts.nth(6))], 50);
  await page.getByRole('tab', { name: 'Performance' }).click();
  const funds = async () => {
    const sent = await callsOf(page, 'Encryptor', 'encrypt');
    return sent.flatMap(([, , text]) => String(text).match(/(?<="amfiCode":")\w+/) ?? []);
  };
  await expect.poll(async () => (await funds()).length).toBeGreaterThan(1);
  expect(new Set(await funds()).size).toBe(1);
});

test('a stepper, a tick and an arrow count each of two quick taps', async ({ page }) => {
  await startProgram(page, { program: 'Plentora', at: financeAt });
  const categoryDistribution = ['Cash', 'Medical'].map(catName => ({ catName, budgetAmt: 15_000 }));
  const split = { statusCode: 200, totalBudgetAmt: 30_000, categoryDistribution };
  await answerSealed(page, 'getCatBudgetDistribution', split);
  await openRoute(page, 'budgetCategoryDistribution', { amount: '30000', selectedCat: [] });
  await press(page, 'Edit the amounts');
  await tapTwice(page, [await placeOf(button(page, 'More for Cash'))], 100);
  await expect(page.getByLabel('Amount for Cash')).toHaveValue('18000');

  await tickTransaction(page);
  // With another one ticked, the list doesn't go back to its top between the taps.
  await page.getByRole('checkbox', { name: 'Bright Power Co' }).first().click();
  const tick = page.getByRole('checkbox', { name: 'Home & Hearth' }).first();
  await tapTwice(page, [await placeOf(tick)], 100);
  await expect(tick).toBeChecked();

  await startRail(page);
  await press(page, /^Depart On/);
  await tapTwice(page, [await placeOf(button(page, 'Next month'))], 100);
  await expect(button(page, 'September 2024')).toBeVisible();
});

test('a tap counts for what it began on, also when something else comes before the finger lifts', async ({
  page,
}) => {
  await startProgram(page, { program: 'Plentora', at: financeAt });
  await answerNext(page, 'getCatBudgetDistribution', { delay: 5000 });
  await openRoute(page, 'budgetCategoryDistribution', { amount: '30000', selectedCat: [] });
  await page.mouse.move(...(await placeOf(button(page, 'Back'))));
  await stopClock(page);
  await page.mouse.down();
  const save = button(page, 'SAVE BUDGET');
  while (await save.isDisabled()) await page.clock.runFor(100);
  await page.mouse.up();
  await page.clock.resume();
  await expect(save).toHaveCount(0);
});

test('who taps again while the bank is slow takes nothing that then comes', async ({ page }) => {
  async function tapUntil(comes: string, [x, y]: Place) {
    await stopClock(page);
    await page.mouse.click(x, y);
    const awaited = page.getByRole('button', { name: comes, disabled: false });
    while ((await awaited.count()) === 0) await page.clock.runFor(100);
    await page.mouse.click(x, y);
    await page.clock.resume();
    await letPass(page, 1000);
  }

  await startFunds(page, 'newcomer', { at: fundsAt });
  await button(page, 'Menu').waitFor();
  await openRoute(page, 'RoboAdvisory');
  const [x, y] = await placeOf(button(page, 'VIEW SUGGESTED PORTFOLIO'));
  await answerNext(page, '/modelportfolio', { delay: 1000 });
  // The button that comes there is on the right.
  await tapUntil('Start Investing Now', [x + 80, y]);
  expect(await requestsTo(page, '/saveInvestment')).toHaveLength(0);

  await startProgram(page, { program: 'Plentora', at: financeAt });
  await openRoute(page, 'plentora', { fromWhere: 'expense' });
  await answerNext(page, 'getCatList', { delay: 15_000 });
  await press(page, 'See all transactions');
  await press(page, 'Manage');
  await page.getByRole('checkbox', { name: 'Home & Hearth' }).first().click();
  await tapUntil('Medical', await placeOf(button(page, 'Move to another category')));
  expect(await requestsTo(page, 'moveTransaction')).toHaveLength(0);
});
