import { expect, test } from 'vitest';
import { emptyFatcaMasters } from '../../core/fatcaMasters';
import { judgedDeclaration } from '../../core/fatcaRules';
import type { ClientCodeRecord, FatcaDeclaration, FatcaHolder } from '../../core/records';
import {
  answeredDeclaration,
  answersOf,
  askedOf,
  declaringHolders,
  type HolderAnswers,
  isUpToDate,
  resized,
} from './holderAnswers';
import { isDeclared } from './holderFields';
import { newOwner } from './owners';
import { newTaxCountry } from './taxCountries';

const list = (...values: string[]) => values.map(value => ({ value, label: value, MasterID: 0 }));
const masters = {
  ...emptyFatcaMasters(),
  CountryOfBirthMaster: list('91'),
  SourceOfWealthMaster: list('01'),
  GrossAnnualIncomeMaster: list('33'),
  OccupationMaster: list('02'),
  NRITaxCountriesMaster: list('65'),
  UBOEntityMaster: list('1'),
  UBOTypeMaster: list('C01'),
  StateMaster: list('MH'),
  AddressTypeMaster: list('2'),
};

const client = (more: Partial<ClientCodeRecord> = {}): ClientCodeRecord => ({
  MWIClientCode: 'MF1',
  ClientName: 'Asha Verma',
  ...more,
});

const primary: FatcaHolder = {
  Name: 'Asha Verma',
  HolderType: 'P',
  PlaceOfBirth: 'Pune',
  CountryOfBirth: '91',
  SourceOfWealth: '01',
  GrossAnnualIncome: 33,
  Occupation: 2,
};
const joint: FatcaHolder = { Name: 'Kiran Verma', HolderType: 'JH1' };
const declaration: FatcaDeclaration = {
  FatcaDetails: [primary, joint],
  HUFDetails: [],
  FathersName: 'Mahesh Verma',
  ApplicantFatherOrSpouse: 'F',
  MaritalStatus: 'M',
  Nationality: 'I',
};
const person: Partial<HolderAnswers> = {
  Gender: 'F',
  SpousesName: 'Rohan Verma',
  ApplicantMotherName: 'Leela',
  ApplicantMaidenFirstName: 'Asha Rao',
};

/** Answers the form of a holder, and says whether "Done" could be pressed. */
function answer(
  from: FatcaDeclaration,
  holder: FatcaHolder,
  more: Partial<HolderAnswers> = {},
  { isKyc = true, ...about }: Partial<ClientCodeRecord> & { isKyc?: boolean } = {},
) {
  const asked = askedOf(holder, client(about), isKyc);
  const answers = { ...answersOf(holder, from), ...more };
  const holders = declaringHolders(from, client(about));
  const answered = answeredDeclaration(from, { holder, holders, asked, answers });
  const after = judgedDeclaration(answered, { client: client(about), isKyc, masters });
  return { isDone: isDeclared(answers, asked, masters), after };
}

test('what was chosen about political exposure reads back, as a letter and as a word', () => {
  const read = ['R', 'r', 'Relative', 'Y', 'Yes', 'N', 'No', '', null, undefined].map(
    PoliticalStatus => answersOf({ ...primary, PoliticalStatus }, declaration).PoliticalStatus,
  );
  const others = ['No', 'No', 'No', 'No', 'No'];
  expect(read).toEqual(['Relative', 'Relative', 'Relative', 'Yes', 'Yes', ...others]);
});

test('a married woman gives the name of her husband', () => {
  const { isDone, after } = answer(declaration, primary, person, { isKyc: false });
  expect(isDone).toBe(true);
  expect(after).toMatchObject({ FathersName: 'Rohan Verma', ApplicantFatherOrSpouse: 'S' });
  const without = { ...person, SpousesName: '' };
  expect(answer(declaration, primary, without, { isKyc: false }).isDone).toBe(false);
});

test('a form that asks nothing personal leaves the names on record alone', () => {
  const woman = { ...declaration, Gender: 'F' };
  const { isDone, after } = answer(woman, primary, { PlaceOfBirth: 'New Delhi' });
  expect(isDone).toBe(true);
  expect(after).toMatchObject({ FathersName: 'Mahesh Verma', ApplicantFatherOrSpouse: 'F' });
  expect(after.FatcaDetails[0]).toMatchObject({ PlaceOfBirth: 'New Delhi', Occupation: 2 });
});

test('joint holders declare after the first, and the whole is complete with the last', () => {
  const born = {
    PlaceOfBirth: 'Pune',
    CountryOfBirth: '91',
    Occupation: '02',
    GrossAnnualIncome: '33',
    SourceOfWealth: '01',
  };
  const unverified = { isKyc: false };
  expect(answer(declaration, joint, born, unverified).isDone).toBe(false);
  const first = answer(declaration, primary, person, unverified).after;
  expect(first.isValid).toBe(false);
  const [, second] = first.FatcaDetails;
  const { isDone, after } = answer(first, second ?? joint, born, unverified);
  expect(isDone).toBe(true);
  expect(after).toMatchObject({ isValid: true, FathersName: 'Rohan Verma' });
  const upToDate = (from: FatcaDeclaration, isKyc: boolean) =>
    from.FatcaDetails.map(holder => isUpToDate(holder, from, { client: client(), isKyc }));
  expect(upToDate(first, false)).toEqual([false, false]);
  expect(upToDate(first, true)).toEqual([true, false]);
  expect(upToDate(after, false)).toEqual([true, true]);
});

test('a holder abroad names each tax country with its number, also beside a resident', () => {
  const [first, second] = resized([], 2, newTaxCountry);
  const singapore = { ...newTaxCountry(1), CountryOfTaxResidence: '65', number: 'Z9' };
  const abroad = { IsNRIClient: 'True' };
  const cases: [HolderAnswers['countries'], boolean][] = [
    [[], false],
    [[singapore], false],
    [[{ ...singapore, hasEquivalent: 1 }], true],
    [[{ ...singapore, hasEquivalent: 1, number: '' }], false],
    [[{ ...singapore, hasEquivalent: 0 }, second ?? singapore], false],
  ];
  for (const [countries, isDone] of cases) {
    expect(answer(declaration, primary, { countries }, abroad).isDone).toBe(isDone);
  }
  expect(first).toMatchObject({ CountrySrNo: 1 });

  const nri = { ...primary, HolderType: 'JH1', IsNRI: 1 };
  const countries = [{ ...singapore, hasEquivalent: 0 as const }];
  const { after } = answer({ ...declaration, FatcaDetails: [nri] }, nri, { countries });
  const [declared] = after.FatcaDetails;
  expect(declared).toMatchObject({ IsNRI: 1, NoOfNRICountries: 1, isValid: true });
  expect(declared?.NRIDetails?.[0]).toMatchObject({ PassportNumber: 'Z9', TINEquivalent: '' });
  expect(answersOf(declared ?? nri, after).countries).toMatchObject(countries);
});

test('a family or company names its owners, who are Indian', () => {
  const huf = { MWIClientType: 'HUF' };
  const owner = {
    ...newOwner(1),
    Name: 'Mahesh Verma',
    Pan: 'ABCPV1234K',
    Gender: 'M',
    Type: 'C01',
    Nationality: 1,
    AddressLine1: '14',
    AddressLine2: 'Lake View',
    AddressLine3: 'Camp',
    State: 'MH',
    City: 'Pune',
    Pin: '411001',
    Country: '91',
    AddressType: '2',
    CountryOfBirth: '91',
    CountryOfTaxResidence: 1,
  };
  const cases: [HolderAnswers['owners'], boolean][] = [
    [[], false],
    [[owner], true],
    [[owner, newOwner(2)], false],
    [[{ ...owner, Nationality: 0 }], false],
    [[{ ...owner, Pin: '41100' }], false],
    [[{ ...owner, City: 'Pune 1' }], false],
  ];
  for (const [owners, isDone] of cases) {
    const { isDone: done, after } = answer(
      declaration,
      primary,
      { owners, EntityInvolved: '1' },
      huf,
    );
    expect(done).toBe(isDone);
    if (done) expect(answersOf(primary, after).owners).toMatchObject([owner]);
  }
});

test('a single holder declares alone', () => {
  const names = (Holdingpattern: string) =>
    declaringHolders(declaration, client({ Holdingpattern })).map(({ Name }) => Name);
  expect(names('SI')).toEqual(['Asha Verma']);
  expect(names('JO')).toEqual(['Asha Verma', 'Kiran Verma']);
});
