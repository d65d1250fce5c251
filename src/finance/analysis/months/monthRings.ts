import { type Month, placeOfMonth } from '../../core/months';
import { type AmountRing, budgetRings } from '../budgetRings';
import { deepened } from '../deepRings';
import { overspentColors, spentLooks } from '../overspentRing';
import type { AccountSummary } from './analysisTabs';

export interface MonthRingEntry extends Month {
  /** From the outside in: inflows, outflows and savings, or outflows alone before there was a budget. */
  rings: AmountRing[];
  /** More went out than came in. */
  isOverspent: boolean;
}

/** The months of all accounts, oldest first. */
export function monthRings({ income, expense, balance, budget }: AccountSummary): MonthRingEntry[] {
  const budgetMonths = (budget.txnSummary ?? []).map(record => ({
    ...monthOf(record),
    isOverspent: false,
    rings: budgetRings(record).map(deepened),
  }));
  const earlierMonths = (balance.txnSummary ?? []).map(record => {
    const month = monthOf(record);
    const incoming = totalIn(income.txnSummary, month);
    const outgoing = totalIn(expense.txnSummary, month);
    return { ...month, isOverspent: outgoing > incoming, rings: [outflowRing(outgoing, incoming)] };
  });
  return [...budgetMonths, ...earlierMonths].reverse();
}

const monthOf = ({ month = 0, year = 0 }: Partial<Month>): Month => ({ month, year });

function totalIn(
  series: readonly (Partial<Month> & { totalAmount?: number })[] = [],
  month: Month,
): number {
  return Math.abs(series[placeOfMonth(series, month)]?.totalAmount ?? 0);
}

/** Darker the more went out beyond what came in. */
function outflowRing(outgoing: number, incoming: number): AmountRing {
  if (outgoing === incoming) return { ...spentLooks.even, turns: incoming > 0 ? 1 : 0 };
  if (outgoing < incoming) return { ...spentLooks.less, turns: outgoing / incoming };
  const { colors, track } = spentLooks.more;
  // With nothing coming in, it is all dark.
  if (incoming === 0) return { turns: 1, colors: [colors[1], colors[1]], track };
  const turns = outgoing / incoming;
  return { turns, colors: overspentColors(turns, colors[0]), track };
}
