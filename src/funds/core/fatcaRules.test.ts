import { expect, test } from 'vitest';
import { emptyFatcaMasters } from './fatcaMasters';
import { judgedDeclaration } from './fatcaRules';
import type { BeneficialOwner, FatcaDeclaration, FatcaHolder } from './records';

const list = (value: string) => [{ value, label: value, MasterID: 0 }];
const masters = {
  ...emptyFatcaMasters(),
  CountryOfBirthMaster: list('91'),
  SourceOfWealthMaster: list('01'),
  GrossAnnualIncomeMaster: list('33'),
  OccupationMaster: list('02'),
};

const resident: FatcaHolder = {
  Name: 'Asha Verma',
  HolderType: 'P',
  CountryOfBirth: 91,
  PlaceOfBirth: 'Pune',
  SourceOfWealth: '01',
  GrossAnnualIncome: '33',
  Occupation: 2,
};
const country = { CountrySrNo: 1, CountryOfTaxResidence: 'SG', PassportNumber: 'Z123' };
const abroad = { ...resident, NoOfNRICountries: 1, NRIDetails: [country] };
const owner = { Name: 'Ravi', Pan: 'ABCPV1234K', Pin: '411001' };
const owned = (NoOfUBOs: number, ...UBODetails: BeneficialOwner[]) => ({
  HUFDetails: [{ NoOfUBOs, UBODetails }],
});

function isValid(declaration: Partial<FatcaDeclaration>, client = {}, isKyc = true): boolean {
  const whole = { FatcaDetails: [resident], ...declaration };
  return Boolean(judgedDeclaration(whole, { client, isKyc, masters }).isValid);
}

test('a declaration is complete when every holder and owner is', () => {
  const nri = { IsNRIClient: 'True' };
  const company = { MWIClientType: 'Company' };
  const cases: [Parameters<typeof isValid>, boolean][] = [
    [[{}], true],
    [[{ FatcaDetails: [{ ...resident, PlaceOfBirth: ' ' }] }], false],
    [[{}, nri], false],
    [[{ FatcaDetails: [{ ...resident, HolderType: 'p' }] }, nri], false],
    [[{ FatcaDetails: [{ ...resident, NRIDetails: null }] }, nri], false],
    [[{ FatcaDetails: [{ ...resident, Occupation: '2' }] }], true],
    [[{ FatcaDetails: [{ ...resident, Occupation: 'S' }] }], false],
    [[{ FatcaDetails: [abroad] }, nri], true],
    [[{ FatcaDetails: [{ ...abroad, NoOfNRICountries: 2 }] }, nri], false],
    [[{ FatcaDetails: [resident, { ...resident, HolderType: 'S', IsNRI: 1 }] }], false],
    [[{}, company], false],
    [[owned(1, owner), company], true],
    [[owned(2, owner, owner, owner), company], false],
    [[owned(1, { ...owner, Pin: '4110' }), company], false],
    [[{ Nationality: 'IN', MaritalStatus: '' }, {}, false], false],
    [[{ Nationality: 'IN', MaritalStatus: 'Single' }, {}, false], true],
  ];
  for (const [input, valid] of cases) expect(isValid(...input), JSON.stringify(input)).toBe(valid);
});

test('an incomplete holder leaves the marks of the others alone', () => {
  const broken = { ...abroad, NoOfNRICountries: 2 };
  const { FatcaDetails } = judgedDeclaration(
    { FatcaDetails: [broken, { ...resident, HolderType: 'S' }] },
    { client: { IsNRIClient: 'True' }, isKyc: true, masters },
  );
  expect(FatcaDetails.map(holder => holder.isValid)).toEqual([false, true]);
});
