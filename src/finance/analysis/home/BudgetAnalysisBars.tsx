import type { SnapshotOut } from 'mobx-state-tree';
import { StyleSheet, View } from 'react-native';
import { writeAmount, writeCardRupees } from '../../core/amounts';
import { mainBridge } from '../../core/hostBridge';
import type { SpendingModel } from '../../core/stores/SpendingStore';
import {
  ActionLink,
  Button,
  discLook,
  Icon,
  InfoButton,
  palette,
  Text,
  typography,
} from '../../kit';

type Budget = NonNullable<SnapshotOut<typeof SpendingModel>['budget']>;

interface BudgetAnalysisBarsProps {
  budget: Budget;
  /** Opens the analysis. */
  onPressV: (fromWhere: 'balance', toTab: 'categories') => void;
}

/** What the month brought, took and left, each beside what was expected. */
export function BudgetAnalysisBars({ budget, onPressV }: BudgetAnalysisBarsProps) {
  const { income, expenses, savings } = budget;
  const { expenseAmount = 0, budgetAmount = 0, budgetDeviationAmount = 0 } = expenses ?? {};
  const { incomeAmount = 0, avgIncomeAmount = 0 } = income ?? {};
  const extra = (savings?.savingsAmount ?? 0) - (savings?.avgSavingsAmount ?? 0);
  const offer = savings?.offer?.title ? savings.offer : undefined;

  return (
    <View style={styles.figures}>
      <Figure
        name="Inflows"
        color={palette.graph.income}
        actual={income?.incomeAmountText ?? income?.incomeAmount}
        expected={income?.avgIncomeAmountText ?? income?.avgIncomeAmount}
        explained={['Actual inflows: ', 'Average inflows based on last 6 months: ']}
      />
      <Figure
        name="Outflows"
        color={palette.graph.expense}
        actual={expenses?.expenseAmountText ?? expenses?.expenseAmount}
        expected={expenses?.budgetAmountText ?? expenses?.budgetAmount}
        explained={['Actual outflows: ', 'Your budget: ']}
      />
      {expenseAmount > budgetAmount && (
        <View style={styles.strip}>
          <Icon icon="warning" style={styles.warning} />
          <View style={styles.words}>
            <Text text="Overspent Budget" style={styles.strong} />
            <Text
              text={`₹ ${writeAmount('whole', Math.abs(budgetDeviationAmount))}`}
              style={styles.overspent}
            />
          </View>
          <ActionLink text="See details" onPress={() => onPressV('balance', 'categories')} />
        </View>
      )}
      <Figure
        name="Savings"
        color={palette.graph.savings}
        actual={savings?.savingsAmountText ?? savings?.savingsAmount}
        expected={savings?.avgSavingsAmountText ?? savings?.avgSavingsAmount}
        explained={[
          'Actual savings:\n(inflows less outflows)',
          'Projected savings:\n(Avg. inflows of last 6 months less your budget)',
        ]}
      />
      {offer && expenseAmount < budgetAmount && incomeAmount < avgIncomeAmount && (
        <View style={styles.strip}>
          <Icon icon="thumb" style={styles.warning} />
          <View style={styles.words}>
            <Text text={offer.title} style={styles.strong} />
            <Text text={offer.desc} style={styles.small} />
          </View>
        </View>
      )}
      {offer && extra > 0 && (
        <View style={styles.extra}>
          <View style={styles.praise}>
            <Icon icon="celebration" />
            <Text style={[styles.strong, styles.praiseText]}>
              {'Congratulations, you saved '}
              <Text text={`₹${writeAmount('exact', extra)} extra`} style={styles.saved} />
            </Text>
          </View>
          <View style={styles.offer}>
            <View style={styles.words}>
              <Text preset="header" text={offer.title} />
              <Text text={offer.desc} style={styles.small} />
              <Button
                preset="secondary"
                text={offer.button?.text}
                textStyle={styles.action}
                style={styles.button}
                onPress={() => mainBridge()?.openPlentoraDeeplink(offer.button?.url ?? '')}
              />
            </View>
            <View style={styles.picture}>
              <Icon icon="savings" style={styles.piggy} />
            </View>
          </View>
        </View>
      )}
    </View>
  );
}

interface FigureProps {
  name: string;
  color: string;
  actual?: string | number;
  expected?: string | number;
  /** What the two amounts are. */
  explained: [actual: string, expected: string];
}

function Figure({ name, color, actual, expected, explained }: FigureProps) {
  if (actual === undefined) return null;
  const whole = writeCardRupees('whole', actual);
  const other = expected === undefined ? undefined : writeCardRupees('whole', expected);
  return (
    <View style={[styles.figure, { borderLeftColor: color }]}>
      <View style={styles.label}>
        <Text text={name} style={styles.name} />
        <InfoButton name={`About ${name}`}>
          <BudgetTooltip
            left={explained[0]}
            leftValue={whole}
            right={explained[1]}
            rightValue={other}
          />
        </InfoButton>
      </View>
      <Text style={[styles.expected, { color }]}>
        <Text text={whole} style={[styles.actual, { color }]} />
        {other && ` / ${writeAmount('whole', expected)}`}
      </Text>
    </View>
  );
}

interface BudgetTooltipProps {
  left: string;
  leftValue?: string;
  right: string;
  rightValue?: string;
}

function BudgetTooltip({ left, leftValue, right, rightValue }: BudgetTooltipProps) {
  return (
    <View style={styles.tooltip}>
      {[
        [left, leftValue],
        [right, rightValue],
      ].map(
        ([text, value]) =>
          value && (
            <View key={text} style={styles.tooltipLine}>
              <Text text={text} style={styles.tooltipText} />
              <Text text={` ${value}`} style={styles.tooltipValue} />
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { gap: 14 },
  figure: { paddingLeft: 12, borderLeftWidth: 4, borderRadius: 2 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { fontFamily: typography.MulishSemiBold, fontSize: 14, lineHeight: 20 },
  actual: { fontFamily: typography.MulishExtraBold, fontSize: 20, lineHeight: 28 },
  expected: { fontFamily: typography.MulishMedium, fontSize: 18, lineHeight: 28 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.bgOrange,
  },
  warning: { width: 22, height: 22 },
  words: { flex: 1, gap: 2 },
  strong: { fontFamily: typography.MulishBold, fontSize: 13, lineHeight: 18 },
  small: { fontFamily: typography.MulishMedium, fontSize: 12, lineHeight: 17 },
  overspent: { fontFamily: typography.MulishExtraBold, fontSize: 16, color: palette.error },
  extra: {
    gap: 12,
    padding: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.bgOrange,
  },
  praise: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  praiseText: { flex: 1, lineHeight: 22 },
  saved: { fontFamily: typography.MulishExtraBold, fontSize: 17, color: '#14754f' },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  action: { color: palette.darkRed },
  button: { alignSelf: 'flex-start', marginTop: 8 },
  picture: { ...discLook(84), backgroundColor: palette.lightOrange },
  piggy: { width: 48, height: 48 },
  tooltip: { gap: 10 },
  tooltipLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  tooltipText: { width: 180, fontSize: 13, lineHeight: 17, color: palette.white },
  tooltipValue: { fontFamily: typography.MulishBold, fontSize: 13, color: palette.white },
});
