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
