import type { InputConfig } from '../../kit/fields/inputConfig';

/** What the customer's profile shows of him. Nobody checks the fields that can't be changed. */
export const classicProfileFields = {
  name: {
    label: 'Name',
    placeholder: 'Name',
    regexp: /^[a-zA-Z.]{3,40}$/,
    isRequired: true,
    minLength: 3,
    maxLength: 40,
    errorMsgs: [
      'Name cannot be blank',
      'Please enter minimum 3 characters',
      'Please enter Characters only',
    ],
  },
  mobileNo: {
    label: 'Mobile Number',
    placeholder: 'Please enter Mobile Number',
    regexp: /^/,
    disabled: true,
  },
  emailId: {
    label: 'E-mail ID',
    placeholder: 'Please enter E-mail ID',
    regexp: /^/,
    disabled: true,
  },
  pan: {
    label: 'PAN',
    placeholder: 'Please enter PAN',
    regexp: /[a-zA-Z]{5}[0-9]{4}[a-zA-Z]$/,
    isRequired: true,
    maxLength: 10,
    errorMsgs: [
      'PAN number cannot be blank',
      'Please enter valid PAN number',
      'Please enter valid PAN number',
    ],
  },
  tagging: {
    label: 'Tagging',
    placeholder: 'Select Tagging',
    regexp: /^/,
    disabled: true,
  },
} satisfies Record<string, InputConfig>;
