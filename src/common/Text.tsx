import { createContext, use } from 'react';
import { Text as PlainText, Platform, type TextProps } from 'react-native';

/** A text within another one looks like it, where it doesn't say otherwise. */
const WithinText = createContext(false);

/** An iPhone would take the weight for that of a font that is named. */
const ownLook = Platform.OS === 'android' && ({ fontWeight: '400' } as const);

/**
 * The text of rent, rail and cabs, which write in the phone's own font. On an Android that is set to bold text, what names no
 * weight is measured thin by React Native and drawn bold: the last digit of an amount, or the last words, are gone.
 */
export function Text(props: TextProps) {
  if (!ownLook || use(WithinText)) return <PlainText {...props} />;
  return (
    <WithinText value>
      <PlainText {...props} style={[ownLook, props.style]} />
    </WithinText>
  );
}
