import { expect, type Locator, test } from '@playwright/test';
import { button, press, startCabs } from './cabRoad';
import { openRoute, startProgram } from './phone';

const window = { width: 780, height: 360 };
const monthOfMoney = '2026-04-17T10:00:00+05:30';

for (const [os, left, right] of [
  ['android', 0, 48],
  ['ios', 47, 47],
] as const) {
  const expectClear = async (target: Locator) => {
    const ends = async () => {
      const { x = 0, width = 0 } = (await target.boundingBox()) ?? {};
      return width > 0 && x >= left && x + width <= window.width - right;
    };
    await expect.poll(ends).toBe(true);
  };

  test(`${os}: a turned phone has neither buttons nor notch over pages, sheets and charts`, async ({
    page,
  }) => {
    await page.setViewportSize(window);
    await startCabs(page, { os });
    await expectClear(button(page, 'Back'));
    await press(page, 'Menu');
    const menu = page.getByRole('dialog', { name: 'Menu' });
    await expectClear(menu.getByRole('button', { name: 'Close' }));
    await menu.getByRole('button', { name: 'Close' }).click();
    await expect(menu).toHaveCount(0);
    await openRoute(page, 'DezUzuderu');
    await expectClear(button(page, 'Close'));

    await startProgram(page, { os, program: 'Plentora', at: monthOfMoney });
    await openRoute(page, 'plentora', { fromWhere: 'balance' });
    await expectClear(page.locator('svg').filter({ hasText: 'Apr' }));
    // Stands before there are any pages.
    await startProgram(page, { os, program: 'Plentora', customer: 'unreadable' });
    await expectClear(page.getByRole('button', { name: 'Back' }));

    await startProgram(page, { os, program: 'Zelmarquin', customer: 'asha' });
    await expectClear(page.getByRole('button', { name: 'Cart' }));
  });

  test(`${os}: a turned phone has room for what is chosen`, async ({ page }) => {
    await page.setViewportSize(window);
    await startCabs(page, { os });
    await press(page, 'RIDE NOW');
    await press(page, /^Home/);
    await button(page, 'Drop at Home').click({ trial: true });

    await startProgram(page, { os, program: 'Plentora', customer: 'ravi', at: monthOfMoney });
    await openRoute(page, 'plentora', { fromWhere: 'expense' });
    await page.getByRole('button', { name: 'See all transactions' }).click();
    await page.getByRole('button', { name: 'Manage', exact: true }).click();
    await page.getByRole('checkbox', { name: 'Home & Hearth' }).click();
    await expect(page.getByText('1 transaction selected')).toBeInViewport();

    await startProgram(page, { os, program: 'Zelmarquin', customer: 'asha' });
    const tab = page.getByRole('tab', { name: 'My MF' });
    await expect(tab.getByText('My MF').first()).toBeInViewport({ ratio: 1 });
    await tab.click();
    // High in the window there is more room below the dots than above them.
    const dots = page.getByRole('button', { name: /^Actions for/ }).first();
    await dots.evaluate(element => element.scrollIntoView({ block: 'start' }));
    await dots.click();
    await expect(page.getByRole('menuitem', { name: 'Sell' })).toBeInViewport({ ratio: 1 });
  });
}
