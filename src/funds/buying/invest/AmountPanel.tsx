import { useWindowDimensions } from 'react-native';
import { formatAmount, shownAmount } from '../../core/amounts';
import type { Terms } from '../../core/planTerms';
import { Box } from '../../kit/base';
import { ChoiceChip } from '../../kit/ChoiceChip';
import { LabelledTextInput } from '../../kit/LabelledTextInput';
import { presetAmounts } from './investChoice';

/** How much is invested: typed, or one of the amounts that are a tap away. */
export function AmountPanel({
  amount,
  terms,
  fault,
  onChange,
  onFocus,
  onBlur,
}: {
  /** Without commas. */
  amount: string;
  terms: Terms;
  fault?: string;
  onChange: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
}) {
  const { width } = useWindowDimensions();
  return (
    <Box backgroundColor="primaryOpaque0_05" borderRadius="l" padding={12} gap={12}>
      <LabelledTextInput
        topLabel="Amount"
        width={width}
        textInputStyle={largeDigits}
        keyboardType="number-pad"
        value={shownAmount(amount)}
        onChangeText={onChange}
        onFocus={onFocus}
        onBlur={onBlur}
        errorText={fault}
        bottomLabel={`Min. Investment - ${formatAmount(terms.least)}`}
      />
      <Box role="radiogroup" flexDirection="row" gap="s">
        {presetAmounts(terms).map(preset => (
          <ChoiceChip
            key={preset}
            name={formatAmount(preset)}
            selectedItem={formatAmount(amount)}
            onSelectItem={onChange}
          />
        ))}
      </Box>
    </Box>
  );
}

const largeDigits = { fontSize: 26 } as const;
