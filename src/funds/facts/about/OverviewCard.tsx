import type { ReactNode } from 'react';
import { decimalRound, formatAmount } from '../../core/amounts';
import type { FundCardData } from '../../core/fundCard';
import { Box, Card, Text } from '../../kit/base';
import { Sign, StarIcon } from '../../kit/icons';
import { RiskometerGauge } from '../../kit/RiskometerGauge';
import { dayAt } from '../instants';
import { Term } from './Term';

/** What a unit is worth, how large the fund is, its risk and its rating. */
export function OverviewCard({
  fundNav,
  percentageChange,
  navDate,
  aum,
  riskometer,
  rating,
}: NonNullable<FundCardData['fundOverview']>) {
  return (
    <Card variant="small">
      <Box flexDirection="row" gap="s" marginBottom="sm">
        <Cell label={`NAV - ${dayAt(navDate)}(1 Day)`}>
          <Value text={formatAmount(fundNav) || '-'} />
          {Boolean(Number(percentageChange)) && <Change percent={percentageChange ?? ''} />}
        </Cell>
        <Cell label="AUM (Cr.)">
          <Value text={aum === undefined ? '-' : formatAmount(String(decimalRound(Number(aum))))} />
        </Cell>
      </Box>
      <Box flexDirection="row" gap="s">
        <Cell label={<Term name="Riskometer" />}>
          {riskometer ? <RiskometerGauge risk={riskometer} /> : <Value text="-" />}
        </Cell>
        <Cell label="Ratings">{rating ? <Stars rating={rating} /> : <Value text="-" />}</Cell>
      </Box>
    </Card>
  );
}

const Cell = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <Box flex={1}>
    <Box flexDirection="row" alignItems="center" flexWrap="wrap" gap="xs" minHeight={32}>
      {children}
    </Box>
    {typeof label === 'string' ? <Text variant="cardHeader">{label}</Text> : label}
  </Box>
);

const Value = ({ text }: { text: string }) => <Text variant="text18">{text}</Text>;

/** Since the day before. */
function Change({ percent }: { percent: string | number }) {
  const isLoss = Number(percent) < 0;
  return (
    <Box
      paddingHorizontal="xs"
      paddingVertical={2}
      borderRadius="m"
      style={{ backgroundColor: isLoss ? '#FDECEC' : '#E9F6EB' }}
    >
      <Text variant="cardHeader" color={isLoss ? 'error' : 'success'}>
        ({percent}%)
      </Text>
    </Box>
  );
}

const Stars = ({ rating }: { rating: number }) => (
  <Sign flexDirection="row" gap={2} name={`${rating} of 5 stars`}>
    {[1, 2, 3, 4, 5]
      .filter(star => star <= rating)
      .map(star => (
        <StarIcon key={star} value={rating} width={18} height={18} />
      ))}
  </Sign>
);
