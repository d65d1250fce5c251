import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TypedInput, type TypedInputProps } from '../../common/TypedInput';
import { translate } from '../core/texts';
import { Text } from './Text';
import { color, palette, spacing, typography } from './theme';

interface TextFieldProps extends Omit<TypedInputProps, 'style'> {
  label?: string;
  labelTx?: string;
  placeholderTx?: string;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  forwardedRef?: Ref<TextInput>;
}

export function TextField(props: TextFieldProps) {
  const { label, labelTx, placeholder, placeholderTx, style, inputStyle, forwardedRef, ...input } =
    props;
  return (
    <View style={[styles.field, style]}>
      <Text preset="fieldLabel" tx={labelTx} text={label} />
      <TypedInput
        accessibilityLabel={label ?? (labelTx && translate(labelTx))}
        placeholder={placeholderTx ? translate(placeholderTx) : placeholder}
        placeholderTextColor={palette.lighterGrey}
        {...input}
        ref={forwardedRef}
        style={[styles.input, inputStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { paddingVertical: spacing[3], gap: spacing[1] },
  input: {
    paddingHorizontal: spacing[3],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: color.line,
    fontFamily: typography.MulishRegular,
    color: color.text,
    minHeight: 46,
    fontSize: 18,
    backgroundColor: color.transparent,
  },
});
