import type { FundScreenProps } from '../../navigation/routes';
import { DownloadedReportForm } from './DownloadedReportForm';
import { RequestedReportForm } from './RequestedReportForm';

/** A report, to be downloaded at once or on request. */
export function ReportDetailScreen({ route }: FundScreenProps<'ReportDetail'>) {
  const { reportType } = route.params;
  return 'code' in reportType ? (
    <RequestedReportForm reportType={reportType} />
  ) : (
    <DownloadedReportForm reportType={reportType} />
  );
}
