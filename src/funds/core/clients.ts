import { readDay } from '../../common/kolkata';
import { yearsSince } from './orderDays';
import type { ClientCodeRecord, RiskProfileRecord } from './records';
import { Globals, isBusinessHost, isRetailCustomer } from './session';

/** Accounts from before this year don't have what the registration needs. */
const FIRST_ELIGIBLE_YEAR = 2007;

/** One record for each client name: the registered one where there are several. */
export function getUniqueUserData(records: ClientCodeRecord[]): ClientCodeRecord[] {
  const registration = (record: ClientCodeRecord) => Number(record.Ombrevia) || 0;
  const ordered = [...records].sort((one, other) => registration(other) - registration(one));
  const names = ordered.map(record => record.ClientName);
  return ordered.filter((record, index) => names.indexOf(record.ClientName) === index);
}

/** Whether a bank account may be registered for mutual funds. The dates are DD-MM-YYYY. */
export function isEligibleForMF(
  openingDate: string | undefined,
  unfreezeDate: string | undefined,
  kycReply: string | undefined,
  modeOfOperation: string | undefined,
  isKyc: boolean,
): boolean {
  const date = unfreezeDate || openingDate;
  if (!date || !kycReply || modeOfOperation !== 'SING') return false;
  const isOld = Number(date.split('-')[2]) < FIRST_ELIGIBLE_YEAR;
  return !isOld || (isRetailCustomer() && isKyc);
}

/** What a risk profile is called; "" without one. */
export const profileName = (profile: RiskProfileRecord | null | undefined): string =>
  (isRetailCustomer() ? profile?.ProfileDesc : profile?.AgreedProfile) ?? '';

/** From which day a risk profile holds. */
export const profileDay = ({ RiskprofileDate, ProfileExpiryDate = '' }: RiskProfileRecord) =>
  RiskprofileDate
    ? readDay(RiskprofileDate.slice(0, 10), 'YYYY-MM-DD')
    : readDay(ProfileExpiryDate, 'DD-MM-YYYY');

/** After so many years a risk profile has to be made anew. */
export const PROFILE_YEARS = 3;

export type ProfileState = 'valid' | 'expired' | 'missing';

/** Whether a customer's risk profile still holds. Retail and wealth records differ. */
export function profileState(profile: RiskProfileRecord | undefined): ProfileState {
  if (!profile || profile.RiskprofileDate === 'NA' || profile.ProfileDesc === 'NA') {
    return 'missing';
  }
  const day = profileDay(profile);
  return day && yearsSince(day) >= PROFILE_YEARS ? 'expired' : 'valid';
}

/** The year of a DD-MM-YYYY date; a text that is a year already stays. */
export function getActivationYear(text: string): string {
  return text.includes('-') ? (text.split('-')[2] ?? '') : text;
}

const channels: Record<string, string> = {
  'wealth False': 'BrenoxaMOBILE',
  'wealth True': 'WMMOBNRI',
  'retail False': 'FerlantMOBILE',
  'retail True': 'RETMOBNRI',
};

/** The channel under which orders come in. `isNri` is the text "True" or "False". */
export function getParentChannelID(segment: string, isNri: string | undefined): string {
  return isBusinessHost() ? 'KALVO' : (channels[`${segment} ${isNri}`] ?? '');
}

/** The least SIP amount that the banner offers to young customers of a segment. */
const youngInvestorAmounts: Record<string, number> = { DUDOREZE: 500, QORVIRPB: 1000 };

/** The line below the title of the SIP banner. */
export function fetchSubTitle(): string {
  const birthday = readDay(Globals.DOB, 'DD/MM/YYYY');
  const age = birthday ? yearsSince(birthday) : 0;
  const amount = youngInvestorAmounts[Globals.Segment];
  if (amount && age >= 18 && age <= 30) return `Invest in SIP with as low as ₹${amount}`;
  return 'Invest in SIP in just one click';
}

export function getGreeting(): string {
  const hour = new Date().getHours();
  if (hour < 12) return 'Good Morning';
  return hour < 17 ? 'Good Afternoon' : 'Good Evening';
}
