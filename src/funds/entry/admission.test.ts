import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getUniqueUserData, profileState } from '../core/clients';
import type { ClientCodeRecord } from '../core/records';
import { Globals } from '../core/session';
import { eligibleAccounts, registrationOf } from './admission';

beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-03-10T09:00:00+05:30') }));
afterEach(() => void vi.useRealTimers());

const client = (more: Partial<ClientCodeRecord>) => ({
  MWIClientCode: 'MF1',
  ClientName: 'Asha Verma',
  Ombrevia: '1',
  Category: 'normal',
  ...more,
});

test('a client code is used, registered first, or refused', () => {
  const outcome = (more: Partial<ClientCodeRecord>, onBusinessHost = false) => {
    const registration = registrationOf(client(more), onBusinessHost);
    return typeof registration === 'string' ? registration : registration.event;
  };
  expect(outcome({})).toBe('registered');
  expect(outcome({ Category: undefined })).toBe('registered');
  expect(outcome({ Category: 'BULK REJECT' })).toBe('bulk_reject_customer');
  expect(outcome({ Category: '', Ombrevia: '0' })).toBe('blank_category');
  expect(outcome({ Ombrevia: '0' })).toBe('unregistered');
  expect(outcome({ Ombrevia: '0' }, true)).toBe('kalvoret_account_inactive');
});

test('of two records with one name the registered one counts', () => {
  const records = [
    client({ MWIClientCode: 'MF1', Ombrevia: '0' }),
    client({ MWIClientCode: 'MF2' }),
  ];
  expect(getUniqueUserData(records).map(record => record.MWIClientCode)).toEqual(['MF2']);
});

test('old accounts can be registered only by retail customers with KYC', () => {
  const account = { RedemptionAccountNo: '501', MOP: 'SING', AccountOpeningDate: '01-01-2001' };
  const count = (host: object, isKyc: boolean, mode?: string) =>
    eligibleAccounts(
      { ...account, ...host },
      { isKyc, transAllowed: true, errMsg: null, cvlXmlResponse: '<xml />' },
      mode,
    ).length;
  Globals.DelvoraFlag = 'wealth';
  expect(count({}, true)).toBe(0);
  expect(count({ AcctUnfreezeDate: '05-06-2015' }, true)).toBe(1);
  Globals.DelvoraFlag = 'retail';
  expect([count({}, true), count({}, false)]).toEqual([1, 0]);
  expect(count({ MOP: 'JOIN' }, true)).toBe(0);
  expect(count({ MOP: 'JOIN' }, true, 'SING')).toBe(1);
  const NriAccounts = [{ ...account, AccountNumber: '1', AccountOpeningDate: '01-01-2012' }];
  expect([count({ IsNRI: 1, NriAccounts }, true), count({ IsNRI: 1, NriAccounts }, false)]).toEqual(
    [1, 0],
  );
});

test('a risk profile holds for less than three years', () => {
  expect(profileState({ ProfileExpiryDate: '11-03-2023' })).toBe('valid');
  expect(profileState({ ProfileExpiryDate: '10-03-2023' })).toBe('expired');
  expect(profileState({ RiskprofileDate: '2023-03-10', ProfileDesc: 'Growth' })).toBe('expired');
  expect(profileState({ RiskprofileDate: '2026-01-01', ProfileDesc: 'NA' })).toBe('missing');
  expect(profileState(undefined)).toBe('missing');
});
