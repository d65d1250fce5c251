import { expect, test } from 'vitest';
import { dayOf } from '../../common/kolkata';
import { readProperty } from './property';
import { changedProperty, type PropertyForm } from './propertyEntry';

const parking = {
  propertyChargeId: 'a',
  name: 'Parking',
  amount: 500,
  dueDt: '2024-02-07',
  isDueDateReq: 'Y',
  payFrequency: 'QT',
  isFrequenceReq: 'Y',
};
const club = { propertyChargeId: 'b', name: 'Club', amount: 90, dueDt: '2024-02-01' };
const upkeep = { propertyChargeId: 'c', name: 'House', amount: 70 };
const later = { dueDt: '2024-02-09' };
const place = { city: 'Pune', state: 'Maharashtra' };

test.each([
  ['a new rent', { rentAmount: '950' }, [parking, club], [{ ...parking, amount: '500' }, club]],
  ['a new charge', { maintenance: '600' }, [parking], [{ ...parking, amount: '600' }]],
  ['a new name', { name: 'Villa' }, [parking, upkeep], [{ ...parking, amount: '500' }, upkeep]],
  ['a new name', { name: 'Villa' }, [upkeep], [{ ...upkeep, amount: '500', name: 'Villa' }]],
  [
    'a new day',
    later,
    [parking, club],
    [
      { ...parking, amount: '500' },
      { ...club, ...later },
    ],
  ],
])("%s leaves of the charges what doesn't follow it: %o", (_, changes, before, after) => {
  const dueDt = '2024-02-01';
  const stored = readProperty({ propertyId: '7', name: 'House', dueDt, propertyCharge: before });
  const form = { name: 'House', rentAmount: '900', maintenance: '500', dueDt } as PropertyForm;
  const { additionalCharges } = changedProperty({ ...form, ...changes }, place, stored);
  expect(additionalCharges).toMatchObject(after);
});

test('a property without a frequency and a start is let by the month, from today', () => {
  const changed = changedProperty({} as PropertyForm, place, readProperty({ payFrequency: '' }));
  expect(changed).toMatchObject({ payFrequency: 'MN', aggrementStartDt: dayOf() });
});
