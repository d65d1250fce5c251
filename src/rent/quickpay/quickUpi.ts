import { upiAddressRules } from '../core/upi';
import { type InputConfig, isValidText } from '../kit/fields/inputConfig';
import { amountField } from '../kit/paymentFields';

/** Rent that belongs to no property, as the customer types it. */
export interface QuickUpiForm {
  /** Of the landlord who is paid, or the tenant who is asked. */
  other: string;
  amount: string;
  remarks: string;
}

export const remarksField = {
  label: 'Remarks',
  placeholder: 'Enter Remarks',
  regexp: /^[a-zA-Z0-9_@.,\s]{0,20}$/,
  isRequired: true,
  maxLength: 20,
} satisfies InputConfig;

/** As a UPI service gets them. This form lets the customer type more than letters, digits and blanks. */
export const plainRemarks = (remarks: string) => remarks.replace(/[^a-zA-Z0-9]+/g, ' ').trim();

/** The first thing wrong with the form; whether the other's address exists, the bank has said. */
export function quickUpiFault(
  own: string,
  { other, amount, remarks }: QuickUpiForm,
  isKnown: boolean,
): string | undefined {
  if (!own) return 'Please Select Your Vpa';
  if (!isKnown || !isValidText(other, upiAddressRules)) return 'Please Enter Valid Vpa';
  if (!isValidText(amount, amountField)) return 'Please Enter Valid Rent Amount';
  return isValidText(remarks, remarksField) ? undefined : 'Please Enter Remarks';
}
