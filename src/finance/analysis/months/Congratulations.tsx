/*
 * Shows a green band while BudgetStore has a budget marked as just created. It has no timer of its
 * own: BudgetLanding, which renders it, clears the mark after five seconds, and as an observer the
 * band then disappears.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useStores } from '../../core/stores/StoreContext';
import { cardLook, Icon, Text, typography } from '../../kit';

/**
 * Exported, so other code can refer to the same sentence instead of repeating it.
 */
export const BUDGET_SAVED = 'Your budget has been successfully set';

/** Says that a budget was saved, for a while after. */
export const Congratulations = observer(function Congratulations() {
  const { BudgetStore } = useStores();
  if (!BudgetStore.budget.isBudgetCreatedNow) return null;
  return (
    <View style={styles.band}>
      <View style={styles.words}>
        <Text accessibilityRole="header" text="CONGRATULATIONS!" style={styles.title} />
        <Text text={BUDGET_SAVED} style={styles.line} />
      </View>
      <Icon icon="celebration" style={styles.celebration} />
    </View>
  );
});

/**
 * The border and the ground come after cardLook, so they replace any that it sets.
 */
const styles = StyleSheet.create({
  band: {
    ...cardLook,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderColor: '#b9e2c5',
    backgroundColor: '#eef9f1',
  },
  words: { flex: 1, gap: 2 },
  celebration: { width: 40, height: 40 },
  title: { fontFamily: typography.MulishBold, fontSize: 16, lineHeight: 24 },
  line: { flexShrink: 1, fontFamily: typography.MulishSemiBold, fontSize: 13, lineHeight: 18 },
});
