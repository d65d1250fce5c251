import type { KeyboardTypeOptions, TextInputProps } from 'react-native';
import { entryWith, isNumber } from '../../../common/typedText';

/** What a screen says about a field: its texts, its pattern and its lengths. */
export interface InputConfig {
  label?: string;
  placeholder?: string;
  /** Its own anchors decide whether all of the text must match. */
  regexp: RegExp;
  isRequired?: boolean;
  minLength?: number;
  maxLength?: number;
  /** For an empty text, one of up to `minLength` characters, and any other that doesn't match. */
  errorMsgs?: readonly [blank: string, short: string, pattern: string];
  errorMsg?: string;
  /** What the bank has already is right as long as it isn't changed, also when another form has taken it. */
  stored?: string;
  keyBoardType?: KeyboardTypeOptions;
  disabled?: boolean;
  /** Dots stand for what is typed, so that nobody can copy it from the field beside. */
  isMasked?: boolean;
  /** False keeps the last character of a text that has reached its full length. */
  isAlertEnabled?: boolean;
  autoCompleteType?: TextInputProps['autoComplete'];
  importantForAutofill?: TextInputProps['importantForAutofill'];
}

export const takesNumber = ({ keyBoardType }: InputConfig) => isNumber(entryWith(keyBoardType));

export function isValidText(text: string, config: InputConfig): boolean {
  const { isRequired, regexp, stored, maxLength = text.length } = config;
  if (text === '' ? !isRequired : text === stored) return true;
  if (takesNumber(config) && text.length > maxLength) return false;
  return text.search(regexp) >= 0;
}

/** Of each field, whether its text is wrong. */
export function wrongTexts<Name extends string>(
  fields: Record<Name, InputConfig>,
  texts: Partial<Record<NoInfer<Name>, string>>,
): Record<Name, boolean> {
  const names = Object.keys(fields) as Name[];
  const wrong = names.map(name => [name, !isValidText(texts[name] ?? '', fields[name])]);
  return Object.fromEntries(wrong);
}

/** Whether the customer has changed one of these fields since the form was opened. */
export function isEdited<Form>(form: Form, opened: Form, ...names: (keyof Form)[]): boolean {
  return names.some(name => form[name] !== opened[name]);
}

/** The fields of a form that changes a record. */
export function fieldsOver<Fields extends Record<string, InputConfig>>(
  fields: Fields,
  stored: Partial<Record<keyof Fields, string>>,
): Fields {
  const entries = Object.entries(fields).map(([name, config]) => {
    return [name, { ...config, stored: stored[name] }];
  });
  return Object.fromEntries(entries);
}

/** What stands under a field whose text isn't valid. */
export function errorText(text: string, config: InputConfig): string | undefined {
  const { errorMsgs, errorMsg, minLength = 0 } = config;
  if (!errorMsgs) return errorMsg;
  const [blank, short, pattern] = errorMsgs;
  if (text === '') return blank;
  return text.length <= minLength ? short : pattern;
}

/** Of all that is wrong with a form, what is told first. */
export function firstFault<Field extends string>(
  checks: readonly (readonly [fault: Field, text: string])[],
  faults: Partial<Record<Field, boolean>>,
): string | undefined {
  return checks.find(([fault]) => faults[fault])?.[1];
}
