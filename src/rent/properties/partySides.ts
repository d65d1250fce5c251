import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { rentEventNames as events, rentScreenNames as views } from '../../shell/rentAnalytics';
import { mayBeSaved } from '../core/addOnce';
import type { RentSide } from '../core/property';
import type { InputConfig } from '../kit/fields';
import { nameField } from './partyFields';

/** What can be wrong in the form. "otherPan": the PAN belongs to another name; "own…": the customer's own. */
export type Fault =
  | 'name'
  | 'mobileNo'
  | 'emailId'
  | 'pan'
  | 'otherPan'
  | 'vpa'
  | 'accName'
  | 'accNo'
  | 'accNoAgain'
  | 'ifscCode'
  | 'accType'
  | 'ownContact'
  | 'ownPan';

export type Faults = Partial<Record<Fault, boolean>>;

/** What the customer reads about each fault, in the order in which they are told. */
export type Checks = readonly (readonly [fault: Fault, text: string])[];

/** An alert after which the customer stays on the form, or leaves it. */
interface Failure {
  text: string;
  leaves?: boolean;
  button?: 'Ok';
}

/** The form while it adds a party, or while it changes one. */
interface PartyMode {
  view: string;
  button: string;
  /** Asked when the customer leaves right after saving the property, and the way to stay. */
  question: [question: string, stay: string];
  events: Record<
    'pressed' | 'panAnswered' | 'panFailed' | 'vpaAnswered' | 'vpaFailed' | 'saved' | 'failed',
    AnalyticsEvent
  >;
  /** The bank answered "100". */
  declined: Failure;
  /** It said "200" without the list of parties. */
  withoutList: Failure;
  /** What the page of a failure says when no answer comes. Without it, that ends like a missing list. */
  unanswered?: string;
}

/** Everything in which the form for a landlord differs from that for a tenant. */
export interface PartySide {
  type: RentSide;
  title: string;
  name: InputConfig;
  /** Before the party is saved. */
  checks: Checks;
  otherPan: string;
  add: PartyMode;
  change: PartyMode;
}

const otherLandlord =
  "Entered landlord name doesn't match with the name in Pan Card. Please check and enter again. ";
const otherTenant =
  "Entered tenant name doesn't match with the name in Pan Card. Please check and enter again.";
const ownContact =
  'Please check that entered mobile number/ email Id should not be same as your account details.';
const ownPan = 'Please check that entered PAN should not be same as your account details.';

/** Before the landlord's bank account is asked for. There the UPI address has been checked already. */
export const firstStepChecks: Checks = [
  ['name', 'Please enter valid landlord name.'],
  ['mobileNo', 'Please enter valid mobile number.'],
  ['emailId', 'Please enter valid email-id.'],
  ['otherPan', otherLandlord],
  ['pan', 'Please enter valid PAN number.'],
  ['vpa', 'Please enter valid vpa.'],
  ['ownContact', ownContact],
  ['ownPan', ownPan],
];

/** A tenant enters his landlord. */
export const landlordSide: PartySide = {
  type: 'LRD',
  title: 'Rental Details',
  name: nameField(
    'Landlord Name',
    "Enter Landlord's Name as per PAN card ",
    'Landlord name cannot be blank',
  ),
  checks: [
    ['name', 'Please enter valid landlord name.'],
    ['mobileNo', 'Please enter valid mobile number.'],
    ['emailId', 'Please enter valid email-id.'],
    ['pan', 'Please enter valid PAN number.'],
    ['otherPan', otherLandlord],
    ['vpa', 'Please enter valid vpa'],
    ['accName', 'Please enter valid payee name.'],
    ['accNo', 'Please enter valid account number.'],
    ['accNoAgain', "Re-Enter account no. doesn't match your account no."],
    ['ifscCode', 'Please enter valid IFSC code.'],
    ['accType', 'Please select account type'],
    ['ownContact', `Failed to add Landlord. ${ownContact}`],
    ['ownPan', `Failed to add Landlord. ${ownPan}`],
  ],
  otherPan: otherLandlord,
  add: {
    view: views.TENANT_MANAGE_ADD_LANDLORD_PAGE,
    button: 'Add Landlord Details',
    question: [
      'Would you like to save this property details without adding landlord ?',
      'Continue to add landlord details',
    ],
    events: {
      pressed: events.SAVE_LANDLORD,
      panAnswered: events.RENTED_PROPERTIES_ADD_VERIFY_PAN_SUCCESS,
      panFailed: events.RENTED_PROPERTIES_ADD_VERIFY_PAN_FAILURE,
      vpaAnswered: events.RENTED_PROPERTIES_ADD_VERIFY_VPA_SUCCESS,
      vpaFailed: events.RENTED_PROPERTIES_ADD_VERIFY_VPA_FAILURE,
      saved: events.SAVE_LANDLORD_SUCCESS,
      failed: events.SAVE_LANDLORD_FAILURE,
    },
    declined: {
      text: 'Failed to add landlord. Please try after sometime. ',
      leaves: true,
      button: 'Ok',
    },
    withoutList: { text: `Please try after sometime. ${mayBeSaved}` },
  },
  change: {
    view: views.TENANT_MANAGE_UPDATE_LANDLORD_PAGE,
    button: 'Update Landlord Details',
    question: [
      'Would you like to save this property details without updating landlord',
      'Continue to update landlord details',
    ],
    events: {
      pressed: events.EDIT_LANDLORD,
      panAnswered: events.RENTED_PROPERTIES_UPDATE_VERIFY_PAN_SUCCESS,
      panFailed: events.RENTED_PROPERTIES_UPDATE_VERIFY_PAN_FAILURE,
      vpaAnswered: events.RENTED_PROPERTIES_UPDATE_VERIFY_VPA_SUCCESS,
      vpaFailed: events.RENTED_PROPERTIES_UPDATE_VERIFY_VPA_FAILURE,
      saved: events.EDIT_LANDLORD_SUCCESS,
      failed: events.EDIT_LANDLORD_FAILURE,
    },
    declined: {
      text: 'Failed to update landlord details. Please try again after sometime.',
      leaves: true,
      button: 'Ok',
    },
    withoutList: {
      text: `Failed to update landlord details. ${mayBeSaved}`,
      leaves: true,
    },
    unanswered: `Failed to update landlord details. ${mayBeSaved}`,
  },
};

/** An owner enters his tenant. */
export const tenantSide: PartySide = {
  type: 'TNT',
  title: 'Tenant Details',
  name: nameField(
    'Tenant Name',
    'Enter Tenant Name as per PAN card',
    'Tenant name cannot be blank',
  ),
  checks: [
    ['name', 'Please enter valid tenant name'],
    ['mobileNo', 'Please enter valid mobile number'],
    ['pan', 'Please enter valid PAN number'],
    ['otherPan', `${otherTenant} `],
    ['emailId', 'Please enter valid email-id'],
    ['vpa', 'Please enter valid vpa'],
  ],
  otherPan: otherTenant,
  add: {
    view: views.OWNER_MANAGE_ADD_TENANT_PAGE,
    button: 'Add Tenant',
    question: [
      'Would you like to save this property details without adding tenant ?',
      'Continue to add tenant details',
    ],
    events: {
      pressed: events.SAVE_TENANT,
      panAnswered: events.OWNED_PROPERTIES_ADD_VERIFY_PAN_SUCCESS,
      panFailed: events.OWNED_PROPERTIES_ADD_VERIFY_PAN_FAILURE,
      vpaAnswered: events.OWNED_PROPERTIES_ADD_VERIFY_VPA_SUCCESS,
      vpaFailed: events.OWNED_PROPERTIES_ADD_VERIFY_VPA_FAILURE,
      saved: events.SAVE_TENANT_SUCCESS,
      failed: events.SAVE_TENANT_FAILURE,
    },
    declined: {
      text: 'Add Tenant Failed. Please try again after sometime. ',
      leaves: true,
      button: 'Ok',
    },
    withoutList: { text: `Failed to add tenant. ${mayBeSaved}`, button: 'Ok' },
  },
  change: {
    view: views.OWNER_MANAGE_UPDATE_TENANT_PAGE,
    button: 'Update Tenant',
    question: [
      'Would you like to save this property details without updating tenant',
      'Continue to update tenant details',
    ],
    events: {
      pressed: events.EDIT_TENANT,
      panAnswered: events.OWNED_PROPERTIES_UPDATE_VERIFY_PAN_SUCCESS,
      panFailed: events.OWNED_PROPERTIES_UPDATE_VERIFY_PAN_FAILURE,
      vpaAnswered: events.OWNED_PROPERTIES_UPDATE_VERIFY_VPA_SUCCESS,
      vpaFailed: events.OWNED_PROPERTIES_UPDATE_VERIFY_VPA_FAILURE,
      saved: events.EDIT_TENANT_SUCCESS,
      failed: events.EDIT_TENANT_FAILURE,
    },
    declined: {
      text: 'Failed to update tenant details. Please try again after sometime.',
      button: 'Ok',
    },
    withoutList: { text: `Failed to update tenant. ${mayBeSaved}` },
    unanswered: `Failed to update tenant details. ${mayBeSaved}`,
  },
};
