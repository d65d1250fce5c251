import { expect, test } from '@playwright/test';

test('the host page starts each feature and lists what the program asks of it', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 720 });
  await page.goto('/');
  const phone = page.frameLocator('iframe[title=Phone]');
  const events = page.locator('.events');

  for (const feature of ['Rent', 'Rail', 'Cab', 'Mutual funds', 'Personal finance']) {
    await page.getByRole('button', { name: feature }).click();
    await expect(phone.locator('#screen')).toHaveText(/\S/);
    await expect(events.locator('li', { hasText: /\S/ }).first()).toBeVisible();
  }

  // What comes last is in sight, and the whole phone still is, from its head to its foot.
  const last = events.getByText('200 /finance/api/plentora2/v1/getTovrix');
  await expect(last).toBeInViewport();
  await expect(page.locator('iframe')).toBeInViewport({ ratio: 1 });
  for (const line of await events.locator('li').all()) {
    expect((await line.boundingBox())?.height).toBeLessThan(24);
  }
  // All of it opens below its line, which stays where it was pressed.
  await last.click();
  await expect(last).toBeInViewport();

  await page.getByRole('button', { name: 'End the program' }).click();
  await expect(phone.getByText('The program has ended.')).toBeVisible();
});
