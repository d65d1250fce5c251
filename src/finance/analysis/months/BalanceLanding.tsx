/*
 * Shows the cash flow of one month: a standing in words, a month picker, an explanation, a chart
 * and at most one offer. The chosen month comes in data and decides the words, while allMonthData
 * gives the chart its months and the page its offer. A customer without a budget also sees a band
 * that leads to one. Opening the page is reported once, and the budget button, the picker and the
 * help button report through reportPress.
 */
import { observer } from 'mobx-react-lite';
import type { SnapshotOut } from 'mobx-state-tree';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScrollArea } from '../../../common/ScrollArea';
import type { MonthOption } from '../../core/months';
import type { BalanceModel } from '../../core/stores/accountSummary';
import { useStores } from '../../core/stores/StoreContext';
import { BubbleArea, BubbleText, InfoButton, palette, Text, typography } from '../../kit';
import { CreateBudgetButton } from '../CreateBudgetButton';
import { LineChartBalance } from '../charts/LineChartBalance';
import type { BalanceMonth } from '../charts/monthLines';
import { DetailsCard } from '../offers/OfferCard';
import { useReport } from '../useReport';
import { BudgetBand } from './BudgetBand';
import { cashFlowStanding } from './cashFlow';
import { MonthPicker } from './MonthPicker';

interface BalanceLandingProps {
  /** The chosen month. */
  data: BalanceMonth;
  /** No money has come in or gone out in it. */
  isIdle: boolean;
  /** All months of the account. */
  allMonthData: SnapshotOut<typeof BalanceModel>;
  /**
   * What the picker offers; the chart takes its months from allMonthData instead.
   */
  monthData: readonly MonthOption[];
  /**
   * Comes after the page's own style, so its values win.
   */
  style?: StyleProp<ViewStyle>;
}

/** What was left of a month's inflows, beside what is left to people like the customer. */
export const BalanceLanding = observer(function BalanceLanding(props: BalanceLandingProps) {
  const { data, isIdle, allMonthData, monthData, style } = props;
  // The default covers a missing summary, so the chart gets an empty list rather than undefined.
  const { txnSummary = [], offers } = allMonthData;
  const { spendingStore } = useStores();

  const { hasBudget, report } = useReport('CashFlowLanding');
  // Adds the last label to the two of this page: a pick of the month goes out as spend_analyzer,
  // cash_flow, month_dropdown.
  const reportPress = (label: string) => report(['spend_analyzer', 'cash_flow', label]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once in the life of the page
  useEffect(() => {
    // The empty list of dependencies matters: another month brings new props to the same mounted
    // page, and must not count as another opening.
    report(['spend_analyzer', 'cash_flow', 'landing'], { name: 'open_screen' });
  }, []);

  // The overspent text does two jobs. It stands as the amount in the title, and it switches the
  // band to its warning. When it is undefined the band takes its default words, which it would not
  // do for an empty string.
  const { title, overspent, line } = cashFlowStanding(data, isIdle);
  // Just the first offer shows; a null or missing list gives no card.
  const [offer] = offers ?? [];

  return (
    <ScrollArea>
      <BubbleArea style={[styles.page, style]}>
        {!hasBudget && (
          <BudgetBand
            text={
              overspent &&
              'Avoid over spending, maintain your expenses & plan your finances better!'
            }
          >
            <CreateBudgetButton
              preset="secondary"
              income={spendingStore.spending.spending?.incomeAmount}
              redirectToBudget="plentora"
              onPress={() => reportPress('create_budget')}
            />
          </BudgetBand>
        )}
        <View style={styles.status}>
          <View style={styles.standing}>
            <Text style={styles.title}>
              {title}
              {overspent && <Text text={overspent} style={styles.overspent} />}
            </Text>
            {line && <Text text={line} style={styles.line} />}
          </View>
          <MonthPicker monthData={monthData} onPick={() => reportPress('month_dropdown')} />
          <InfoButton
            icon="help"
            name="What is cash flow?"
            place="below"
            onOpen={() => reportPress('help_icon_click')}
          >
            <BubbleText text="Cash flow is the difference between inflows and outflows (including investments)." />
          </InfoButton>
        </View>
        <LineChartBalance balanceData={{ txnSummary, chosen: data }} style={styles.chart} />
        {offer && <DetailsCard type="even" dataValue={offer} />}
      </BubbleArea>
    </ScrollArea>
  );
});

/**
 * The chart's margin of -16 undoes the page's padding of 16, so the lines run to the edges of the
 * page.
 */
const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  standing: { flex: 1 },
  title: { fontFamily: typography.MulishBold, fontSize: 16, lineHeight: 24 },
  overspent: { fontFamily: typography.MulishExtraBold, fontSize: 20, color: palette.error },
  line: { fontFamily: typography.MulishSemiBold, fontSize: 13, lineHeight: 18 },
  // The callouts of the highest dots stand above the chart.
  chart: { marginHorizontal: -16, paddingTop: 24 },
});
