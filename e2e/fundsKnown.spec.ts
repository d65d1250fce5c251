import { expect, test } from '@playwright/test';
import {
  button,
  buyAtOnce,
  inDialog,
  passwordField,
  sentPassword,
  startFunds,
  startLate,
} from './fundsRoad';
import { answerNext, encryptedBody, openRoute, requestsTo } from './phone';

const FUND = 'Qorvi Bluechip Fund - Growth';
const late = { delay: 20_000 };
const lost = { connection: 'lost' } as const;

test('a sale waits for the cart, an order for its nominees, and both are the same as with quick answers', async ({
  page,
}) => {
  await startLate(page, 'mixedCart', [
    ['/getInvestment', late],
    ['/nomination', lost],
  ]);

  async function sellFirstFolio() {
    await button(page, `Actions for ${FUND}`).click();
    await page.getByRole('menuitem', { name: 'Sell' }).click();
    await page.getByRole('checkbox', { name: 'Folio 91003402/11', exact: true }).click();
    await button(page, 'Sell Now').click();
    await inDialog(page, 'Sell Confirmation', 'Confirm').click();
  }

  await page.getByRole('tab', { name: 'My MF' }).click();
  await sellFirstFolio();
  // Nobody has to wait: who turns away sells nothing.
  await button(page, 'Back').click();
  await sellFirstFolio();
  await page.clock.fastForward(20_000);
  await expect(page.getByRole('dialog', { name: 'Alert' })).toContainText('pending transaction');
  await inDialog(page, 'Alert', 'Ok').click();
  expect(await requestsTo(page, '/capitalGainloss')).toEqual([]);

  const purchase = {
    TransactionType: 0,
    TxnAmountUnit: '5000',
    FolioNo: '91003401/28',
    CartReferenceNumber: 11,
    FundName: FUND,
  };
  for (const _ of ['first', 'after a result']) {
    await expect(page.getByLabel('Lines in the cart').last()).toHaveText('3');
    await openRoute(page, 'FatcaNomination', {
      saveOrderData: [purchase],
      isEveryExitingFolio: true,
    });
    await button(page, 'Save').click();
    // The cart has a purchase into a new folio, so that every order needs a password.
    await passwordField(page).fill(await sentPassword(page));
    await button(page, 'Submit').click();
    await button(page, 'Go To Dashboard').click();
    const { CartDetails } = await encryptedBody(page, 'CartDetails');
    expect(CartDetails).toMatchObject([{ NomineeDetails: [{ NomineeName: 'Rohan Verma' }] }]);
  }
});

test('a purchase at once doesn’t wait for a cart that is late', async ({ page }) => {
  await startLate(page, 'mixedCart', [['/getInvestment', late]]);
  await button(page, 'Buy Now').last().click();
  await buyAtOnce(page);
  // What waits there still does.
  await expect(page.getByLabel('Lines in the cart')).toHaveText('3');
  expect(await requestsTo(page, '/saveInvestment')).toEqual([]);
});

test('another client gets no advice before his own risk profile is known', async ({ page }) => {
  await startFunds(page, 'several', { at: '2026-03-10T10:00:00+05:30' });
  await page
    .getByRole('radio', { name: /Asha Verma/ })
    .first()
    .click();
  await button(page, 'Menu').click();
  await answerNext(page, '/fetchRequest', lost);
  await page.getByRole('radio', { name: /Verma Family/ }).click();
  await button(page, 'Ok').click();
  await button(page, 'Menu').click();
  await button(page, 'My Risk Profile').click();
  await expect(page.getByText('Your risk profile could not be loaded.')).toBeVisible();

  await answerNext(page, '/fetchRequest', lost);
  await openRoute(page, 'Suggestions');
  await page.getByRole('radio', { name: '10,000', exact: true }).click();
  await expect(page.getByText('Your risk profile could not be loaded.').last()).toBeVisible();
  expect(await requestsTo(page, '/rebalancingdetails')).toEqual([]);
  await answerNext(page, '/fetchRequest', late);
  await button(page, 'Retry').last().click();
  await page.clock.fastForward(20_000);
  await expect(page.getByText('Model Asset Allocation')).toBeVisible();
  const advice = await encryptedBody(page, 'SIPInvAmount');
  expect(advice).toMatchObject({ Risk_Profile_Name: 'Balanced' });
});

test('a newcomer whose holdings got lost is advised as one, once they are known', async ({
  page,
}) => {
  await startLate(page, 'newcomer', [['/portfoliofetch', lost]]);
  await button(page, 'Suggestions').click();
  await button(page, 'VIEW SUGGESTED PORTFOLIO').click();
  await button(page, 'Retry').click();
  await expect(page.getByText('Model Asset Allocation')).toBeVisible();
  expect(await requestsTo(page, '/modelportfolio')).toHaveLength(1);
  expect(await requestsTo(page, '/rebalancingdetails')).toEqual([]);
});
