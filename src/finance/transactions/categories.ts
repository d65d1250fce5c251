import { type Month, monthName, placeOfMonth } from '../core/months';
import type { GraphCategory } from '../core/stores/CategoryGraphStore';

/** The bank doesn't write a category the same way in all its lists. */
export function isSameCategory(one = '', other = ''): boolean {
  return one.toLowerCase() === other.toLowerCase();
}

/** Narrows the transactions of a month to a category. */
export interface CategoryChip {
  /** The address of its picture, or "all". */
  icon: string;
  filterName: string;
  count: number;
  /** Of the chip while it is active. */
  bgColor: string;
  isActive: boolean;
}

/** The categories that have transactions in a month, the active one first. */
export function categoryChips(
  series: readonly GraphCategory[],
  month: Month,
  active: string,
): CategoryChip[] {
  const chips = series.flatMap(category => {
    const {
      categoryName: filterName = '',
      categoryIconUrl: icon = '',
      txnsSummary = [],
    } = category;
    const count = txnsSummary[placeOfMonth(txnsSummary, month)]?.numOfTxn ?? 0;
    const bgColor = category.graphCatTxnColor || '#ff7e45';
    const isActive = isSameCategory(filterName, active);
    return count === 0 ? [] : [{ icon, filterName, count, bgColor, isActive }];
  });
  const all: CategoryChip = {
    icon: 'all',
    filterName: 'All',
    count: chips.reduce((sum, { count }) => sum + count, 0),
    bgColor: '#f95d15',
    isActive: isSameCategory('all', active),
  };
  const ring = [all, ...chips];
  const first = Math.max(
    0,
    ring.findIndex(({ isActive }) => isActive),
  );
  return [...ring.slice(first), ...ring.slice(0, first)];
}

/** What a category took of its kind, in a month and the six before it; nothing when there is nothing to draw. */
export function categoryMonths(series: readonly GraphCategory[], month: Month, category: string) {
  const found = series.find(({ categoryName }) => isSameCategory(categoryName, category));
  const { txnsSummary = [], graphTotalTxnColor, graphCatTxnColor } = found ?? {};
  const place = placeOfMonth(txnsSummary, month);
  // The newest month comes first.
  const shown = place < 0 ? [] : txnsSummary.slice(place, place + 7).reverse();
  const data = shown.map(({ totalMonthlyTxnAmount = 0, totalCatTxnAmount = 0 }) => ({
    totalAmount: totalMonthlyTxnAmount,
    catAmount: totalCatTxnAmount,
  }));
  if (!data.some(({ totalAmount, catAmount }) => totalAmount > 0 || catAmount > 0))
    return undefined;
  return {
    data,
    months: shown.map(one => monthName(one.month ?? 0, 'short')),
    colors: {
      totalColor: graphTotalTxnColor || '#fdd8b8',
      catColor: graphCatTxnColor || '#ff7e45',
    },
  };
}
