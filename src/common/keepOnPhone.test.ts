import { afterEach, expect, test, vi } from 'vitest';
import { someText } from './reading';
import { sessionRecord } from './sessionRecord';
import { openTestPhone } from './testPhone';
import { Underway } from './underway';

const day = 24 * 60 * 60_000;

/** A start of the app by a customer, who then sees what he has under way. */
async function open(customer: string, name = 'rent 1') {
  const { record, restart, recalled } = sessionRecord(
    () => ({ payments: new Underway(someText), requests: new Underway(someText) }),
    { name },
  );
  restart(customer);
  await recalled();
  return record;
}

const paymentsOf = async (customer: string) => (await open(customer)).payments.all();

function onDay(days: number) {
  vi.useFakeTimers({ now: days * day, toFake: ['Date'] });
}

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('what is under way outlasts the app, for its customer alone, until it is settled', async () => {
  openTestPhone();
  const strikeOut = (await open('asha')).payments.note('rent');
  expect(await paymentsOf('ravi')).toEqual([]);
  (await open('ravi')).payments.note('gift');
  expect(await paymentsOf('asha')).toEqual(['rent']);
  expect((await open('asha')).requests.all()).toEqual([]);
  expect((await open('asha', 'rent 2')).payments.all()).toEqual([]);
  strikeOut();
  expect(await paymentsOf('asha')).toEqual([]);
  expect(await paymentsOf('ravi')).toEqual(['gift']);
});

test('an answer strikes out its own entry only, also on the phone and beside a newer start', async () => {
  openTestPhone();
  const former = await open('asha');
  const strikeOut = former.payments.note('rent');
  former.payments.note('rent');
  (await open('asha')).payments.note('deposit');
  strikeOut();
  expect(former.payments.all()).toEqual(['rent']);
  expect(await paymentsOf('asha')).toEqual(['rent', 'deposit']);
});

test('each is forgotten seven days after it went out, whatever starts and clocks there were', async () => {
  openTestPhone();
  onDay(100);
  (await open('asha')).payments.note('rent');
  onDay(104);
  (await open('asha')).payments.note('deposit');
  onDay(94);
  expect(await paymentsOf('asha')).toEqual(['rent']);
  onDay(108);
  expect(await paymentsOf('asha')).toEqual(['deposit']);
});

test('a phone that refuses its storage holds nobody up', async () => {
  vi.stubGlobal('localStorage', undefined);
  const { payments } = await open('asha');
  payments.note('rent');
  expect(payments.all()).toEqual(['rent']);
  expect(await paymentsOf('asha')).toEqual([]);
});

test('a phone that never opens its storage is waited for no longer than two seconds', async () => {
  vi.resetModules();
  vi.doMock('./storage', () => ({ openStorage: () => new Promise(() => {}) }));
  vi.useFakeTimers();
  const { sessionRecord: begin } = await import('./sessionRecord');
  const { restart, recalled } = begin(() => ({}), { name: 'rent 1' });
  restart('asha');
  const wait = recalled();
  await vi.advanceTimersByTimeAsync(2000);
  await wait;
});
