import { useEffect } from 'react';
import { adviceRequest } from '../../core/adviser';
import type { ClientCodeRecord, RiskProfileRecord } from '../../core/records';
import { fetchRebalancedPortfolio } from '../../core/services/advice';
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
    askAdviser(client, profile);
  }, [holdings, client, profile]);

  return !isLoading && Boolean(plan?.length);
}

async function askAdviser(client: ClientCodeRecord, profile: RiskProfileRecord) {
  const plan = { Type: '1', Bal_Flag: '0', CallType: '1', SubType: '0' };
  const request = { ...(await adviceRequest(client, profile)), ...plan };
  await fetchRebalancedPortfolio(request, client.MWIClientCode);
}
