import { expect, test } from 'vitest';
import { getLandlords, getTenants, otherHolder, readParty } from './party';

test('landlords and tenants part by type', () => {
  const all = [readParty({ landlordTenantId: '7', type: 'LRD', name: 'Ravi', vpa: 'ravi@upi' })];
  expect(getLandlords(all).landlordsDD).toEqual([{ id: '7', name: 'ravi@upi', label: 'Ravi' }]);
  expect(getTenants(all)).toEqual({ tenants: [], tenantsDD: [] });
});

test('the account of a landlord gets no texts that the bank has left out', () => {
  const account = { accBank: 'OTHERS', accNo: 5030, accType: null, branch: 7 };
  expect(readParty({ account }).account).toEqual({ accBank: 'OTHERS', accNo: '5030', branch: 7 });
});

test.each([
  ['Suresh Kulkarni', 'Suresh Kulkarni'],
  ['ravi kumar ', undefined],
  ['', undefined],
  [undefined, undefined],
])('beside a landlord named Ravi Kumar, an account of %j names %j', (accName, named) => {
  expect(otherHolder(readParty({ name: 'Ravi Kumar', account: { accName } }))).toBe(named);
});
