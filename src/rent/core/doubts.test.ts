import { Alert } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { RentApi } from './api';
import { bankReply, stubBank } from './bankStub';
import { endingOf, type MoneyRequest } from './chain';
import { dashboard } from './dashboard';
import { type Doubt, noteDoubt, questionBefore } from './doubts';
import { quiet } from './endings';
import { rentContainer } from './navigation';
import { rentSession, restartRentSession } from './session';
import { rentStore } from './store';
import type { KalvoTransfer } from './transfers';

// Who answers an alert here taps once.
vi.mock('../../common/TapShield');

const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
vi.spyOn(rentContainer, 'dispatch').mockReturnValue();
vi.spyOn(console, 'debug').mockReturnValue();
let bank: ReturnType<typeof stubBank>;

beforeEach(() => {
  restartRentSession();
  rentStore.restart();
  alert.mockClear();
  bank = stubBank();
});

/** Suresh has two flats, Anita and Sunita own one together. */
const landlords = [
  { landlordTenantId: '7', propertyId: '1', vpa: 'suresh@okpay', account: { accNo: '309' } },
  { landlordTenantId: '8', propertyId: '2', vpa: 'suresh@okpay', account: { accNo: '309' } },
  { landlordTenantId: '21', propertyId: '3', vpa: 'anita@okpay' },
  { landlordTenantId: '22', propertyId: '3', vpa: 'sunita@okpay' },
];

/** What the bank shows: who has his rent, and whether it lists the payment; "gone": it knows no landlord any more. */
async function show(paid: string, isListed = false) {
  const has = (id: string) => paid.split(' ').includes(id);
  bank.answers.getDashBoardData1 = bankReply({
    properties: {},
    landlordTenants: (paid === 'gone' ? [] : landlords).map(one => ({
      ...one,
      type: 'LRD',
      lastPaidFlag: has(one.landlordTenantId) ? 1 : 0,
    })),
    payments: isListed ? [{ paymentId: '77', paymentStauts: 'S' }] : [],
  });
  await dashboard.load();
}

const paymentTo = (...party: string[]): MoneyRequest<object> => ({
  send: () => RentApi.makeKalvoTransfer({} as KalvoTransfer),
  done: quiet,
  reaches: { deed: 'payment', party, amount: 900, paymentId: '77' },
});

const done = expect.stringMatching(/^₹900 on .*: It has gone through/);
const unclear = expect.stringMatching(/^₹900 on .*: The payment may have gone through/);
const nothing = undefined;

// Who has his rent when the payment goes out, and later; "listed": the bank lists the payment by then.
test.each([
  // The customer has read that it was done.
  ['read', 'suresh@okpay', '', '', done],
  ['read', 'suresh@okpay', '', 'listed', done],
  ['read', 'suresh@okpay', '', '7', nothing],
  ['read', 'suresh@okpay', '', 'gone', done],
  ['read', '309', '7', '7 listed', done],
  ['read', '309', '7', '7 8', nothing],
  ['read', 'anita@okpay', '', '', done],
  ['read', 'anita@okpay', '', '22', nothing],
  ['read', 'suresh@okpay', '7 8', '7 8', nothing],
  ['read', 'meera@okpay', '', '', nothing],
  // No answer came.
  ['lost', 'suresh@okpay', '', '7 8', unclear],
  ['lost', 'suresh@okpay', '7 8', '7 8', unclear],
  ['lost', 'suresh@okpay', '', '7 listed', nothing],
  ['lost', 'meera@okpay', '', '', unclear],
  // It was done, but the customer had left.
  ['left', 'suresh@okpay', '', '7', unclear],
  ['left', 'suresh@okpay', '', '7 listed', nothing],
  ['left', 'suresh@okpay', '', 'listed', done],
  ['left', 'meera@okpay', '', 'listed', done],
])(
  '%s: paid to %s, who has his rent: "%s", then "%s"',
  async (how, to, before, after, question) => {
    await show(before);
    bank.answers.makeBrinvoTransfer = how === 'lost' ? 'busy' : bankReply();
    const ending = await endingOf(paymentTo(to));
    if (how !== 'left') ending?.show();
    await show(after, after.endsWith('listed'));

    alert.mockClear();
    bank.answers.makeBrinvoTransfer = bankReply();
    (await endingOf(paymentTo(to)))?.show();
    expect(alert.mock.lastCall?.[1]).toEqual(question);
  },
);

// The rents of both flats, and of the one with two landlords, are still due.
test.each([
  ['7', '8', nothing],
  ['7', 'suresh@okpay', done],
  ['309', '8', done],
  ['21', 'sunita@okpay', done],
])('who has paid to "%s" and pays to "%s" next', async (first, next, question) => {
  await show('');
  (await endingOf(paymentTo(first)))?.show();
  (await endingOf(paymentTo(next)))?.show();
  expect(alert.mock.lastCall?.[1]).toEqual(question);
});

// The customer had left, and by now the bank lists the payment.
test.each([
  ['meera@okpay', 'nothing more', nothing],
  ['suresh@okpay', 'the same while rent is due', done],
])('who reads in a question that %s was paid is asked %s', async (to, _, question) => {
  await show('');
  await endingOf(paymentTo(to));
  await show('', true);
  for (const told of [done, question]) {
    alert.mockClear();
    (await endingOf(paymentTo(to)))?.show();
    expect(alert.mock.lastCall?.[1]).toEqual(told);
    alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  }
});

// Home may show the rent as paid by then, or never have shown any.
test.each([
  ['suresh@okpay', ''],
  ['suresh@okpay', '7 8'],
  ['meera@okpay', ''],
])(
  'who hears that %s was paid while he is asked about it is asked anew: "%s"',
  async (to, paid) => {
    await show('');
    const { reaches } = paymentTo(to);
    const goOn = vi.fn();
    const noted = noteDoubt(reaches);
    questionBefore(reaches, goOn)?.show();
    expect(alert.mock.lastCall?.[1]).toEqual(unclear);
    noted.announce();
    noted.read();
    await show(paid);
    const payAgain = () => alert.mock.lastCall?.[2]?.[1]?.onPress?.();
    payAgain();
    expect(alert.mock.lastCall?.[1]).toEqual(done);
    expect(goOn).not.toHaveBeenCalled();
    payAgain();
    expect(goOn).toHaveBeenCalledOnce();
  },
);

test('who chose to pay again, and cancels once he reads that it was done, is asked anew', async () => {
  await show('');
  const { reaches } = paymentTo('suresh@okpay');
  const noted = noteDoubt(reaches);
  for (const [question, button] of [
    [unclear, 1],
    [done, 0],
    [done, 0],
  ] as const) {
    alert.mockClear();
    questionBefore(reaches, () => {})?.show();
    expect(alert.mock.lastCall?.[1]).toEqual(question);
    alert.mock.lastCall?.[2]?.[button]?.onPress?.();
    if (question === unclear) noted.announce();
  }
});

test('a second payment settles the doubt about the first when it is done, not when it is refused', async () => {
  const pay = async (answer: (typeof bank.answers)[string]) => {
    bank.answers.makeBrinvoTransfer = answer;
    alert.mockClear();
    (await endingOf(paymentTo('meera@okpay')))?.show();
    return alert.mock.lastCall;
  };
  const payAgain = async (answer: (typeof bank.answers)[string]) => {
    restartRentSession('asha');
    const question = await pay(answer);
    expect(question?.[1]).toEqual(unclear);
    question?.[2]?.find(({ text }) => text === 'Pay again')?.onPress?.();
    await pay(answer);
  };
  restartRentSession('asha');
  await pay('busy');
  await payAgain(bankReply({}, '120', 'Refused'));
  await payAgain(bankReply());
  restartRentSession('asha');
  expect(await pay(bankReply())).toBe(nothing);
});

const rent: Doubt = { deed: 'payment', party: ['meera@okpay'], amount: '30000.50' };
const deposit = { ...rent, amount: 90000 };

// Their answers got lost on the 5th. On the 6th he pays the rent again, and then he is asked about what is left.
test.each<[string, Doubt[], string?]>([
  ['the rent', [rent]],
  ['a deposit', [deposit], '₹90000 on 05 Mar: The payment may'],
  ['more', [deposit, rent, { ...rent, amount: 1250 }], '₹90000 on 05 Mar, ₹1250 on 05 Mar: The'],
  ['a deposit of the same amount', [rent, rent], '₹30000.50 on 05 Mar: The payment may'],
  ['a series', [{ ...rent, deed: 'series' }], '₹30000.50 on 05 Mar: The payments may'],
])('a payment settles one like it: unclear is %s', async (_, unclear, question) => {
  vi.useFakeTimers({ now: new Date('2025-03-05T23:59:00+05:30'), toFake: ['Date'] });
  for (const one of unclear) noteDoubt(one);
  vi.setSystemTime('2025-03-06T00:01:00+05:30');
  const pay = async () => {
    alert.mockClear();
    (await endingOf({ ...paymentTo(), reaches: { ...rent, amount: 30000.5 } }))?.show();
    return alert.mock.lastCall;
  };
  (await pay())?.[2]?.[1]?.onPress?.();
  await pay();
  rentSession.decided = [];
  expect((await pay())?.[1]?.slice(0, question?.length)).toBe(question);
  vi.useRealTimers();
});

test('a note of an earlier release still asks', async () => {
  rentSession.doubts.note({ deed: 'payment', party: ['meera@okpay'], due: [] });
  (await endingOf(paymentTo('meera@okpay')))?.show();
  expect(alert.mock.lastCall?.[1]).toMatch(/^An earlier one: The payment may have gone through/);
});
