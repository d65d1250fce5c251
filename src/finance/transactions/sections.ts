import { sumOfRupees } from '../core/amounts';
import { type Month, placeOfMonth } from '../core/months';
import type { TransactionMonth, TransactionRecord } from '../core/stores/AllTransactionList';
import { isSameCategory } from './categories';
import type { TransactionSort } from './routes';

/** The transactions of a day or of a merchant. */
export interface TransactionSection {
  filterType: 'date' | 'merchantName';
  /** The day of the week, or the merchant. */
  sortBy: string;
  /** The date, or the category of the newest transaction. */
  filterBy: string;
  total: number;
  data: readonly TransactionRecord[];
}

/** What the customer wants to see. */
export interface TransactionChoice {
  month: Month;
  /** A name, or "all". */
  category: string;
  sort: TransactionSort;
  /** Left out, those of all accounts show. */
  account?: string;
}

/** The chosen transactions of a month by day or by merchant, in the order that the bank gave them. */
export function transactionSections(
  months: readonly TransactionMonth[],
  { month, category, sort, account }: TransactionChoice,
): TransactionSection[] {
  const filterType = sort === 'date' ? 'date' : 'merchantName';
  const isOfAll = isSameCategory(category, 'all');
  const groups = new Map<string, TransactionRecord[]>();
  for (const transaction of months[placeOfMonth(months, month)]?.txns ?? []) {
    const { accountNumber, categoryName, [filterType]: name = '' } = transaction;
    if (account && accountNumber !== account) continue;
    if (!isOfAll && !isSameCategory(categoryName, category)) continue;
    const group = groups.get(name) ?? [];
    groups.set(name, group);
    group.push({ ...transaction, categorySelect: false });
  }
  return [...groups].map(([name, data]) => {
    const { day = '', categoryName = '' } = data[0] ?? {};
    const heading =
      filterType === 'date'
        ? { sortBy: day, filterBy: name }
        : { sortBy: name, filterBy: categoryName };
    return { ...heading, filterType, total: sumOfRupees(data.map(({ amount }) => amount)), data };
  });
}

/** The same sections with one transaction ticked, or not any more. */
export function withTick(
  sections: readonly TransactionSection[],
  txnId: string | undefined,
): TransactionSection[] {
  const isTapped = (one: TransactionRecord) => one.txnId === txnId;
  return sections.map(section =>
    section.data.some(isTapped)
      ? {
          ...section,
          data: section.data.map(one =>
            isTapped(one) ? { ...one, categorySelect: !one.categorySelect } : one,
          ),
        }
      : section,
  );
}

/** The ticked transactions, in the order of the list. */
export function tickedOf(sections: readonly TransactionSection[] = []): TransactionRecord[] {
  return sections.flatMap(({ data }) => data.filter(({ categorySelect }) => categorySelect));
}
