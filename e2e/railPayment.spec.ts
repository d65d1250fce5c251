import { expect, type Locator, type Page, test } from '@playwright/test';
import {
  answerAlert,
  answerNext,
  callsOf,
  deedsOf,
  endWebPages,
  expectEnded,
  openRoute,
  pressBack,
  requestsTo,
  setInFront,
} from './phone';
import {
  answerError,
  bodiesTo,
  bookClass,
  button,
  choosePayment,
  enterBooking,
  enterTraveller,
  field,
  operatorPage,
  pay,
  priceBooking,
  priceTravellers,
  proceed,
  searchTrains,
  signInAtOperator,
  startRail,
} from './railRoad';

const debits = (page: Page) => requestsTo(page, 'makePayment');
const result = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

/** A part of the address that the page in the web view has; nothing while it gives way to the next one. */
const addressIn = (shown: Locator, part: 'href' | 'host' | 'search') =>
  shown.evaluate((_, name) => location[name], part).catch(() => undefined);

/** The second at which the shown time will have run out, by the phone's clock. */
async function shownDeadline(page: Page): Promise<number> {
  const banner = await page.getByText(' Min Left').last().textContent();
  const [minutes = 0, seconds = 0] = (banner?.slice(0, 5) ?? '').split(':').map(Number);
  return 60 * minutes + seconds + (await page.evaluate(() => Date.now())) / 1000;
}

/** Again and again, also while its dialog leaves. */
async function pressWhileItIsThere(control: Locator) {
  await control.evaluate(async (element: HTMLElement) => {
    while (element.isConnected) {
      element.click();
      await new Promise(resolve => setTimeout(resolve, 10));
    }
  });
}

/** The account is debited, and the operator's page comes up. */
async function payBooking(page: Page) {
  await startRail(page);
  await priceBooking(page);
  await choosePayment(page);
  await pay(page);
}

/** The operator makes the ticket, and his page never says so. */
async function bookWithoutResult(page: Page) {
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();
  await operatorPage(page)
    .locator('body')
    .evaluate(() => fetch(`${location.href}/book`, { method: 'POST', body: '{"password":"x"}' }));
}

test('from the search to the e-ticket the account is debited once', async ({ page }) => {
  // The dialog whose button is pressed must take its time to leave.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await startRail(page);
  await priceBooking(page);
  await choosePayment(page);
  await pressWhileItIsThere(button(page, 'Continue Booking'));
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();

  await pressBack(page);
  await button(page, 'Submit').click();
  await signInAtOperator(page);
  await expect(result(page, 'Booking Successful')).toBeVisible();
  await expect(page.getByText('New Delhi - Bandra Terminus')).toBeVisible();
  const [debit, ...others] = await debits(page);
  expect(others).toEqual([]);
  expect(debit?.told).toEqual(['₹ 653.6 debited from 50100012345678 for QRV129260004']);

  await button(page, 'Download ERS').click();
  await expect.poll(() => callsOf(page, 'Share', 'open')).toHaveLength(1);
  await button(page, 'Share ERS').click();
  await expect.poll(() => callsOf(page, 'Share', 'open')).toHaveLength(2);
  const [download, shared] = (await callsOf(page, 'Share', 'open')).map(call => call[2]);
  expect(download).toMatchObject({ message: 'Rail Ticketing ESR  PNR No2412926004' });
  expect(shared).toMatchObject({
    message: 'Rail Ticketing ERS  PNR No2412926004',
    subject: 'Rail Ticketing ERS PNR No2412926004',
    type: 'application/pdf',
  });
  const files = await page.evaluate(() => Object.entries(window.simulator.files));
  // What was downloaded is shared from a copy.
  expect(files.map(([path]) => path)).toEqual([
    expect.stringMatching(/^\/Download\/NDLS_MMCT_2412926004_\d+\.pdf$/),
    expect.stringMatching(/^\/Cache\/NDLS_MMCT_2412926004_\d+\.pdf$/),
    expect.stringMatching(/^\/Cache\/NDLS_MMCT_2412926004_\d+\.pdf$/),
  ]);
  expect(files.every(([, content]) => content.startsWith('%PDF'))).toBe(true);

  // No way leads back to the page that could cancel the ticket.
  await pressBack(page);
  await expect(page.locator('iframe')).toHaveCount(0);
  // The next booking begins without a warning: that debit has its ticket.
  await priceBooking(page);
});

test('a refused e-ticket is neither saved nor shared', async ({ page }) => {
  await payBooking(page);
  await signInAtOperator(page);
  for (const body of ['<html>Please sign in</html>', '%PDF']) {
    const status = body === '%PDF' ? 500 : 200;
    await answerNext(page, 'getESR/QRV129260004', { status, body });
    await button(page, 'Share ERS').click();
    await answerError(page, 'Error while fetching details, Please try again');
  }
  expect(await page.evaluate(() => window.simulator.files)).toEqual({});
  expect(await callsOf(page, 'Share')).toEqual([]);

  // The bank no longer takes the token: the next press brings a new one.
  await answerNext(page, 'getESR/QRV129260004', { status: 401 });
  await button(page, 'Share ERS').click();
  await answerError(page, 'Error while fetching details, Please try again');
  const signIns = (await requestsTo(page, '/auth')).length;
  await button(page, 'Share ERS').click();
  await expect.poll(() => callsOf(page, 'Share', 'open')).toHaveLength(1);
  expect(await requestsTo(page, '/auth')).toHaveLength(signIns + 1);
});

test('in text twice as large the whole total and the time that is left can be read', async ({
  page,
}) => {
  await startRail(page, { fontScale: '2' });
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', '1A');
  await enterTraveller(page, 'Asha Verma', '34');
  await priceTravellers(page);
  await button(page, 'Proceed to Book').last().click();
  await expect(result(page, 'Payment')).toBeVisible();
  for (const words of ['₹ 4078.6', /^\d\d:\d\d Min Left/]) {
    const shown = page.getByText(words).last();
    await shown.scrollIntoViewIfNeeded();
    await expect(shown).toBeInViewport({ ratio: 1 });
  }
});

test('ten minutes count down from the review, whichever way the customer goes', async ({
  page,
}) => {
  await startRail(page);
  await priceBooking(page);
  await expect(page.getByText('09:58 Min Left')).toBeVisible();
  const deadline = await shownDeadline(page);
  await button(page, 'Proceed to Book').last().click();
  await page.clock.runFor(85_000);
  await expect(page.getByText(/^08:3\d Min Left/).last()).toBeVisible();
  expect(Math.abs((await shownDeadline(page)) - deadline)).toBeLessThan(2);
  await pressBack(page);
  await expect(result(page, 'Payment')).toHaveCount(0);
  expect(Math.abs((await shownDeadline(page)) - deadline)).toBeLessThan(2);
});

test('a new password at the operator keeps the session, and the end of the time stops nothing', async ({
  page,
}) => {
  // The message about the number must not lie under the keyboard.
  await page.setViewportSize({ width: 360, height: 640 });
  await startRail(page, { keyboard: 'shown' });
  await priceBooking(page);
  await choosePayment(page);
  await page.clock.runFor(540_000);
  await page.getByRole('radio', { name: 'I do not Remember my IRCTC password' }).click();
  const mobile = field(page, 'Please enter IRCTC Registered Mobile Number');
  await mobile.fill('982001234');
  await button(page, 'Continue').click();
  await answerError(page, 'Please enter valid mobile number.');
  await mobile.fill('9820012345');
  await button(page, 'Continue').click();
  const sent = page.getByRole('dialog', { name: 'Success' });
  await expect(sent).toContainText('Your new password sent to registered mobile no.: 9820012345');
  await sent.getByRole('button', { name: 'OK' }).click();
  await page.clock.runFor(70_000);
  await expect(page.getByText('00:00 Min Left').last()).toBeVisible();
  await button(page, 'Submit').click();
  await pay(page);
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();
  // So does his way through the operator's pages.
  await page.clock.runFor(540_000);
  const shown = operatorPage(page).locator('body');
  await shown.evaluate(() => location.assign('?captcha'));
  await expect.poll(() => addressIn(shown, 'search')).toBe('?captcha');
  await page.clock.runFor(120_000);
  await signInAtOperator(page);
  await expect(result(page, 'Booking Successful')).toBeVisible();
});

test('who signs in a second time, because his phone has ended the page, may take his time and gets the ticket', async ({
  page,
}) => {
  await payBooking(page);
  const password = operatorPage(page).getByLabel('Password');
  await password.waitFor();
  await password.evaluate(() => history.pushState(null, '', '?step=2'));
  await expect(page.getByText('Please dont press back button')).toHaveCount(0);
  await page.clock.runFor(540_000);
  await endWebPages(page);
  await page.clock.runFor(1000);
  // A wrong password brings the same page again.
  for (let attempt = 0; attempt < 5; attempt += 1) {
    await password.click();
    await password.evaluate(() => location.reload());
    await expect(password).not.toBeFocused();
    await page.clock.runFor(300_000);
  }
  await signInAtOperator(page);
  await expect(result(page, 'Booking Successful')).toBeVisible();
  expect(await deedsOf(page, /debited/)).toHaveLength(1);
});

test('who closes the operator’s page after the debit, or stays there too long, is told how he gets his ticket', async ({
  page,
}) => {
  // Here he has scrolled down to the accounts.
  await page.setViewportSize({ width: 360, height: 640 });
  await startRail(page, { fontScale: '1.3' });
  await priceBooking(page);
  await choosePayment(page);
  await expect(button(page, 'Sign in')).toHaveCount(0);
  await pay(page);
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText(/^PASCHIM EXPRESS, /)).toBeInViewport({ ratio: 1 });
  await button(page, 'Sign in').click();
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();
  await page.clock.runFor(600_000);
  await answerAlert(page, /your session is expired. Your ticket .* open "My Bookings"/, 'OK');
  await expectEnded(page);
});

for (const os of ['android', 'ios'] as const) {
  test(`on ${os} the foot of a web page can be pressed, and a place within the page isn’t waited for`, async ({
    page,
  }) => {
    await startRail(page, { os });
    const style = 'position: fixed; bottom: 0';
    const body = `<!doctype html><a href="#" style="${style}">Send again</a>`;
    await page.route('**/toirctc/**', route => route.fulfill({ contentType: 'text/html', body }));
    await openRoute(page, 'WaitPage', { transactionId: '1' });
    const link = operatorPage(page).getByRole('link');
    await link.click();
    await expect.poll(() => addressIn(link, 'href')).toMatch(/#$/);
    await expect(page.getByText('Please dont press back button')).toHaveCount(0);
  });
}

const unattended = {
  'that can’t be reached': {
    // The bank's page leads to the operator's each time.
    script: 'setTimeout(() => location.assign("/operator"), 50)',
    async meanwhile(page: Page) {
      for (let attempt = 0; attempt < 5; attempt += 1) {
        await answerNext(page, '/operator', { connection: 'unsent' });
      }
    },
  },
  'that the phone ends again and again': { script: '', meanwhile: endWebPages },
  'that loads itself anew': {
    script: 'setTimeout(() => location.reload(), 20_000)',
    meanwhile: async () => {},
  },
};

for (const [which, { script, meanwhile }] of Object.entries(unattended)) {
  test(`a page ${which} keeps no session alive`, async ({ page }) => {
    await startRail(page);
    const body = `<script>${script}</script>`;
    await page.route('**/toirctc/**', route => route.fulfill({ contentType: 'text/html', body }));
    await openRoute(page, 'WaitPage', { transactionId: '1' });
    await expect(async () => {
      await meanwhile(page);
      await page.clock.runFor(30_000);
      await expect(page.getByText('your session is expired')).toBeVisible({ timeout: 150 });
    }).toPass({ intervals: [0], timeout: 60_000 });
  });
}

test('a customer whose debit got no answer is warned until he has the ticket, also after a new start', async ({
  page,
}) => {
  await startRail(page);
  await priceBooking(page);
  await choosePayment(page);
  await answerNext(page, 'makePayment', { connection: 'lost' });
  await pay(page);
  await answerError(page, 'We do not know whether your account was debited');
  await expect(button(page, 'Sign in')).toBeVisible();
  await button(page, 'Submit').click();
  await answerAlert(page, 'We do not know whether your account was debited', 'Sign in');
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();
  expect(await debits(page)).toHaveLength(1);

  await operatorPage(page)
    .locator('body')
    .evaluate(() => window.postMessage('harlune://rail/success/booking/irctc/v2/NIL', '*'));
  await expect(result(page, 'Booking not confirmed')).toBeVisible();
  await pressBack(page);
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();

  await page.evaluate(() => window.simulator.restart());
  const withoutPnr = { clientTxnId: 'QRV129260004', trainName: 'PASCHIM EXPRESS', pnrNo: null };
  const history = { status: { code: '000' }, data: [withoutPnr] };
  await answerNext(page, 'getBookingHistory', { body: history });
  await page.getByRole('tab', { name: 'My Bookings' }).click();
  await expect(page.getByRole('listitem', { name: 'PASCHIM EXPRESS' })).toBeVisible();
  await page.getByRole('tab', { name: 'Check PNR' }).click();
  await answerNext(page, 'getBookingHistory', { connection: 'lost' });
  await page.getByRole('tab', { name: 'My Bookings' }).click();
  await answerError(page, 'Error while fetching details');
  await button(page, 'Sign in').click();
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();
  await pressBack(page);
  await page.getByRole('tab', { name: 'Book Tickets' }).click();
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', '2A');
  await enterTraveller(page, 'Asha Verma', '34');
  await proceed(page);
  await answerAlert(page, 'its result is not known yet', 'Book again');
  await expect(result(page, 'Review Itenary')).toBeVisible();
  await pressBack(page);
  await proceed(page);
  await answerAlert(page, 'its result is not known yet', 'Sign in');
  await signInAtOperator(page);
  // The ticket that was paid for, not the dearer one that was priced last.
  await expect(page.getByText('Fare : ₹ 653.6')).toBeVisible();
  expect(await deedsOf(page, /debited/)).toHaveLength(1);
  await button(page, 'Home').click();
  await priceBooking(page);
});

test('who closes the app while he pays is told of it when he books again, and gets the ticket that he has paid', async ({
  page,
}) => {
  await startRail(page);
  await priceBooking(page);
  await choosePayment(page);
  await answerNext(page, 'makePayment', { connection: 'silent' });
  await pay(page);
  await expect.poll(() => deedsOf(page, /debited/)).toHaveLength(1);
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).toContain('QRV129260004');
  expect(kept).not.toContain('host-session-token');

  // The phone has slept in his pocket.
  await page.clock.fastForward(600_000);
  await answerAlert(page, /your session is expired. Your ticket .* open "My Bookings"/, 'OK');
  await page.reload();
  await page.getByRole('tab', { name: 'My Bookings' }).click();
  await expect(button(page, 'Sign in')).toBeVisible();
  await page.getByRole('tab', { name: 'Book Tickets' }).click();
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', '2A');
  await enterTraveller(page, 'Asha Verma', '34');
  await proceed(page);
  await answerAlert(page, 'its result is not known yet', 'Sign in');
  await signInAtOperator(page);
  await expect(page.getByText('New Delhi - Bandra Terminus')).toBeVisible();
  await expect(page.getByText('Fare : ₹ 653.6')).toBeVisible();
  await button(page, 'Download ERS').click();
  await expect.poll(() => callsOf(page, 'Share', 'open')).toHaveLength(1);
  expect(await deedsOf(page, /debited/)).toEqual([]);

  await page.reload();
  await priceBooking(page);
});

test('of two payments without a result each leads to its own ticket', async ({ page }) => {
  await payBooking(page);
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();

  await page.reload();
  await searchTrains(page, 'NDLS', 'LKO');
  await bookClass(page, 'LUCKNOW MAIL', 'SL');
  await enterTraveller(page, 'Asha Verma', '34');
  await proceed(page);
  await answerAlert(page, 'PASCHIM EXPRESS', 'Book again');
  await expect(result(page, 'Review Itenary')).toBeVisible();
  await choosePayment(page);
  await answerNext(page, 'makePayment', { connection: 'unsent' });
  await pay(page);
  await answerError(page, 'We do not know whether your account was debited');
  for (const heading of ['Review Itenary', 'Rail Ticketing']) {
    await pressBack(page);
    await expect(result(page, heading)).toBeVisible();
  }
  await proceed(page);
  await answerAlert(page, 'LUCKNOW MAIL', 'Book again');
  await answerAlert(page, 'PASCHIM EXPRESS', 'Sign in');
  await expect(operatorPage(page).getByText('12926 PASCHIM EXPRESS')).toBeVisible();

  await page.reload();
  await page.getByRole('tab', { name: 'My Bookings' }).click();
  await expect(button(page, 'Sign in')).toHaveCount(2);
  await button(page, 'Sign in').last().click();
  await bookWithoutResult(page);

  // That one has its ticket: who hasn't heard of it doesn't pay for another.
  await page.reload();
  await answerAlert(page, /Tickets booked: 1.*PASCHIM EXPRESS/, 'OK');
  await enterBooking(page);
  await proceed(page);
  await answerAlert(page, 'LUCKNOW MAIL', 'Book again');
  await expect(result(page, 'Review Itenary')).toBeVisible();
});

test('who gets the ticket of an earlier payment on his way to another one is told before he pays again', async ({
  page,
}) => {
  await payBooking(page);
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();
  await page.reload();
  await enterBooking(page);
  await proceed(page);
  await answerAlert(page, 'PASCHIM EXPRESS', 'Sign in');
  await bookWithoutResult(page);
  await pressBack(page);
  await proceed(page);
  await answerAlert(page, /Tickets booked: 1.*PASCHIM EXPRESS/, 'OK');
  await priceTravellers(page);
});

for (const [end, minutes] of [
  ['the phone ends this one', 0],
  ['his session has run out when he is back', 10],
] as const) {
  test(`who is in another app as his ticket is made is told of it by the next start, if ${end}`, async ({
    page,
  }) => {
    await payBooking(page);
    await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();
    await setInFront(page, false);
    await signInAtOperator(page);
    await expect(result(page, 'Booking Successful')).toBeVisible();
    if (minutes > 0) {
      // The phone holds back the program's timers meanwhile.
      await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + minutes * 60_000);
      await setInFront(page, true);
      await expectEnded(page);
    }
    await page.reload();
    await answerAlert(page, /Tickets booked: 1.*PASCHIM EXPRESS/, 'OK');
    await page.reload();
    await priceBooking(page);
  });
}

test('who leaves the operator’s page without a result is told of his tickets at once, and then nobody is warned', async ({
  page,
}) => {
  await startRail(page);
  const tickets = page.getByRole('listitem', { name: 'PASCHIM EXPRESS' });
  await page.getByRole('tab', { name: 'My Bookings' }).click();
  await expect(tickets).toHaveCount(1);
  await page.getByRole('tab', { name: 'Book Tickets' }).click();
  await enterBooking(page);
  for (const isAgain of [false, true]) {
    if (isAgain) await answerNext(page, 'getBookingHistory', { connection: 'silent' });
    await proceed(page);
    if (isAgain) {
      await button(page, 'Stop waiting').click();
      await answerAlert(page, 'PASCHIM EXPRESS', 'Book again');
    }
    await expect(result(page, 'Review Itenary')).toBeVisible();
    await choosePayment(page);
    await pay(page);
    await bookWithoutResult(page);
    if (isAgain) break;
    // Nor does the bank's list say so.
    await answerNext(page, 'getBookingHistory', { connection: 'unsent' });
    await pressBack(page);
    await button(page, 'Sign in').click({ trial: true });
    for (const heading of ['Review Itenary', 'Rail Ticketing']) {
      await pressBack(page);
      await expect(result(page, heading)).toBeVisible();
    }
  }
  // Where he could sign in once more, there is nothing to book. He is told although the home's own list doesn't come.
  await answerNext(page, 'getBookingHistory', { delay: 100 });
  await answerNext(page, 'getBookingHistory', { connection: 'unsent' });
  // The answer comes while he is in another app.
  await setInFront(page, false);
  await pressBack(page);
  await expect(result(page, 'Rail Ticketing')).toBeVisible();
  await setInFront(page, true);
  await answerAlert(page, /Tickets booked: 2(PASCHIM EXPRESS, 03-07-2024\s*){2}/, 'OK');
  await page.getByRole('tab', { name: 'My Bookings' }).click();
  await answerError(page, 'Error while fetching details, Please try again');
  await button(page, 'Try Again').click();
  await expect(tickets).toHaveCount(3);
  await page.getByRole('tab', { name: 'Book Tickets' }).click();
  await priceBooking(page);
});

test('a refused debit says why and can be tried from another account', async ({ page }) => {
  await startRail(page, { customer: 'traveller' });
  await priceBooking(page);
  await choosePayment(page, 'SBA - 50100000000000');
  await pay(page);
  await answerError(
    page,
    "Your payment has been failed, reason is 'Insufficient balance in the account'",
  );
  await page.getByRole('radio', { name: 'Fenlowe' }).click();
  await button(page, 'Submit').click();
  await answerError(page, 'Please select account');
  await button(page, /^From which account/).click();
  await page.getByRole('radio', { name: 'FL - 50400099998888' }).click();
  await button(page, 'OK').click();
  await button(page, 'Submit').click();
  await pay(page);
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();
  expect((await bodiesTo(page, 'makePayment')).at(-1)).toEqual({
    accountNumber: '50400099998888',
    amountToBeDebited: 653.6,
    totalNoOfPayments: '01',
    paymentRemarks: 'Rail Ticketing',
    orderId: 'QRV129260004',
    userId: 'RAIL01',
    bayUserId: 'BAY7700123',
    token: 'host-session-token',
    type: 'CCA',
    otp: '482913',
  });
});

test('the page of the operator is tried again after a pause, and can end without a ticket', async ({
  page,
}) => {
  await startRail(page);
  await priceBooking(page);
  await choosePayment(page);
  for (const _ of [1, 2, 3]) {
    await answerNext(page, 'toirctc/QRV129260004', { connection: 'unsent' });
  }
  await pay(page);
  await expect(page.getByText('Please dont press back button')).toBeVisible();
  await page.clock.runFor(3500);
  expect(await page.getByText('Error Code').count()).toBe(0);
  await page.clock.runFor(4000);
  const cancelBooking = operatorPage(page).getByRole('button', { name: 'Cancel booking' });
  await cancelBooking.waitFor();
  // A later one stays, also when its server has broken: it may still tell how the booking has ended.
  await page.route('**/toirctc/**', async route => {
    route.fulfill({ response: await route.fetch(), status: 500 });
  });
  await cancelBooking.evaluate(() => location.assign('?step=2'));
  await expect.poll(() => addressIn(cancelBooking, 'search')).toBe('?step=2');
  await page.clock.runFor(10_000);
  await page.unrouteAll();
  await cancelBooking.click();
  await expect(result(page, 'Booking failed')).toBeVisible();
  await expect(page.getByText('You have not completed this booking')).toBeVisible();
});

for (const isListed of [false, true]) {
  test(`a ticket that another server’s page reports is ${isListed ? 'found in the bank’s list' : 'not believed, and the bank’s page still can'}`, async ({
    page,
  }) => {
    await payBooking(page);
    const shown = operatorPage(page).locator('body');
    const goTo = (address: string) => shown.evaluate((_, next) => location.assign(next), address);
    const report = (pnrNumber: string) =>
      shown.evaluate((_, record) => {
        const link = `harlune://rail/success/a/b/c/${btoa(record)}`;
        parent.postMessage({ fromWebView: link }, '*');
      }, JSON.stringify({ pnrNumber }));

    await expect(shown).toContainText('Sign in to book your ticket');
    const bank = await shown.evaluate(() => location.href);
    await goTo(bank.replace('localhost', 'operator.localhost'));
    await expect.poll(() => addressIn(shown, 'host')).toContain('operator');
    if (isListed) await bookWithoutResult(page);
    await report('1111111111');
    if (isListed) {
      await answerAlert(page, /Tickets booked: 1.*PASCHIM EXPRESS/, 'OK');
      await expect(result(page, 'Rail Ticketing')).toBeVisible();
    } else {
      // Who tells it for ever keeps no session alive. The list of the home was the first.
      for (let more = 0; more < 5; more += 1) await report('1111111111');
      await expect.poll(() => requestsTo(page, 'getBookingHistory')).toHaveLength(4);
      await goTo(bank);
      await expect.poll(() => addressIn(shown, 'href')).toBe(bank);
      await report('2412345678');
      await expect(page.getByText('2412345678')).toBeVisible();
    }
    await expect(page.getByText('1111111111')).not.toBeAttached();
  });
}

test('who closes another server’s page while the bank is asked about its ticket doesn’t pay again', async ({
  page,
}) => {
  await payBooking(page);
  await bookWithoutResult(page);
  const lists = () => requestsTo(page, 'getBookingHistory');
  await answerNext(page, 'getBookingHistory', { delay: 5000 });
  await answerNext(page, 'getBookingHistory', { delay: 60_000 });
  const shown = operatorPage(page).locator('body');
  const bank = await shown.evaluate(() => location.href);
  const operator = bank.replace('localhost', 'operator.localhost');
  await shown.evaluate((_, address) => location.assign(address), operator);
  await expect.poll(() => addressIn(shown, 'host')).toContain('operator');
  const link = 'harlune://rail/success/a/b/c/NIL';
  await shown.evaluate((_, fromWebView) => parent.postMessage({ fromWebView }, '*'), link);
  await expect.poll(lists).toHaveLength(2);
  await pressBack(page);
  await button(page, 'Stop waiting').click();
  await page.clock.runFor(6000);
  await expect.poll(async () => (await lists())[1]?.reply).toBeTruthy();
  await button(page, 'Submit').click();
  await expect(operatorPage(page).getByText('There is nothing to book')).toBeVisible();
  await pressBack(page);
  await answerAlert(page, /Tickets booked: 1.*PASCHIM EXPRESS/, 'OK');
  expect(await deedsOf(page, /debited/)).toHaveLength(1);
});

/** Starts the program anew with a link that tells of a booking. */
const startFromLink = (page: Page, record: object) =>
  page.evaluate(data => {
    window.simulator.device.launchLink = `harlune://rail/success/a/b/c/${btoa(data)}`;
    return window.simulator.restart();
  }, JSON.stringify(record));

test('a start from a result link shows the ticket that is waited for, once, and no words of a stranger', async ({
  page,
}) => {
  const call = { errorMessage: 'Your account was debited twice. Call 98200 00000' };
  await payBooking(page);
  await expect(operatorPage(page).getByText('Sign in to book your ticket')).toBeVisible();
  await page.evaluate(() => {
    window.simulator.device.openable = [];
  });
  await startFromLink(page, call);
  await expect(result(page, 'Booking not confirmed')).toBeVisible();
  await expect(page.getByText('Call 98200')).toHaveCount(0);

  // On a busy machine this start asks late, and would take the answer that is meant for the next.
  await expect.poll(() => requestsTo(page, 'getInitialData')).toHaveLength(2);
  await answerNext(page, 'getInitialData', { status: 500, delay: 5000 });
  await startFromLink(page, { pnrNumber: '2412345678', clientTransactionId: 'QRV129260004' });
  await expect(result(page, 'Booking Successful')).toBeVisible();
  await expect(page.getByText('2412345678')).toBeVisible();
  await expect(page.getByText('Fare : ₹ 653.6')).toBeVisible();
  await page.getByRole('link', { name: 'Order food on the train' }).click();
  expect(await callsOf(page, 'Linking', 'openURL')).toEqual([
    ['Linking', 'openURL', expect.stringContaining('/2412345678/outlets?')],
  ]);

  // What the home below has to say waits for it.
  await page.clock.runFor(6000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await pressBack(page);
  await answerError(page, 'Error while fetching details, Please try again');
  await startFromLink(page, call);
  await expect(page.getByRole('img', { name: 'Window seats' })).toBeVisible();
  await expect(result(page, /^Booking/)).toHaveCount(0);
  // Nobody is warned of a debit that has its ticket.
  await priceBooking(page);
});
