import { expect, test } from '@playwright/test';
import { answerAlert, startProgram } from './phone';
import { press } from './rentRoad';

test('a charge beside the rent needs a name', async ({ page }) => {
  await startProgram(page, { program: 'Sample', target: 'rentWidgets' });
  await press(page, 'New charge');
  const name = page.getByLabel('Name of the charge');
  await name.fill('');
  await press(page, 'ADD');
  await answerAlert(page, 'Property charges should not be blank.', 'OK');
  await name.fill('Parking');
  await page.getByRole('checkbox', { name: 'Frequency Required?' }).click();
  await press(page, 'ADD');
  await expect(page.getByText('Said: Parking true false')).toBeAttached();
});
