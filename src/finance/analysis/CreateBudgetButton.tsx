import { StyleSheet } from 'react-native';
import { useOpenRoute } from '../core/navigation/routes';
import { Button, palette } from '../kit';
import type { ButtonProps } from '../kit/Button';

interface CreateBudgetButtonProps extends Pick<ButtonProps, 'preset' | 'style'> {
  /** What the customer earns; without any there is nothing to budget. One that isn't known yet is no hindrance. */
  income?: number;
  /** Where the way back from the budget leads. */
  redirectToBudget: 'plentora' | 'budgetScreen';
  /** Told before the budget opens. */
  onPress?: () => void;
}

/** The way to a first monthly budget. */
export function CreateBudgetButton(props: CreateBudgetButtonProps) {
  const { income, redirectToBudget, onPress, preset = 'accent', style } = props;
  const openRoute = useOpenRoute();
  const isDisabled = income !== undefined && income <= 0;

  function press() {
    onPress?.();
    openRoute('createBudget', { redirectToBudget });
  }

  return (
    <Button
      preset={preset}
      style={[isDisabled && styles.disabled, style]}
      tx="plentora.spendingAnalysis.button"
      disabled={isDisabled}
      textStyle={[
        styles.text,
        preset !== 'accent' && styles.onLight,
        isDisabled && styles.disabledText,
      ]}
      onPress={press}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 12 },
  onLight: { color: palette.darkRed },
  disabled: { backgroundColor: palette.offWhite, borderColor: palette.lighterGrey },
  disabledText: { color: palette.black, opacity: 0.3 },
});
