import { partyEmail } from '../core/emailPatterns';
import { upiAddressRules } from '../core/upi';
import type { InputConfig } from '../kit/fields';

const nameRules = {
  regexp: /^[a-zA-Z0-9_@.,\s]{3,40}$/,
  isRequired: true,
  minLength: 3,
  maxLength: 40,
} as const;
const nameFaults = [
  'Please enter minimum 3 characters',
  'Please enter characters , space & comma only',
] as const;

/** The field for the name of a landlord or tenant. */
export function nameField(label: string, placeholder: string, blank: string): InputConfig {
  return { ...nameRules, label, placeholder, errorMsgs: [blank, ...nameFaults] };
}

const accountNumber = {
  regexp: /^[a-zA-Z0-9]+$/,
  isRequired: true,
  minLength: 3,
  maxLength: 20,
  keyBoardType: 'number-pad',
  errorMsgs: [
    'Account number cannot be blank',
    'Please enter minimum 3 numbers',
    'Please enter numbers only',
  ],
} as const;

/** What the form asks about a landlord or tenant himself. */
export const personFields = {
  name: nameRules,
  mobileNo: {
    label: 'Mobile Number',
    placeholder: 'Enter Mobile Number',
    regexp: /^[6789][0-9]{9}$/,
    isRequired: true,
    minLength: 10,
    maxLength: 10,
    keyBoardType: 'phone-pad',
    errorMsgs: [
      'Mobile number cannot be blank',
      'Please enter minimum 10 numbers',
      'Please enter valid mobile number',
    ],
  },
  pan: {
    label: 'PAN Number',
    placeholder: 'Enter PAN Number',
    regexp: /([A-Z]){5}([0-9]){4}([A-Z]){1}$/,
    isRequired: true,
    minLength: 10,
    maxLength: 10,
    isAlertEnabled: false,
    errorMsgs: [
      'PAN number cannot be blank',
      'Please enter valid PAN number',
      'Please enter valid PAN number',
    ],
  },
  emailId: {
    label: 'Email ID',
    placeholder: 'Enter Email ID',
    regexp: partyEmail,
    isRequired: true,
    minLength: 10,
    maxLength: 50,
    keyBoardType: 'email-address',
    errorMsgs: [
      'Email-id cannot be blank',
      'Please enter valid email address',
      'Please enter valid email address',
    ],
  },
  vpa: {
    label: 'VPA ID',
    placeholder: 'Enter VPA ID ',
    ...upiAddressRules,
    autoCompleteType: 'off',
    importantForAutofill: 'no',
    errorMsgs: ['VPA cannot be blank', 'Please enter valid VPA', 'Please enter valid VPA'],
  },
} satisfies Record<string, InputConfig>;

/** And about the account that he is paid on. */
export const payeeFields = {
  accName: {
    ...nameRules,
    label: 'Payee Name',
    placeholder: 'Enter Payee Name',
    errorMsgs: ['Payee name cannot be blank', ...nameFaults],
  },
  accNo: {
    ...accountNumber,
    label: 'Account No.',
    placeholder: 'Enter account no.',
    isMasked: true,
  },
  accNoAgain: {
    ...accountNumber,
    label: 'Re-Enter Account No.',
    placeholder: 'Re-enter account no.',
  },
  ifscCode: {
    label: 'IFSC Code',
    placeholder: 'Enter IFSC Code',
    regexp: /^[A-Z]{4}0[A-Z0-9]{6}$/,
    isRequired: true,
    minLength: 11,
    maxLength: 11,
    errorMsgs: [
      'IFSC code cannot be blank',
      'Please enter valid IFSC code',
      'Please enter 11 characters',
    ],
  },
} satisfies Record<string, InputConfig>;
