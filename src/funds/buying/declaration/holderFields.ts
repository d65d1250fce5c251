import type { FatcaMasters } from '../../core/fatcaMasters';
import { hasWhiteSpace, isAlphabetic } from '../../core/textTests';
import { type FormField, isFilledIn } from '../../kit/formTable';
import { type Asked, givesSpouse, type HolderAnswers, isWoman } from './holderAnswers';
import { genders, ownerFields } from './owners';
import { taxCountryFields } from './taxCountries';

const choicesOf = (...labels: string[]) => labels.map(label => ({ value: label, label }));

const personName = { kind: 'text', autoCapitalize: 'words', minLength: 2 } as const;

export const personFields: FormField<HolderAnswers>[] = [
  { kind: 'list', name: 'Gender', label: 'Gender', choices: genders },
  {
    kind: 'list',
    name: 'MaritalStatus',
    label: 'Marital Status',
    choices: [
      { value: 'M', label: 'Married' },
      { value: 'U', label: 'Unmarried' },
      { value: 'O', label: 'Others' },
    ],
  },
  {
    ...personName,
    name: 'SpousesName',
    label: 'Applicant’s Spouse’s Name',
    shown: givesSpouse,
  },
  {
    ...personName,
    name: 'FathersName',
    label: 'Applicant’s Father’s Name',
    shown: answers => !givesSpouse(answers),
  },
  { ...personName, name: 'ApplicantMotherName', label: "Applicant's Mother's Name" },
  {
    ...personName,
    name: 'ApplicantMaidenFirstName',
    label: "Applicant's Maiden Name",
    shown: isWoman,
  },
  {
    kind: 'list',
    name: 'Nationality',
    label: 'Nationality',
    choices: [
      { value: 'I', label: 'Indian' },
      { value: 'O', label: 'Others' },
    ],
  },
];

export const holderFields = (masters: FatcaMasters): FormField<HolderAnswers>[] => [
  {
    kind: 'text',
    name: 'PlaceOfBirth',
    label: 'Place of Birth',
    autoCapitalize: 'words',
    minLength: 3,
    fault: placeFault,
  },
  {
    kind: 'list',
    name: 'CountryOfBirth',
    label: 'Country of Birth',
    choices: masters.CountryOfBirthMaster,
  },
  { kind: 'list', name: 'Occupation', label: 'Occupation', choices: masters.OccupationMaster },
  {
    kind: 'list',
    name: 'GrossAnnualIncome',
    label: 'Gross Annual Income',
    choices: masters.GrossAnnualIncomeMaster,
  },
  {
    kind: 'list',
    name: 'SourceOfWealth',
    label: 'Source of Wealth',
    choices: masters.SourceOfWealthMaster,
  },
  {
    kind: 'answers',
    name: 'PoliticalStatus',
    label: 'Are you politically exposed ?',
    choices: choicesOf('No', 'Yes', 'Relative'),
  },
];

function placeFault(place: string): string | undefined {
  if (isAlphabetic(place)) return undefined;
  return hasWhiteSpace(place) ? 'Please remove blank spaces.' : 'Please enter only alphabets.';
}

export const entityField = (masters: FatcaMasters): FormField<HolderAnswers> => ({
  kind: 'list',
  name: 'EntityInvolved',
  label: 'Entity Involved',
  choices: masters.UBOEntityMaster,
});

/** Whether what must be known about the primary holder is; joint holders wait for it. */
export const hasPerson = (answers: HolderAnswers, { isKyc }: Asked) =>
  isKyc || isFilledIn(personFields, answers);

/** Whether the form has all that is asked about a holder. */
export function isDeclared(answers: HolderAnswers, asked: Asked, masters: FatcaMasters): boolean {
  const { countries, owners } = answers;
  const hasCountries = () =>
    countries.length > 0 &&
    countries.every(country => isFilledIn(taxCountryFields(masters), country));
  const hasOwners = () =>
    isFilledIn([entityField(masters)], answers) &&
    owners.length > 0 &&
    owners.every(owner => isFilledIn(ownerFields(masters), owner));
  return (
    isFilledIn(holderFields(masters), answers) &&
    hasPerson(answers, asked) &&
    (!asked.isNri || hasCountries()) &&
    (!asked.isHuf || hasOwners())
  );
}
