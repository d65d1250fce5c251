import { useEffect, useState } from 'react';
import type { Day } from '../../../common/kolkata';
import { Button } from '../../../shell/kit/Button';
import { Sheet } from '../../../shell/kit/Sheet';
import { DateField } from '../../kit/DateField';
import { DayCalendar } from '../../kit/DaySheet';
import { FieldRow } from '../../kit/FieldRow';
import { RevampDropdown } from '../../kit/RevampDropdown';
import { type Days, ranges, withFilterDay, withRange } from './choices';
import { type ChoicesProps, SharedChoices, textOptions } from './SharedChoices';

/** Narrows the list of payments down. */
export function FilterSheet({
  visible,
  onClose,
  onApply,
  ...shared
}: ChoicesProps & { visible: boolean; onClose: () => void; onApply: () => void }) {
  const { choices, onChange } = shared;
  return (
    <Sheet
      title="Filters"
      visible={visible}
      onClose={onClose}
      footer={<Button title="Apply Filter" onPress={onApply} />}
    >
      <RevampDropdown
        label="Sort by Date"
        options={textOptions(ranges)}
        value={choices.range}
        config={{ placeholder: 'Select Date Range' }}
        onItemSelect={({ label }) => onChange(withRange(choices, label))}
      />
      {choices.range === 'Custom Range' && (
        <CustomDays
          days={choices.filterDays}
          onPick={day => onChange(withFilterDay(choices, day))}
        />
      )}
      <SharedChoices {...shared} />
    </Sheet>
  );
}

/** How long the picked day can be seen before its calendar goes. */
const glance = 500;

function CustomDays({ days, onPick }: { days: Days; onPick: (day: Days) => void }) {
  const [calendar, setCalendar] = useState<{ end: keyof Days; isDone?: boolean }>();

  useEffect(() => {
    if (!calendar?.isDone) return;
    const timer = setTimeout(() => setCalendar(undefined), glance);
    return () => clearTimeout(timer);
  }, [calendar]);

  function pick(end: keyof Days, day: Day) {
    onPick({ [end]: day });
    setCalendar({ end, isDone: true });
  }

  return (
    <>
      <FieldRow>
        <DateField
          label="Start Date"
          placeholder="Select Start Date"
          value={days.from}
          onPress={() => setCalendar({ end: 'from' })}
        />
        <DateField
          label="End Date"
          placeholder="Select End Date"
          value={days.to}
          onPress={() => setCalendar({ end: 'to' })}
        />
      </FieldRow>
      {calendar && (
        <DayCalendar
          key={calendar.end}
          selected={days[calendar.end]}
          onSelect={day => pick(calendar.end, day)}
        />
      )}
    </>
  );
}
