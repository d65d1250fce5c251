import { Alert } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { readPastBooking } from '../core/records';
import { RailData, restartRailData } from '../core/session';
import { closeBooked, debitState, makePayment, openDebits } from './debits';

const account = { accNo: '50100012345678', accType: 'SBA' };
const answered = (data: object) => ({ status: { code: '000' }, data });
const lost = undefined;
const paid = answered({ status: 'SUCCESS', statusCode: '000' });
const message = 'Insufficient balance';
const refused = answered({ status: '', statusCode: '116', message });

beforeEach(() => {
  restartRailData();
  RailData.isAuthenticated = true;
  RailData.tokenInfo.token = 'token';
  RailData.clientTransactionId = 'QRV1';
});

test.each([
  ['an answer that is lost', [lost], 'unknown'],
  ['two that are lost', [lost, lost], 'unknown'],
  ['a clear success', [paid], 'paid'],
  [
    'one with the status "0"',
    [answered({ status: '0', statusCode: '000', message: 'Debited' })],
    'paid',
  ],
  ['a clear refusal', [refused], undefined],
  ['one without a code', [answered({ status: false, message })], undefined],
  [
    'one with the code of a success',
    [answered({ status: '', statusCode: '000', message })],
    undefined,
  ],
  [
    'one whose flag is text',
    [answered({ status: 'false', statusCode: '000', message })],
    undefined,
  ],
  ['a refusal of the operator', [answered({ errorMessage: 'Not now' })], undefined],
  ['a token that has run out', [{ status: { code: '401' } }], undefined],
  ['a gateway that takes no such token', [{ status: 401, error: 'Unauthorized' }], undefined],
  ['a broken server', [answered({ status: false, statusCode: '504', message })], 'unknown'],
  [
    'one that names another fault',
    [answered({ statusCode: '504', errorMessage: 'Not now' })],
    'unknown',
  ],
  [
    'a fault beside a debit that is done',
    [answered({ status: true, statusCode: '000', errorMessage: 'Not now' })],
    'unknown',
  ],
  ['a refusal after a lost answer', [lost, refused], 'unknown'],
  ['a success that names no status', [answered({ statusCode: '000' })], 'unknown'],
  ['an answer that says nothing', [answered({})], 'unknown'],
  ['trouble at the bank', [{ status: { code: '204' } }], 'unknown'],
])('after %s the money counts as that', async (_, answers, state) => {
  for (const answer of answers) {
    vi.stubGlobal('fetch', async () => {
      if (!answer) throw new TypeError('Network request failed');
      return Response.json(answer, { status: answer.status === 401 ? 401 : 200 });
    });
    await makePayment(account);
  }
  expect(debitState()).toBe(state);
  expect(openDebits()).toHaveLength(state ? 1 : 0);
});

test('the next start tells of a ticket of which the customer has not read yet', () => {
  const alert = vi.spyOn(Alert, 'alert').mockReturnValue();
  const { debits, searchForm } = RailData;
  debits.note({ transactionId: 'QRV1', booking: { searchForm } });
  closeBooked([readPastBooking({ clientTxnId: 'QRV1', pnrNo: '2412926004' })]);
  expect(openDebits()).toEqual([]);
  expect(debits.all()).toHaveLength(1);
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(debits.all()).toEqual([]);
});
