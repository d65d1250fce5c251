import { isSet } from '../../../common/flags';
import type { FatcaMasters } from '../../core/fatcaMasters';
import type { BeneficialOwner, OwnershipDetails } from '../../core/records';
import { isAlphabetic, isValidPan } from '../../core/textTests';
import type { FormField } from '../../kit/formTable';

export const MOST_OWNERS = 6;

export const genders = [
  { value: 'M', label: 'Male' },
  { value: 'F', label: 'Female' },
  { value: 'O', label: 'Transgender' },
];

export const newOwner = (SrNo: number): BeneficialOwner => ({
  SrNo,
  Name: '',
  Pan: '',
  Gender: '',
  Type: 0,
  Nationality: 0,
  AddressLine1: '',
  AddressLine2: '',
  AddressLine3: '',
  State: 0,
  City: '',
  Pin: '',
  Country: 0,
  AddressType: 0,
  CountryOfBirth: 0,
  CountryOfTaxResidence: 0,
});

/** The owners that a client has declared. */
export const ownersOf = ({ NoOfUBOs, UBODetails }: OwnershipDetails): BeneficialOwner[] =>
  (UBODetails ?? []).slice(0, Math.min(Number(NoOfUBOs) || 0, MOST_OWNERS)).map(owner => ({
    ...owner,
    Nationality: isSet(owner.Nationality) ? 1 : 0,
    CountryOfTaxResidence: isSet(owner.CountryOfTaxResidence) ? 1 : 0,
  }));

const onlyIndian = (fault: string) => ({
  kind: 'radios' as const,
  choices: [
    { value: 1, label: 'Indian' },
    { value: 0, label: 'Others' },
  ],
  fault: (value: string) => (isSet(value) ? undefined : fault),
  faultSince: 'start' as const,
});

export const ownerFields = (masters: FatcaMasters): FormField<BeneficialOwner>[] => [
  {
    kind: 'text',
    name: 'Name',
    label: 'Name',
    autoCapitalize: 'words',
    fault: name =>
      isAlphabetic(name) && name.length >= 3 ? undefined : 'Please enter a valid name',
  },
  {
    kind: 'text',
    name: 'Pan',
    label: 'PAN',
    autoCapitalize: 'characters',
    maxLength: 10,
    note: 'Controlling ownership interest means more than 15% of the property, capital or profits of the juridical person.',
    fault: pan => (isValidPan(pan) ? undefined : 'Please enter valid PAN no'),
    faultSince: 'start',
  },
  { kind: 'list', name: 'Gender', label: 'Gender', choices: genders },
  { kind: 'list', name: 'Type', label: 'Type', choices: masters.UBOTypeMaster },
  {
    name: 'Nationality',
    label: 'Nationality',
    ...onlyIndian('UBO holding Nationality other than India not allowed to transact'),
  },
  {
    kind: 'text',
    name: 'AddressLine1',
    label: 'Address Line 1',
    placeholder: 'Flat No./House No',
  },
  { kind: 'text', name: 'AddressLine2', label: 'Address Line 2', placeholder: 'Society/Street' },
  { kind: 'text', name: 'AddressLine3', label: 'Address Line 3', placeholder: 'Locality/Area' },
  { kind: 'list', name: 'State', label: 'State', choices: masters.StateMaster },
  {
    kind: 'text',
    name: 'City',
    label: 'City',
    fault: city => (isAlphabetic(city) ? undefined : 'Please enter only alphabets'),
  },
  {
    kind: 'text',
    name: 'Pin',
    label: 'Pin',
    keyboardType: 'number-pad',
    returnKeyType: 'done',
    fault: pin => (pin.length === 6 ? undefined : 'Please enter valid PIN'),
    faultSince: 'leave',
  },
  { kind: 'list', name: 'Country', label: 'Country', choices: masters.CountryOfBirthMaster },
  {
    kind: 'list',
    name: 'AddressType',
    label: 'Address Type',
    choices: masters.AddressTypeMaster,
  },
  {
    kind: 'list',
    name: 'CountryOfBirth',
    label: 'Country of Birth',
    choices: masters.CountryOfBirthMaster,
  },
  {
    name: 'CountryOfTaxResidence',
    label: 'Country of Tax Residence',
    ...onlyIndian('UBO having Country of Tax Residency other than India not allowed to transact'),
  },
];
