import { expect, test } from 'vitest';
import { openTestStore } from '../core/testBank';
import { moveTransactions } from './moveTransactions';

const move = {
  txnType: 'expense',
  transactions: [{ txnId: 'T2', amount: 40 }, { txnId: 'T1' }],
  targetCatName: 'Cash',
} as const;

test('a move names the transactions in their order, and the account if there is one', async () => {
  const { store, requests } = openTestStore({ moveTransaction: { statusCode: 200 } });
  const moves = () => requests.filter(({ path }) => path === 'moveTransaction');
  expect(await moveTransactions(store, { accountNumber: '42', ...move })).toEqual({
    ended: 'done',
  });
  await moveTransactions(store, move);
  const fields = { txnType: 'expense', txnIds: ['T2', 'T1'], targetCatName: 'Cash' };
  const customer = { userId: 'ASHA01', FedID: 'F1', ...fields };
  expect(moves().map(({ body }) => body)).toEqual([{ accountNumber: '42', ...customer }, customer]);
  // After each, the list and all figures are loaded again.
  await expect.poll(() => requests.length).toBe(8);
});

const message = { shortMessage: 'Not this one' };

test.each([
  ['refused with words', { statusCode: 200, errorCode: 'E1', message }, 'Not this one'],
  ['refused without', { statusCode: 200, errorCode: 'E1' }, /^Something went wrong/],
  ['not carried out, with words', { statusCode: 500, message }, 'Not this one'],
  ['not carried out', { statusCode: 500 }, undefined],
  ['turned away', new Response('', { status: 401 }), undefined],
])('a move that is %s says so, and nothing is loaded again', async (_, answer, text) => {
  const { store, requests } = openTestStore({ moveTransaction: answer });
  const outcome = await moveTransactions(store, move);
  expect(outcome).toEqual(
    text ? { ended: 'refused', text: expect.stringMatching(text) } : { ended: 'failed' },
  );
  expect(requests).toHaveLength(1);
});

test.each([
  ['lost on the way', new Response('', { status: 500 })],
  ['answered by a gateway', Response.json({ encryptedKey: 'key' }, { status: 504 })],
  ['answered with nothing', Response.json({ encryptedKey: 'key' })],
  ['answered without a code', { message }],
])('after a move that is %s nothing from before it stays', async (_, answer) => {
  const months = [{ month: 4, year: 2026 }];
  const { store, requests } = openTestStore({ moveTransaction: answer });
  store.AllTransactionList.saveLists({ income: [], expense: months, investment: [] });
  store.AccountWiseSummary.saveAccountWiseSummaryData([{ accountNumber: '42' }]);
  store.CategoryWiseGraphSummary.getAllData([{ accountNumber: '42' }]);
  expect(await moveTransactions(store, move)).toEqual({ ended: 'unknown' });
  expect(store.AllTransactionList.expense).toHaveLength(0);
  expect(store.CategoryWiseGraphSummary.data).toHaveLength(0);
  expect(store.AccountWiseSummary.isOld).toBe(true);
  // All three are loaded again.
  await expect.poll(() => requests.length).toBe(4);
});
