import { expect, type Page, test } from '@playwright/test';
import { callsOf, startProgram } from './phone';

/** The features whose code the phone has loaded. */
function loadedFeatures(page: Page): Promise<string[]> {
  return page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .flatMap(({ name }) => /\/(Cab|Rail|Rent)Root\b/.exec(name)?.[1] ?? []),
  );
}

for (const { target, feature } of [
  { target: 'RAIL', feature: 'Rail' },
  { target: 'OLA', feature: 'Cab' },
  { target: 'rail', feature: 'Rent' },
  { target: '', feature: 'Rent' },
]) {
  test(`a start for "${target}" opens ${feature} alone and reports one view`, async ({ page }) => {
    await startProgram(page, { target, os: 'ios', from: 'Harlune' });
    await expect.poll(() => loadedFeatures(page)).toEqual([feature]);
    const views = await callsOf(page, 'HostNativeLibrary', 'trackView');
    expect(views.filter(([, , path]) => path === '/SCV/Harlune-iOS/rent/Dravolumen')).toHaveLength(
      1,
    );
  });
}

/** The colour behind the title as it is first drawn. */
function titleBar(page: Page): Promise<string> {
  return page.getByRole('heading', { name: 'Rail Ticketing' }).evaluate(title => {
    let element: Element | null = title;
    let color = '';
    while (element && !/rgb\(/.test(color)) {
      color = getComputedStyle(element).backgroundColor;
      element = element.parentElement;
    }
    return color;
  });
}

test('each start has the colours of its customer; an unknown segment looks like "DF"', async ({
  page,
}) => {
  await startProgram(page, { target: 'RAIL', segment: 'PB' });
  expect(await titleBar(page)).toBe('rgb(151, 41, 30)');
  await page.evaluate(() => window.simulator.restart({ segment: 'GPC' }));
  expect(await titleBar(page)).toBe('rgb(182, 152, 90)');
  await page.evaluate(() => window.simulator.restart({ segment: 'unknown' }));
  expect(await titleBar(page)).toBe('rgb(231, 120, 23)');
});

test('a form that is refused shows its first wrong field', async ({ page }) => {
  await startProgram(page, { program: 'Sample', target: 'shellKit' });
  const name = page.getByRole('textbox', { name: 'Name' });
  await page.getByRole('tab', { name: 'My Bookings' }).scrollIntoViewIfNeeded();
  await expect(name).not.toBeInViewport();
  await page.getByRole('button', { name: 'Check the form' }).click();
  await page.getByRole('dialog', { name: 'Error' }).getByRole('button', { name: 'OK' }).click();
  await expect(name).toBeInViewport();
});

test('on a small phone the keyboard hides neither the field nor the button of a dialog', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await startProgram(page, { program: 'Sample', target: 'shellKit', keyboard: 'shown' });
  await page.getByRole('button', { name: 'Form', exact: true }).click();
  const dialog = page.getByRole('dialog', { name: 'Mobile number' });
  const keyboard = page.locator('.keyboard');
  await dialog.getByRole('textbox').click();
  await expect(keyboard).toBeInViewport();
  await dialog.getByRole('textbox').fill('9820012345');
  await dialog.getByRole('button', { name: 'Continue' }).click();
  await expect(dialog).toHaveCount(0);
});
