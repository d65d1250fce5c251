import { useState } from 'react';
import { addMonths, type Day, dayOf, formatDay } from '../../common/kolkata';
import { MonthCalendar } from '../../common/MonthCalendar';
import { Overlay } from '../../common/Overlay';
import { Button } from './Button';
import { Box, Text, useMfTheme } from './base';
import { Fonts } from './theme';

export interface CalendarPickerProps {
  /** Gets the chosen day when OK is pressed; `onClose` follows. */
  onDateSelect: (day: Day) => void;
  onClose: () => void;
  /** Without bounds: from today on, for fifty years. */
  minDate?: Day;
  maxDate?: Day;
  selectedStartDate?: Day;
  /** Only these days of every month can be chosen. */
  enabledDates?: number[];
  isModalVisible?: boolean;
}

/** Chooses one day. A choice that isn't confirmed is forgotten. */
export function CalendarPicker({ isModalVisible = true, ...props }: CalendarPickerProps) {
  return isModalVisible ? <OpenCalendar {...props} /> : null;
}

function OpenCalendar({
  onDateSelect,
  onClose,
  minDate = dayOf(),
  maxDate = addMonths(dayOf(), 12 * 50),
  selectedStartDate,
  enabledDates,
}: CalendarPickerProps) {
  const { colors, borderRadii } = useMfTheme();
  const isOpen = selectedStartDate !== undefined && selectedStartDate >= minDate;
  const [marked, setMarked] = useState(isOpen ? selectedStartDate : undefined);

  function confirm() {
    if (marked) onDateSelect(marked);
    onClose();
  }

  return (
    <Overlay
      visible
      onBackPress={onClose}
      name="Choose a date"
      backdropColor="rgba(0, 0, 0, 0.4)"
      style={{ borderRadius: borderRadii.l }}
      header={
        <Text variant="text18" textAlign="center" marginVertical="m">
          {marked ? formatDay(marked, 'DD MMM, YYYY') : 'Please select date'}
        </Text>
      }
      footer={
        <Button
          multiple
          leftLabel="Cancel"
          leftOnPress={onClose}
          leftBtnStyle={{ borderBottomLeftRadius: borderRadii.l }}
          label="OK"
          disabled={!marked}
          onPress={confirm}
        />
      }
    >
      <Box borderTopWidth={1} borderColor="border" paddingVertical="s" paddingHorizontal="s">
        <MonthCalendar
          selected={marked}
          onSelect={setMarked}
          earliest={minDate}
          latest={maxDate}
          daysOfMonth={enabledDates}
          look={{
            accent: colors.primary,
            title: colors.title,
            day: '#575757',
            disabled: '#D8D5D5',
            text: { fontFamily: Fonts.regular },
          }}
        />
      </Box>
    </Overlay>
  );
}
