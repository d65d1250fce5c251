import { useEffect, useState } from 'react';
import { openFile, saveReply } from '../../../common/files';
import { snakeCase } from '../../core/analytics';
import { technicalGlitch } from '../../core/failureTexts';
import { dayText } from '../../core/orderDays';
import {
  fetchReport,
  fetchReportGeneration,
  fetchReportGenerationStatus,
  type ReportStatusRecord,
} from '../../core/services/reports';
import { useBank } from '../../core/useBank';
import { MissingPart } from '../../kit/status';
import { useQuestions } from '../../kit/useQuestions';
import { type ChosenPeriod, isComplete, reportDateRange } from '../period/periods';
import { ReportPage } from './ReportPage';
import type { RequestedReport } from './reportTypes';
import { StatementList } from './StatementList';
import { StatementPeriod } from './StatementPeriod';
import { statementsOf } from './statements';

const REGISTERED =
  'Your request has been registered with us. You can download the report after a few minutes from this page.';
const NOT_SAVED = 'The statement could not be saved on your phone. Please try again.';
const NOT_ALLOWED =
  'The statement was not saved, because the app may not store files on your phone. Please allow it and try again.';

/** Asks the bank to make a statement, and downloads those that are made. */
export function RequestedReportForm({
  reportType: { label, code },
}: {
  reportType: RequestedReport;
}) {
  const { ask, submit, press, isBusy } = useBank();
  // A download has its spinner in the list and leaves the page free.
  const downloads = useBank();
  const { put, tell, dialogs } = useQuestions();
  const [chosen, setChosen] = useState<ChosenPeriod>({});
  /** Null when they could not be loaded. */
  const [rows, setRows] = useState<ReportStatusRecord[] | null>();
  const [isDone, setIsDone] = useState(false);

  async function load() {
    const answer = await ask(fetchReportGenerationStatus());
    if (answer.ended === 'done') return setRows(answer.result);
    setRows(known => known ?? null);
    await tell(answer.text);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    load();
  }, []);

  const request = () =>
    press(async () => {
      const { from, to } = reportDateRange(chosen);
      const period = { FromDate: dayText(from), ToDate: dayText(to) };
      const answer = await submit(fetchReportGeneration({ ...period, ReportType: code }));
      if (answer.ended !== 'done') return tell(answer.text);
      if (answer.result[0]?.Status !== 'Success') return tell(technicalGlitch('(# 020)'));
      await tell(REGISTERED);
      await load();
    });

  const refresh = () =>
    press(async () => {
      setChosen({});
      await load();
    });

  async function download({ FileReferenceNumber: FileID }: ReportStatusRecord) {
    const answer = await downloads.ask(fetchReport({ FileID }));
    if (answer.ended !== 'done') return tell(answer.text);
    const base64 = answer.result[0]?.FileData;
    if (!base64) return tell('Data Not Found');
    const name = `${snakeCase(label)}_${Math.floor(Date.now() / 1000)}_.pdf`;
    const saved = await downloads.ask(saveReply({ name, type: 'application/pdf' }, base64));
    if (!saved.ok) return tell(saved.reason === 'permission' ? NOT_ALLOWED : NOT_SAVED);
    setIsDone(true);
    await openFile(saved.file);
  }

  return (
    <ReportPage
      label={label}
      isBusy={isBusy}
      isDone={isDone}
      mayRequest={isComplete(chosen)}
      onRequest={request}
      dialogs={dialogs}
    >
      <StatementPeriod label={label} chosen={chosen} onChoose={setChosen} put={put} />
      {rows && (
        <StatementList
          label={label}
          rows={statementsOf(rows, code)}
          onRefresh={refresh}
          onDownload={download}
        />
      )}
      {rows === null && !isBusy && (
        <MissingPart message="Your statements could not be loaded." onRetry={refresh} />
      )}
    </ReportPage>
  );
}
