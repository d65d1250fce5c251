import { useState } from 'react';
import { type TextInputProps, useWindowDimensions } from 'react-native';
import { type Day, formatDay } from '../../common/kolkata';
import { isSameCode } from '../core/fatcaMasters';
import { AnswerChip } from './AnswerChip';
import { Box, Text } from './base';
import { CalendarPicker } from './CalendarPicker';
import { DropdownInput, RadioGroup } from './forms';
import { LabelledTextInput } from './LabelledTextInput';

type Code = string | number;

export interface Choice {
  value: Code;
  label: string;
}

type Of<Values, Content> = Content | ((values: Values) => Content);

interface FieldBase<Values> {
  name: keyof Values & string;
  label: Of<Values, string>;
  /** Left out, the field is always shown. */
  shown?: (values: Values) => boolean;
  /** What is wrong with the value. */
  fault?: (value: string, values: Values) => string | undefined;
  /** Since when that is shown: at once, after a change (as usual), or once the field was left. */
  faultSince?: 'start' | 'change' | 'leave';
}

interface TextField<Values>
  extends FieldBase<Values>,
    Pick<
      TextInputProps,
      'placeholder' | 'maxLength' | 'keyboardType' | 'autoCapitalize' | 'returnKeyType' | 'editable'
    > {
  kind: 'text';
  /** Stands below the field. */
  note?: string;
}

interface ChoiceField<Values> extends FieldBase<Values> {
  /** A list that opens, radio buttons in a row, or answers to a question. */
  kind: 'list' | 'radios' | 'answers';
  choices: Of<Values, Choice[]>;
}

interface DayField<Values> extends FieldBase<Values> {
  kind: 'day';
  earliest?: Day;
  latest?: Day;
}

/** One row of the table that a form is drawn from. */
export type FormField<Values> = TextField<Values> | ChoiceField<Values> | DayField<Values>;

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
  const given = (values[field.name] ?? '') as Code;
  const label = contentOf(field.label, values);
  const fault = isJudged ? field.fault?.(String(given), values) : undefined;

  function change(value: Code) {
    onReach('change');
    onChange({ [field.name]: value } as Partial<Values>);
  }

  if (field.kind === 'day') return <DayInput {...{ field, label, given, change }} />;
  if (field.kind === 'text') {
    const { kind: _, name, label: __, shown, fault: ___, faultSince, note, ...input } = field;
    return (
      <LabelledTextInput
        topLabel={label}
        bottomLabel={note}
        alignment="flex-start"
        width={width}
        textInputStyle={leftAligned}
        containerStyle={spaced}
        errorText={fault}
        {...input}
        value={String(given)}
        onChangeText={change}
        onBlur={() => onReach('leave')}
      />
    );
  }
  const choices = contentOf(field.choices, values).map((choice, id) => ({ ...choice, id }));
  const chosen = given === '' ? undefined : choices.find(one => isSameCode(given, one.value));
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
        <Box flexDirection="row" marginTop="xs">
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
  const [isOpen, setIsOpen] = useState(false);
  const day = String(given);
  return (
    <>
      <LabelledTextInput
        topLabel={label}
        alignment="flex-start"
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

function contentOf<Values, Content>(content: Of<Values, Content>, values: Values): Content {
  return typeof content === 'function' ? (content as (values: Values) => Content)(values) : content;
}

const leftAligned = { textAlign: 'left' } as const;
const spaced = { marginBottom: 12 } as const;
