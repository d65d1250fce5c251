import type { LandlordTenant } from './party';

/** "nobody": nobody is linked to the property who could pay it or get it. */
export type RentStatus = 'paid' | 'due' | 'nobody';

/**
 * Says for every page whether a rent is paid, by those who are linked to the property: it is paid to any of its landlords,
 * but each of its tenants pays his share.
 */
export function rentStatus(linked: LandlordTenant[]): RentStatus {
  if (linked.length === 0) return 'nobody';
  const isPaid = ({ lastPaidFlag }: LandlordTenant) => lastPaidFlag;
  const hasLandlord = linked.some(({ type }) => type === 'LRD');
  return (hasLandlord ? linked.some(isPaid) : linked.every(isPaid)) ? 'paid' : 'due';
}

/** What fits next, on either side of a rent. */
export const nextSteps = {
  tenant: { paid: 'Set Reminder', due: 'Pay Now', nobody: 'Add Landlord' },
  owner: { paid: 'Set Reminder', due: 'Collect Now', nobody: 'Add Tenant' },
} as const;
