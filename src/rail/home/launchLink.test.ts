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

beforeEach(restartRailData);

test('a link brings accounts when the host named no customer, or this one', () => {
  expect(processData(link('booking', accounts))).toBeUndefined();
  expect(RailData).toMatchObject({
    accounts: [account],
    accountsLoaded: true,
    userDtl: { userId: 'A', bayUserId: 'A', token: 't' },
  });
  processData(link('booking', { ...accounts, token: 'fresh', bayUserId: 'B' }));
  expect(RailData.userDtl).toMatchObject({ userId: 'A', bayUserId: 'B', token: 'fresh' });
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

test('only a result that can be read is shown', () => {
  expect(processData(link('success', { pnrNumber: '24' }))).toMatchObject({ pnrNumber: '24' });
  expect(processData(link('booking', { pnrNumber: '24' }))).toBeUndefined();
  expect(processData('harlune://rail/success/a/b/c/%%%')).toBeUndefined();
  expect(processData('harlune://open')).toBeUndefined();
});
