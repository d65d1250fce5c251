import { expect, test } from 'vitest';
import { readParty } from '../core/party';
import type { ListedPayment } from '../core/payment';
import type { RentSide } from '../core/property';
import { getFilteredPayments, paymentStatus } from './pastPayments';

test.each([
  ['2024-01-05', '2024-01-20', '15 days'],
  ['2024-01-05', '2024-01-06', '1 day'],
  ['2024-01-05', '2024-01-05', 'on time'],
  ['2024-01-05', '2024-02-02', 'on time'],
  // Eight days early, or 23 late.
  ['2024-01-05', '2023-12-28', undefined],
  // Four days late, or 26 early.
  ['2024-01-28', '2024-02-02', undefined],
  ['2024-01-05', '2024-01-21', undefined],
  ['2024-01-21', '2024-02-05', undefined],
])('a rent due on %s and paid on %s was paid: %s', (due, paidOn, status) => {
  expect(paymentStatus(due, paidOn)).toBe(status);
});

test('past payments are those of the party shown, and what a tenant has paid to a landlord who is gone', () => {
  const payments = ['ravi', 'sana', '', 'gone', 'shop'].map(landlordTenantId => ({
    propertyId: landlordTenantId === 'shop' ? 'shop' : 'flat',
    landlordTenantId,
  })) as ListedPayment[];
  function shownOf(type?: RentSide) {
    const linked = ['ravi', 'sana'].map(id => readParty({ landlordTenantId: id, type }));
    const party = type && linked[0];
    return getFilteredPayments(payments, 'flat', party, linked).map(one => one.landlordTenantId);
  }
  expect(shownOf('LRD')).toEqual(['ravi', '', 'gone']);
  expect(shownOf('TNT')).toEqual(['ravi', '']);
  expect(shownOf()).toEqual(['ravi', 'sana', '', 'gone']);
});
