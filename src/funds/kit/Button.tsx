import { memo } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Box, Text, useMfTheme } from './base';

interface ButtonProps {
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  type?: 'light';
  /** The look of the branded SIP. */
  marivelSip?: boolean;
  btnStyle?: StyleProp<ViewStyle>;
  txtStyle?: StyleProp<TextStyle>;
  /** Shows a second button at the left. */
  multiple?: boolean;
  leftLabel?: string;
  leftOnPress?: () => void;
  leftDisabled?: boolean;
  leftLoading?: boolean;
  leftBtnStyle?: StyleProp<ViewStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
}

/** The bar with one button or two. At the foot of a page it is the `footer` of its `ScreenContainer`. */
export const Button = memo(function Button(props: ButtonProps) {
  const { colors, borderRadii } = useMfTheme();
  const { marivelSip, disabled } = props;
  const isLight = props.type === 'light';
  const outlined = { borderWidth: 1, borderColor: colors.primary, backgroundColor: colors.white };
  // The grey of a page under a dialog would hide a disabled button; this one is seen on it.
  const greyed = { borderWidth: 1, borderColor: colors.border, backgroundColor: colors.grayBg };
  const look = isLight ? outlined : { backgroundColor: colors.primary };

  return (
    <Box flexDirection="row" width="100%" justifyContent="center">
      {props.multiple && (
        <BarButton
          label={props.leftLabel}
          onPress={props.leftOnPress}
          disabled={props.leftDisabled}
          loading={props.leftLoading}
          color={props.leftDisabled ? colors.text : colors.primary}
          style={[props.leftDisabled ? greyed : outlined, props.leftBtnStyle]}
          textStyle={props.leftTextStyle}
        />
      )}
      <BarButton
        label={props.label}
        onPress={props.onPress}
        disabled={disabled}
        loading={props.loading}
        variant={marivelSip ? 'text14Bold' : 'btnText'}
        color={disabled ? colors.text : isLight ? colors.primary : colors.white}
        style={[
          disabled ? greyed : look,
          marivelSip && { height: 50, borderRadius: borderRadii.l },
          props.btnStyle,
        ]}
        textStyle={props.txtStyle}
      />
    </Box>
  );
});

function BarButton({ style, ...props }: PressableLabelProps) {
  return <PressableLabel {...props} style={[barButton, style]} />;
}

const barButton = {
  flex: 1,
  height: 46,
  paddingHorizontal: 10,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

interface PressableLabelProps {
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  selected?: boolean;
  variant?: 'btnText' | 'text14Bold';
  color: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A label that can be pressed, or a spinner that can't while the press before is at work. */
function PressableLabel({
  label,
  onPress,
  disabled = false,
  loading = false,
  selected,
  variant = 'btnText',
  color,
  style,
  textStyle,
}: PressableLabelProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={loading}
      aria-selected={selected}
      disabled={disabled || loading}
      onPress={onPress}
      style={style}
    >
      {loading ? (
        <ActivityIndicator color={color} />
      ) : (
        <Text variant={variant} style={[{ color }, textStyle]}>
          {label}
        </Text>
      )}
    </Pressable>
  );
}

interface CardButtonProps {
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  /** Of an answer among others: whether it is taken. The others are grey. */
  selected?: boolean;
  btnStyle?: StyleProp<ViewStyle>;
  txtStyle?: StyleProp<TextStyle>;
}

/** A small outlined button inside a card. */
export const CardButton = memo(function CardButton({
  btnStyle,
  txtStyle,
  ...button
}: CardButtonProps) {
  const { colors, borderRadii } = useMfTheme();
  const isGrey = button.selected === false;
  const outline = { borderColor: isGrey ? colors.border : colors.primary };
  return (
    <PressableLabel
      {...button}
      color={button.loading || !isGrey ? colors.primary : colors.text}
      style={[cardButton, { borderRadius: borderRadii.s }, outline, btnStyle]}
      textStyle={txtStyle}
    />
  );
});

const cardButton = {
  height: 44,
  minWidth: 140,
  maxWidth: 152,
  paddingHorizontal: 10,
  borderWidth: 1,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
