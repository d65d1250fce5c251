import { expect, test } from 'vitest';
import { readParty } from '../core/party';
import { type RentSide, readProperty } from '../core/property';
import { propertyDues, shortName } from './propertyDues';

/** "A" has no party, "B" two of whom one has paid, "C" one who has paid, "D" one whose flag is a text. */
function duesOn(isTenant: boolean) {
  const [side, partySide]: RentSide[] = isTenant ? ['TNT', 'LRD'] : ['LRD', 'TNT'];
  const properties = ['A', 'B', 'C', 'D'].map(propertyId =>
    readProperty({ propertyId, userRole: side }),
  );
  const parties = [
    ['C', 1],
    ['B', null],
    ['D', '0'],
    ['B', true],
  ].map(([propertyId, lastPaidFlag]) => readParty({ propertyId, lastPaidFlag, type: partySide }));
  const elsewhere = readProperty({ propertyId: 'E', userRole: partySide });
  return propertyDues({
    isTenant,
    properties: [elsewhere, ...properties],
    landLords: isTenant ? parties : [],
    tenants: isTenant ? [] : parties,
  }).map(({ property, rent, action }) => [property.propertyId, rent, action].join(', '));
}

test('properties with the most tenants come first, and rent is paid once all of them have', () => {
  expect(duesOn(false)).toEqual([
    'B, due, Collect Now',
    'C, paid, Set Reminder',
    'D, due, Collect Now',
    'A, nobody, Add Tenant',
  ]);
});

test('a tenant has paid his rent once any landlord of the property has it', () => {
  expect(duesOn(true)).toEqual([
    'B, paid, Set Reminder',
    'C, paid, Set Reminder',
    'D, due, Pay Now',
    'A, nobody, Add Landlord',
  ]);
});

test('a long name is shortened only while nobody can take the property for another', () => {
  const names = ['Ten Letter', 'Eleven Lett', 'Palm Grove 12', 'Palm Grove 14'];
  const all = names.map(name => readProperty({ propertyId: name, name }));
  const shown = all.map(property => shortName(property, all));
  expect(shown).toEqual(['Ten Letter', 'Eleven Let...', 'Palm Grove 12', 'Palm Grove 14']);
});
