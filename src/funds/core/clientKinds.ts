import { NON_KYC_USER_MSG } from './failureTexts';
import { hasLeadTime } from './orderDays';
import type { ClientCodeRecord, KycStatus } from './records';

/** Categories of clients whose KYC record is not asked for again before they buy. */
export const CategoryArray = ['bulk', 'normal'];

/** Client types that, like "huf", declare the people who own them. */
export const CorporateStatusCodes = [
  'APO/BOI',
  'Club/Society',
  'Company/Body Corporate - Resident',
  'FII',
  'IMA',
  'Trust',
  'All',
  'Partnership',
  'Bank',
  'PIO',
  'Company/Body Corporate - Non Resident',
  'Pvt Ltd Company',
  'Company',
  'Body Corporate',
  'Overseas Corp. Body',
  'Overseas Corp. Body - Others',
  'Proprietorship',
  'Pension Fund',
  'Banks/Financial Institutions',
  'FII - Mauritius Exempt',
  'Providend Fund / EPF',
  'Super Annuation Fund',
  'Gratuity Fund',
  'Government Body',
  'NPS Trust',
  'Partnership Firm',
  'Sole Proprietor',
  'Providend Fund',
  'Trust/NGO under FCRA',
  'Bank / FI',
];

/** Nobody holds jointly with the client. */
export const isSingleHolder = (client?: Pick<ClientCodeRecord, 'Holdingpattern'> | null) =>
  client?.Holdingpattern?.toLowerCase() === 'si';

type Client = Pick<ClientCodeRecord, 'Category'> | null;

/** Whether the KYC agency must know the client before an order. */
export const needsKyc = (client: Client) =>
  !CategoryArray.includes(client?.Category?.toLowerCase() ?? '');

/** Why a client may not order; nothing when they may. */
export function kycRefusal(client: Client, kyc: KycStatus): string | undefined {
  const isAdmitted = kyc.isKyc || (kyc.kycNA && hasLeadTime(client));
  return !needsKyc(client) || isAdmitted ? undefined : kyc.errMsg || NON_KYC_USER_MSG;
}
