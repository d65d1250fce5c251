import { Fragment, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { usePageWidth } from '../../../common/pageSides';
import { chartAmountUnit, writeRupees } from '../../core/amounts';
import type { TransactionKind } from '../../core/stores/AllTransactionList';
import { Callout, Text, typography } from '../../kit';
import { BarChart } from '../../kit/charts/BarChart';
import { type ChartFrameProps, plotOf } from '../../kit/charts/ChartFrame';
import { inkOf } from '../../kit/charts/ink';
import { barTickText } from '../../kit/charts/scales';
import { Legend } from './Legend';

interface MonthAmounts {
  /** All inflows, outflows or investments of the month. */
  totalAmount: number;
  /** Those of the category. */
  catAmount: number;
}

interface BarGraphProps {
  /** The oldest month first. */
  data: readonly MonthAmounts[];
  /** Their names. */
  months: readonly string[];
  colors: { totalColor: string; catColor: string };
  tab: TransactionKind;
  /** The name of the category. */
  type: string;
  style?: StyleProp<ViewStyle>;
}

/** What one category took of each month. A press on a month shows its amounts. */
export function BarGraph({ data, months, colors, tab, type, style }: BarGraphProps) {
  const { totalColor, catColor } = colors;
  const width = usePageWidth() - 24;
  const [pressed, press] = useState(data.length - 1);
  const chosen = Math.min(pressed, data.length - 1);
  const largest = Math.max(0, ...data.map(({ totalAmount }) => totalAmount));
  const unit = chartAmountUnit(largest);
  const frame: ChartFrameProps = {
    width,
    height: 300,
    range: [0, largest / unit.divisor || 1],
    caption: `Monthly ${kinds[tab]}`,
    tickLabel: value => barTickText(value, unit, 1),
  };

  return (
    <View style={[styles.graph, style]}>
      <BarChart
        {...frame}
        isStacked
        marked={chosen}
        onPress={press}
        groups={data.map(({ totalAmount, catAmount }, index) => ({
          name: months[index] ?? '',
          amounts: `${writeRupees('callout', catAmount)} of ${writeRupees('callout', totalAmount)}`,
          label: months[index],
          bars: [
            { name: 'category', value: catAmount / unit.divisor, color: catColor },
            { name: 'rest', value: (totalAmount - catAmount) / unit.divisor, color: totalColor },
          ],
        }))}
        over={([, rest], index) => {
          const amounts = data[index];
          const hasRest = amounts && amounts.totalAmount > amounts.catAmount;
          if (index !== chosen || !rest || !hasRest) return null;
          return (
            <Fragment key={index}>
              <Svg style={StyleSheet.absoluteFill}>
                <Line
                  x1={rest.x}
                  x2={rest.x}
                  y1={rest.y}
                  y2={plotOf(frame).bottom}
                  stroke={catColor}
                  strokeWidth={2}
                  strokeDasharray={[5, 5]}
                />
              </Svg>
              <Callout at={rest} room={width} tone="white">
                <Amount amount={amounts.totalAmount} color={totalColor} />
                <Amount amount={amounts.catAmount} color={catColor} ink={inkOf(catColor)} />
              </Callout>
            </Fragment>
          );
        }}
      />
      <Legend
        entries={[
          { name: `Total ${kinds[tab]}`, color: totalColor, look: 'bar' },
          { name: type, color: catColor, look: 'bar' },
        ]}
      />
    </View>
  );
}

const kinds = { income: 'income', expense: 'expenses', investment: 'investment' };

function Amount({ amount, color, ink }: { amount: number; color: string; ink?: string }) {
  return (
    <View style={styles.amount}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text text={writeRupees('callout', amount)} style={[styles.text, ink && { color: ink }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  graph: { alignItems: 'center', gap: 12 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  text: { fontFamily: typography.MulishBold, fontSize: 12, lineHeight: 17 },
});
