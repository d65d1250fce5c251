import { expect, test } from '@playwright/test';
import { startFinance } from './financeRoad';
import {
  answerNext,
  answerSealed,
  callsOf,
  expectEnded,
  openRoute,
  pressBack,
  requestsTo,
  startProgram,
} from './phone';

test('the program opens on the dashboard, where the back key is the host’s', async ({ page }) => {
  await startProgram(page, { program: 'Plentora' });
  await expect(page.getByRole('button', { name: 'Spend Analysis' })).toBeVisible();
  await openRoute(page, 'demoList');
  await expect(page.getByText('Asha (Here)')).toBeVisible();
  await page.getByText('Asha (Here)').click();
  expect(await callsOf(page, 'MainBridge', 'increasedPlentoraSession')).toHaveLength(1);

  await pressBack(page);
  await expect(page.getByRole('button', { name: 'Spend Analysis' })).toBeVisible();
  await pressBack(page);
  await expectEnded(page);
});

test('a start without a connection or a token says so, and can be tried again or left', async ({
  page,
}) => {
  await page.route('**/GenerateAccessToken', route => route.abort());
  await startProgram(page, { program: 'Plentora', at: '2026-04-17T10:00:00+05:30' });
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await page.unrouteAll();
  await answerNext(page, 'GenerateAccessToken', { status: 401 });
  const tryAgain = page.getByRole('button', { name: 'Try Again' });
  await tryAgain.click();
  const failure = page.getByText('Something went wrong, please try again.');
  await expect(failure).toBeVisible();
  await answerNext(page, 'GenerateAccessToken', { connection: 'silent' });
  await tryAgain.click();
  await expect(page.getByText('Financial Insights on your finger-tips')).toBeVisible();
  await page.clock.runFor(60_000);
  await expect(failure).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expectEnded(page);

  await page.evaluate(() => window.simulator.restart());
  await expect(page.getByRole('button', { name: 'Spend Analysis' })).toBeVisible();
});

test('once the token is over, the next try gets a new one first', async ({ page }) => {
  await startFinance(page, { at: '2026-04-17T10:00:00+05:30' });
  await page.clock.fastForward('01:00:01');
  await openRoute(page, 'allTransaction', { type: 'expense', month: 4, year: 2026, monthData: [] });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Fuel Point')).toBeVisible();
  // The list, its categories and their figures load together.
  expect(await requestsTo(page, 'GenerateAccessToken')).toHaveLength(2);
});

test('a start with a customer record that can’t be read says so, and asks the bank nothing', async ({
  page,
}) => {
  await startProgram(page, { program: 'Plentora', customer: 'unreadable' });
  await expect(page.getByText(/^The app ran into a problem/)).toBeVisible();
  expect(await page.evaluate(() => window.simulator.requests)).toEqual([]);
  await page.getByRole('button', { name: 'Back' }).click();
  await expectEnded(page);
});

test('a screen that can’t be drawn gives way to the error page, which restarts', async ({
  page,
}) => {
  await startProgram(page, { program: 'Sample', target: 'financeFailure' });
  await expect(page.getByText(/^The app ran into a problem/)).toBeVisible();
  const [call, ...others] = await callsOf(page, 'MainBridge', 'trackGTMTap');
  expect(others).toEqual([]);
  expect(JSON.parse(String(call?.[3]))).toEqual({
    EventCategory: 'Plentora',
    EventAction: 'error_screen_load',
    screen_name: 'ErrorPage',
    EventLabel: 'This screen can’t be drawn',
    login_status: '',
    user_id: 'FED-ASHA01',
    client_id: '',
    segment: 'DF',
  });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect.poll(() => callsOf(page, 'MainBridge', 'resetartSdk')).toHaveLength(1);
});

test('the way back from the dashboard closes the program and is not reported', async ({ page }) => {
  await startProgram(page, { program: 'Sample', target: 'financeKit' });
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expectEnded(page);
  expect(await callsOf(page, 'MainBridge', 'trackGTMTap')).toEqual([]);
});

test('a long screen scrolls to its end', async ({ page }) => {
  await startProgram(page, { program: 'Sample', target: 'financeKit' });
  await expect(page.getByText('Personal finance')).toBeInViewport();
  await page.mouse.move(195, 600);
  await page.mouse.wheel(0, 5000);
  await expect(page.getByText('Loading...')).toBeInViewport();
});

test('three loads at once all arrive, with their pictures; a refusal shows the bank’s words', async ({
  page,
}) => {
  await startProgram(page, { program: 'Sample', target: 'financeBank', customer: 'withoutIncome' });
  await expect(page.getByText('₹ 0.00')).toBeVisible();
  await expect(page.getByText('Raise your card limit')).toBeVisible();
  await expect(page.locator('[stroke="#ff880e"]').first()).toBeVisible();

  const message = { shortMessage: 'Not today' };
  await answerSealed(page, 'getAnalysis', { statusCode: 200, errorCode: 'PF-09', message });
  await page.evaluate(() => window.simulator.restart());
  await expect(page.getByText('Not today')).toBeVisible();
});
