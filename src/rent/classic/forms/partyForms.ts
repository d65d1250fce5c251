import type { AnalyticsEvent } from '../../../shell/analyticsEvent';
import { rentEventNames as events, rentScreenNames as views } from '../../../shell/rentAnalytics';
import { mayBeSaved } from '../../core/addOnce';
import { plainEmail } from '../../core/emailPatterns';
import type { BankAccount, PartyFields } from '../../core/party';
import type { RentSide } from '../../core/property';
import { firstFault, type InputConfig, wrongTexts } from '../../kit/fields/inputConfig';
import { personFields as newerFields } from '../../properties/partyFields';

type Field = keyof PartyFields | 'account';

/** An alert after which the customer stays on the form, or leaves it. */
interface Failure {
  text: string;
  leaves?: boolean;
}

/** The form while it adds somebody, or while it changes him. */
interface PartyMode {
  title: string;
  view: string;
  events: { pressed?: AnalyticsEvent; saved: AnalyticsEvent; failed: AnalyticsEvent };
  /** Confirms what was saved. Without it, the form just closes. */
  confirmation?: string;
  unanswered: Failure;
  /** The bank says "200" without its list. Without this, that counts as saved. */
  withoutList?: Failure;
}

/** Everything in which the form for a landlord differs from that for a tenant. */
export interface PartyForm {
  side: RentSide;
  fields: Record<Exclude<keyof PartyFields, 'propertyId'>, InputConfig>;
  /** What the customer reads about each fault, in the order in which they are told. */
  checks: readonly (readonly [field: Field, text: string])[];
  add: PartyMode;
  change: PartyMode;
}

const name = { isRequired: true, minLength: 3, maxLength: 40 } as const;
const nameFaults = [
  'Please enter minimum 3 characters',
  'Please enter Characters , space & comma only',
] as const;

/** The fields that are the same for both. */
const fields = {
  emailId: {
    label: 'E-mail ID',
    placeholder: 'Please enter E-mail ID',
    regexp: plainEmail,
    minLength: 10,
    maxLength: 50,
    keyBoardType: 'email-address',
    errorMsgs: [
      'Email ID cannot be blank',
      'Please enter minimum 10 characters',
      'Please enter valid email address',
    ],
  },
  pan: {
    ...newerFields.pan,
    label: 'PAN',
    placeholder: 'Please enter PAN Number',
    regexp: /^[A-Za-z]{5}[0-9]{4}[A-Za-z]$/,
  },
  vpa: {
    ...newerFields.vpa,
    label: 'VPA',
    placeholder: 'Please enter VPA',
    regexp: /^[a-zA-Z0-9_@.&-]{10,50}$/,
  },
} satisfies Record<string, InputConfig>;

const commonChecks = [
  ['mobileNo', 'Please Enter valid mobile number'],
  ['emailId', 'Please Enter valid Email-id'],
  ['pan', 'Please Enter valid PAN Number'],
  ['vpa', 'Please Enter valid Vpa'],
] as const;

const landlordLost = {
  text: `Failed to update landlord Details. ${mayBeSaved}`,
  leaves: true,
};
const tenantLost = { text: `Failed to update tenant. ${mayBeSaved}` };

export const landlordForm: PartyForm = {
  side: 'LRD',
  fields: {
    ...fields,
    name: {
      ...name,
      label: 'Landlord Name',
      placeholder: 'Please enter landlord name',
      regexp: /^[a-zA-Z0-9_@.\s]{3,40}$/,
      errorMsgs: ['Landlord name cannot be blank', ...nameFaults],
    },
    pan: { ...fields.pan, placeholder: 'Please enter PAN number' },
    mobileNo: {
      ...newerFields.mobileNo,
      placeholder: 'Please enter mobile number',
      errorMsgs: [
        'Mobile number cannot be blank',
        'Please enter valid mobile number',
        'Please enter valid number',
      ],
    },
  },
  checks: [
    ['name', 'Please Enter name for Owner'],
    ...commonChecks,
    ['propertyId', 'Please Select property Name'],
    ['account', 'Please add account for LandLord'],
  ],
  add: {
    title: 'Add LandLord',
    view: views.TENANT_MANAGE_ADD_LANDLORD_PAGE,
    events: {
      pressed: events.SAVE_LANDLORD,
      saved: events.SAVE_LANDLORD_SUCCESS,
      failed: events.SAVE_LANDLORD_FAILURE,
    },
    confirmation: 'Owner saved successfully.',
    unanswered: { text: `Please try after sometime. ${mayBeSaved}` },
  },
  change: {
    title: 'Update Landlord',
    view: views.TENANT_MANAGE_UPDATE_LANDLORD_PAGE,
    events: { saved: events.EDIT_LANDLORD_SUCCESS, failed: events.EDIT_LANDLORD_FAILURE },
    confirmation: 'Landlord Details updated successfully',
    unanswered: landlordLost,
    withoutList: landlordLost,
  },
};

export const tenantForm: PartyForm = {
  side: 'TNT',
  fields: {
    ...fields,
    name: {
      ...name,
      label: 'Tenant Name',
      placeholder: 'Please enter Tenant Name',
      regexp: /^[a-zA-Z0-9\s]{3,40}$/,
      errorMsgs: ['Tenant name cannot be blank', ...nameFaults],
    },
    mobileNo: {
      ...newerFields.mobileNo,
      placeholder: 'Please enter Mobile Number',
      errorMsgs: [
        'Mobile Number cannot be blank',
        'Please enter valid mobile number',
        'Please enter valid mobile number',
      ],
    },
  },
  checks: [
    ['name', 'Please Enter name for tenant'],
    ...commonChecks,
    ['propertyId', 'Please Select property Name'],
  ],
  add: {
    title: 'Add Tenant',
    view: views.OWNER_MANAGE_ADD_TENANT_PAGE,
    events: {
      pressed: events.SAVE_TENANT,
      saved: events.SAVE_TENANT_SUCCESS,
      failed: events.SAVE_TENANT_FAILURE,
    },
    unanswered: { text: `Failed to add tenant. ${mayBeSaved}`, leaves: true },
  },
  change: {
    title: 'Update Tenant',
    view: views.OWNER_MANAGE_UPDATE_TENANT_PAGE,
    events: { saved: events.EDIT_TENANT_SUCCESS, failed: events.EDIT_TENANT_FAILURE },
    confirmation: 'Tenant details updated successfully',
    unanswered: { ...tenantLost, leaves: true },
    withoutList: tenantLost,
  },
};

/** What the customer reads about the first thing that is wrong. Of an account, the name tells that there is one. */
export function partyFault(
  { fields, checks }: PartyForm,
  person: PartyFields,
  account: BankAccount,
): string | undefined {
  return firstFault(checks, {
    ...wrongTexts(fields, person),
    propertyId: !person.propertyId,
    account: !account.accName,
  });
}
