import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Alert,
  Keyboard,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useFaultPlace } from '../../../common/ScrollArea';
import { RentApi } from '../../core/api';
import { rentColors } from '../../core/theme';
import { upiAddressCheck } from '../../core/upi';
import { fieldLook } from './fieldLook';
import { errorText, type InputConfig, isValidText } from './inputConfig';

export interface FieldProps {
  config: InputConfig;
  /** The first text. Later changes count only with `isValueChanged`. */
  value?: string | null;
  onChangeText?: (text: string) => void;
  ref?: Ref<FieldHandle>;
}

export interface FieldHandle {
  getValue: () => string;
  /** Also tells of a field that nobody has touched yet. */
  isValidInput: () => boolean;
  updateValue: (text?: string | null) => void;
  clearValue: () => void;
  /** Asks the server about the text as a UPI address: true when it knows none such. */
  isInValidVpa: () => Promise<boolean>;
}

/** How a kind of field differs from the others. */
export interface FieldKind {
  upperCase?: boolean;
  /** How many characters fit beyond `maxLength`, so that the customer sees what is too much. */
  surplus: 0 | 1;
  /** Tells when the text is too long, and takes the last character back. */
  lengthAlert: 'always' | 'unlessDisabled' | 'never';
  maskedLabel?: string;
  /** Fields for a city or state are filled from the PIN code. */
  locksPlaces?: boolean;
  /** Shows `errorMsg` when the screen gives no list of texts. */
  hasSingleError?: boolean;
  prefix?: string;
  /** The length at which `onComplete` gets the text. */
  completeLength?: number;
  input?: TextInputProps;
}

interface TextFieldProps extends FieldProps {
  kind: FieldKind;
  onComplete?: (text: string) => void;
  onBlur?: () => void;
  /** Shows the screen's `value` in place of the field's own text. */
  isValueChanged?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The field under all rent forms. */
export function TextField({ kind, config, value, isValueChanged, ref, ...props }: TextFieldProps) {
  const [text, setText] = useState(value ?? '');
  const [isEdited, setEdited] = useState(false);
  const [isFocused, setFocused] = useState(false);
  // A screen may ask in the same press that changed the text.
  const latest = useRef(text);
  const { label, maxLength = Number.POSITIVE_INFINITY, placeholder } = config;
  const limit = maxLength + kind.surplus;

  if (isValueChanged && typeof value === 'string' && value !== text) show(value);

  function show(shown: string) {
    latest.current = shown;
    setText(shown);
  }

  function edit(typed: string) {
    const edited = kind.upperCase ? typed.toUpperCase() : typed;
    show(edited);
    setEdited(true);
    props.onChangeText?.(edited);
    return edited;
  }

  function type(typed: string) {
    const edited = edit(typed);
    if (edited.length === kind.completeLength) {
      Keyboard.dismiss();
      props.onComplete?.(edited);
    }
    if (edited.length < limit || kind.lengthAlert === 'never') return;
    Keyboard.dismiss();
    if (kind.lengthAlert === 'unlessDisabled' && config.isAlertEnabled === false) return;
    const message = `Exceeded Maximum Length of ${maxLength} characters`;
    const buttons = [{ text: 'OK', onPress: () => edit(edited.slice(0, -1)) }];
    Alert.alert('Alert', message, buttons, { cancelable: false });
  }

  useImperativeHandle(ref, () => ({
    getValue: () => latest.current,
    isValidInput: () => isValidText(latest.current, config),
    updateValue: next => show(next ?? ''),
    clearValue: () => show(''),
    async isInValidVpa() {
      const answer = await RentApi.validateVpa(upiAddressCheck(latest.current));
      return answer.ended !== 'done';
    },
  }));

  const isValid = isValidText(text, config);
  const place = useFaultPlace(!isValid);
  const isWrong = isEdited && !isValid;
  const hasError = isWrong && (config.errorMsgs || kind.hasSingleError);
  const isPlace = label === 'City' || label === 'State';
  const isLocked = config.disabled || config.editable || (kind.locksPlaces && isPlace);

  return (
    <View ref={place} collapsable={false} style={styles.field}>
      {label ? <Text style={fieldLook.label}>{label}</Text> : null}
      <View
        style={[
          fieldLook.box,
          styles.box,
          isLocked && fieldLook.locked,
          isFocused && styles.focused,
          isWrong && styles.wrong,
          config.style,
          props.style,
        ]}
      >
        {kind.prefix ? <Text style={styles.prefix}>{kind.prefix}</Text> : null}
        <TextInput
          accessibilityLabel={label ?? placeholder}
          style={[fieldLook.text, styles.input, isLocked && styles.lockedText]}
          value={text}
          placeholder={placeholder}
          placeholderTextColor={rentColors.hint}
          editable={!isLocked}
          maxLength={Number.isFinite(limit) ? limit : undefined}
          secureTextEntry={kind.maskedLabel !== undefined && label === kind.maskedLabel}
          keyboardType={config.keyBoardType}
          autoComplete={config.autoCompleteType}
          importantForAutofill={config.importantForAutofill}
          autoCorrect={false}
          autoCapitalize={kind.upperCase ? 'characters' : undefined}
          onChangeText={type}
          onFocus={() => setFocused(true)}
          onBlur={() => {
            setFocused(false);
            props.onBlur?.();
          }}
          {...kind.input}
        />
      </View>
      <Text style={styles.error} accessibilityLiveRegion="polite">
        {hasError ? errorText(text, config) : null}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // The room for an error belongs to the gap below the field.
  field: { marginBottom: -6 },
  box: { height: 46, gap: 0 },
  focused: { borderColor: rentColors.action },
  wrong: { borderColor: rentColors.error },
  input: { minWidth: 0, height: '100%', paddingVertical: 0, paddingHorizontal: 0 },
  lockedText: { color: rentColors.ink },
  prefix: { marginRight: 8, fontSize: 16, fontWeight: '600', color: rentColors.ink },
  error: { minHeight: 15, marginTop: 3, fontSize: 12, lineHeight: 15, color: rentColors.error },
});
