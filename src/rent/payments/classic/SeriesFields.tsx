import { addDays, addMonths, type Day, dayOf } from '../../../common/kolkata';
import type { DropdownItem } from '../../core/dropdownItem';
import { DateMonthPickerTwoFld } from '../../kit/DateField';
import { type InputConfig, ValidationTextInput } from '../../kit/fields';
import { PickerDropdown } from '../../kit/PickerDropdown';

/** How often a payment is made again, and how often in all. */
export interface Series {
  frequency: string;
  instalments: string;
}

const periods = ['Monthly', 'Quarterly', 'Half Yearly', 'Yearly'];

/** The frequencies by the codes that a service has for them, from monthly to yearly. */
export function frequencyItems(codes: readonly string[]): DropdownItem[] {
  return codes.map((name, index) => ({ id: index + 1, name, label: periods[index] ?? '' }));
}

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

export const instalmentsField = {
  label: 'Installments',
  regexp: /^[0-9]*$/,
  isRequired: true,
  maxLength: 20,
  keyBoardType: 'number-pad',
  errorMsg: 'Enter no of installments',
} satisfies InputConfig;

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
