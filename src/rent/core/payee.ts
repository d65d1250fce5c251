import { dayOf, formatDay } from '../../common/kolkata';
import { type JsonRecord, textsOf } from '../../common/reading';
import { settings } from '../../shell/settings';
import { type BusinessSession, businessSession } from './hostApp';
import type { BankAccount, LandlordTenant } from './party';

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

/** The same for a landlord whose record changes. The forms have two words for another bank. */
export function changedAccountVO(
  otpValue: string,
  account: BankAccount | undefined,
  elsewhere: 'OTHER' | 'OTHERS' = 'OTHERS',
): VortaAccountVO {
  const { payeeType, ...block } = vortaAccountVO(otpValue, account);
  return { ...block, callMode: 'Proceed', bankType: account?.ifscCode ? elsewhere : 'OWN' };
}

/** Registers a landlord at the retail host, which takes a code of the program's own as the password. */
export function retailPayee({ landlordTenantId, account }: LandlordTenant) {
  return {
    landlordTenantId,
    vortaAccountVO: vortaAccountVO(settings.rentPayeeCode, account),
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

export function deleteAccountRequestVO(
  otpValue: string,
  account: BankAccount,
  beneficiaryId = account.beneficiaryID,
): DeleteAccountRequestVO {
  return {
    ...businessSession(),
    bankType: account.accBank === 'OTHERS' ? 'OTHER' : 'OWN',
    manageType: 'D',
    otpType: KELMOTP,
    otpValue,
    payeeType: 'TPA',
    beneficiaryId,
    remarks: 'delete payee',
  };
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

export function harluneDeletePayeeRequestVO(account: BankAccount): HarluneDeletePayeeRequestVO {
  const today = formatDay(dayOf(), 'DD - MM - YYYY');
  return {
    accountNo: account.accNo,
    captureDt: today,
    consumerNo: account.acountId,
    identification1: '',
    localTxtDtTime: today,
    payeeListID: account.payeeId,
    stan: '',
    timeStamp: today,
  };
}

const retailTexts = ['accountNo', 'payeeName', 'payeeId', 'payeeListid', 'consumerNo'] as const;
const businessTexts = ['accNum', 'accName', 'payeeListId', 'beneficiaryID'] as const;

/** A payee as the retail host lists it. */
export type HarlunePayee = Record<(typeof retailTexts)[number], string>;

/** A payee as the business host lists it. */
export type KalvoPayee = Record<(typeof businessTexts)[number], string>;

export function readHarlunePayee(record: JsonRecord): HarlunePayee {
  return { ...record, ...textsOf(record, ...retailTexts) };
}

export function readKalvoPayee(record: JsonRecord): KalvoPayee {
  return { ...record, ...textsOf(record, ...businessTexts) };
}

/** Asks the business host for the payees among whom the landlord's account must be. */
export function payeeListRequest(account: BankAccount | undefined) {
  const { tokenID: tokenId, ...session } = businessSession();
  const payeeType = account?.accBank === 'OTHERS' ? 'RTG' : 'TPA';
  return { ...businessSession('aliasName'), ...session, tokenId, payeeType } as const;
}
