import type { BankAccount } from '../../core/party';
import { firstFault, type InputConfig, wrongTexts } from '../../kit/fields/inputConfig';
import { payeeFields } from '../../properties/partyFields';

export const classicBanks = { QORVI: 'QORVI Bank', OTHERS: 'Other Bank' };

/** The account of a landlord, as it is entered. */
export interface AccountInput {
  accBank: keyof typeof classicBanks;
  accName: string;
  accNo: string;
  accNoAgain: string;
  ifscCode: string;
  /** "SA" or "CA"; empty until one is chosen. */
  accType: string;
  nickName: string;
}

export const accountTypes = [
  { id: '1', name: 'SA', label: 'Saving Account' },
  { id: '2', name: 'CA', label: 'Current Account' },
];

const accNo = { ...payeeFields.accNoAgain, regexp: /^[0-9]{3,20}$/ };
const words = { isRequired: true, minLength: 3, maxLength: 40 } as const;
const wordFaults = ['Please enter minimum 3 characters', 'Please enter characters only'] as const;

export const accountFields = {
  accName: {
    ...words,
    label: 'Account Name',
    placeholder: 'Please enter account name',
    regexp: /^[a-zA-Z\s]{3,40}$/,
    errorMsgs: ['Account name cannot be blank', ...wordFaults],
  },
  accNo: {
    ...accNo,
    label: 'Account Number',
    placeholder: 'Please enter account number',
    isMasked: true,
  },
  accNoAgain: {
    ...accNo,
    label: 'RE-Enter Account Number',
    placeholder: 'Please re-enter account number',
  },
  ifscCode: {
    ...payeeFields.ifscCode,
    placeholder: 'Please enter IFSC Code',
    regexp: /^[A-Z0-9]{11}$/,
    errorMsgs: [
      'IFSC code cannot be blank',
      'Please enter 11 characters',
      'Please enter valid IFSC code',
    ],
  },
  nickName: {
    ...words,
    label: 'Nick Name',
    placeholder: 'Please enter nick name',
    regexp: /^[a-zA-Z]{3,40}$/,
    errorMsgs: ['Nick name cannot be blank', ...wordFaults],
  },
} satisfies Record<string, InputConfig>;

const checks = [
  ['accName', 'Please Enter valid account name'],
  ['accNo', 'Please Enter valid account number'],
  ['accNoAgain', 'Please re-enter account number correctly'],
  ['ifscCode', 'Please Enter valid Ifsc code'],
  ['accType', 'Please Select account type'],
  ['nickName', 'Please Enter valid nickname'],
] as const;

/** The form as it opens: with an account to correct, or empty. */
export function accountInput(account: BankAccount = {}): AccountInput {
  const { accBank, accName = '', accNo = '', ifscCode = '', accType = '', nickName = '' } = account;
  return {
    accBank: accBank === 'OTHERS' ? 'OTHERS' : 'QORVI',
    accName,
    accNo,
    accNoAgain: accNo,
    ifscCode,
    accType,
    nickName,
  };
}

/** What the customer reads about the first thing that is wrong. */
export function accountFault(input: AccountInput, isIfscRefused: boolean): string | undefined {
  const isElsewhere = input.accBank === 'OTHERS';
  const wrong = wrongTexts(accountFields, input);
  return firstFault(checks, {
    ...wrong,
    accNoAgain: wrong.accNoAgain || input.accNoAgain !== input.accNo,
    ifscCode: isElsewhere && (isIfscRefused || wrong.ifscCode),
    accType: isElsewhere && !input.accType,
  });
}

/** The account as the landlord's record carries it. An account at the bank itself has no type and no IFSC. */
export function enteredAccount(input: AccountInput, landlordTenantId?: string): BankAccount {
  const { accBank, accName, accNo, accType, ifscCode, nickName } = input;
  if (accBank === 'QORVI') return { accBank, accName, accNo, landlordTenantId, nickName };
  return { accBank, accName, accNo, accType, ifscCode, landlordTenantId, nickName };
}
