import type { TextInputProps } from 'react-native';
import type { Day } from '../../common/kolkata';
import { isSameCode } from '../core/fatcaMasters';

export type Code = string | number;

interface Choice {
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
  /** With fewer characters the field is not filled in; without it, one does. */
  minLength?: number;
}

export interface ChoiceField<Values> extends FieldBase<Values> {
  /** A list that opens, radio buttons in a row, or answers to a question. */
  kind: 'list' | 'radios' | 'answers';
  choices: Of<Values, Choice[]>;
}

export interface DayField<Values> extends FieldBase<Values> {
  kind: 'day';
  earliest?: Day;
  latest?: Day;
}

/** One row of the table that a form is drawn from. */
export type FormField<Values> = TextField<Values> | ChoiceField<Values> | DayField<Values>;

/** Whether every field that is shown has an answer, and none is wrong. */
export const isFilledIn = <Values>(fields: FormField<Values>[], values: Values): boolean =>
  fields
    .filter(field => field.shown?.(values) ?? true)
    .every(field => {
      const given = heldBy(field, values);
      if (field.fault?.(String(given), values)) return false;
      if (field.kind === 'text') return String(given).trim().length >= (field.minLength ?? 1);
      return field.kind === 'day' ? given !== '' : chosenOf(field, values) !== undefined;
    });

/** What a field holds; the empty text for nothing. */
export const heldBy = <Values>({ name }: FormField<Values>, values: Values) =>
  (values[name] ?? '') as Code;

/** The choice that a field holds. */
export function chosenOf<Values>(field: ChoiceField<Values>, values: Values): Choice | undefined {
  const given = heldBy(field, values);
  if (given === '') return undefined;
  return contentOf(field.choices, values).find(({ value }) => isSameCode(given, value));
}

export function contentOf<Values, Content>(content: Of<Values, Content>, values: Values): Content {
  return typeof content === 'function' ? (content as (values: Values) => Content)(values) : content;
}
