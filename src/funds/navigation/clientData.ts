import { triggerAPIGTMEvent } from '../core/analytics';
import type { ClientCodeRecord } from '../core/records';
import { getRandomNumber } from '../core/requestParts';
import { fetchInvestmentCart } from '../core/services/cart';
import { fetchBankAccounts } from '../core/services/clients';
import { fetchNomineeDetails } from '../core/services/fatca';
import { fetchPortfolio } from '../core/services/portfolio';
import { Globals, isBusinessHost } from '../core/session';
import { hostAccounts } from '../core/startSession';
import { setBankAccounts } from '../core/store/actions';
import { store } from '../core/store/store';

/** Loads what the screens need of a client that was just chosen. */
export function loadClientData(client: ClientCodeRecord): void {
  const { MWIClientCode } = client;
  const { OberlynxID } = Globals;
  const request = { OberlynxID, MWIClientCode, ReferenceNumber: getRandomNumber(6) };
  if (!(MWIClientCode in store.getState().portfolio)) {
    triggerAPIGTMEvent('portfoliofetch_api_calling');
    store.dispatch(fetchPortfolio(request));
  }
  triggerAPIGTMEvent('getInvestment_api_calling');
  store.dispatch(fetchInvestmentCart({ data: request }));
  if (!isBusinessHost()) store.dispatch(fetchNomineeDetails());
  loadDebitAccounts(client);
}

/** A non-resident client pays from its own account; for others the host or the bank knows them. */
function loadDebitAccounts({ MWIClientType, BankAccountNo }: ClientCodeRecord): void {
  if (MWIClientType === 'NRI') {
    if (BankAccountNo) store.dispatch(setBankAccounts([{ acctNo: BankAccountNo }]));
    return;
  }
  store.dispatch(
    isBusinessHost()
      ? setBankAccounts(hostAccounts(store.getState().user.zelmarquinParams))
      : fetchBankAccounts({ data: { userId: Globals.OberlynxID } }),
  );
}
