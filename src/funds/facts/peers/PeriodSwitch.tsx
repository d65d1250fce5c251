import { Pressable } from 'react-native';
import { Box, Text, useMfTheme } from '../../kit/base';

export interface PeriodOption {
  label: string;
  /** In months. */
  value: number;
}

/** Small buttons, of which one is chosen. */
export function PeriodSwitch({
  options,
  selected,
  onSelect,
}: {
  options: PeriodOption[];
  selected: number;
  onSelect: (option: PeriodOption) => void;
}) {
  const { colors, borderRadii } = useMfTheme();
  return (
    <Box flexDirection="row" role="radiogroup">
      {options.map(option => {
        const isSelected = option.value === selected;
        return (
          <Pressable
            key={option.label}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(option)}
            style={touchArea}
          >
            <Box
              borderWidth={1}
              padding="xs"
              style={{
                borderRadius: borderRadii.m,
                borderColor: isSelected ? colors.primary : colors.border,
              }}
            >
              <Text variant="cardHeader" color={isSelected ? 'primary' : 'text'}>
                {option.label}
              </Text>
            </Box>
          </Pressable>
        );
      })}
    </Box>
  );
}

const touchArea = {
  minWidth: 44,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
