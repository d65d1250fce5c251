import { numberOf, recordOf, recordReader, textOf } from '../../../common/reading';
import { technicalGlitch } from '../failureTexts';
import { type OrderStatus, readFormerOrder } from '../records';
import { awaitsOrder } from '../session';
import { setOrderHistoryReport } from '../store/actions';
import {
  asClientId,
  callService,
  clientCopy,
  done,
  listOrNone,
  readResponse,
  refused,
} from './service';

/** The client's former orders by what became of them, each for a period of its own. */
export const orderHistory = {
  inProcess: historyOf('inProcess', 'IP'),
  processed: historyOf('processed', 'P'),
  failed: historyOf('failed', 'F'),
};

function historyOf(type: OrderStatus, status: string) {
  return clientCopy({
    ask: (period?: OrderPeriod) => listOrNone(() => fetchOrderHistoryReport(status, period)),
    keep: orders => [setOrderHistoryReport(type, orders)],
    read: ({ report }) => report.orderHistory[type],
  });
}

/** After an order, for a customer who has looked at the former ones already. */
export function renewOrderHistory() {
  for (const orders of Object.values(orderHistory)) if (orders.wasAsked) orders.changed();
}

type OrderPeriod = Parameters<typeof fetchOrderHistoryReport>[1];

/** Asks for the orders that are in process ("IP"), processed ("P") or failed ("F"): the last ones, or those of a period. */
export function fetchOrderHistoryReport(
  OrderStatus: string,
  { timeRange = 'L5', customFromDate = '', customToDate = '' } = {},
) {
  return callService({
    path: 'GetOrderHistoryReport',
    body: {
      ...asClientId(5),
      TransactionType: 'All',
      TimeRange: timeRange,
      CustomFromDate: customFromDate,
      CustomToDate: customToDate,
      OrderStatus,
    },
    read(reply) {
      const { ErrorCode = '', ErrorDescription, Data } = readResponse(reply, readFormerOrder);
      const isRefused = !Data?.length && String(ErrorCode).trim() !== '';
      // With a code the bank says that there are none. Who looks for an order of his needs a clearer word.
      return isRefused && awaitsOrder() ? refused(ErrorDescription) : done(Data);
    },
    lost: 'Your orders could not be loaded.',
  });
}

/** `fields` is what the request says beside who asks. */
function reportService<Row>(path: string, reference: string, readRow: (row: unknown) => Row) {
  const failure = technicalGlitch(reference);
  return (fields: object = {}) =>
    callService({
      path,
      // The reports know only one kind of customer.
      headers: { apiType: 'retail' },
      body: { ...asClientId(), ...fields },
      read: reply =>
        recordOf(reply)?.error ? refused(failure) : done(readResponse(reply, readRow).Data ?? []),
      lost: failure,
    });
}

/** A statement that the customer has asked for. */
export type ReportStatusRecord = ReturnType<typeof readReportStatus>;
const readReportStatus = recordReader({
  ReportType: numberOf,
  ReportRequestedDate: textOf,
  FileReferenceNumber: textOf,
  RequestGenerationStatus: numberOf,
});

/** The customer's requests for statements. */
export const fetchReportGenerationStatus = reportService(
  'reportGenerationStatus',
  '(# 021)',
  readReportStatus,
);

/** Asks for a statement to be made. The first row says whether that was taken on ("Success"). */
export const fetchReportGeneration = reportService(
  'reportGeneration',
  '(# 020)',
  recordReader({ Status: textOf }),
);

/** A finished statement, in base64. */
export const fetchReport = reportService(
  'fetchReport',
  '(# 001)',
  recordReader({ FileData: textOf }),
);
