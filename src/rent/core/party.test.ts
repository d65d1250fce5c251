import { expect, test } from 'vitest';
import { getLandlords, getTenants, type LandlordTenant } from './party';

test('landlords and tenants part by type', () => {
  const parties = [{ landlordTenantId: '7', type: 'LRD', name: 'Ravi', vpa: 'ravi@upi' }];
  const all = parties as LandlordTenant[];
  expect(getLandlords(all).landlordsDD).toEqual([{ id: '7', name: 'ravi@upi', label: 'Ravi' }]);
  expect(getTenants(all)).toEqual({ tenants: [], tenantsDD: [] });
});
