import { type BusinessSession, businessSession } from './hostApp';
import type { BankAccount } from './party';

/** Tells the business host that `otpValue` is the password it sent to the customer's mobile number. */
export const KELMOTP = 'KELMOTP';

/** Registers a landlord's account as a payee at the host bank. */
export interface VortaAccountVO extends BusinessSession {
  callMode: 'validate' | 'Proceed';
  otpType: typeof KELMOTP;
  otpValue: string;
  manageType: 'A';
  bankType: 'OTHER' | 'OTHERS' | 'OWN';
  payeeType?: 'TPA';
}

export function vortaAccountVO(otpValue: string, account: BankAccount | undefined): VortaAccountVO {
  return {
    callMode: 'validate',
    otpType: KELMOTP,
    otpValue,
    manageType: 'A',
    ...businessSession(),
    bankType: account?.ifscCode ? 'OTHER' : 'OWN',
    payeeType: 'TPA',
  };
}

/** Takes a landlord off the payees of the business host. */
export interface DeleteAccountRequestVO extends BusinessSession {
  bankType: 'OTHER' | 'OWN';
  manageType: 'D';
  otpType: typeof KELMOTP;
  otpValue: string;
  payeeType: 'TPA';
  beneficiaryId?: string;
  remarks: string;
}

/** Takes a landlord off the payees of the retail host. */
export interface HarluneDeletePayeeRequestVO {
  accountNo?: string;
  captureDt: string;
  consumerNo?: string;
  identification1: string;
  localTxtDtTime: string;
  payeeListID?: string;
  stan: string;
  timeStamp: string;
}

/** A payee as the retail host lists it. */
export interface HarlunePayee {
  accountNo: string;
  payeeName: string;
  payeeId: string;
  payeeListid: string;
  consumerNo: string;
}

/** A payee as the business host lists it. */
export interface KalvoPayee {
  accNum: string;
  accName: string;
  payeeListId: string;
  beneficiaryID: string;
}

/** Asks the business host for the payees among whom the landlord's account must be. */
export function payeeListRequest(account: BankAccount | undefined) {
  const { tokenID: tokenId, ...session } = businessSession();
  const payeeType = account?.accBank === 'OTHERS' ? 'RTG' : 'TPA';
  return { ...businessSession('aliasName'), ...session, tokenId, payeeType } as const;
}
