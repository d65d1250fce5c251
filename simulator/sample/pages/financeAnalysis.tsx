import '../../host/fonts.css';
import { StyleSheet } from 'react-native';
import { BarGraph } from '../../../src/finance/analysis/charts/BarGraph';
import { DonutChartCustom } from '../../../src/finance/analysis/charts/DonutChartCustom';
import { GroupedBarChart } from '../../../src/finance/analysis/charts/GroupedBarChart';
import { IncomeChart } from '../../../src/finance/analysis/charts/IncomeChart';
import { LineChartBalance } from '../../../src/finance/analysis/charts/LineChartBalance';
import { LineChartBudget } from '../../../src/finance/analysis/charts/LineChartBudget';
import { monthName, monthOption } from '../../../src/finance/core/months';
import { Header, palette, Screen, Text } from '../../../src/finance/kit';
import { serversAddress, start } from '../../phone/start';
import { picturesAt } from '../../servers/finance/pictures';
import { createState } from '../../servers/finance/state';
import { accountWiseSummary, analysis, categoryGraph } from '../../servers/finance/summaries';
import { FinanceCard, FinancePage } from '../financePage';

const now = new Date();
const pictures = picturesAt(`${serversAddress()}/finance`);
const state = createState(start.choice, now);
const [summary] = accountWiseSummary(state, now, pictures);
const { spending } = analysis(state, now, pictures);

const budgetMonth = summary?.budget?.txnSummary[0];
const graph = categoryGraph(state, now, pictures)[0]?.expense[0];
const months = graph?.txnsSummary.slice(0, 7).reverse() ?? [];

/** The charts of the analysis, with what the bank has of the customer named in the address. */
function Analysis() {
  const monthData = (summary?.expense.txnSummary ?? []).map(one =>
    monthOption(one.month, one.year),
  );
  return (
    <Screen
      preset="scroll"
      wallpaper="medium"
      backgroundColor={palette.offWhite}
      style={styles.page}
    >
      <Header headerText="Analysis" titleStyle={styles.light} />
      <FinanceCard title="Spending">
        {spending && (
          <DonutChartCustom
            expenseAmount={spending.expenseAmount}
            investmentAmount={spending.investmentAmount}
            expenseRatio={spending.expenseIncomeRatio}
            investmentRatio={spending.investmentIncomeRatio}
            balanceAmount={
              spending.expenseAmount + spending.investmentAmount - spending.incomeAmount
            }
            onPress={() => {}}
          >
            <Text text={spending.balanceTypeText} />
          </DonutChartCustom>
        )}
      </FinanceCard>
      {(['income', 'expense', 'investment'] as const).map(type => {
        const month = summary?.[type].txnSummary[1];
        return (
          month && (
            <IncomeChart
              key={type}
              type={type}
              month={month.month}
              year={month.year}
              data={month.categories}
              onthersData={month}
              monthData={monthData}
              style={styles.donut}
            />
          )
        );
      })}
      {summary?.balance.txnSummary[0] && (
        <LineChartBalance
          balanceData={{
            txnSummary: summary.balance.txnSummary,
            chosen: summary.balance.txnSummary[0],
          }}
          style={styles.wide}
        />
      )}
      {summary?.budget && budgetMonth && (
        <LineChartBudget
          budgetData={{
            txnSummary: summary.budget.txnSummary,
            chosen: budgetMonth,
          }}
          style={styles.wide}
        />
      )}
      {budgetMonth && <GroupedBarChart dataOfGraph={budgetMonth.categories} style={styles.wide} />}
      {graph && (
        <BarGraph
          tab="expense"
          type={graph.categoryName}
          data={months.map(one => ({
            totalAmount: one.totalMonthlyTxnAmount,
            catAmount: one.totalCatTxnAmount,
          }))}
          months={months.map(({ month }) => monthName(month, 'short'))}
          colors={{ totalColor: graph.graphTotalTxnColor, catColor: graph.graphCatTxnColor }}
          style={styles.wide}
        />
      )}
    </Screen>
  );
}

export default function FinanceAnalysisPage() {
  return <FinancePage Page={Analysis} />;
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 16, gap: 16 },
  wide: { marginHorizontal: -16, paddingVertical: 16, backgroundColor: palette.white },
  light: { color: palette.white },
  donut: { marginHorizontal: -16, backgroundColor: palette.white },
});
