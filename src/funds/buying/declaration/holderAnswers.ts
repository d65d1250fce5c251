import { isSet } from '../../../common/flags';
import { isSingleHolder } from '../../core/clientKinds';
import { isCorporate, isPrimary } from '../../core/fatcaRules';
import type {
  BeneficialOwner,
  ClientCodeRecord,
  FatcaDeclaration,
  FatcaHolder,
} from '../../core/records';
import type { Code } from '../../kit/formTable';
import { ownersOf } from './owners';
import { newTaxCountry, type TaxCountry, taxCountryOf, taxDetailsOf } from './taxCountries';

/** What the form asks about one holder. Nothing is an empty text. */
export interface HolderAnswers {
  Name: string;
  PlaceOfBirth: string;
  CountryOfBirth: Code;
  Occupation: Code;
  GrossAnnualIncome: Code;
  SourceOfWealth: Code;
  PoliticalStatus: string;
  /** From here on it is about the primary holder, for all. */
  Gender: string;
  MaritalStatus: string;
  FathersName: string;
  SpousesName: string;
  ApplicantMotherName: string;
  ApplicantMaidenFirstName: string;
  Nationality: string;
  countries: TaxCountry[];
  EntityInvolved: Code;
  owners: BeneficialOwner[];
}

/** Which parts of the form a holder gets. */
export interface Asked {
  isPrimary: boolean;
  /** The KYC agency knows the client: nothing personal is asked. */
  isKyc: boolean;
  /** Pays taxes abroad. */
  isNri: boolean;
  /** Declares who owns the client. */
  isHuf: boolean;
}

export function askedOf(
  holder: FatcaHolder,
  client: ClientCodeRecord | null,
  isKyc: boolean,
): Asked {
  return {
    isPrimary: isPrimary(holder),
    isKyc,
    // A client of this country may have a joint holder abroad.
    isNri: client?.IsNRIClient === 'True' || (!isPrimary(holder) && isSet(holder.IsNRI)),
    isHuf: isPrimary(holder) && isCorporate(client),
  };
}

/** The holders that declare: a single holder alone, else all that have a name. */
export function declaringHolders(
  { FatcaDetails }: FatcaDeclaration,
  client: ClientCodeRecord | null,
): FatcaHolder[] {
  if (!isSingleHolder(client)) return FatcaDetails.filter(holder => holder.Name);
  return FatcaDetails.filter(isPrimary).slice(0, 1);
}

export function holderLabel(holder: FatcaHolder): string {
  if (isPrimary(holder)) return '1st Account Holder';
  return holder.HolderType === 'JH1' ? 'Joint Holder 1' : 'Join Holder 2';
}

/** Whether nothing is left to declare: a verified person doesn't wait for the other holders. */
export function isUpToDate(
  holder: FatcaHolder,
  declaration: FatcaDeclaration,
  { client, isKyc }: { client: ClientCodeRecord | null; isKyc: boolean },
): boolean {
  const isAlone = isKyc && !(isPrimary(holder) && isCorporate(client));
  return Boolean(holder.isValid && (isAlone || declaration.isValid));
}

const politicalAnswers = ['No', 'Yes', 'Relative'];

export function answersOf(holder: FatcaHolder, declaration: FatcaDeclaration): HolderAnswers {
  const name = declaration.FathersName ?? '';
  const isFather = declaration.ApplicantFatherOrSpouse === 'F';
  const initial = holder.PoliticalStatus?.charAt(0).toUpperCase();
  const ownership = ownershipOf(declaration);
  const countries = holder.NRIDetails?.map(taxCountryOf) ?? [];
  return {
    Name: holder.Name ?? '',
    PlaceOfBirth: holder.PlaceOfBirth ?? '',
    CountryOfBirth: holder.CountryOfBirth ?? '',
    Occupation: holder.Occupation ?? '',
    GrossAnnualIncome: holder.GrossAnnualIncome ?? '',
    SourceOfWealth: holder.SourceOfWealth ?? '',
    PoliticalStatus: politicalAnswers.find(answer => answer.charAt(0) === initial) ?? 'No',
    Gender: declaration.Gender ?? '',
    MaritalStatus: declaration.MaritalStatus ?? '',
    FathersName: isFather ? name : '',
    SpousesName: isFather ? '' : name,
    ApplicantMotherName: declaration.ApplicantMotherName ?? '',
    ApplicantMaidenFirstName: declaration.ApplicantMaidenFirstName ?? '',
    Nationality: declaration.Nationality ?? '',
    countries: countries.length
      ? countries
      : resized(countries, Number(holder.NoOfNRICountries) || 0, newTaxCountry),
    EntityInvolved: ownership?.EntityInvolved ?? '',
    owners: ownership ? ownersOf(ownership) : [],
  };
}

const ownershipOf = ({ HUFDetails }: FatcaDeclaration) =>
  Array.isArray(HUFDetails) ? HUFDetails[0] : HUFDetails;

/** A list of so many entries: those that there are, then new ones with their numbers. */
export const resized = <Entry>(
  entries: Entry[],
  count: number,
  create: (number: number) => Entry,
): Entry[] => Array.from({ length: count }, (_, index) => entries[index] ?? create(index + 1));

interface Declared {
  holder: FatcaHolder;
  /** All that declare. */
  holders: FatcaHolder[];
  asked: Asked;
  answers: HolderAnswers;
}

/** The declaration with the answers about one of its holders. */
export function answeredDeclaration(
  declaration: FatcaDeclaration,
  { holder, holders, asked, answers }: Declared,
): FatcaDeclaration {
  const { EntityInvolved, owners } = answers;
  const answered = answeredHolder(holder, answers, asked.isNri);
  return {
    ...declaration,
    FatcaDetails: holders.map(one => (one === holder ? answered : one)),
    ...(asked.isHuf && {
      HUFDetails: [{ NoOfUBOs: owners.length, EntityInvolved, UBODetails: owners }],
    }),
    ...(asked.isPrimary && { IsHuf: asked.isHuf ? 1 : 0 }),
    ...(asked.isPrimary && !asked.isKyc && personOf(answers)),
  };
}

function answeredHolder(holder: FatcaHolder, answers: HolderAnswers, isNri: boolean): FatcaHolder {
  const { countries } = answers;
  return {
    ...holder,
    CountryOfBirth: Number(answers.CountryOfBirth),
    PlaceOfBirth: answers.PlaceOfBirth,
    AddressType: '1',
    OccupationType: '1',
    SourceOfWealth: Number(answers.SourceOfWealth),
    GrossAnnualIncome: Number(answers.GrossAnnualIncome),
    PoliticalStatus: answers.PoliticalStatus,
    Networth: 1_000_000,
    Occupation: Number(answers.Occupation),
    IsNRI: isNri ? 1 : 0,
    ...(isNri && {
      NoOfNRICountries: countries.length,
      NRIDetails: countries.map(country => taxDetailsOf(country, holder.HolderType)),
    }),
  };
}

export const isWoman = ({ Gender }: HolderAnswers) => Gender === 'F';
/** She gives the name of her husband, everybody else that of their father. */
export const givesSpouse = (answers: HolderAnswers) =>
  isWoman(answers) && answers.MaritalStatus === 'M';

const personOf = (answers: HolderAnswers) => ({
  FathersName: givesSpouse(answers) ? answers.SpousesName : answers.FathersName,
  ApplicantFatherOrSpouse: givesSpouse(answers) ? 'S' : 'F',
  Gender: answers.Gender,
  MaritalStatus: answers.MaritalStatus,
  ApplicantMotherName: answers.ApplicantMotherName,
  ApplicantMaidenFirstName: isWoman(answers) ? answers.ApplicantMaidenFirstName : '',
  Nationality: answers.Nationality,
});
