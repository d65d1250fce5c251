import { PlainPage } from '../../../common/PlainPage';
import type { MonthPickerProps } from '../MonthPicker';
import type { AccountSummary, MonthRecords, TabKey } from './analysisTabs';
import { EmptyList } from './EmptyList';
import { ExpenseLanding } from './ExpenseLanding';
import { MonthPage } from './MonthPage';
import { ZeroValue } from './ZeroValue';

interface TabPageProps extends MonthPickerProps {
  tab: TabKey;
  summary?: AccountSummary;
  records: MonthRecords;
  toTab?: string;
}

/** The page of a tab, or what stands in for it when the bank has nothing of the month. */
export function TabPage({ tab, summary, records, toTab, ...picker }: TabPageProps) {
  const { income, expense, investment, budget } = records;
  const empty = <EmptyList {...picker} />;
  switch (tab) {
    case 'income':
      return income ? <MonthPage type="income" data={income} {...picker} /> : empty;
    case 'expense':
      return expense ? <ExpenseLanding data={expense} {...picker} /> : empty;
    case 'investment':
      return investment?.categories?.length ? (
        <MonthPage type="investment" data={investment} {...picker} />
      ) : (
        <ZeroValue data={summary?.investment.offer} {...picker} />
      );
    default:
      return <PlainPage name={budget ? 'Budget' : 'Cash Flow'} />;
  }
}
