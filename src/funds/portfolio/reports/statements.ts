import { type Day, formatDay, readDay } from '../../../common/kolkata';
import type { ReportStatusRecord } from '../../core/services/reports';

/** What became of a request: the pill that says so, by the number that the bank sends. */
const reportStatusLabels: Record<number, { text: string; color: string }> = {
  1: { text: 'Completed', color: '#D7F5E6' },
  2: { text: 'Failed', color: '#FFEBEB' },
  3: { text: 'Processing', color: '#FAF5DC' },
  5: { text: 'No Data Found', color: '#F4F4F3' },
};

export const statusOf = ({ RequestGenerationStatus: status }: ReportStatusRecord) =>
  reportStatusLabels[status ?? 0] ?? { text: '', color: undefined };

export const isReady = (row: ReportStatusRecord) => row.RequestGenerationStatus === 1;

/** The requests for one kind of report, the newest first. */
export const statementsOf = (rows: ReportStatusRecord[], code: number) =>
  rows
    .filter(({ ReportType }) => ReportType === code)
    .sort((one, other) => momentOf(other).localeCompare(momentOf(one)));

export function requestedDay({ ReportRequestedDate: text }: ReportStatusRecord): string {
  const day = dayIn(text);
  return day ? formatDay(day, 'DD-MM-YYYY') : text;
}

/** The bank writes the year or the day first; a time may follow. */
const dayIn = (text: string): Day | undefined =>
  readDay(text.slice(0, 10), 'YYYY-MM-DD') ?? readDay(text.slice(0, 10), 'DD-MM-YYYY');

const momentOf = ({ ReportRequestedDate: text }: ReportStatusRecord) =>
  `${dayIn(text) ?? ''}${text.slice(10)}`;
