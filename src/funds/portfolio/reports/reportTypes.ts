import type { ReportDownload } from '../../core/reportDownload';
import { isRetailCustomer } from '../../core/session';
import type { RadioItem } from '../../kit/forms';

/** A report that comes at once. */
export interface DownloadedReport extends RadioItem {
  label: ReportDownload['label'];
  format: ReportDownload['format'];
  /** For a period; others show today's state. */
  hasPeriod?: boolean;
}

/** A report that the bank makes on request. */
export interface RequestedReport extends RadioItem {
  /** What the bank calls it. */
  code: number;
}

export type ReportTypeOption = DownloadedReport | RequestedReport;

const wealthReportTypes: DownloadedReport[] = [
  { id: 1, label: 'Consolidated Financial Summary', format: 'pdf' },
  { id: 2, label: 'Mutual Fund Holding Statement', format: 'xlsx' },
  { id: 3, label: 'Transaction Report', format: 'xlsx', hasPeriod: true },
  { id: 4, label: 'Capital Gain/Loss Report', format: 'xlsx', hasPeriod: true },
];

const retailReportTypes: RequestedReport[] = [
  { id: 1, label: 'Transaction Report', code: 2 },
  { id: 2, label: 'Order Status Report', code: 4 },
];

/** The reports of the customer's segment. */
export const reportTypes = (): ReportTypeOption[] =>
  isRetailCustomer() ? retailReportTypes : wealthReportTypes;
