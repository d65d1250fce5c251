import { expect, type Page, test } from '@playwright/test';
import { button, buyAtOnce, passwordField, sentPassword, startFunds } from './fundsRoad';
import { answerNext, answerSealed, callsOf, encryptedBody, pressBack, requestsTo } from './phone';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();
const alert = (page: Page) => page.getByRole('dialog', { name: 'Alert', exact: true });

async function openEntry(page: Page, name: string) {
  await button(page, 'Menu').click();
  await button(page, name).click();
}

test('of two plans that are to stop the one that still runs is named, and stops alone afterwards', async ({
  page,
}) => {
  await startFunds(page, 'asha');
  await openEntry(page, 'Systematic Transactions');
  const stop = button(page, 'Stop Selected Transaction');
  await expect(stop).toBeDisabled();
  const bluechip = page.getByRole('checkbox', { name: 'Qorvi Bluechip Fund - Growth, 2500' });
  await page.getByRole('checkbox', { name: /^Aldermere/ }).click();
  await bluechip.click();

  /** Up to the reason, without which nothing is sent. */
  async function stopWithReason() {
    await stop.dblclick();
    await button(page, 'Yes').dblclick();
    const submit = button(page, 'Submit');
    await expect(submit).toBeDisabled();
    await choose(page, 'Too risky to continue');
    await submit.dblclick();
  }

  const [first, second] = ['770001', '770000'];
  await answerSealed(page, '/stopSelectedTransaction', {
    Data: [
      { RequestID: Number(first), SuccessFlag: 'True' },
      { RequestID: Number(second), SuccessFlag: 'False' },
    ],
  });
  await stopWithReason();
  await expect(alert(page)).toContainText(
    'We could not stop Qorvi Bluechip Fund - Growth (₹2,500). The others are stopped.',
  );
  expect(await encryptedBody(page, 'TransactionType')).toMatchObject({
    RequestID: `${first},${second}`,
    TransactionType: 'SIP',
  });

  // The bank no longer lists the plan that has stopped.
  await answerSealed(page, '/fetchSystematicTransactions', {
    Data: [
      { RequestID: second, SIPType: 'SIP', SIPStatus: 'Ongoing', FromSchemeName: 'Qorvi Bluechip' },
      { RequestID: '9', SIPType: 'SIP', SIPStatus: 'Stopped', FromSchemeName: 'Former' },
    ],
  });
  await button(page, 'Ok').click();
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await expect(page.getByRole('checkbox')).toBeChecked();
  await stopWithReason();
  await expect(alert(page)).toContainText('Transaction is stopped');
  expect(await encryptedBody(page, 'TransactionType')).toMatchObject({ RequestID: second });
  // Without the new list nobody knows what still runs.
  await answerNext(page, '/fetchSystematicTransactions', { connection: 'unsent' });
  await button(page, 'Ok').click();
  await button(page, 'Retry').click();
  await expect(page.getByRole('checkbox', { name: /^Aldermere/ })).toBeVisible();
  await expect(bluechip).toHaveCount(0);
  expect(await requestsTo(page, '/stopSelectedTransaction')).toHaveLength(2);
});

test('who stops plans reads which, also of a tick that an earlier visit has left', async ({
  page,
}) => {
  await startFunds(page, 'asha');
  await openEntry(page, 'Systematic Transactions');
  await page.getByRole('checkbox', { name: /^Aldermere/ }).click();
  await pressBack(page);
  await openEntry(page, 'Systematic Transactions');
  await page.getByRole('checkbox', { name: /^Qorvi Bluechip/ }).click();
  await button(page, 'Stop Selected Transaction').click();
  const question = page.getByRole('dialog', { name: 'Stop Transaction', exact: true });
  await expect(question).toContainText(
    /want to stop the transaction\?\s*Aldermere.*\(₹5,000\)\s*Qorvi Bluechip.*\(₹2,500\)/,
  );
});

test('a plan is stopped from its holding, and all others are in the menu afterwards', async ({
  page,
}) => {
  await startFunds(page, 'asha', { os: 'ios' });
  await openTab(page, 'My MF');
  await button(page, 'Actions for Qorvi Tax Saver Fund - Growth').click();
  await page.getByRole('menuitem', { name: 'Stop Transactions' }).click();
  await page.getByRole('checkbox').click();
  await button(page, 'Stop Selected Transaction').click();
  const question = page.getByRole('dialog', { name: 'Stop Transaction', exact: true });
  await expect(question).toContainText('will terminate the future Marivel SWPs also');
  await button(page, 'Confirm').dblclick();
  await expect(alert(page)).toContainText('Transaction is stopped');
  await button(page, 'Ok').click();
  await expect(page.getByText('You currently do not have any SIP transactions')).toBeVisible();
  await button(page, 'Back').click();
  await openEntry(page, 'Systematic Transactions');
  await expect(page.getByRole('checkbox')).toHaveCount(2);
});

test('a statement of the financial year is requested on its last day and its first, and saved', async ({
  page,
}) => {
  await startFunds(page, 'asha', { at: '2026-03-31T23:57:00+05:30' });
  await openTab(page, 'Reports');
  await choose(page, 'Transaction Report');
  await answerNext(page, '/reportGenerationStatus', { connection: 'unsent' });
  await button(page, 'Next').click();
  await button(page, 'Ok').click();
  await button(page, 'Retry').click();
  await expect(page.getByText('(Showing 5 Results)')).toBeVisible();
  const request = button(page, 'Request Report');
  await expect(request).toBeDisabled();

  async function requestYear(FromDate: string, ToDate: string) {
    await choose(page, 'Current Financial Year');
    await request.dblclick();
    await expect(alert(page)).toContainText('Your request has been registered with us.');
    expect(await encryptedBody(page, 'FromDate')).toMatchObject({
      FromDate,
      ToDate,
      ReportType: 2,
    });
    await button(page, 'Ok').click();
    await expect(page.getByText('Processing')).toBeVisible();
  }

  await requestYear('20250401', '20260331');
  await page.clock.fastForward('04:00');
  await requestYear('20260401', '20270331');

  // The first one is ready by now. What is no PDF is no statement.
  const download = page.getByRole('button', { name: /^Download SR8150/ }).nth(1);
  await answerSealed(page, '/fetchReport', { Data: [{ FileData: btoa('<html>Busy</html>') }] });
  await download.click();
  await expect(alert(page)).toContainText('The statement could not be saved on your phone.');
  await button(page, 'Ok').click();
  await download.dblclick();
  await expect(page.getByText('Report Downloded Successfully!')).toBeVisible();
  const [, , opened] = (await callsOf(page, 'Files', 'open')).at(-1) ?? [];
  expect(opened).toMatch(/transaction_report_\d+_\.pdf$/);
  await button(page, 'Done').click();
  await expect(page.getByRole('radio', { name: 'Transaction Report' })).toBeChecked();
});

test('a wealth client downloads a report at once, for a period or of today', async ({ page }) => {
  await startFunds(page, 'wealth', { os: 'ios', at: '2026-03-10T10:00:00+05:30' });
  await openEntry(page, 'Reports');
  await choose(page, 'Capital Gain/Loss Report');
  await button(page, 'Next').click();
  await choose(page, 'Custom Period');
  await button(page, 'From Date').click();
  await button(page, 'Cancel').click();
  await expect(button(page, 'Request Report')).toBeDisabled();
  await choose(page, 'Last 6 Months');
  await answerNext(page, '/exportGains', { status: 500 });
  await button(page, 'Request Report').click();
  await expect(alert(page)).toContainText('Something went wrong, please try again later');
  await button(page, 'Ok').click();
  await button(page, 'Request Report').dblclick();
  await expect(page.getByText('Report Downloded Successfully!')).toBeVisible();
  expect(await requestsTo(page, '/exportGains')).toHaveLength(2);
  await button(page, 'Done').click();
  await choose(page, 'Mutual Fund Holding Statement');
  await button(page, 'Next').click();
  await expect(page.getByText('As on current date 2026-03-10')).toBeVisible();
  await button(page, 'Request Report').click();
  await expect(page.getByText('Report Downloded Successfully!')).toBeVisible();

  // It opens a second later, but not for the next customer.
  await page.evaluate(() => window.simulator.restart({ customer: 'asha' }));
  await page.clock.runFor(2000);
  expect(await callsOf(page, 'Files', 'open')).toHaveLength(1);
});

test('the order history belongs to the chosen client, with a period for each tab', async ({
  page,
}) => {
  await startFunds(page, 'several', { at: '2026-03-31T10:00:00+05:30' });
  await choose(page, 'Asha Verma');
  await openEntry(page, 'Order History');
  await expect(page.getByText('Order Status: In Process')).toBeVisible();
  await openTab(page, 'Processed');
  await button(page, 'Choose Time Period').click();
  await choose(page, 'Last 1 Month');
  await button(page, 'Request Report').click();
  const processed = page.getByText('Order Status: Processed');
  await expect(processed).toHaveCount(1);
  expect(await encryptedBody(page, 'TimeRange')).toMatchObject({
    CustomFromDate: '20260228',
    CustomToDate: '20260331',
    OrderStatus: 'P',
  });
  await expect(page.getByText('Last 5 Transactions')).toHaveCount(2);
  await openTab(page, 'In Process');
  expect(await requestsTo(page, '/GetOrderHistoryReport')).toHaveLength(4);

  // Also without an answer for the next client nothing is left of the former one's orders.
  await answerNext(page, '/GetOrderHistoryReport', { status: 500 });
  await button(page, 'Menu').click();
  await choose(page, 'Verma Family HUF');
  await expect(page.getByText('Your orders could not be loaded.')).toBeVisible();
  await expect.poll(async () => (await requestsTo(page, '/GetOrderHistoryReport')).length).toBe(7);
  const { MWIClientCode } = await encryptedBody(page, 'TimeRange');
  expect(MWIClientCode).toBe('MF100202');
  await button(page, 'Retry').click();
  await expect(page.getByText('Order Status: In Process')).toBeVisible();
});

test('a first order stands in the order history, which says of the other tabs that they are empty', async ({
  page,
}) => {
  await startFunds(page, 'newcomer');
  await openEntry(page, 'Order History');
  await expect(page.getByText('There are no Pending Transactions')).toBeVisible();
  await button(page, 'Go to home').click();
  await button(page, 'Buy Now').first().click();
  await buyAtOnce(page);
  await openEntry(page, 'Order History');
  await expect(page.getByText('Order Status: In Process')).toBeVisible();
  await openTab(page, 'Failed');
  await expect(page.getByText('There are no Failed Transactions')).toBeVisible();
});

test('after an order without an answer the order history is asked anew, and shows the order', async ({
  page,
}) => {
  await startFunds(page, 'sales', { at: '2026-03-10T10:00:00+05:30' });
  await openEntry(page, 'Order History');
  const inProcess = page.getByText('Order Status: In Process');
  await expect(inProcess).toHaveCount(1);
  await openTab(page, 'Failed');
  await button(page, 'Cart').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Place Order').click();
  await button(page, 'Ok').click();
  await page.getByRole('dialog', { name: '2-Factor Authentication' }).getByText('Ok').click();
  await passwordField(page).fill(await sentPassword(page));
  await answerNext(page, '/saveOrderApi', { connection: 'lost' });
  await answerSealed(page, '/GetOrderHistoryReport', { ErrorCode: '' });
  await button(page, 'Submit').click();
  await alert(page).getByRole('button', { name: 'Order History' }).click();
  // Three sales have joined what was there.
  await expect(inProcess).toHaveCount(4);
  await expect(inProcess.first()).toBeInViewport();
});
