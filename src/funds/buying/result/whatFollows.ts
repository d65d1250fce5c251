import { hasLeadTime } from '../../core/orderDays';
import type { ClientCodeRecord } from '../../core/records';
import { categoryOf } from '../../core/transactionTypes';
import { isPlaced, type OrderStatusItem, outcomeOf } from '../../ordering/orderStatus';

const PORTFOLIO_LATER = 'Portfolio will be updated as per AMC TAT.';

const ORDER_PENDING =
  'Your order has been placed and is in pending status, your account has not been debited. Your order will be executed after successful completion of online registration process which might take 4-5 working days. Your account will be debited only post successful execution of the order.';

const MAYBE_PLACED =
  'We could not find out whether all of this was carried out. Please check your order history, and "Systematic Transactions" for plans, before you order again.';

/**
 * What a customer can expect of an order: nothing when none of it was placed. While the client's registration isn't
 * complete, all but switches and transfers waits.
 */
export function whatFollows(
  lines: OrderStatusItem[],
  client: Pick<ClientCodeRecord, 'Category'> | null,
): string {
  if (lines.some(line => outcomeOf(line) === 'unknown')) return MAYBE_PLACED;
  const placed = lines.filter(isPlaced);
  if (lines.length > 0 && placed.length === 0) return '';
  const isWaiting = hasLeadTime(client) && placed.some(line => categoryOf(line) !== 'Switch');
  return isWaiting ? ORDER_PENDING : PORTFOLIO_LATER;
}
