import '../../host/fonts.css';
import { StyleSheet } from 'react-native';
import { DonutChartCustom } from '../../../src/finance/analysis/charts/DonutChartCustom';
import { IncomeChart } from '../../../src/finance/analysis/charts/IncomeChart';
import { monthOption } from '../../../src/finance/core/months';
import { Header, palette, Screen, Text } from '../../../src/finance/kit';
import { serversAddress, start } from '../../phone/start';
import { picturesAt } from '../../servers/finance/pictures';
import { createState } from '../../servers/finance/state';
import { accountWiseSummary, analysis } from '../../servers/finance/summaries';
import { FinanceCard, FinancePage } from '../financePage';

const now = new Date();
const pictures = picturesAt(`${serversAddress()}/finance`);
const state = createState(start.choice, now);
const [summary] = accountWiseSummary(state, now, pictures);
const { spending } = analysis(state, now, pictures);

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
    </Screen>
  );
}

export default function FinanceAnalysisPage() {
  return <FinancePage Page={Analysis} />;
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 16, gap: 16 },
  light: { color: palette.white },
  donut: { marginHorizontal: -16, backgroundColor: palette.white },
});
