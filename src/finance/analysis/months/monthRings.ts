import { type Month, placeOfMonth } from '../../core/months';
import { type AmountRing, budgetRings } from '../budgetRings';
import { deepened } from '../deepRings';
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
  if (outgoing === incoming) return { ...looks.even, turns: incoming > 0 ? 1 : 0 };
  if (outgoing < incoming) return { ...looks.less, turns: outgoing / incoming };
  const turns = incoming > 0 ? outgoing / incoming : 1;
  const end = incoming > 0 && overspentEnds.find(([upTo]) => turns <= upTo)?.[1];
  return {
    turns,
    track: looks.even.track,
    colors: end ? [overspentStart, end] : [darkest, darkest],
  };
}

const looks = {
  less: { colors: ['rgb(253, 133, 80)', 'rgb(246, 95, 48)'], track: 'rgb(253, 189, 155)' },
  even: { colors: ['rgb(255, 146, 90)', 'rgb(250, 74, 52)'], track: 'rgb(255, 216, 197)' },
} as const;

const overspentStart = 'rgb(246, 95, 48)';
const darkest = 'rgb(104, 3, 3)';

/** Where the ring's colour ends when outflows are up to so many times the inflows. */
const overspentEnds: [upTo: number, color: string][] = [
  [1.2, 'rgb(233, 87, 44)'],
  [1.4, 'rgb(220, 78, 40)'],
  [1.6, 'rgb(207, 70, 36)'],
  [1.8, 'rgb(194, 62, 32)'],
  [2.0, 'rgb(181, 53, 28)'],
  [2.2, 'rgb(169, 45, 23)'],
  [2.4, 'rgb(156, 36, 19)'],
  [2.6, 'rgb(143, 28, 15)'],
  [2.8, 'rgb(130, 20, 11)'],
  [2.9, 'rgb(117, 11, 7)'],
  [3.2, 'rgb(115, 10, 6)'],
  [3.4, 'rgb(113, 8, 6)'],
  [3.6, 'rgb(111, 7, 5)'],
  [3.8, 'rgb(108, 6, 4)'],
  [4.0, 'rgb(106, 4, 4)'],
];
