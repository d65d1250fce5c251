import { expect, test } from '@playwright/test';
import { answerAlert, pressBack, startProgram } from './phone';

test('the phone has insets, alerts, a back key, pictures without SVG, and web pages', async ({
  page,
}) => {
  await startProgram(page, { program: 'Sample', target: 'phone', os: 'ios' });
  await expect(page.getByText('This phone runs ios')).toBeVisible();
  await expect(page.getByText('It takes 47 points above and 34 below')).toBeVisible();

  await page.getByText('Ask something').click();
  await pressBack(page);
  await answerAlert(page, 'Leave?', 'Yes');
  await expect(page.getByText('answered Yes')).toBeVisible();
  await expect(page.getByText(/^back reached/)).toHaveCount(0);

  await pressBack(page);
  await expect(page.getByText(/^back reached/)).toHaveText([
    'back reached the newer listener',
    'back reached the older listener',
  ]);

  await page.getByText('Open an unknown link').click();
  await expect(page.getByText('can open it: false')).toBeVisible();

  await page.getByText('Show pictures').click();
  await expect(page.getByText('PNG drawn')).toBeVisible();
  await expect(page.getByText('SVG of a server not drawn')).toBeVisible();
  await expect(page.getByText('SVG of the program not drawn')).toBeVisible();

  await page.getByText('Open a web page').click();
  await expect(page.getByText('title: Qorvi Bank')).toBeVisible();
  await expect(page.getByText('address: bank/')).toBeVisible();
});
