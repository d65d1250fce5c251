import type { Locator, Page } from '@playwright/test';
import { requestsTo } from './phone';

/** The button of the screen in front, by its whole name. */
export const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last();

export const press = (page: Page, name: string) => button(page, name).click();

/** On the screen in front: those before it are still there. */
export const field = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true }).last();

export async function fill(page: Page, fields: Record<string, string>) {
  for (const [label, text] of Object.entries(fields)) await field(page, label).fill(text);
}

/** What the last request to an operation said. */
export async function lastBody(page: Page, path: string) {
  const request = (await requestsTo(page, path)).at(-1);
  return JSON.parse(request?.body ?? 'null');
}

export const pressTwiceOn = (button: Locator) =>
  button.evaluate(element => {
    (element as HTMLElement).click();
    (element as HTMLElement).click();
  });

/** The one-time password that the bank sent last. */
export async function lastPassword(page: Page): Promise<string> {
  const request = (await requestsTo(page, 'generateOtp')).at(-1);
  return request?.told[0]?.match(/\d{6}/)?.[0] ?? '';
}

export async function enterPassword(page: Page): Promise<void> {
  const sheet = page.getByRole('dialog', { name: 'Verification' });
  await sheet.getByLabel('Digit 1').click();
  await page.keyboard.type(await lastPassword(page));
  await sheet.getByRole('button', { name: 'Submit OTP' }).click();
}

/** The same on the classic screens. */
export async function enterClassicPassword(page: Page): Promise<void> {
  const sheet = page.getByRole('dialog', { name: 'Verify OTP' });
  await sheet.waitFor();
  await sheet.getByLabel('One-time password').fill(await lastPassword(page));
  await pressTwiceOn(sheet.getByRole('button', { name: 'SUBMIT' }));
}

/**
 * Presses a link on the bank's card page. After an alert the program takes no taps for a moment, which a click into a
 * frame doesn't notice.
 */
export async function pressOnCardPage(page: Page, name: string): Promise<void> {
  const link = page.frameLocator('iframe').getByText(name, { exact: true });
  await link.waitFor();
  await page.clock.runFor(600);
  await link.click();
}

/** Picks a row of a classic picker. */
export async function choose(page: Page, picker: string, row: string | RegExp) {
  await page.getByRole('combobox', { name: picker, exact: true }).last().click();
  await page.getByRole('radio', { name: row }).filter({ visible: true }).last().click();
}

export const pick = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name }).filter({ visible: true }).last().click();

/** On the form of the rent, up to the page that confirms it. */
export async function chooseAccount(page: Page) {
  await pick(page, 'Account');
  await page.getByRole('combobox', { name: 'Please Select Account Number' }).last().click();
  await pick(page, /50100012345678/);
  await press(page, 'Pay Rent');
}

export async function payFromAccount(page: Page) {
  await press(page, 'Pay Now, Lakeview 4');
  await chooseAccount(page);
  await press(page, 'Confirm Payment');
}
