import { type Ref, useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { type Entry, entryWith, isNumber, typedText } from './typedText';

export interface TypedInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Where the keyboard doesn't say it. */
  takes?: Entry;
}

/**
 * The text field in those of all features. What is typed or pasted arrives as the bank reads it. In a field for numbers
 * `maxLength` does nothing: the form refuses what is too long.
 */
export function TypedInput({ takes, ...input }: TypedInputProps) {
  const entry = takes ?? entryWith(input.inputMode ?? input.keyboardType);
  /** A busy program gets several changes before it draws the first. */
  const shown = useRef(input.value);
  shown.current = input.value;

  function change(text: string) {
    shown.current = typedText(text, entry, shown.current);
    input.onChangeText?.(shown.current);
  }

  return (
    <TextInput
      {...input}
      maxLength={isNumber(entry) ? undefined : input.maxLength}
      onChangeText={change}
    />
  );
}
