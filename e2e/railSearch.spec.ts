import { expect, test } from '@playwright/test';
import { answerAlert, answerNext, callsOf, expectEnded, pressBack } from './phone';
import {
  answerError,
  bodiesTo,
  bookClass,
  button,
  chooseStation,
  enterTraveller,
  priceTravellers,
  searchTrains,
  startRail,
  trainCard,
} from './railRoad';

test('a search says what is missing, one thing after another', async ({ page }) => {
  await startRail(page);
  const search = button(page, 'Search Trains');
  await page.getByRole('checkbox').click();
  await search.click();
  await answerError(page, 'Please check disclaimer');
  await page.getByRole('checkbox').click();
  await search.click();
  await answerError(page, 'Please select from station');
  await chooseStation(page, 'From', 'NDLS');
  await search.click();
  await answerError(page, 'Please select to station');
  await chooseStation(page, 'To', 'NDLS');
  await search.click();
  await answerError(page, 'Form and To stations are same');
  expect(await bodiesTo(page, 'getTrainsBtwStns')).toEqual([]);
});

test('nobody has to wait for a silent bank', async ({ page }) => {
  const loader = page.getByRole('progressbar', { name: 'Loading' });
  await startRail(page);
  await answerNext(page, 'getTrainsBtwStns', { delay: 5000 });
  await searchTrains(page, 'NDLS', 'MMCT');
  await expect(loader).toBeVisible();
  await pressBack(page);
  await expect(loader).toHaveCount(0);
  // The answer comes after all, to a customer who looks at something else by now.
  await page.clock.runFor(6000);
  await answerNext(page, 'getBookingHistory', { connection: 'silent' });
  await button(page, 'Quick Book').click();
  await button(page, 'Stop waiting').click();
  await expect(button(page, 'To station Mumbai Central')).toBeVisible();
  await button(page, 'Back').click();
  await expectEnded(page);
});

test('stations that could not be loaded at the start are loaded when they are needed', async ({
  page,
}) => {
  await startRail(page);
  await expect(page.getByRole('img', { name: 'Window seats' })).toBeVisible();
  await answerNext(page, 'getInitialData', { connection: 'unsent' });
  await page.evaluate(() => window.simulator.restart());
  await answerError(page, 'Error while fetching details, Please try again');
  await chooseStation(page, 'From', 'NDLS');
  await expect(button(page, 'From station New Delhi')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Window seats' })).toBeVisible();
});

test('tickets can be searched until 1 November', async ({ page }) => {
  await startRail(page);
  await button(page, /^Depart On/).click();
  const calendar = page.getByRole('dialog', { name: 'Depart On' });
  for (let month = 0; month < 4; month += 1) {
    await calendar.getByRole('button', { name: 'Next month' }).click();
  }
  await expect(calendar).toContainText('November 2024');
  await expect(calendar.getByRole('button', { name: 'Next month' })).toBeDisabled();
  await calendar.getByText('2', { exact: true }).first().click({ force: true });
  await calendar.getByText('1', { exact: true }).first().click();
  await expect(button(page, 'Depart On Fri, 01 Nov, 2024')).toBeVisible();
});

test('a search sends the journey, ends without an answer and words what the operator refuses', async ({
  page,
}) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'SVDK');
  await answerError(
    page,
    'Ticket booking is not allowed during Tatkal timings. Request to try after Tatkal timings.',
  );
  await answerNext(page, 'getTrainsBtwStns', { connection: 'silent' });
  await button(page, 'Search Trains').click();
  await page.clock.runFor(189_000);
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await page.clock.runFor(1000);
  await answerError(page, 'Error while fetching details, Please try again');

  await chooseStation(page, 'To', 'PURI');
  await button(page, 'Search Trains').click();
  await answerError(page, 'No train with class SL found in this route.');
  await chooseStation(page, 'To', 'MMCT');
  await button(page, 'Search Trains').click();
  await expect(trainCard(page, 'MUMBAI RAJDHANI')).toBeVisible();
  const searches = await bodiesTo(page, 'getTrainsBtwStns');
  expect(searches.at(-1)).toEqual({
    frmStation: 'NDLS',
    toStation: 'MMCT',
    jDate: '03-07-2024',
    clazz: 'SL',
    quota: 'GN',
  });
});

test('the list sorts, filters, and changes its route only when the new one has trains', async ({
  page,
}) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'MMCT');
  const trains = page.getByRole('listitem');
  await expect(trains.first()).toHaveAccessibleName('MUMBAI RAJDHANI');

  await button(page, 'SORT').click();
  await page.getByRole('radio', { name: 'Earliest to Late' }).first().click();
  await button(page, 'OK').click();
  await expect(trains.first()).toHaveAccessibleName('GOLDEN TEMPLE MAIL');
  await expect(page.getByText('Departure - Earliest to Late')).toBeVisible();

  await button(page, 'FILTER').click();
  await page.getByRole('checkbox', { name: 'BANDRA TERMINUS - BDTS' }).click();
  await button(page, 'Apply').click();
  await expect(trains).toHaveCount(1);

  await button(page, 'Modify search').click();
  const sheet = page.getByRole('dialog', { name: 'MODIFY SEARCH' });
  await chooseStation(page, 'To', 'PURI');
  await sheet.getByRole('button', { name: 'Modify' }).click();
  await answerError(page, 'No train with class SL found in this route.');
  await sheet.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('New Delhi(NDLS) - Mumbai Central(MMCT)')).toBeVisible();

  await button(page, 'Modify search').click();
  await chooseStation(page, 'To', 'JP');
  await sheet.getByRole('button', { name: 'Tomorrow' }).click();
  await sheet.getByRole('button', { name: 'Modify' }).click();
  await expect(page.getByText('Your filter hides all trains of this search.')).toBeVisible();
  await button(page, 'Clear Filter').click();
  await expect(trains.first()).toHaveAccessibleName('AJMER SHATABDI');
  await expect(page.getByText('New Delhi(NDLS) - Jaipur Jn(JP)')).toBeVisible();
  await expect(page.getByText('04 Jul, 24')).toBeVisible();

  await pressBack(page);
  await expect(trains.first()).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(button(page, 'To station Jaipur Jn')).toBeVisible();
});

test('no class is booked at the fare of another', async ({ page }) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'MMCT');
  const card = trainCard(page, 'PASCHIM EXPRESS');
  // Two presses before the loader covers the screen: the second one counts for nothing.
  await card.evaluate(element => {
    for (const clazz of ['SL', '2A']) {
      element.querySelector<HTMLElement>(`[aria-label="Class ${clazz}"]`)?.click();
    }
  });
  await expect(card).toContainText('₹ 630');
  expect(await bodiesTo(page, 'avlFareenquiry')).toMatchObject([{ clazz: 'SL' }]);
  await answerNext(page, 'avlFareenquiry', { connection: 'unsent' });
  await card.getByRole('radio', { name: 'Class 2A' }).click();
  await answerError(page, 'Error while fetching details, Please try again');
  await expect(card).not.toContainText('₹');
  await expect(card.getByRole('button', { name: /^BOOK/ })).toHaveCount(0);
});

test('a later day is reviewed with the seats that the list has shown', async ({ page }) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'MMCT');
  const card = trainCard(page, 'PASCHIM EXPRESS');
  await card.getByRole('radio', { name: 'Class SL' }).click();
  await button(page, 'Check future availability').click();
  await expect(card).toContainText('04‑07‑2024AVAILABLE-0115');
  await button(page, 'BOOK 04-07-2024').click();
  await enterTraveller(page, 'Asha Verma', '34');
  await priceTravellers(page);
  await expect(page.getByText('AVAILABLE-0115').last()).toBeVisible();
});

test('a customer whom the operator does not know is still asked for his address', async ({
  page,
}) => {
  await startRail(page, { customer: 'newTraveller' });
  await button(page, 'Tomorrow').click();
  await searchTrains(page, 'NDLS', 'BPL');
  await bookClass(page, 'KERALA EXPRESS', 'SL');
  await expect(page.getByText('Destination Address')).toBeVisible();
});

test('a past journey is searched for today and keeps its travellers', async ({ page }) => {
  await startRail(page);
  await button(page, 'Quick Book').click();
  await button(page, 'Select PASCHIM EXPRESS').click();
  await expect(page.getByText('Kamla Verma')).toBeVisible();
  await button(page, 'Quick Book').last().click();
  await expect(page.getByText('03 Jul, 24')).toBeVisible();
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  for (const traveller of ['Asha Verma, F, 34, LB, IN', 'Rohan Verma, M, 36, UB, IN']) {
    await expect(page.getByText(traveller)).toBeVisible();
  }
});

test('a recent search fills the form for today', async ({ page }) => {
  await startRail(page);
  await button(page, 'Recent Searches').click();
  await page.getByRole('button', { name: 'PUNE JN' }).click();
  await expect(button(page, 'To station Pune Jn')).toBeVisible();
  await expect(button(page, 'Depart On Wed, 03 Jul, 2024')).toBeVisible();

  await page.evaluate(() => window.simulator.restart({ customer: 'newTraveller' }));
  await button(page, 'Recent Searches').click();
  await answerError(page, 'No bookings found');
});

test('the session is pinged every 90 seconds and ends 600 seconds after the last call', async ({
  page,
}) => {
  const pings = () => callsOf(page, 'HostNativeLibrary', 'extendSession');
  await startRail(page);
  await expect(page.getByRole('img', { name: 'Window seats' })).toBeVisible();
  await page.clock.runFor(92_000);
  expect(await pings()).toEqual([['HostNativeLibrary', 'extendSession', 'EXTENDSESSIOM']]);
  await searchTrains(page, 'NDLS', 'MMCT');
  await expect(trainCard(page, 'MUMBAI RAJDHANI')).toBeVisible();
  await page.clock.runFor(590_000);
  expect(await callsOf(page, 'HostNativeLibrary', 'sendIntent')).toEqual([]);
  await page.clock.runFor(12_000);
  await answerAlert(page, 'your session is expired', 'OK');
  await expectEnded(page);
  const pinged = await pings();
  await page.clock.runFor(100_000);
  expect(await pings()).toEqual(pinged);
});

test('nothing runs on after the customer or the host has closed the program', async ({ page }) => {
  for (const close of [() => pressBack(page), () => page.evaluate(() => window.simulator.end())]) {
    await startRail(page);
    await expect(page.getByRole('img', { name: 'Window seats' })).toBeVisible();
    await close();
    await expectEnded(page);
    await page.clock.runFor(700_000);
    expect(await callsOf(page, 'HostNativeLibrary', 'extendSession')).toEqual([]);
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  }
});
