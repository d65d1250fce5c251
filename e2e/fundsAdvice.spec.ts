import { expect, type Page, test } from '@playwright/test';
import { button, heading, startFunds } from './fundsRoad';
import { encryptedBody, requestsTo } from './phone';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

test('the last answer makes one risk profile, which the customer then corrects', async ({
  page,
}) => {
  await startFunds(page, 'noProfile');
  await button(page, 'Create Now').click();
  for (const answer of ['Less than 10 lakh', '10% to 25%', 'Hold', '0% to 20%']) {
    // The second tap lies where the next card has an answer too.
    await button(page, answer).dblclick();
  }
  await button(page, '46 to 54 Years').dblclick();
  await expect(heading(page, 'Balanced')).toBeVisible();
  expect(await requestsTo(page, '/riskProfile/submitRequest')).toHaveLength(1);
  expect(await encryptedBody(page, 'SelectedOption')).toMatchObject({
    IBResponse: {
      ManualProfile: ' ',
      ProfileData: { Answers: { SelectedOption: [1, 2, 2, 2, 3] } },
    },
  });

  await page.getByRole('radio', { name: 'Growth' }).click();
  await button(page, 'Start Investing Now').click();
  const alert = dialog(page, 'Alert');
  await expect(alert).toContainText('changed your risk profile to Growth');
  await alert.getByRole('button', { name: 'Ok' }).dblclick();
  await expect(alert).toContainText('Risk Profile changed successfully');
  await alert.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByRole('radio', { name: 'Growth' })).toBeChecked();
  await button(page, 'Start Investing Now').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a client of privileged banking answers question by question', async ({ page }) => {
  await startFunds(page, 'privileged', { os: 'ios' });
  await button(page, 'Create Now').click();
  await expect(heading(page, 'Choose your Risk Profile')).toBeVisible();
  for (const answer of ['Longer', 'Growth', 'Buy more', 'Very']) {
    await expect(button(page, 'Next')).toBeDisabled();
    await page.getByRole('radio', { name: answer }).click();
    await button(page, 'Next').dblclick();
  }
  await page.getByRole('radio', { name: 'Unsure' }).click();
  await button(page, 'Submit').dblclick();
  await expect(heading(page, 'Aggressive')).toBeVisible();
  expect(await requestsTo(page, '/saveRisk')).toHaveLength(1);
});
