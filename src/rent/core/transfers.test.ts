import { beforeEach, expect, test } from 'vitest';
import type { HarlunePayee } from './payee';
import { rentSession, restartRentSession } from './session';
import { retailTransfer, transferKind, transferModes } from './transfers';

beforeEach(() => {
  restartRentSession();
  const customer = { userId: 'U1', bayUserId: 'B1', mobile: '9820011111', userName: 'Asha' };
  rentSession.userIntentData.userDtl = { ...customer, email: 'a@example.com' } as never;
});

test.each([
  [199_999.99, ['IMPS', 'NEFT']],
  [200_000, ['IMPS', 'NEFT', 'RTGS']],
  [500_000, ['IMPS', 'NEFT', 'RTGS']],
  [500_000.01, ['NEFT', 'RTGS']],
])('%d goes to another bank by %j', (amount, modes) => {
  expect(transferModes(amount)).toEqual(modes);
});

test.each([
  ['OWN', 'RTGS', 'within qorvi'],
  ['QORVI', 'IMPS', 'within qorvi'],
  ['OTHERS', 'IMPS', 'imps'],
  ['OTHERS', 'RTGS', 'rtgs'],
  ['OTHERS', '', 'neft'],
])('to an account at "%s" the mode "%s" means %s', (accBank, mode, kind) => {
  expect(transferKind({ accBank }, mode)).toBe(kind);
});

const payment = {
  amount: 30_000.5,
  remarks: 'Rent for Mar 2025',
  fromAccount: '501',
  landlord: {
    mobileNo: '9877771002',
    account: { accNo: '309811', ifscCode: 'MAPB0004411', accName: 'Suresh', accType: 'SA' },
  },
  payee: { payeeId: 'P7', payeeListid: 'L7' } as HarlunePayee,
};

test('each kind of transfer on the retail host is asked with what it wants, and no more', () => {
  const names = (kind: 'within qorvi' | 'imps' | 'neft' | 'rtgs') =>
    Object.keys(retailTransfer(kind, payment)).length;
  expect([names('within qorvi'), names('imps'), names('neft'), names('rtgs')]).toEqual([
    17, 15, 20, 18,
  ]);
  expect(retailTransfer('imps', payment)).toEqual({
    accountType: 'SBA',
    amount: 30_000.5,
    bayUserId: 'B1',
    beneName: 'Suresh',
    fromAccount: '501',
    ifsc: 'MAPB0004411',
    mobileNo: '9877771002',
    operationId: 'QOVRENTIMPS',
    payeeListId: 'L7',
    paymentRemarks: 'Rent for Mar 2025',
    toAccount: '309811',
    transId: 'QOVRENTIMPS',
    transType: 'imps',
    userId: 'U1',
    userType: 'QOVRET',
  });
  expect(retailTransfer('neft', payment)).toMatchObject({
    mobileNo: '9820011111',
    consumerNumber: `309811${' '.repeat(24)}MAPB0004411P7`,
  });
});
