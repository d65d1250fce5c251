import { PeriodFields, type PeriodFieldsProps } from '../period/PeriodFields';
import { statementPeriods } from '../period/periods';
import { reportPeriod } from './reportEvents';

/** Chooses for which period a statement is. */
export const StatementPeriod = ({
  label,
  onChoose,
  ...fields
}: Omit<PeriodFieldsProps, 'title' | 'periods'> & {
  /** Of the report. */
  label: string;
}) => (
  <PeriodFields
    title="Choose duration of Statement"
    periods={statementPeriods}
    onChoose={(chosen, changed) => {
      onChoose(chosen, changed);
      reportPeriod(label, chosen, changed);
    }}
    {...fields}
  />
);
