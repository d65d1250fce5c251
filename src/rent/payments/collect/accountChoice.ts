import { onlyAccountNo } from '../../core/ownAccounts';
import type { LandlordTenant } from '../../core/party';
import { type TransferMode, transferModes } from '../../core/transfers';
import { type InputConfig, isValidText } from '../../kit/fields/inputConfig';

/** From which account a tenant pays, and how the money travels when it goes to another bank. */
export interface AccountChoice {
  accountNo: string;
  mode: TransferMode;
}

export const toAccountField = {
  label: 'To Account',
  placeholder: 'Please Select Account Number',
  regexp: /^[a-zA-Z0-9_@.&-]{10,50}$/,
  isRequired: true,
  disabled: true,
} satisfies InputConfig;

/** What the form begins with. */
export function firstChoice(amount: number): AccountChoice {
  const [mode = 'NEFT'] = transferModes(amount);
  return { accountNo: onlyAccountNo(), mode };
}

export function accountFault(
  { accountNo }: AccountChoice,
  { account }: LandlordTenant,
  rentAmount: number,
): string | undefined {
  if (!accountNo) return 'Please select your account number';
  if (!isValidText(account.accNo ?? '', toAccountField)) {
    return "Landlord's account number cannot be blank";
  }
  return rentAmount ? undefined : 'Please Enter valid rent amount';
}
