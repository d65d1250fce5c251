import { getSnapshot } from 'mobx-state-tree';
import { useEffect, useState } from 'react';
import type { Category } from '../../core/stores/CategoryList';
import { useStores } from '../../core/stores/StoreContext';
import { generalMessage } from '../../core/stores/secureLoads';
import { type Share, stepOf } from '../split/shares';

interface Proposal {
  shares: readonly Share[];
  /** What each category has at least. */
  step: number;
}

interface ProposalRequest {
  amount?: string | number;
  selectedCat: readonly Category[];
  /** Told once when there is none. */
  onFailure: () => void;
}

/**
 * The split that the bank proposes for the chosen categories, or why there is none. The store may still hold
 * one of an earlier visit, which isn't for these; it counts only what this request brought.
 */
export function useProposal({ amount = 0, selectedCat, onFailure }: ProposalRequest) {
  const { BudgetStore } = useStores();
  const [proposal, setProposal] = useState<Proposal>();
  const [failure, setFailure] = useState('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once, as the step opens
  useEffect(() => {
    // The bank splits the amount over categories of its own when it gets fewer than a budget has.
    const chosen = selectedCat.length > 4 ? selectedCat.map(({ catName }) => ({ catName })) : [];
    BudgetStore.getBudget(amount, chosen).then(outcome => {
      if (outcome.ended === 'overtaken') return;
      const { totalBudgetAmt = 0, budget } = BudgetStore;
      const shares = getSnapshot(budget).categoryDistribution ?? [];
      if (outcome.ended === 'done' && shares.length > 0 && totalBudgetAmt > 0) {
        return setProposal({ shares: shares.map(shareOf), step: stepOf(totalBudgetAmt) });
      }
      setFailure(outcome.ended === 'refused' ? outcome.text : generalMessage);
      onFailure();
    });
  }, []);

  return { proposal, failure };
}

function shareOf({ catName = '', budgetAmt = 0, color, iconUrl }: Partial<Share>): Share {
  return { catName, budgetAmt, color, iconUrl };
}
