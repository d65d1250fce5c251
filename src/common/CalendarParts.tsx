import { useRef } from 'react';
import { Pressable, ScrollView, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Icon } from './Icon';
import { type Day, formatDay } from './kolkata';
import { Text } from './Text';

export interface CalendarLook {
  accent: string;
  onAccent: string;
  title: string;
  day: string;
  disabled: string;
  /** For all texts: the font. */
  text?: StyleProp<TextStyle>;
}

export const dayHeight = 44;
const yearsInRow = 4;
const yearHeight = 48;

export function TurnButton({
  name,
  icon,
  to,
  look,
  onTurn,
}: {
  name: string;
  icon: 'chevronLeft' | 'chevronRight';
  to?: Day;
  look: CalendarLook;
  onTurn: (month: Day) => void;
}) {
  return (
    <Pressable
      role="button"
      aria-label={name}
      disabled={!to}
      style={styles.turn}
      onPress={() => to && onTurn(to)}
    >
      <Icon name={icon} size={22} color={to ? look.accent : look.disabled} />
    </Pressable>
  );
}

export function DayButton({
  day,
  isSelected,
  isOffered,
  isFaint,
  look,
  onPress,
}: {
  day: Day;
  isSelected: boolean;
  isOffered: boolean;
  isFaint: boolean;
  look: CalendarLook;
  onPress: () => void;
}) {
  const color = isOffered ? look.day : look.disabled;
  return (
    <Pressable
      role="button"
      aria-label={formatDay(day, 'D MMMM YYYY')}
      aria-selected={isSelected}
      disabled={!isOffered}
      hitSlop={3}
      style={[
        styles.day,
        isSelected && { backgroundColor: look.accent },
        isFaint && !isSelected && styles.faint,
      ]}
      onPress={onPress}
    >
      <Text style={[styles.dayText, look.text, { color: isSelected ? look.onAccent : color }]}>
        {Number(day.slice(8))}
      </Text>
    </Pressable>
  );
}

/** The years of a calendar, scrolled to the one shown. */
export function Years({
  years,
  shown,
  look,
  onChoose,
}: {
  years: number[];
  shown: number;
  look: CalendarLook;
  onChoose: (year: number) => void;
}) {
  const list = useRef<ScrollView>(null);
  const row = Math.floor(years.indexOf(shown) / yearsInRow);
  return (
    <ScrollView
      nestedScrollEnabled
      ref={list}
      onContentSizeChange={() =>
        list.current?.scrollTo({ y: Math.max(row - 2, 0) * yearHeight, animated: false })
      }
      contentContainerStyle={styles.years}
    >
      {years.map(year => {
        const isShown = year === shown;
        return (
          <Pressable
            key={year}
            role="button"
            aria-selected={isShown}
            style={[styles.year, isShown && { backgroundColor: look.accent }]}
            onPress={() => onChoose(year)}
          >
            <Text
              style={[styles.yearText, look.text, { color: isShown ? look.onAccent : look.day }]}
            >
              {year}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  turn: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  day: {
    width: dayHeight - 4,
    height: dayHeight - 4,
    borderRadius: dayHeight / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  faint: { opacity: 0.5 },
  dayText: { fontSize: 14 },
  years: { flexDirection: 'row', flexWrap: 'wrap' },
  year: {
    width: `${100 / yearsInRow}%`,
    height: yearHeight,
    borderRadius: yearHeight / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  yearText: { fontSize: 15 },
});
