import { adviceKey, isStopSip, kindOf, orderTypeOf } from '../../core/adviceLines';
import { directOrder, type SaveOrderItem } from '../../core/orderLines';
import type { RebalancingLine } from '../../core/records';
import { isBuy, isSale } from '../../core/transactionTypes';
import { boughtWith } from './suggestions';

export interface PlanTab {
  key: string;
  title: string;
  rows: RebalancingLine[];
}

const titles: Record<string, string> = { startsip: 'StartSIP', stopsip: 'StopSIP' };

/** The plan by kinds, in the order in which they first come. */
export function planTabs(plan: RebalancingLine[]): PlanTab[] {
  const kinds = [...new Set(plan.map(kindOf))];
  return kinds.map(key => {
    const rows = plan.filter(line => kindOf(line) === key);
    return { key, title: titles[key] ?? rows[0]?.txntype?.trim() ?? '', rows };
  });
}

/** What is ordered next of a plan. Sales wait until the purchases are placed. */
export function nextOrder(plan: RebalancingLine[]) {
  const all = plan.map(orderFor).filter(line => line !== undefined);
  const purchases = all.filter(isBuy);
  return {
    lines: purchases.length > 0 ? purchases : all,
    stops: plan.filter(isStopSip),
    hasBoth: purchases.length > 0 && all.some(isSale),
  };
}

/** A line of a kind that nobody knows isn't ordered. */
function orderFor(line: RebalancingLine): SaveOrderItem | undefined {
  const TransactionType = orderTypeOf(line);
  if (TransactionType === undefined) return undefined;
  const isWholeSale = !line.selltype?.toLowerCase().includes('partial');
  const sale = { AllorPartial: isWholeSale ? 'A' : 'P', AmountOrUnit: 'A' };
  return {
    ...directOrder(boughtWith(line, TransactionType === 1 ? 1 : 0)),
    TransactionType,
    ...(isSale({ TransactionType }) && sale),
    advice: adviceKey(line),
  };
}
