import { expect, test } from '@playwright/test';
import { answerAlert, pressBack, startProgram } from './phone';

test('the phone has insets, large text, alerts, a back key, pictures and web pages', async ({
  page,
}) => {
  await startProgram(page, { program: 'Sample', target: 'phone', os: 'ios', fontScale: '1.5' });
  await expect(page.getByText('This phone runs ios')).toHaveCSS('font-size', '21px');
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
  // Told as the page is asked for, and when it is there.
  await expect(page.getByText('address: bank/')).toHaveCount(2);
});

for (const [os, height] of [
  ['ios', 290],
  ['android', 270],
] as const) {
  test(`the keyboard of ${os} comes up at a text field, and the page makes room`, async ({
    page,
  }) => {
    await startProgram(page, { program: 'Sample', target: 'keyboard', os, keyboard: 'shown' });
    const shown = page.getByText(`The keyboard takes ${height} points`);
    const save = page.getByRole('button', { name: 'Save' });
    const last = page.getByLabel('Remarks');

    await last.click();
    await expect(shown).toBeVisible();
    await expect(last).toBeInViewport({ ratio: 1 });
    await save.click();
    await expect(save).toHaveText('Save, now 1');
    await expect(last).toBeFocused();
    if (os === 'android') await pressBack(page);
    else await shown.click();
    await expect(page.getByText('The keyboard takes 0 points')).toBeVisible();

    await page.getByText('Without the frame').click();
    await page.getByLabel('Name').click();
    await save.click();
    await expect(save).toHaveText('Save, now 2');
  });
}
