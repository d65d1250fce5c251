import { expect, test } from 'vitest';
import type { PassengerEntry } from '../core/records';
import {
  checkForm,
  endAge,
  freshForm,
  seniorDiscount,
  type TravellerForm,
  toggleChildBerth,
} from './travellerForm';

function formOf(type: TravellerForm['type'], values: Partial<PassengerEntry>): TravellerForm {
  const form = freshForm(type);
  return { ...form, passenger: { ...form.passenger, passengerName: 'Asha', ...values } };
}

const nameFault = 'Please enter name min 3 characters and maximum 16 characters';
const adultAge = 'Please enter age between 5 and 125';
const childAge = 'Please enter age, less than 5';
const childFare = 'Full fare will be charged if seat/berth is opted for child.';

test.each([
  ['ADULT', { passengerName: 'Al', passengerAge: '30' }, nameFault],
  ['ADULT', { passengerAge: '' }, adultAge],
  ['ADULT', { passengerAge: '12a' }, adultAge],
  ['ADULT', { passengerAge: '4' }, adultAge],
  ['ADULT', { passengerAge: '126' }, adultAge],
  ['ADULT', { passengerAge: '125' }, undefined],
  ['ADULT', { passengerAge: '12' }, undefined],
  ['ADULT', { passengerAge: '11' }, childFare],
  ['KID', { passengerAge: '0' }, childAge],
  ['KID', { passengerAge: '5' }, childAge],
  ['KID', { passengerAge: '4' }, undefined],
] as const)('%s with %j', (type, values, text) => {
  const checked = checkForm(formOf(type, values), false);
  expect(checked.ok ? undefined : checked.text).toBe(text);
});

test('a child is taken after the notice about its fare, with or without a berth', () => {
  const eight = formOf('ADULT', { passengerAge: '8', passengerBerthChoice: 'LB' });
  const first = checkForm(eight, false);
  if (first.ok) throw new Error('The notice must come first');
  const withBerth = checkForm(first.form, false);
  expect(withBerth).toMatchObject({
    passenger: { childBerthFlag: true, passengerBerthChoice: 'LB' },
  });
  // Who leaves the berth out at once needn't hear what it costs.
  const { form, notice } = toggleChildBerth(eight);
  expect(notice).toContain('half of the adult fare');
  const without = checkForm(form, false);
  expect(without).toMatchObject({ ok: true, passenger: { childBerthFlag: false } });
  expect(without).not.toHaveProperty('passenger.passengerBerthChoice');
});

test('a corrected age makes a grown-up of the child, with a berth', () => {
  const child = toggleChildBerth(endAge(formOf('ADULT', { passengerAge: '3' })).form).form;
  const corrected = {
    ...child,
    isChild: true,
    passenger: { ...child.passenger, passengerAge: '30' },
  };
  expect(checkForm(corrected, false)).toMatchObject({ passenger: { passengerBerthChoice: 'NC' } });
});

test.each([
  ['F', '58', '50% off on base fare women'],
  ['M', '59', undefined],
  ['M', '60', '40% off on base fare men'],
  ['T', '59', undefined],
] as const)('%s of %s years', (passengerGender, passengerAge, discount) => {
  expect(seniorDiscount(formOf('ADULT', { passengerGender, passengerAge }))).toBe(discount);
});
