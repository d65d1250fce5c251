import { getSnapshot } from 'mobx-state-tree';
import { useMemo } from 'react';
import type { BudgetStoreModel } from '../../core/stores/BudgetStore';
import type { Category } from '../../core/stores/CategoryList';
import { useStores } from '../../core/stores/StoreContext';
import { failureText } from '../../core/stores/secureLoad';
import { generalMessage } from '../../core/stores/secureLoads';
import { useLoad } from '../../core/stores/useLoad';
import { type Share, stepOf } from '../split/shares';
import { FEWEST_CATEGORIES } from './currentBudget';

interface ProposalRequest {
  amount?: string | number;
  selectedCat: readonly Category[];
}

/**
 * The split that the bank proposes for the chosen categories, or why there is none. The store may still hold
 * one of an earlier visit, which isn't for these: only what this request brought counts.
 */
export function useProposal({ amount = 0, selectedCat }: ProposalRequest) {
  const { BudgetStore } = useStores();
  const load = useLoad(() => {
    const isEnough = selectedCat.length >= FEWEST_CATEGORIES;
    const chosen = isEnough ? selectedCat.map(({ catName }) => ({ catName })) : [];
    return BudgetStore.getBudget(amount, chosen);
  }, []);
  const isAnswered = load?.ended === 'done';
  const proposal = useMemo(
    () => (isAnswered ? proposalOf(getSnapshot(BudgetStore)) : undefined),
    [isAnswered, BudgetStore],
  );
  return { proposal, failure: load && !proposal ? failureText(load) || generalMessage : '' };
}

type BudgetSnapshot = (typeof BudgetStoreModel)['SnapshotType'];

function proposalOf({ totalBudgetAmt = 0, budget }: BudgetSnapshot) {
  const shares = (budget.categoryDistribution ?? []).map(shareOf);
  if (shares.length === 0 || totalBudgetAmt <= 0) return undefined;
  return { shares, step: stepOf(totalBudgetAmt) };
}

function shareOf({ catName = '', budgetAmt = 0, color, iconUrl }: Partial<Share>): Share {
  return { catName, budgetAmt, color, iconUrl };
}
