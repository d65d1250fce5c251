import { expect, test } from 'vitest';
import { type LandlordTenant, readParty } from './party';
import { markScoreRequested, refreshLandlordTenantLists } from './partyLists';
import { rentStore } from './store';

const ravi = readParty({ landlordTenantId: '7', type: 'LRD', name: 'Ravi', vpa: 'ravi@upi' });
const neha = readParty({ landlordTenantId: '8', type: 'TNT', name: 'Neha', vpa: 'neha@upi' });
const parties = [ravi, neha] as LandlordTenant[];

test('a list of both sides is kept whole, but only its own side can be picked', () => {
  refreshLandlordTenantLists(parties, 'TNT');
  const { tenants, tenantsAccsDropDown, landLords } = rentStore.read();
  expect([tenants, landLords]).toEqual([parties, []]);
  expect(tenantsAccsDropDown).toEqual([{ id: '8', name: 'neha@upi', label: 'Neha' }]);
});

test('who was asked for a credit score awaits it, nobody else', () => {
  refreshLandlordTenantLists(parties, 'TNT');
  markScoreRequested('8', 'TNT');
  markScoreRequested('9', 'TNT');
  const consents = rentStore.read().tenants.map(({ cbilAproveStatus }) => cbilAproveStatus);
  expect(consents).toEqual(['', 'P']);
});
