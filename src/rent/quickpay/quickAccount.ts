import { dayOf, formatDay } from '../../common/kolkata';
import type { Facts } from '../kit/FactsCard';
import { firstFault, type InputConfig, isValidText } from '../kit/fields/inputConfig';
import { amountField } from '../kit/paymentFields';
import { accountFaults, type NewAccount } from '../properties/partyRules';
import { remarksField } from './quickUpi';
import type { QuickAccountTransfer } from './routes';

/** Rent that belongs to no property, for an account that the customer types in. */
export interface QuickAccountForm {
  fromAccNo: string;
  account: NewAccount;
  amount: string;
  remarks: string;
}

export const accountRemarksField = {
  ...remarksField,
  regexp: /^[a-zA-Z0-9_@.,\s]{3,20}$/,
  minLength: 3,
  errorMsgs: [
    'Remarks cannot be blank',
    'Please enter minimum 3 characters',
    'Please enter characters , space & comma only',
  ],
} satisfies InputConfig;

const checks = [
  ['fromAccNo', 'Please select account number.'],
  ['accName', 'Please enter valid payee name.'],
  ['accNo', 'Please enter valid account number.'],
  ['accNoAgain', "Re-account no. doesn't match your account no."],
  ['ifscCode', 'Please enter valid IFSC code.'],
  ['accType', 'Please select account type'],
  ['amount', 'Please enter valid amount'],
  ['remarks', 'Please enter remarks'],
] as const;

/** The first thing wrong with the form. */
export function quickAccountFault({ fromAccNo, account, amount, remarks }: QuickAccountForm) {
  return firstFault(checks, {
    ...accountFaults(account),
    fromAccNo: !fromAccNo,
    amount: !isValidText(amount, amountField),
    remarks: !isValidText(remarks, accountRemarksField),
  });
}

/** The transfer that a valid form asks for. */
export function quickTransferOf(form: QuickAccountForm): Omit<QuickAccountTransfer, 'paymentId'> {
  const { fromAccNo, amount, remarks, account } = form;
  const { accName: payeeName, accNo: toAccNo, accBank: bankType, ifscCode } = account;
  const isElsewhere = bankType === 'OTHERS';
  return {
    amount,
    fromAccNo,
    payeeName,
    paymentMode: isElsewhere ? 'IMPS' : 'ACCOUNT',
    toAccIfsc: isElsewhere ? ifscCode : '',
    toAccNo,
    toAccType: account.accType === 'SA' ? 'SA' : 'CA',
    bankType,
    remarks,
  };
}

/** What the customer reads of the transfer, before and after it. */
export function quickTransferFacts(
  transfer: Pick<
    QuickAccountTransfer,
    'fromAccNo' | 'payeeName' | 'amount' | 'toAccNo' | 'remarks'
  >,
): Facts {
  return [
    ['Payee Name', transfer.payeeName],
    ['From Account Number', transfer.fromAccNo],
    ['To Account Number', transfer.toAccNo],
    ['Transaction Amount', `₹${transfer.amount}`],
    ['Transaction Date', formatDay(dayOf(), 'DD/MM/YYYY')],
    ['Remarks', transfer.remarks],
  ];
}
