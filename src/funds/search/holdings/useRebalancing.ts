import { useEffect } from 'react';
import { profileName } from '../../core/clients';
import type { ClientCodeRecord } from '../../core/records';
import { fetchRebalancedPortfolio } from '../../core/services/portfolio';
import { isRetailCustomer } from '../../core/session';
import { settings } from '../../core/settings';
import { riskProfileOf } from '../../core/store/reducers';
import { useMfSelector } from '../../core/store/store';

/** Asks the adviser about the portfolio of the chosen client, and says whether something should change in it. */
export function useRebalancing(holdings: number): boolean {
  const client = useMfSelector(state => state.user.clientCode);
  const code = client?.MWIClientCode ?? '';
  const profile = useMfSelector(state => riskProfileOf(state, code));
  const plan = useMfSelector(state => state.rebalancedPortfolio[code]);
  const isLoading = useMfSelector(state => state.appState.rebalancingPortfolioLoading);

  useEffect(() => {
    if (holdings === 0 || !profile || !client || client.MWIClientType === 'NRI') return;
    askAdviser(client, profileName(profile));
  }, [holdings, client, profile]);

  return !isLoading && Boolean(plan?.length);
}

async function askAdviser(
  { Pan_no, ClientName, MWIClientCode }: ClientCodeRecord,
  profile: string,
) {
  const { encrypt } = await import('../../core/gateway/envelope');
  const request = {
    username: settings.adviserUser,
    pwd: settings.adviserPassword,
    Customer_PAN_Number: Pan_no,
    Customer_Name: ClientName,
    Client_Code: encrypt(MWIClientCode),
    Source_Platform: 'Mobile',
    Is_Retail_Flag: isRetailCustomer() ? 1 : 0,
    Risk_Profile_Name: profile,
    Type: '1',
    Bal_Flag: '0',
    CallType: '1',
    SubType: '0',
  };
  await fetchRebalancedPortfolio(request, MWIClientCode);
}
