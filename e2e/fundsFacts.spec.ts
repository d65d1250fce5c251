import { expect, type Page, test } from '@playwright/test';
import { button, heading, startFunds } from './fundsRoad';
import {
  answerNext,
  answerSealed,
  callsOf,
  endWebPages,
  openRoute,
  pressBack,
  requestsTo,
} from './phone';

// Days are India's, also on a phone that is elsewhere.
test.use({ timezoneId: 'America/New_York' });

const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const section = (page: Page, name: string) => page.getByRole('region', { name });
/** The page in which the chart of a section is drawn. */
const chart = (page: Page, name: string) => section(page, name).frameLocator('iframe');
const cardRequests = (page: Page) => requestsTo(page, '/FetchFundCardData');

test('a fund of a list leads to its facts, with all charts, and from there on to its purchase', async ({
  page,
}) => {
  const fund = 'Qorvi Bluechip Fund - Growth';
  await startFunds(page, 'asha', { target: 'LargeCapFunds' });
  await page.getByRole('link', { name: fund }).click();
  await expect(heading(page, fund)).toBeVisible();
  await button(page, 'About Exit Load').click();
  const meaning = page.getByRole('dialog', { name: 'Exit Load' });
  await expect(meaning).toContainText('1% if redeemed within 365 days');
  await meaning.getByRole('button', { name: 'OK' }).click();

  await tab(page, 'Performance');
  const growth = chart(page, 'Growth of Fund Vs Index');
  await expect(growth.getByRole('button', { name: '1y' })).toHaveAttribute('aria-pressed', 'true');
  await growth.getByRole('button', { name: '5y' }).click();
  await expect(growth.getByText('2025')).toBeVisible();
  await endWebPages(page);
  await expect(growth.getByRole('button', { name: '1y' })).toHaveAttribute('aria-pressed', 'true');
  await expect(chart(page, 'Asset Allocation').getByText('Equity')).toBeVisible();
  await expect(section(page, 'Rating Classification')).toContainText('No Data Available');

  await expect(page.getByText('4 Pages')).toBeVisible();
  for (const _ of [2, 3, 4]) await button(page, 'Next page').click();
  await expect(button(page, 'Next page')).toBeDisabled();
  await expect(page.getByRole('button', { name: /^Page/ })).toHaveText(['4']);
  await button(page, 'Weight, largest first').click();
  await expect(page.getByText('3.57')).toBeVisible();

  await tab(page, 'Peers');
  const peers = chart(page, 'Risk Return Matrix');
  const bubbles = () => peers.locator('svg').innerHTML();
  await expect(peers.locator('path[fill="#fd7e14"]')).toHaveCount(1);
  const ofOneYear = await bubbles();
  await page.getByRole('radio', { name: '3Y' }).click();
  await expect.poll(bubbles).not.toBe(ofOneYear);

  await answerNext(page, '/FetchFundCardData', { status: 500 });
  await tab(page, 'Skills');
  await button(page, 'Retry').click();
  await expect(page.getByText('Right Picks')).toBeVisible();
  await tab(page, 'Performance');
  expect(await cardRequests(page)).toHaveLength(1 + 5 + 4 + 2);

  await pressBack(page);
  await button(page, `Buy ${fund}`).click();
  await expect(page.getByRole('dialog', { name: fund })).toBeVisible();
});

test('a fact sheet that is late, fails or lacks a part says so, and the rest of it stays', async ({
  page,
}) => {
  await startFunds(page, 'asha', { os: 'ios', at: '2026-03-21T10:00:00+05:30' });
  await expect(button(page, 'Fund Facts').first()).toBeVisible();

  await answerNext(page, '/FetchFundCardData', { connection: 'silent' });
  await openRoute(page, 'FundFactSheet', { amfiCode: '118050' });
  await expect(page.getByLabel('Loading')).toBeVisible();
  await page.clock.fastForward(15_000);
  await expect(page.getByText('It is taking longer than usual')).toBeVisible();
  await page.clock.fastForward(60_000);
  await expect(page.getByText('Oops, Some unexpected error occured')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(page.getByText('NAV - 20-Mar-26(1 Day)')).toBeVisible();

  await answerNext(page, '/FetchFundCardData', { status: 500 });
  await tab(page, 'Performance');
  await expect(chart(page, 'Rating Classification').getByText('AAA')).toBeVisible();
  const growth = section(page, 'Growth of Fund Vs Index');
  await expect(growth).toContainText('This could not be loaded.');
  await growth.getByRole('button', { name: 'Retry' }).click();
  await expect(chart(page, 'Growth of Fund Vs Index').getByText('5y')).toBeVisible();

  await page.getByRole('link', { name: 'SID / KIM' }).click();
  expect(JSON.stringify(await callsOf(page, 'Linking'))).toContain('/pages/scheme-documents');

  // What it costs to leave a fund is not "Nil" where nothing is known of it.
  await button(page, 'Back').click();
  await answerSealed(page, '/FetchFundCardData', { success: true });
  await openRoute(page, 'FundFactSheet', { amfiCode: '118050' });
  await button(page, 'About Exit Load').click();
  await expect(page.getByRole('dialog', { name: 'Exit Load' })).toContainText('-');
  await expect(page.getByText('Nil')).toHaveCount(0);
});
