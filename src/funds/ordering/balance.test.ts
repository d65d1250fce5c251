import { afterEach, expect, test, vi } from 'vitest';
import type { SaveOrderItem } from '../core/orderLines';
import { balanceFault } from './balance';

afterEach(() => vi.useRealTimers());

test('the balance must cover what is taken from the account today', () => {
  // In India it is the 11th already.
  vi.useFakeTimers({ now: new Date('2026-03-10T20:00:00Z') });
  const lumpsum: SaveOrderItem = { TransactionType: 0, TxnAmountUnit: '5000' };
  const today: SaveOrderItem = { TransactionType: 1, TxnAmountUnit: 0.2, StartDate: '20260311' };
  const later: SaveOrderItem = { ...today, StartDate: '20260405' };
  const sale: SaveOrderItem = { TransactionType: 4, TxnAmountUnit: 9000 };
  const cases: [SaveOrderItem[], string | number | undefined, RegExp | undefined][] = [
    [[lumpsum, later, sale], '5000', undefined],
    [[lumpsum], '1,25,000.50', undefined],
    [[lumpsum], 4999, /sufficient balance/],
    [[lumpsum, today], 5000, /sufficient balance/],
    [[lumpsum], '0.00', /sufficient balance/],
    [[{ ...today, TxnAmountUnit: 0.1 }, today], 0.3, undefined],
    [[later, sale], undefined, undefined],
    ...[0, '', 'n/a', undefined].map(
      balance =>
        [[lumpsum], balance, /Unable to fetch/] as [SaveOrderItem[], typeof balance, RegExp],
    ),
  ];
  for (const [lines, balance, fault] of cases) {
    const text = expect(balanceFault(lines, balance), `${balance} for ${JSON.stringify(lines)}`);
    if (fault) text.toMatch(fault);
    else text.toBeUndefined();
  }
});
