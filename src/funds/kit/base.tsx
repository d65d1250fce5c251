import {
  createBox,
  createRestyleComponent,
  createText,
  createVariant,
  useTheme,
  type VariantProps,
} from '@shopify/restyle';
import type { ComponentProps } from 'react';
import { TextInput as PlainTextInput, type TextInputProps, type ViewProps } from 'react-native';
import { typedText } from '../../common/amounts';
import { useScreenProps } from '../core/screenProps';
import type { MfTheme } from './theme';

export const Box = createBox<MfTheme>();

const ScaledText = createText<MfTheme>();

/** The program's text. It keeps its size when the customer raises the system's font size. */
export function Text(props: ComponentProps<typeof ScaledText>) {
  return <ScaledText allowFontScaling={false} {...props} />;
}

/** Who types is there: without that, a long form would end with the session. */
export function TextInput(props: TextInputProps & { ref?: React.Ref<PlainTextInput> }) {
  const { resetTimer } = useScreenProps();
  function change(text: string) {
    resetTimer();
    props.onChangeText?.(typedText(text, props.keyboardType));
  }
  return <PlainTextInput allowFontScaling={false} {...props} onChangeText={change} />;
}

export const Card = createRestyleComponent<
  VariantProps<MfTheme, 'cardVariants'> & ViewProps,
  MfTheme
>([createVariant({ themeKey: 'cardVariants' })]);

export const useMfTheme = () => useTheme<MfTheme>();
