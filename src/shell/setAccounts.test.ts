import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { Alert, AppState } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { cabRecalled, OlaUtil, restartOlaUtil } from '../cab/core/session';
import { phoneAlert } from '../common/phoneAlert';
import { leaveNotes, openTestPhone } from '../common/testPhone';
import { Underway } from '../common/underway';
import { WebPage } from '../common/WebPage';
import { RailData, railRecalled, restartRailData } from '../rail/core/session';
import { restartSessionExpiry, startSessionTimer } from '../rent/core/keeper';
import { rentRecalled, rentSession, restartRentSession } from '../rent/core/session';
import { setAccounts } from './setAccounts';

const accounts = [{ accNo: '0123456789', accType: 'SBA' }];
const customer = { userId: 'U1', token: 'T1', userName: 'Asha Rao', mobileNo: '9800000001' };
const businessFacts = { corpID: 'C1', sessionKey: 'S1', tokenId: 'K1', aliasName: 'asha' };

const shown = vi.hoisted(() => ({ profile: '' }));
vi.mock('react-native-webview', () => ({
  WebView({ profile }: { profile: string }) {
    shown.profile = profile;
    return null;
  },
}));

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

test('who goes on from rent to trains is not timed out there as if he still were with his rent', () => {
  vi.useFakeTimers();
  const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
  startSessionTimer();
  restartSessionExpiry();
  setAccounts({ intentData: { ...customer, accounts, targetType: 'RAIL' } });
  vi.advanceTimersByTime(360_000);
  vi.useRealTimers();
  expect(alert).not.toHaveBeenCalled();
});

test('an alert that has waited for the former customer isn’t shown to the next one', async () => {
  const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
  const state = vi.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  const listening = vi.spyOn(AppState, 'addEventListener');
  phoneAlert('Success', 'Payment Processed successfully.');
  setAccounts({ intentData: { ...customer, userId: 'U2' } });
  state.mockReturnValue('active');
  for (const [, listener] of listening.mock.calls) listener('active');
  await Promise.resolve();
  expect(alert).not.toHaveBeenCalled();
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

test('the same user id in another company is another customer', () => {
  const start = { ...customer, ...businessFacts, accounts, from: 'KALVO' };
  setAccounts({ intentData: start });
  OlaUtil.bookings.note(1);
  setAccounts({ intentData: start });
  expect(OlaUtil.bookings.all()).toEqual([1]);
  setAccounts({ intentData: { ...start, corpID: 'C2' } });
  expect(OlaUtil.bookings.all()).toEqual([]);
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
    bookings: expect.any(Underway),
    unlisted: expect.any(Underway),
    places: [],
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

const doubt = { deed: 'payment', party: ['309'], due: [] };
const told = { ...doubt, amount: 500, day: '2025-03-05' };
const update = { paymentId: '7', paymentRefNo: '', paymentRemarks: '', fromAccNo: '5', amount: 9 };
const ride = { bookingId: 'B', rideId: 'R', cabType: 'mini' };

test.each([
  ['rent 2', 'doubts', [null, {}, { ...doubt, deed: 'gift' }, { deed: 'payment' }, doubt], [doubt]],
  ['rent 2', 'doubts', [{ ...doubt, amount: { of: 500 }, day: 20250305 }, told], [doubt, told]],
  ['rent 2', 'mayHaveAdded', ['x', { names: [] }, ['house']], [['house']]],
  ['rent 2', 'unrecorded', [{ paymentId: '7' }, update], [update]],
  ['cab 1', 'bookings', [{}, null, 17], [17]],
  ['cab 1', 'unlisted', ['R', { bookingId: 'B' }, ride], [ride]],
])(
  "of what the phone has kept for %s as %s, what can't be asked about is dropped by itself",
  async (name, fact, left, known) => {
    openTestPhone();
    await leaveNotes(name, fact, left);
    for (const restart of [restartRentSession, restartRailData, restartOlaUtil]) {
      restart();
      restart('asha');
    }
    await Promise.all([rentRecalled(), railRecalled(), cabRecalled()]);
    const facts = { ...rentSession, ...RailData, ...OlaUtil } as unknown as Record<
      string,
      Underway<unknown>
    >;
    expect(facts[fact]?.all()).toEqual(known);
  },
);

test('a paid ticket can be had with the number of its booking alone', async () => {
  openTestPhone();
  await leaveNotes('rail 1', 'debits', [{ booking: {} }, { transactionId: 'T1' }]);
  restartRailData();
  restartRailData('asha');
  await railRecalled();
  expect(RailData.debits.all()).toMatchObject([
    { transactionId: 'T1', booking: { searchForm: {} } },
  ]);
});

test('what a web page keeps on an Android is there for its own customer only', () => {
  const [first, next, again] = ['U1', 'U2', 'U1'].map(userId => {
    setAccounts({ intentData: { ...customer, userId } });
    renderToStaticMarkup(createElement(WebPage, { address: 'https://rides.example/' }));
    return shown.profile;
  });
  expect(next).not.toBe(first);
  expect(again).toBe(first);
});
