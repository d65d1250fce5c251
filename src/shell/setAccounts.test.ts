import { beforeEach, expect, test, vi } from 'vitest';
import { OlaUtil } from '../cab/core/session';
import { Underway } from '../common/underway';
import { RailData } from '../rail/core/session';
import { rentSession } from '../rent/core/session';
import { setAccounts } from './setAccounts';

const accounts = [{ accNo: '0123456789', accType: 'SBA' }];
const customer = { userId: 'U1', token: 'T1', userName: 'Asha Rao', mobileNo: '9800000001' };
const businessFacts = { corpID: 'C1', sessionKey: 'S1', tokenId: 'K1', aliasName: 'asha' };

beforeEach(() => {
  vi.spyOn(console, 'warn')
    .mockReset()
    .mockImplementation(() => {});
});

test('the customer and the accounts reach rail, cab and rent, from text as from a record', () => {
  const start = { ...customer, accounts, from: 'Harlune', customerSegment: 'PB', versionNo: '9.1' };
  for (const intentData of [start, JSON.stringify(start)]) {
    setAccounts({ intentData });
    expect(RailData).toMatchObject({ accounts, accountsLoaded: true });
    expect(RailData.userDtl).toMatchObject({ userId: 'U1', token: 'T1', segmentCode: 'PB' });
    expect(OlaUtil.userIntentData).toMatchObject({ accounts, versionNo: '9.1' });
    expect(rentSession.userIntentData.accounts).toEqual(accounts);
    expect(rentSession.user).toMatchObject({ custId: 'U1', fullName: 'Asha Rao', from: 'Harlune' });
    expect(rentSession.userIntentData.userDtl).toBe(OlaUtil.userIntentData?.userDtl);
    expect(rentSession.userIntentData.userDtl).toMatchObject({ mobile: '9800000001', pan: '' });
  }
});

test.each([
  { bayUserId: undefined, rail: 'U1', rent: undefined },
  { bayUserId: 'B1', rail: 'B1', rent: 'B1' },
])(
  'with the bay user id $bayUserId rail uses $rail and rent $rent',
  ({ bayUserId, rail, rent }) => {
    setAccounts({ intentData: { ...customer, accounts, bayUserId } });
    expect(RailData.userDtl.bayUserId).toBe(rail);
    expect(rentSession.user.custBayId).toBe(rent);
  },
);

test.each([
  { from: 'KALVO', accounts, told: 'C1' },
  { from: 'Harlune', accounts, told: '' },
  { from: 'KALVO', accounts: [], told: '' },
])('from $from with $accounts.length accounts rent knows the company "$told"', start => {
  setAccounts({ intentData: { ...customer, ...businessFacts, ...start } });
  expect(rentSession.user.corpID).toBe(start.told);
  expect(rentSession.user.from).toBe(start.accounts.length > 0 ? start.from : '');
});

test('a start without accounts still tells rail who the customer is', () => {
  setAccounts({ intentData: { ...customer, customerSegment: 'GPC' } });
  expect(RailData.userDtl).toMatchObject({ userId: 'U1', token: 'T1', segmentCode: 'GPC' });
  expect(RailData.accountsLoaded).toBe(false);
  expect(OlaUtil.userIntentData).toBeUndefined();
});

test.each([
  ['no data', undefined],
  ['an empty text', ''],
  ['a broken text', '{"token":"secret'],
  ['a text that is no record', '["secret"]'],
  ['null', 'null'],
])('%s leaves nothing of the customer before, and is not logged', (_, intentData) => {
  setAccounts({ intentData: { ...customer, accounts, from: 'KALVO', customerSegment: 'PB' } });
  setAccounts({ intentData });
  expect(RailData).not.toHaveProperty('accounts');
  expect(RailData.userDtl).toMatchObject({
    userId: '',
    bayUserId: '',
    token: '',
    segmentCode: 'DF',
  });
  expect(OlaUtil).toEqual({
    startedAt: expect.any(Number),
    bookings: new Underway(),
    unlisted: new Underway(),
    lastSave: expect.any(Promise),
  });
  expect(rentSession.user).toMatchObject({ custId: '', fullName: '', from: '' });
  expect(rentSession.userIntentData).toEqual({ accounts: [] });
  expect(console.warn).toHaveBeenCalledOnce();
  expect(JSON.stringify(vi.mocked(console.warn).mock.calls)).not.toContain('secret');
});

test('facts of a wrong kind are empty, and accounts without a number are none', () => {
  const odd = [null, 'x', { accNo: 5010, accType: 'SBA' }, { accNo: {}, accType: 'SBA' }];
  const intentData = { userId: 7, userName: {}, from: ['KALVO'], accounts: odd, versionNo: null };
  setAccounts({ intentData });
  expect(rentSession.user).toMatchObject({ custId: '7', fullName: '', from: '' });
  expect(rentSession.userIntentData.accounts).toEqual([{ accNo: '5010', accType: 'SBA' }]);

  setAccounts({ intentData: { accounts: 'none' } });
  expect(RailData.accountsLoaded).toBe(false);
});
