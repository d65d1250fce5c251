import type { RentSchedule } from '../core/payment';

/** Quick payments, the result pages of all payments, schedules and statements. */
export type QuickPayRoutes = {
  PayWithUpi: undefined;
  CollectWithUpiPreConfirm: { collectWithUpiObj: QuickUpiTransfer };
  PayWithUpiSuccess: { payWithUpiObj: QuickUpiTransfer };
  PayWithCollect: undefined;
  PayWithCollectPreConfirm: { ftDataObj: QuickAccountTransfer };
  PayWithCollectSuccess: {
    payWithUpiObj: Pick<
      QuickAccountTransfer,
      'fromAccNo' | 'payeeName' | 'amount' | 'toAccNo' | 'remarks'
    >;
  };
  CRNetBankingConfirmation: { crNetBankObj: AccountResult };
  AllPropertyConfirm: { collectRentVpaSuccessObj: PropertyResult };
  /** The first after a tenant's payment, the second after an owner's request. */
  CRVpaConfirm:
    | { PayRentVpaSuccessObj: UpiPaymentResult; collectRentVpaSuccessObj?: undefined }
    | { collectRentVpaSuccessObj: PropertyResult; PayRentVpaSuccessObj?: undefined };
  ScheduledPayCollect: undefined;
  CollectionScheduled: { rTransRec: RentSchedule };
  Statements: undefined;
  TxnHistory: undefined;
  /** Ends a chain of requests that failed, and says what did. Nobody is asked to try again what may be done. */
  Error: { text: string; mayBeDone?: boolean } | undefined;
};

export interface QuickUpiTransfer {
  fromVpa: string;
  toVPA: string;
  amount: string;
  /** As the customer reads them and the bank gets them: never empty. */
  remarks: string;
}

export interface QuickAccountTransfer {
  amount: string;
  fromAccNo: string;
  payeeName: string;
  paymentMode: 'IMPS' | 'ACCOUNT';
  toAccIfsc: string;
  toAccNo: string;
  toAccType: 'SA' | 'CA';
  bankType: 'OWN' | 'OTHERS';
  remarks: string;
  paymentId: string;
}

/** A payment from an account, or a collection by card and net banking. */
export interface AccountResult {
  propertName?: string;
  payerName?: string;
  dueDt?: string;
  tranAmount?: number | string;
  paymentMode?: string;
  landlordAccountNo?: string;
  referenceNumber?: string;
  scheduleDate?: string;
}

export interface UpiPaymentResult {
  propertyName?: string;
  propertyId?: string;
  landlordName?: string;
  rentAmount?: number | string;
  dueDate?: string;
  paymentId?: string;
}

export interface PropertyResult {
  propertyName?: string;
  propertyId?: string;
  landlordName?: string;
  tenantName?: string;
  rentAmount?: number | string;
  paymentMode?: string;
  paymentType?: string;
  dueDate?: string;
  frequency?: string;
  agreementStartDate?: string;
  agreementEndDt?: string;
  payeeVPA?: string;
  payerVPA?: string;
  isScheduled?: boolean;
  scheduleDate?: string;
  referenceNumber?: string;
  address?: string;
  pin?: string;
}
