import { Button } from '../../../shell/kit/Button';
import { Sheet } from '../../../shell/kit/Sheet';
import { Tick } from '../../../shell/kit/Tick';
import { dayIn } from '../../core/dates';
import { PickedDateField } from '../../kit/DateField';
import { FieldRow } from '../../kit/FieldRow';
import { type Days, periods, withPeriod } from './choices';
import { type ChoicesProps, SharedChoices } from './SharedChoices';

/** Asks which payments a statement is to list. */
export function DownloadSheet({
  visible,
  onClose,
  onDownload,
  ...shared
}: ChoicesProps & { visible: boolean; onClose: () => void; onDownload: () => void }) {
  const { choices, onChange } = shared;

  function dayField(end: keyof Days, label: string) {
    const { downloadDays } = choices;
    return (
      <PickedDateField
        label={label}
        placeholder={`Select ${label}`}
        value={downloadDays[end]}
        buttons={['Apply']}
        onChange={date =>
          onChange({ ...choices, downloadDays: { ...downloadDays, [end]: dayIn(date) } })
        }
      />
    );
  }

  return (
    <Sheet
      title="Download Statement"
      visible={visible}
      onClose={onClose}
      footer={<Button icon="download" title="Download Now" onPress={onDownload} />}
    >
      {periods.map(period => (
        <Tick
          key={period}
          label={period}
          ticked={choices.period === period}
          onPress={() => onChange(withPeriod(choices, period))}
        />
      ))}
      {choices.period === 'Custom Range' && (
        <FieldRow>
          {dayField('from', 'Start Date')}
          {dayField('to', 'End Date')}
        </FieldRow>
      )}
      <SharedChoices {...shared} />
    </Sheet>
  );
}
