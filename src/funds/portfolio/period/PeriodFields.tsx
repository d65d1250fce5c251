/*
 * Lets the customer pick a period from radio buttons and, for a custom one, its two days. It holds
 * no choice itself: each change goes to onChoose as a whole new ChosenPeriod, and the parent hands
 * the result back as chosen. Picking a period passes on the period alone, which drops days chosen
 * before.
 */
import { Pressable } from 'react-native';
import { addMonths, type Day, dayOf, formatDay } from '../../../common/kolkata';
import { Box, Text, useMfTheme } from '../../kit/base';
import { CalendarPicker } from '../../kit/CalendarPicker';
import { RadioRow } from '../../kit/forms';
import { Picture } from '../../kit/pictures/Picture';
import type { useQuestions } from '../../kit/useQuestions';
import type { ChosenPeriod, Period } from './periods';

export interface PeriodFieldsProps {
  title: string;
  periods: Period[];
  chosen: ChosenPeriod;
  /** Says too which part of the choice is new. */
  onChoose: (chosen: ChosenPeriod, changed: keyof ChosenPeriod) => void;
  /** Shows the calendar. */
  put: ReturnType<typeof useQuestions>['put'];
}

/** Chooses a period, and the days of a custom one. */
export function PeriodFields({ title, periods, chosen, onChoose, put }: PeriodFieldsProps) {
  // Fifty years back from today, as 12 * 50 = 600 months.
  const earliest = addMonths(dayOf(), -12 * 50);

  // put shows the calendar and resolves with the day picked, or with undefined when the calendar
  // is closed. The "to" calendar starts at the chosen "from" day: with from at 2026-01-10, nothing
  // earlier can be picked. Without one it starts at the earliest day, as the "from" calendar does.
  async function chooseDay(field: 'from' | 'to') {
    const day = await put<Day | undefined>((answer, isOpen) => (
      <CalendarPicker
        isModalVisible={isOpen}
        minDate={(field === 'to' && chosen.from) || earliest}
        maxDate={dayOf()}
        selectedStartDate={chosen[field]}
        onDateSelect={answer}
        onClose={() => answer(undefined)}
      />
    ));
    // A closed calendar leaves the choice untouched. Otherwise the other day and the period are
    // kept, and the second argument names the field that is new.
    if (day) onChoose({ ...chosen, [field]: day }, field);
  }

  return (
    <Box paddingVertical="sm" gap="s">
      <Title text={title} />
      <PeriodRadioGrid
        periods={periods}
        selected={chosen.period}
        onSelect={period => onChoose({ period }, 'period')}
      />
      {chosen.period?.value === 'custom' && (
        <>
          <Title text="Select Date Range" />
          <Box flexDirection="row" gap="sm">
            <DateRangeField label="From Date" day={chosen.from} onPress={() => chooseDay('from')} />
            <DateRangeField label="To Date" day={chosen.to} onPress={() => chooseDay('to')} />
          </Box>
        </>
      )}
    </Box>
  );
}

const Title = ({ text }: { text: string }) => (
  <Text role="heading" variant="text16Regular" color="title">
    {text}
  </Text>
);

/** Two in a row; an odd one stands alone at the top. */
function PeriodRadioGrid({
  periods,
  selected,
  onSelect,
}: {
  periods: Period[];
  selected?: Period;
  onSelect: (period: Period) => void;
}) {
  // With five periods the first takes a whole row and the other four fill two rows; with six,
  // three full rows result. The selection is compared by label, so labels must differ within one
  // list.
  const isOdd = periods.length % 2 === 1;
  return (
    <Box role="radiogroup" flexDirection="row" flexWrap="wrap">
      {periods.map((period, index) => (
        <Box key={period.value} width={isOdd && index === 0 ? '100%' : '50%'}>
          <RadioRow
            selected={period.label === selected?.label}
            onPress={() => onSelect(period)}
            style={{ paddingRight: 8 }}
          >
            <Text variant="cardHeaderLarge">{period.label}</Text>
          </RadioRow>
        </Box>
      ))}
    </Box>
  );
}

/**
 * The label stands in gray where the day will be. Once a day is set it replaces the label on
 * screen, so the aria-label carries both.
 */
function DateRangeField({
  label,
  day,
  onPress,
}: {
  label: string;
  day?: Day;
  onPress: () => void;
}) {
  const { colors, borderRadii } = useMfTheme();
  return (
    <Pressable
      role="button"
      aria-label={day ? `${label} ${formatDay(day, 'DD-MM-YYYY')}` : label}
      onPress={onPress}
      style={[field, { borderColor: colors.border, borderRadius: borderRadii.l }]}
    >
      <Text variant="cardHeaderLarge" color={day ? 'title' : 'textGray'}>
        {day ? formatDay(day, 'DD-MM-YYYY') : label}
      </Text>
      <Picture name="calendar" width={19} height={21} />
    </Pressable>
  );
}

/**
 * Holds only what doesn't depend on the theme; border colour and radius come from a hook and are
 * added at rendering.
 */
const field = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 46,
  paddingHorizontal: 12,
  borderWidth: 1,
} as const;
