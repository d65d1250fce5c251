import { onlyAccountNo } from '../../core/ownAccounts';
import type { LandlordTenant } from '../../core/party';
import { type TransferMode, transferModes } from '../../core/transfers';

/** From which account a tenant pays, and how the money travels when it goes to another bank. */
export interface AccountChoice {
  accountNo: string;
  mode: TransferMode;
}

/** What the form begins with. */
export function firstAccountChoice(amount: number): AccountChoice {
  const [mode = 'NEFT'] = transferModes(amount);
  return { accountNo: onlyAccountNo(), mode };
}

export function accountChoiceFault(
  { accountNo }: AccountChoice,
  { account }: LandlordTenant,
  rentAmount: number,
): string | undefined {
  if (!accountNo) return 'Please select your account number';
  if (!account.accNo) return "Landlord's account number cannot be blank";
  return rentAmount ? undefined : 'Please Enter valid rent amount';
}
