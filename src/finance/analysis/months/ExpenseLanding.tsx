/*
 * Fills a MonthPage with the outflows of a month. ExpenseLanding adds an alert when the balance is
 * negative, the switch between categories and merchants, and, in the current month alone, the
 * payments still to come. The chosen view is local state and falls back to the categories when the
 * customer goes to another tab. Upcoming and Merchants take the account from AccountConetext and
 * pass it on to the pages they open.
 */
import { observer } from 'mobx-react-lite';
import type { SnapshotOut } from 'mobx-state-tree';
import { use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { writeAmount } from '../../core/amounts';
import { isSameMonth, thisMonth } from '../../core/months';
import { useOpenRoute } from '../../core/navigation/routes';
import type { ExpenseMonthModel } from '../../core/stores/accountSummary';
import { ActionLink, SectionHeading, Segments, Text, typography } from '../../kit';
import { useReport } from '../useReport';
import { AlertMessage } from './AlertMessage';
import { CategoryList } from './CategoryList';
import { merchantRow } from './categoryRows';
import { AccountConetext, AppContext } from './choices';
import { MonthPage, type MonthPageProps } from './MonthPage';

interface ExpenseLandingProps extends MonthPageProps {
  data: SnapshotOut<typeof ExpenseMonthModel>;
}

const views = [
  { value: 'categories', label: 'Categories' },
  { value: 'merchant', label: 'Merchant' },
] as const;

type ViewName = (typeof views)[number]['value'];

/** The outflows of a month, by category or by merchant. */
export const ExpenseLanding = observer(function ExpenseLanding(props: ExpenseLandingProps) {
  const { data, monthData } = props;
  // A balance of -500 brings up the alert with 500, as the sign is turned for it. A missing
  // balance counts as 0 and gives no alert.
  const { balanceAmount: balance = 0 } = data;
  const { hasBudget, report } = useReport('ExpenseLanding');
  const isShown = use(AppContext).tab === 'expense';
  const [view, setView] = useState<ViewName>('categories');

  // Runs on leaving the tab, so the categories are already in place when the customer comes back.
  useEffect(() => {
    if (!isShown) setView('categories');
  }, [isShown]);

  function choose(value: ViewName) {
    // Customers with and without a budget are reported under different names: the same press is
    // sent as Merchant or as merchant_click.
    const label = value === 'merchant' ? 'Merchant' : 'Categories';
    report(
      hasBudget
        ? ['Budget_Analyzer', 'Expenses', label]
        : ['spend_analyzer', 'expense_spend_analyzer', `${value}_click`],
    );
    setView(value);
  }

  // The banner, the controls and the other view follow the spread props, so they win over any of
  // the same name from the parent.
  return (
    <MonthPage
      type="expense"
      {...props}
      banner={balance < 0 && <AlertMessage overspent={-balance} />}
      controls={<Segments options={views} chosen={view} onChoose={choose} />}
      otherView={view === 'merchant' && <Merchants data={data} monthData={monthData} />}
    >
      {isSameMonth(data, thisMonth()) && <Upcoming data={data} />}
    </MonthPage>
  );
});

/** What is still to be paid this month. */
function Upcoming({ data }: Pick<ExpenseLandingProps, 'data'>) {
  const { numOfUpcomingTxns: count = 0, upcomingTxnsTotalAmount } = data;
  const openRoute = useOpenRoute();
  const { accountNumber } = use(AccountConetext);
  const { hasBudget, report } = useReport('ExpenseLanding');
  // Written once for both uses: it shows here with ₹ in front, and goes to the next page as text
  // without that sign added.
  const totalAmount = writeAmount('whole', upcomingTxnsTotalAmount);

  function open() {
    const label = 'see_upcoming_transactions_click';
    if (!hasBudget) report(['spend_analyzer', 'expense_spend_analyzer', label]);
    openRoute('upcomingTransaction', { accountNumber, noOfTxns: count, totalAmount });
  }

  return (
    <View style={styles.upcoming}>
      <Text
        text={`${count} upcoming transaction${count > 1 ? 's' : ''} for`}
        style={styles.count}
      />
      <Text text={`₹${totalAmount}`} style={styles.total} />
      <ActionLink text="See upcoming transactions" onPress={open} />
    </View>
  );
}

/**
 * The outflows by merchant, turned into rows by merchantRow so that CategoryList can show them
 * like any other.
 */
function Merchants({ data, monthData }: Pick<ExpenseLandingProps, 'data' | 'monthData'>) {
  const { month = 0, year = 0, merchants = [] } = data;
  const openRoute = useOpenRoute();
  const { accountNumber } = use(AccountConetext);
  const { hasBudget, report } = useReport('ExpenseLanding');
  // The first two labels of both reports that are sent here for customers without a budget.
  const place = ['expense_spend_analyzer', 'expense_spend_analyzer_merchant'] as const;

  function openAll() {
    report(
      hasBudget
        ? ['Expenses', 'Merchant', 'See_All_Tnx']
        : [...place, 'see_all_transactions_click'],
    );
    // Opens the outflows of all categories in the order of merchants, not those of a single
    // merchant.
    openRoute('allTransaction', {
      type: 'expense',
      month,
      year,
      sortBy: 'merchant_atoz',
      tnxCategory: 'all',
      accountNumber,
      monthData,
    });
  }

  // CategoryList reports a press itself when there is a budget, so catCliked does it only when
  // there is none; dropping the condition would count presses twice. Since map hands merchantRow
  // the index as well, a second parameter added there would receive it.
  return (
    <View style={styles.merchants}>
      <SectionHeading
        title="Merchants"
        subtitle="Outflows based on merchants"
        action={{ text: 'See all transactions', onPress: openAll }}
      />
      <CategoryList
        type="expense"
        {...{ month, year, monthData }}
        rows={merchants.map(merchantRow)}
        catCliked={() => !hasBudget && report([...place, 'transaction_detail_arrow_click'])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  upcoming: { alignItems: 'center', gap: 2, paddingHorizontal: 16 },
  count: { fontFamily: typography.MulishSemiBold, fontSize: 13, lineHeight: 18 },
  total: { fontFamily: typography.MulishExtraBold, fontSize: 20, lineHeight: 26 },
  merchants: { padding: 16, gap: 8 },
});
