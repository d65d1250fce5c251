import type { DropdownItem } from '../../core/dropdownItem';
import { amountRules, amountText } from '../../core/money';
import { type LandlordTenant, partiesOn } from '../../core/party';
import { rentRemarks } from '../../core/payment';
import type { RentProperty } from '../../core/property';
import { upiAddressRules } from '../../core/upi';
import { type InputConfig, isValidText } from '../../kit/fields/inputConfig';

/** Whose rent a classic form is about, and how much of it. */
export interface RentEntry {
  property?: RentProperty;
  /** Those who are linked to the property. */
  parties: LandlordTenant[];
  /** The landlord who is paid, or the tenant who is asked. */
  party?: LandlordTenant;
  amount: string;
  remarks: string;
}

/** The entry of a form that is filled in. */
export type WholeEntry = Required<RentEntry>;

/** A property has been chosen. Its landlord or tenant is too, when it has only one. */
export function entryFor(property: RentProperty | undefined, all: LandlordTenant[]): RentEntry {
  const parties = property ? partiesOn(property.propertyId, all) : [];
  const [party] = parties.length === 1 ? parties : [];
  return { property, parties, party, ...firstTexts(property) };
}

export function firstTexts(property: RentProperty | undefined) {
  return { amount: amountText(property?.rentAmount), remarks: rentRemarks() };
}

/** What can be wrong with an entry; `unlinked` is a property that nobody is linked to. */
export function entryFaults(
  { property, parties, party, amount, remarks }: RentEntry,
  rules: { amount: InputConfig; remarks: InputConfig },
) {
  return {
    property: !property,
    party: parties.length > 0 && !party,
    amount: party !== undefined && !isValidText(amount, rules.amount),
    remarks: party !== undefined && !isValidText(remarks, rules.remarks),
    unlinked: !party,
  };
}

export function isWhole(entry: RentEntry): entry is WholeEntry {
  return entry.property !== undefined && entry.party !== undefined;
}

export const classicAmountField = {
  ...amountRules,
  label: 'Amount',
  placeholder: 'Please enter Amount',
  errorMsgs: ['Amount cannot be blank', 'First number cannot be zero', 'Please enter numbers only'],
} satisfies InputConfig;

export const classicRemarksField = {
  label: 'Remarks',
  placeholder: 'Please enter Remarks',
  regexp: /^[a-zA-Z0-9\s]{1,20}$/,
  isRequired: true,
  minLength: 1,
  maxLength: 20,
  errorMsgs: [
    'Remarks cannot be blank',
    'Please enter remarks',
    'Please enter alphanumeric characters only',
  ],
} satisfies InputConfig;

/** The UPI address of a landlord or tenant. */
export const classicUpiAddressField = {
  ...upiAddressRules,
  regexp: /^[a-zA-Z0-9_@.&-]{10,50}$/,
} satisfies InputConfig;

/** The customer's own UPI addresses, as the host lists them. */
export function ownAddressItems(addresses: string[] = []): DropdownItem[] {
  return addresses.map(entry => ({ id: entry, name: entry, label: entry }));
}
