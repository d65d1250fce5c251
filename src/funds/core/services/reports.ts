import { technicalGlitch } from '../failureTexts';
import type { OrderStatus } from '../records';
import { setOrderHistoryReport } from '../store/actions';
import {
  asClientId,
  type PairCallback,
  type ServiceResponse,
  selectedClient,
  service,
} from './service';

/** Loads the orders of one status. */
export function fetchOrderHistoryReport({
  timeRange,
  customFromDate,
  customToDate,
  orderStatus,
  type,
  callbackFunc,
}: {
  timeRange: string;
  customFromDate: string;
  customToDate: string;
  orderStatus: string;
  type: OrderStatus;
  callbackFunc: (error: string | null) => void;
}) {
  return service({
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
    callbackFunc,
    read: ({ Data }: ServiceResponse) => ({
      answer: [null],
      after: [setOrderHistoryReport(type, Data ?? [])],
    }),
    failed: { answer: [technicalGlitch('(#015)')], after: [setOrderHistoryReport(type)] },
  });
}

interface ReportArgs<Row> {
  data: object;
  callbackFunc: PairCallback<Row[]>;
}

const reportService =
  <Row>(path: string, reference: string, urlType?: 'v1') =>
  ({ data, callbackFunc }: ReportArgs<Row>) => {
    const failure = technicalGlitch(reference);
    return service({
      path,
      urlType,
      // The reports know only one kind of customer.
      headers: { apiType: 'retail' },
      body: data,
      callbackFunc,
      read: (reply: ServiceResponse<Row> & { error?: unknown }) =>
        reply.error ? { answer: [failure, null] } : { answer: [null, reply.Data] },
      failed: { answer: [failure, null] },
    });
  };

interface ReportRequestRow {
  ReportType?: number;
  ReportRequestedDate?: string;
  Status?: string;
  FileID?: string | number;
}

/** The customer's requests for statements. */
export const fetchReportGenerationStatus = reportService<ReportRequestRow>(
  'reportGenerationStatus',
  '(# 021)',
  'v1',
);

/** Asks for a statement to be made. */
export const fetchReportGeneration = reportService<ReportRequestRow>(
  'reportGeneration',
  '(# 020)',
  'v1',
);

/** A finished statement, in base64. */
export const fetchReport = reportService<{ FileData: string }>('fetchReport', '(# 001)');
