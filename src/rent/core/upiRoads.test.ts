import { Alert } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { bankReply, stubBank } from './bankStub';
import { type AnyRequest, endingOf } from './chain';
import { dashboard } from './dashboard';
import { go } from './endings';
import { rentContainer } from './navigation';
import { newPayment } from './payment';
import { rentSession, restartRentSession } from './session';
import { newUpiPayment, upiCollection } from './upiRoads';

// Who answers an alert here taps once.
vi.mock('../../common/TapShield');

const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
vi.spyOn(rentContainer, 'dispatch').mockImplementation(() => came.push('home'));
let bank: ReturnType<typeof stubBank>;
let came: string[];

const navigation = {
  open: (name: string, params?: object) => came.push(`${name} ${JSON.stringify(params)}`),
  back: () => came.push('back'),
} as never;

function onHost(from: string) {
  rentSession.user.from = from;
}

beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  alert.mockClear();
  restartRentSession();
  onHost('Harlune');
  rentSession.user.authorization = 'auth-1';
  bank = stubBank();
  came = [];
  bank.answers = {
    addPayment: bankReply({ paymentId: '77' }),
    qorviVpaList: bankReply({ vpasList: ['asha@qorvi|SBA|PRIMARY'] }),
    listVirtualAddresses: bankReply({ va: ['asha@qorvi'] }),
    listcustomeraccounts: bankReply({
      listCustomerDetails: [{ account: '501' }, { account: '502' }],
    }),
    qorviPayRequest: bankReply({ refID: 'R1' }),
    upiPayment: bankReply({ refID: 'R1' }),
  };
});

/** What the customer meets, an alert with the press of its button. */
async function meets(request: AnyRequest) {
  (await endingOf(request))?.show();
  const [title, text, buttons] = alert.mock.lastCall ?? [];
  buttons?.[0]?.onPress?.();
  return title ? [`${title}: ${text}`, ...came] : came;
}

const transfer = {
  own: 'asha@qorvi|SBA|PRIMARY',
  other: 'suresh@okpay',
  amount: 30_000,
  note: 'Rent, March',
};
const record = {
  amount: 30_000,
  payeeName: 'Suresh',
  payerName: 'Asha',
  paymentMode: 'UPI',
  remarks: 'Deposit, shop no. 4',
};

const pay = (changes = {}) =>
  newUpiPayment(newPayment(record), transfer, {
    navigation,
    ends: {
      result: paymentId => go(() => came.push(`result ${paymentId}`)),
    },
    ...changes,
  });

test('a payment by UPI is recorded, made, and reported', async () => {
  expect(await meets(pay())).toEqual(['result 77']);
  expect(bank.sent).toEqual([
    'addPayment',
    'qorviVpaList',
    'qorviValidateVPA',
    'qorviPayRequest',
    'updatePayment',
    'getDashBoardData1',
  ]);
  expect(bank.bodies[3]).toMatchObject({
    payerVirtualAddr: 'asha@qorvi',
    payeeVirtualAddr: 'suresh@okpay',
    operationId: 'QOVRENTUPIPAYREQ',
  });
  expect(bank.bodies[4]).toMatchObject({ paymentId: '77', paymentRefNo: 'R1', payMode: 'UPI' });
});

test('the business host pays from the account behind the address', async () => {
  onHost('KALVO');
  expect(await meets(pay())).toEqual(['result 77']);
  const { note } = transfer;
  expect(bank.bodies[4]).toMatchObject({ accNum: '501', appName: 'RENTAL', aliasName: '', note });
  expect(bank.bodies[5]).toMatchObject({ paymentRemarks: record.remarks });
  expect(bank.bodies[5]).not.toHaveProperty('payMode');
});

const later = 'Something went wrong. Please try after sometime.';
const moved = 'The payment may have gone through. Please check your account before you pay again.';
const refused = bankReply({ message: 'No money' }, '120', 'Refused');
const broken = bankReply({}, '500', 'No room');

test.each([
  ['addPayment', refused, [`Failure: ${later}`, 'back']],
  ['addPayment', bankReply(), [`Failure: ${later}`, 'back']],
  ['addPayment', broken, [`Failure: No room\n\n${later}`, 'back']],
  ['qorviVpaList', bankReply(), [expect.stringMatching('^Failure: Seems you dont have')]],
  ['qorviVpaList', bankReply({}, '147'), [expect.stringMatching('^Failure: Seems you dont')]],
  ['qorviVpaList', 'busy', ['Error {"text":"Something went wrong"}']],
  ['qorviValidateVPA', refused, ['Failure: Refused']],
  ['qorviPayRequest', refused, ['Failure: No money', 'back']],
  ['qorviPayRequest', 'busy', [`Your last payment: ${moved}`, 'home']],
  ['updatePayment', refused, [expect.stringMatching('^Success: Payment Processed'), 'home']],
  ['updatePayment', broken, [expect.stringMatching('^Success: Payment Processed'), 'home']],
  ['getDashBoardData1', 'busy', [expect.stringMatching('^Success: Payment'), 'home']],
])('when %s answers %j, the customer meets %j', async (operation, answer, words) => {
  bank.answers[operation] = answer;
  expect(await meets(pay())).toEqual(words);
  expect(bank.sent.filter(sent => sent === 'qorviPayRequest').length).toBeLessThan(2);
});

/** The flat whose landlord is paid here, as the bank shows it. */
const flatOf = (lastPaidFlag: number, payments: object[] = []) =>
  bankReply({
    properties: { 1: { propertyId: '1', userRole: 'TNT' } },
    landlordTenants: [{ type: 'LRD', propertyId: '1', vpa: transfer.other, lastPaidFlag }],
    payments,
  });
const read = expect.stringMatching(/^Your last payment: ₹30000 on .*: It has gone through/);

test.each(['updatePayment', 'getDashBoardData1'])(
  'after a payment without answer to %s the next one asks first, until the bank shows it',
  async operation => {
    const answers = { ...bank.answers, getDashBoardData1: flatOf(0) };
    bank.answers = answers;
    await dashboard.load();
    bank.answers = { ...answers, [operation]: refused };
    await meets(pay());
    bank.sent = [];
    came = [];
    expect(await meets(pay())).toEqual([read]);
    expect(bank.sent).toEqual([]);

    const payments = [{ paymentId: '77', paymentStauts: 'S' }];
    bank.answers = { ...answers, getDashBoardData1: flatOf(1, payments) };
    await dashboard.load();
    expect(rentSession.unrecorded.all()).toEqual([]);
    alert.mockClear();
    expect(await meets(pay())).toEqual(['result 77']);
  },
);

test('a dashboard that is older than the record of a payment ends no question about it', async () => {
  bank.answers.getDashBoardData1 = flatOf(0);
  await dashboard.load();
  vi.useFakeTimers();
  const after = (seconds: number) =>
    new Promise(resolve => setTimeout(() => resolve(flatOf(0)), seconds * 1000));
  Object.assign(bank.answers, { updatePayment: after(25), getDashBoardData1: after(26) });
  const paying = meets(pay());
  await vi.advanceTimersByTimeAsync(30_000);
  await paying;
  vi.useRealTimers();
  expect(await meets(pay())).toContainEqual(read);
});

test.each([
  [refused, 'Failure: "Refused"'],
  [bankReply({ listCustomerDetails: [] }, '200', 'Success'), `Failure: ${later}`],
])('no account behind the own address pays nothing: %j', async (answer, words) => {
  onHost('KALVO');
  bank.answers.listcustomeraccounts = answer;
  const told = await meets(pay({ quotesReasons: true }));
  expect(told).toEqual([words, 'back']);
});

test.each([
  [
    'Harlune',
    'qorviCollectRequest',
    { payeeVirtualAddr: 'asha@qorvi', paymentRemarks: transfer.note },
  ],
  ['KALVO', 'collectrequest', { payeeVPA: transfer.own, accNum: '501', note: transfer.note }],
])('the %s host asks a tenant for money', async (from, operation, fields) => {
  onHost(from);
  const collect = upiCollection(transfer, { navigation, sent: () => go(() => came.push('sent')) });
  expect(await meets(collect)).toEqual(['sent']);
  expect(bank.sent.at(-1)).toBe(operation);
  expect(bank.bodies.at(-1)).toMatchObject(fields);

  bank.answers[operation] = 'busy';
  came = [];
  const [words] = await meets(collect);
  expect(words).toMatch(/^Your last request: The request may have been sent\. Please check /);
});
