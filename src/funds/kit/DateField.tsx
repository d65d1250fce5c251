import { Pressable } from 'react-native';
import { type Day, formatDay } from '../../common/kolkata';
import { Box, Text } from './base';
import { Picture } from './pictures/Picture';

/** A day that a calendar changes. */
export function DateField({
  topLabel,
  date,
  openCalender,
}: {
  topLabel: string;
  date?: Day;
  openCalender: () => void;
}) {
  const shown = date ? formatDay(date, 'DD/MM/YYYY') : '--/--/----';
  return (
    <Box>
      <Text variant="smallText" marginBottom="xs">
        {topLabel}
      </Text>
      <Pressable
        role="button"
        aria-label={`Choose ${topLabel}`}
        aria-valuetext={shown}
        onPress={openCalender}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          minHeight={44}
          paddingHorizontal="xs"
          borderBottomWidth={0.5}
          borderColor="text"
        >
          <Text variant="text18">{shown}</Text>
          <Picture name="calendar" width={19} height={21} />
        </Box>
      </Pressable>
    </Box>
  );
}
