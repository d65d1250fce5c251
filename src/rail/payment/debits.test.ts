import { beforeEach, expect, test, vi } from 'vitest';
import { RailData, restartRailData } from '../core/session';
import { debitState, makePayment, openDebits } from './debits';

const account = { accNo: '50100012345678', accType: 'SBA' };
const answered = (data: object) => ({ status: { code: '000' }, data });
const lost = undefined;
const paid = answered({ status: 'SUCCESS', statusCode: '000' });
const refused = answered({ status: '', statusCode: '116', message: 'Insufficient balance' });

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
  ['a clear refusal', [refused], undefined],
  ['a refusal after a lost answer', [lost, refused], 'unknown'],
  ['a success that names no status', [answered({ statusCode: '000' })], 'unknown'],
  ['an answer that says nothing', [answered({})], 'unknown'],
  ['trouble at the bank', [{ status: { code: '204' } }], 'unknown'],
])('after %s the money counts as that', async (_, answers, state) => {
  for (const answer of answers) {
    vi.stubGlobal('fetch', async () => {
      if (!answer) throw new TypeError('Network request failed');
      return Response.json(answer);
    });
    await makePayment(account);
  }
  expect(debitState()).toBe(state);
  expect(openDebits()).toHaveLength(state ? 1 : 0);
});
