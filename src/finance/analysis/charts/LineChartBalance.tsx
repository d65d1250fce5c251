import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { usePageWidth } from '../../../common/pageSides';
import { writeRupees } from '../../core/amounts';
import { Callout, palette, Text, typography } from '../../kit';
import { LineChart } from '../../kit/charts/LineChart';
import { tickText } from '../../kit/charts/scales';
import { usualCashFlow } from '../months/cashFlow';
import { Legend } from './Legend';
import { type BalanceMonth, balanceLines, balanceSides } from './monthLines';

interface LineChartBalanceProps {
  /** Every month that the bank tells of, and the chosen one. */
  balanceData: { txnSummary: readonly BalanceMonth[]; chosen: BalanceMonth };
  style?: StyleProp<ViewStyle>;
}

/** The customer's cash flow of seven months, beside that of people like them. */
export function LineChartBalance({ balanceData, style }: LineChartBalanceProps) {
  const { txnSummary, chosen } = balanceData;
  const { fontScale } = useWindowDimensions();
  const width = usePageWidth() - 24;
  const months = balanceLines(txnSummary, chosen);
  const { labels, lines, unit, range } = months;
  const [own = [], others = []] = lines;
  const [ownSide, othersSide] = balanceSides(months);
  return (
    <View style={[styles.chart, style]}>
      <LineChart
        width={width}
        height={320}
        range={range}
        tickCount={5}
        caption="Monthly Balance"
        tickLabel={value => tickText(value, unit, decimals[unit.name])}
        labels={labels}
        marked={6}
        series={[
          { name: ownName, values: own, color: palette.orange, hasArea: true },
          { name: othersName, values: others, color: palette.deepOrange, isDashed: true },
        ]}
        callouts={dots => {
          const [ownDot, othersDot] = dots;
          if (!ownDot || !othersDot) return null;
          const lead = ownDot.y - othersDot.y;
          // Above low dots both stand on the same side, and the upper one leaves room for the other.
          const isShared = ownSide === othersSide;
          const lift = isShared ? Math.max(0, 56 * fontScale - Math.abs(lead)) : 0;
          return (
            <>
              <Callout
                at={othersDot}
                room={width}
                place={othersSide}
                gap={lead >= 0 ? 8 + lift : 8}
                tone="orange"
              >
                <PeopleLikeYou {...chosen} />
              </Callout>
              <Callout
                at={ownDot}
                room={width}
                place={ownSide}
                gap={lead < 0 ? 8 + lift : 8}
                tone="orange"
              >
                <OwnCashFlow {...chosen} />
              </Callout>
            </>
          );
        }}
      />
      <Legend
        entries={[
          { name: ownName, color: palette.orange },
          { name: othersName, color: palette.deepOrange, look: 'dashes' },
        ]}
      />
    </View>
  );
}

const ownName = 'Your Cash Flow';
const othersName = 'Cash Flow of People like you';
const decimals = { K: 0, L: 2, CR: 1 };

function PeopleLikeYou({
  peopleLikeYouBalance = 0,
  avgBalance = String(peopleLikeYouBalance),
  peopleLikeYouMessage,
  accountHolderBalance = 0,
}: BalanceMonth) {
  const ink = accountHolderBalance > 0 ? '#b8400a' : palette.success;
  return (
    <>
      <Text style={styles.text}>
        {`${othersName}: `}
        <Text text={usualCashFlow(avgBalance)} style={[styles.amount, { color: ink }]} />
      </Text>
      <Text text={peopleLikeYouMessage} style={styles.small} />
    </>
  );
}

function OwnCashFlow({ accountHolderBalance = 0, ...month }: BalanceMonth) {
  const { accountHolderBalanceText = accountHolderBalance } = month;
  const ink = accountHolderBalance < 0 ? palette.error : palette.black;
  return (
    <Text style={styles.text}>
      {`${ownName}: `}
      <Text
        text={writeRupees('whole', accountHolderBalanceText)}
        style={[styles.amount, { color: ink }]}
      />
    </Text>
  );
}

const styles = StyleSheet.create({
  chart: { alignItems: 'center', gap: 12 },
  text: { fontFamily: typography.MulishMedium, fontSize: 12, lineHeight: 17 },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 13, lineHeight: 17 },
  small: { fontFamily: typography.MulishMedium, fontSize: 12, lineHeight: 16 },
});
