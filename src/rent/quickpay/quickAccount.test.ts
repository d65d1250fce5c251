import { expect, test } from 'vitest';
import { type QuickAccountForm, quickAccountFault, quickTransferOf } from './quickAccount';

const account = {
  accBank: 'OTHERS',
  accName: 'Meera Pillai',
  accNo: '12345',
  accNoAgain: '12345',
  ifscCode: 'MAPB0004411',
  accType: 'SA',
} as const;
const valid: QuickAccountForm = {
  fromAccNo: '501',
  account,
  amount: '100.5',
  remarks: 'Rent for Mar 2025',
};

test.each<[Partial<QuickAccountForm>, string | undefined]>([
  [{}, undefined],
  [{ fromAccNo: '', amount: '' }, 'Please select account number.'],
  [
    { account: { ...account, accNoAgain: '012345' } },
    "Re-account no. doesn't match your account no.",
  ],
  [{ account: { ...account, ifscCode: 'MAPB1004411' } }, 'Please enter valid IFSC code.'],
  [{ account: { ...account, accBank: 'OWN', ifscCode: '' } }, undefined],
  [{ account: { ...account, accType: '' } }, 'Please select account type'],
  [{ amount: '100.' }, undefined],
  [{ amount: '0.50' }, 'Please enter valid amount'],
  [{ amount: '100.123' }, 'Please enter valid amount'],
  [{ remarks: '' }, 'Please enter remarks'],
])('a form with %j is told: %s', (changes, fault) => {
  expect(quickAccountFault({ ...valid, ...changes })).toBe(fault);
});

test('an account at the bank itself is paid without an IFSC', () => {
  expect(quickTransferOf(valid)).toMatchObject({ paymentMode: 'IMPS', toAccIfsc: 'MAPB0004411' });
  const own = { ...valid, account: { ...account, accBank: 'OWN' } as const };
  expect(quickTransferOf(own)).toMatchObject({ paymentMode: 'ACCOUNT', toAccIfsc: '' });
});
