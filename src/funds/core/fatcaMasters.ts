import { figureOf, recordOf, textOf } from '../../common/reading';

/** The choices of the FATCA form come in lists; each has a number at the server and a name here. */
export const fatcaMasterMapping = {
  0: 'All',
  1: 'OccupationMaster',
  2: 'CountryOfBirthMaster',
  3: 'SourceOfWealthMaster',
  4: 'GrossAnnualIncomeMaster',
  5: 'OccupationTypeMaster',
  6: 'AddressTypeMaster',
  7: 'UBOTypeMaster',
  8: 'CityMaster',
  9: 'NRICountryMaster',
  10: 'StateMaster',
  11: 'UBOEntityMaster',
  12: 'TaxStatusMaster',
  13: 'VisaHolderTypeMaster',
  14: 'VisaHolderTypeDocumentMaster',
  15: 'NRITaxCountriesMaster',
} as const;

export type FatcaMasterName = Exclude<
  (typeof fatcaMasterMapping)[keyof typeof fatcaMasterMapping],
  'All'
>;

/** One choice of the form. */
export interface FatcaMasterEntry {
  value: string | number;
  label: string;
  MasterID: number;
}

export function readMasterEntry(row: unknown): FatcaMasterEntry {
  const { Code, Description, MasterID } = recordOf(row) ?? {};
  return { value: figureOf(Code) ?? '', label: textOf(Description), MasterID: Number(MasterID) };
}

export type FatcaMasters = Record<FatcaMasterName, FatcaMasterEntry[]>;

export const emptyFatcaMasters = (): FatcaMasters => {
  const names = Object.values(fatcaMasterMapping).filter(name => name !== 'All');
  return Object.fromEntries(names.map(name => [name, []])) as unknown as FatcaMasters;
};

type Code = FatcaMasterEntry['value'];

/** Codes come as texts or numbers. What goes out as the number 2 for "02" may come back as "2". */
export const isSameCode = (one: Code, other: Code) =>
  one === other || Number(one) === Number(other);
