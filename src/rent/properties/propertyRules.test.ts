import { expect, test } from 'vitest';
import { sentDay } from '../core/dates';
import { readProperty } from '../core/property';
import type { PropertyForm } from '../core/propertyEntry';
import { earliestEnd, isSameProperty, propertyFault, propertyForm } from './propertyRules';

const form: PropertyForm = {
  name: 'ABC Heights',
  address: '12/4, MG-Road #3',
  pin: '560001',
  rentAmount: '10000',
  dueDt: '2024-01-05',
  aggrementEndDt: '2024-04-05',
};

const place = { city: 'Bengaluru', state: 'Karnataka' };

test.each<[string, Partial<PropertyForm>]>([
  ['Please enter valid property name.', { name: 'AB' }],
  ['Please fill address.', { address: '12; MG Road' }],
  ['Please enter valid pincode.', { pin: '5600011' }],
  ['Please fill rent amount.', { rentAmount: '0' }],
  ['Please fill rent amount.', { rentAmount: '0100' }],
  ['Please fill rent amount.', { rentAmount: '100.005' }],
  ['Please fill rent amount.', { rentAmount: '30981122774' }],
  ['Please fill maintenance amount.', { maintenance: '' }],
  ['Maintenance amount should be less than rent amount.', { maintenance: '10000.01' }],
  ['Please select due date', { dueDt: '' }],
  ['Please select agreement end date', { aggrementEndDt: '' }],
  [
    'Agreement end date should be greater than due date.',
    { aggrementEndDt: sentDay('2024-01-05') },
  ],
])('a property is refused with "%s": %o', (text, changes) => {
  expect(propertyFault({ ...form, ...changes }, place)).toBe(text);
});

test('a property is right with amounts to the paisa, maintenance as high as the rent, and a later due date', () => {
  for (const changes of [
    { rentAmount: '100.' },
    { rentAmount: '100.5' },
    { maintenance: '10000' },
    { dueDt: sentDay('2024-04-04') },
  ]) {
    expect(propertyFault({ ...form, ...changes }, place)).toBeUndefined();
  }
  expect(propertyFault(form, { ...place, isRefused: true })).toBe('Please enter valid pincode.');
  expect(earliestEnd(sentDay('2023-11-30'))).toBe('2024-02-29');
});

test('what another form has stored is right until it is changed', () => {
  const name = 'The old flat above the bakery';
  const stored = { ...form, name, maintenance: '12000', aggrementEndDt: '2024-01-02' };
  const fault = (changes: object) => propertyFault({ ...stored, ...changes }, place, stored);
  expect(fault({ address: '14 MG Road' })).toBeUndefined();
  expect(fault({ rentAmount: '11000' })).toMatch(/^Maintenance amount should be less/);
  expect(fault({ dueDt: '2024-01-06' })).toMatch(/^Agreement end date should be greater/);
});

test('a changed amount or day counts as new, another way to write the same amount does not', () => {
  const stored = readProperty({ ...form, propertyCharge: [{ amount: 500 }] });
  const opened = propertyForm(stored, '500');
  const isSame = (changes: object) => isSameProperty({ ...opened, ...changes }, opened);
  expect(isSame({ rentAmount: '10000.0', maintenance: '500.00' })).toBe(true);
  expect(isSame({ maintenance: undefined })).toBe(false);
  expect(isSame({ aggrementEndDt: '2024-05-05' })).toBe(false);
});
