import { createContext, use } from 'react';
import type { TextInputProps, TextProps } from 'react-native';
import { Dimensions, StyleSheet, TextInput as WebInput, Text as WebText } from 'react-native-web';
import { start } from './start';

const scale = Number(start.choice.fontScale);

/** Tells the program how much larger the customer wants all text, also after a change of the window. */
export function installTextSize() {
  const enlarge = ({ window }: { window: { fontScale: number } }) => {
    window.fontScale = scale;
  };
  enlarge({ window: Dimensions.get('window') });
  Dimensions.addEventListener('change', enlarge);
}

/** Text within a text has the size of the outer one, unless it names its own. */
const WithinText = createContext(false);

function larger({ style, allowFontScaling = true }: TextProps | TextInputProps, isWithin = false) {
  if (!allowFontScaling) return style;
  const { fontSize = isWithin ? undefined : 14, lineHeight } = StyleSheet.flatten(style) ?? {};
  return [
    style,
    fontSize !== undefined && { fontSize: fontSize * scale },
    lineHeight !== undefined && { lineHeight: lineHeight * scale },
  ];
}

function LargerText(props: TextProps) {
  const isWithin = use(WithinText);
  return (
    <WithinText value>
      <WebText {...props} style={larger(props, isWithin)} />
    </WithinText>
  );
}

/** A press on a field is the field's alone, also where that can't be edited: nothing around it hears of it. */
function PhoneInput(props: TextInputProps) {
  const taken = { onClick: (event: { stopPropagation: () => void }) => event.stopPropagation() };
  return <WebInput {...props} {...taken} style={scale === 1 ? props.style : larger(props)} />;
}

// React Navigation asks for the field in use by the name that it has on a phone.
Object.assign(WebInput.State, { currentlyFocusedInput: WebInput.State.currentlyFocusedField });

export const Text = scale === 1 ? WebText : LargerText;
export const TextInput = Object.assign(PhoneInput, { State: WebInput.State });
