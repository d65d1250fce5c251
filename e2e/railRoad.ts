import { expect, type Page } from '@playwright/test';
import { requestsTo, type StartOptions, startProgram } from './phone';

/** Wednesday morning. */
export const startOfRoads = '2024-07-03T10:00:00+05:30';

export async function startRail(page: Page, choice: StartOptions = {}) {
  await startProgram(page, { target: 'RAIL', at: startOfRoads, ...choice });
  await expect(button(page, 'Search Trains')).toBeVisible();
}

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** Reads the message that the program shows, and closes it. */
export async function answerError(page: Page, text: string) {
  // Another one may follow at once.
  const alert = page.getByRole('dialog', { name: 'Error' }).filter({ hasText: text });
  await expect(alert).toBeVisible();
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toHaveCount(0);
}

export async function chooseStation(page: Page, side: 'From' | 'To', code: string) {
  await button(page, new RegExp(`^${side} station`)).click();
  const picker = page.getByRole('dialog', { name: 'Enter station name or code' });
  await picker.getByRole('textbox').fill(code);
  await picker.getByRole('button', { name: `(${code})` }).click();
  await expect(picker).toHaveCount(0);
}

export async function searchTrains(page: Page, from: string, to: string) {
  await chooseStation(page, 'From', from);
  await chooseStation(page, 'To', to);
  await button(page, 'Search Trains').click();
}

/** Opens a field that isn't typed into, and takes one of its choices. */
export async function choose(page: Page, name: string | RegExp, choice: string) {
  await button(page, name).click();
  await page.getByRole('dialog').getByRole('button', { name: choice, exact: true }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

export const trainCard = (page: Page, name: string) => page.getByRole('listitem', { name });

/** Books the current day of a class and arrives at the travellers. */
export async function bookClass(page: Page, train: string, clazz: string) {
  const card = trainCard(page, train);
  await card.getByRole('radio', { name: `Class ${clazz}` }).click();
  await card.getByRole('button', { name: /^BOOK/ }).last().click();
  await expect(page.getByText('Traveller Information')).toBeVisible();
}

export async function enterTraveller(page: Page, name: string, age: string, gender = 'Female') {
  await page.getByRole('radio', { name: gender, exact: true }).click();
  await field(page, 'Name').fill(name);
  await field(page, 'Age').fill(age);
}

/** From the home to the travellers of a sleeper, where one is entered. */
export async function enterBooking(page: Page) {
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  await enterTraveller(page, 'Asha Verma', '34');
}

/** From the home to the review of that booking. */
export async function priceBooking(page: Page) {
  await enterBooking(page);
  await priceTravellers(page);
}

/** The travellers are complete, and so is the login at the operator. */
export async function proceed(page: Page) {
  await button(page, 'Proceed to Book').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
}

/** From the travellers to the review. */
export async function priceTravellers(page: Page) {
  await proceed(page);
  await expect(page.getByRole('heading', { name: 'Review Itenary' })).toBeVisible();
}

/** From the review to the question for the operator's password. */
export async function choosePayment(page: Page, account = 'SBA - 50100012345678') {
  await button(page, 'Proceed to Book').last().click();
  await button(page, /^From which account/).click();
  const accounts = page.getByRole('dialog', { name: 'Select Account' });
  await accounts.getByRole('radio', { name: account }).click();
  await accounts.getByRole('button', { name: 'OK' }).click();
  await button(page, 'Submit').click();
}

/** The customer knows the operator's password; the money is taken. */
export const pay = (page: Page) => button(page, 'Continue Booking').click();

export const operatorPage = (page: Page) => page.frameLocator('iframe');

/** Signs in on the operator's page, which makes the booking. */
export async function signInAtOperator(page: Page) {
  await operatorPage(page).getByLabel('Password').fill('secret');
  await operatorPage(page).getByRole('button', { name: 'Sign in and book' }).click();
}

/** What the program sent to a path of the rail back end, the latest last. */
export async function bodiesTo(page: Page, path: string) {
  const requests = await requestsTo(page, path);
  return requests.map(({ body }) => JSON.parse(body ?? 'null'));
}
