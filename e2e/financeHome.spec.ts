import { expect, type Page, type Route, test } from '@playwright/test';
import { seal } from '../simulator/servers/hostCipher';
import { startFinance } from './financeRoad';
import { answerSealed, callsOf, expectEnded, openRoute, startProgram } from './phone';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

/** What was reported, as category, action and label. */
async function reports(page: Page): Promise<string[]> {
  const calls = await callsOf(page, 'MainBridge', 'trackGTMTap');
  return calls.map(call => {
    const { EventCategory, EventAction, EventLabel } = JSON.parse(String(call[3]));
    return [EventCategory, EventAction, EventLabel].filter(Boolean).join(' ');
  });
}

test('the home shows at once; what the bank sends finds its card in any order', async ({
  page,
}) => {
  const held: Route[] = [];
  await page.route(/get(Tovrix|Analysis|ServiceRecommendation)$/, route => void held.push(route));
  await startProgram(page, { program: 'Plentora', customer: 'ravi', os: 'ios' });
  await expect(page.getByRole('heading', { name: 'Spend Analysis' })).toBeVisible();
  await expect.poll(() => held.length).toBe(4);
  for (const route of held.reverse()) await route.continue();

  await expect(page.getByRole('button', { name: 'Your Tovrix is 90 out of 100' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Budget Analysis' })).toBeVisible();
  await expect(page.getByText('Tax saver funds')).toBeVisible();
  await press(page, 'Service Recommendations');
  await expect(page.getByText('Set up automatic payments')).toBeInViewport();
  await press(page, 'Budget Analysis');
  await expect(page.getByRole('heading', { name: 'Budget Analysis' })).toBeInViewport();
  await press(page, 'Back');
  await expectEnded(page);
});

test('the month’s money stays where it is as the score comes', async ({ page }) => {
  const held = new Promise<Route>(hold => page.route(/getTovrix$/, hold));
  await startFinance(page);
  const money = page.getByRole('heading', { name: 'Spend Analysis' });
  const place = await money.boundingBox();
  await (await held).continue();
  await expect(page.getByText('Want to improve your Tovrix?')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Your Tovrix is 72 out of 100' })).toBeVisible();
  expect(await money.boundingBox()).toEqual(place);
});

test('the month’s money reads as the bank counts it, and leads to the analysis and a budget', async ({
  page,
}) => {
  const month = {
    incomeAmount: 100_000,
    incomeAmountText: '1,00,000.00',
    expenseAmount: 80_000,
    investmentAmount: 40_000,
    expenseIncomeRatio: 80,
    investmentIncomeRatio: 40,
    balanceAmount: '20,000.00',
    balanceTypeText: 'Overspent',
    peopleLikeYouAvgExpense: '41,800.00',
  };
  const answer = (spending: object) =>
    answerSealed(page, 'getAnalysis', { statusCode: 200, type: 'spending', spending });
  // The first start takes none of the answers that are planned for the second.
  await startFinance(page);
  await answer(month);
  await answer(month);
  await page.evaluate(() => window.simulator.restart());
  for (const amount of ['₹ 20.0k', '₹ 80,000', '₹ 40,000', '₹ 1,00,000']) {
    await expect(page.getByText(amount, { exact: true })).toBeVisible();
  }
  await expect(page.getByText('People like you have')).toBeHidden();

  await press(page, 'Your total Inflows');
  await expect(page.getByRole('tab', { selected: true })).toContainText('Inflows');
  await answer({ ...month, incomeAmount: 0 });
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Create budget' })).toBeDisabled();

  // An answer without any figures says nothing of them.
  await press(page, 'Your total Inflows');
  await answerSealed(page, 'getAnalysis', { statusCode: 200, type: 'spending' });
  await press(page, 'Back');
  await expect(page.getByText('Something went wrong, please try again.')).toBeVisible();
});

test('a home without a network says so, and can be tried again, at the start and after a new budget', async ({
  page,
}) => {
  await page.route(/plentora2/, route => route.abort());
  await startProgram(page, { program: 'Plentora' });
  const sentence = page.getByRole('alert').getByText('Something went wrong, please try again.');
  await expect(sentence).toBeVisible();
  await press(page, 'See details');
  await expect(page.getByRole('button', { name: 'See details' })).toBeHidden();
  await expect(sentence).toBeVisible();
  await press(page, 'Back');
  await expect(sentence).toBeVisible();
  await page.unrouteAll();
  await press(page, 'Try Again');
  await expect(page.getByText('Your total Inflows')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Your Tovrix is 72 out of 100' })).toBeVisible();
  await expect(page.getByText('Set up automatic payments')).toBeVisible();

  await openRoute(page, 'budgetCategoryDistribution', { amount: '30000', selectedCat: [] });
  await expect(page.getByRole('button', { name: 'SAVE BUDGET' })).toBeEnabled();
  await page.route(/plentora2.*\/get/, route => route.abort());
  await press(page, 'SAVE BUDGET');
  await expect(sentence).toBeVisible();
  await expect(page.getByText('Your budget has been successfully set')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Budget Analysis' })).toBeVisible();
  await expect(sentence).toBeVisible();
  await page.unrouteAll();
  await press(page, 'Try Again');
  await expect(page.getByText('/ 30,000')).toBeVisible();
});

test('a budget that was just saved stays while the bank still counts the month without it', async ({
  page,
}) => {
  await startFinance(page);
  const spending = { incomeAmount: 100_000, expenseAmount: 60_000 };
  const older = await seal(JSON.stringify({ statusCode: 200, type: 'spending', spending }));
  await page.route(/getAnalysis$/, route => route.fulfill({ json: older }));
  await openRoute(page, 'budgetCategoryDistribution', { amount: '30000', selectedCat: [] });
  await press(page, 'SAVE BUDGET');
  await press(page, 'manage budget');
  await expect(page.getByLabel('Budget amount in rupees')).toBeEditable();
  await press(page, 'Back');
  await press(page, 'Back');
  await expect(page.getByText('Your total Inflows')).toBeVisible();
  await press(page, 'See details');
  await expect(page.getByRole('tab', { selected: true }).first()).toContainText('Budget');
});

test('a new budget is celebrated with the month’s income', async ({ page }) => {
  await startFinance(page, { customer: 'ravi' });
  await expect(page.getByRole('heading', { name: 'Budget Analysis' })).toBeVisible();
  // The program keeps all of its records whenever one changes, so they are changed while it is away.
  await page.addInitScript(() => {
    const key = Object.keys(localStorage).find(name => name.endsWith(' root')) ?? '';
    const root = JSON.parse(localStorage.getItem(key) ?? '');
    root.BudgetStore.budget.isBudgetCreatedNow = true;
    // The bank may tell a customer with a budget of nothing else.
    root.spendingStore.spending = {
      type: 'budget',
      budget: { income: { incomeAmountText: '50,000.00' } },
    };
    localStorage.setItem(key, JSON.stringify(root));
  });
  await page.route(/getAnalysis$/, route => route.abort());
  await page.reload();
  await openRoute(page, 'dashboard', { fromPage: 'dashboard' });
  await expect(page.getByText('₹50,000 set successfully as your income')).toBeVisible();
  await press(page, 'Invest Now');
  await expect(page.getByRole('tab', { selected: true })).toContainText('Investments');
});

test('an overspent budget and extra savings are both said', async ({ page }) => {
  await startProgram(page, { program: 'Plentora', customer: 'overBudget' });
  await expect(page.getByText('Congratulations, you saved')).toBeVisible();
  await press(page, 'About Outflows');
  await expect(page.getByText('Your budget:')).toBeVisible();
  await press(page, 'About Savings');
  await expect(page.getByText('Your budget:')).toBeHidden();

  const strip = page.getByText('Overspent Budget').locator('../..');
  await strip.getByRole('button', { name: 'See details' }).click();
  await expect(page.getByRole('tab', { name: 'Categories' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});

test('an explanation stays at its figure while the page above still comes in', async ({ page }) => {
  const held = new Promise<Route>(hold => page.route(/getTovrix$/, hold));
  await startProgram(page, { program: 'Plentora', customer: 'ravi', fontScale: '1.3' });
  const button = page.getByRole('button', { name: 'About Savings' });
  await button.click();
  const explanation = page.getByText('Projected savings:');
  const distance = async () => {
    const [one, other] = [await button.boundingBox(), await explanation.boundingBox()];
    return Math.round((one?.y ?? 0) - (other?.y ?? 0));
  };
  await expect(explanation).toBeVisible();
  // Lines break anew once the letters have come, which a phone has from the start.
  await page.evaluate(() => document.fonts.ready.then(() => {}));
  const before = await distance();
  await (await held).continue();
  await expect(page.getByRole('button', { name: 'Your Tovrix is 90 out of 100' })).toBeVisible();
  await expect.poll(distance).toBe(before);
});

test('the score explains itself, and shows what would raise it', async ({ page }) => {
  await startProgram(page, { program: 'Plentora', customer: 'meera' });
  await press(page, 'FAQs for Tovrix');
  await expect(page.getByText(/^It shows from 0 to 100/)).toBeVisible();
  await press(page, 'How often does it change?');
  await expect(page.getByText(/^Once a month/)).toBeVisible();
  await press(page, 'Play video');
  await press(page, 'Close');

  await press(page, 'Find out how');
  await expect(page.getByText('Score down by 1 point.')).toBeVisible();
  const improvement = page.getByText('Protect your family');
  await expect(improvement).toBeInViewport();
  await press(page, 'START NOW');
  expect(await callsOf(page, 'MainBridge', 'openPlentoraDeeplink')).toHaveLength(1);
  const plan = 'Start a monthly plan';
  expect((await reports(page)).filter(report => report.includes('Tovrix'))).toEqual([
    'Tovrix question_mark_click',
    'Tovrix FAQs_for_tovrix_drop_down_arrow_click How often does it change?',
    'Tovrix FAQs_for_tovrix_video_play_click https://www.youtube.com/embed/ScoreVideo',
    'Plentora Tovrix Find_Out_How',
    'Tovrix Landing',
    `Tovrix Improve_Your_Tovrix_Views ${plan}`,
    'Tovrix Improve_Your_Tovrix_Views Protect your family',
    `Tovrix Improve_Your_Tovrix_Click ${plan}`,
  ]);
});

test('a score without its offers is tried again, which shows while it lasts', async ({ page }) => {
  await startFinance(page);
  const score = { displayFlag: true, pushYourTovrix: { displayNudgeFlag: 'Y' }, FAQ: {} };
  await answerSealed(page, 'getTovrix', { statusCode: 200, tovrix: score });
  await page.evaluate(() => window.simulator.restart());
  await press(page, 'Find out how');
  const held = new Promise<Route>(hold => page.route(/getTovrix$/, hold));
  await press(page, 'Try Again');
  await expect(page.getByText('Loading...')).toBeVisible();
  await (await held).continue();
  await expect(page.getByText('Protect your family')).toBeVisible();
});

test('offers open as a list, a group and a place in the host app', async ({ page }) => {
  await startProgram(page, { program: 'Plentora' });
  await press(page, /^INVESTMENTS/);
  await expect(page.getByText('Your Tovrix')).toHaveCount(0);
  await press(page, /^INVESTMENTS/);
  await expect(page.getByText('We have 2 products for you to INVESTMENTS')).toBeVisible();
  await page.getByRole('button', { name: 'APPLY NOW' }).last().click();
  const [opened] = await callsOf(page, 'MainBridge', 'openPlentoraDeeplink');
  expect(opened?.[2]).toBe('#FundsSection');
  expect((await reports(page)).filter(report => report.includes('Curated'))).toEqual([
    'Plentora Curated_For_You',
    'Plentora Curated_For_You Investments',
    'Curated_For_You Investments_Views Tax_Saver_Funds',
    'Curated_For_You Investments_Views Index_Funds',
    'Curated_For_You Investments_Click Index_Funds',
  ]);

  await press(page, 'Back');
  await press(page, 'Close the offers');
  await press(page, 'Avail Now');
  await expect(page.getByText('We have got handpicked offers for you')).toBeVisible();
});
