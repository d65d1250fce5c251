import { numberOf, recordOf, recordReader, textOf } from '../../../common/reading';
import { technicalGlitch } from '../failureTexts';
import { type OrderStatus, readFormerOrder } from '../records';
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
    snapshotOf: `orders ${type}`,
    read(reply) {
      const { Data = [] } = readResponse(reply, readFormerOrder);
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
