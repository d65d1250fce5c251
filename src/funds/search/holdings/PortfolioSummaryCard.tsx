/*
 * Turns the totals of a portfolio into one large figure with a row of two or three smaller ones
 * below. The gain is not read from the data but worked out from the total and the investment, so
 * the three amounts agree before rounding. SummaryItem lays out each figure and leaves out the
 * lines for which it gets nothing.
 */
import { memo } from 'react';
import { formatOneDecimal, formatTwoDecimals } from '../../core/amounts';
import type { PortfolioTotals } from '../../core/records';
import { Box, Text } from '../../kit/base';
import { changeColor } from '../../kit/changeColor';

/** What the whole portfolio is worth, what was put into it and what it has earned. */
export const PortfolioSummaryCard = memo(function PortfolioSummaryCard({
  data,
}: {
  data: PortfolioTotals;
}) {
  // Zero is a return like another and is shown; just an undefined one takes the item out of the
  // row.
  const { PortfolioAnnualReturn: yearly } = data;
  // A missing amount counts as 0. With 1500 now and 1000 invested the gain is 500 and the change
  // 100 * (1.5 - 1) = 50 per cent. With nothing invested the change stays undefined, as the
  // division would give no usable number.
  const [total, invested] = [Number(data.GrandTotal ?? 0), Number(data.PortfolioInvestment ?? 0)];
  return (
    <Box
      backgroundColor="primaryOpaque0_05"
      borderRadius="lm"
      paddingVertical="m"
      paddingHorizontal="xs"
      gap="m"
    >
      <Box alignItems="center">
        <Text variant="xxlLight">{formatOneDecimal(total)}</Text>
        <Text variant="smallLight">Portfolio value</Text>
      </Box>
      <Box flexDirection="row">
        <SummaryItem label="Investment Value" value={formatOneDecimal(invested)} />
        <SummaryItem
          label="Gain/Loss"
          value={formatOneDecimal(total - invested)}
          change={invested ? 100 * (total / invested - 1) : undefined}
        />
        {yearly !== undefined && (
          <SummaryItem
            label="Annual Return"
            secondLine="(XIRR)"
            value={`${formatTwoDecimals(yearly)}%`}
            color={changeColor(Number(yearly))}
          />
        )}
      </Box>
    </Box>
  );
});

function SummaryItem({
  label,
  secondLine,
  value,
  color = 'text',
  change,
}: {
  label: string;
  secondLine?: string;
  value: string;
  color?: ReturnType<typeof changeColor>;
  /** In per cent. */
  change?: number;
}) {
  return (
    <Box flex={1} alignItems="center" paddingHorizontal="xs">
      <Text variant="text16Light" color={color}>
        {value}
      </Text>
      <Text variant="smallLight" textAlign="center">
        {label}
      </Text>
      {secondLine && <Text variant="smallLight">{secondLine}</Text>}
      {change !== undefined && (
        <Text
          variant="smallLight"
          color={changeColor(change)}
        >{`(${formatTwoDecimals(change)}%)`}</Text>
      )}
    </Box>
  );
}
