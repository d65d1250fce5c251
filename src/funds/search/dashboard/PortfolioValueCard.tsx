import type { ReactNode } from 'react';
import { addDays, dayOf, formatDay } from '../../../common/kolkata';
import { formatOneDecimal, formatTwoDecimals } from '../../core/amounts';
import { CardButton } from '../../kit/Button';
import { Box, Card, Text } from '../../kit/base';
import { changeColor } from '../../kit/changeColor';
import { Picture } from '../../kit/pictures/Picture';

type Figure = number | string | undefined;

/** What the customer's funds are worth, for those who hold some. */
export function PortfolioValueCard({
  currVal,
  investedVal,
  annualRetrn,
  onClick,
}: {
  currVal: Figure;
  investedVal: Figure;
  /** In per cent. */
  annualRetrn: Figure;
  onClick: () => void;
}) {
  // The bank values portfolios overnight.
  const valued = formatDay(addDays(dayOf(), -1), 'MMM DD, YYYY');
  return (
    <Card variant="marivelSip" style={{ gap: 14 }}>
      <Box flexDirection="row" alignItems="center" gap="s">
        <Box flex={1}>
          <Text role="heading" variant="cardHeaderLarge" color="title">
            Portfolio Value
          </Text>
          <Text variant="smallLight">{`As on ${valued}`}</Text>
        </Box>
        <Picture name="balancePortfolioIcon" width={44} height={44} />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s">
        <Text variant="bigText" flexGrow={1}>{`₹ ${formatOneDecimal(currVal)}`}</Text>
        <CardButton label="View Portfolio" onPress={onClick} />
      </Box>
      <Box flexDirection="row" borderTopWidth={0.5} borderColor="border" paddingTop={12} gap="s">
        <Figure label="Invested">
          <Text variant="text18">{`₹ ${formatOneDecimal(investedVal)}`}</Text>
        </Figure>
        <Figure label="Annual Return (XIRR)">
          <Text variant="text18" color={changeColor(Number(annualRetrn ?? 0))}>
            {`${formatTwoDecimals(annualRetrn)}%`}
          </Text>
        </Figure>
      </Box>
    </Card>
  );
}

const Figure = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box flex={1}>
    {children}
    <Text variant="smallLight">{label}</Text>
  </Box>
);
