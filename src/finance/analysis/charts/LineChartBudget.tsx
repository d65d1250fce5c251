import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { usePageWidth } from '../../../common/pageSides';
import { listRupees, writeRupees } from '../../core/amounts';
import { Callout, Icon, palette, Text, typography } from '../../kit';
import { LineChart } from '../../kit/charts/LineChart';
import { tickText } from '../../kit/charts/scales';
import type { Point } from '../../kit/charts/turns';
import { Legend } from './Legend';
import {
  type BudgetMonth,
  budgetLines,
  freePlaces,
  isOverspent,
  type MonthLines,
  outflowSide,
} from './monthLines';

interface LineChartBudgetProps {
  /** Every month that the bank tells of, and the chosen one. */
  budgetData: { txnSummary: readonly BudgetMonth[]; chosen: BudgetMonth };
  style?: StyleProp<ViewStyle>;
}

/** Outflows of seven months beside inflows and budget. A press on a dot shows or hides the callouts. */
export function LineChartBudget({ budgetData, style }: LineChartBudgetProps) {
  const { txnSummary, chosen } = budgetData;
  const [pressed, setPressed] = useState<{ dot?: number; isShown: boolean }>({ isShown: true });
  const width = usePageWidth() - 24;
  const months = budgetLines(txnSummary, chosen);
  const { labels, lines, unit, range } = months;
  const [outflows = [], inflows = [], budget = []] = lines;
  const ink = (chosen.savingsAmount ?? 0) < 0 ? palette.graph.expense : palette.orange;

  function pressDot(dot: number) {
    setPressed({ dot, isShown: dot !== pressed.dot || !pressed.isShown });
  }

  return (
    <View style={[styles.chart, style]}>
      <LineChart
        width={width}
        height={340}
        range={range}
        caption="Monthly Outflows"
        tickLabel={value => tickText(value, unit, unit.name === 'K' ? 0 : 2)}
        labels={labels}
        marked={6}
        series={[
          { name: 'Your Outflows', values: outflows, color: ink, hasArea: true },
          { name: 'Inflows', values: inflows, color: palette.deepOrange, isDashed: true },
          { name: 'Budget', values: budget, color: palette.deepOrange, isDashed: true },
        ]}
        onPressDot={pressDot}
        callouts={dots =>
          pressed.isShown && (
            <Callouts {...{ dots, months, chosen, width }} hasOutflows={!pressed.dot} />
          )
        }
      />
      <Legend
        entries={[
          { name: 'Your Outflows', color: ink },
          { name: 'Budget', color: palette.deepOrange, look: 'dashes' },
        ]}
      />
    </View>
  );
}

interface CalloutsProps {
  dots: readonly Point[];
  months: MonthLines;
  chosen: BudgetMonth;
  /** Of the chart. */
  width: number;
  hasOutflows: boolean;
}

/** Outflows have a callout of two lines; inflows and budget a tag each, beside their dots. */
function Callouts({ dots, months, chosen, width, hasOutflows }: CalloutsProps) {
  const { fontScale } = useWindowDimensions();
  const [outflows, ...others] = dots;
  if (!outflows) return null;
  const side = isOverspent(chosen) ? 'above' : outflowSide(months);
  const height = 20 + 54 * fontScale;
  const top = side === 'above' ? outflows.y - height : outflows.y;
  const taken = hasOutflows ? [{ top, bottom: top + height }] : [];
  const places = freePlaces(
    others.map(({ y }) => y),
    { height: 12 + 20 * fontScale, taken },
  );
  const tags = [
    ['Inflows:', listRupees(chosen.incomeAmountText, chosen.incomeAmount)],
    ['Budget:', listRupees(chosen.budgetAmountText, chosen.budgetAmount).replace('₹', '₹ ')],
  ].map(([name, amount]) => amount && `${name} ${amount}`);
  return (
    <>
      {hasOutflows && (
        <Callout at={outflows} room={width} place={side} tone="orange">
          {isOverspent(chosen) ? <Overspent {...chosen} /> : <WithinBudget {...chosen} />}
        </Callout>
      )}
      {others.map(
        ({ x, y }, index) =>
          tags[index] && (
            <Callout
              key={tags[index]}
              at={{ x, y: places[index] ?? y }}
              room={width}
              place="left"
              tone="orange"
              style={styles.tag}
            >
              <Text text={tags[index]} style={styles.text} />
            </Callout>
          ),
      )}
    </>
  );
}

function Overspent({ expenseAmount = 0, budgetAmount = 0, ...month }: BudgetMonth) {
  const { budgetDeviationAmountText: amount = expenseAmount - budgetAmount } = month;
  return (
    <View style={styles.outflows}>
      <Icon icon="warning" style={styles.icon} />
      <View>
        <Text style={styles.text}>
          {'Overspent amount  '}
          <Text
            text={writeRupees('whole', amount).replace('-', '')}
            style={[styles.amount, styles.bad]}
          />
        </Text>
        <Text text="You overshot your budget" style={styles.text} />
      </View>
    </View>
  );
}

function WithinBudget({ expenseAmountText, expenseAmount = 0 }: BudgetMonth) {
  return (
    <View style={styles.outflows}>
      <Icon icon="thumb" style={[styles.icon, styles.thumb]} />
      <View>
        <Text style={styles.text}>
          {'Total expenses: '}
          <Text
            text={listRupees(expenseAmountText, expenseAmount)}
            style={[styles.amount, styles.good]}
          />
        </Text>
        <Text text="Within budget" style={[styles.text, styles.good]} />
      </View>
    </View>
  );
}

const good = '#037c44';

const styles = StyleSheet.create({
  chart: { alignItems: 'center', gap: 12 },
  outflows: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 22, height: 22 },
  thumb: { tintColor: good },
  tag: { paddingHorizontal: 10, paddingVertical: 4 },
  text: { fontFamily: typography.MulishSemiBold, fontSize: 12, lineHeight: 17 },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 14 },
  good: { color: good },
  bad: { color: palette.error },
});
