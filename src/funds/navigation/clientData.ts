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

/** Loads the portfolio of the client that was just chosen. The home shows it first, so it doesn't wait for the home. */
export function loadPortfolio({ MWIClientCode }: ClientCodeRecord): void {
  // One that could not be loaded is null.
  if (store.getState().portfolio[MWIClientCode]) return;
  triggerAPIGTMEvent('portfoliofetch_api_calling');
  fetchPortfolio();
}

/** Loads what else the screens need of the client. */
export function loadClientData(client: ClientCodeRecord): void {
  // The bank may need a while for a client who has just registered.
  if (!(client.MWIClientCode in store.getState().portfolio)) loadPortfolio(client);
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
