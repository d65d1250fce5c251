import { decimalRound } from '../../core/amounts';
import type { ManagerStatistic } from '../../core/fundCard';
import { OutlookSign, Table } from '../Table';

const columns = [
  { name: 'Statistics', share: 2 },
  { name: 'Fund', share: 1.2 },
  { name: 'Index', share: 1.2 },
  { name: 'Outlook', share: 1 },
];

/** These come in hundredths of a per cent. */
const inHundredths = ['Return', 'Volatility', 'Alpha', 'Active Risk'];

/** What the manager has made of the fund, beside its index. */
export const ManagerTable = ({ records }: { records: ManagerStatistic[] }) => (
  <Table
    columns={columns}
    rows={records.map(record => [
      record.statisticType,
      shownValue(record, record.fundPerformance),
      shownValue(record, record.indexPerformance),
      record.comparison && <OutlookSign key="outlook" outlook={record.comparison} />,
    ])}
  />
);

function shownValue({ statisticType, isPercentage }: ManagerStatistic, value?: number): string {
  if (!value) return '-';
  const scaled = inHundredths.includes(statisticType) ? value / 100 : value;
  return `${decimalRound(scaled)} ${isPercentage ? '%' : ''}`;
}
