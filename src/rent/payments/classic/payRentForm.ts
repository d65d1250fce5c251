import { type Day, dayOf } from '../../../common/kolkata';
import { newPayment, type RentPayment, rentFacts } from '../../core/payment';
import { rentSession } from '../../core/session';
import { rentStore } from '../../core/store';
import { firstFault, isValidText } from '../../kit/fields/inputConfig';
import {
  classicAmountField,
  classicRemarksField,
  entryFaults,
  type RentEntry,
  type WholeEntry,
} from './rentEntry';
import { instalmentsField, type Series } from './series';

/** When a payment is made: now, or on a later day; once, or again and again. */
export interface PaymentPlan extends Series {
  whenToPay: RentPayment['whenToPay'];
  paymentType: RentPayment['paymentType'];
  /** Of a payment for later. */
  day: Day;
}

export function payNow(): PaymentPlan {
  return { whenToPay: 'N', paymentType: 'O', day: dayOf(), frequency: '', instalments: '' };
}

export const payRentForm = {
  side: 'landLords',
  propertyPicker: { label: 'Property Name', placeholder: 'Please select Property Name' },
  partyPicker: { label: 'Deposit To', placeholder: 'Please Deposit To' },
  amount: classicAmountField,
  remarks: classicRemarksField,
} as const;

const checks = [
  ['property', 'Please select property.'],
  ['party', 'Please select landlord.'],
  ['amount', 'Please Enter valid rent amount.'],
  ['remarks', 'Please Enter valid remark.'],
  ['instalments', 'Please Enter valid number of installments.'],
  ['frequency', 'Please Select Frequency.'],
  ['unlinked', 'Please select a property which is linked to landlord'],
] as const;

/** The first thing wrong with the form. */
export function payRentFault(entry: RentEntry, plan: PaymentPlan): string | undefined {
  const isSeries = plan.whenToPay === 'L' && plan.paymentType === 'R';
  return firstFault(checks, {
    ...entryFaults(entry, payRentForm),
    instalments: isSeries && !isValidText(plan.instalments, instalmentsField),
    frequency: isSeries && !plan.frequency,
  });
}

/** The record of the payment that the form asks for. */
export function plannedPayment(
  { property, party, amount, remarks }: WholeEntry,
  { whenToPay, paymentType, day, frequency, instalments }: PaymentPlan,
  paymentMode: string,
): RentPayment {
  return newPayment({
    ...rentFacts(property, party),
    amount,
    remarks,
    payerName: rentSession.user.fullName ?? '',
    paymentMode,
    paymentDt: whenToPay === 'L' ? day : dayOf(),
    whenToPay,
    paymentType,
    frequency: paymentType === 'R' ? frequency : '',
    installmentAmount: paymentType === 'R' ? instalments : '',
    userRole: rentStore.read().isTenant ? 'TNT' : 'LRD',
  });
}
