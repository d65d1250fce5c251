/*
 * Shows how the chosen month keeps to its budget, as a whole or by category. The view is local
 * state that starts from toTab and returns there when the tab in AppContext changes. BudgetStore
 * tells whether a budget was just saved, which brings up Congratulations and starts the timer that
 * ends it. The offer at the foot comes from spendingStore, while the offers of allMonthData are
 * only reported here.
 */
import { observer } from 'mobx-react-lite';
import type { SnapshotOut } from 'mobx-state-tree';
import { use, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScrollArea } from '../../../common/ScrollArea';
import { listRupees } from '../../core/amounts';
import { eventLabelCase } from '../../core/analytics';
import type { MonthOption } from '../../core/months';
import { useOpenRoute } from '../../core/navigation/routes';
import type { AccountBudgetModel, BudgetMonthModel } from '../../core/stores/accountSummary';
import { useStores } from '../../core/stores/StoreContext';
import { Button, Icon, palette, Segments, Text, typography } from '../../kit';
import { LineChartBudget } from '../charts/LineChartBudget';
import { type BudgetMonth, isOverspent } from '../charts/monthLines';
import { DetailsCard } from '../offers/OfferCard';
import { useReport } from '../useReport';
import { BudgetBand } from './BudgetBand';
import { BudgetCategories } from './BudgetCategories';
import { Congratulations } from './Congratulations';
import { AppContext } from './choices';

interface BudgetLandingProps {
  /** The chosen month. */
  data: SnapshotOut<typeof BudgetMonthModel>;
  /** All months that have a budget. */
  allMonthData: SnapshotOut<typeof AccountBudgetModel>;
  monthData: readonly MonthOption[];
  /** "categories" shows these first. */
  toTab?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The values are what the state holds, and ViewName follows from them. The page treats each value
 * but "budget" as the categories, so a third view needs a branch of its own there.
 */
const views = [
  { value: 'budget', label: 'Budget' },
  { value: 'categories', label: 'Categories' },
] as const;

type ViewName = (typeof views)[number]['value'];

/** How a month keeps to its budget: as a whole, and by category. */
export const BudgetLanding = observer(function BudgetLanding(props: BudgetLandingProps) {
  const { data, allMonthData, monthData, toTab, style } = props;
  // The field is called offer but holds a list; it is renamed to keep it apart from the single
  // offer of spendingStore below.
  const { txnSummary = [], offer: offers = [] } = allMonthData;
  const { BudgetStore, spendingStore } = useStores();
  const { report } = useReport('BudgetLanding');
  const { tab } = use(AppContext);
  // Anything but "categories", a missing toTab included, starts with the budget.
  const firstView: ViewName = toTab === 'categories' ? toTab : 'budget';
  const [view, setView] = useState(firstView);
  // A ref, because it must outlast renders without causing one.
  const isReported = useRef(false);
  const openRoute = useOpenRoute();
  // Turns a missing flag into false, so the effect below depends on a plain boolean.
  const isNew = BudgetStore.budget.isBudgetCreatedNow === true;
  const offer = spendingStore.spending.budget?.savings?.offer;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another tab resets the view
  useEffect(() => setView(firstView), [tab, firstView]);

  // Five seconds after a save the flag goes back to false, which takes the congratulations away.
  // That change runs the effect again, but with isNew false it sets no second timer.
  useEffect(() => {
    // It ends also when the customer has left the page by then.
    if (isNew) setTimeout(() => BudgetStore.budgetCreatedNow(false), 5000);
  }, [isNew, BudgetStore]);

  const reportBudget = (label: string) =>
    report(['Budget_Analyzer', 'Budget', label], { withSegment: false });

  // biome-ignore lint/correctness/useExhaustiveDependencies: reported for each month and each return
  useEffect(() => {
    // The categories report nothing here and leave isReported as it is. A customer who lands on
    // the categories is therefore counted as landing with the first switch to the budget.
    if (view !== 'budget') return;
    if (!isReported.current) {
      report(['Budget_Analyzer', 'Landing'], { name: 'open_screen', withSegment: false });
      if (offer?.title) reportBudget(`${eventLabelCase(offer.title)}_Views`);
    }
    // From here on a new month or a return from the categories reports only the views of the
    // offers, not the landing.
    isReported.current = true;
    for (const { title = '' } of offers) reportBudget(`${title}_Views`);
  }, [view, data.month, data.year]);

  // The offer at the foot needs a button with both words and a url, or no card shows. Its title is
  // passed on as the heading.
  return (
    <ScrollArea contentContainerStyle={[styles.page, style]}>
      <Congratulations />
      <Segments
        options={views}
        chosen={view}
        onChoose={value => {
          reportBudget(value === 'budget' ? 'Budget' : 'Categories');
          setView(value);
        }}
        style={styles.views}
      />
      <BudgetBand>
        <Button
          preset="secondary"
          text="manage budget"
          textStyle={styles.manage}
          onPress={() => openRoute('createBudget', { redirectToBudget: 'plentora' })}
        />
      </BudgetBand>
      {view === 'budget' ? (
        <>
          {!isOverspent(data) && <BudgetLeft {...data} />}
          <LineChartBudget budgetData={{ txnSummary, chosen: data }} style={styles.chart} />
        </>
      ) : (
        <BudgetCategories month={data} monthData={monthData} />
      )}
      {offer?.button?.text && offer.button.url && (
        <DetailsCard
          type="even"
          fromWhere="budgetLanding"
          dataValue={{ ...offer, heading: offer.title }}
        />
      )}
    </ScrollArea>
  );
});

/**
 * Shows only for a month that is not overspent, so its praise needs no condition of its own.
 */
function BudgetLeft({ budgetDeviationAmountText, budgetDeviationAmount }: BudgetMonth) {
  // ₹1,200 is shown as ₹ 1,200. If the amount comes out empty, the words before it are dropped too
  // and only the praise is left.
  const amount = listRupees(budgetDeviationAmountText, budgetDeviationAmount);
  return (
    <View>
      <Text style={styles.title}>
        {amount && 'Monthly budget left '}
        <Text text={amount.replace('₹', '₹ ')} style={styles.left} />
      </Text>
      <View style={styles.praise}>
        <Icon icon="thumb" style={styles.thumb} />
        <Text text="Great job! Your balance is well maintained" style={styles.line} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  views: { alignSelf: 'center' },
  manage: { fontSize: 12, color: palette.darkRed },
  title: { fontFamily: typography.MulishBold, fontSize: 16, lineHeight: 24 },
  left: { fontFamily: typography.MulishExtraBold, fontSize: 22, color: palette.success },
  praise: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  thumb: { width: 18, height: 18, tintColor: palette.success },
  line: { flexShrink: 1, fontFamily: typography.MulishSemiBold, fontSize: 13, lineHeight: 18 },
  chart: { marginHorizontal: -16 },
});
