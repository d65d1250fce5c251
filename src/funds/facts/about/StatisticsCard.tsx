import type { FundStatistic } from '../../core/fundCard';
import { Box, Card, Text } from '../../kit/base';
import { OutlookSign, Table } from '../Table';
import { Term } from './Term';
import { statisticLabels } from './terms';

const columns = [
  { name: 'Statistics', share: 2.3 },
  { name: 'Score', share: 1 },
  { name: 'Fund', share: 1.4 },
  { name: 'Index', share: 1.4 },
  { name: 'Outlook', share: 1.1 },
];

/** The fund beside its index, statistic by statistic. */
export function StatisticsCard({ records }: { records: FundStatistic[] }) {
  const rows = Object.entries(statisticLabels).flatMap(([statistic, label]) => {
    const record = records.find(({ statistics }) => statistics === statistic);
    return record ? [cellsOf(label, record)] : [];
  });
  return (
    <Card variant="small">
      <Text role="heading" variant="text16Bold" color="title">
        Risk Return Statistics (2yrs.)
      </Text>
      <Table columns={columns} rows={rows} />
    </Card>
  );
}

const cellsOf = (label: string, { rating, fund, index, comparison }: FundStatistic) => [
  <Term key="name" name={label} />,
  rating === undefined ? '-' : <Score key="score" rating={rating} />,
  percentage(fund),
  percentage(index),
  comparison ? <OutlookSign key="outlook" outlook={comparison} /> : '-',
];

const percentage = (value?: number) => (value === undefined ? '-' : `${value.toFixed(2)} %`);

const scoreColors: Record<number, string> = {
  5: '#009245',
  4: '#77C80D',
  3: '#FCEE21',
  2: '#FF8C00',
};

const Score = ({ rating }: { rating: number }) => (
  <Box flexDirection="row" alignItems="center" gap={4}>
    <Box
      width={8}
      height={8}
      borderRadius="m"
      style={{ backgroundColor: scoreColors[rating] ?? '#ED1C24' }}
    />
    <Text variant="cardHeader">{rating}/5</Text>
  </Box>
);
