import { beforeEach, expect, test } from 'vitest';
import { readParty } from '../core/party';
import { rentSession, restartRentSession } from '../core/session';
import { firstFault } from '../kit/fields/inputConfig';
import {
  accountFaults,
  isSamePerson,
  landlordAccount,
  type NewAccount,
  noAccount,
  type Person,
  personFaults,
  personIn,
} from './partyRules';
import { type Faults, firstStepChecks, landlordSide, tenantSide } from './partySides';

const person: Person = {
  name: 'Suresh Kulkarni',
  mobileNo: '9812345678',
  pan: 'ABCPK1234Z',
  emailId: 'suresh@example.com',
  vpa: 'suresh.k@okpay',
};
const account: NewAccount = {
  ...noAccount,
  accName: 'Suresh Kulkarni',
  accNo: '309811227744',
  accNoAgain: '309811227744',
  accType: 'SA',
};

beforeEach(() => {
  restartRentSession();
  Object.assign(rentSession.user, {
    mobileNo: '9820012345',
    emailId: 'Asha.Verma@example.com',
    pan: 'AKZPV4821K',
  });
});

const landlordFault = (changes: Partial<Person & NewAccount>, more: Faults = {}) =>
  firstFault(landlordSide.checks, {
    ...personFaults({ ...person, ...changes }),
    ...accountFaults({ ...account, ...changes }),
    ...more,
  });

test.each<[string, Partial<Person & NewAccount>]>([
  ['Please enter valid landlord name.', { name: 'S' }],
  ['Please enter valid mobile number.', { mobileNo: '5812345678' }],
  ['Please enter valid email-id.', { emailId: 'suresh@example' }],
  ['Please enter valid PAN number.', { pan: 'ABCPK1234' }],
  ['Please enter valid vpa', { vpa: 'suresh.k' }],
  ['Please enter valid payee name.', { accName: '' }],
  ['Please enter valid account number.', { accNo: '' }],
  ['Please enter valid account number.', { accNo: '012345678901234567890' }],
  ["Re-Enter account no. doesn't match your account no.", { accNoAgain: '309811227745' }],
  ['Please enter valid IFSC code.', { accBank: 'OTHERS', ifscCode: 'MAPB1004411' }],
  ['Please select account type', { accType: '' }],
])('a landlord is refused with "%s": %o', (text, changes) => {
  expect(landlordFault(changes)).toBe(text);
});

test('a landlord is right with an account at the bank itself, which has no IFSC', () => {
  expect(landlordFault({})).toBeUndefined();
  expect(landlordFault({}, { otherPan: true })).toMatch(/^Entered landlord name doesn't match/);
});

test('nobody is his own landlord; a tenant is not compared with the customer', () => {
  const own = [
    [{ mobileNo: '9820012345' }, /mobile number\/ email Id should not be same/],
    [{ emailId: 'asha.verma@EXAMPLE.com' }, /mobile number\/ email Id should not be same/],
    [{ pan: 'AKZPV4821K' }, /entered PAN should not be same/],
  ] as const;
  for (const [changes, text] of own) {
    const faults = personFaults({ ...person, ...changes });
    expect(firstFault(firstStepChecks, faults)).toMatch(text);
    expect(landlordFault(changes)).toMatch(/^Failed to add Landlord\./);
    expect(firstFault(tenantSide.checks, faults)).toBeUndefined();
  }
});

test('the account of a landlord goes out as his bank needs it', () => {
  const elsewhere = { ...account, accBank: 'OTHERS', ifscCode: 'MAPB0004411' } as const;
  expect(landlordAccount({ ...elsewhere, accName: 'Suresh D Kulkarni' })).toEqual({
    accBank: 'OTHERS',
    accName: 'Suresh D Kulkarni',
    accNo: '309811227744',
    accType: 'SA',
    ifscCode: 'MAPB0004411',
    nickName: 'SureshD Kulkarninickname',
    payeeId: 'payeeId',
    status: 'A',
  });
  // The customer had chosen the other bank first.
  expect(landlordAccount({ ...elsewhere, accBank: 'OWN' })).toMatchObject({
    accBank: 'OWN',
    ifscCode: '',
  });
});

test('a party is changed once one of his own details is new', () => {
  const stored = readParty({ ...person, landlordTenantId: '7' });
  expect(isSamePerson(personIn(stored), stored)).toBe(true);
  expect(isSamePerson({ ...person, vpa: 'suresh@upi' }, stored)).toBe(false);
});
