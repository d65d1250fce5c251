import type { SnapshotOut } from 'mobx-state-tree';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { amountOf, writeRupees } from '../../core/amounts';
import type { IncomeMonthModel, SummaryCategoryModel } from '../../core/stores/accountSummary';
import { RemotePicture, Text, typography } from '../../kit';
import { type MonthOfKind, useOpenCategory } from '../months/useOpenCategory';
import { useReport } from '../useReport';
import { DonutChart, type DonutSlice } from './DonutChart';

type Category = Omit<SnapshotOut<typeof SummaryCategoryModel>, 'offer'>;

interface IncomeChartProps extends MonthOfKind, Pick<ViewProps, 'style'> {
  /** The month's categories. */
  data: readonly Category[];
  /** What the middle says of the month. */
  onthersData: Pick<
    SnapshotOut<typeof IncomeMonthModel>,
    'totalAmountText' | 'totalAmountValue' | 'totalAmount' | 'feelFactorIconUrl' | 'feelFactor'
  >;
  /** The height that it should do with. */
  room?: number;
}

/** How a month's inflows, outflows or investments split over their categories. */
export function IncomeChart(props: IncomeChartProps) {
  const { type, month, year, data, onthersData, monthData, room, style } = props;
  const { totalAmountText, totalAmount, feelFactorIconUrl, feelFactor } = onthersData;
  const { totalAmountValue = totalAmount } = onthersData;
  const openCategory = useOpenCategory({ type, month, year, monthData });
  const { report } = useReport('CategoryList');
  if (data.length === 0) return null;

  function open({ name }: DonutSlice) {
    report(['Expenses', 'Category', `${name}_Click`], { withSegment: false });
    openCategory(name);
  }

  return (
    <View style={[styles.chart, style]}>
      <DonutChart slices={data.map(sliceOf)} room={room} onOpen={open}>
        <Text
          preset="fieldLabel"
          numberOfLines={2}
          adjustsFontSizeToFit
          text={totalAmountText}
          style={styles.caption}
        />
        <Text text={writeRupees('total', totalAmountValue)} style={styles.total} />
        <View style={styles.feelFactor}>
          {feelFactorIconUrl && <RemotePicture url={feelFactorIconUrl} style={styles.feelFactor} />}
        </View>
        <Text
          numberOfLines={2}
          adjustsFontSizeToFit
          text={feelFactor}
          style={[styles.caption, styles.small]}
        />
      </DonutChart>
    </View>
  );
}

function sliceOf(category: Category): DonutSlice {
  const { catName = '', percentage = '', amount = 0, graphColor, graphIconUrl, iconUrl } = category;
  return {
    name: catName,
    value: amountOf(percentage),
    amount,
    color: graphColor || '#ff7e45',
    icon: graphIconUrl,
    ringIcon: iconUrl,
  };
}

const styles = StyleSheet.create({
  chart: { alignItems: 'center' },
  caption: { paddingHorizontal: 8, textAlign: 'center' },
  total: { fontFamily: typography.MulishExtraBold, fontSize: 28, lineHeight: 36 },
  feelFactor: { width: 28, height: 28 },
  small: { fontFamily: typography.MulishSemiBold, fontSize: 12, lineHeight: 17 },
});
