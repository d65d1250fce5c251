import { expect, type Locator, test } from '@playwright/test';
import { button, startFunds } from './fundsRoad';
import { startProgram } from './phone';
import { field, press } from './rentRoad';

// Decimals are written with a comma there, and the keys for numbers have no point.
test.use({ locale: 'de-DE' });

const typeInto = async (input: Locator, text: string) => {
  await input.fill('');
  await input.pressSequentially(text);
};

test('half a unit is sold as half a unit where decimals have a comma', async ({ page }) => {
  await startFunds(page, 'folios', { os: 'ios' });
  await page.getByRole('tab', { name: 'My MF' }).click();
  await button(page, 'Actions for Qorvi Bluechip Fund - Growth').click();
  await page.getByRole('menuitem', { name: 'Sell', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Sell All', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Folio 9100341/11' }).click();
  await page.getByRole('checkbox', { name: 'Sell All of 9100341/11' }).click();
  await typeInto(page.getByRole('textbox', { name: 'Units' }), '5,5');
  await button(page, 'Sell Now').click();
  await expect(page.getByText('sell 5.5 Units from')).toBeVisible();
});

test('rent can have paise where decimals have a comma', async ({ page }) => {
  await startProgram(page, { customer: 'both', os: 'ios' });
  await press(page, 'Collect by UPI');
  await typeInto(field(page, 'Amount'), '1250,5');
  await expect(field(page, 'Amount')).toHaveValue('1250.5');
});
