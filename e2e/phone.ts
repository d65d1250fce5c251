import { expect, type Locator, type Page } from '@playwright/test';
import type { StartChoice } from '../simulator/host/choice';
import type { NextAnswer, RecordedRequest } from '../simulator/phone/network';
import { seal } from '../simulator/servers/hostCipher';

export interface StartOptions extends Partial<StartChoice> {
  /** What the phone's clock shows at the start. It goes on from there; tests move it at will. */
  at?: string;
}

/** Starts a program alone on the phone. What isn't named takes its default. */
export async function startProgram(page: Page, { at, ...choice }: StartOptions) {
  if (at) await page.clock.install({ time: new Date(at) });
  // From the same address the browser would only load the page anew, and the back ends would know the customer.
  await page.goto('about:blank');
  await page.goto(`/phone?${new URLSearchParams(choice)}`);
  await page.waitForFunction(() => Boolean(window.simulator));
}

/** The calls that the program made to its host and phone: of one module and method, or all. */
export async function callsOf(page: Page, module?: string, method?: string): Promise<unknown[][]> {
  const calls = await page.evaluate(() => window.simulator.calls);
  return calls.filter(
    ([itsModule, itsMethod]) =>
      (module === undefined || itsModule === module) &&
      (method === undefined || itsMethod === method),
  );
}

/** What the screen reader had to say by itself: a page, a sheet and an alert it reads without that. */
export async function saidAloud(page: Page): Promise<unknown[]> {
  return (await callsOf(page, 'AccessibilityInfo', 'announce')).map(([, , words]) => words);
}

/** The requests to the back ends whose address ends in this path, the query left out. */
export async function requestsTo(page: Page, path: string): Promise<RecordedRequest[]> {
  const requests = await page.evaluate(() => window.simulator.requests);
  return requests.filter(request => request.path.split('?')[0]?.endsWith(path));
}

/** What the back ends say that they have done, in order; also where their answers got lost. */
export async function deedsOf(page: Page, words: RegExp): Promise<string[]> {
  const requests = await page.evaluate(() => window.simulator.requests);
  return requests.flatMap(({ told }) => told).filter(line => words.test(line));
}

/** The last request that the host encrypted with this field in it. */
export async function encryptedBody(page: Page, field: string): Promise<Record<string, unknown>> {
  const calls = [
    ...(await callsOf(page, 'Encryptor', 'encrypt')),
    ...(await callsOf(page, 'MainBridge', 'getEncryptedData')),
  ];
  const texts = calls.map(([, , text]) => String(text));
  return JSON.parse(texts.findLast(text => text.includes(`"${field}"`)) ?? '{}');
}

export async function pressBack(page: Page): Promise<void> {
  await page.evaluate(() => window.simulator.pressBack());
}

/** The phone ends the processes of all web pages, as if the customer had been in another app. */
export async function endWebPages(page: Page): Promise<void> {
  await page.evaluate(() => window.simulator.endWebPages());
}

/** The customer goes to another app, or comes back. */
export async function setInFront(page: Page, isInFront: boolean): Promise<void> {
  await page.evaluate(hidden => {
    const state = { hidden, visibilityState: hidden ? 'hidden' : 'visible' };
    for (const [name, value] of Object.entries(state)) {
      Object.defineProperty(document, name, { value, configurable: true });
    }
    document.dispatchEvent(new Event('visibilitychange'));
  }, !isInFront);
}

/** Opens a route that no button reaches. */
export async function openRoute(page: Page, route: string, params?: object): Promise<void> {
  await page.evaluate(([name, all]) => window.simulator.open(name, all), [route, params] as const);
}

/** Plans what the next request to a path meets: a refusal, a delay, a broken connection. */
export async function answerNext(page: Page, path: string, answer: NextAnswer): Promise<void> {
  await page.evaluate(([to, plan]) => window.simulator.answerNext(to, plan), [
    path,
    answer,
  ] as const);
}

/** Plans what the bank answers next on a path where only it and the host can read what is sent. */
export async function answerSealed(page: Page, path: string, reply: object, delay = 0) {
  await answerNext(page, path, { body: await seal(JSON.stringify(reply)), delay });
}

/** Lets time pass by the page's clock. What the bank answers comes meanwhile, however busy the machine is. */
export async function letPass(page: Page, milliseconds: number) {
  for (let passed = 0; passed < milliseconds; passed += 50) {
    await page.clock.runFor(50);
    await expect
      .poll(() => page.evaluate(() => window.simulator.requests.every(({ reply }) => reply)))
      .toBe(true);
  }
}

/** Stops the page's clock, a second ahead: a busy machine takes its time until it does. */
export async function stopClock(page: Page) {
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
}

/** Taps twice at a place, or at several one after another, so many milliseconds apart. */
export async function tapTwice(page: Page, places: readonly [Place, ...Place[]], gap: number) {
  const [first, ...others] = places;
  await stopClock(page);
  await page.mouse.click(...first);
  for (const next of others.length > 0 ? others : [first]) {
    await letPass(page, gap);
    await page.mouse.click(...next);
  }
  await page.clock.resume();
}

/** A finger comes down, moves up by so much and lifts. Other than a mouse, it scrolls. */
export async function touch(page: Page, [x, y]: Place, way = 0) {
  const browser = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', moved?: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: moved === undefined ? [] : [{ x, y: y - moved }],
    });
  await send('touchStart', 0);
  for (let moved = 10; moved <= way; moved += 10) await send('touchMove', moved);
  await send('touchEnd');
}

export type Place = readonly [x: number, y: number];

/** Where a finger comes down on it, once the page has slid in. */
export async function placeOf(target: Locator): Promise<Place> {
  await target.click({ trial: true });
  await target.page().clock.runFor(1000);
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  return [x + width / 2, y + height / 2];
}

/** Reads an alert of the phone and presses one of its buttons. */
export async function answerAlert(page: Page, text: string | RegExp, button: string) {
  const alert = page.getByRole('alertdialog').filter({ hasText: text });
  await expect(alert).toBeVisible();
  await alert.getByRole('button', { name: button, exact: true }).click();
  await expect(alert).toHaveCount(0);
}

/** The host's screen shows again: the program has handed control back. */
export async function expectEnded(page: Page): Promise<void> {
  await expect(page.getByText('The program has ended.')).toBeVisible();
}
