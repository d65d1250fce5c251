import type { SnapshotOut } from 'mobx-state-tree';
import { StyleSheet, View } from 'react-native';
import { writeAmount, writeCardRupees } from '../../core/amounts';
import type { SpendingModel } from '../../core/stores/SpendingStore';
import { ActionLink, Icon, palette, Text, typography } from '../../kit';
import { CreateBudgetButton } from '../CreateBudgetButton';
import { DonutChartCustom } from '../charts/DonutChartCustom';

interface MonthSpendingProps {
  spending: SnapshotOut<typeof SpendingModel>['spending'];
  onPressChart: () => void;
  onPressInflows: () => void;
  onCreateBudget: () => void;
}

/** Where the month's inflows went, and the way to a budget. */
export function MonthSpending(props: MonthSpendingProps) {
  const { spending, onPressChart, onPressInflows, onCreateBudget } = props;
  const { incomeAmount = 0, expenseAmount = 0, investmentAmount = 0 } = spending ?? {};
  const { incomeAmountText = incomeAmount, peopleLikeYouAvgExpense: others } = spending ?? {};
  const overspent = expenseAmount + investmentAmount - incomeAmount;
  const ink = overspent > 0 && { color: palette.white };

  return (
    <>
      <DonutChartCustom
        expenseAmount={expenseAmount}
        investmentAmount={investmentAmount}
        expenseRatio={spending?.expenseIncomeRatio ?? 0}
        investmentRatio={spending?.investmentIncomeRatio ?? 0}
        balanceAmount={overspent}
        onPress={onPressChart}
      >
        <Icon
          icon={overspent < 0 ? 'thumb' : 'group'}
          style={[styles.picture, overspent > 0 && { tintColor: '#ffe08a' }]}
        />
        <Text
          numberOfLines={2}
          adjustsFontSizeToFit
          text={spending?.balanceTypeText}
          style={[styles.caption, ink]}
        />
        {overspent !== 0 && spending?.balanceAmount && (
          <Text
            text={writeCardRupees('card', spending.balanceAmount)}
            style={[styles.balance, ink]}
          />
        )}
      </DonutChartCustom>
      <View style={styles.inflows}>
        <ActionLink text="Your total Inflows" ink={palette.success} onPress={onPressInflows} />
        <Text text={`₹ ${writeAmount('whole', incomeAmountText)}`} style={styles.inflowAmount} />
      </View>
      {overspent <= 0 && others !== undefined && (
        <View style={styles.others}>
          <Text style={styles.othersText}>
            {'People like you have average expense of '}
            <Text text={`₹${writeAmount('whole', others)}`} style={styles.othersAmount} />
          </Text>
        </View>
      )}
      <CreateBudgetButton
        income={incomeAmount}
        redirectToBudget="budgetScreen"
        onPress={onCreateBudget}
      />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: 30, height: 30 },
  caption: {
    fontFamily: typography.MulishSemiBold,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
  },
  balance: { fontFamily: typography.MulishExtraBold, fontSize: 24, lineHeight: 30 },
  inflows: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  inflowAmount: { fontFamily: typography.MulishExtraBold, fontSize: 18, lineHeight: 24 },
  others: {
    padding: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.bgOrange,
  },
  othersText: {
    fontFamily: typography.MulishMedium,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
  },
  othersAmount: { fontFamily: typography.MulishExtraBold, fontSize: 13 },
});
