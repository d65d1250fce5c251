import { expect, test } from 'vitest';
import type { TransactionMonth } from '../core/stores/AllTransactionList';
import { tickedOf, transactionSections, withTick } from './sections';

const april = { month: 4, year: 2026 };

const transaction = (
  txnId: string,
  merchantName: string,
  amount: number,
  categoryName: string,
) => ({
  txnId,
  merchantName,
  amount,
  categoryName,
  date: `${txnId.slice(1)}th April 2026`,
  day: 'Today',
});

const months = [
  {
    ...april,
    txns: [
      transaction('a9', 'Fresh Basket', 0.1, 'Food'),
      transaction('b9', 'Noon Thali', 0.2, 'FOOD'),
      transaction('c8', 'Fresh Basket', 1250.5, 'Shopping'),
    ],
  },
  { month: 4, year: 2025, txns: [transaction('d7', 'Last year', 1, 'Food')] },
] as TransactionMonth[];

const outline = (sections: ReturnType<typeof transactionSections>) =>
  sections.map(({ sortBy, filterBy, total, data }) =>
    [sortBy, filterBy, total, ...data.map(({ txnId }) => txnId)].join(' '),
  );

test('transactions stand by day, or by merchant with the sum in whole paise', () => {
  const all = { month: april, category: 'All' };
  expect(outline(transactionSections(months, { ...all, sort: 'date' }))).toEqual([
    'Today 9th April 2026 0.3 a9 b9',
    'Today 8th April 2026 1250.5 c8',
  ]);
  expect(outline(transactionSections(months, { ...all, sort: 'merchant_ztoa' }))).toEqual([
    'Fresh Basket Food 1250.6 a9 c8',
    'Noon Thali FOOD 0.2 b9',
  ]);
  const food = { month: april, category: 'food', sort: 'date' } as const;
  expect(outline(transactionSections(months, food))).toEqual(['Today 9th April 2026 0.3 a9 b9']);
  expect(transactionSections(months, { ...food, month: { month: 5, year: 2026 } })).toEqual([]);
});

test('ticked transactions keep the order of the list, and a second tap unticks one', () => {
  const sections = transactionSections(months, { month: april, category: 'all', sort: 'date' });
  const ticked = withTick(withTick(sections, 'c8'), 'a9');
  expect(tickedOf(ticked).map(({ txnId }) => txnId)).toEqual(['a9', 'c8']);
  expect(tickedOf(withTick(ticked, 'a9')).map(({ txnId }) => txnId)).toEqual(['c8']);
  expect(withTick(sections, 'c8')[0]).toBe(sections[0]);
});
