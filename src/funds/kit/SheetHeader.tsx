import { Pressable } from 'react-native';
import { Text, useMfTheme } from './base';
import { AngleDown } from './icons';
import type { MfImageName } from './pictures/mfImages';
import { Picture } from './pictures/Picture';

/** The top of a sheet that a tap on it closes; it goes into the `customHeader` of an `AlertModal`. */
export function SheetHeader({
  title,
  picture,
  onPress,
}: {
  title: string;
  /** Stands before the title. */
  picture?: MfImageName;
  onPress: () => void;
}) {
  const { colors, spacing } = useMfTheme();
  return (
    <Pressable
      role="button"
      aria-label={`Close ${title}`}
      onPress={onPress}
      style={[row, { padding: spacing.m, backgroundColor: colors.headerBg }]}
    >
      {picture && <Picture name={picture} width={20} height={20} />}
      <Text role="heading" variant="switchBtn" color="white" textAlign="left" flex={1}>
        {title}
      </Text>
      <AngleDown color={colors.white} width={18} height={18} />
    </Pressable>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 56 } as const;
