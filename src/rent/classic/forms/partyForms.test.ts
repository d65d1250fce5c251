import { expect, test } from 'vitest';
import type { PartyFields } from '../../core/party';
import { fieldsOver } from '../../kit/fields/inputConfig';
import { accountFault, accountInput, enteredAccount } from './accountForm';
import { landlordForm, partyFault, tenantForm } from './partyForms';

const person: PartyFields = {
  name: 'Suresh K',
  mobileNo: '9812345678',
  emailId: '',
  pan: 'ABCPK1234Z',
  vpa: 'suresh.k@a',
  propertyId: '1001',
};
const account = { accName: 'Suresh Kulkarni' };

test.each<[string | undefined, Partial<PartyFields>]>([
  [undefined, {}],
  [undefined, { emailId: 'a@b.in' }],
  ['Please Enter name for Owner', { name: 'Suresh, K' }],
  ['Please Enter valid mobile number', { mobileNo: '5812345678' }],
  ['Please Enter valid Email-id', { emailId: 'suresh@' }],
  ['Please Enter valid PAN Number', { pan: 'ABCP12345Z' }],
  ['Please Enter valid Vpa', { vpa: 'sur.k@upi' }],
  ['Please Select property Name', { propertyId: '' }],
])('a landlord is answered with "%s": %o', (text, changes) => {
  expect(partyFault(landlordForm, { ...person, ...changes }, account)).toBe(text);
});

test('only a landlord needs an account, and only his name may have a dot', () => {
  expect(partyFault(landlordForm, person, {})).toBe('Please add account for LandLord');
  expect(partyFault(tenantForm, person, {})).toBeUndefined();
  const initial = { ...person, name: 'S. Kulkarni' };
  expect(partyFault(landlordForm, initial, account)).toBeUndefined();
  expect(partyFault(tenantForm, initial, {})).toBe('Please Enter name for tenant');
});

test('a name and an e-mail that the newer form has taken are right until they are changed', () => {
  const stored = { ...person, name: 'Dr. Neha Joshi', emailId: 'neha@joshi.info' };
  const form = { ...tenantForm, fields: fieldsOver(tenantForm.fields, stored) };
  expect(partyFault(form, { ...stored, mobileNo: '9812345679' }, {})).toBeUndefined();
  const renamed = { ...stored, name: 'Dr. Neha Rao' };
  expect(partyFault(form, renamed, {})).toBe('Please Enter name for tenant');
});

const own = accountInput({
  accBank: 'QORVI',
  accName: 'Suresh Kulkarni',
  accNo: '309811227744',
  nickName: 'Suresh',
});
const other = { ...own, accBank: 'OTHERS', ifscCode: 'MAPB0004411', accType: 'SA' } as const;

test.each<[string | undefined, Partial<typeof own>, boolean?]>([
  [undefined, {}],
  [undefined, other],
  ['Please Enter valid account name', { accName: 'Suresh 2' }],
  ['Please Enter valid account number', { accNo: '12' }],
  ['Please re-enter account number correctly', { accNoAgain: '309811227745' }],
  ['Please Enter valid Ifsc code', { ...other, ifscCode: 'MAPB000441' }],
  ['Please Enter valid Ifsc code', other, true],
  ['Please Select account type', { ...other, accType: '' }],
  ['Please Enter valid nickname', { nickName: 'Suresh K' }],
])('an account is answered with "%s": %o', (text, changes, isIfscRefused = false) => {
  expect(accountFault({ ...own, ...changes }, isIfscRefused)).toBe(text);
});

test('an account at the bank itself has neither type nor IFSC', () => {
  expect(enteredAccount({ ...other, accBank: 'QORVI' }, '')).toEqual({
    accBank: 'QORVI',
    accName: 'Suresh Kulkarni',
    accNo: '309811227744',
    landlordTenantId: '',
    nickName: 'Suresh',
  });
});
