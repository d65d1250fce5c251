import {
  createBox,
  createRestyleComponent,
  createText,
  createVariant,
  useTheme,
  type VariantProps,
} from '@shopify/restyle';
import type { ComponentProps } from 'react';
import type { ViewProps } from 'react-native';
import { TypedInput, type TypedInputProps } from '../../common/TypedInput';
import { useScreenProps } from '../core/screenProps';
import type { MfTheme } from './theme';

export const Box = createBox<MfTheme>();

const ScaledText = createText<MfTheme>();

/** The program's text. It keeps its size when the customer raises the system's font size. */
export function Text(props: ComponentProps<typeof ScaledText>) {
  return <ScaledText allowFontScaling={false} {...props} />;
}

/** Who types is there: without that, a long form would end with the session. */
export function TextInput(props: TypedInputProps) {
  const { resetTimer } = useScreenProps();
  function change(text: string) {
    resetTimer();
    props.onChangeText?.(text);
  }
  return <TypedInput allowFontScaling={false} {...props} onChangeText={change} />;
}

export const Card = createRestyleComponent<
  VariantProps<MfTheme, 'cardVariants'> & ViewProps,
  MfTheme
>([createVariant({ themeKey: 'cardVariants' })]);

export const useMfTheme = () => useTheme<MfTheme>();
