import type { Ref } from 'react';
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
  return (
    <TextInput
      {...input}
      maxLength={isNumber(entry) ? undefined : input.maxLength}
      onChangeText={text => input.onChangeText?.(typedText(text, entry, input.value))}
    />
  );
}
