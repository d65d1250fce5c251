import { figureOf, recordReader, someText } from '../../../common/reading';
import { snakeCase, triggerGTMEvent } from '../analytics';
import { wentWrong } from '../failureTexts';
import type { SaveOrderItem } from '../orderLines';
import { transactionType } from '../transactionTypes';
import { withoutApostrophe } from './cart';
import {
  asClientId,
  asSent,
  callService,
  done,
  isRefused,
  mayBeDone,
  readResponse,
  refused,
  rowsOf,
} from './service';

/** One for each line, in the order of the request. */
export type OrderRow = ReturnType<typeof readOrderRow>;
const readOrderRow = recordReader({
  CartReferenceNumber: figureOf,
  OrderNo: someText,
  Description: someText,
  TransactionType: figureOf,
});

const MAYBE_PLACED =
  'We could not find out whether your order was placed. Please check your order history before you order again.';

/**
 * Places an order: it is placed when the answer is `done`, and not placed when it is `refused`. With `unknown` it may
 * have been placed all the same; the answer's text tells the customer so.
 */
export function saveOrder(lines: SaveOrderItem[]) {
  const CartDetails = lines.map(({ SWPFundName: _, advice: __, ...line }) => ({
    ...(line.AddtoCart === 0 ? asSent(line) : line),
    FundName: withoutApostrophe(line.FundName),
  }));
  return callService({
    path: 'saveOrderApi',
    body: { ...asClientId(5), CartDetails },
    events: 'saveOrderApi',
    read(reply) {
      const response = readResponse(reply, readOrderRow);
      const { ErrorDescription: text } = response;
      if (isRefused(response)) return refused(text, { event: 'failed', label: text });
      const rows = rowsOf(response);
      if (rows.length === 0) throw new Error('The reply names no order');
      return { ...done(rows), report: () => reportOrder(lines, rows) };
    },
    lost: error => (mayBeDone(error) ? MAYBE_PLACED : wentWrong),
  });
}

function reportOrder(lines: SaveOrderItem[], rows: OrderRow[]): void {
  for (const [index, line] of lines.entries()) {
    triggerGTMEvent('open_screen', {
      eventCategory: 'MF_transaction_successful',
      eventAction: `${snakeCase(line.FundName)}_${rows[index]?.TransactionType ?? ''}`,
      eventLabel: transactionType[line.TransactionType ?? 0],
      screen_name: 'mutual_fund',
      fund_category: snakeCase(line.FundCategory),
    });
  }
}
