import type { PropertyRentFigures } from '../../core/dashboardReply';

/** How what is paid and what isn't share a bar. Where nothing is paid, all of it is unpaid. */
export function barShares({
  paidAmount,
  unpaidAmount,
}: Pick<PropertyRentFigures, 'paidAmount' | 'unpaidAmount'>): [paid: number, unpaid: number] {
  return paidAmount === 0 ? [0, 1] : [paidAmount, unpaidAmount];
}
