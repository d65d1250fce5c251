import { expect, test } from 'vitest';
import { readProperty } from '../../core/property';
import {
  classicPropertyFault,
  newPropertyMode,
  type PropertyInput,
  propertyInput,
  storedPropertyMode,
  updatedProperty,
} from './propertyForm';

const flat = {
  propertyId: '1001',
  name: 'ABC Heights',
  type: 'r',
  address: '12/4, MG-Road #3',
  pin: '560001',
  aggrementStartDt: '2024-01-01',
  aggrementEndDt: '2024-04-01',
  rentAmount: 10000,
  dueDt: '2024-01-05',
  payFrequency: 'MN',
};
const place = { city: 'Bengaluru', state: 'Karnataka', isRefused: false };
const form = propertyInput(readProperty(flat));

const tooShort = 'Minimum difference between agreement start date and end date should be 3 months';

test.each<[string | undefined, Partial<PropertyInput>, Partial<typeof place>?]>([
  [undefined, {}],
  ['Please enter valid property name.', { name: 'AB', rentAmount: '' }],
  ['Please select property type.', { type: '' }],
  ['Please fill address.', { address: '12; MG Road' }],
  ['Please enter valid pincode.', {}, { city: '', state: '', isRefused: true }],
  ['Please enter valid pincode.', { pin: '56000' }],
  ['Please enter state.', {}, { city: '', state: '' }],
  ['Please fill city.', {}, { city: '' }],
  ['Please select agreement start date', { aggrementStartDt: '' }],
  ['Please select agreement end date', { aggrementEndDt: '' }],
  [
    'Agreement end date should be greater than agreement start date.',
    { aggrementEndDt: '2024-01-01' },
  ],
  [tooShort, { aggrementEndDt: '2024-03-31' }],
  ['Please enter valid rent amount.', { rentAmount: '0100' }],
  ['Please enter valid rent amount.', { rentAmount: '1.2.3' }],
  ['Please select due date', { dueDt: '' }],
  ['Please select payment frequency type.', { payFrequency: '' }],
])('a new property is answered with "%s": %o %o', (text, changes, changedPlace) => {
  const fault = classicPropertyFault(
    { ...form, ...changes },
    { ...place, ...changedPlace },
    newPropertyMode,
  );
  expect(fault).toBe(text);
});

test('a stored property may have a short agreement, but needs a type that the form knows', () => {
  const fault = (record: object) =>
    classicPropertyFault(
      propertyInput(readProperty({ ...flat, ...record })),
      place,
      storedPropertyMode,
    );
  expect(fault({ aggrementEndDt: '2024-02-01' })).toBeUndefined();
  expect(fault({ type: 'R' })).toBe('Please select property type.');
  expect(fault({ name: 'AB' })).toBe('Property Name mismatch with pattern.');
});

test('what another form has stored is right until it is changed', () => {
  const record = readProperty({
    ...flat,
    address: 'House 12, 4th Cross, Residency Road, Near the Old Town Hall',
    rentAmount: 33_500.5,
    aggrementEndDt: '2023-12-31',
  });
  const opened = propertyInput(record);
  const nowhere = { city: '', state: '' };
  const fault = (changes: object) =>
    classicPropertyFault({ ...opened, ...changes }, nowhere, storedPropertyMode, opened);
  expect(fault({ payFrequency: 'QT' })).toBeUndefined();
  expect(fault({ rentAmount: '33500.6' })).toBe('Please enter valid rent amount.');
  expect(fault({ pin: '411004' })).toBe('Please select state.');
  expect(fault({ address: '' })).toBe('Please fill address.');
});

test('charges need an amount and the frequency that they ask for, and go back as they are', () => {
  const propertyCharge = [
    { propertyChargeId: 'a', name: 'Parking', amount: 500, dueDt: '2024-01-07', displayOrder: 1 },
    { propertyChargeId: 'b', name: 'Club', amount: 90, isDueDateReq: 'Y', isFrequenceReq: 'Y' },
    { name: 'ABC Heights', amount: 0 },
  ];
  const stored = readProperty({ ...flat, propertyCharge });
  const input = propertyInput(stored);
  const fault = (index: number, changes: object) =>
    classicPropertyFault(
      {
        ...input,
        charges: input.charges.map((one, at) => (at === index ? { ...one, ...changes } : one)),
      },
      place,
      storedPropertyMode,
    );
  expect(fault(1, {})).toBe('Please select payment Frequency type for Club.');
  const yearly = { payFrequency: 'YR', dueDt: '2024-02-01' };
  expect(fault(1, yearly)).toBeUndefined();
  for (const amount of ['', '0', '1.2.3', '12a', '309811227']) {
    expect(fault(1, { ...yearly, amount })).toBe('Please enter valid amount for Club.');
  }

  const charges = input.charges.map((one, at) => (at === 1 ? { ...one, ...yearly } : one));
  const { additionalCharges } = updatedProperty({ ...input, charges }, place, stored, true);
  expect(additionalCharges).toMatchObject([
    { propertyChargeId: 'a', name: 'Parking', amount: '500', dueDt: '2024-01-07' },
    { propertyChargeId: 'b', name: 'Club', amount: '90', isDueDateReq: 'Y', ...yearly },
    { name: 'ABC Heights', amount: '0' },
  ]);

  // The second one has its own.
  const others = { dueDt: '2024-01-09', payFrequency: 'HY' };
  expect(
    updatedProperty({ ...input, charges, ...others }, place, stored, true).additionalCharges,
  ).toMatchObject([others, yearly, others]);
});
