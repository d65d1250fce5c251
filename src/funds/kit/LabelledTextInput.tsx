import { memo, type Ref, useEffect } from 'react';
import {
  type FlexAlignType,
  Pressable,
  type StyleProp,
  type TextInput as TextInputHandle,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { usePageWidth } from '../../common/pageSides';
import { useFaultPlace, useOpenedPlace } from '../../common/ScrollArea';
import { sayAloud } from '../../common/sayAloud';
import { Box, Text, TextInput } from './base';
import { IconButton } from './IconButton';
import type { MfImageName } from './pictures/mfImages';
import { Picture } from './pictures/Picture';
import { Fonts, palette } from './theme';

export interface LabelledTextInputProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInputHandle>;
  width?: number;
  topLabel?: string;
  bottomLabel?: string;
  /** Where the parts stand across the field's width. */
  alignment?: FlexAlignType;
  textInputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  onPressInput?: () => void;
  rightIcon?: MfImageName;
  /** What a screen reader calls the icon. */
  rightIconName?: string;
  onPressRightIcon?: () => void;
  errorText?: string;
}

/** An underlined field with its labels. */
export const LabelledTextInput = memo(function LabelledTextInput({
  width: ownWidth,
  topLabel,
  bottomLabel,
  alignment,
  textInputStyle,
  containerStyle,
  boxStyle,
  onPressInput,
  rightIcon,
  rightIconName,
  onPressRightIcon,
  errorText,
  ...input
}: LabelledTextInputProps) {
  const page = usePageWidth();
  const width = ownWidth ?? page / 2.37;
  const place = useFaultPlace(Boolean(errorText));
  return (
    <Box ref={place} alignItems={alignment ?? 'center'} style={containerStyle}>
      {Boolean(topLabel) && <Text variant="smallText">{topLabel}</Text>}
      <Pressable accessible={false} onPress={onPressInput} style={{ maxWidth: '100%' }}>
        <Box
          flexDirection="row"
          alignItems="center"
          borderBottomWidth={errorText ? 0.8 : 0.5}
          borderColor={errorText ? 'error' : 'text'}
          paddingLeft={alignment ? 'xs' : 'null'}
          style={[{ width, maxWidth: '100%' }, boxStyle]}
        >
          <View style={[room, onPressInput && untouched]}>
            <TextInput
              aria-label={topLabel}
              autoCapitalize="none"
              placeholderTextColor={palette.dimGray}
              style={[inputText, textInputStyle]}
              {...input}
            />
          </View>
          {rightIcon && (
            <IconButton
              name={rightIconName ?? ''}
              onPress={onPressRightIcon}
              style={{ marginVertical: -8 }}
            >
              <Picture name={rightIcon} width={22} height={22} />
            </IconButton>
          )}
        </Box>
      </Pressable>
      {Boolean(bottomLabel) && <Text variant="smallText">{bottomLabel}</Text>}
      {errorText ? <Fault key={errorText} text={errorText} /> : null}
    </Box>
  );
});

/** The keyboard may leave room for the field only: what is wrong scrolls into sight. */
function Fault({ text }: { text: string }) {
  // Who types on doesn't hear of a half amount.
  useEffect(() => {
    const pause = setTimeout(() => sayAloud(text), 1000);
    return () => clearTimeout(pause);
  }, [text]);
  return (
    <Box ref={useOpenedPlace()}>
      <Text variant="smallText" color="error">
        {text}
      </Text>
    </Box>
  );
}

const room = { flex: 1, minWidth: 0 } as const;
/** A field keeps each press to itself, also one that can't be edited. */
const untouched = { pointerEvents: 'none' } as const;

const inputText = {
  minHeight: 44,
  paddingVertical: 4,
  fontSize: 18,
  fontFamily: Fonts.regular,
  textAlign: 'center',
  color: palette.darkCharcoal,
} as const;
