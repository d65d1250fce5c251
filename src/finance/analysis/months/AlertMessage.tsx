/*
 * Warns of a month that cost more than it brought in, with the amount and a button for making a
 * budget. The caller decides whether the month calls for it and passes the excess as a positive
 * number. The component itself looks only at whether BudgetStore has a budget, and as an observer
 * it goes away by itself once there is one.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../../common/Gradient';
import { writeAmount } from '../../core/amounts';
import { useStores } from '../../core/stores/StoreContext';
import { Icon, palette, Text, typography } from '../../kit';
import { CreateBudgetButton } from '../CreateBudgetButton';

/** By how much a month's outflows exceed its inflows, and the way to a budget, until there is one. */
export const AlertMessage = observer(function AlertMessage({ overspent }: { overspent: number }) {
  const { BudgetStore, spendingStore } = useStores();
  if (BudgetStore.hasBudget) return null;
  // The income for the button comes from spendingStore and not from the month whose excess shows
  // here; it is undefined as long as the store has no spending.
  return (
    <View style={styles.box}>
      <Gradient from="#d63c36" to="#a8221d" end={[1, 1]} />
      <Text
        preset="fieldLabel"
        text="Your outflows are more than your inflows by"
        style={styles.text}
      />
      <View style={styles.row}>
        <Icon icon="warning" style={styles.warning} />
        <Text text={`₹${writeAmount('whole', overspent)}`} style={styles.amount} />
      </View>
      <CreateBudgetButton
        preset="secondary"
        income={spendingStore.spending.spending?.incomeAmount}
        redirectToBudget="plentora"
      />
    </View>
  );
});

/**
 * The hidden overflow cuts the gradient to the round corners of the box.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 6,
    margin: 16,
    marginBottom: 4,
    padding: 16,
    borderRadius: 10,
    overflow: 'hidden',
  },
  text: { color: palette.white, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  warning: { width: 22, height: 22, tintColor: palette.white },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 24, color: palette.white },
});
