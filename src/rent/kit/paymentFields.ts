import { amountRules } from '../core/money';
import { upiAddressRules } from '../core/upi';
import type { InputConfig } from './fields';

/** How much is paid or collected. */
export const amountField = {
  ...amountRules,
  label: 'Amount',
  placeholder: 'Enter Amount',
  errorMsgs: [
    'Rent Amount Cannot Be Blank',
    'First Number Cannot Be Zero',
    'Please Enter Numbers Only',
  ],
} satisfies InputConfig;

/** The UPI address from or to which rent goes, beside one of the customer's own. */
export function upiAddressField(
  whose: 'Landlord' | 'Tenant',
  label = `${whose} VPA ID`,
  fault = 'Please Enter VPA',
): InputConfig {
  return {
    ...upiAddressRules,
    label,
    placeholder: `Please Enter ${whose} VPA`,
    errorMsgs: ['VPA Cannot Be Blank', 'Please Enter Valid VPA(only _@.&- are allowed)', fault],
  };
}
