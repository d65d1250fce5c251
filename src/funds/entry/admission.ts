import { isEligibleForMF } from '../core/clients';
import { type HostParams, isNonResident, type NriAccount } from '../core/hostParams';
import type { ClientCodeRecord } from '../core/records';
import type { KycAnswer } from '../core/services/kyc';
import { NOT_REGISTERED, PAPERLESS_CANCELLED, REGISTRATION_ISSUE } from './texts';

/** Why a customer can't go on: what is told and what is reported. */
export interface Refusal {
  text: string;
  event: string;
}

export type Registration = 'registered' | 'unregistered' | Refusal;

const isRejected = (category: string | undefined) =>
  category === 'bulk reject' || category === 'bulkreject';

/** Whether a client code can be used, must be registered first, or neither. */
export function registrationOf(
  { Category, Ombrevia }: ClientCodeRecord,
  onBusinessHost: boolean,
): Registration {
  const category = Category?.toLowerCase();
  if (isRejected(category)) return { text: PAPERLESS_CANCELLED, event: 'bulk_reject_customer' };
  if (category === '') return { text: REGISTRATION_ISSUE, event: 'blank_category' };
  if (Ombrevia !== '0') return 'registered';
  if (onBusinessHost) return { text: NOT_REGISTERED, event: 'kalvoret_account_inactive' };
  return 'unregistered';
}

/** What keeps the customer from changing to a client code inside the program; nothing when it can be chosen. */
export function switchRefusal(client: ClientCodeRecord): string | undefined {
  if (client.Ombrevia === '0' || client.MWIClientType === 'NRI') return NOT_REGISTERED;
  return isRejected(client.Category?.toLowerCase()) ? PAPERLESS_CANCELLED : undefined;
}

/** A bank account that a client code can be registered with. */
export interface RegistrationAccount extends NriAccount {
  ActivationYear?: string;
}

/**
 * The accounts that can be registered after the KYC check: some of a non-resident customer's, or a
 * resident's redemption account. `modeOfOperation` holds for all of them; without it, each has its own.
 */
export function eligibleAccounts(
  host: HostParams,
  { isKyc, cvlXmlResponse }: KycAnswer,
  modeOfOperation?: string,
): RegistrationAccount[] {
  const isNri = isNonResident(host);
  const accounts = isNri ? (host.NriAccounts ?? []) : [redemptionAccount(host)];
  return accounts.filter(
    ({ AccountOpeningDate, AcctUnfreezeDate, MOP }) =>
      (isKyc || !isNri) &&
      isEligibleForMF(
        AccountOpeningDate,
        AcctUnfreezeDate,
        cvlXmlResponse,
        modeOfOperation ?? MOP,
        isKyc,
      ),
  );
}

const redemptionAccount = (host: HostParams): RegistrationAccount => ({
  AccountNumber: host.RedemptionAccountNo ?? '',
  Accname: host.NameofRedemptionAcc,
  AccountOpeningDate: host.AccountOpeningDate,
  AcctUnfreezeDate: host.AcctUnfreezeDate,
  MOP: host.MOP,
  ActivationYear: host.ActivationYear,
});
