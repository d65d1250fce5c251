import { isSet } from '../../../common/flags';
import type { FatcaMasters } from '../../core/fatcaMasters';
import type { FatcaHolder, NriTaxDetails } from '../../core/records';
import type { Code, FormField } from '../../kit/formTable';

/** A country in which a holder pays taxes, as the form has it: with one number, whichever it is. */
export interface TaxCountry {
  CountrySrNo: Code;
  CountryOfTaxResidence: Code;
  /** 1 when the country gives a tax number, 0 when the passport's number stands for it, empty before the answer. */
  hasEquivalent: 0 | 1 | '';
  number: string;
}

export const newTaxCountry = (CountrySrNo: number): TaxCountry => ({
  CountrySrNo,
  CountryOfTaxResidence: '',
  hasEquivalent: '',
  number: '',
});

export function taxCountryOf(details: NriTaxDetails): TaxCountry {
  const { IsTINFunctionalEquivalent: answer, TINEquivalent, PassportNumber } = details;
  const hasEquivalent = isSet(answer);
  return {
    CountrySrNo: details.CountrySrNo ?? '',
    CountryOfTaxResidence: details.CountryOfTaxResidence ?? '',
    hasEquivalent: answer == null || answer === '' ? '' : hasEquivalent ? 1 : 0,
    number: (hasEquivalent ? TINEquivalent : PassportNumber) ?? '',
  };
}

export const taxDetailsOf = (
  { hasEquivalent, number, ...country }: TaxCountry,
  HolderType: FatcaHolder['HolderType'],
) => ({
  CountrySrNo: country.CountrySrNo,
  CountryOfTaxResidence: String(country.CountryOfTaxResidence),
  IsTINFunctionalEquivalent: hasEquivalent === 1,
  TINEquivalent: hasEquivalent === 1 ? number : '',
  PassportNumber: hasEquivalent === 1 ? '' : number,
  HolderType,
});

export const taxCountryFields = (masters: FatcaMasters): FormField<TaxCountry>[] => [
  {
    kind: 'list',
    name: 'CountryOfTaxResidence',
    label: 'Country of Residence For TAX Purposes',
    choices: masters.NRITaxCountriesMaster,
  },
  {
    kind: 'list',
    name: 'hasEquivalent',
    label: 'Are you holding TIN/Functional equivalent of your country of Tax Residence ?',
    choices: [
      { value: 1, label: 'Yes' },
      { value: 0, label: 'No' },
    ],
  },
  {
    kind: 'text',
    name: 'number',
    label: ({ hasEquivalent }) =>
      hasEquivalent === 1 ? 'TIN/Functional Equivalent Number' : 'Passport Number',
  },
];
