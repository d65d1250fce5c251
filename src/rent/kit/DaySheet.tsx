import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OfferedDays } from '../../common/calendarMonths';
import type { Day } from '../../common/kolkata';
import { MonthCalendar } from '../../common/MonthCalendar';
import { Button } from '../../shell/kit/Button';
import { Sheet } from '../../shell/kit/Sheet';
import { rentColors } from '../core/theme';

const look = { accent: rentColors.brand, onAccent: rentColors.onBrand };
const shortWeekdays = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

/** Where the rent screens let a day be picked. */
export function DaySheet({
  title,
  visible,
  onClose,
  day,
  onPick,
  offered,
  weekdays = shortWeekdays,
  buttons,
  onDone,
  children,
}: {
  title: string;
  visible: boolean;
  onClose: () => void;
  /** The marked one. */
  day?: Day;
  onPick: (day: Day) => void;
  offered?: OfferedDays;
  /** From Sunday on. */
  weekdays?: readonly string[];
  /** The text of the button that ends the choice, and that of one that gives it up. */
  buttons: [done: string, cancel?: string];
  onDone: () => void;
  /** Stands above the calendar. */
  children?: ReactNode;
}) {
  const [done, cancel] = buttons;
  return (
    <Sheet
      title={title}
      visible={visible}
      onClose={onClose}
      footer={
        <>
          {cancel && <Button look="plain" title={cancel} onPress={onClose} />}
          <Button title={done} onPress={onDone} />
        </>
      }
    >
      {children}
      <DayCalendar {...offered} selected={day} onSelect={onPick} weekdayLabels={weekdays} />
    </Sheet>
  );
}

/** The calendar by itself, for a sheet that asks for more than a day. */
export function DayCalendar(props: ComponentProps<typeof MonthCalendar>) {
  return (
    <View style={styles.calendar}>
      <MonthCalendar firstWeekday={1} weekdayLabels={shortWeekdays} look={look} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { width: '100%', maxWidth: 420, alignSelf: 'center' },
});
