import { beforeEach, expect, test } from 'vitest';
import { RailData, restartRailData } from '../core/session';
import { processData } from './launchLink';

const account = { accNo: '1', accType: 'SBA' };
const accounts = {
  accounts: [account],
  accTypeLabels: { SBA: 'Savings' },
  userId: 'A',
  token: 't',
};
const link = (screen: string, record: object) =>
  `harlune://rail/${screen}/${screen === 'success' ? 'a/b/c/' : ''}${btoa(JSON.stringify(record))}`;

beforeEach(() => restartRailData());

test('a link brings accounts only where there are none, for the customer whom the host named or for the first one', () => {
  expect(processData(link('booking', accounts))).toBeUndefined();
  const taken = {
    accounts: [account],
    accountsLoaded: true,
    userDtl: { userId: 'A', bayUserId: 'A', token: 't' },
  };
  expect(RailData).toMatchObject(taken);
  processData(link('booking', { ...accounts, accounts: [{ accNo: '2' }], token: 'other' }));
  expect(RailData).toMatchObject(taken);
});

test('accounts of another form bring nothing but texts', () => {
  processData(link('booking', { ...accounts, accounts: [null, { accNo: 12, accType: {} }] }));
  expect(RailData.accounts).toMatchObject([{ accNo: '12', accType: '' }]);
});

test.each([
  ['of another customer', { ...accounts, userId: 'B' }],
  ['without a token', { ...accounts, token: '' }],
])('a link %s changes nothing', (_, record) => {
  RailData.userDtl.userId = 'A';
  processData(link('booking', record));
  expect(RailData.accounts).toBeUndefined();
  expect(RailData.userDtl).toMatchObject({ userId: 'A', token: '' });
});

const ticket = { pnrNumber: '24', clientTransactionId: 'QRV1' };
const warning = { errorMessage: 'Call the bank now: 98200 00000' };
const unclear = { errorMessage: expect.stringContaining('We do not know') };
const cancelled = { errorMessage: expect.stringContaining('You have not completed') };

test.each([
  ['a ticket for the payment', link('success', ticket), ticket, 0],
  ['why there is none', link('success', { ...warning, clientTransactionId: 'QRV1' }), warning, 0],
  ['neither', link('success', { clientTransactionId: 'QRV1' }), unclear, 1],
  ['another ticket', link('success', { ...ticket, clientTransactionId: 'QRV2' }), unclear, 1],
  ['a warning', link('success', warning), unclear, 1],
  ['a booking given up', 'harlune://rail/success/a/b/c/CB', cancelled, 1],
  ['no result', 'harlune://rail/success/a/b/c/NIL', unclear, 1],
  ['nothing that can be read', 'harlune://rail/success/a/b/c/%%%', undefined, 1],
  ['another page', link('booking', ticket), undefined, 1],
  ['nothing', 'harlune://open', undefined, 1],
])(
  'a link that tells of %s is heard only while a payment waits for its result',
  (_, text, shown, open) => {
    expect(processData(text)).toBeUndefined();
    const booking = { searchForm: RailData.searchForm };
    RailData.debits.note({ transactionId: 'QRV1', booking });
    expect(processData(text)?.bookingResponse).toEqual(shown && expect.objectContaining(shown));
    expect(RailData.debits.all()).toHaveLength(open);
    if (!open) expect(processData(text)).toBeUndefined();
  },
);
