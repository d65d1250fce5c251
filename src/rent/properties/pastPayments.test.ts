import { expect, test } from 'vitest';
import type { LandlordTenant } from '../core/party';
import type { ListedPayment } from '../core/payment';
import { getFilteredPayments, paymentStatus } from './pastPayments';

test.each([
  ['2024-01-12', '7 days'],
  ['2024-01-06', '1 day'],
  ['2024-01-05', 'on time'],
  ['2024-02-02', 'on time'],
])('a rent due on the 5th and paid on %s was paid: %s', (paidOn, status) => {
  expect(paymentStatus('2024-01-05', paidOn)).toBe(status);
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
