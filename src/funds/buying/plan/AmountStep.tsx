import { Pressable, type TextInputProps } from 'react-native';
import { formatAmount, shownAmount, typedAmount } from '../../core/amounts';
import { Box, Text, TextInput, useMfTheme } from '../../kit/base';
import { Fonts } from '../../kit/theme';
import { PlanStep } from './PlanStep';
import { POPULAR_AMOUNT, planAmounts } from './planRules';

export const AmountStep = ({
  amount,
  fault,
  onChange,
}: {
  /** Without commas. */
  amount: string;
  fault?: string;
  onChange: (amount: string) => void;
}) => (
  <PlanStep step={1} title="Choose the amount you wish to invest monthly">
    <MarivelSipAmountInput
      aria-label="Monthly amount"
      showRupeeIcon
      keyboardType="numeric"
      value={shownAmount(amount)}
      onChangeText={text => onChange(typedAmount(text))}
    />
    {fault && (
      <Text variant="cardHeader" color="error" marginTop="xs">
        {fault}
      </Text>
    )}
    <Text variant="cardHeaderLarge" marginTop="sm" marginBottom="s">
      Suggested Values
    </Text>
    <Box role="radiogroup" flexDirection="row" gap="s">
      {planAmounts.map(preset => (
        <MarivelSipAmountPreset
          key={preset}
          label={preset}
          isPopular={preset === POPULAR_AMOUNT}
          selected={preset === Number(amount)}
          onPress={() => onChange(String(preset))}
        />
      ))}
    </Box>
  </PlanStep>
);

function MarivelSipAmountInput({
  showRupeeIcon,
  borderColor,
  ...input
}: TextInputProps & {
  showRupeeIcon?: boolean;
  /** Without it, the segment's colour. */
  borderColor?: string;
}) {
  const { colors, borderRadii } = useMfTheme();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="sm"
      borderWidth={1}
      style={{ borderColor: borderColor ?? colors.primary, borderRadius: borderRadii.l }}
    >
      {showRupeeIcon && (
        <Text variant="xxlLight" color="primary">
          ₹
        </Text>
      )}
      <TextInput
        placeholderTextColor={colors.text}
        style={[digits, { color: colors.title, fontSize: input.value ? 26 : 14 }]}
        {...input}
      />
    </Box>
  );
}

const digits = {
  flex: 1,
  minWidth: 0,
  height: 52,
  paddingVertical: 0,
  paddingLeft: 8,
  fontFamily: Fonts.light,
} as const;

function MarivelSipAmountPreset({
  label,
  isPopular,
  selected,
  onPress,
}: {
  label: number;
  isPopular: boolean;
  selected: boolean;
  onPress: (amount: number) => void;
}) {
  const { colors, borderRadii } = useMfTheme();
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={`₹${formatAmount(label)}`}
      onPress={() => onPress(label)}
      style={[
        preset,
        {
          borderRadius: borderRadii.l,
          borderColor: selected ? colors.primary : colors.border,
          backgroundColor: selected ? colors.marivelSipBg : colors.white,
        },
      ]}
    >
      {isPopular && (
        <Box
          position="absolute"
          top={0}
          right={0}
          paddingHorizontal="xs"
          paddingVertical={2}
          backgroundColor="primary"
          borderBottomLeftRadius="l"
        >
          <Text variant="xsBold" color="white">
            Most Popular
          </Text>
        </Box>
      )}
      <Text variant="cardHeaderLarge" color={selected ? 'primary' : 'text'}>
        ₹{formatAmount(label)}
      </Text>
    </Pressable>
  );
}

const preset = {
  flex: 1,
  height: 56,
  borderWidth: 1,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
} as const;
