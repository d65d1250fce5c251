import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { type Day, formatDay } from '../../common/kolkata';
import { AnswerChip } from './AnswerChip';
import { Box, Text } from './base';
import { CalendarPicker } from './CalendarPicker';
import { DropdownInput, RadioGroup } from './forms';
import { type Code, chosenOf, contentOf, type DayField, type FormField, heldBy } from './formTable';
import { LabelledTextInput } from './LabelledTextInput';
import { palette } from './palette';

interface FormFieldsProps<Values> {
  fields: FormField<Values>[];
  values: Values;
  /** Gets the changed value by its name. */
  onChange: (change: Partial<Values>) => void;
}

/** Draws a form from a table of its fields. The caller keeps the values and decides when they are complete. */
export function FormFields<Values extends object>({ fields, ...form }: FormFieldsProps<Values>) {
  const [moments, setMoments] = useState<string[]>([]);
  return fields
    .filter(field => field.shown?.(form.values) ?? true)
    .map(field => (
      <Field
        key={field.name}
        field={field}
        isJudged={[...moments, `${field.name} start`].includes(
          `${field.name} ${field.faultSince ?? 'change'}`,
        )}
        onReach={moment => setMoments(all => [...new Set([...all, `${field.name} ${moment}`])])}
        {...form}
      />
    ));
}

interface FieldProps<Values> extends Omit<FormFieldsProps<Values>, 'fields'> {
  field: FormField<Values>;
  isJudged: boolean;
  onReach: (moment: 'change' | 'leave') => void;
}

function Field<Values>({ field, isJudged, onReach, values, onChange }: FieldProps<Values>) {
  const { width } = useWindowDimensions();
  const given = heldBy(field, values);
  const label = contentOf(field.label, values);
  const fault = isJudged ? field.fault?.(String(given), values) : undefined;

  function change(value: Code) {
    onReach('change');
    onChange({ [field.name]: value } as Partial<Values>);
  }

  if (field.kind === 'day') return <DayInput {...{ field, label, given, change }} />;
  if (field.kind === 'text') {
    const {
      kind: _,
      name,
      label: __,
      shown,
      fault: ___,
      faultSince,
      note,
      minLength,
      ...input
    } = field;
    return (
      <LabelledTextInput
        topLabel={label}
        bottomLabel={note}
        alignment="flex-start"
        width={width}
        textInputStyle={leftAligned}
        containerStyle={spaced}
        boxStyle={input.editable === false && { backgroundColor: palette.silver }}
        errorText={fault}
        {...input}
        value={String(given)}
        onChangeText={change}
        onBlur={() => onReach('leave')}
      />
    );
  }
  const choices = contentOf(field.choices, values).map((choice, id) => ({ ...choice, id }));
  const chosen = choices.find(({ value }) => value === chosenOf(field, values)?.value);
  if (field.kind === 'list') {
    return (
      <DropdownInput
        topLabel={label}
        items={choices}
        value={chosen}
        onSelectItem={one => change(one.value)}
      />
    );
  }
  return (
    <Box style={spaced}>
      <Text variant="smallText">{label}</Text>
      {field.kind === 'radios' ? (
        <RadioGroup
          half
          data={choices}
          selectedRadioObj={chosen}
          onSelectRadio={index => change(choices[index]?.value ?? '')}
        />
      ) : (
        <Box flexDirection="row" marginTop="xs" style={{ marginLeft: -10 }}>
          {choices.map(one => (
            <AnswerChip
              key={one.value}
              label={one.label}
              selected={one === chosen}
              onPress={() => change(one.value)}
            />
          ))}
        </Box>
      )}
      {fault && (
        <Text variant="smallText" color="error">
          {fault}
        </Text>
      )}
    </Box>
  );
}

/** The value is a day; the customer reads it as DD-MM-YYYY. */
function DayInput<Values>({
  field,
  label,
  given,
  change,
}: {
  field: DayField<Values>;
  label: string;
  given: Code;
  change: (day: Day) => void;
}) {
  const { width } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  const day = String(given);
  return (
    <>
      <LabelledTextInput
        topLabel={label}
        alignment="flex-start"
        width={width}
        textInputStyle={leftAligned}
        containerStyle={spaced}
        editable={false}
        onPressInput={() => setIsOpen(true)}
        rightIcon="calendar"
        rightIconName={`Choose ${label}`}
        onPressRightIcon={() => setIsOpen(true)}
        value={day && formatDay(day, 'DD-MM-YYYY')}
      />
      <CalendarPicker
        isModalVisible={isOpen}
        minDate={field.earliest}
        maxDate={field.latest}
        selectedStartDate={day || undefined}
        onDateSelect={change}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const leftAligned = { textAlign: 'left' } as const;
const spaced = { marginBottom: 12 } as const;
