import { isSet } from '../../common/flags';
import { CorporateStatusCodes } from './clientKinds';
import { type FatcaMasterEntry, type FatcaMasters, isSameCode } from './fatcaMasters';
import type {
  BeneficialOwner,
  ClientCodeRecord,
  FatcaDeclaration,
  FatcaHolder,
  NriTaxDetails,
  OwnershipDetails,
} from './records';
import { isValidPan } from './textTests';

interface Circumstances {
  client: Pick<ClientCodeRecord, 'IsNRIClient' | 'MWIClientType'> | null;
  /** Whether the KYC agency knows the client. */
  isKyc: boolean;
  masters: FatcaMasters;
}

/** Marks the declaration, its holders and its owners with whether they are complete. */
export function judgedDeclaration(
  declaration: FatcaDeclaration,
  { client, isKyc, masters }: Circumstances,
): FatcaDeclaration {
  const FatcaDetails = declaration.FatcaDetails.map(holder =>
    holder.Name ? { ...holder, isValid: isHolderValid(holder, client, masters) } : holder,
  );
  const holdersValid = FatcaDetails.every(holder => !holder.Name || holder.isValid);
  const ownership = isCorporate(client) ? judgedOwnership(declaration.HUFDetails) : undefined;
  const personValid =
    isKyc || (isFilled(declaration.Nationality) && isFilled(declaration.MaritalStatus));
  return {
    ...declaration,
    FatcaDetails,
    ...(ownership && { HUFDetails: ownership.details }),
    isValid: holdersValid && (ownership?.isValid ?? true) && personValid,
  };
}

export const isCorporate = (client: Circumstances['client']) =>
  client?.MWIClientType?.toLowerCase() === 'huf' ||
  CorporateStatusCodes.includes(client?.MWIClientType ?? '');

export const isPrimary = ({ HolderType }: FatcaHolder) => HolderType?.toLowerCase() === 'p';

function isHolderValid(
  holder: FatcaHolder,
  client: Circumstances['client'],
  masters: FatcaMasters,
): boolean {
  const isNri = isPrimary(holder) ? client?.IsNRIClient === 'True' : isSet(holder.IsNRI);
  if (isNri && !hasTaxCountries(holder)) return false;
  return (
    isOneOf(holder.CountryOfBirth, masters.CountryOfBirthMaster) &&
    isFilled(holder.PlaceOfBirth) &&
    isOneOf(holder.SourceOfWealth, masters.SourceOfWealthMaster) &&
    isOneOf(holder.GrossAnnualIncome, masters.GrossAnnualIncomeMaster) &&
    isOneOf(holder.Occupation, masters.OccupationMaster)
  );
}

function hasTaxCountries({ NoOfNRICountries, NRIDetails }: FatcaHolder): boolean {
  const countries = NRIDetails ?? [];
  const count = Number(NoOfNRICountries);
  return count >= 1 && count === countries.length && countries.every(hasTaxNumber);
}

function hasTaxNumber(country: NriTaxDetails): boolean {
  const hasEquivalent = isSet(country.IsTINFunctionalEquivalent) && Boolean(country.TINEquivalent);
  return (
    Boolean(country.CountrySrNo && country.CountryOfTaxResidence) &&
    (hasEquivalent || Boolean(country.PassportNumber))
  );
}

/** The first entry says how many people own the client and who they are; without one nothing is asked. */
function judgedOwnership(given: FatcaDeclaration['HUFDetails']) {
  if (!given) return { details: given, isValid: false };
  const [first, ...others] = Array.isArray(given) ? given : [given];
  if (!first) return { details: given, isValid: true };
  const count = Number(first.NoOfUBOs);
  const owners = (first.UBODetails ?? []).map((owner, index) =>
    index < count ? { ...owner, isValid: isOwnerValid(owner) } : owner,
  );
  const details: OwnershipDetails[] = [{ ...first, UBODetails: owners }, ...others];
  const named = owners.filter(owner => owner.Name).length;
  const isValid =
    count >= 1 && count === named && owners.slice(0, count).every(owner => owner.isValid);
  return { details, isValid };
}

function isOwnerValid({ isValid: _, ...owner }: BeneficialOwner): boolean {
  return (
    Object.values(owner).every(Boolean) &&
    isValidPan(owner.Pan ?? '') &&
    String(owner.Pin ?? '').length === 6
  );
}

const isFilled = (text: string | null | undefined) => Boolean(text?.trim());

const isOneOf = (code: FatcaMasterEntry['value'] | null | undefined, list: FatcaMasterEntry[]) =>
  code != null && code !== '' && list.some(({ value }) => isSameCode(code, value));
