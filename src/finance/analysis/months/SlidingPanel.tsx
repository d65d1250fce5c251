/*
 * Shows the heading and category list of one month, with a handle that folds and unfolds them.
 * Whether it is expanded is the parent's state: the panel gets isExpanded, asks for a change
 * through handleToggle, and the parent sets the height around it. Both ways out, to all
 * transactions and into a category, fold the panel, and what gets reported depends on whether
 * there is a budget.
 */
import { observer } from 'mobx-react-lite';
import { use } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { kindNames } from '../../core/analytics';
import { useOpenRoute } from '../../core/navigation/routes';
import type { TransactionKind } from '../../core/stores/AllTransactionList';
import { Icon, palette, SectionHeading } from '../../kit';
import { useReport } from '../useReport';
import { CategoryList } from './CategoryList';
import type { CategoryRow } from './categoryRows';
import { AccountConetext } from './choices';
import type { MonthOfKind } from './useOpenCategory';

interface SlidingPanelProps extends MonthOfKind {
  rows: readonly CategoryRow[];
  isExpanded: boolean;
  handleToggle: (isExpanded: boolean) => void;
}

const subtitles: Record<TransactionKind, string> = {
  income: 'Automatically created using your bank statement',
  investment: 'Investments based on categories',
  expense: 'Outflows based on categories',
};

/** The categories of a month, in the panel at the foot of its page. */
export const SlidingPanel = observer(function SlidingPanel(props: SlidingPanelProps) {
  const { type, month, year, monthData, rows, isExpanded, handleToggle } = props;
  const openRoute = useOpenRoute();
  const { accountNumber } = use(AccountConetext);
  const { hasBudget, report } = useReport('CategoryList');
  const action = `${type}_spend_analyzer`;

  // isExpanded is still the value of this render after handleToggle, so the return below means
  // that the panel was open and is now folding, which reports nothing.
  function toggle() {
    handleToggle(!isExpanded);
    if (isExpanded) return;
    // Each unfolding of the expense panel reports the offers of its rows as viewed, with or
    // without a budget. The empty array drops rows without an offer text: two rows of which one
    // has "A" give just ["A"].
    const offers = type === 'expense' ? rows.flatMap(({ offer }) => offer?.desc || []) : [];
    for (const desc of offers) report(['Expenses', 'Category', `${desc}_view`]);
    if (!hasBudget) report(['spend_analyzer', action, 'categories_swipe_up']);
  }

  // Folds first, as the page may stay mounted under the new route and would otherwise still be
  // expanded on return. The account comes from the context, so the list opens for the account
  // chosen on the screen.
  function openAll() {
    handleToggle(false);
    report(
      hasBudget
        ? ['Budget_Analyzer', kindNames[type], 'See_All_Tnx']
        : ['spend_analyzer', action, 'see_all_transactions_click'],
    );
    openRoute('allTransaction', {
      type,
      month,
      year,
      monthData,
      sortBy: 'date',
      tnxCategory: 'all',
      accountNumber,
    });
  }

  // Handed to the category list as catCliked; it only reports and folds, and opens no route
  // itself.
  function leave() {
    if (!hasBudget) report(['spend_analyzer', action, 'transaction_detail_arrow_click']);
    handleToggle(false);
  }

  return (
    <View style={styles.panel}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isExpanded ? 'Hide categories' : 'Show categories'}
        aria-expanded={isExpanded}
        hitSlop={{ top: 12, bottom: 4, left: 40, right: 40 }}
        style={styles.handle}
        onPress={toggle}
      >
        <Icon icon="doubleArrow" style={[styles.arrows, !isExpanded && styles.upward]} />
      </Pressable>
      <SectionHeading
        title="Categories"
        subtitle={subtitles[type]}
        action={{ text: 'See all transactions', onPress: openAll }}
      />
      <ScrollView nestedScrollEnabled style={styles.list}>
        <CategoryList {...{ rows, type, month, year, monthData }} catCliked={leave} />
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { flex: 1, paddingHorizontal: 16 },
  handle: { alignSelf: 'center', padding: 4 },
  arrows: { width: 18, height: 18, tintColor: palette.orange },
  upward: { transform: [{ rotate: '180deg' }] },
  list: { flex: 1, marginTop: 8 },
});
