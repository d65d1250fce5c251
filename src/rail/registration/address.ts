import type { FieldRule } from '../kit/checkedForm';
import { countryId, INDIA } from './detailRules';

/** Where the new customer lives, or where he works. */
export interface Address {
  address: string;
  /** Two lines that may stay empty. The operator doesn't take them. */
  address1: string;
  address2: string;
  countryId: string;
  pinCode: string;
  city: string;
  state: string;
  postOffice: string;
  landlineNumber: string;
}

export type AddressPart = keyof Address;

export const noAddress: Address = {
  address: '',
  address1: '',
  address2: '',
  countryId: INDIA,
  pinCode: '',
  city: '',
  state: '',
  postOffice: '',
  landlineNumber: '',
};

const address = /^.{3,235}$/;
const place = /^.{1,100}$/;

const placeRules: FieldRule<AddressPart>[] = [
  { field: 'pinCode', accepts: /^\d{4,6}$/, fault: 'Enter pincode' },
  { field: 'city', accepts: place, fault: 'Enter city' },
  { field: 'state', accepts: place, fault: 'Enter state' },
  { field: 'postOffice', accepts: place, fault: 'Select postOffice' },
  { field: 'landlineNumber', accepts: /^\d{10}$/, fault: 'Enter landline Number' },
];

export const homeRules: FieldRule<AddressPart>[] = [
  { field: 'address', accepts: address, fault: 'Enter address1' },
  ...placeRules,
];

export const officeRules: FieldRule<AddressPart>[] = [
  { field: 'address', accepts: address, fault: 'Enter Office address1' },
  { field: 'countryId', accepts: countryId, fault: 'Select Country', note: 'Select Country' },
  ...placeRules,
];

/** State and post office come from the pincode and the city: which of the two is missing. */
export function placeFault({ pinCode, city }: Address): string | undefined {
  if (pinCode.length !== 6)
    return city ? 'Please enter valid Pincode' : 'Please enter Pincode & City';
  return city ? undefined : 'Please enter city';
}
