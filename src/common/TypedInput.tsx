import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { type Entry, entryWith, isNumber, typedText } from './typedText';

export interface TypedInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Where the keyboard doesn't say it. */
  takes?: Entry;
}

/** Until then a window that has just opened may not have the focus itself. */
const arrival = 300;

/** An Android in dark mode would write in white, on our white pages. */
const ink = { color: '#000' };

/**
 * The text field in those of all features. What is typed or pasted arrives as the bank reads it. In a field for numbers
 * `maxLength` does nothing: the form refuses what is too long.
 */
export function TypedInput({ takes, autoFocus, ref, ...input }: TypedInputProps) {
  const entry = takes ?? entryWith(input.inputMode ?? input.keyboardType);
  /** A busy program gets several changes before it draws the first. */
  const shown = useRef(input.value);
  shown.current = input.value;
  /** Blanks behind the text, after which another word may follow. Only the field knows them. */
  const [end, setEnd] = useState('');
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput, []);
  useEffect(() => {
    if (!autoFocus) return;
    // An Android shows no keyboard for a field that has the focus before its window.
    const timer = setTimeout(() => field.current?.focus(), arrival);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  function change(text: string) {
    shown.current = typedText(text, entry, shown.current);
    setEnd(entry === 'text' ? text.slice(text.trimEnd().length) : '');
    input.onChangeText?.(shown.current);
  }

  return (
    <TextInput
      // On one line, names, codes and numbers are typed: the phone would write others as the customer leaves the field.
      autoCorrect={input.multiline === true}
      {...input}
      style={[ink, input.style]}
      ref={field}
      value={input.value && input.value + end}
      autoCapitalize={input.autoCapitalize ?? (entry === 'word' ? 'none' : undefined)}
      maxLength={isNumber(entry) ? undefined : input.maxLength}
      onChangeText={change}
    />
  );
}
