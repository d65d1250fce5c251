import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { readPayment } from '../../core/payment';
import {
  downloadFault,
  filterFault,
  isForProperty,
  noChoices,
  propertyOptions,
  type StatementChoices,
  searchOf,
  withFilterDay,
  withPeriod,
  withRange,
} from './choices';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2025-03-05T10:05:00+05:30') });
});
afterEach(() => {
  vi.useRealTimers();
});

const march = { from: '2025-03-01', to: '2025-03-04' };

test.each<[string, Partial<StatementChoices>, object]>([
  ['nothing', {}, { propertyName: 'All', txnType: 'All' }],
  [
    'a week of credits',
    { range: 'Last Week', transactionType: 'Credit' },
    {
      propertyName: 'All',
      txnType: 'Credit',
      txtFromDate: '2025-02-26',
      txtToDate: '2025-03-05',
    },
  ],
  [
    'the days that the filter shows, whatever is ticked for the download',
    { range: 'Custom Range', filterDays: march, period: 'Last Month' },
    { propertyName: 'All', txnType: 'All', txtFromDate: '2025-03-01', txtToDate: '2025-03-04' },
  ],
  [
    'all transactions, also when days were picked before',
    { range: 'All Transactions', filterDays: march },
    { propertyName: 'All', txnType: 'All' },
  ],
])('the list is asked for %s', (_, choices, search) => {
  expect(searchOf({ ...noChoices, ...choices })).toEqual(search);
});

test('the download proposes the range of the filter, and asks again after all transactions', () => {
  const custom = withFilterDay(withRange(noChoices, 'Custom Range'), march);
  expect(custom).toMatchObject({ period: 'Custom Range', downloadDays: march });
  expect(withPeriod(custom, 'Last Week').period).toBe('Last Week');
  expect(withPeriod(custom, 'Custom Range').period).toBeUndefined();

  const all = withRange(custom, 'All Transactions');
  expect(downloadFault(all)).toBe('Please select any date range');
});

test.each<[Partial<StatementChoices>, string | undefined]>([
  [{ transactionType: 'All' }, 'Please select any date range.'],
  [{ range: 'Custom Range' }, 'Please select start date.'],
  [{ range: 'Custom Range', filterDays: { from: march.from } }, 'Please select end date.'],
  [
    { range: 'Custom Range', filterDays: { from: march.to, to: march.from } },
    'End date should be greater than start date.',
  ],
  [{ range: 'Last Week' }, 'Please select transaction type.'],
  [
    {
      range: 'Custom Range',
      filterDays: { from: march.to, to: march.to },
      transactionType: 'All',
    },
    undefined,
  ],
])('%o: %s', (choices, fault) => {
  expect(filterFault({ ...noChoices, ...choices })).toBe(fault);
});

test('each property is offered once, by its first name, and has its payments under any', () => {
  const payments = [
    { propertyId: '7', propertyName: 'Green Villa' },
    { propertyId: null, propertyName: null },
    { propertyId: '7', propertyName: 'Green Villa II' },
    { propertyId: '8', propertyName: 'Green Villa' },
  ].map(readPayment);
  expect(propertyOptions(payments).map(({ label, name }) => [label, name])).toEqual([
    ['All', 'All'],
    ['Green Villa', 'Green Villa'],
    ['Green Villa', 'Green Villa'],
  ]);
  const found = propertyOptions(payments).map(
    property => payments.filter(payment => isForProperty(payment, property)).length,
  );
  expect(found).toEqual([4, 2, 1]);
});
