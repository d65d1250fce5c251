import { Fragment } from 'react';
import { Pressable } from 'react-native';
import { Box, Text, useMfTheme } from '../../kit/base';
import type { Choice } from './calculatorInputs';

/** One of two ways to calculate. */
export function CalculatorModeSwitch({
  options,
  selected,
  onSelect,
}: {
  options: readonly { label: string }[];
  selected: Choice;
  /** Also for the way that is chosen already. */
  onSelect: (choice: Choice) => void;
}) {
  const { colors } = useMfTheme();
  return (
    <Box role="radiogroup" flexDirection="row" alignItems="center" flexWrap="wrap" gap={8}>
      {options.map(({ label }, index) => {
        const isSelected = index === selected;
        return (
          <Fragment key={label}>
            {index > 0 && <Text variant="orText">or</Text>}
            <Pressable
              role="radio"
              aria-checked={isSelected}
              onPress={() => onSelect(index as Choice)}
              style={[
                pill,
                { borderColor: colors.primary },
                isSelected && { backgroundColor: colors.primary },
              ]}
            >
              <Text variant="cardHeader" color={isSelected ? 'white' : 'primary'}>
                {label}
              </Text>
            </Pressable>
          </Fragment>
        );
      })}
    </Box>
  );
}

const pill = {
  minHeight: 44,
  paddingHorizontal: 10,
  borderWidth: 1,
  borderRadius: 22,
  justifyContent: 'center',
} as const;
