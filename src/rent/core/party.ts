import type { DropdownItem } from './dropdownItem';
import type { RentSide } from './property';

/** The bank account of a landlord. A tenant carries an empty one. */
export interface BankAccount {
  /** "OTHERS" is another bank. See `isOwnBank` for the bank itself. */
  accBank?: string;
  accName?: string;
  accNo?: string;
  /** "SA" savings, "CA" current. */
  accType?: string | null;
  ifscCode?: string;
  landlordTenantId?: string;
  nickName?: string;
  payeeId?: string;
  beneficiaryID?: string;
  acountId?: string;
  status?: string;
}

/** The screens write two words for an account at the bank itself. */
export function isOwnBank(account: BankAccount | undefined): boolean {
  return account?.accBank === 'OWN' || account?.accBank === 'QORVI';
}

/** The landlord of a property that the customer rents, or a tenant of one that he owns. */
export interface LandlordTenant {
  landlordTenantId: string;
  type: RentSide;
  name: string;
  mobileNo: string;
  emailId: string;
  pan: string;
  dob?: string;
  aadhar?: string;
  vpa: string;
  propertyId: string;
  payeeId?: string;
  /** Present once rent between the two can be collected by card and net banking. */
  qoid?: string;
  /** Whether the rent of the current period is paid. */
  lastPaidFlag?: 1 | 0 | boolean | null;
  /** Consent to share the credit score: "P" asked for, "S" given. */
  cbilAproveStatus?: string | null;
  cbilScore?: number | string;
  cbilRange?: string;
  account?: BankAccount;
}

/** A party as the forms write it. An update names the party under `landLordTenantId`, capital L. */
export interface PartyEntry
  extends Pick<
    LandlordTenant,
    'name' | 'mobileNo' | 'emailId' | 'pan' | 'dob' | 'aadhar' | 'vpa' | 'propertyId' | 'account'
  > {
  landLordTenantId?: string;
}

type Parties = LandlordTenant[] | null | undefined;

export function getLandlords(parties: Parties) {
  const landlords = partiesOf('LRD', parties);
  return { landlords, landlordsDD: landlords.map(partyItem) };
}

export function getTenants(parties: Parties) {
  const tenants = partiesOf('TNT', parties);
  return { tenants, tenantsDD: tenants.map(partyItem) };
}

export function partyItem({ landlordTenantId, vpa, name }: LandlordTenant): DropdownItem {
  return { id: landlordTenantId, name: vpa, label: name };
}

function partiesOf(type: RentSide, parties: Parties): LandlordTenant[] {
  return (parties ?? []).filter(party => party.type === type);
}
