import { expect, test } from 'vitest';
import { readParty } from '../core/party';
import { readProperty } from '../core/property';
import { listedRents } from './tenantList';

const property = (name: string, dueDt: string) => readProperty({ propertyId: name, name, dueDt });
const landlord = (propertyId: string, lastPaidFlag: unknown) =>
  readParty({ type: 'LRD', propertyId, lastPaidFlag });

const properties = [
  property('Attic', '2024-03-05'),
  property('Villa', '2024-01-05'),
  property('Barn', '2024-01-05'),
  property('Loft', '2024-02-05'),
];
const landlords = [landlord('Villa', 0), landlord('Barn', null), landlord('Loft', true)];

test('properties with a landlord come first, then the latest due date, then the name', () => {
  const rents = listedRents(properties, landlords);
  expect(rents.map(({ property: { name }, action }) => `${name}, ${action}`)).toEqual([
    'Loft, Set Reminder',
    'Barn, Pay Now',
    'Villa, Pay Now',
    'Attic, Add Landlord',
  ]);
});
