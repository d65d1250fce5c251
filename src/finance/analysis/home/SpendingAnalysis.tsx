import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { type ReactNode, useCallback, useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onDemand } from '../../../common/onDemand';
import { mainBridge } from '../../core/hostBridge';
import { useOpenRoute } from '../../core/navigation/routes';
import { useStores } from '../../core/stores/StoreContext';
import { useAbsence } from '../../core/stores/useLoad';
import { translate } from '../../core/texts';
import { cardLook, SectionHeading, Waiting } from '../../kit';
import { useReport } from '../useReport';
import { BudgetAnalysisBars } from './BudgetAnalysisBars';
import { spendingValue } from './spendingValue';

// The charts load behind the first screen.
const MonthSpending = onDemand(() => import('./MonthSpending'), 'MonthSpending');
const BudgetActivity = onDemand(() => import('./BudgetActivity'), 'BudgetActivity');

interface SpendingAnalysisProps {
  style?: StyleProp<ViewStyle>;
  /** Stands above the chart while there is no budget. */
  children?: ReactNode;
}

/** The customer's month: what came in and went out, or how it keeps to the budget. */
export const SpendingAnalysis = observer(function SpendingAnalysis({
  style,
  children,
}: SpendingAnalysisProps) {
  const { spendingStore, curatedStore, serviceStore } = useStores();
  const { type, spending, budget } = getSnapshot(spendingStore.spending);
  const hasBudget = spendingStore.isOfBudget;
  const isThere = type && (hasBudget ? budget : spending);
  const { report } = useReport(hasBudget ? 'SuggestionCard' : 'Dashboard');
  const openRoute = useOpenRoute();
  const absence = useAbsence(spendingStore);

  const load = useCallback(async () => {
    // What else the home lost with the network comes with it.
    for (const { bank } of [curatedStore, serviceStore]) {
      if (bank.now().is === 'missing') bank.load();
    }
    const outcome = await spendingStore.getSpending();
    if (outcome.ended === 'overtaken') return;
    const Spending_Value = spendingValue(spendingStore.spending.spending);
    mainBridge()?.trackCleverTap('Plentora Spending', JSON.stringify({ Spending_Value }));
  }, [spendingStore, curatedStore, serviceStore]);

  useEffect(() => {
    load();
  }, [load]);
  // Also when the home comes back to the front; as it opens, that makes two loads.
  useFocusEffect(
    useCallback(() => {
      load();
    }, [load]),
  );

  function openCashFlow(label: 'See_Details' | 'Pie_Chart') {
    if (hasBudget) report(['Plentora', 'Budget_Analyzer', label], { withSegment: false });
    else report(['plentora', 'spend_analyzer', label]);
    openRoute('plentora', { fromWhere: 'balance' });
  }

  function openAnalysis(fromWhere: 'income' | 'balance', toTab = '') {
    const action = hasBudget ? 'Budget_Analyzer' : 'spend_analyzer';
    report(['Plentora', action, 'See details'], { withSegment: false });
    openRoute('plentora', { fromWhere, toTab });
  }

  return (
    <View style={[styles.card, style]}>
      <SectionHeading
        title={hasBudget ? 'Budget Analysis' : 'Spend Analysis'}
        subtitle={translate(`plentora.${hasBudget ? 'budget' : 'spending'}Analysis.text`)}
        action={{ text: 'See details', onPress: () => openCashFlow('See_Details') }}
      />
      {!isThere && <Waiting error={absence} onRetry={load} style={styles.waiting} />}
      {isThere && !hasBudget && (
        <>
          {children}
          <MonthSpending
            spending={spending}
            onPressChart={() => openCashFlow('Pie_Chart')}
            onPressInflows={() => openAnalysis('income')}
            onCreateBudget={() => report(['plentora', 'spend_analyzer', 'Create_Budget'])}
          />
        </>
      )}
      {isThere && hasBudget && budget && (
        <>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Your budget"
            style={styles.rings}
            onPress={() => openCashFlow('Pie_Chart')}
          >
            <BudgetActivity figures={{ ...budget.income, ...budget.expenses, ...budget.savings }} />
          </Pressable>
          <BudgetAnalysisBars budget={budget} onPressV={openAnalysis} />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 14 },
  waiting: { minHeight: 216 },
  rings: { alignSelf: 'center', minHeight: 216 },
});
