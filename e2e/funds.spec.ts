import { expect, type Page, test } from '@playwright/test';
import { button, heading, inDialog, startFunds as start } from './fundsRoad';
import {
  answerNext,
  answerSealed,
  callsOf,
  encryptedBody,
  expectEnded,
  letPass,
  pressBack,
  requestsTo,
  startProgram,
} from './phone';

async function expectHome(page: Page) {
  await expect(button(page, 'Menu')).toBeVisible();
}

/** Where a customer makes a risk profile. */
const questionnaire = (page: Page) =>
  heading(page, 'These questions will help us recommend the best portfolio for YOU!');

/** What the program told the host about its session. */
async function sessionEvents(page: Page) {
  const calls = await callsOf(page, 'RNBridge', 'triggerSessionEvent');
  return calls.map(([, , event]) => event);
}

test('a customer with one client code enters and finds every part of the program', async ({
  page,
}) => {
  const logged: string[] = [];
  page.on('console', message => logged.push(message.text()));
  await start(page, 'asha');
  await expectHome(page);
  await button(page, 'Menu').click();
  await expect(page.getByText('Acc No.: 50100112345678')).toBeVisible();
  await button(page, 'Home').click();
  await expect(button(page, 'Order History')).not.toBeInViewport();
  await button(page, 'Menu').click();
  await button(page, 'Order History').click();
  await expect(heading(page, 'Order History Report')).toBeVisible();
  await pressBack(page);
  await page.getByRole('tab', { name: 'My MF' }).click();
  await expect(heading(page, 'My Mutual Funds')).toBeVisible();
  expect(logged.filter(text => /apiKey|PRIVATE KEY|encryptedKey|OBX4501187/.test(text))).toEqual(
    [],
  );
});

for (const { customer, text } of [
  { customer: 'rejected', text: /paperless registration has been cancelled/ },
  { customer: 'oldKyc', text: /your KYC is not verified/ },
  { customer: 'kycRefused', text: 'PAN not linked with Aadhaar' },
  { customer: 'misread', text: /An Unexpected error occurred with your Oberlyx ID/ },
  { customer: 'country', text: 'These services are not available for your country of residence.' },
]) {
  test(`the gate sends the customer "${customer}" back to the host`, async ({ page }) => {
    await start(page, customer);
    const alert = page.getByRole('dialog', { name: 'Alert' });
    await expect(alert).toContainText(text);
    await alert.getByRole('button', { name: 'Ok' }).click();
    await expectEnded(page);
  });
}

test("a new customer is registered with the bank's records and goes on to the risk profile", async ({
  page,
}) => {
  await start(page, 'recentKyc');
  await expect(questionnaire(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await encryptedBody(page, 'Activationyear')).toMatchObject({
    MWIClientCode: '',
    AccountOpeningDate: '05-06-2015',
    Activationyear: '2009',
    BankAccountNumber: '50100112345678',
    MOP: 'SING',
  });
});

test('a registration without all records of the bank creates nothing', async ({ page }) => {
  await start(page, 'rejected');
  await expect(page.getByRole('dialog', { name: 'Alert' })).toBeVisible();
  await answerNext(page, '/nominee', { status: 500 });
  await page.evaluate(() => window.simulator.restart({ customer: 'new' }));
  await expect(page.getByText(/could not complete your MF registration/)).toBeVisible();
  expect(await requestsTo(page, '/clientCreation')).toEqual([]);
});

test('a non-resident customer registers the account that they choose', async ({ page }) => {
  await start(page, 'nri');
  const picker = page.getByRole('dialog', { name: 'Select Account Number' });
  await expect(picker.getByRole('button', { name: 'Proceed' })).toBeDisabled();
  await picker.getByRole('radio', { name: /50100155502222/ }).click();
  await picker.getByRole('button', { name: 'Proceed' }).click();
  await expect(questionnaire(page)).toBeVisible();
  expect(await encryptedBody(page, 'Activationyear')).toMatchObject({
    BankAccountNumber: '50100155502222',
    NameofRedemptionAcc: 'Asha R Verma',
    Activationyear: '',
  });
});

for (const { customer, text } of [
  { customer: 'expiredProfile', text: /Your risk profile is expired/ },
  { customer: 'noProfile', text: /Your risk profile is expired/ },
  { customer: 'wealthNoProfile', text: /You need to create a risk profile/ },
]) {
  test(`the customer "${customer}" makes a risk profile first`, async ({ page }) => {
    await start(page, customer);
    const dialog = page.getByRole('dialog', { name: 'Create a Risk Profile' });
    await expect(dialog).toContainText(text);
    await dialog.getByRole('button', { name: 'Create Now' }).click();
    await expect(questionnaire(page)).toBeVisible();
    await pressBack(page);
    await expectEnded(page);
  });
}

test('two client codes of one name need no choice', async ({ page }) => {
  await start(page, 'sameName');
  await expectHome(page);
});

test('a client code that is refused leaves the choice of the others', async ({ page }) => {
  await start(page, 'severalUnready');
  const cancelled = page.getByRole('radio', { name: 'Verma Family HUF' });
  await cancelled.click();
  const alert = page.getByRole('dialog', { name: 'Alert' });
  await expect(alert).toContainText(/paperless registration has been cancelled/);
  await alert.getByRole('button', { name: 'Ok' }).click();
  await expect(cancelled).not.toBeChecked();
  await page.getByRole('radio', { name: 'Asha Verma' }).click();
  await expect(questionnaire(page)).toBeVisible();
  expect(await encryptedBody(page, 'Activationyear')).toMatchObject({
    MWIClientCode: 'MF100201',
    PAN: 'ABCPV1234K',
    MOP: 'SING',
  });
  await pressBack(page);
  await expect(page.getByRole('radio')).toHaveCount(3);
});

test('another client starts without the cart of the former one', async ({ page }) => {
  await start(page, 'several', { at: '2026-03-10T10:00:00+05:30' });
  await expect(heading(page, 'Select Investment Account')).toBeVisible();
  await page.getByRole('radio', { name: 'Asha Verma', exact: true }).click();
  await expectHome(page);
  const badge = page.getByLabel('Lines in the cart');
  await expect(badge).toHaveText('2');

  await button(page, 'Menu').click();
  await page.getByRole('radio', { name: 'Asha Verma NRO' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Ok' }).click();
  await expect(badge).toHaveText('2');

  await answerNext(page, '/getInvestment', { status: 500 });
  await answerNext(page, '/nomination', { connection: 'lost' });
  await answerNext(page, '/riskProfile/fetchRequest', { status: 500 });
  await button(page, 'Menu').click();
  await page.getByRole('radio', { name: 'Verma Family HUF' }).click();
  // Nobody knows whether this client has a risk profile: they aren't told to make one.
  const alert = page.getByRole('dialog', { name: 'Alert' });
  await expect(alert).toContainText(/technical glitch.*#039/);
  await alert.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(badge).toHaveCount(0);
  await expect.poll(async () => (await requestsTo(page, '/nomination')).length).toBe(2);
  await expect(badge).toHaveCount(0);

  // What comes late about a client that is no longer chosen, nobody is told.
  await answerNext(page, '/riskProfile/fetchRequest', { status: 503, delay: 20_000 });
  await button(page, 'Menu').click();
  await page.getByRole('radio', { name: 'Asha Verma', exact: true }).click();
  await button(page, 'Menu').click();
  await page.getByRole('radio', { name: 'Verma Family HUF' }).click();
  await page.clock.fastForward(20_000);
  await expect
    .poll(() => requestsTo(page, '/riskProfile/fetchRequest'))
    .toContainEqual(expect.objectContaining({ status: 503 }));
  await button(page, 'Menu').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

for (const os of ['android', 'ios'] as const) {
  test(`who has chosen a client without a risk profile buys nothing for him, also on a slow line (${os})`, async ({
    page,
  }) => {
    await start(page, 'several', { at: '2026-03-10T10:00:00+05:30', os });
    await page.getByRole('radio', { name: 'Asha Verma', exact: true }).click();
    await expectHome(page);
    // At the entry, and once more for the menu.
    await expect.poll(() => requestsTo(page, '/riskProfile/fetchRequest')).toHaveLength(2);
    const none = { Response: { ProfileDesc: 'NA', RiskprofileDate: 'NA' } };
    await answerSealed(page, '/riskProfile/fetchRequest', none, 10_000);
    await button(page, 'Menu').click();
    await page.getByRole('radio', { name: 'Verma Family HUF' }).click();
    await button(page, 'Equity').click();
    await expect(heading(page, 'Equity')).toBeVisible();
    await page.clock.runFor(10_000);
    await expect(page.getByText(/You need to create a risk profile/)).toBeVisible();
    await inDialog(page, 'Create a Risk Profile', 'Create Now').click();
    await expect(questionnaire(page)).toBeVisible();
  });
}

test('a deep link opens its screen above the home', async ({ page }) => {
  await start(page, 'asha', { target: 'Cart' });
  await expect(button(page, 'Add Transaction')).toBeVisible();
  await pressBack(page);
  await expectHome(page);
  // Nobody has to wait for the cart before they leave it.
  await answerNext(page, '/getInvestment', { connection: 'silent' });
  await button(page, 'Cart').click();
  await button(page, 'Back').click();
  await expectHome(page);
  await page.evaluate(() => window.simulator.restart({ target: 'MyPortfolio' }));
  await expect(heading(page, 'My Mutual Funds')).toBeVisible();
  await expect(page.getByText('Portfolio value')).toBeVisible();
});

test('the way out asks first; only the arrow sends the lead', async ({ page }) => {
  await start(page, 'asha');
  await expectHome(page);
  await pressBack(page);
  const question = page.getByRole('dialog', { name: 'Exit' });
  await question.getByRole('button', { name: 'No' }).click();
  await expect(question).toHaveCount(0);
  expect(await requestsTo(page, '/CRMNext/save')).toEqual([]);
  await button(page, 'Exit').click();
  await question.getByRole('button', { name: 'Yes' }).click();
  await expectEnded(page);
  const [lead, ...others] = await requestsTo(page, '/CRMNext/save');
  expect(lead?.told).toEqual(['Lead for the CRM: MF Dashboard']);
  expect(others).toEqual([]);
});

test('the program ends after its time without server traffic', async ({ page }) => {
  await start(page, 'severalUnready', { at: '2026-03-10T10:00:00+05:30' });
  const client = page.getByRole('radio', { name: 'Asha Verma' });
  await expect(client).toBeVisible();
  await page.clock.fastForward(250_000);
  await client.click();
  await expect(questionnaire(page)).toBeVisible();
  // No answer is still being opened when the time jumps.
  await letPass(page, 100);
  await page.clock.fastForward(290_000);
  expect(await sessionEvents(page)).not.toContain('timeout');
  await page.clock.fastForward(20_000);
  await expectEnded(page);
  expect((await sessionEvents(page)).slice(-2)).toEqual(['timeout', 'reset']);
});

test('a session that ran out while the phone slept ends when the program shows again', async ({
  page,
}) => {
  const at = '2026-03-10T10:00:00+05:30';
  await start(page, 'asha', { at });
  await expectHome(page);
  await page.clock.setSystemTime(Date.parse(at) + 400_000);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expectEnded(page);
  expect((await sessionEvents(page)).slice(-2)).toEqual(['timeout', 'reset']);
  await expect.poll(() => requestsTo(page, '/CRMNext/save')).toHaveLength(1);
});

test('a start tells the host once, and nothing of the former customer is left', async ({
  page,
}) => {
  await start(page, 'several');
  await expect(heading(page, 'Select Investment Account')).toBeVisible();
  await answerNext(page, '/clientIdentification', { connection: 'silent' });
  const before = (await sessionEvents(page)).length;
  await page.evaluate(() => window.simulator.restart({ customer: 'asha' }));
  await expect.poll(async () => (await requestsTo(page, '/clientIdentification')).length).toBe(2);
  // One for the end of the former start, one for this start.
  expect((await sessionEvents(page)).slice(before)).toEqual(['reset', 'reset']);
  await expect(heading(page, 'Select Investment Account')).toHaveCount(0);
  // The bank stays silent, and the customer can leave.
  await button(page, 'Exit').click();
  await expectEnded(page);
});

test('on the business host the accounts come from the host, and nominees are not asked for', async ({
  page,
}) => {
  await start(page, 'business', { from: 'KALVO', os: 'ios' });
  await expectHome(page);
  const tab = await page.getByRole('tab', { name: 'My MF' }).boundingBox();
  expect((tab?.y ?? 0) + (tab?.height ?? 0), 'above the home indicator').toBeLessThanOrEqual(810);
  await expect.poll(async () => (await requestsTo(page, '/getInvestment')).length).toBe(1);
  expect(await requestsTo(page, '/fetchAccountNumber')).toEqual([]);
  expect(await requestsTo(page, '/nomination')).toEqual([]);
  expect(await callsOf(page, 'RNBridge', 'triggerCleverTapEvent')).toEqual([]);
});

test('a page that was left orders nothing more, and a press at work takes no other', async ({
  page,
}) => {
  const at = '2026-03-10T10:00:00+05:30';
  await startProgram(page, { program: 'Sample', target: 'fundsKit', at });
  const waiting = button(page, 'Waiting');
  await expect(waiting).toHaveCount(2);
  await expect(waiting.first()).toBeDisabled();
  await expect(waiting.last()).toBeDisabled();
  // The list of accounts has its balances.
  await expect(page.getByText(/Available Balance/)).toBeVisible();

  await button(page, 'Order page').click();
  await answerNext(page, '/balanceInquiry', { delay: 20_000 });
  await button(page, 'Order').dblclick();
  await pressBack(page);
  await page.clock.fastForward(20_000);
  await button(page, 'Order page').click();
  await button(page, 'Order').click();
  await expect(page.getByText('Nothing ordered yet')).toHaveCount(0);
  expect(await requestsTo(page, '/balanceInquiry')).toHaveLength(4);
  expect(await requestsTo(page, '/saveOrderApi')).toHaveLength(1);
});

test('the calendar of a sheet comes without the keyboard of the field beside it', async ({
  page,
}) => {
  await startProgram(page, { program: 'Sample', target: 'fundsKit', keyboard: 'shown' });
  await button(page, 'Sheet').click();
  const keyboard = page.locator('.keyboard');
  await page.getByRole('textbox', { name: 'Instalment' }).click();
  await expect(keyboard).toBeInViewport();
  await button(page, 'Start date').click();
  await expect(keyboard).not.toBeInViewport();
  const calendar = page.getByRole('dialog', { name: 'Choose a date' });
  await calendar.getByText('Cancel').click();

  // The back key leaves the sheet open, too.
  await button(page, 'Start date').click();
  await expect(calendar).toBeVisible();
  await pressBack(page);
  await expect(calendar).toHaveCount(0);
  await expect(page.getByRole('textbox', { name: 'Instalment' })).toBeVisible();
});
