import { useEffect } from 'react';
import { useKnown } from '../../../common/bankCopy';
import { rebalancingPlan } from '../../core/services/advice';
import { riskProfile } from '../../core/services/riskProfile';
import { clientAdvice } from '../../core/store/reducers';
import { useMfSelector } from '../../core/store/store';

/** Asks the adviser about the portfolio of the chosen client, and says whether something should change in it. */
export function useRebalancing(holdings: number): boolean {
  const client = useMfSelector(state => state.user.clientCode);
  const plan = useMfSelector(clientAdvice);
  const { is } = useKnown(rebalancingPlan);
  const known = useKnown(riskProfile);
  const profile = known.is === 'here' ? known.value : null;

  useEffect(() => {
    if (holdings === 0 || !profile || client?.MWIClientType === 'NRI') return;
    // For other holdings there is another plan: until it has come, nothing is suggested.
    rebalancingPlan.changed();
  }, [holdings, client, profile]);

  return profile !== null && is === 'here' && Boolean(plan?.some(line => !line.isFollowed));
}
