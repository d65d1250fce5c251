import type { SaveOrderItem } from '../core/orderLines';
import type { CartItem, RebalancingLine } from '../core/records';
import type { OrderRow } from '../core/services/orders';
import type { Answer } from '../core/services/service';
import { isStopped, type StoppedPlan } from '../core/services/systematic';
import { store } from '../core/store/store';
import type { TransactionType } from '../core/transactionTypes';

/** What became of one line of an order. */
export interface OrderStatusItem extends Omit<SaveOrderItem, 'TransactionType'> {
  /** "Stop Sip" for a plan that was to stop with the order. */
  TransactionType?: TransactionType | 'Stop Sip';
  orderId?: string;
  /** "Success", or why the line was refused. Without one nobody knows: the bank has said nothing of it. */
  description?: string;
  PendingInstallments?: string | number;
}

const SUCCESS = 'Success';

export type Outcome = 'placed' | 'refused' | 'unknown';

export function outcomeOf({ description }: OrderStatusItem): Outcome {
  if (!description) return 'unknown';
  return description === SUCCESS ? 'placed' : 'refused';
}

export const isPlaced = (line: OrderStatusItem) => outcomeOf(line) === 'placed';

/** Each line of an order with its own row of the answer, in whatever order the rows come. */
export function orderStatus(lines: SaveOrderItem[], rows: OrderRow[]): OrderStatusItem[] {
  const { investmentCartItems } = store.getState().cart;
  return lines.map(line => {
    const row = rows.find(isOf(line));
    return {
      ...line,
      FundCategory: line.FundCategory ?? investmentCartItems.find(isOf(line))?.FundCategory,
      orderId: row?.OrderNo,
      description: row?.Description,
    };
  });
}

type Referring = Pick<SaveOrderItem | OrderRow | CartItem, 'CartReferenceNumber'>;

/** References come as numbers and as texts. */
const isOf = (line: Referring) => (other: Referring) =>
  String(other.CartReferenceNumber ?? '') === String(line.CartReferenceNumber);

/** What became of the plans that were to stop. */
export const stopStatus = (
  plans: RebalancingLine[],
  answer: Answer<StoppedPlan[]>,
): OrderStatusItem[] =>
  plans.map(plan => ({
    TransactionType: 'Stop Sip',
    CostofInvestment: plan.txnamount,
    TxnAmountUnit: plan.txnamount,
    FolioNo: plan.folioid?.trim(),
    FundName: plan.scheme_name,
    BankAccountNumber: '',
    PendingInstallments: plan.pendinginstallments,
    StartDate: plan.startdate,
    description: stopOutcome(plan, answer),
  }));

function stopOutcome({ requestid }: RebalancingLine, answer: Answer<StoppedPlan[]>) {
  if (answer.ended === 'unknown') return undefined;
  return answer.ended === 'done' && isStopped(answer.result, requestid) ? SUCCESS : 'Failed';
}
