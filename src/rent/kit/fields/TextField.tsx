import { useState } from 'react';
import { Keyboard, StyleSheet, type TextInputProps, View } from 'react-native';
import { phoneAlert } from '../../../common/phoneAlert';
import { OpenedView, useFaultPlace } from '../../../common/ScrollArea';
import { Text } from '../../../common/Text';
import { TypedInput } from '../../../common/TypedInput';
import { entryWith } from '../../../common/typedText';
import { restartSessionExpiry } from '../../core/keeper';
import { rentColors } from '../../core/theme';
import { fieldLook } from './fieldLook';
import { errorText, type InputConfig, isValidText, takesNumber } from './inputConfig';

export interface FieldProps {
  config: InputConfig;
  value: string | undefined;
  /** Only a field that is locked can do without it. */
  onChangeText?: (text: string) => void;
}

/** How a kind of field differs from the others. */
export interface FieldKind {
  upperCase?: boolean;
  /**
   * Tells when the text goes beyond `maxLength`, or already at that length unless the config says otherwise, and takes back
   * what was too much. A number is never cut: the field keeps the one that it has.
   */
  lengthAlert?: 'beyond' | 'at';
  prefix?: string;
  /** The length at which `onComplete` gets the text. */
  completeLength?: number;
  input?: TextInputProps;
}

interface TextFieldProps extends FieldProps {
  kind: FieldKind;
  onComplete?: (text: string) => void;
  onBlur?: () => void;
}

/** The field under all rent forms. The screen keeps its text. */
export function TextField({ kind, config, value: text = '', ...props }: TextFieldProps) {
  /** What the customer has typed is judged at once, but not what the screen has filled in. */
  const [typed, setTyped] = useState<string>();
  const [isFocused, setFocused] = useState(false);
  const { label, maxLength = Number.POSITIVE_INFINITY, placeholder } = config;
  const isTold =
    kind.lengthAlert === 'beyond' || (kind.lengthAlert === 'at' && config.isAlertEnabled !== false);
  /** A stored text is never cut, however long it is. */
  const storedLimit = (config.stored?.length ?? 0) + (isTold ? 1 : 0);
  const limit = takesNumber(config)
    ? Number.POSITIVE_INFINITY
    : Math.max(maxLength + (kind.lengthAlert === 'beyond' ? 1 : 0), storedLimit);
  /** A blank at the end counts only once a letter follows. Without room for that, nobody would be told why none comes. */
  const room = isTold ? limit + 1 : limit;

  function edit(entered: string) {
    const edited = kind.upperCase ? entered.toUpperCase() : entered;
    setTyped(edited);
    props.onChangeText?.(edited);
    return edited;
  }

  function tellLength(onRead?: () => void) {
    Keyboard.dismiss();
    const message = `Exceeded Maximum Length of ${maxLength} characters`;
    phoneAlert('Alert', message, [{ text: 'OK', onPress: onRead }]);
  }

  function type(entered: string) {
    restartSessionExpiry();
    // Not of a mobile number, which may still lose its country code.
    const tellsOfNumber = kind.lengthAlert && entryWith(config.keyBoardType) === 'number';
    if (tellsOfNumber && entered.length > Math.max(maxLength, text.length)) return tellLength();
    const edited = edit(entered);
    if (edited.length === kind.completeLength) {
      Keyboard.dismiss();
      props.onComplete?.(edited);
    }
    if (edited.length < limit || !kind.lengthAlert) return;
    // What was put into the text is taken back, not its end, which may be out of sight.
    const kept = isWithin(text, edited) ? text : edited;
    if (isTold) tellLength(() => edit(kept.slice(0, limit - 1).trimEnd()));
    else Keyboard.dismiss();
  }

  const isValid = isValidText(text, config);
  const place = useFaultPlace(!isValid);
  const isWrong = typed === text && !isValid;
  const error = isWrong && errorText(text, config);

  return (
    <View ref={place} collapsable={false}>
      {label ? <Text style={fieldLook.label}>{label}</Text> : null}
      <View
        style={[
          fieldLook.box,
          styles.box,
          config.disabled && fieldLook.locked,
          isFocused && styles.focused,
          isWrong && styles.wrong,
        ]}
      >
        {kind.prefix ? <Text style={styles.prefix}>{kind.prefix}</Text> : null}
        <TypedInput
          accessibilityLabel={label ?? placeholder}
          style={[fieldLook.text, styles.input, config.disabled && styles.lockedText]}
          value={text}
          placeholder={placeholder}
          placeholderTextColor={rentColors.hint}
          editable={!config.disabled}
          maxLength={Number.isFinite(room) ? room : undefined}
          secureTextEntry={config.isMasked}
          keyboardType={config.keyBoardType}
          autoComplete={config.autoCompleteType}
          importantForAutofill={config.importantForAutofill}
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
      <View style={styles.reason} accessibilityLiveRegion="polite">
        {error && (
          // The customer may be typing at the edge of the page.
          <OpenedView>
            <Text style={styles.error}>{error}</Text>
          </OpenedView>
        )}
      </View>
    </View>
  );
}

/** Whether something was put into a text, not behind it, and nothing of the text is missing. */
function isWithin(text: string, edited: string): boolean {
  let start = 0;
  while (start < text.length && text[start] === edited[start]) start += 1;
  return start < text.length && edited.endsWith(text.slice(start));
}

const styles = StyleSheet.create({
  box: { height: 46, gap: 0 },
  focused: { borderColor: rentColors.action },
  wrong: { borderColor: rentColors.error },
  input: { minWidth: 0, height: '100%', paddingVertical: 0, paddingHorizontal: 0 },
  lockedText: { color: rentColors.ink },
  prefix: { marginRight: 8, fontSize: 16, fontWeight: '600', color: rentColors.ink },
  reason: { minHeight: 15, marginTop: 3 },
  error: { fontSize: 12, lineHeight: 15, color: rentColors.error },
});
