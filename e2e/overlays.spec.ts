import { expect, test } from '@playwright/test';
import { pressBack, startProgram } from './phone';

// What overlaps does so while it moves.
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test('of two overlays the later opens once the former has gone', async ({ page }) => {
  await startProgram(page, { program: 'Sample', target: 'overlays' });
  const dialog = page.getByRole('dialog', { name: 'Delete the schedule?' });
  const sheet = page.getByRole('dialog', { name: 'Landlord' });

  await page.getByText('Open the list').click();
  await page.getByText('Cancel').click();
  await page.getByText('Open the dialog').click();
  await expect(dialog).toBeInViewport();
  await page.evaluate(() => {
    const seen = new MutationObserver(() => {
      const shown = [...document.querySelectorAll('[role=dialog][aria-label]')];
      if (shown.length > 1) document.title = 'two at once';
    });
    seen.observe(document.body, { childList: true, subtree: true });
  });
  await page.getByText('Then open the sheet').click();
  await expect(sheet).toBeInViewport();
  await expect(dialog).toHaveCount(0);
  await expect(page).not.toHaveTitle('two at once');

  for (const [button, above] of [
    ['City', page.getByRole('dialog', { name: 'Select city' })],
    ['Show a note', page.getByRole('dialog', { name: 'Note' })],
  ] as const) {
    await page.getByText(button).click();
    await expect(above).toBeInViewport();
    // Screen readers don't reach what lies below it.
    await expect(sheet).toHaveCount(0);
    await pressBack(page);
    await expect(above).toHaveCount(0);
    await expect(sheet).toBeVisible();
  }
  await page.mouse.click(200, 40);
  await expect(sheet).toHaveCount(0);
});

test('the second tap of a quick double one presses nothing in the dialog that has come meanwhile', async ({
  page,
}) => {
  await startProgram(page, { program: 'Sample', target: 'overlays', at: '2026-01-20' });
  const next = page.getByText('Then open the sheet');
  await page.clock.pauseAt('2026-01-21');
  await page.getByText('Open the dialog').click();
  await next.click({ force: true });
  await page.clock.runFor(300);
  await next.click();
  await page.clock.resume();
  await expect(page.getByRole('dialog', { name: 'Landlord' })).toBeInViewport();
});

test('two presses within one frame save once, a later one again', async ({ page }) => {
  await startProgram(page, { program: 'Sample', target: 'overlays' });
  const save = page.getByRole('button', { name: 'Save', exact: true });
  await save.evaluate(button => {
    (button as HTMLElement).click();
    (button as HTMLElement).click();
  });
  await expect(page.getByText('Saving')).toBeVisible();
  await page.getByRole('dialog', { name: 'Saved' }).getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('saved 1 times')).toBeVisible();
  await save.click();
  await expect(page.getByText('saved 2 times')).toBeVisible();
});

test('where the bars lie outside the program, sheets end above them and lists open at their box', async ({
  page,
}) => {
  const older = { program: 'Sample', bars: 'outside', keyboard: 'shown' } as const;
  await startProgram(page, { ...older, target: 'overlays' });
  await page.getByText('Open the sheet').click();
  const note = page.getByRole('dialog', { name: 'Note' });
  for (const field of [undefined, page.getByPlaceholder('Account')]) {
    await field?.click();
    await page.getByText('Show a note').click();
    await expect(note).toBeInViewport({ ratio: 1 });
    await pressBack(page);
    await expect(note).toHaveCount(0);
  }

  await startProgram(page, { ...older, target: 'rentWidgets' });
  const box = page.getByRole('combobox').first();
  await box.click();
  const { y = 0, height = 0 } = (await box.boundingBox()) ?? {};
  const list = page.getByRole('dialog').last();
  await expect.poll(async () => (await list.boundingBox())?.y).toBeCloseTo(y + height + 2, 0);
});
