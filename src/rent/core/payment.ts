import { dayOf, formatDay } from '../../common/kolkata';
import { type JsonRecord, recordsOf, textsOf, wordOf } from '../../common/reading';
import { amountOf } from './money';
import type { LandlordTenant } from './party';
import { type RentProperty, type RentSide, rentDue, sideOf } from './property';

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

/** What a payment of this month is for: "Rent for Mar 2025". */
export function rentRemarks(): string {
  return formatDay(dayOf(), 'Rent for MMM YYYY');
}

/** The record of a payment that a tenant makes now. */
export function newPayment(
  facts: Pick<RentPayment, 'amount' | 'payeeName' | 'payerName' | 'paymentMode'> &
    Partial<RentPayment>,
): RentPayment {
  return {
    frequency: 'MN',
    fromAccIfsc: '',
    fromAccNo: '',
    fromAccType: 'QORVI',
    installmentAmount: '',
    payeeId: '',
    paymentDt: dayOf(),
    paymentType: 'O',
    propertyId: '',
    propertyName: '',
    remarks: rentRemarks(),
    toAccIfsc: '',
    toAccNo: '',
    toAccType: '',
    whenToPay: 'N',
    userRole: 'TNT',
    payOrColl: 'P',
    landLordTenantId: '',
    ...facts,
  };
}

/** What the record of a payment says of the rent of a property. */
export function rentFacts(property: RentProperty, landlord: LandlordTenant) {
  const { ifscCode = '', accNo = '', accType } = landlord.account;
  return {
    amount: rentDue(property),
    payeeId: landlord.payeeId,
    payeeName: landlord.name,
    propertyId: property.propertyId,
    propertyName: property.name,
    toAccIfsc: ifscCode,
    toAccNo: accNo,
    toAccType: accType ?? '',
    landLordTenantId: landlord.landlordTenantId,
  };
}

const paymentTexts = [
  'paymentId',
  'payeeName',
  'payerName',
  'frequency',
  'fromAccNo',
  'payeeId',
  'paymentDt',
  'paymentType',
  'paymentMode',
  'propertyId',
  'propertyName',
  'landlordTenantId',
  'remarks',
  'toAccIfsc',
  'toAccNo',
  'toAccType',
  'txnType',
  'status',
  'refNo',
  'paymentStauts',
  'updatedAt',
] as const;

/**
 * A payment as the server lists it. `txnType` is "P" for one that the customer paid, "C" for one that he
 * received; a quick payment belongs to no property, and its `propertyId` is empty; `updatedAt` is the day
 * of the last change, "YYYY-MM-DD".
 */
export interface ListedPayment extends Record<(typeof paymentTexts)[number], string> {
  amount: number;
}

export function readPayment(record: JsonRecord): ListedPayment {
  return { ...record, ...textsOf(record, ...paymentTexts), amount: amountOf(record.amount) };
}

/**
 * The payments of a list. A record is written before its money moves: one that says so itself, and has got no reference
 * since, is no payment.
 */
export const readPayments = (value: unknown) =>
  recordsOf(value, readPayment)?.filter(
    ({ paymentStauts, refNo }) => ['S', ''].includes(paymentStauts) || refNo !== '',
  );

/** The day on which it was paid, or will be. Its record may have been completed or changed on another one. */
export function dayOfPayment(payment: ListedPayment | RentSchedule): string {
  const planned = 'scheduledDt' in payment ? payment.scheduledDt : '';
  return planned || payment.paymentDt || payment.updatedAt;
}

/** Completes the record of a payment after the money has moved. */
export interface PaymentUpdate {
  paymentId: string;
  paymentRefNo: string;
  paymentRemarks: string;
  payMode?: string;
  amount: number | string;
  fromAccNo: string;
}

const scheduleTexts = [
  'paymentId',
  'propertyId',
  'propertyName',
  'landlordTenantId',
  'scheduledDt',
  'paymentDt',
  'installmentAmount',
  'remarks',
  'updatedAt',
] as const;

/**
 * A payment or collection that the server keeps for a later day. `installmentAmount` is the number of
 * instalments.
 */
export interface RentSchedule extends Record<(typeof scheduleTexts)[number], string> {
  amount: number;
  payOrColl?: 'P' | 'C';
  paymentType?: 'O' | 'R';
  userRole?: RentSide;
}

export function readSchedule(record: JsonRecord): RentSchedule {
  return {
    ...record,
    ...textsOf(record, ...scheduleTexts),
    amount: amountOf(record.amount),
    payOrColl: wordOf(record.payOrColl, 'P', 'C'),
    paymentType: wordOf(record.paymentType, 'O', 'R'),
    userRole: sideOf(record.userRole),
  };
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
