import { formatAmount, shownAmount, typedAmount } from '../../core/amounts';
import { Box } from '../../kit/base';
import { ChoiceChip } from '../../kit/ChoiceChip';
import { LabelledTextInput, type LabelledTextInputProps } from '../../kit/LabelledTextInput';

const presets = ['5000', '10000', '100000'];

interface AdviceAmountProps
  extends Omit<LabelledTextInputProps, 'value' | 'onChangeText' | 'errorText'> {
  /** Without commas. */
  amount: string;
  fault?: string;
  onType: (amount: string) => void;
  /** Gets one of the amounts that are a tap away. */
  onPreset: (amount: string) => void;
}

/** How much is invested: typed, or one of three amounts. */
export const AdviceAmount = ({ amount, fault, onType, onPreset, ...field }: AdviceAmountProps) => (
  <Box gap="sm">
    <LabelledTextInput
      keyboardType="number-pad"
      returnKeyType="done"
      {...field}
      value={shownAmount(amount)}
      onChangeText={text => onType(typedAmount(text))}
      errorText={fault}
    />
    <Box role="radiogroup" flexDirection="row" justifyContent="center" gap="s">
      {presets.map(preset => (
        <ChoiceChip
          key={preset}
          name={formatAmount(preset)}
          selectedItem={formatAmount(amount)}
          onSelectItem={() => onPreset(preset)}
        />
      ))}
    </Box>
  </Box>
);
