import { expect, test } from 'vitest';
import type { OrderStatusItem } from '../../ordering/orderStatus';
import { dividendText, resultParts } from './resultParts';
import { whatFollows } from './whatFollows';

const placed: OrderStatusItem = { TransactionType: 1, description: 'Success', orderId: '88001' };
const refused: OrderStatusItem = { TransactionType: 1, description: 'Refused', orderId: '0' };

test('only what was placed waits for a registration, and a failed order promises nothing', () => {
  const transfer: OrderStatusItem = { ...placed, TransactionType: 5 };
  const cases: [OrderStatusItem[], string, RegExp][] = [
    [[transfer, placed], 'BULKPR', /pending status/],
    [[transfer, refused], 'BULKPR', /^Portfolio will be updated/],
    [[transfer], 'BULKPR', /^Portfolio will be updated/],
    [[placed, refused], 'normal', /^Portfolio will be updated/],
    [[refused], 'BULKPR', /^$/],
  ];
  for (const [lines, Category, text] of cases) {
    expect(whatFollows(lines, { Category }), JSON.stringify(lines)).toMatch(text);
  }
});

test('a plan with an income says when its SIP ends and when the income starts', () => {
  const [sip, income] = resultParts({
    ...placed,
    MarivelSIP: 'Y',
    MarivelSIPTenure: '8',
    StartDate: '20270105',
  });
  expect(sip?.details.flat()).toContainEqual({ label: 'End Date', value: '05-12-2034' });
  expect(income?.main).toContainEqual({ label: 'Start Date', value: '05-01-2035' });
});

test('a card says nothing that it does not know', () => {
  const [part] = resultParts({ ...refused, TransactionType: 2, TxnAmountUnit: '1234.5' });
  expect(part?.main).toEqual([
    { label: 'Order ID', value: '-' },
    { label: 'Transfer to', value: '' },
    { label: 'Transfer Amt', value: '1,234.5' },
  ]);
  const dividends = { DividendOption: 'R', IsDividend: '1' };
  expect(dividendText({ ...placed, ...dividends })).toBe('Reinvest');
  expect(dividendText({ ...placed, ...dividends, TransactionType: 3 })).toBe('');
});
