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
import type { MfTheme } from './theme';

export const Box = createBox<MfTheme>();

const ScaledText = createText<MfTheme>();

/** The program's text. It keeps its size when the customer raises the system's font size. */
export function Text(props: ComponentProps<typeof ScaledText>) {
  return <ScaledText allowFontScaling={false} {...props} />;
}

export function TextInput(props: TextInputProps & { ref?: React.Ref<PlainTextInput> }) {
  return <PlainTextInput allowFontScaling={false} {...props} />;
}

export const Card = createRestyleComponent<
  VariantProps<MfTheme, 'cardVariants'> & ViewProps,
  MfTheme
>([createVariant({ themeKey: 'cardVariants' })]);

export const useMfTheme = () => useTheme<MfTheme>();
