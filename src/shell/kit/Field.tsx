import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { useFaultPlace } from '../../common/ScrollArea';
import { Text } from '../../common/Text';
import { TypedInput, type TypedInputProps } from '../../common/TypedInput';
import { restartSessionExpiry } from '../sessionTimers';
import { colors, text, useKitColors } from './look';

export interface LabelProps {
  label: string;
  mandatory?: boolean;
  /** What is wrong with the value. An empty text only reddens the word "Mandatory". */
  error?: string;
  /** Stands at the right of the label. */
  action?: ReactNode;
}

interface TextFieldProps extends Omit<TypedInputProps, 'style'>, LabelProps {
  /** An `IconButton` inside the field, at its end. */
  end?: ReactNode;
}

export function TextField({ label, mandatory, error, action, ...input }: TextFieldProps) {
  return (
    <Labelled {...{ label, mandatory, error, action }}>
      <Input accessibilityLabel={label} isWrong={Boolean(error)} {...input} />
    </Labelled>
  );
}

interface InputProps extends Omit<TypedInputProps, 'style'> {
  isWrong?: boolean;
  end?: ReactNode;
}

/** The field without its label, for a place beside something else. */
export function Input({ isWrong, end, ...input }: InputProps) {
  const [focused, setFocused] = useState(false);
  return (
    <View>
      <TypedInput
        placeholderTextColor={colors.faint}
        style={[
          styles.value,
          styles.input,
          end !== undefined && styles.withEnd,
          input.multiline && styles.lines,
          input.readOnly && styles.fixed,
          focused && styles.focused,
          isWrong && styles.wrong,
        ]}
        {...input}
        onChangeText={typed => {
          // Who types is there: without that, a long form would end with the session.
          restartSessionExpiry();
          input.onChangeText?.(typed);
        }}
        onFocus={event => {
          setFocused(true);
          input.onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          input.onBlur?.(event);
        }}
      />
      {end && <View style={styles.end}>{end}</View>}
    </View>
  );
}

interface ChoiceFieldProps extends LabelProps {
  value?: string;
  placeholder: string;
  onPress: () => void;
}

/** Shows a value that is chosen elsewhere, never typed. */
export function ChoiceField({ value, placeholder, onPress, ...label }: ChoiceFieldProps) {
  const { secondary } = useKitColors();
  return (
    <Labelled {...label}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${label.label} ${value || placeholder}`}
        style={[styles.value, styles.choice, label.error && styles.wrong]}
        onPress={onPress}
      >
        <Text style={[styles.chosen, !value && styles.placeholder]}>{value || placeholder}</Text>
        <Icon name="chevronDown" size={18} color={secondary} />
      </Pressable>
    </Labelled>
  );
}

/** A label above what is filled in, and below it what is wrong. */
export function Labelled({
  label,
  mandatory,
  error,
  action,
  children,
}: LabelProps & { children: ReactNode }) {
  const place = useFaultPlace(error !== undefined);
  const { label: ownLook } = useKitColors();
  return (
    <View ref={place} collapsable={false} style={styles.field}>
      <View style={styles.labelRow}>
        <Text style={[text.label, styles.label, ownLook]}>
          {label}
          {mandatory && <Text style={error !== undefined && styles.missing}> (Mandatory)</Text>}
        </Text>
        {action}
      </View>
      {children}
      {Boolean(error) && (
        <Text accessibilityRole="alert" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  labelRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 12,
  },
  label: { flexShrink: 1 },
  value: {
    minHeight: 46,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.edge,
    backgroundColor: colors.card,
  },
  input: { fontSize: 15, color: colors.ink, outlineWidth: 0 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  chosen: { flex: 1, fontSize: 15, color: colors.ink },
  placeholder: { color: colors.faint },
  withEnd: { paddingRight: 44 },
  end: { position: 'absolute', top: 0, bottom: 0, right: 0, justifyContent: 'center' },
  lines: { minHeight: 92, paddingVertical: 12, textAlignVertical: 'top' },
  fixed: { backgroundColor: colors.shade },
  // Not in a colour of the segment: some are nearly the red of a wrong field.
  focused: { borderColor: colors.ink },
  missing: { color: colors.bad },
  wrong: { borderColor: colors.bad },
  error: { fontSize: 12, color: colors.bad },
});
