import { dateValidator } from '../core/dates';
import type { LandlordTenant } from '../core/party';
import type { ListedPayment } from '../core/payment';

/**
 * The payments for a property, with one of its parties or, as long as there is none, with anybody. A tenant also sees what he
 * has paid to a landlord who is gone: that may be the same one, who was added anew with another account.
 */
export function getFilteredPayments(
  payments: ListedPayment[],
  propertyId: string,
  party: LandlordTenant | undefined,
  linked: LandlordTenant[],
): ListedPayment[] {
  const own = payments.filter(payment => payment.propertyId === propertyId);
  if (!party?.landlordTenantId) return own;
  return own.filter(({ landlordTenantId: id }) => {
    // Some payments don't say whom they were for.
    if (id === '' || id === party.landlordTenantId) return true;
    return party.type === 'LRD' && linked.every(({ landlordTenantId }) => landlordTenantId !== id);
  });
}

/**
 * "on time", or how late a payment was. The property names its next due date only, so the days of the month
 * are compared: paid on the 2nd for a rent that is due on the 5th is on time. About half a month apart and more,
 * nobody can tell early from late.
 */
export function paymentStatus(dueDt: string, paidOn: string): string | undefined {
  const days = dayOfMonth(paidOn) - dayOfMonth(dueDt);
  if (Math.abs(days) >= 16) return undefined;
  if (days <= 0) return 'on time';
  return days === 1 ? '1 day' : `${days} days`;
}

function dayOfMonth(date: string): number {
  return Number(dateValidator(date, 'D'));
}
