import { expect, test } from 'vitest';
import { readParty } from '../core/party';
import { readProperty } from '../core/property';
import { dueCount, listedProperties, rentStatus } from './tenantList';

const property = (name: string, dueDt: string) => readProperty({ propertyId: name, name, dueDt });
const landlord = (propertyId: string, lastPaidFlag: unknown) =>
  readParty({ type: 'LRD', propertyId, lastPaidFlag });

const properties = [
  property('Attic', '2024-03-05'),
  property('Villa', '2024-01-05'),
  property('Barn', '2024-01-05'),
  property('Loft', '2024-02-05'),
];
const landlords = [
  landlord('Villa', 0),
  landlord('Barn', '1'),
  landlord('Barn', null),
  landlord('Loft', true),
];

test('properties with a landlord come first, then the latest due date, then the name', () => {
  const names = listedProperties(properties, landlords).map(({ name }) => name);
  expect(names).toEqual(['Loft', 'Barn', 'Villa', 'Attic']);
});

test('one landlord who has his rent is enough for a card, but every open rent counts as due', () => {
  expect(properties.map(one => rentStatus(one, landlords).action)).toEqual([
    'Add Landlord',
    'Pay Now',
    'Set Reminder',
    'Set Reminder',
  ]);
  expect(dueCount(properties, landlords)).toBe(2);
});
