import { addDays, addMonths, type Day, dayOf, daysBetween } from '../../../common/kolkata';
import { rentScreenNames as views } from '../../../shell/rentAnalytics';
import { dayIn } from '../../core/dates';
import type { DropdownItem } from '../../core/dropdownItem';
import { chargeRules } from '../../core/money';
import type { PropertyCharge, PropertyEntry, RentProperty } from '../../core/property';
import { hasOwnFrequency, keptCharge } from '../../core/propertyEntry';
import { firstChoice } from '../../kit/dropdownRules';
import {
  fieldsOver,
  firstFault,
  type InputConfig,
  isEdited,
  isValidText,
  wrongTexts,
} from '../../kit/fields/inputConfig';
import type { PinPlace } from '../../kit/usePinPlace';
import { frequencies } from '../../payments/classic/series';
import { propertyFields as newerFields } from '../../properties/propertyRules';

/** A property as the form holds it: days are "YYYY-MM-DD", what isn't chosen yet is empty. */
export interface PropertyInput {
  name: string;
  type: string;
  address: string;
  pin: string;
  aggrementStartDt: string;
  aggrementEndDt: string;
  rentAmount: string;
  dueDt: string;
  payFrequency: string;
  charges: ChargeInput[];
}

/** One of the stored charges beside the rent. */
export interface ChargeInput {
  stored: PropertyCharge;
  amount: string;
  dueDt: string;
  payFrequency: string;
}

export const propertyTypes: DropdownItem[] = [
  { id: 1, name: 'r', label: 'Residential' },
  { id: 2, name: 'C', label: 'Commercial' },
];

export const classicPropertyFields = {
  name: {
    label: 'Name of Property',
    placeholder: 'Please enter property name',
    regexp: /^[a-zA-Z0-9_@.,\s]{3,40}$/,
    isRequired: true,
    minLength: 3,
    maxLength: 40,
    errorMsgs: [
      'Property name cannot be blank',
      'Please enter minimum 3 characters',
      'Please enter Characters , space & comma only',
    ],
  },
  address: {
    ...newerFields.address,
    placeholder: 'Please enter address (max 50 characters)',
    regexp: /^[a-zA-Z0-9./@#,\s-]{3,50}$/,
    maxLength: 50,
  },
  pin: { ...newerFields.pin, label: 'Pincode', placeholder: 'Please enter Pincode' },
  rentAmount: {
    label: 'Rent amount',
    placeholder: 'Please enter Rent amount',
    regexp: /^[1-9][0-9]*$/,
    isRequired: true,
    minLength: 1,
    maxLength: 10,
    keyBoardType: 'number-pad',
    errorMsgs: [
      'Rent amount cannot be blank',
      'First number cannot be zero',
      'Please enter numbers only',
    ],
  },
} satisfies Record<string, InputConfig>;

const shortAgreement =
  'Minimum difference between agreement start date and end date should be 3 months';

const checks = [
  ['name', 'Please enter valid property name.'],
  ['type', 'Please select property type.'],
  ['address', 'Please fill address.'],
  ['place', 'Please enter valid pincode.'],
  ['pin', 'Please enter valid pincode.'],
  ['state', 'Please enter state.'],
  ['city', 'Please fill city.'],
  ['start', 'Please select agreement start date'],
  ['end', 'Please select agreement end date'],
  ['order', 'Agreement end date should be greater than agreement start date.'],
  ['length', shortAgreement],
  ['rentAmount', 'Please enter valid rent amount.'],
  ['dueDt', 'Please select due date'],
  ['payFrequency', 'Please select payment frequency type.'],
] as const;

type Fault = (typeof checks)[number][0];

/** In what the form for a new property and that for a stored one differ. */
export interface PropertyMode {
  title: string;
  view: Record<'tenant' | 'owner', string>;
  pressed:
    | 'RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_BUTTON'
    | 'RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_BUTTON';
  /** How many years ahead the rent can be due for the first time. */
  dueYears: number;
  /** Texts that differ from those of `checks`. `false` leaves a check out. */
  checks: Partial<Record<Fault, string | false>>;
}

export const newPropertyMode: PropertyMode = {
  title: 'Add Property',
  view: {
    tenant: views.TENANT_MANAGE_ADD_PROPERTY_PAGE,
    owner: views.OWNER_MANAGE_ADD_PROPERTY_PAGE,
  },
  pressed: 'RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_BUTTON',
  dueYears: 5,
  checks: {},
};

export const storedPropertyMode: PropertyMode = {
  title: 'Update Property',
  view: {
    tenant: views.TENANT_MANAGE_UPDATE_PROPERTY_PAGE,
    owner: views.OWNER_MANAGE_UPDATE_PROPERTY_PAGE,
  },
  pressed: 'RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_BUTTON',
  dueYears: 15,
  checks: {
    name: 'Property Name mismatch with pattern.',
    pin: 'Please enter valid pin.',
    state: 'Please select state.',
    length: false,
    payFrequency: 'Please select payment Frequency type.',
  },
};

/** From tomorrow on. */
export function daysAhead(years: number): { minDate: Day; maxDate: Day } {
  const today = dayOf();
  return { minDate: addDays(today, 1), maxDate: addMonths(today, 12 * years) };
}

export function propertyInput(stored?: RentProperty): PropertyInput {
  return {
    name: stored?.name ?? '',
    type: firstChoice(propertyTypes, stored?.type)?.name ?? '',
    address: stored?.address ?? '',
    pin: stored?.pin ?? '',
    aggrementStartDt: dayIn(stored?.aggrementStartDt) ?? '',
    aggrementEndDt: dayIn(stored?.aggrementEndDt) ?? '',
    rentAmount: String(stored?.rentAmount || ''),
    dueDt: dayIn(stored?.dueDt) ?? '',
    payFrequency: firstChoice(frequencies, stored?.payFrequency)?.name ?? '',
    charges: (stored?.propertyCharge ?? []).map(charge => ({
      stored: charge,
      amount: String(charge.amount),
      dueDt: dayIn(charge.dueDt) ?? '',
      payFrequency: firstChoice(frequencies, charge.payFrequency)?.name ?? '',
    })),
  };
}

/** What the customer reads about the first thing that is wrong. What he hasn't changed isn't. */
export function classicPropertyFault(
  input: PropertyInput,
  { city, state, isRefused }: PinPlace,
  mode: PropertyMode,
  opened = propertyInput(),
): string | undefined {
  const { type, aggrementStartDt: start, aggrementEndDt: end, dueDt, payFrequency } = input;
  const wrong = wrongTexts(fieldsOver(classicPropertyFields, opened), input);
  const hasNewPin = isEdited(input, opened, 'pin');
  const told = checks.flatMap(([fault, text]) => {
    const own = mode.checks[fault] ?? text;
    return own ? [[fault, own] as const] : [];
  });
  return (
    firstFault(told, {
      ...wrong,
      type: !type,
      place: isRefused,
      state: !state && hasNewPin,
      city: !city && hasNewPin,
      start: !start,
      end: !end,
      order: end <= start && isEdited(input, opened, 'aggrementStartDt', 'aggrementEndDt'),
      length: daysBetween(start, end) < 91,
      dueDt: !dueDt,
      payFrequency: !payFrequency,
    }) ?? input.charges.flatMap(chargeFaults).at(-1)
  );
}

function chargeFaults({ stored, amount, payFrequency }: ChargeInput): string[] {
  const { name } = stored;
  // The newer form stores a charge of 0 with every property that has none.
  const isRight =
    (Number(amount) > 0 && isValidText(amount, chargeRules)) || Number(amount) === stored.amount;
  return [
    ...(hasOwnFrequency(stored) && !payFrequency
      ? [`Please select payment Frequency type for ${name}.`]
      : []),
    ...(isRight ? [] : [`Please enter valid amount for ${name}.`]),
  ];
}

/** The record that adds the property. */
export function addedProperty(
  input: PropertyInput,
  { city, state }: PinPlace,
  isTenant: boolean,
): PropertyEntry {
  return {
    propertyId: '',
    rentUserId: '',
    name: input.name,
    type: input.type,
    address: input.address,
    city,
    state,
    pin: input.pin,
    aggrementStartDt: input.aggrementStartDt,
    aggrementEndDt: input.aggrementEndDt,
    rentAmount: input.rentAmount,
    dueDt: input.dueDt,
    payFrequency: input.payFrequency,
    status: '',
    user_role: isTenant ? 'TNT' : 'LRD',
    additionalCharges: [],
  };
}

/** The record that changes a stored one. */
export function updatedProperty(
  input: PropertyInput,
  { city, state }: PinPlace,
  property: RentProperty,
  isTenant: boolean,
): PropertyEntry {
  return {
    additionalCharges: input.charges.map(({ stored, ...typed }) =>
      keptCharge({ ...stored, ...typed }, property, input),
    ),
    address: input.address,
    aggrementEndDt: input.aggrementEndDt,
    aggrementStartDt: input.aggrementStartDt,
    city,
    dueDt: input.dueDt,
    name: input.name,
    payFrequency: input.payFrequency,
    pin: input.pin,
    propertyChargeId: '',
    propertyId: property.propertyId,
    rentAmount: input.rentAmount,
    state,
    type: input.type,
    userRole: isTenant ? 'TNT' : 'LRD',
  };
}
