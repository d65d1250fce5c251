import { triggerAPIGTMEvent } from '../core/analytics';
import { needsKyc } from '../core/clientKinds';
import type { ClientCodeRecord } from '../core/records';
import { fetchInvestmentCart } from '../core/services/cart';
import { fetchBankAccounts } from '../core/services/clients';
import { fetchNomineeDetails } from '../core/services/fatca';
import { cvlCheck } from '../core/services/kyc';
import { fetchPortfolio } from '../core/services/portfolio';
import { isBusinessHost } from '../core/session';
import { hostAccounts } from '../core/startSession';
import { setBankAccounts } from '../core/store/actions';
import { store } from '../core/store/store';

/** Loads what the screens need of a client that was just chosen. */
export function loadClientData(client: ClientCodeRecord): void {
  // One that could not be loaded is null.
  if (!store.getState().portfolio[client.MWIClientCode]) {
    triggerAPIGTMEvent('portfoliofetch_api_calling');
    fetchPortfolio(client);
  }
  triggerAPIGTMEvent('getInvestment_api_calling');
  fetchInvestmentCart();
  if (!isBusinessHost()) fetchNomineeDetails();
  loadDebitAccounts(client);
  if (needsKyc(client)) {
    triggerAPIGTMEvent('cvl_kyc_api_calling');
    cvlCheck(client.Pan_no);
  }
}

/** A non-resident client pays from its own account; for others the host or the bank knows them. */
export async function loadDebitAccounts(client: ClientCodeRecord): Promise<void> {
  const { MWIClientType, BankAccountNo } = client;
  if (MWIClientType === 'NRI') {
    if (BankAccountNo) store.dispatch(setBankAccounts([{ acctNo: BankAccountNo }]));
  } else if (isBusinessHost()) {
    store.dispatch(setBankAccounts(hostAccounts(store.getState().user.zelmarquinParams)));
  } else {
    await fetchBankAccounts();
  }
}
