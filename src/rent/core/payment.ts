import type { RentSide } from './property';

/** The record of a payment, written before any money moves. */
export interface RentPayment {
  payeeName: string;
  payerName: string;
  amount: number | string;
  frequency: string;
  fromAccIfsc: string;
  fromAccNo: string;
  fromAccType: string;
  /** The number of instalments of a scheduled payment. */
  installmentAmount: string;
  payeeId: string;
  paymentDt: string;
  /** One time or recurring. */
  paymentType: 'O' | 'R';
  paymentMode: string;
  propertyId: string;
  propertyName: string;
  remarks: string;
  toAccIfsc: string;
  toAccNo: string;
  toAccType: string;
  /** Now or later. */
  whenToPay: 'N' | 'L';
  userRole: RentSide;
  /** Pay or collect. */
  payOrColl: 'P' | 'C';
  landLordTenantId: string;
}

/** A payment as the server lists it. */
export interface ListedPayment
  extends Omit<
    RentPayment,
    'amount' | 'propertyId' | 'propertyName' | 'landLordTenantId' | 'frequency'
  > {
  paymentId: string;
  amount: number;
  frequency?: string;
  /** Null for a quick payment, which belongs to no property. */
  propertyId: string | null;
  propertyName: string | null;
  landlordTenantId?: string;
  rentUserId?: string;
  /** "P" paid by the customer, "C" received. */
  txnType: 'P' | 'C';
  status?: string;
  refNo?: string;
  paymentStauts?: string;
  createdBy?: string;
  createdAt?: string;
  updatedBy?: string;
  /** The day of the last change, "YYYY-MM-DD". */
  updatedAt: string;
}

/** Completes the record of a payment after the money has moved. */
export interface PaymentUpdate {
  paymentId: string;
  paymentRefNo: string;
  paymentRemarks: string;
  paymentStatus: 'S';
  payMode?: string;
  amount: number | string;
  fromAccNo: string;
}

/** A payment or collection that the server keeps for a later day. */
export interface RentSchedule {
  paymentId: string;
  propertyId: string;
  propertyName: string;
  landlordTenantId: string;
  amount: number;
  scheduledDt: string;
  payOrColl: 'P' | 'C';
  paymentType: 'O' | 'R';
  paymentDt: string;
  installmentAmount: string | number;
  userRole?: RentSide;
  remarks?: string;
  updatedAt?: string;
}

export interface ScheduleChange {
  noOfInstallment: string | number;
  paymentDt: string;
  paymentId: string;
  paymentType: 'O' | 'R';
  propertyId: string;
  tranAmount: number;
}

/** Asks the bank's card page to pay a landlord, or to collect from a tenant. */
export interface CardPaymentRequest {
  qoid: string;
  mobileno: string;
  payOrCollect: 'P' | 'C';
  propertyId: string;
  tranAmount: number | string;
  propertName: string;
  remarks: string;
  landlordTenantId: string;
  payerName: string;
  payeeName: string;
  paymentMode?: string;
  scheduleDate?: string;
  scheduleType?: string;
  numberofInstallments?: string | number;
}
