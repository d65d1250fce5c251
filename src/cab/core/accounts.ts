import type { AccountEntry } from '../../shell/startRecord';

/** The kinds of account that can pay a ride, in the order in which they are offered. */
const payableTypes = [
  { value: 'SBA', label: 'Saving Accounts' },
  { value: 'FL', label: 'Fenlowe' },
];

export interface AccountType {
  value: string;
  label: string;
  /** At least one. */
  accounts: AccountEntry[];
}

/** The customer's accounts that can pay, by their kind. Kinds of which he has none are left out. */
export function getArrangedAccounts(accounts: AccountEntry[] = []): AccountType[] {
  return payableTypes
    .map(type => ({ ...type, accounts: accounts.filter(({ accType }) => accType === type.value) }))
    .filter(type => type.accounts.length > 0);
}

export function accountLabel({ accType, accNo }: AccountEntry): string {
  return `${accType}-${accNo}`;
}
