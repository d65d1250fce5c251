import { expect, type Locator, type Page } from '@playwright/test';
import type { NextAnswer } from '../simulator/phone/network';
import { answerNext, requestsTo, type StartOptions, startProgram } from './phone';

export const startFunds = (page: Page, customer: string, options: StartOptions = {}) =>
  startProgram(page, { program: 'Zelmarquin', customer, ...options });

/** Starts a customer's program with these answers lost or late, on the morning of 10 March. */
export async function startLate(
  page: Page,
  customer: string,
  plans: [path: string, answer: NextAnswer][],
  options: StartOptions = {},
) {
  // This customer is asked for a client code first: until then nothing of it is loaded.
  await startFunds(page, 'several', { at: '2026-03-10T10:00:00+05:30' });
  await expect(heading(page, 'Select Investment Account')).toBeVisible();
  for (const [path, answer] of plans) await answerNext(page, path, answer);
  await page.evaluate(choice => window.simulator.restart(choice), { customer, ...options });
}

export const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true });
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Presses a button again and again, also while what follows already comes over it. */
export const pressOn = (pressed: Locator) =>
  pressed.evaluate((element: HTMLElement) => setInterval(() => element.click(), 10));

/** A button of a dialog. */
export const inDialog = (page: Page, name: string, press: string) =>
  page.getByRole('dialog', { name, exact: true }).getByRole('button', { name: press, exact: true });

/**
 * Presses twice in one instant, on a button that leaves with its sheet. The second click of a mouse may come
 * after that on a busy machine, and would open what lies below.
 */
export async function pressTwice(pressed: Locator) {
  await pressed.click({ trial: true });
  await pressed.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
}

export const passwordField = (page: Page) =>
  page.getByRole('textbox', { name: 'One-time password' });

/** The one-time password that the bank has sent last. */
export async function sentPassword(page: Page) {
  await expect(passwordField(page)).toBeVisible();
  await expect.poll(async () => (await requestsTo(page, '/eotp')).at(-1)?.told).toHaveLength(1);
  const [told = ''] = (await requestsTo(page, '/eotp')).at(-1)?.told ?? [];
  return /\d{6}$/.exec(told)?.[0] ?? '';
}

/** From the sheet of a fund over the checkout to the placed order, and home again. */
export async function buyAtOnce(page: Page) {
  await page.getByRole('dialog').getByRole('button', { name: 'Buy Now' }).click();
  await inDialog(page, 'Cut-Off Alert', 'Ok').click();
  await button(page, 'Save').click();
  await passwordField(page).fill(await sentPassword(page));
  await button(page, 'Submit').click();
  await button(page, 'Go To Dashboard').click();
}
