import { expect, test } from 'vitest';
import { dateValidator } from './dates';
import { partyEmail, plainEmail } from './emailPatterns';
import { getLandlords, getTenants, type LandlordTenant } from './party';
import {
  getProperties,
  getPropertiesByRole,
  getPropertiesByTagging,
  type RentProperty,
  rentDue,
} from './property';
import { rentSession } from './session';
import { scoreBand, scoreBands } from './widgets/creditScore';
import { chosenText, listWidth, rowText } from './widgets/dropdownRules';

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

test('landlords and tenants part by type', () => {
  const parties = [{ landlordTenantId: '7', type: 'LRD', name: 'Ravi', vpa: 'ravi@upi' }];
  const all = parties as LandlordTenant[];
  expect(getLandlords(all).landlordsDD).toEqual([{ id: '7', name: 'ravi@upi', label: 'Ravi' }]);
  expect(getTenants(all)).toEqual({ tenants: [], tenantsDD: [] });
});

test.each([
  [10000.1, 0.2, 10000.3],
  ['28500', '1500.50', 30000.5],
  [28500, undefined, 28500],
])('a rent of %s with a charge of %s makes %s', (rentAmount, amount, due) => {
  expect(rentDue({ rentAmount, propertyCharge: [{ amount }] })).toBe(due);
});

test.each([
  ['', ''],
  ['2020-06-30', '30 Jun 2020'],
  ['2020-06-30T20:00:00.000Z', '01 Jul 2020'],
  ['soon', ''],
])('the date "%s" reads "%s"', (date, text) => {
  expect(dateValidator(date, 'DD MMM YYYY')).toBe(text);
});

test('an unfinished e-mail address of any length is judged at once', () => {
  const started = performance.now();
  for (const pattern of [plainEmail, partyEmail]) {
    expect(pattern.test('a.very.long.name_of-somebody@example.com'.replace('_', '.'))).toBe(true);
    expect(pattern.test('a'.repeat(5000))).toBe(false);
    expect(pattern.test(`${'a'.repeat(5000)}@${'b'.repeat(5000)}`)).toBe(false);
  }
  expect(performance.now() - started).toBeLessThan(500);
});

test.each([
  [851, 'Excellent'],
  [850, 'Good'],
  ['701', 'Fair'],
  ['', 'Bad'],
  ['unknown', undefined],
  [undefined, undefined],
])('a credit score of %s is called %s', (score, word) => {
  const band = scoreBand(score);
  expect(band === undefined ? undefined : scoreBands[band]?.word).toBe(word);
});

test('lists of accounts show type and number, and take the width of their screen', () => {
  const account = { name: '50100012345678', label: 'Savings', accType: 'SBA' };
  expect(rowText(account, 'RentCollect')).toBe('SBA | 50100012345678');
  expect(chosenText(account, 'Enroll')).toBe('50100012345678');
  expect(rowText(account, 'Locker')).toBe('Savings');
  expect(listWidth({ screen: 'RentVpa', isfullwidthAvailable: true }, 390)).toBe(310);
  expect(listWidth({ screen: 'RentVpa' }, 390)).toBe(165);
});
