import { Alert } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { bankReply, stubBank } from '../core/bankStub';
import { endingOf, next } from '../core/chain';
import { go, quiet } from '../core/endings';
import { rentContainer } from '../core/navigation';
import { readParty } from '../core/party';
import { rentSession, restartRentSession } from '../core/session';
import { accountTransfer, type RecordedTransfer } from './accountTransfer';

const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
vi.spyOn(rentContainer, 'dispatch').mockImplementation(() => came.push('home'));
let bank: ReturnType<typeof stubBank>;
let came: string[];

beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  alert.mockClear();
  restartRentSession();
  rentSession.user.authorization = 'auth-1';
  bank = stubBank();
  came = [];
});

const retail = {
  accountNo: '309',
  payeeName: '',
  payeeId: 'P7',
  payeeListid: 'L7',
  consumerNo: '',
};
const business = { accNum: '309', accName: 'Suresh', payeeListId: 'L7', beneficiaryID: '' };

const passwordSent = async () => ({ ended: 'done', body: {} }) as const;

async function pay(payee: RecordedTransfer['payee'], changes: Partial<RecordedTransfer> = {}) {
  const account = { accBank: 'OTHERS', accNo: '309' };
  const landlord = readParty({ landlordTenantId: '7', mobileNo: '98', account });
  const payment = { paymentId: '77', amount: 30_000, remarks: 'Rent', fromAccount: '501' };
  const request = accountTransfer(
    { ...payment, paymentMode: 'NEFT', landlord, payee, ...changes },
    {
      askPassword: use =>
        next({ send: passwordSent, done: () => use('482913'), unanswered: quiet }),
      failure: () => go(() => came.push('Error.')),
      recordRemarks: '',
      ends: {
        result: () => go(() => came.push('result')),
      },
    },
  );
  (await endingOf(request))?.show();
  const [, text, buttons] = alert.mock.lastCall ?? [];
  buttons?.[0]?.onPress?.();
  return text ? [text, ...came] : came;
}

test('a transfer on either host completes the record of the payment', async () => {
  rentSession.user.from = 'Harlune';
  bank.answers.neftTransfer = bankReply({ refrenceNo: 'R1' });
  expect(await pay(retail)).toEqual(['result']);
  expect(bank.sent).toEqual(['neftTransfer', 'updatePayment', 'getDashBoardData1']);
  expect(bank.bodies[1]).toEqual({
    paymentId: '77',
    paymentRefNo: 'R1',
    paymentRemarks: '',
    paymentStatus: 'S',
    payMode: 'neft',
    amount: 30_000,
    fromAccNo: '501',
  });

  rentSession.user.from = 'KALVO';
  bank.answers.makeBrinvoTransfer = bankReply({ refID: 'R2' });
  await pay(business);
  expect(bank.bodies[3]).toMatchObject({ txnType: 'RTG', toAccount: 'L7', otpValue: '482913' });
  expect(bank.bodies[4]).toMatchObject({ paymentRefNo: 'R2', payMode: 'NEFT' });
});

test.each([
  [retail, bankReply({ message: '<MESSAGE>No</MESSAGE>' }, '120', 'Failure'), ['No', 'home']],
  [
    retail,
    bankReply({ message: 'No' }, '157', 'Insufficient balance'),
    ['Insufficient balance', 'home'],
  ],
  [retail, bankReply({}, '120', 'Failure'), ['Error.']],
  [retail, 'busy', [expect.stringMatching(/^The payment may have gone through/), 'home']],
  [business, bankReply({}, '110', 'Invalid OTP'), ['Invalid OTP']],
  [business, 'busy', [expect.stringMatching(/^The payment may have gone through/), 'home']],
])('a transfer to %j that is answered %j is told as what it is', async (payee, answer, words) => {
  rentSession.user.from = payee === retail ? 'Harlune' : 'KALVO';
  Object.assign(bank.answers, { neftTransfer: answer, makeBrinvoTransfer: answer });
  expect(await pay(payee)).toEqual(words);
  expect(bank.sent.filter(operation => operation !== 'getDashBoardData1')).toHaveLength(1);
});
