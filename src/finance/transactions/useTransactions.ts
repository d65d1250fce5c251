import { getSnapshot } from 'mobx-state-tree';
import { useLayoutEffect, useState } from 'react';
import { useKnown } from '../../common/bankCopy';
import type { RouteParameters } from '../core/navigation/routes';
import { useStores } from '../core/stores/StoreContext';
import { useAbsence, useLoad } from '../core/stores/useLoad';
import {
  type TransactionChoice,
  type TransactionSection,
  tickedOf,
  transactionSections,
} from './sections';

/** How the bank is asked for each order of the list. */
const listOrders = {
  date: ['date', 'desc'],
  merchant_atoz: ['merchant', 'asc'],
  merchant_ztoa: ['merchant', 'desc'],
} as const;

/**
 * The chosen transactions in their sections. They and the categories are loaded with each new choice, the
 * figures by category only as the screen is opened; all of it anew with each round, and list and figures
 * also after a move.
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

  useLoad(() => CategoryWiseGraphSummary.getCategoryWiseGraphDataFromApi(), [params, round]);
  useLoad(() => CategoryList.getDataFromApi(), causes);
  useLoad(() => AllTransactionList.getAllTransactionList(by, order), causes);
  const list = useKnown(AllTransactionList.bank).is;
  const figures = useKnown(CategoryWiseGraphSummary.bank).is;
  const listAbsence = useAbsence(AllTransactionList);
  const figuresAbsence = useAbsence(CategoryWiseGraphSummary);
  // What is here in this order serves until it has come again: on a slow line that takes minutes.
  const isListDue = list === 'awaited';
  const months = getSnapshot(AllTransactionList[params.type]);
  // The list needs the figures by category. Those of an earlier visit serve as well.
  const hasFigures = CategoryWiseGraphSummary.data.length > 0 || figures === 'here';
  const isLoading = isListDue || (!hasFigures && figures === 'awaited');

  const chosen = () => transactionSections(months, choice);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the choice is another record each time
  useLayoutEffect(() => {
    if (!isListDue) setSections(chosen());
  }, [...causes, isListDue]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: for what has come again
  useLayoutEffect(() => {
    // Who is ticking keeps what he has ticked.
    setSections(shown => (tickedOf(shown).length > 0 ? shown : chosen()));
  }, [months]);

  return {
    sections: isLoading || !hasFigures ? noSections : sections,
    /** For the same sections with other ticks. */
    setSections,
    isLoading,
    /** Why there may be nothing to show. */
    failure: (!hasFigures && figuresAbsence) || (list === 'missing' ? listAbsence : ''),
  };
}

const noSections: readonly TransactionSection[] = [];
