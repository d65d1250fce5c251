import { expect, type Page, test } from '@playwright/test';
import { answerNext, callsOf, pressBack, requestsTo } from './phone';
import { answerError, bodiesTo, button, field, startRail } from './railRoad';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const box = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });
const consent = (page: Page) => box(page, /^I understand and agree/).click();
const ticket = (page: Page, train: string) => page.getByRole('listitem', { name: train });

/** Starts the program and opens what the list offers for a ticket. */
async function openTicket(page: Page, offer: string) {
  await startRail(page);
  await openTab(page, 'My Bookings');
  await button(page, offer).click();
}

/** Reads a hint of the program, and closes it. */
async function answerInfo(page: Page, text: string) {
  const hint = page.getByRole('dialog', { name: 'Info' });
  await expect(hint).toContainText(text);
  await hint.getByRole('button', { name: 'OK' }).click();
  await expect(hint).toHaveCount(0);
}

test('of three travellers the two who are left are cancelled once, after the consent', async ({
  page,
}) => {
  await openTicket(page, 'Cancel Ticket GOLDEN TEMPLE MAIL');
  await box(page, /^Rohan Verma/).click();
  await answerInfo(page, 'Ticket already cancelled for the passenger');
  await button(page, 'Cancel Ticket').click();
  await answerInfo(page, 'Select atleast one passenger');
  await box(page, 'Select All').click();
  await button(page, 'Cancel Ticket').click();

  const cancel = button(page, 'Cancel Ticket').last();
  await expect(box(page, /^I understand/)).toBeVisible();
  await cancel.click();
  await answerInfo(page, 'Please accept terms and conditions');
  expect(await requestsTo(page, 'doCancellation')).toEqual([]);
  await consent(page);
  await cancel.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
  await expect(page.getByText('your ticket has been successfully cancelled')).toBeVisible();
  expect(await bodiesTo(page, 'doCancellation')).toEqual([
    { reservationId: '1000129041207', agentCanTxnId: 'QRV129041207', psgnToken: 'YNYNNN' },
  ]);
  await expect(page.getByText(/refund amount of ₹ 1046\/- in 7 - 10 working days/)).toBeVisible();
  await expect(page.getByText('Kamla Verma')).toBeVisible();
  await expect(page.getByText('Rohan Verma')).toHaveCount(0);

  // The list knows it already, and the way back doesn't lead to what was cancelled.
  await pressBack(page);
  await expect(ticket(page, 'GOLDEN TEMPLE MAIL')).toContainText('CAN');
  await button(page, 'Cancel Ticket GOLDEN TEMPLE MAIL').click();
  await expect(page.getByText('PNR already cancelled, further cancellations')).toBeVisible();
});

test('a cancellation without an answer may have gone through, and the list tells', async ({
  page,
}) => {
  await openTicket(page, 'Cancel Ticket HOWRAH RAJDHANI');
  await box(page, 'Select All').click();
  await button(page, 'Cancel Ticket').click();
  await consent(page);
  await answerNext(page, 'doCancellation', { connection: 'gateway' });
  await button(page, 'Cancel Ticket').last().click();
  await answerNext(page, 'getBookingHistory', { connection: 'unsent' });
  await answerError(page, 'We do not know whether your ticket was cancelled');
  await answerError(page, 'Error while fetching details, Please try again');
  // What was known before isn't shown any more.
  await expect(ticket(page, 'HOWRAH RAJDHANI')).toHaveCount(0);
  await button(page, 'Try Again').click();
  await expect(ticket(page, 'HOWRAH RAJDHANI')).toContainText('CAN');
});

test('who has cancelled for some travellers and got no answer finds out who still travels', async ({
  page,
}) => {
  await openTicket(page, 'Cancel Ticket GOLDEN TEMPLE MAIL');
  await box(page, /^Asha Verma/).click();
  await button(page, 'Cancel Ticket').click();
  await consent(page);
  await answerNext(page, 'doCancellation', { connection: 'lost' });
  await button(page, 'Cancel Ticket').last().click();
  await answerError(
    page,
    'Please open "Cancel Ticket" in My Bookings: it shows who still travels.',
  );
  await button(page, 'Cancel Ticket GOLDEN TEMPLE MAIL').click();
  await expect(box(page, 'Asha Verma, 34, CAN')).not.toBeChecked();
});

test('the list knows of a cancellation also when it loads slowly and the first try was refused', async ({
  page,
}) => {
  await openTicket(page, 'Cancel Ticket HOWRAH RAJDHANI');
  await box(page, 'Select All').click();
  await button(page, 'Cancel Ticket').click();
  await consent(page);
  const refusal = { status: { code: '000' }, data: { errorMessage: 'Please wait a moment' } };
  await answerNext(page, 'doCancellation', { body: refusal });
  await answerNext(page, 'getBookingHistory', { delay: 3000 });
  await button(page, 'Cancel Ticket').last().click();
  await answerError(page, 'Please wait a moment');
  await button(page, 'Cancel Ticket').last().click();
  await button(page, 'Home').click();
  await page.clock.runFor(4000);
  await expect(ticket(page, 'HOWRAH RAJDHANI')).toContainText('CAN');
});

test('a train that has left can be cancelled for nobody', async ({ page }) => {
  await openTicket(page, 'Cancel Ticket DECCAN QUEEN');
  await expect(page.getByText('Train already departed, cancellation not allowed')).toBeVisible();
  await box(page, /^Asha Verma/).click();
  await answerInfo(page, 'Cancellation not allowed after train depature');
  await box(page, 'Select All').click();
  await button(page, 'Cancel Ticket').click();
  await answerInfo(page, 'Cancellation not allowed after train depature, Please file TDR');
});

test('a TDR is filed from four hours before the departure on, with all that is known of the ticket', async ({
  page,
}) => {
  // Four hours and a minute before this train leaves.
  await startRail(page, { at: '2024-07-03T12:49:00+05:30' });
  await openTab(page, 'My Bookings');
  await button(page, 'File TDR HOWRAH RAJDHANI').click();
  await answerError(page, 'File TDR is allowed only from four hours before');
  expect(await requestsTo(page, 'QRV123020307')).toEqual([]);
  await page.clock.runFor(120_000);
  await button(page, 'File TDR HOWRAH RAJDHANI').click();

  await consent(page);
  await button(page, 'Proceed').click();
  await answerInfo(page, 'Please select reason for filing TDR');
  await button(page, /^Reason selected for filling TDR/).click();
  await button(page, 'AC Failure').click();
  await button(page, 'Proceed').click();
  const file = button(page, 'Proceed').last();
  await expect(page.getByText('Review your Details')).toBeVisible();
  await file.click();
  await answerInfo(page, 'Select atleast on passenger');
  await box(page, 'Select All').click();
  const refusal = { status: { code: '000' }, data: { errorMessage: 'TDR is closed' } };
  await answerNext(page, 'fileTDR', { body: refusal });
  await file.click();
  await answerError(page, 'TDR is closed');
  await file.click();
  await expect(page.getByText('Your TDR Request is filled successfully.')).toBeVisible();

  const [history] = await requestsTo(page, 'getBookingHistory');
  const listed = JSON.parse(history?.reply ?? '').data.find(
    (booking: { trainNo: string }) => booking.trainNo === '12302',
  );
  expect((await bodiesTo(page, 'fileTDR')).at(-1)).toEqual({
    ...listed,
    reason: 'AC Failure',
    passengerDetailDTO: listed.psgnDtlList,
  });
  expect(listed.psgnDtlList).toHaveLength(3);
  await button(page, 'Home').click();
  await button(page, 'File TDR HOWRAH RAJDHANI').click();
  await answerError(page, 'TDR already filed, Re-filing TDR is not allowed');
});

test('the list shows the latest departure first and gives tickets as files', async ({ page }) => {
  await startRail(page);
  await openTab(page, 'My Bookings');
  const tickets = page.getByRole('listitem');
  await expect(tickets).toHaveCount(5);
  const trains = tickets.evaluateAll(all => all.map(one => one.getAttribute('aria-label')));
  expect(await trains).toEqual([
    'GOLDEN TEMPLE MAIL',
    'HOWRAH RAJDHANI',
    'DECCAN QUEEN',
    'MUMBAI RAJDHANI',
    'PASCHIM EXPRESS',
  ]);
  // Its total is 0.
  await expect(ticket(page, 'HOWRAH RAJDHANI')).toContainText('Fare : ₹ 5423.6');

  await answerNext(page, 'getESR/QRV121232206', { body: '<html>Please sign in</html>' });
  await button(page, 'Download ERS DECCAN QUEEN').click();
  await answerError(page, 'Error while fetching details, Please try again');
  await button(page, 'Download ERS DECCAN QUEEN').click();
  await expect
    .poll(() => callsOf(page, 'Share', 'open'))
    .toMatchObject([['Share', 'open', { message: 'Rail Ticketing ERS  PNR No2121232206' }]]);
  const files = await page.evaluate(() => Object.keys(window.simulator.files));
  expect(files[0]).toMatch(/^\/Download\/CSMT_PUNE_2121232206_\d+\.pdf$/);

  // A ticket that comes late is offered to no other customer.
  await answerNext(page, 'getESR/QRV121232206', { delay: 1000 });
  await button(page, 'Download ERS DECCAN QUEEN').click();
  await page.evaluate(() => window.simulator.restart({ customer: 'newTraveller' }));
  await expect.poll(() => callsOf(page, 'Files', 'notify')).toHaveLength(2);
  await page.clock.runFor(1000);
  expect(await callsOf(page, 'Share', 'open')).toHaveLength(1);
});

test('the ways back go one screen back, also when the customer has been away from the home', async ({
  page,
}) => {
  await startRail(page);
  await button(page, 'Quick Book').click();
  await expect(page.getByRole('heading', { name: 'Quick Booking' })).toBeVisible();
  await pressBack(page);
  await openTab(page, 'My Bookings');
  await button(page, 'Cancel Ticket GOLDEN TEMPLE MAIL').click();
  await box(page, /^Asha Verma/).click();
  await button(page, 'Cancel Ticket').click();
  await expect(box(page, /^I understand/)).toBeVisible();
  await pressBack(page);
  await expect(box(page, /^Asha Verma/)).toBeChecked();
  await button(page, 'Back').first().click();
  await expect(ticket(page, 'GOLDEN TEMPLE MAIL')).toBeVisible();
  expect(await callsOf(page, 'HostNativeLibrary', 'sendIntent')).toEqual([]);
  await pressBack(page);
  expect(await callsOf(page, 'HostNativeLibrary', 'sendIntent')).toHaveLength(1);
});

test('a PNR can be typed in on a small phone whose keyboard takes its room from the window', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await startRail(page, { bars: 'outside', keyboard: 'shown' });
  await openTab(page, 'Check PNR');
  const pnr = field(page, 'Enter the PNR to get Status');
  await pnr.click();
  await page.keyboard.type('2123020307', { delay: 20 });
  await expect(pnr).toHaveValue('2123020307');
  await expect(pnr).toBeInViewport({ ratio: 1 });
});

test('the status of a ticket on the waiting list belongs to the number in the field', async ({
  page,
}) => {
  await startRail(page);
  await openTab(page, 'Check PNR');
  const pnr = field(page, 'Enter the PNR to get Status');
  await pnr.fill('212302030');
  await button(page, 'Get Status').click();
  await answerError(page, 'Please Enter Valid PNR');
  expect(await requestsTo(page, 'getPnrStatus/212302030')).toEqual([]);
  await pnr.press('x');
  await expect(page.getByText('Only numeric value is allowed')).toBeVisible();
  await pnr.press('7');
  await expect(pnr).toHaveValue('2123020307');
  await button(page, 'Get Status').click();
  await expect(page.getByText('CHART NOT PREPARED')).toBeVisible();
  await expect(page.getByText('GNWL/13')).toHaveCount(2);
  await pnr.fill('212302030');
  await expect(page.getByText('CHART NOT PREPARED')).toHaveCount(0);
  await pnr.fill('2123020307');
  await button(page, 'Get Status').click();
  await expect(page.getByText('CHART NOT PREPARED')).toBeVisible();
  await openTab(page, 'My Bookings');
  await openTab(page, 'Check PNR');
  await expect(page.getByText('CHART NOT PREPARED')).toBeVisible();
});
