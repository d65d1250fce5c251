import { StyleSheet, View } from 'react-native';
import { writeAmount } from '../../core/amounts';
import { color, palette, Text, typography } from '../../kit';
import { BudgetCategoryActivity } from './BudgetCategoryActivity';

interface ChangedBudgetProps {
  form: 'row' | 'total';
  /** Of the changed split. */
  total: number;
  /** Of the one that the bank proposed. */
  proposed: number;
}

/** How the changed budget compares with the proposed one. */
export function ChangedBudget({ form, total, proposed }: ChangedBudgetProps) {
  const left = proposed - total;
  const share = total / proposed;
  const sign = form === 'total' ? '₹ ' : '₹';
  const whole = `₹${writeAmount('exact', proposed)}`;
  return (
    <View style={styles.summary}>
      <View style={styles.words}>
        <Figure
          caption="Modified budget"
          amount={`${sign}${writeAmount('exact', total)}`}
          of={form === 'total' ? `/${whole}` : `/ ${whole}`}
        />
        <Figure
          caption="Amount left in original budget "
          amount={`${sign}${left > 0 ? writeAmount('exact', left) : '00'}`}
          of={`/${whole}`}
        />
      </View>
      <BudgetCategoryActivity ratio={share}>
        <Text
          text={`${Math.round(100 * share)} %`}
          style={[styles.percent, share > 1 && { color: palette.white }]}
        />
      </BudgetCategoryActivity>
    </View>
  );
}

function Figure({ caption, amount, of }: { caption: string; amount: string; of: string }) {
  return (
    <View>
      <Text text={caption} style={styles.caption} />
      <View style={styles.figure}>
        <Text numberOfLines={1} text={amount} style={styles.amount} />
        <Text numberOfLines={1} text={of} style={styles.proposed} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 14,
    backgroundColor: palette.orange3,
  },
  words: { flex: 1, gap: 6 },
  caption: {
    fontFamily: typography.MulishSemiBold,
    fontSize: 12,
    lineHeight: 17,
    color: color.dim,
  },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  proposed: { fontFamily: typography.MulishMedium, fontSize: 12, lineHeight: 19 },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 15, lineHeight: 20 },
  percent: { fontFamily: typography.MulishExtraBold, fontSize: 14, color: palette.darkRed },
});
