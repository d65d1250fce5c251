import { expect, test } from 'vitest';
import {
  cartLine,
  cartOrder,
  completedOrder,
  deletedLine,
  directOrder,
  movedLine,
  purchaseOf,
} from './orderLines';
import { readCartItem } from './records';

const scheme = { SchemeCode: 'QRV100', SCM_SCHEME_NAME: 'Bluechip', SchemeCategory: 'Large cap' };
const plan = { frequency: 'M', instalments: 999, start: '2026-04-05' };

test('a one-time purchase has no plan; a SIP and an FIP count their payments in different fields', () => {
  const purchase = (type: 0 | 1 | 6) =>
    purchaseOf(scheme, { type, amount: 5000, plan: type === 0 ? undefined : plan });
  const none = { Frequency: '', NoofMonth: '', Period: '', StartDate: '' };
  expect(cartLine(purchase(0))).toMatchObject({ Mode: 1, ICDID: 0, FolioNo: '', ...none });
  const planned = { Frequency: 'M', StartDate: '20260405' };
  expect(directOrder(purchase(1))).toMatchObject({ ...planned, NoofMonth: 999, Period: '' });
  expect(directOrder(purchase(6))).toMatchObject({ ...planned, NoofMonth: '', Period: 999 });
});

test('a scheme pays dividends only where it says so in one way or another', () => {
  const options = [true, 1, '1', 'Yes', false, 0, '0', 'No', 'N', '', undefined].map(
    IsDividend =>
      purchaseOf({ ...scheme, IsDividend }, { type: 0, amount: 1 }).FundOption === 'Dividend',
  );
  expect(options.lastIndexOf(true)).toBe(3);
  expect(options.indexOf(false)).toBe(4);
});

test('a plan with an income is ordered alike at once and from the cart', () => {
  const fund = { SchemeCode: 'QRV108', SCM_SCHEME_NAME: 'Balanced' };
  const income = { years: '10', amount: 7500, fund };
  const atOnce = directOrder(purchaseOf(scheme, { type: 1, amount: 5000, plan, income }));
  const fields = {
    MarivelSIP: 'Y',
    MarivelSIPTenure: '10',
    SWPSchemecode: 'QRV108',
    SWPFundName: 'Balanced',
    SWPAmount: 7500,
    SWPEndDate: '20991205',
  };
  expect(atOnce).toMatchObject(fields);
  const line = readCartItem({
    MarivelSIP: 'Yes',
    MarivelSIPTenure: '10',
    MarivelSWPSchemeCode: 'QRV108',
    MarivelSWPScheme: 'Balanced',
    MarivelSWPAmount: 7500,
    MarivelSWPEndDate: '20991205',
  });
  expect(cartOrder(line)).toMatchObject(fields);
  expect(cartOrder({ ...line, MarivelSIP: 'No' })).not.toHaveProperty('MarivelSIP');
});

test('a changed line stays what it is but for the change', () => {
  const line = readCartItem({ ICDID: 7, TransactionType: 1, TxnAmountUnit: 5000, StartDate: 'x' });
  const same = { ICDID: 7, TransactionType: 1, CostofInvestment: 5000, FundOption: 'P' };
  expect(movedLine(line, '2026-04-05')).toMatchObject({ ...same, Mode: 2, StartDate: '20260405' });
  expect(deletedLine(line)).toMatchObject({ ...same, Mode: 3, StartDate: 'x' });
});

test('only purchases are paid for, and a minor brings the guardian of the whole order', () => {
  const adult = { NomineeSrno: 1, NomineeName: 'Rohan', IsNomineeMinor: 'N', GuardianName: 'x' };
  const minor = { NomineeSrno: 2, NomineeName: 'Tara', IsNomineeMinor: true, GuardianName: 'Ravi' };
  const unguarded = { ...minor, NomineeSrno: 3, GuardianName: '' };
  const given = { account: '501', employeeId: '', nominees: [adult, unguarded, minor] };
  const bought = completedOrder({ TransactionType: 0 }, given);
  expect(bought).toMatchObject({ BankAccountNumber: '501', EmployeeId: '', GuardianName: 'Ravi' });
  expect(bought.NomineeDetails?.[2]).not.toHaveProperty('GuardianName');
  const sold = completedOrder({ TransactionType: 4 }, given);
  expect(sold).toMatchObject({ BankAccountNumber: '', GuardianName: 'Ravi' });
  expect(sold).not.toHaveProperty('EmployeeId');
});
