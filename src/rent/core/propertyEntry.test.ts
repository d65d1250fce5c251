import { expect, test } from 'vitest';
import { readProperty } from './property';
import { changedProperty, type PropertyForm } from './propertyEntry';

test("a change of the rent keeps the charges that the form doesn't show", () => {
  const propertyCharge = [
    { propertyChargeId: 'a', name: 'Maintenance', amount: 500 },
    { propertyChargeId: 'b', name: 'Club', amount: 90, dueDt: '2024-02-01', isDueDateReq: 'Y' },
    { propertyChargeId: 'c', name: 'Parking', amount: 70 },
  ];
  const stored = readProperty({ propertyId: '7', name: 'House', propertyCharge });
  const form = { name: 'House', rentAmount: '950', maintenance: '600' } as PropertyForm;
  expect(changedProperty(form, stored).additionalCharges).toMatchObject([
    { propertyChargeId: 'a', amount: '600' },
    { propertyChargeId: 'b', name: 'Club', amount: 90, dueDt: '2024-02-01', isDueDateReq: 'Y' },
    { propertyChargeId: 'c', name: 'Parking', amount: 70 },
  ]);
});
