import { expect, test } from 'vitest';
import { getLandlords, getTenants, type LandlordTenant, readParty } from './party';

test('landlords and tenants part by type', () => {
  const parties = [{ landlordTenantId: '7', type: 'LRD', name: 'Ravi', vpa: 'ravi@upi' }];
  const all = parties as LandlordTenant[];
  expect(getLandlords(all).landlordsDD).toEqual([{ id: '7', name: 'ravi@upi', label: 'Ravi' }]);
  expect(getTenants(all)).toEqual({ tenants: [], tenantsDD: [] });
});

test('the account of a landlord gets no texts that the bank has left out', () => {
  const account = { accBank: 'OTHERS', accNo: 5030, accType: null, branch: 7 };
  expect(readParty({ account }).account).toEqual({ accBank: 'OTHERS', accNo: '5030', branch: 7 });
});
