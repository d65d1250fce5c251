import type { AccountEntry } from '../../shell/startRecord';

/** The kinds of account that can pay, in the order in which they are offered. */
export const allowedAccountsTypes = [
  { type: 'SBA', label: 'Saving Account', event: 'PAYREVIEW_SAVINGS_ACC' },
  { type: 'DUN', label: 'Dunsela', event: 'PAYREVIEW_DUNSELA_ACC' },
  { type: 'CCR', label: 'Credit Cards', event: 'PAYREVIEW_CREDITCARD_ACC' },
  { type: 'FL', label: 'Fenlowe', event: 'PAYREVIEW_FENLOWE_ACC' },
] as const;

/** The kinds of which the customer has an account. */
export function offeredTypes(accounts: AccountEntry[]) {
  return allowedAccountsTypes.filter(({ type }) =>
    accounts.some(account => account.accType === type),
  );
}

export function accountLabel({ accType, accNo }: AccountEntry): string {
  return `${accType} - ${accNo}`;
}

/** Why nothing can be paid from the account. The code is a setting: a wrong one must cost no debit. */
export function paymentFault(account: AccountEntry | undefined, code: string): string | undefined {
  if (!account?.accNo) return 'Please select account';
  return code.length === 6 ? undefined : 'Please enter 6 digits otp';
}
