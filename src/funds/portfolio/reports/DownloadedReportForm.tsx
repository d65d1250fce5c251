import { useState } from 'react';
import { dayOf } from '../../../common/kolkata';
import { tryLater } from '../../core/failureTexts';
import { getDownloadReport } from '../../core/reportDownload';
import { useBank } from '../../core/useBank';
import { Box, Text } from '../../kit/base';
import { Picture } from '../../kit/pictures/Picture';
import { useQuestions } from '../../kit/useQuestions';
import { type ChosenPeriod, isComplete, reportDateRange } from '../period/periods';
import { ReportPage } from './ReportPage';
import type { DownloadedReport } from './reportTypes';
import { StatementPeriod } from './StatementPeriod';

/** Downloads a report at once: of today, or for a period. */
export function DownloadedReportForm({ reportType }: { reportType: DownloadedReport }) {
  const { label, format, hasPeriod } = reportType;
  const { press } = useBank();
  const { put, tell, dialogs } = useQuestions();
  const [chosen, setChosen] = useState<ChosenPeriod>({});
  const [isBusy, setIsBusy] = useState(false);
  const [isDone, setIsDone] = useState(false);

  const download = () =>
    press(() => {
      const { from = '', to = '' } = reportDateRange(chosen);
      return getDownloadReport({
        dates: { fromDate: from, toDate: to },
        label,
        format,
        onFailure: () => tell(tryLater),
        onSuccess: () => setIsDone(true),
        setBusy: setIsBusy,
      });
    });

  return (
    <ReportPage
      label={label}
      isBusy={isBusy}
      isDone={isDone}
      mayRequest={!hasPeriod || isComplete(chosen)}
      onRequest={download}
      dialogs={dialogs}
    >
      {hasPeriod ? (
        <StatementPeriod label={label} chosen={chosen} onChoose={setChosen} put={put} />
      ) : (
        <Box alignItems="center" gap="s" style={{ paddingVertical: 72 }}>
          <Picture name="HoldingStatement" width={130} />
          <Text variant="text18" textAlign="center" marginTop="m">
            {label}
          </Text>
          <Text variant="text14Light">{`As on current date ${dayOf()}`}</Text>
        </Box>
      )}
    </ReportPage>
  );
}
