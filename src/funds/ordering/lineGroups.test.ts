import { expect, test } from 'vitest';
import { groupedLines } from './lineGroups';

test('lines stand by their kind, units apart from amounts, and plans with an income last', () => {
  const lines = [
    { TransactionType: 1, TxnAmountUnit: '5000', MarivelSIP: 'Yes' },
    { TransactionType: 'Stop Sip', TxnAmountUnit: 100 },
    { TransactionType: 4, TxnAmountUnit: 10.5, AmountOrUnit: 'U' },
    { TransactionType: 4, TxnAmountUnit: 900, AmountOrUnit: 'A' },
    { TransactionType: 1, TxnAmountUnit: '1000', MarivelSIP: 'No' },
    { TransactionType: 4, TxnAmountUnit: 2, AmountOrUnit: 'U' },
    { TransactionType: 4, TxnAmountUnit: 100 },
  ];
  expect(groupedLines(lines).map(group => [group.title, group.isUnits, group.total])).toEqual([
    ['SIP', false, 1000],
    ['Sell', true, 12.5],
    ['Sell', false, 1000],
    ['Stop Sip', false, 100],
    ['MSIP', false, 5000],
  ]);
});
