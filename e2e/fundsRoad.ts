import { expect, type Locator, type Page } from '@playwright/test';
import { requestsTo, type StartOptions, startProgram } from './phone';

export const startFunds = (page: Page, customer: string, options: StartOptions = {}) =>
  startProgram(page, { program: 'Zelmarquin', customer, ...options });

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
