import { useMemo } from 'react';
import { judgedDeclaration } from './fatcaRules';
import type { FatcaDeclaration } from './records';
import { useMfSelector } from './store/store';

/** The client's tax declaration, judged by what is known now: its lists and the KYC record may come after it. */
export function useDeclaration(): FatcaDeclaration {
  const client = useMfSelector(state => state.user.clientCode);
  const { isKyc } = useMfSelector(state => state.cvl.cvlStatus);
  const { viewFatca, fatcaMaster: masters } = useMfSelector(state => state.fatca);
  return useMemo(() => {
    const hasHolders = viewFatca.FatcaDetails.length > 0;
    return hasHolders ? judgedDeclaration(viewFatca, { client, isKyc, masters }) : viewFatca;
  }, [viewFatca, client, isKyc, masters]);
}
