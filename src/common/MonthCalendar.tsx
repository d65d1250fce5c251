import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type CalendarLook, DayButton, dayHeight, TurnButton, Years } from './CalendarParts';
import {
  isOffered,
  monthBeside,
  monthOf,
  type OfferedDays,
  openingMonth,
  weeksOf,
  yearsOf,
} from './calendarMonths';
import { Icon } from './Icon';
import { type Day, dayOf, formatDay } from './kolkata';
import { useTapShield } from './TapShield';
import { Text } from './Text';

const plainLook: CalendarLook = {
  accent: '#1f4e8c',
  onAccent: '#fff',
  title: '#292929',
  day: '#3d3d3d',
  disabled: '#c4c4c4',
};

interface MonthCalendarProps extends OfferedDays {
  selected?: Day;
  onSelect: (day: Day) => void;
  /** While no day is selected it opens with the month of this one, else with today's. */
  opensOn?: Day;
  /** 0 is Sunday. */
  firstWeekday?: number;
  /** From Sunday to Saturday, whatever the first weekday. */
  weekdayLabels?: readonly string[];
  /** Shows the neighbouring months' days in the first and the last week. */
  withNeighbours?: boolean;
  look?: Partial<CalendarLook>;
}

/** A month of days, of which one can be chosen. A press on its title leads to the years. */
export function MonthCalendar({
  selected,
  onSelect,
  opensOn,
  firstWeekday = 0,
  weekdayLabels = ['S', 'M', 'T', 'W', 'T', 'F', 'S'],
  withNeighbours = false,
  look: ownLook,
  ...offered
}: MonthCalendarProps) {
  const look = { ...plainLook, ...ownLook };
  const [month, setMonth] = useState(() => openingMonth(selected ?? opensOn ?? dayOf(), offered));
  const [choosesYear, setChoosesYear] = useState(false);
  useTapShield(choosesYear);
  const years = yearsOf(month, offered);
  const weekdays = [0, 1, 2, 3, 4, 5, 6].map(index => (index + firstWeekday) % 7);

  function showYear(year: number) {
    setMonth(openingMonth(`${year}${month.slice(4)}`, offered));
    setChoosesYear(false);
  }

  const turn = (count: 1 | -1) => ({
    to: choosesYear ? undefined : monthBeside(month, count, offered),
    look,
    onTurn: setMonth,
  });

  return (
    <View>
      <View style={styles.head}>
        <TurnButton name="Previous month" icon="chevronLeft" {...turn(-1)} />
        <Pressable
          role="button"
          aria-expanded={choosesYear}
          disabled={years.length < 2}
          style={styles.title}
          onPress={() => setChoosesYear(!choosesYear)}
        >
          <Text style={[styles.titleText, look.text, { color: look.title }]}>
            {formatDay(month, 'MMMM YYYY')}
          </Text>
          {years.length > 1 && (
            <Icon name={choosesYear ? 'chevronUp' : 'chevronDown'} size={16} color={look.accent} />
          )}
        </Pressable>
        <TurnButton name="Next month" icon="chevronRight" {...turn(1)} />
      </View>
      <View style={styles.body}>
        {choosesYear ? (
          <Years years={years} shown={Number(month.slice(0, 4))} look={look} onChoose={showYear} />
        ) : (
          <>
            <View style={styles.week} aria-hidden>
              {weekdays.map(weekday => (
                <Text key={weekday} style={[styles.weekday, look.text, { color: look.day }]}>
                  {weekdayLabels[weekday]}
                </Text>
              ))}
            </View>
            {weeksOf(month, firstWeekday).map(week => (
              <View key={week[0]} style={styles.week}>
                {week.map(day => (
                  <View key={day} style={styles.cell}>
                    {(withNeighbours || monthOf(day) === month) && (
                      <DayButton
                        day={day}
                        isSelected={day === selected}
                        isOffered={isOffered(day, offered)}
                        isFaint={monthOf(day) !== month}
                        look={look}
                        onPress={() => onSelect(day)}
                      />
                    )}
                  </View>
                ))}
              </View>
            ))}
          </>
        )}
      </View>
    </View>
  );
}

const weekdayHeight = 32;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 8,
  },
  titleText: { flexShrink: 1, fontSize: 16, fontWeight: '600', textAlign: 'center' },
  // Room for six weeks, so that buttons below stay where they are from month to month.
  body: { height: weekdayHeight + 6 * dayHeight },
  week: { flexDirection: 'row' },
  weekday: {
    flex: 1,
    height: weekdayHeight,
    lineHeight: weekdayHeight,
    textAlign: 'center',
    fontSize: 12,
    opacity: 0.7,
  },
  cell: { flex: 1, height: dayHeight, alignItems: 'center', justifyContent: 'center' },
});
