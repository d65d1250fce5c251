/*
 * Maps a tab and the records of one month to the page that shows them. A missing record leaves its
 * entry in the table empty, and the empty list then takes its place. Investments are the
 * exception, since without categories they fall back to an invitation with offers.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../../common/Gradient';
import type { MonthOption } from '../../core/months';
import { palette } from '../../kit';
import { type AccountSummary, allAccounts, type MonthRecords, type TabKey } from './analysisTabs';
import { BalanceLanding } from './BalanceLanding';
import { BudgetLanding } from './BudgetLanding';
import { EmptyList } from './EmptyList';
import { ExpenseLanding } from './ExpenseLanding';
import { MonthPage } from './MonthPage';
import { ZeroValue } from './ZeroValue';

interface TabPageProps {
  tab: TabKey;
  summary?: AccountSummary;
  /** Of the month that shows. */
  records: MonthRecords;
  monthData: readonly MonthOption[];
  /** The view of the budget that shows first. */
  toTab?: string;
}

/** The page of a tab, or what takes its place when the bank has nothing of the month. */
export function TabPage({ tab, summary, records, monthData, toTab }: TabPageProps) {
  const { income, expense, investment, balance, budget } = records;
  // These are only elements: React mounts just the one that is returned, so building them all
  // costs little. The balance page counts as idle when no total is there or other than zero: 0,
  // none and 0 make it idle, while 0, 500 and 0 do not.
  const pages = {
    income: income && <MonthPage type="income" data={income} monthData={monthData} />,
    expense: expense && <ExpenseLanding data={expense} monthData={monthData} />,
    balance: balance && summary && (
      <BalanceLanding
        data={balance}
        isIdle={![income, expense, investment].some(record => record?.totalAmount)}
        allMonthData={summary.balance}
        monthData={monthData}
      />
    ),
    // It is for all accounts together.
    budget: budget && summary?.accountNumber === allAccounts && (
      <BudgetLanding
        data={budget}
        allMonthData={summary.budget}
        monthData={monthData}
        toTab={toTab}
      />
    ),
    investment: investment?.categories?.length ? (
      <MonthPage type="investment" data={investment} monthData={monthData} />
    ) : (
      <ZeroValue data={summary?.investment.offer} monthData={monthData} />
    ),
  };
  // The budget shares the key of the balance tab and wins whenever the month has a budget record.
  // For a single account pages.budget is false even then, so the empty list shows, not the
  // balance.
  const page = tab === 'balance' && budget ? pages.budget : pages[tab];
  return (
    <View style={styles.page}>
      {(tab === 'balance' || tab === 'investment') && (
        <Gradient from={palette.white} to={palette.offWhite} end={[0, 1]} />
      )}
      {page || <EmptyList monthData={monthData} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
