import { addDays, addMonths, type Day, dayOf } from '../../../common/kolkata';
import type { DropdownItem } from '../../core/dropdownItem';
import { DateMonthPickerTwoFld } from '../../kit/DateField';
import { type InputConfig, ValidationTextInput } from '../../kit/fields';
import { PickerDropdown } from '../../kit/PickerDropdown';
import type { Series } from './series';

export function SeriesFields({
  series,
  onChange,
  frequencies,
  placeholder,
  instalmentsField,
}: {
  series: Series;
  onChange: (change: Partial<Series>) => void;
  frequencies: DropdownItem[];
  placeholder: string;
  instalmentsField: InputConfig;
}) {
  return (
    <>
      <PickerDropdown
        items={frequencies}
        value={series.frequency}
        config={{ label: 'Payment Frequency', placeholder }}
        onItemSelect={({ name }) => onChange({ frequency: name })}
      />
      <ValidationTextInput
        config={instalmentsField}
        value={series.instalments}
        onChangeText={instalments => onChange({ instalments })}
      />
    </>
  );
}

/** The day of a payment: one of the year from today on, or from tomorrow. */
export function PaymentDay({
  day,
  daysAhead = 0,
  disabled,
  onChange,
}: {
  day: Day;
  daysAhead?: number;
  disabled?: boolean;
  onChange: (day: Day) => void;
}) {
  const today = dayOf();
  return (
    <DateMonthPickerTwoFld
      config={{ label: 'Payment Date' }}
      value={day}
      minDate={addDays(today, daysAhead)}
      maxDate={addMonths(today, 12)}
      disabled={disabled}
      onDateChange={onChange}
    />
  );
}
