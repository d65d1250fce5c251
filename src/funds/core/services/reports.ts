import { figureOf, recordOf, recordReader, textOf } from '../../../common/reading';
import { technicalGlitch } from '../failureTexts';
import type { OrderStatus } from '../records';
import { setOrderHistoryReport } from '../store/actions';
import { asClientId, callService, done, readResponse, refused, selectedClient } from './service';

/** Loads the orders of one status. */
export function fetchOrderHistoryReport({
  timeRange,
  customFromDate,
  customToDate,
  orderStatus,
  type,
}: {
  timeRange: string;
  customFromDate: string;
  customToDate: string;
  orderStatus: string;
  type: OrderStatus;
}) {
  return callService({
    path: 'GetOrderHistoryReport',
    busy: 'orderHistoryLoading',
    body: {
      ...asClientId(5),
      TransactionType: 'All',
      TimeRange: timeRange,
      CustomFromDate: customFromDate,
      CustomToDate: customToDate,
      OrderStatus: orderStatus,
    },
    client: selectedClient(),
    read(reply) {
      const { Data = [] } = readResponse(reply, recordOf);
      return done(Data, setOrderHistoryReport(type, Data));
    },
    lost: technicalGlitch('(#015)'),
    whenLost: { keep: [setOrderHistoryReport(type)] },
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

const readReportRequest = recordReader({
  ReportType: figureOf,
  ReportRequestedDate: textOf,
  Status: textOf,
  FileID: figureOf,
});

/** The customer's requests for statements. */
export const fetchReportGenerationStatus = reportService(
  'reportGenerationStatus',
  '(# 021)',
  readReportRequest,
);

/** Asks for a statement to be made. */
export const fetchReportGeneration = reportService(
  'reportGeneration',
  '(# 020)',
  readReportRequest,
);

/** A finished statement, in base64. */
export const fetchReport = reportService(
  'fetchReport',
  '(# 001)',
  recordReader({ FileData: textOf }),
);
