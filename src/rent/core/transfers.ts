import type { BusinessSession, RetailServiceIds } from './hostApp';
import type { KELMOTP } from './payee';

/** A transfer on the retail host. Each kind sends the fields that it needs. */
export interface RetailTransfer extends RetailServiceIds {
  accountType: 'SBA' | 'CAA';
  amount: number | string;
  beneName?: string;
  /** Account number, 24 blanks, IFSC and payee id in one, for NEFT and RTGS. */
  consumerNumber?: string;
  custName?: string;
  emailId?: string;
  fromAccount: string;
  ifsc?: string;
  payeeId?: string;
  payeeListId?: string;
  payeeNickName?: string;
  paymentFrequency?: string;
  paymentRemarks: string;
  scheduleDate?: string;
  toAccount?: string;
  totalNoOfPayments?: string;
  transType: 'within qorvi' | 'imps' | 'neft' | 'rtgs';
  userType: 'QOVRET';
}

/** These services of the business host know the program by a name of its own. */
export interface RentalSession extends BusinessSession {
  appName: 'RENTAL';
}

interface WithPassword {
  otpType: typeof KELMOTP;
  otpValue: string;
}

/** A transfer on the business host. */
export interface KalvoTransfer extends RentalSession, WithPassword {
  amount: number | string;
  fromAccount: string;
  /** The payee's id at the host; `payeeAccNum` is the account. */
  toAccount: string;
  payeeAccNum: string;
  payeeName: string;
  payementRemark: string;
  /** Within the bank, IMPS, RTGS or NEFT. */
  txnType: 'TPA' | 'IFS' | 'RGS' | 'RTG';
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
  sha256Enabled: 'Y';
}

interface RetailUpiPayment extends RetailServiceIds {
  amount: number | string;
  payerName?: string;
  payerVirtualAddr: string;
  payeeVirtualAddr: string;
}

interface KalvoUpiPayment extends RentalSession {
  amount: number | string;
  payerVPA: string;
  payeeVPA: string;
  note: string;
  accountType: 'CAA';
  accNum: string;
}

export type UpiPayment = RetailUpiPayment | KalvoUpiPayment;

/** Asks the payer for money: the payee is the customer. */
export type UpiCollection =
  | (RetailUpiPayment & { accountType: 'SBA'; paymentRemarks: string })
  | (KalvoUpiPayment & { expireAfter: string });
