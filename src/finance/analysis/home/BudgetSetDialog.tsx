import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { writeAmount } from '../../core/amounts';
import { useOpenRoute } from '../../core/navigation/routes';
import { useStores } from '../../core/stores/StoreContext';
import {
  Button,
  CloseButton,
  discLook,
  Icon,
  palette,
  SpringDialog,
  Text,
  typography,
} from '../../kit';

/** Celebrates a budget that was just set. */
export const BudgetSetDialog = observer(function BudgetSetDialog({
  visible,
}: {
  visible: boolean;
}) {
  const { BudgetStore, spendingStore } = useStores();
  const openRoute = useOpenRoute();
  const { budget, spending } = spendingStore.spending;
  // With a budget, the bank may send the figures beside it alone.
  const income = budget?.income?.incomeAmountText ?? spending?.incomeAmountText;
  const close = () => BudgetStore.budgetCreatedNow(false);

  function manageBudget() {
    close();
    openRoute('createBudget', { redirectToBudget: 'plentora' });
  }

  function invest() {
    close();
    openRoute('plentora', { fromWhere: 'investment' });
  }

  return (
    <SpringDialog visible={visible} name="Congratulations" onClose={close} style={styles.panel}>
      <CloseButton style={styles.close} onPress={close} />
      <View style={styles.disc}>
        <Icon icon="tick" style={styles.tick} />
      </View>
      <View style={styles.heading}>
        <Text accessibilityRole="header" text="Congratulations" style={styles.title} />
        <Icon icon="celebration" />
      </View>
      {income !== undefined && (
        <Text
          text={`₹${writeAmount('whole', income)} set successfully as your income`}
          style={styles.income}
        />
      )}
      <Text text="You have some extra savings, this month!" style={styles.text} />
      <View style={styles.buttons}>
        <Button preset="accent" text="Manage Budget" style={styles.button} onPress={manageBudget} />
        <Button
          preset="secondary"
          text="Invest Now"
          textStyle={styles.invest}
          style={styles.button}
          onPress={invest}
        />
      </View>
    </SpringDialog>
  );
});

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 10, paddingTop: 32 },
  close: { position: 'absolute', top: 6, right: 6 },
  disc: { ...discLook(56), backgroundColor: palette.success },
  tick: { width: 30, height: 30, tintColor: palette.white },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontFamily: typography.MulishExtraBold, fontSize: 20, lineHeight: 27 },
  income: {
    fontFamily: typography.MulishBold,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
    color: palette.blue,
  },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 10 },
  button: { flex: 1, minHeight: 44 },
  invest: { color: palette.darkRed },
});
