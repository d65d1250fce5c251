import { expect, type Page } from '@playwright/test';
import { type StartOptions, startProgram } from './phone';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export async function startCabs(page: Page, choice: StartOptions = {}) {
  await startProgram(page, { target: 'OLA', at: '2027-01-12T10:00:00+05:30', ...choice });
  await expect(button(page, 'RIDE NOW')).toBeVisible();
}

/** Presses a button that has just come: it may still slide in. */
export async function press(page: Page, name: string | RegExp) {
  await expect(button(page, name)).toBeVisible();
  await page.clock.runFor(500);
  await button(page, name).click();
}

export async function goToMuseum(page: Page) {
  await field(page, 'Enter drop location').fill('museum');
  await press(page, /^Museum, /);
  await expect(page.getByRole('button', { name: 'Drop at Museum' })).toBeVisible();
}

/** From the cabs to the fare for the way home, with the account that is offered first. */
export async function askFareHome(page: Page) {
  await press(page, 'RIDE NOW');
  await press(page, /^Home/);
  await press(page, 'RIDE NOW');
  await press(page, 'CONFIRM RIDE');
  await button(page, 'Proceed').click();
  await expect(button(page, 'Proceed')).toHaveCount(0);
}

export async function answerDialog(page: Page, title: string, text: string) {
  const dialog = page.getByRole('dialog', { name: title });
  await expect(dialog).toContainText(text);
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(dialog).toHaveCount(0);
}

/** By a finger below the middle of the map: the pickup and the drop lie over its upper half. */
export async function pan(page: Page) {
  const map = page.getByRole('img', { name: 'Map' });
  const { height = 0 } = (await map.boundingBox()) ?? {};
  await map.hover({ position: { x: 200, y: 0.8 * height } });
  await page.mouse.down();
  await map.hover({ position: { x: 100, y: 0.7 * height } });
  await page.mouse.up();
}
