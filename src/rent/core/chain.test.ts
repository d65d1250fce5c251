import { Alert } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { RentApi } from './api';
import { bankReply, stubBank } from './bankStub';
import { type AnyRequest, endingOf, type MoneyRequest, next } from './chain';
import { tell } from './endings';
import { leaveToHost } from './keeper';
import { rentContainer } from './navigation';
import { recording } from './paid';
import { readParty } from './party';
import type { RentPayment } from './payment';
import { restartRentSession } from './session';
import { rentStore } from './store';
import type { KalvoTransfer } from './transfers';

// Who answers an alert here taps once.
vi.mock('../../common/TapShield');

const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
const led = vi.spyOn(rentContainer, 'dispatch').mockReturnValue();
let bank: ReturnType<typeof stubBank>;

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  alert.mockClear();
  restartRentSession();
  bank = stubBank();
});

const breaks = () => {
  throw new Error('a fault of the program');
};

const payment: MoneyRequest<object> = {
  send: () => RentApi.makeKalvoTransfer({} as KalvoTransfer),
  done: () =>
    next({
      send: () => RentApi.updatePayment({} as never),
      done: () => tell('Success', 'Paid'),
      unanswered: () => tell('Success', 'Paid, not recorded'),
    }),
  refused: ({ text }) => tell('Failure', text),
  reaches: { deed: 'payment', party: ['309'], amount: 900 },
};

async function told(request: MoneyRequest<object>) {
  (await endingOf(request))?.show();
  return alert.mock.lastCall?.slice(0, 2).join(': ');
}

test.each([
  ['all goes well', {}, {}, /Paid$/],
  [
    'the bank refuses',
    {},
    { makeBrinvoTransfer: bankReply({}, '120', 'No money') },
    'Failure: No money',
  ],
  [
    'it gives no reason',
    {},
    { makeBrinvoTransfer: bankReply({}, '120') },
    /^Failure: Something went/,
  ],
  [
    'its answer is no answer',
    {},
    { makeBrinvoTransfer: 'busy' },
    /^Your last payment: The payment may have gone through\. Please check/,
  ],
  [
    'its server broke, and says why',
    {},
    { makeBrinvoTransfer: bankReply({}, '500', 'No money') },
    /^Your last payment: No money\n\nThe payment may have gone through/,
  ],
  [
    'the record is refused',
    {},
    { updatePayment: bankReply({}, '120', 'No') },
    'Success: Paid, not recorded',
  ],
  ['a fault is found first', { check: () => tell('Invalid Input', 'OTP') }, {}, /^Invalid/],
  ['the program breaks before', { send: breaks }, {}, /may have gone through/],
  ['the program breaks after', { done: breaks }, {}, /may have gone through/],
  ['the result breaks', { done: () => ({ pause: 0, show: breaks }) }, {}, /may have gone through/],
])('a payment ends with words when %s', async (_, changes, replies, words) => {
  bank.answers = replies;
  expect(await told({ ...payment, ...changes })).toEqual(expect.stringMatching(words));
});

test('before money goes to the same landlord once more, the customer says that he wants it', async () => {
  const screen = { isInFront: () => true, start: vi.fn() };
  const to = (...party: string[]): MoneyRequest<object> => ({
    ...payment,
    reaches: { deed: 'payment', party, amount: 900 },
  });
  const byUpi = to('7', 'suresh@okpay');
  const meets = async (request: AnyRequest) => {
    alert.mockClear();
    (await endingOf(request, screen))?.show();
    return alert.mock.lastCall?.[1];
  };
  bank.answers = { makeBrinvoTransfer: 'busy' };
  await meets(to('7', '', '309'));
  bank.answers = {};
  expect(await meets(to('8', ''))).toBe('Paid');
  expect(await meets(byUpi)).toMatch(/The payment may have gone through/);
  expect(bank.sent.filter(sent => sent === 'makeBrinvoTransfer')).toHaveLength(2);

  alert.mock.lastCall?.[2]?.[1]?.onPress?.();
  expect(screen.start).toHaveBeenCalledWith(byUpi);
  expect(await meets(byUpi)).toBe('Paid');

  // Nobody has told him of this one yet.
  const paid = await endingOf(byUpi, screen);
  expect(await meets(byUpi)).toMatch(/The payment may have gone through/);
  paid?.show();
  expect(await meets(byUpi)).toBe('Paid');

  // The account that was typed in is that of a landlord whom the program knows.
  const anita = readParty({ vpa: 'anita@okpay', account: { accNo: '411' } });
  rentStore.dispatch({ type: 'USER_LANDLORDS', payload: [anita] });
  bank.answers = { makeBrinvoTransfer: 'busy' };
  await meets(to('411'));
  bank.sent = [];
  const question = /The payment may have gone through/;
  expect(await meets(to(' Anita@OKpay'))).toMatch(question);
  const ends = { recorded: vi.fn(), unanswered: () => tell('Failure', '') };
  expect(await meets(recording({} as RentPayment, ['411'], ends))).toMatch(question);
  expect(bank.sent).toEqual([]);
});

/** The answer comes after 90 seconds; after 60 he reads that nobody knows. */
async function payLate(answer: unknown) {
  vi.useFakeTimers();
  bank.answers.makeBrinvoTransfer = new Promise(resolve => setTimeout(resolve, 90_000, answer));
  const paying = endingOf(payment);
  await vi.advanceTimersByTimeAsync(60_000);
  (await paying)?.show();
  pressLast(0);
}

const pressLast = (button: number) => alert.mock.lastCall?.[2]?.[button]?.onPress?.();

/** It says which one is meant: he may have made another payment meanwhile. */
const late = (words: string) => expect.stringMatching(`^₹900 on .*: ${words}$`);

const mayBePaid = expect.stringMatching(/The payment may have gone through/);

test.each([
  [
    'a refusal',
    bankReply({}, '120', 'No money'),
    [late('The bank has refused it. No money'), 'Paid'],
  ],
  ['a success', bankReply(), [late('Payment Processed successfully.'), 'Paid']],
  ['nothing that anybody can read', 'busy', [mayBePaid]],
])('after a minute the customer goes on; then comes %s', async (_, answer, words) => {
  const heard = () => alert.mock.calls.map(([, text]) => text);
  await payLate(answer);
  expect(heard()).toEqual([mayBePaid]);
  await vi.advanceTimersByTimeAsync(30_000);
  pressLast(0);
  vi.useRealTimers();

  bank.answers = {};
  await told(payment);
  expect(heard()).toEqual([mayBePaid, ...words]);
});

test.each([
  ['the news leads him home', () => {}, 1],
  ['it doesn’t when he pays again all the same', () => pressLast(1), 0],
])(
  'until he has read that it was done, nobody pays again by what he chose before; %s',
  async (_, answer, times) => {
    const screen = { isInFront: () => true, start: vi.fn() };
    const payAgain = async () => (await endingOf(payment, screen))?.show();
    await payLate(bankReply());
    await payAgain();
    pressLast(1);
    await vi.advanceTimersByTimeAsync(30_000);
    const news = alert.mock.lastCall;
    expect(news?.[1]).toEqual(late('Payment Processed successfully.'));
    // On some phones the question takes the place of the news.
    await payAgain();
    expect(alert.mock.lastCall?.[1]).toMatch(/^₹900 on .*: It has gone through/);
    expect(bank.sent.filter(sent => sent === 'makeBrinvoTransfer')).toHaveLength(1);

    answer();
    led.mockClear();
    news?.[2]?.[0]?.onPress?.();
    expect(led).toHaveBeenCalledTimes(times);
    vi.useRealTimers();
  },
);

const whileSending = (request: MoneyRequest<object>, happens: () => void) => ({
  ...request,
  send() {
    const answer = request.send();
    happens();
    return answer;
  },
});

test('no money moves for a customer who has left, and money that has moved is still recorded', async () => {
  await endingOf(whileSending(payment, leaveToHost));
  expect(bank.sent).toEqual(['makeBrinvoTransfer', 'updatePayment']);

  await endingOf(payment);
  expect(bank.sent).toHaveLength(2);
});

test('no money moves once the customer has left the screen', async () => {
  const screen = { isInFront: () => false, start: () => {} };
  expect(await endingOf(payment, screen)).toBeUndefined();
  expect(bank.sent).toEqual([]);
});

test('who is back in a new start of his own reads what the bank has said, too', async () => {
  restartRentSession('asha');
  bank.answers = { makeBrinvoTransfer: bankReply({}, '500', 'No money') };
  expect(await told(whileSending(payment, () => restartRentSession('asha')))).toMatch(
    /^Your last payment: No money\n\nThe payment may have gone through/,
  );
});

test('nothing of a former customer goes on once the next one has started', async () => {
  endingOf(whileSending(payment, restartRentSession));
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(bank.sent).toEqual(['makeBrinvoTransfer']);
});
