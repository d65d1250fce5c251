import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { nearestDay, type OfferedDays } from '../../common/calendarMonths';
import { Icon } from '../../common/Icon';
import { type Day, dayOf } from '../../common/kolkata';
import { useFaultPlace } from '../../common/ScrollArea';
import { Text } from '../../common/Text';
import { dateValidator, dayIn, sentDay } from '../core/dates';
import { rentColors } from '../core/theme';
import { DaySheet } from './DaySheet';
import { fieldLook } from './fields/fieldLook';

/** Shows a day, "DD/MM/YYYY". The screen opens what picks another. */
export function DateField({
  label,
  value,
  pattern = 'DD/MM/YYYY',
  placeholder,
  disabled,
  onPress,
}: {
  label: string;
  /** A day, or an instant on that day. */
  value?: string;
  pattern?: string;
  placeholder: string;
  disabled?: boolean;
  onPress: () => void;
}) {
  const place = useFaultPlace(!value);
  const shown = dateValidator(value, pattern) || placeholder;
  return (
    <View ref={place} collapsable={false}>
      <Text style={fieldLook.label}>{label}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${label} ${shown}`}
        accessibilityState={{ disabled }}
        disabled={disabled}
        style={[fieldLook.box, disabled && fieldLook.locked]}
        onPress={onPress}
      >
        <Text style={[fieldLook.text, !value && fieldLook.placeholder]}>{shown}</Text>
        <Icon name="calendar" size={18} color={rentColors.ink} />
      </Pressable>
    </View>
  );
}

/** A date field with the sheet that picks its day. The screen keeps the day. */
export function PickedDateField({
  value = '',
  title,
  offered = {},
  weekdays,
  buttons,
  onChange,
  ...field
}: Omit<Parameters<typeof DateField>[0], 'onPress'> & {
  /** That of the sheet, when it isn't the label. */
  title?: string;
  offered?: OfferedDays;
  /** From Sunday on. */
  weekdays?: readonly string[];
  buttons: [done: string, cancel?: string];
  /** Gets a picked day as requests carry it, and a plain one when the customer takes what is proposed. */
  onChange: (date: string) => void;
}) {
  const [picked, setPicked] = useState<Day>();
  const [isOpen, setOpen] = useState(false);
  const proposed = nearestDay(dayOf(), offered);

  function open() {
    setPicked(undefined);
    setOpen(true);
  }

  function finish() {
    setOpen(false);
    if (picked) onChange(sentDay(picked));
    else if (!value) onChange(proposed);
  }

  return (
    <>
      <DateField {...field} value={value} onPress={open} />
      <DaySheet
        title={title ?? field.label}
        visible={isOpen}
        onClose={() => setOpen(false)}
        day={picked ?? dayIn(value) ?? proposed}
        onPick={setPicked}
        offered={offered}
        weekdays={weekdays}
        buttons={buttons}
        onDone={finish}
      />
    </>
  );
}

/** The date field of the classic forms. */
export function DateMonthPickerTwoFld({
  config,
  value,
  minDate,
  maxDate,
  disabled,
  onDateChange,
}: {
  config: { label: string };
  value: string | undefined;
  minDate?: Day;
  maxDate?: Day;
  disabled?: boolean;
  onDateChange: (date: Day) => void;
}) {
  return (
    <View style={fieldLook.picker}>
      <PickedDateField
        label={config.label}
        value={value}
        pattern="YYYY-MM-DD"
        placeholder="select date"
        disabled={disabled}
        offered={{ earliest: minDate, latest: maxDate }}
        buttons={['Confirm', 'Cancel']}
        onChange={date => onDateChange(dayIn(date) ?? '')}
      />
    </View>
  );
}
