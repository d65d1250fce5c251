import { type JsonRecord, recordReader, someText, textOf, textsOf } from '../../common/reading';
import type { DropdownItem } from './dropdownItem';
import { type RentSide, sideOf } from './property';

/** It goes back as it came when the landlord changes: the bank keeps what it is sent. */
const readAccount = recordReader({
  /** "OTHERS" is another bank. See `isOwnBank` for the bank itself. */
  accBank: someText,
  accName: someText,
  accNo: someText,
  /** "SA" savings, "CA" current. */
  accType: someText,
  ifscCode: someText,
  landlordTenantId: someText,
  nickName: someText,
  payeeId: someText,
  beneficiaryID: someText,
  acountId: someText,
  status: someText,
});

/** The bank account of a landlord. A tenant carries an empty one. */
export type BankAccount = ReturnType<typeof readAccount>;

/** The screens write two words for an account at the bank itself. */
export function isOwnBank(account: BankAccount | undefined): boolean {
  return account?.accBank === 'OWN' || account?.accBank === 'QORVI';
}

const partyTexts = [
  'landlordTenantId',
  'name',
  'mobileNo',
  'emailId',
  'pan',
  'dob',
  'aadhar',
  'vpa',
  'propertyId',
  'payeeId',
  'qoid',
  'cbilAproveStatus',
  'cbilRange',
] as const;

type PartyTexts = Record<(typeof partyTexts)[number], string>;

/** The landlord of a property that the customer rents, or a tenant of one that he owns. */
export interface LandlordTenant extends PartyTexts {
  type?: RentSide;
  /** Empty until rent between the two can be collected by card and net banking. */
  qoid: string;
  /** Whether the rent of the current period is paid. */
  lastPaidFlag: boolean;
  /** Consent to share the credit score: "P" asked for, "S" given. */
  cbilAproveStatus: string;
  cbilScore?: string;
  account: BankAccount;
}

export function readParty(record: JsonRecord): LandlordTenant {
  return {
    ...record,
    ...textsOf(record, ...partyTexts),
    type: sideOf(record.type),
    lastPaidFlag: [true, 1, '1'].some(paid => paid === record.lastPaidFlag),
    cbilScore: textOf(record.cbilScore) || undefined,
    account: readAccount(record.account),
  };
}

/** What a form asks of a party. */
export type PartyFields = Pick<
  PartyTexts,
  'name' | 'mobileNo' | 'emailId' | 'pan' | 'vpa' | 'propertyId'
>;

/** A party as the forms write it. An update names the party under `landLordTenantId`, capital L. */
export interface PartyEntry extends PartyFields {
  dob?: string;
  aadhar?: string;
  account?: BankAccount;
  landLordTenantId?: string;
}

type Parties = LandlordTenant[] | undefined;

export function getLandlords(parties: Parties) {
  const landlords = partiesOf('LRD', parties);
  return { landlords, landlordsDD: landlords.map(partyItem) };
}

export function getTenants(parties: Parties) {
  const tenants = partiesOf('TNT', parties);
  return { tenants, tenantsDD: tenants.map(partyItem) };
}

/** Names and UPI addresses are the same with other capitals, or with blanks around them. */
export function plain(text = ''): string {
  return text.trim().toLowerCase();
}

/** All by which a payment or a request can reach him. */
export function namesOf({ landlordTenantId, vpa, account }: LandlordTenant): string[] {
  return [landlordTenantId, vpa, account.accNo ?? ''];
}

/**
 * Whose account gets the money, when that isn't the landlord: who enters a new one over the former changes his name, but the
 * account stays.
 */
export function otherHolder({ name, account }: Paid): string | undefined {
  const holder = account?.accName || name;
  return plain(holder) === plain(name) ? undefined : holder;
}

type Paid = Pick<LandlordTenant, 'name'> & Partial<Pick<LandlordTenant, 'account'>>;

/** Those who are linked to a property. */
export function partiesOn(propertyId: string, parties: LandlordTenant[]): LandlordTenant[] {
  return parties.filter(party => party.propertyId === propertyId);
}

export function partyItem({ landlordTenantId, vpa, name, account }: LandlordTenant): DropdownItem {
  return { id: landlordTenantId, name: vpa, label: name, accountNo: account.accNo };
}

/** On the classic screens, landlords are known by the names that the customer has given their accounts. */
export function landlordItem(landlord: LandlordTenant): DropdownItem {
  return { ...partyItem(landlord), label: landlord.account.nickName || landlord.name };
}

function partiesOf(type: RentSide, parties: Parties): LandlordTenant[] {
  return (parties ?? []).filter(party => party.type === type);
}

/** A party as every form sends it, with the fields in the server's order. */
export function partyEntry(
  { emailId, mobileNo, name, propertyId, pan, vpa }: PartyFields,
  account: BankAccount,
): PartyEntry {
  return {
    aadhar: 'NA',
    dob: '',
    emailId,
    mobileNo,
    name,
    propertyId,
    pan: pan.toUpperCase(),
    account,
    vpa,
  };
}
