import { downloadFile, type FileType, openFile } from '../../common/files';
import { addMonths, type Day, dayOf } from '../../common/kolkata';
import { snakeCase } from './analytics';
import { reportDownloadUrl } from './gateway/gateway';
import { hostParams } from './services/service';
import { Globals } from './session';
import { settings } from './settings';

const SUMMARY = 'Consolidated Financial Summary';

/** The statements that can be downloaded at once: their path, and which transactions they hold. */
const reports = {
  'Transaction Report': { path: 'exportTransactions', type: 'all' },
  'Capital Gain/Loss Report': { path: 'exportGains', type: 'all' },
  [SUMMARY]: { path: 'downloadHDReportPDF', type: null },
  'Mutual Fund Holding Statement': { path: 'exportHoldings', type: null },
};

const fileTypes: Record<'pdf' | 'xlsx', FileType> = {
  pdf: 'application/pdf',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
};

export interface ReportDownload {
  dates: { fromDate: Day | ''; toDate: Day | '' };
  label: keyof typeof reports;
  format: keyof typeof fileTypes;
  onFailure: (format?: string, message?: string) => void;
  onSuccess: () => void;
  setBusy: (isBusy: boolean) => void;
}

/** Downloads a statement to the phone and opens it a second later. */
export async function getDownloadReport({
  dates,
  label,
  format,
  onFailure,
  onSuccess,
  setBusy,
}: ReportDownload): Promise<void> {
  const start = hostParams();
  setBusy(true);
  const outcome = await downloadFile({
    url: encodeURI(reportDownloadUrl + reports[label].path),
    method: 'POST',
    headers: { 'Content-Type': 'application/json', apiKey: settings.kycGatewayKey },
    body: JSON.stringify(reportRequest(label, dates)),
    name: reportFileName(label, dates, format),
    type: fileTypes[format],
  });
  setBusy(false);
  if (outcome.ok) {
    onSuccess();
    // By then it may be another customer's turn.
    setTimeout(() => start === hostParams() && openFile(outcome.file), 1000);
    return;
  }
  const message = refusalMessage(outcome.text);
  if (message) onFailure(format, message);
  else onFailure();
}

function reportRequest(label: ReportDownload['label'], dates: ReportDownload['dates']) {
  const OberlynxId = Globals.OberlynxID;
  if (label === SUMMARY) return { OberlynxId };
  return {
    ...dates,
    OberlynxId,
    contextFilter: JSON.stringify({ accountIds: [] }),
    exportFormat: 'xlsx',
    type: reports[label].type,
  };
}

function reportFileName(
  label: string,
  { fromDate, toDate }: ReportDownload['dates'],
  format: string,
): string {
  const seconds = Math.floor(Date.now() / 1000);
  if (!fromDate || !toDate) return `${label}_${seconds}_${dayOf()}.${format}`;
  return `${snakeCase(label)}_${seconds}_${fromDate}_To_${toDate}.${format}`;
}

function refusalMessage(text = ''): string | undefined {
  try {
    return JSON.parse(text)?.error?.message || undefined;
  } catch {
    return undefined;
  }
}

/** 1 April of the financial year that holds today. */
export function getFinancialYearFromDate(): Day {
  return `${addMonths(dayOf(), -3).slice(0, 4)}-04-01`;
}

/** 31 March that ends the financial year that holds today. */
export function getFinancialYearToDate(): Day {
  return `${addMonths(dayOf(), 9).slice(0, 4)}-03-31`;
}
