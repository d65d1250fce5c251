import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, openRoute, pressBack, requestsTo, startProgram } from './phone';
import { button, lastBody, press } from './rentRoad';

const at = '2025-03-05T10:05:00+05:30';

async function choose(page: Page, list: string, row: string) {
  await page.getByRole('combobox', { name: list }).filter({ visible: true }).click();
  await page.getByRole('radio', { name: row, exact: true }).click();
}

/** Opens a page that no button reaches, once the feature is there. */
async function openPage(page: Page, route: string, params?: object) {
  await expect(page.getByText('Welcome Back!')).toBeVisible();
  await openRoute(page, route, params);
}

const savedFiles = (page: Page) => page.evaluate(() => Object.keys(window.simulator.files));

test("the last week's credits are listed, and saved once the bank sends them", async ({ page }) => {
  await startProgram(page, { customer: 'owner', at });
  await button(page, 'Statement').waitFor();
  await answerNext(page, 'getPayments', { connection: 'lost' });
  await press(page, 'Statement');
  await expect(page.getByText('Something went wrong.')).toBeInViewport();
  // The back key counts once the page has come.
  await page.clock.runFor(1000);
  await pressBack(page);
  await expect(page.getByText('Something went wrong.')).toHaveCount(0);
  await expect(page.getByText('Your transactions could not be loaded.')).toBeInViewport();
  await press(page, 'Retry');
  await expect(page.getByText('Received from')).toHaveCount(3);
  await press(page, 'Filter');
  await choose(page, 'Select Date Range', 'Last Week');
  await press(page, 'Apply Filter');
  await answerAlert(page, 'Please select transaction type.', 'OK');
  await choose(page, 'Select Transaction Type', 'Credit');
  await press(page, 'Apply Filter');
  await expect(page.getByText('Received from')).toHaveCount(1);

  await page.getByRole('tab', { name: 'Debits' }).click();
  await expect(page.getByText('No Transactions done yet')).toBeVisible();
  const searches = async () =>
    (await requestsTo(page, 'getPayments')).map(({ body = '' }) => JSON.parse(body));
  const week = { txtFromDate: '2025-02-26', txtToDate: '2025-03-05' };
  const filtered = { propertyName: 'All', txnType: 'Credit', ...week };
  const all = { propertyName: 'All', txnType: 'All' };
  await expect.poll(searches).toEqual([all, all, filtered, filtered]);

  await press(page, 'Download Statement');
  await answerNext(page, '2025-02-26/2025-03-05/Credit/All', { status: 500 });
  await press(page, 'Download Now');
  await answerAlert(page, /Failure\s*Please try again after sometime/, 'Ok');
  expect(await savedFiles(page)).toEqual([]);

  await press(page, 'Download Statement');
  await press(page, 'Download Now');
  await expect(page.getByText('Statement Downloaded')).toBeVisible();
  expect(await savedFiles(page)).toEqual(['/Download/Rent_Payments_26-02-2025_to_05-03-2025.pdf']);
  await press(page, 'Okay');
  await press(page, 'Clear Filter');
  await page.getByRole('tab', { name: 'All' }).click();
  await expect(page.getByText('Received from')).toHaveCount(3);
  await expect.poll(searches).toHaveLength(6);
  await press(page, 'Filter');
  await choose(page, 'Select Date Range', 'All Transactions');
  await choose(page, 'Select Transaction Type', 'All');
  await choose(page, 'Enter Property Name', 'Palm Grove 12');
  await press(page, 'Apply Filter');
  await expect(page.getByText('Received from')).toHaveCount(2);

  const facts = { payerName: 'Neha Joshi', payeeName: 'Rohan Mehta', updatedAt: '2025-03-04' };
  const quick = { ...facts, txnType: 'C', paymentMode: 'UPI', propertyName: null };
  await answerNext(page, 'getPayments', {
    body: { status: { code: '200', message: 'Success' }, body: { payments: [quick] } },
  });
  await press(page, 'Clear Filter');
  await expect(page.getByText(/Joshi|Mehta/)).toHaveText('Neha Joshi');
  await expect(page.getByText('04 Mar 2025')).toBeVisible();

  await answerNext(page, 'getPayments', { connection: 'silent' });
  await page.getByRole('tab', { name: 'Credits' }).click();
  await press(page, 'Stop waiting');
  await expect(page.getByText('Recent Transactions')).toHaveCount(0);
});

test('a file stays when another of its name is saved, and a property may have any name', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', from: 'KALVO', os: 'ios', at });
  const [landlordName, propertyName] = ['Suresh Kulkarni', 'Green Villa 4/2 #1?'];
  const payment = { paymentId: '1004', propertyId: '1001', propertyName, rentAmount: 30000.5 };
  await openPage(page, 'CRVpaConfirm', { PayRentVpaSuccessObj: { ...payment, landlordName } });
  await expect(page.getByText('₹30000.50', { exact: true })).toBeVisible();
  await page.clock.fastForward(60_000);
  const receipt = '/Documents/Rent_Receipt_for05-03-2025';
  for (const files of [[`${receipt}.pdf`], [`${receipt}.pdf`, `${receipt} (1).pdf`]]) {
    await press(page, 'Download Receipt');
    await press(page, 'Okay');
    expect(await savedFiles(page)).toEqual(files);
  }
  // It is the time of the payment.
  await expect(page.getByText('Wed, 05 Mar 2025 at 10:05 AM')).toBeVisible();

  await answerNext(page, 'getPayments', {
    body: { status: { code: '200' }, body: { payments: [{ ...payment, txnType: 'P' }] } },
  });
  await openRoute(page, 'Statements');
  await press(page, 'Download Statement');
  await page.getByRole('checkbox', { name: 'Last Month' }).click();
  await choose(page, 'Select Transaction Type', 'All');
  await choose(page, 'Enter Property Name', propertyName);
  await press(page, 'Download Now');
  await expect(page.getByText('Statement Downloaded')).toBeVisible();
  const path = 'downloadPaymentPdf/2025-02-03/2025-03-05/All/Green%20Villa%204%2F2%20%231%3F';
  expect(await requestsTo(page, path)).toHaveLength(1);
});

test('a collection that was asked for can be followed by a reminder, which takes no other away', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner', at });
  await expect(page.getByText('Reminder Set on 07/03/2025')).toBeVisible();
  const request = { propertyId: '1007', propertyName: 'Palm Grove 14', frequency: 'Monthly' };
  await openRoute(page, 'AllPropertyConfirm', { collectRentVpaSuccessObj: request });
  await expect(page.getByText('Property Name - Palm Grove 14')).toBeVisible();

  const sheet = page.getByRole('dialog');
  async function setReminder() {
    await expect(sheet).toHaveCount(0);
    await press(page, 'Set Reminder');
    await sheet.getByRole('button', { name: 'Set Reminder' }).click();
  }
  await answerNext(page, 'addReminder', { connection: 'unsent' });
  await setReminder();
  await answerAlert(page, /Failure\s*Please try after sometime./, 'OK');
  await answerNext(page, 'addReminder', { body: { status: { code: '200' } } });
  await setReminder();
  await expect(page.getByText('the reminder for your collection request.')).toBeVisible();
  expect(await lastBody(page, 'addReminder')).toMatchObject({ reminderDt: '2025-03-06' });
  await press(page, 'Okay');
  await expect(page.getByText('Reminder Set on 07/03/2025')).toBeInViewport();
});

test('a scheduled collection is changed and deleted only when the bank says so', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner', from: 'KALVO', at });
  await answerNext(page, 'getSchedulePaymentTransaction', { connection: 'unsent' });
  await openPage(page, 'ScheduledPayCollect');
  await expect(page.getByText('Your scheduled collections could not be loaded.')).toBeVisible();
  await press(page, 'Retry');
  const item = 'Palm Grove 12, 04 April 2025';
  // Beside the name, a phone reads the value and nothing else of a row.
  const told = 'Neha Joshi, ₹ 31000/month';
  await expect(button(page, item)).toHaveAttribute('aria-valuetext', told);
  const refuse = (operation: string) =>
    answerNext(page, operation, { body: { status: { code: '100', message: 'Refused' } } });
  const hearOfFailure = () =>
    answerAlert(page, /Failure\s*Something went wrong. Please try after some time/, 'OK');

  await press(page, item);
  await press(page, 'Modify');
  await page.getByRole('textbox', { name: 'Amount' }).fill('32000');
  await refuse('modifySchedulePaymentTransaction');
  await press(page, 'Save Changes');
  await hearOfFailure();
  // The bank changes it, but its answer is lost.
  await answerNext(page, 'modifySchedulePaymentTransaction', { connection: 'gateway' });
  await press(page, 'Save Changes');
  await answerAlert(page, 'It may have been changed.', 'OK');
  await expect(page.getByText('₹ 32000/month')).toBeVisible();
  await press(page, item);
  await press(page, 'Modify');
  await page.getByRole('textbox', { name: 'Amount' }).fill('33000');
  await press(page, 'Save Changes');
  await press(page, 'Okay');
  await expect(page.getByText('₹ 33000/month')).toBeVisible();

  const remove = async () => {
    await press(page, 'Delete');
    await press(page, 'Yes');
  };
  await press(page, item);
  await refuse('deleteSchedulePaymentTransaction');
  await remove();
  await hearOfFailure();
  await answerNext(page, 'deleteSchedulePaymentTransaction', { connection: 'unsent' });
  // The tenant has been deleted and added anew since.
  const list = 'getSchedulePaymentTransaction';
  const planned = (await requestsTo(page, list)).at(-1)?.reply;
  await answerNext(page, list, { body: planned?.replace(/("landlordTenantId":)"\d+"/, '$1"0"') });
  await remove();
  await answerAlert(page, 'It may have been deleted.', 'OK');
  await press(page, item);
  await expect(page.getByText('Neha Joshi')).toHaveCount(2);
  await remove();
  await expect(page.getByText('Palm Grove 12 for 04 Apr 25 is deleted.')).toBeVisible();
  await press(page, 'Okay');
  await expect(page.getByText('No Transaction done for this category.')).toBeVisible();

  // The bank would keep the account of a planned payment, whatever its tenant chose.
  await page.evaluate(() => window.simulator.restart({ customer: 'tenant' }));
  await openPage(page, 'ScheduledPayCollect');
  await press(page, 'Lakeview 4, 25 March 2025');
  await expect(button(page, 'Delete')).toBeVisible();
  await expect(button(page, 'Modify')).toHaveCount(0);
});
