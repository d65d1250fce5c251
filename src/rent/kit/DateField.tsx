import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { nearestDay } from '../../common/calendarMonths';
import { Icon } from '../../common/Icon';
import { type Day, dayOf } from '../../common/kolkata';
import { useFaultPlace } from '../../common/ScrollArea';
import { dateValidator, dayIn } from '../core/dates';
import { rentColors, rentKitColors } from '../core/theme';
import { DaySheet } from './DaySheet';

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
      <Text style={[rentKitColors.label, styles.label]}>{label}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${label} ${shown}`}
        accessibilityState={{ disabled }}
        disabled={disabled}
        style={styles.box}
        onPress={onPress}
      >
        <Text numberOfLines={1} style={[styles.text, !value && styles.placeholder]}>
          {shown}
        </Text>
        <Icon name="calendar" size={18} color={rentColors.ink} />
      </Pressable>
    </View>
  );
}

export interface DateFieldHandle {
  /** "YYYY-MM-DD"; empty while there is none. */
  getValue: () => string;
  updateDate: (date: string) => void;
}

/** The date field of the classic forms, which keeps its day and picks it by itself. */
export function DateMonthPickerTwoFld({
  config,
  value = '',
  minDate,
  maxDate,
  disabled,
  onDateChange,
  ref,
}: {
  config: { label: string };
  /** The first day. Later changes don't count. */
  value?: string;
  minDate?: Day;
  maxDate?: Day;
  disabled?: boolean;
  onDateChange?: (date: Day) => void;
  ref?: Ref<DateFieldHandle>;
}) {
  const [date, setDate] = useState(() => dayIn(value) ?? '');
  const [picked, setPicked] = useState<Day>();
  const [isOpen, setOpen] = useState(false);
  // A form may ask in the same press that changed the day.
  const latest = useRef(date);
  const offered = { earliest: minDate, latest: maxDate };

  function show(next: string) {
    latest.current = next;
    setDate(next);
  }

  useImperativeHandle(ref, () => ({ getValue: () => latest.current, updateDate: show }));

  /** Without a day of its own it proposes one. */
  function open() {
    setPicked(date ? undefined : nearestDay(dayOf(), offered));
    setOpen(true);
  }

  function confirm() {
    setOpen(false);
    if (!picked) return;
    show(picked);
    onDateChange?.(picked);
  }

  return (
    <>
      <DateField
        label={config.label}
        value={date}
        pattern="YYYY-MM-DD"
        placeholder="select date"
        disabled={disabled}
        onPress={open}
      />
      <DaySheet
        title={config.label}
        visible={isOpen}
        onClose={() => setOpen(false)}
        day={picked ?? (date || undefined)}
        onPick={setPicked}
        offered={offered}
        buttons={['Confirm', 'Cancel']}
        onDone={confirm}
      />
    </>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: rentColors.edge,
    borderRadius: 8,
    backgroundColor: '#fff',
  },
  text: { flex: 1, fontSize: 15, color: '#1f262d' },
  placeholder: { color: rentColors.hint },
});
