import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { writeAmount } from '../../core/amounts';
import { useOpenRoute } from '../../core/navigation/routes';
import { cardLook, Text, typography } from '../../kit';
import { useRun } from '../../kit/charts/motion';
import { Ring } from '../../kit/charts/Ring';
import { spendingArcs } from './spendingArcs';

interface DonutChartCustomProps {
  expenseAmount: number;
  investmentAmount: number;
  /** In percent of the inflows. */
  expenseRatio: number;
  investmentRatio: number;
  /** Outflows and investments less the inflows: above 0, more was spent than came in. */
  balanceAmount: number;
  /** Of the ring and its middle. */
  onPress: () => void;
  /** Stands in the middle. */
  children: ReactNode;
}

/** Outflows and investments as parts of the inflows. The amounts below lead into the analysis. */
export function DonutChartCustom(props: DonutChartCustomProps) {
  const { expenseAmount, investmentAmount, expenseRatio, investmentRatio } = props;
  const isOverspent = props.balanceAmount > 0;
  const figures = [expenseAmount, investmentAmount, expenseRatio, investmentRatio].join();
  // The ring stays whole for a moment before its parts grow.
  const run = useRun(figures, 900, 1000);
  const [expense, investment] = spendingArcs(expenseRatio, investmentRatio);
  const ring = { centre: size / 2, radius: (size - band) / 2, width: band, run };
  const colors = isOverspent ? overspentColors : usualColors;

  return (
    <View style={styles.chart}>
      <Pressable accessibilityRole="button" onPress={props.onPress}>
        <Svg width={size} height={size} style={styles.drawing}>
          <Ring {...ring} {...expense} colors={colors.expense} track="#fbcfac" />
          <Ring {...ring} {...investment} colors={colors.investment} />
        </Svg>
        <View style={styles.middle}>
          <View style={[styles.disc, isOverspent && styles.overspent]}>{props.children}</View>
        </View>
      </Pressable>
      <View style={styles.bubbles}>
        <Bubble title="Your outflows >" fromWhere="expense" amount={expenseAmount} />
        <Bubble title="Your Investment >" fromWhere="investment" amount={investmentAmount} />
      </View>
    </View>
  );
}

interface BubbleProps {
  title: string;
  fromWhere: 'expense' | 'investment';
  amount: number;
}

function Bubble({ title, fromWhere, amount }: BubbleProps) {
  const openRoute = useOpenRoute();
  if (amount <= 0) return null;
  return (
    <Pressable
      accessibilityRole="button"
      style={[styles.bubble, { borderLeftColor: usualColors[fromWhere][0] }]}
      onPress={() => openRoute('plentora', { fromWhere })}
    >
      <Text text={title} style={[styles.title, { color: inks[fromWhere] }]} />
      <Text text={`₹ ${writeAmount('whole', amount)}`} style={styles.amount} />
    </Pressable>
  );
}

const size = 216;
/** How wide the ring is. */
const band = 24;

/** Along each arc. Those of a customer who overspent end dark. */
const usualColors = { expense: ['#ff925a'], investment: ['#3958c5'] };
const overspentColors = {
  expense: ['#ff7e45', '#ff7e45', '#680303'],
  investment: ['#7db3f3', '#7db3f3', '#3958c5'],
};
const inks = { expense: '#b8400a', investment: '#2f5aa0' };

const styles = StyleSheet.create({
  chart: { alignItems: 'center', gap: 16 },
  drawing: { pointerEvents: 'none' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: size - 2 * band - 12,
    height: size - 2 * band - 12,
    // The bank's words keep off the ring.
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    backgroundColor: 'rgb(253, 233, 218)',
  },
  overspent: { backgroundColor: 'rgb(255, 105, 105)' },
  bubbles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  bubble: { ...cardLook, paddingHorizontal: 14, paddingVertical: 8, borderLeftWidth: 4 },
  title: { fontFamily: typography.MulishBold, fontSize: 12, lineHeight: 16 },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 16, lineHeight: 22 },
});
