import { CardButton } from './Button';
import { useMfTheme } from './base';

/** One answer to a question whose answers stand side by side. */
export function AnswerChip({
  label,
  selected,
  onPress,
}: {
  label: string;
  selected: boolean;
  onPress: (label: string) => void;
}) {
  const { spacing, borderRadii } = useMfTheme();
  return (
    <CardButton
      label={label}
      selected={selected}
      onPress={() => onPress(label)}
      btnStyle={{ minWidth: spacing.xxl, marginHorizontal: spacing.s, borderRadius: borderRadii.s }}
      txtStyle={{ fontSize: 12 }}
    />
  );
}
