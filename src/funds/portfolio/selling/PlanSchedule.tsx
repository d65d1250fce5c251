import { useMemo, useState } from 'react';
import type { Day } from '../../../common/kolkata';
import { dayText, earliestStart } from '../../core/orderDays';
import type { Transaction } from '../../core/orderLines';
import {
  type InstalmentCount,
  instalmentCounts,
  PERPETUAL,
  type Terms,
} from '../../core/planTerms';
import { store } from '../../core/store/store';
import { Box } from '../../kit/base';
import { CalendarPicker } from '../../kit/CalendarPicker';
import { DateField } from '../../kit/DateField';
import { DropdownInput } from '../../kit/forms';

/** When a plan takes money, how often, and from which day on. */
export interface Schedule {
  terms?: Terms;
  period?: InstalmentCount;
  start?: Day;
}

/** The shortest plan at a frequency. */
export const shortest = (terms: Terms | undefined): Schedule => ({
  terms,
  period: terms && (instalmentCounts(terms.leastInstalments)[0] ?? PERPETUAL),
});

export const isScheduled = ({ terms, period, start }: Schedule) =>
  Boolean(terms && period && start);

/** What a line says of it. Withdrawals have the number of payments in one field, transfers in the other. */
export const scheduleFields = (
  { terms, period, start }: Schedule,
  countIn: 'Period' | 'NoofMonth',
): Transaction => ({
  Frequency: terms?.value,
  NoofMonth: '',
  Period: '',
  [countIn]: Number(period?.value),
  StartDate: dayText(start),
});

/** Sets up the schedule of a plan. A new frequency has other days. */
export function PlanSchedule({
  offered,
  schedule: { terms, period, start },
  atFrequency,
  onChange,
  report,
}: {
  offered: Terms[];
  schedule: Schedule;
  /** How a schedule begins when its frequency is chosen. */
  atFrequency: (terms: Terms) => Schedule;
  onChange: (schedule: Schedule) => void;
  report: (choice: string) => void;
}) {
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  const least = terms?.leastInstalments;
  const periods = useMemo(
    () => (least === undefined ? [] : [...instalmentCounts(least), PERPETUAL]),
    [least],
  );

  return (
    <>
      <DropdownInput
        topLabel="Frequency"
        containerStyle={flush}
        items={offered}
        value={terms}
        onSelectItem={next => {
          if (next.value !== terms?.value) onChange(atFrequency(next));
          report(next.label);
        }}
      />
      <Box flexDirection="row" gap="m">
        <Box flex={1}>
          <DropdownInput
            topLabel="Period"
            containerStyle={flush}
            items={periods}
            value={period}
            onSelectItem={next => {
              onChange({ terms, period: next, start });
              report(next.label);
            }}
          />
        </Box>
        <Box flex={1}>
          <DateField
            topLabel="Start Date"
            date={start}
            openCalender={() => setIsCalendarOpen(true)}
          />
        </Box>
      </Box>
      <CalendarPicker
        isModalVisible={isCalendarOpen}
        minDate={earliestStart(store.getState().user.clientCode)}
        selectedStartDate={start}
        enabledDates={terms?.days ?? []}
        onDateSelect={day => onChange({ terms, period, start: day })}
        onClose={() => setIsCalendarOpen(false)}
      />
    </>
  );
}

const flush = { marginBottom: 0 } as const;
