import { triggerAPIGTMEvent } from '../core/analytics';
import { needsKyc } from '../core/clientKinds';
import type { ClientCodeRecord } from '../core/records';
import { investmentCart } from '../core/services/cart';
import { debitAccounts } from '../core/services/clients';
import { fatcaLists, registeredNominees } from '../core/services/fatca';
import { cvlCheck } from '../core/services/kyc';
import { fetchPortfolio } from '../core/services/portfolio';
import { isBusinessHost } from '../core/session';
import { store } from '../core/store/store';

/** Loads what the screens need of the client that was just chosen. */
export function loadClientData(client: ClientCodeRecord): void {
  // One that could not be loaded is null.
  if (!store.getState().portfolio[client.MWIClientCode]) {
    triggerAPIGTMEvent('portfoliofetch_api_calling');
    fetchPortfolio();
  }
  triggerAPIGTMEvent('getInvestment_api_calling');
  investmentCart.load();
  fatcaLists.load();
  if (!isBusinessHost()) registeredNominees.load();
  debitAccounts.load();
  if (needsKyc(client)) {
    triggerAPIGTMEvent('cvl_kyc_api_calling');
    cvlCheck(client.Pan_no);
  }
}
