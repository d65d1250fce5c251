import { expect, test } from 'vitest';
import { counterpartOf } from './counterpart';
import type { LandlordTenant } from './party';
import { readSchedule } from './payment';

const party = (name: string, landlordTenantId: string, propertyId: string) =>
  ({ name, landlordTenantId, propertyId }) as LandlordTenant;

const neha = party('Neha', '1', 'flat');
const imran = party('Imran', '2', 'flat');
const farhan = party('Farhan', '3', 'shop');

test.each<[string, LandlordTenant[], boolean, string | undefined]>([
  ['the landlord that it names', [neha, imran], true, 'Imran'],
  ['no other landlord', [neha], true, undefined],
  ['whom it names, also on another property', [party('Ravi', '2', 'shop')], true, 'Ravi'],
  ['the only tenant, who was added anew', [neha, farhan], false, 'Neha'],
  ['of several tenants the one that it names', [neha, imran, farhan], false, 'Imran'],
])('a schedule is with %s', (_, parties, isTenant, name) => {
  const schedule = readSchedule({ propertyId: 'flat', landlordTenantId: '2' });
  const known = { isTenant, landLords: parties, tenants: parties };
  expect(counterpartOf(schedule, known)?.name).toBe(name);
});
