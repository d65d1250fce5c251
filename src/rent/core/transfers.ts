import { Platform } from 'react-native';
import { Constants } from '../../shell/constants';
import {
  type BusinessSession,
  businessSession,
  type RetailServiceIds,
  rentServiceCodes,
  retailIds,
} from './hostApp';
import { type BankAccount, isOwnBank, type LandlordTenant } from './party';
import { type HarlunePayee, type KalvoPayee, KELMOTP } from './payee';
import { rentSession } from './session';

export type TransferMode = 'IMPS' | 'NEFT' | 'RTGS';

/** The modes offered for an amount that goes to another bank; the first one is preselected. */
export function transferModes(amount: number): TransferMode[] {
  if (amount < Constants.RTGS_MIN_LIMIT) return ['IMPS', 'NEFT'];
  return amount > Constants.IMPS_MAX_LIMIT ? ['NEFT', 'RTGS'] : ['IMPS', 'NEFT', 'RTGS'];
}

/** The kinds of transfer by the names of the retail host, and what each wants to know beyond the others. */
const retailKinds = {
  'within qorvi': {
    service: rentServiceCodes.transferWithinBank,
    more: ['payeeListId', 'paymentFrequency', 'scheduleDate', 'toAccount', 'totalNoOfPayments'],
  },
  imps: { service: rentServiceCodes.imps, more: ['ifsc', 'payeeListId', 'toAccount'] },
  neft: {
    service: rentServiceCodes.neft,
    more: [
      'consumerNumber',
      'custName',
      'emailId',
      'ifsc',
      'payeeListId',
      'paymentFrequency',
      'scheduleDate',
      'totalNoOfPayments',
    ],
  },
  rtgs: {
    service: rentServiceCodes.rtgs,
    more: [
      'consumerNumber',
      'ifsc',
      'payeeId',
      'payeeNickName',
      'scheduleDate',
      'totalNoOfPayments',
    ],
  },
} as const;

export type TransferKind = keyof typeof retailKinds;

/** The landlord's bank wins over the chosen mode; every other word for a mode means NEFT. */
export function transferKind(account: BankAccount, mode: string): TransferKind {
  if (isOwnBank(account)) return 'within qorvi';
  if (mode === 'IMPS') return 'imps';
  return mode === 'RTGS' ? 'rtgs' : 'neft';
}

/** A transfer of rent from one of the customer's accounts. */
export interface RentTransfer {
  amount: number | string;
  remarks: string;
  fromAccount: string;
  landlord: Pick<LandlordTenant, 'mobileNo' | 'account'>;
}

/** A series of transfers from a day on, "YYYYMMDD". Left out, the transfer is made now. */
interface Series {
  scheduleDate?: string;
  paymentFrequency?: string;
  totalNoOfPayments?: string;
}

/** What every transfer on the retail host is asked with. */
interface RetailRequest extends RetailServiceIds {
  accountType: 'SBA' | 'CAA';
  amount: number | string;
  beneName: string;
  fromAccount: string;
  paymentRemarks: string;
  transType: TransferKind;
  userType: 'QOVRET';
}

interface RetailFacts extends Required<Series> {
  /** Account number, 24 blanks, IFSC and payee id in one. */
  consumerNumber: string;
  custName?: string;
  emailId?: string;
  ifsc: string;
  payeeId: string;
  payeeListId: string;
  payeeNickName: string;
  toAccount: string;
}

export type RetailTransfer<Kind extends TransferKind> = RetailRequest &
  Pick<RetailFacts, (typeof retailKinds)[Kind]['more'][number]>;

export function retailTransfer<Kind extends TransferKind>(
  kind: Kind,
  payment: RentTransfer & Series & { payee: HarlunePayee },
): RetailTransfer<Kind> {
  const { amount, remarks, fromAccount, landlord, payee } = payment;
  const { scheduleDate = '', paymentFrequency = '0', totalNoOfPayments = '' } = payment;
  const { service, more } = retailKinds[kind];
  const { accNo = '', ifscCode = '', accName = '', nickName = '', accType } = landlord.account;
  const { userName, email } = rentSession.userIntentData.userDtl ?? {};
  const ids = retailIds(service);
  const request: RetailRequest = {
    ...ids,
    // IMPS wants the landlord's, all others the customer's.
    mobileNo: kind === 'imps' ? landlord.mobileNo : ids.mobileNo,
    accountType: accType === 'SA' ? 'SBA' : 'CAA',
    amount,
    beneName: accName,
    fromAccount,
    paymentRemarks: remarks,
    transType: kind,
    userType: 'QOVRET',
  };
  const facts: RetailFacts = {
    consumerNumber: `${accNo}${' '.repeat(24)}${ifscCode}${payee.payeeId}`,
    custName: userName,
    emailId: email,
    ifsc: ifscCode,
    payeeId: payee.payeeId,
    payeeListId: payee.payeeListid,
    payeeNickName: nickName,
    toAccount: accNo,
    paymentFrequency,
    scheduleDate,
    totalNoOfPayments,
  };
  const wanted = Object.fromEntries(more.map(name => [name, facts[name]]));
  return { ...request, ...wanted } as RetailTransfer<Kind>;
}

interface WithPassword {
  otpType: typeof KELMOTP;
  otpValue: string;
}

/** The kinds by the names of the business host. */
export const businessKinds = {
  'within qorvi': 'TPA',
  imps: 'IFS',
  rtgs: 'RGS',
  neft: 'RTG',
} as const;

/** A transfer on the business host. */
export interface KalvoTransfer extends BusinessSession, WithPassword {
  /** This service knows the program by a name of its own. */
  appName: 'RENTAL';
  amount: number | string;
  fromAccount: string;
  /** The payee's id at the host; `payeeAccNum` is the account. */
  toAccount: string;
  payeeAccNum: string;
  payeeName: string;
  payementRemark: string;
  txnType: (typeof businessKinds)[TransferKind];
}

export function kalvoTransfer(
  txnType: KalvoTransfer['txnType'],
  {
    amount,
    fromAccount,
    payee,
    note = '',
  }: Pick<RentTransfer, 'amount' | 'fromAccount'> & {
    payee: Omit<KalvoPayee, 'beneficiaryID'>;
    note?: string;
  },
  otpValue: string,
): KalvoTransfer {
  return {
    ...businessSession(),
    appName: 'RENTAL',
    mpinRefNr: ' ',
    amount,
    fromAccount,
    otpType: KELMOTP,
    otpValue,
    payeeAccNum: payee.accNum,
    payeeName: payee.accName,
    payementRemark: note,
    toAccount: payee.payeeListId,
    txnType,
  };
}

/** A transfer on the business host to an account that is no payee. Some facts go out twice. */
export interface QuickTransfer extends BusinessSession, WithPassword {
  fromAccount: string;
  toAccount: string;
  tranAmt: string;
  payementRemark: string;
  ifscCode: string;
  remiPIN: string;
  isFinancialTransaction: true;
  transactionName: string;
  transactionAmount: string;
  remarks: string;
  createdDate: string;
  deviceVersion: string;
  devicePlatform: 'IOS' | 'Android';
  corpId?: string;
  userId?: string;
  tokenId?: string;
  sha256Enabled: 'Y';
}

/** What the customer has entered of such a transfer. `toAccIfsc` is empty for an account at the bank itself. */
type QuickTransferEntry = Record<
  'fromAccNo' | 'toAccNo' | 'toAccIfsc' | 'amount' | 'remarks',
  string
>;

export function quickTransfer(entry: QuickTransferEntry, otpValue: string): QuickTransfer {
  const { fromAccNo, toAccNo, toAccIfsc, amount, remarks } = entry;
  const session = businessSession();
  return {
    ...session,
    corpId: session.corpID,
    userId: session.userID,
    tokenId: session.tokenID,
    fromAccount: fromAccNo,
    toAccount: toAccNo,
    transactionName: toAccNo,
    ifscCode: toAccIfsc,
    tranAmt: amount,
    transactionAmount: amount,
    payementRemark: remarks,
    remarks,
    remiPIN: '',
    isFinancialTransaction: true,
    createdDate: '',
    deviceVersion: '10',
    devicePlatform: Platform.OS === 'ios' ? 'IOS' : 'Android',
    sha256Enabled: 'Y',
    otpType: KELMOTP,
    otpValue,
  };
}
