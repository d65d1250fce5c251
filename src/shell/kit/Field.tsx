import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { colors, text, useKitColors } from './look';

interface LabelProps {
  label: string;
  mandatory?: boolean;
  /** What is wrong with the value. */
  error?: string;
  /** Stands at the right of the label. */
  action?: ReactNode;
}

interface TextFieldProps extends Omit<TextInputProps, 'style'>, LabelProps {}

export function TextField({ label, mandatory, error, action, ...input }: TextFieldProps) {
  const [focused, setFocused] = useState(false);
  const { secondary } = useKitColors();
  return (
    <Labelled {...{ label, mandatory, error, action }}>
      <TextInput
        accessibilityLabel={label}
        placeholderTextColor={colors.faint}
        style={[
          styles.value,
          styles.input,
          focused && { borderColor: secondary },
          error !== undefined && styles.wrong,
        ]}
        {...input}
        onFocus={event => {
          setFocused(true);
          input.onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          input.onBlur?.(event);
        }}
      />
    </Labelled>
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
        style={[styles.value, styles.choice]}
        onPress={onPress}
      >
        <Text numberOfLines={1} style={[styles.chosen, !value && styles.placeholder]}>
          {value || placeholder}
        </Text>
        <Icon name="chevronDown" size={18} color={secondary} />
      </Pressable>
    </Labelled>
  );
}

function Labelled({
  label,
  mandatory,
  error,
  action,
  children,
}: LabelProps & { children: ReactNode }) {
  return (
    <View style={styles.field}>
      <View style={styles.labelRow}>
        <Text style={text.label}>
          {label}
          {mandatory && ' (Mandatory)'}
        </Text>
        {action}
      </View>
      {children}
      {error !== undefined && (
        <Text accessibilityRole="alert" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  labelRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  value: {
    minHeight: 46,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  input: { fontSize: 15, color: colors.ink, outlineWidth: 0 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chosen: { flex: 1, fontSize: 15, color: colors.ink },
  placeholder: { color: colors.faint },
  wrong: { borderColor: colors.bad },
  error: { fontSize: 12, color: colors.bad },
});
