import { getSnapshot } from 'mobx-state-tree';
import { useLayoutEffect, useState } from 'react';
import type { RouteParameters } from '../core/navigation/routes';
import { useStores } from '../core/stores/StoreContext';
import { absenceText, failureText } from '../core/stores/secureLoad';
import { useLoad } from '../core/stores/useLoad';
import { type TransactionChoice, type TransactionSection, transactionSections } from './sections';

/** How the bank is asked for each order of the list. */
const listOrders = {
  date: ['date', 'desc'],
  merchant_atoz: ['merchant', 'asc'],
  merchant_ztoa: ['merchant', 'desc'],
} as const;

/**
 * The chosen transactions in their sections. They and the categories are loaded with each new choice, the
 * figures by category only as the screen is opened; all of it anew with each round.
 */
export function useTransactions(
  params: RouteParameters<'allTransaction'>[0],
  choice: TransactionChoice,
  round: number,
) {
  const { AllTransactionList, CategoryList, CategoryWiseGraphSummary } = useStores();
  const [sections, setSections] = useState<readonly TransactionSection[]>([]);
  const { month, category, sort } = choice;
  const causes = [params, month.month, month.year, category, sort, round];
  const [by, order] = listOrders[sort];

  const graphLoad = useLoad(
    () => CategoryWiseGraphSummary.getCategoryWiseGraphDataFromApi(),
    [params, round],
  );
  const categoryLoad = useLoad(() => CategoryList.getDataFromApi(), causes);
  const listLoad = useLoad(() => AllTransactionList.getAllTransactionList(by, order), causes);
  // The list needs the figures by category. Those of an earlier visit serve as well.
  const hasFigures = CategoryWiseGraphSummary.data.length > 0;
  const isLoading = !listLoad || (!graphLoad && !hasFigures);
  const figuresFailure = hasFigures ? '' : failureText(graphLoad);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new choice shows once its load has ended
  useLayoutEffect(() => {
    if (!listLoad) return;
    setSections(transactionSections(getSnapshot(AllTransactionList[params.type]), choice));
  }, [listLoad]);

  return {
    sections: isLoading || figuresFailure ? noSections : sections,
    /** For the same sections with other ticks. */
    setSections,
    isLoading,
    /** Why there may be nothing to show. */
    failure: figuresFailure || failureText(listLoad),
    /** Why there may be no categories to move to. */
    categoryFailure: absenceText(categoryLoad),
  };
}

const noSections: readonly TransactionSection[] = [];
