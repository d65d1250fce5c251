import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sayAloud } from '../../../common/sayAloud';
import { TypedInput } from '../../../common/TypedInput';
import { useKeyboardHeight } from '../../../common/useKeyboardHeight';
import { amountOf, writeAmount } from '../../core/amounts';
import { openRoute, type PlentoraScreenProps } from '../../core/navigation/routes';
import { useStores } from '../../core/stores/StoreContext';
import { failureText } from '../../core/stores/secureLoad';
import { useAbsence, useLoad, useRound } from '../../core/stores/useLoad';
import { cardLook, color, discLook, Icon, palette, Text, typography, Waiting } from '../../kit';
import { BudgetSlider } from './BudgetSlider';
import { monthIncome } from './monthIncome';
import { useWizardReport } from './useWizardReport';
import { WizardButton, WizardPage } from './WizardPage';

/** The first step to a budget: how much the customer wants to spend in a month. */
export const CreateBudgetScreen = observer(function CreateBudgetScreen({
  navigation,
  route: { params },
}: PlentoraScreenProps<'createBudget'>) {
  const { budgetStep1Store, spendingStore } = useStores();
  const { report, tellCampaigns } = useWizardReport('createBudgetScreen');
  /** The amount that the customer has set, and while it is typed, the text that it is read from. */
  const [chosen, choose] = useState<{ amount: number; text?: string }>();
  const [fault, setFault] = useState('');
  const [round, loadAgain] = useRound();
  const load = useLoad(async () => {
    await budgetStep1Store.getBudgetStep1();
    return spendingStore.getSpending();
  }, [round]);

  const absence = useAbsence(spendingStore);

  const field = useRef<View>(null);
  const isTyping = useKeyboardHeight() > 0;
  // Only Android shows a field above its keyboard by itself.
  const fieldGoal = useMemo(() => (isTyping ? { view: field } : undefined), [isTyping]);

  const { recommendTitle, recommendDesc } = budgetStep1Store.budgetStep1;
  const spending = getSnapshot(spendingStore.spending);
  const current = spendingStore.isOfBudget ? spending.budget?.expenses?.budgetAmount : 0;
  const isThere = Boolean(spending.type) && current !== undefined;
  const { income = 0, average } = isThere ? monthIncome(spending) : {};
  // What the customer has set stays, whatever the bank still sends.
  const amount = Math.round(chosen?.amount ?? current ?? 0);
  // Without an income there is nothing to split.
  const hindrance = load && isThere && income <= 0 ? failureText(load) || beforePayday : '';
  useEffect(() => {
    if (hindrance) sayAloud(hindrance);
  }, [hindrance]);
  const origin = params?.redirectToBudget;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the step opens
  useEffect(() => {
    tellCampaigns('Create_BudgetLanding');
    report();
  }, []);

  function goBack() {
    if (origin === 'budgetScreen') return openRoute(navigation, 'dashboard');
    report('LandingPage', 'BackButton');
    // The step doesn't stay below an analysis that wasn't open yet.
    navigation.popTo('plentora', undefined, { merge: true });
  }

  function goOn() {
    if (income <= 0) return loadAgain();
    const minimum = Math.floor(income) * 0.05;
    const limit =
      amount <= minimum ? `below ₹${minimum.toFixed(2)}` : amount > MOST && `above ₹${MOST}`;
    if (limit) {
      const text = `Budget Amount cannot be ${limit}`;
      sayAloud(text);
      return setFault(text);
    }
    setFault('');
    report('LandingPage', 'Next');
    tellCampaigns('Create_BudgetLandingNext');
    openRoute(navigation, 'budgetStep2', { amount: String(amount), redirectTostep2: origin });
  }

  return (
    <WizardPage
      step={1}
      title={recommendTitle}
      texts={[recommendDesc]}
      onBack={origin && goBack}
      scrollTo={fieldGoal}
      footer={
        <View style={styles.footer}>
          {(hindrance || fault) && (
            <Text accessibilityRole="alert" text={hindrance || fault} style={styles.fault} />
          )}
          <WizardButton text="Next" onPress={goOn} />
        </View>
      }
    >
      <Warning />
      {isThere ? (
        <View style={styles.card}>
          {income > 0 && (
            <BudgetSlider
              {...{ income, average, amount }}
              onSlide={slidTo => choose({ amount: slidTo })}
            />
          )}
          <View ref={field} style={[styles.field, income <= 0 && styles.fixed]}>
            <Text text="₹" style={styles.rupee} />
            <TypedInput
              accessibilityLabel="Budget amount in rupees"
              keyboardType="decimal-pad"
              selectTextOnFocus
              placeholder="0"
              placeholderTextColor={palette.mediumGreyText}
              editable={income > 0}
              value={chosen?.text ?? String(amount)}
              onChangeText={text => choose({ amount: Math.floor(amountOf(text)), text })}
              onBlur={() => chosen && choose({ amount: chosen.amount })}
              style={styles.amount}
            />
          </View>
          {average !== undefined && (
            <Text style={styles.average}>
              {'Your average income: '}
              <Text text={`₹${writeAmount('whole', average)}`} style={styles.averageAmount} />
            </Text>
          )}
        </View>
      ) : (
        <Waiting error={load ? absence : ''} onRetry={loadAgain} style={styles.waiting} />
      )}
    </WizardPage>
  );
});

/** A longer number was meant for another field. */
const MOST = 999_999_999_999;

const beforePayday = 'You can change your budget once this month’s income has come in.';

function Warning() {
  return (
    <View style={[styles.card, styles.warning]}>
      <View style={styles.disc}>
        <Icon icon="utilities" style={styles.bulb} />
      </View>
      <View style={styles.words}>
        <Text text="Our RECOMMENDATION" style={styles.caption} />
        <Text style={styles.advice}>
          {'Your monthly expenses '}
          <Text text="should not exceed 70% of your income" style={styles.strong} />
          {', but feel free to set your limits'}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flex: 1, gap: 10 },
  fault: {
    fontFamily: typography.MulishBold,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: palette.error,
  },
  card: { ...cardLook, gap: 12 },
  waiting: { minHeight: 280 },
  warning: { flexDirection: 'row', alignItems: 'center' },
  disc: { ...discLook(44), backgroundColor: palette.bgOrange },
  bulb: { width: 30, height: 30 },
  words: { flex: 1, gap: 2 },
  caption: {
    fontFamily: typography.MulishExtraBold,
    fontSize: 11,
    lineHeight: 15,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
    color: palette.darkRed,
  },
  advice: { fontFamily: typography.MulishMedium, fontSize: 14, lineHeight: 20 },
  strong: { fontFamily: typography.MulishExtraBold, fontSize: 14 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 58,
    marginTop: 4,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1.5,
    borderColor: palette.borderOrange,
    backgroundColor: palette.orange3,
  },
  fixed: { borderColor: color.line, backgroundColor: palette.offWhite },
  rupee: { fontFamily: typography.MulishBold, fontSize: 24, color: palette.darkRed },
  amount: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontFamily: typography.MulishExtraBold,
    fontSize: 26,
    color: color.text,
  },
  average: { fontFamily: typography.MulishMedium, fontSize: 14, lineHeight: 20 },
  averageAmount: { fontFamily: typography.MulishExtraBold, fontSize: 14 },
});
