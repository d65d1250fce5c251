import { Pressable } from 'react-native';
import { useMfTheme } from './base';
import { Picture } from './pictures/Picture';

/** The foot of a card that unfolds. */
export function FoldBar({
  name,
  isOpen,
  onPress,
}: {
  /** What a screen reader calls it. */
  name: string;
  isOpen: boolean;
  onPress: () => void;
}) {
  const { colors } = useMfTheme();
  return (
    <Pressable
      role="button"
      aria-label={name}
      aria-expanded={isOpen}
      hitSlop={{ top: 12 }}
      onPress={onPress}
      style={[bar, { backgroundColor: colors.primaryOpaque0_05 }]}
    >
      <Picture name={isOpen ? 'upArrow' : 'ArrowDownGray'} />
    </Pressable>
  );
}

const bar = { height: 32, alignItems: 'center', justifyContent: 'center' } as const;
