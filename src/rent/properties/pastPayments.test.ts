import { expect, test } from 'vitest';
import type { LandlordTenant } from '../core/party';
import type { ListedPayment } from '../core/payment';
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

test('a landlord sees his own payments and those that name nobody', () => {
  const payments = [
    { paymentId: '1', propertyId: 'flat', landlordTenantId: 'ravi' },
    { paymentId: '2', propertyId: 'flat', landlordTenantId: 'sana' },
    { paymentId: '3', propertyId: 'flat', landlordTenantId: '' },
    { paymentId: '4', propertyId: 'shop', landlordTenantId: 'ravi' },
  ] as ListedPayment[];
  const idsFor = (landlordTenantId?: string) => {
    const party = landlordTenantId ? ({ landlordTenantId } as LandlordTenant) : undefined;
    return getFilteredPayments(payments, 'flat', party).map(({ paymentId }) => paymentId);
  };
  expect(idsFor('ravi')).toEqual(['1', '3']);
  expect(idsFor()).toEqual(['1', '2', '3']);
});
