import { snakeCase, triggerGTMEvent } from '../analytics';
import { wentWrong } from '../failureTexts';
import { ExchangeFailure } from '../gateway/gateway';
import { type TransactionType, transactionType } from '../transactionTypes';
import { withoutApostrophe } from './cart';
import {
  asClientId,
  hasRows,
  isRefused,
  refusalText,
  type ServiceResponse,
  service,
} from './service';

/** A line of an order: that of the cart, with what pays for it and who inherits it. */
export interface SaveOrderItem {
  FundName?: string;
  FundCategory?: string;
  TransactionType: TransactionType;
  SWPFundName?: string;
  [field: string]: unknown;
}

/** One for each line, in the order of the request. */
export interface OrderRow {
  CartReferenceNumber?: string | number;
  OrderNo?: string | number;
  Description?: string;
  TransactionType?: string | number;
}

/**
 * The caller learns of a failure by its text. When `outcomeUnknown` is true the order may have been
 * placed all the same, and the customer must know that before ordering again.
 */
export type OrderCallback = (
  error: string | null,
  rows?: OrderRow[] | null,
  outcomeUnknown?: boolean,
) => void;

/** Places an order. */
export function saveOrder({
  orderData,
  callbackFunc,
}: {
  orderData: SaveOrderItem[];
  callbackFunc: OrderCallback;
}) {
  const CartDetails = orderData.map(({ SWPFundName: _, ...line }) => ({
    ...line,
    FundName: withoutApostrophe(line.FundName),
  }));
  return service({
    path: 'saveOrderApi',
    urlType: 'v1',
    busy: 'saveOrderLoading',
    body: { ...asClientId(5), CartDetails },
    events: 'saveOrderApi',
    callbackFunc,
    read(reply: ServiceResponse<OrderRow> | null) {
      if (reply && isRefused(reply)) {
        return { event: 'failed', label: reply.ErrorDescription, answer: [refusalText(reply)] };
      }
      if (!reply || !hasRows(reply)) throw new ExchangeFailure('The reply names no order', true);
      return { report: () => reportOrder(orderData, reply.Data), answer: [null, reply.Data] };
    },
    failed: error => ({
      answer: [wentWrong, null, error instanceof ExchangeFailure && error.outcomeUnknown],
    }),
  });
}

function reportOrder(lines: SaveOrderItem[], rows: OrderRow[]): void {
  for (const [index, line] of lines.entries()) {
    triggerGTMEvent('open_screen', {
      eventCategory: 'MF_transaction_successful',
      eventAction: `${snakeCase(line.FundName)}_${rows[index]?.TransactionType ?? ''}`,
      eventLabel: transactionType[line.TransactionType],
      screen_name: 'mutual_fund',
      fund_category: snakeCase(line.FundCategory),
    });
  }
}
