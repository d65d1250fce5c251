import type { SnapshotOut } from 'mobx-state-tree';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePageWidth } from '../../../common/pageSides';
import { chartAmountUnit, currencyFormat, listRupees } from '../../core/amounts';
import type { BudgetCategorySummaryModel } from '../../core/stores/accountSummary';
import { Callout, palette, RemotePicture, Text, typography } from '../../kit';
import { BarChart } from '../../kit/charts/BarChart';
import { type ChartFrameProps, plotOf } from '../../kit/charts/ChartFrame';
import { barTickText } from '../../kit/charts/scales';

export type BudgetCategory = SnapshotOut<typeof BudgetCategorySummaryModel>;

interface GroupedBarChartProps {
  /** The categories of a month's budget. */
  dataOfGraph: readonly BudgetCategory[];
  style?: StyleProp<ViewStyle>;
}

/** What was planned and what was spent on each category. A press on one shows how it stands. */
export function GroupedBarChart({ dataOfGraph, style }: GroupedBarChartProps) {
  const [chosen, choose] = useState<number>();
  const width = usePageWidth() - 24;
  const amounts = dataOfGraph.flatMap(({ budgetAmt = 0, expensesAmt = 0 }) => [
    budgetAmt,
    expensesAmt,
  ]);
  const largest = Math.max(0, ...amounts);
  const unit = chartAmountUnit(largest);
  const frame: ChartFrameProps = {
    width,
    height: 300,
    range: [0, (1.25 * largest) / unit.divisor || 1],
    caption: 'Category Outflows',
    tickLabel: value => barTickText(value, unit, 0),
  };
  const { left, right } = plotOf(frame);
  const picture = Math.min(26, (right - left) / dataOfGraph.length - 2);

  return (
    <View style={[styles.chart, style]}>
      <BarChart
        {...frame}
        marked={chosen}
        onPress={choose}
        groups={dataOfGraph.map(category => ({
          name: category.catName ?? '',
          amounts: `spent ₹${currencyFormat(category.expensesAmt)} of ₹${currencyFormat(category.budgetAmt)}`,
          bars: [
            {
              name: 'budget',
              value: (category.budgetAmt ?? 0) / unit.divisor,
              color: category.budgetColor ?? palette.lightOrange,
            },
            {
              name: 'spent',
              value: (category.expensesAmt ?? 0) / unit.divisor,
              color: category.catColor ?? palette.orange,
            },
          ],
        }))}
        over={([budget, spent], index) => {
          const category = dataOfGraph[index];
          if (!category || !budget || !spent) return null;
          const middle = (budget.x + spent.x) / 2;
          return (
            <View key={index} style={styles.over}>
              <View style={[styles.picture, { left: middle - picture / 2 }]}>
                <RemotePicture
                  url={category.categoryIconUrl}
                  style={{ width: picture, height: picture }}
                />
              </View>
              {index === chosen && (
                <Callout at={spent} room={width} tone="orange" style={styles.callout}>
                  <Standing {...category} />
                </Callout>
              )}
            </View>
          );
        }}
      />
    </View>
  );
}

/** How a category's spending compares with its budget. */
function Standing(category: BudgetCategory) {
  const { catName, categoryIconUrl, budgetAmt = 0, expensesAmt = 0 } = category;
  const { budgetAmtText = budgetAmt, budgetDeviationAmountText } = category;
  const isOverspent = expensesAmt > budgetAmt;
  const ink = { color: isOverspent ? '#c6252e' : '#037c44' };
  return (
    <>
      <View style={styles.title}>
        <RemotePicture url={categoryIconUrl} style={styles.small} />
        <Text style={styles.text}>
          {catName && `${catName} • `}
          <Text text={isOverspent ? 'Overspent' : 'On track'} style={[styles.text, ink]} />
        </Text>
      </View>
      <Text style={styles.text}>
        {'Spent: '}
        <Text text={listRupees(category.expensesAmtText, expensesAmt)} style={styles.amount} />
        {` / ${currencyFormat(budgetAmtText)} `}
      </Text>
      <Text style={styles.text}>
        {isOverspent ? 'Overspent: ' : 'Saved: '}
        <Text
          text={listRupees(budgetDeviationAmountText, expensesAmt - budgetAmt)}
          style={[styles.amount, ink]}
        />
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  chart: { alignItems: 'center' },
  over: StyleSheet.absoluteFill,
  picture: { position: 'absolute', bottom: 0 },
  callout: { maxWidth: 210 },
  title: { flexDirection: 'row', gap: 6 },
  small: { width: 16, height: 16 },
  text: { flexShrink: 1, fontFamily: typography.MulishSemiBold, fontSize: 12, lineHeight: 17 },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 13 },
});
