import { expect, type Page, test } from '@playwright/test';
import { button, heading, passwordField, pressOn, sentPassword, startFunds } from './fundsRoad';
import {
  answerNext,
  answerSealed,
  callsOf,
  deedsOf,
  encryptedBody,
  openRoute,
  requestsTo,
} from './phone';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

test('the last answer makes one risk profile, which the customer then corrects', async ({
  page,
}) => {
  await startFunds(page, 'noProfile');
  await button(page, 'Create Now').click();
  for (const answer of ['Less than 10 lakh', '10% to 25%', 'Hold', '0% to 20%']) {
    // The second tap lies where the next card has an answer too.
    await button(page, answer).dblclick();
  }
  await button(page, '46 to 54 Years').dblclick();
  await expect(heading(page, 'Balanced')).toBeVisible();
  expect(await requestsTo(page, '/riskProfile/submitRequest')).toHaveLength(1);
  expect(await encryptedBody(page, 'SelectedOption')).toMatchObject({
    IBResponse: {
      ManualProfile: ' ',
      ProfileData: { Answers: { SelectedOption: [1, 2, 2, 2, 3] } },
    },
  });

  await page.getByRole('radio', { name: 'Growth' }).click();
  await button(page, 'Start Investing Now').click();
  const alert = dialog(page, 'Alert');
  await expect(alert).toContainText('changed your risk profile to Growth');
  await alert.getByRole('button', { name: 'Ok' }).dblclick();
  await expect(alert).toContainText('Risk Profile changed successfully');
  await alert.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByRole('radio', { name: 'Growth' })).toBeChecked();

  // Who only looks at another one finds his own when he comes back.
  await page.getByRole('radio', { name: 'Aggressive' }).click();
  await button(page, 'Go to home').click();
  await button(page, 'Menu').click();
  await button(page, 'My Risk Profile').click();
  await expect(page.getByRole('radio', { name: 'Growth' })).toBeChecked();
  await button(page, 'Start Investing Now').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  // The host hears of each page that he has opened, and of no other.
  const events = await callsOf(page, 'RNBridge', 'triggerGTMEvent');
  const pages = events
    .map(([, , , text]) => JSON.parse(String(text)))
    .filter(event => event.eventAction === 'choose_your_risk_profile_landing_page')
    .flatMap(({ eventLabel }) => eventLabel ?? []);
  expect(pages).toEqual(['balanced', 'growth', 'aggresive', 'growth']);
});

test('a client of privileged banking answers question by question', async ({ page }) => {
  await startFunds(page, 'privileged', { os: 'ios' });
  await button(page, 'Create Now').click();
  await expect(heading(page, 'Choose your Risk Profile')).toBeVisible();
  for (const answer of ['Longer', 'Growth', 'Buy more', 'Very']) {
    await expect(button(page, 'Next')).toBeDisabled();
    await page.getByRole('radio', { name: answer }).click();
    await button(page, 'Next').dblclick();
  }
  await page.getByRole('radio', { name: 'Unsure' }).click();
  await button(page, 'Submit').dblclick();
  await expect(heading(page, 'Aggressive')).toBeVisible();
  expect(await requestsTo(page, '/saveRisk')).toHaveLength(1);
});

test('a newcomer takes the advice: each fund goes into the cart once, also when one was refused', async ({
  page,
}) => {
  await startFunds(page, 'newcomer');
  await expect(button(page, 'Menu')).toBeVisible();
  await openRoute(page, 'RoboAdvisory');
  await button(page, 'VIEW SUGGESTED PORTFOLIO').click();
  const amount = page.getByRole('textbox', { name: 'Total Investment Value' });
  const invest = button(page, 'Start Investing Now');
  await expect(invest).toBeEnabled();
  await expect(amount).toHaveValue('10,000');
  expect(await encryptedBody(page, 'Goal_Type')).toMatchObject({
    Investor_Changed_Amount: 10_000,
    Goal_Type: '2',
    Rebalance_Flag: '1',
    Risk_Profile_Name: 'Balanced',
  });

  await amount.fill('499');
  await amount.blur();
  await expect(page.getByText('The minimum amount required for SIP')).toBeVisible();
  await expect(invest).toBeDisabled();
  await amount.fill('20000');
  await amount.blur();
  await expect(page.getByText('₹7,000')).toBeVisible();
  expect(await requestsTo(page, '/modelportfolio')).toHaveLength(2);

  await answerSealed(page, '/saveInvestment', { ErrorCode: '7', ErrorDescription: 'Try later' });
  await invest.dblclick();
  const alert = dialog(page, 'Alert');
  await expect(alert).toHaveText(/^AlertQorvi [^\n]* Fund - Growth\s*Try laterOk$/);
  await alert.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByRole('button', { name: /^Actions for/ })).toHaveCount(1);
  // The cart takes the last one, but its answer is lost.
  await answerNext(page, '/saveInvestment', { connection: 'lost' });
  await invest.dblclick();
  await expect(heading(page, 'Cart')).toBeVisible();
  await expect(page.getByLabel('Lines in the cart').last()).toHaveText('4');
  expect(await requestsTo(page, '/saveInvestment')).toHaveLength(5);
});

test('who changes a fund before the advice for his new amount has come keeps that amount', async ({
  page,
}) => {
  await startFunds(page, 'newcomer', { at: '2026-03-10T10:00:00+05:30' });
  await expect(button(page, 'Menu')).toBeVisible();
  await openRoute(page, 'RoboAdvisory');
  await button(page, 'VIEW SUGGESTED PORTFOLIO').click();
  await expect(page.getByText('₹3,500')).toBeVisible();
  await answerNext(page, '/modelportfolio', { delay: 20_000 });
  const amount = page.getByRole('textbox', { name: 'Total Investment Value' });
  await amount.fill('20000');
  // The same tap leaves the field.
  await button(page, 'Actions for Qorvi Bluechip Fund - Growth').click();
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  await page.clock.fastForward(20_000);
  await expect(page.getByText('₹7,000')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(amount).toHaveValue('20,000');
});

async function openPlan(page: Page) {
  await page.getByRole('tab', { name: 'My MF' }).click();
  await button(page, /Your Portfolio Needs Attention/).click();
}

const confirm = (page: Page, name: string) =>
  dialog(page, name).getByRole('button', { name: 'Ok' }).click();

/** Carries out what comes first of a plan that has purchases and sales. */
async function execute(page: Page) {
  await button(page, 'Execute').click();
  await confirm(page, 'Alert');
  await confirm(page, 'Cut-Off Alert');
}

test('a plan that sells more shares than it buys leaves less of them among the holdings', async ({
  page,
}) => {
  await startFunds(page, 'asha');
  await openPlan(page);
  const spread = (name: string) => page.getByRole('group', { name });
  await expect(spread('Current Portfolio')).toContainText('Equity 52%');
  await expect(spread('Suggested Portfolio')).toContainText('Equity 50%');
  await expect(spread('Suggested Portfolio')).toContainText('Debt 50%');
});

test('a rebalancing plan needs its money, and is ordered once', async ({ page }) => {
  await startFunds(page, 'wealth', { at: '2026-03-10T10:00:00+05:30' });
  await openPlan(page);
  await answerSealed(page, '/balanceInquiry', { balance: '9999' });
  await execute(page);
  await expect(dialog(page, 'Alert')).toContainText("You can't place order at this moment");
  await confirm(page, 'Alert');

  await answerNext(page, '/balanceInquiry', { delay: 10_000 });
  const inquiry = page.waitForResponse(/balanceInquiry/);
  await execute(page);
  await inquiry;
  await pressOn(button(page, 'Execute'));
  await page.clock.fastForward(10_000);
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  await expect(heading(page, 'Stop Sip (1)')).toBeVisible();
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);
  expect(await requestsTo(page, '/stopSelectedTransaction')).toHaveLength(1);
});

test('what may have been ordered is not ordered again from the plan, also in a new start of the app', async ({
  page,
}) => {
  const tabs = page.getByRole('tab');
  await startFunds(page, 'wealth');
  await openPlan(page);
  await answerNext(page, '/saveOrderApi', { connection: 'lost' });
  await execute(page);
  await expect(dialog(page, 'Alert')).toContainText('Please check your order history');
  await confirm(page, 'Alert');
  await openPlan(page);
  await expect(tabs).toHaveText([/^Redemption/, /^StopSIP/]);
  await page.reload();
  await openPlan(page);
  await expect(tabs).toHaveText([/^Redemption/, /^StopSIP/]);
});

test('who closes the app while his plan is ordered finds in it what is left', async ({ page }) => {
  await startFunds(page, 'wealth');
  await openPlan(page);
  await answerNext(page, '/saveOrderApi', { connection: 'silent' });
  await execute(page);
  await expect.poll(() => deedsOf(page, /placed/)).toHaveLength(1);
  await page.reload();
  await openPlan(page);
  await expect(page.getByRole('tab')).toHaveText([/^Redemption/, /^StopSIP/]);
});

test('what the checkout has placed leaves the plan, and the sales come next', async ({ page }) => {
  await startFunds(page, 'asha', { os: 'ios' });
  await openPlan(page);
  await execute(page);
  await button(page, 'Save').click();
  await expect(heading(page, 'Transaction Successful')).toBeVisible();
  await button(page, 'Go To Dashboard').click();

  await openPlan(page);
  await expect(page.getByRole('tab', { name: 'Redemption' })).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(1);
  // What he aims at is the same as before.
  await expect(page.getByRole('group', { name: 'Suggested Portfolio' })).toContainText(
    'Equity 50%',
  );
  await button(page, 'Execute').click();
  await confirm(page, 'Cut-Off Alert');
  await button(page, 'Save').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Ok' }).click();
  await passwordField(page).fill(await sentPassword(page));
  await button(page, 'Submit').click();
  await expect(heading(page, 'Sell (1)')).toBeVisible();
  await button(page, 'Go To Dashboard').click();
  await page.getByRole('tab', { name: 'My MF' }).click();
  await expect(page.getByText('Portfolio value', { exact: true })).toBeVisible();
  await expect(button(page, /Your Portfolio Needs Attention/)).toHaveCount(0);
});

test('the plan sells nothing of a folio whose sale waits in the cart', async ({ page }) => {
  await startFunds(page, 'sales');
  await openPlan(page);
  await execute(page);
  await button(page, 'Save').click();
  await button(page, 'Go To Dashboard').click();
  await openPlan(page);
  await button(page, 'Execute').click();
  await expect(dialog(page, 'Alert')).toContainText('pending transaction');
  await confirm(page, 'Alert');
  await expect(dialog(page, 'Cut-Off Alert')).toHaveCount(0);
});
