import { expect, test } from 'vitest';
import {
  getProperties,
  getPropertiesByRole,
  getPropertiesByTagging,
  type RentProperty,
  rentDue,
} from './property';
import { rentSession } from './session';

const flat = { propertyId: '1', name: 'Flat', userRole: 'TNT' } as RentProperty;
const shop = { propertyId: '2', name: 'Shop', userRole: 'LRD' } as RentProperty;
const collection = { 1: flat, 2: shop };

test('properties of both sides are told apart by role, also out of the map of the dashboard', () => {
  expect(getPropertiesByRole(collection, true)).toEqual([flat]);
  expect(getPropertiesByRole([flat, shop], false)).toEqual([shop]);
  expect(getProperties(undefined)).toEqual({ properties: [], propertiesDD: [] });
  expect(getProperties(collection).propertiesDD[1]).toEqual({ id: '2', name: '2', label: 'Shop' });
});

test.each([
  ['TNT', false, [shop]],
  ['LNT', true, [flat, shop]],
])('with the role %s and the tenant side %s shown, the right properties remain', (...all) => {
  const [tagging, isTenant, expected] = all;
  rentSession.user.tagging = tagging;
  expect(getPropertiesByTagging(collection, isTenant)).toEqual(expected);
});

test.each([
  [10000.1, 8.7, 10008.8],
  ['28500', '1500.50', 30000.5],
  [28500, undefined, 28500],
])('a rent of %s with a charge of %s makes %s', (rentAmount, amount, due) => {
  expect(rentDue({ rentAmount, propertyCharge: [{ amount }] })).toBe(due);
});
