import { Pressable } from 'react-native';
import { Text, useMfTheme } from './base';

/** One of a few short choices that stand side by side. */
export function ChoiceChip({
  name,
  marginRight,
  selectedItem,
  onSelectItem,
}: {
  name: string;
  marginRight?: number;
  /** The name of the chosen one. */
  selectedItem?: string;
  onSelectItem: (name: string) => void;
}) {
  const { colors, borderRadii } = useMfTheme();
  const isSelected = name === selectedItem;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={() => onSelectItem(name)}
      style={[
        chip,
        {
          marginRight,
          borderRadius: borderRadii.s,
          borderColor: isSelected ? colors.primary : colors.border,
          backgroundColor: isSelected ? colors.primaryOpaque0_05 : colors.white,
        },
      ]}
    >
      <Text variant="cardHeader" color={isSelected ? 'primary' : 'text'}>
        {name}
      </Text>
    </Pressable>
  );
}

const chip = {
  flexGrow: 1,
  flexBasis: 0,
  minWidth: 90,
  maxWidth: 130,
  minHeight: 44,
  paddingHorizontal: 8,
  borderWidth: 1,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
