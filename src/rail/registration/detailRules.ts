import { isEmail } from '../core/email';
import { dayOfJourney, isOlderThan } from '../core/journeyTimes';
import type { AccountDetails, PersonalDetails } from '../core/records';
import type { FieldRule } from '../kit/checkedForm';

/** India in the operator's list of countries. */
export const INDIA = '94';

export const accountRules: FieldRule<keyof AccountDetails>[] = [
  { field: 'userName', accepts: /^\w{3,10}$/, fault: 'Enter valid username' },
  { field: 'securityQuestion', accepts: /^\d{1,2}$/, fault: 'Select security Question' },
  { field: 'securityAns', accepts: /^.{1,100}$/, fault: 'Enter security answer' },
  { field: 'prefLanguage', accepts: /^[A-Z]{1,3}$/i, fault: 'Select preferred language' },
];

const name = /^[A-Z]{1,30}$/i;
export const countryId = /^\d{1,3}$/;

export const personalRules: FieldRule<keyof PersonalDetails>[] = [
  {
    field: 'firstName',
    accepts: name,
    fault: 'Enter first name',
    note: 'Only alphabet[A-Z,a-z] are allowed between 1 to 30 character.',
  },
  {
    field: 'lastName',
    accepts: name,
    fault: 'Enter last name',
    note: 'Only alphabet[A-Z,a-z]  are allowed between 1 to 30 character.',
  },
  { field: 'gender', accepts: /^[MFT]$/, fault: 'Select gender' },
  { field: 'martialStatus', accepts: /^[MU]$/, fault: 'Select martial status' },
  { field: 'dob', accepts: /^[\d-]{10}$/, fault: 'Select date of birth' },
  { field: 'dob', accepts: { test: isGrownUp }, fault: 'User should be of minimum 18 years old.' },
  { field: 'occupation', accepts: /^\d{1,2}$/, fault: 'Select occupation' },
  { field: 'countryId', accepts: countryId, fault: 'Select Country' },
  { field: 'nationalityId', accepts: countryId, fault: 'Select nationality' },
  { field: 'email', accepts: { test: isEmail }, fault: 'Enter email ID' },
  { field: 'mobile', accepts: /^\d{10}$/, fault: 'Enter mobile number' },
];

function isGrownUp(dob: string): boolean {
  const birth = dayOfJourney(dob);
  return birth !== undefined && isOlderThan(birth, 18);
}
