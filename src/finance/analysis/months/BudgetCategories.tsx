/*
 * Shows a budget month by category: cards to scroll sideways for the categories that went over
 * their plan, then a chart of all of them. A press on a card goes through open, which reports it
 * and then leads to the expenses of that category in the same month. Without overspent categories
 * the heading and the cards are left out, and without a list of categories nothing shows at all.
 */
import type { SnapshotOut } from 'mobx-state-tree';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { listRupees } from '../../core/amounts';
import type { MonthOption } from '../../core/months';
import { useOpenRoute } from '../../core/navigation/routes';
import type { BudgetMonthModel } from '../../core/stores/accountSummary';
import { cardLook, Icon, RemotePicture, Text, typography } from '../../kit';
import { type BudgetCategory, GroupedBarChart } from '../charts/GroupedBarChart';
import { useReport } from '../useReport';

interface BudgetCategoriesProps {
  month: SnapshotOut<typeof BudgetMonthModel>;
  /** The months that the transactions of a category offer. */
  monthData: readonly MonthOption[];
}

/** The categories that took more than planned, and then all of them. */
export function BudgetCategories({
  month: { month = 0, year = 0, categories },
  monthData,
}: BudgetCategoriesProps) {
  const openRoute = useOpenRoute();
  const { report } = useReport('BudgetLanding');
  // Goes by the flag that comes with each category; no amounts are compared here. A missing list
  // becomes an empty one, so the test of its length below holds.
  const overspent = categories?.filter(({ overSpent }) => overSpent) ?? [];

  // The name serves both the report and the filter: Food is reported as Food_Click and opens the
  // transactions with Food as tnxCategory.
  function open({ catName = '' }: BudgetCategory) {
    report(['Budget', 'Categories', `${catName}_Click`], { withSegment: false });
    // Without "as const" the type and the order would widen to plain strings when spread into the
    // route's parameters.
    const filter = { type: 'expense', sortBy: 'date', tnxCategory: catName } as const;
    openRoute('allTransaction', { ...filter, month, year, monthData });
  }

  // The name is also the key of a card, so names have to differ within a month.
  return (
    <>
      {overspent.length > 0 && (
        <>
          <View style={styles.heading}>
            <Icon icon="warning" style={styles.warning} />
            <Text
              accessibilityRole="header"
              text="Categories with overspent amount"
              style={styles.title}
            />
          </View>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.wide}
            contentContainerStyle={styles.row}
          >
            {overspent.map(category => (
              <Pressable
                key={category.catName}
                accessibilityRole="button"
                style={styles.category}
                onPress={() => open(category)}
              >
                <RemotePicture url={category.categoryIconUrl} style={styles.picture} />
                <Text text={category.catName} style={styles.name} />
                <Text
                  text={listRupees(category.expensesAmtText, category.expensesAmt)}
                  style={styles.amount}
                />
              </Pressable>
            ))}
          </ScrollView>
        </>
      )}
      {categories && <GroupedBarChart dataOfGraph={categories} style={styles.wide} />}
    </>
  );
}

/**
 * The wide style cancels the page's padding of 16 so that cards scroll to the edge of the screen;
 * the row puts 16 back inside, which keeps the first card in line with the heading.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  warning: { width: 22, height: 22 },
  title: { flexShrink: 1, fontFamily: typography.MulishBold, fontSize: 16, lineHeight: 22 },
  wide: { marginHorizontal: -16 },
  row: { gap: 12, paddingHorizontal: 16, paddingVertical: 6 },
  category: { ...cardLook, alignItems: 'center', minWidth: 104, padding: 12, gap: 4 },
  picture: { width: 40, height: 40 },
  name: { fontFamily: typography.MulishSemiBold, fontSize: 12, lineHeight: 17 },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 14, lineHeight: 19 },
});
