import { memo, type ReactNode } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, Text, useMfTheme } from './base';

/** What a button at the edge of the screen is higher when the phone has a home indicator. */
const INDICATOR_ROOM = 17;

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
  /** Pins the bar to the bottom edge of its parent. */
  bottom?: boolean;
  /** With `bottom`: the main button keeps its height above a home indicator. */
  isAligned?: boolean;
}

/** The bar with one button or two. */
export const Button = memo(function Button(props: ButtonProps) {
  const { colors, borderRadii } = useMfTheme();
  const insets = useSafeAreaInsets();
  const { bottom, marivelSip, disabled, isAligned } = props;
  const isLight = props.type === 'light';
  const hasIndicator = Boolean(bottom) && insets.bottom > 0;
  const raised = hasIndicator && raisedButton;
  const outlined = { borderWidth: 1, borderColor: colors.primary, backgroundColor: colors.white };
  const filled = { backgroundColor: disabled ? colors.disabledBtn : colors.primary };

  return (
    <Box flexDirection="row" width="100%" justifyContent="center" style={bottom && pinned}>
      {props.multiple && (
        <BarButton
          label={props.leftLabel}
          onPress={props.leftOnPress}
          disabled={props.leftDisabled}
          loading={props.leftLoading}
          color={colors.primary}
          style={[outlined, raised, props.leftBtnStyle]}
          textStyle={props.leftTextStyle}
        />
      )}
      <BarButton
        label={props.label}
        onPress={props.onPress}
        disabled={disabled}
        loading={props.loading}
        variant={marivelSip ? 'text14Bold' : 'btnText'}
        color={isLight ? colors.primary : colors.white}
        style={[
          isLight ? outlined : filled,
          isLight && disabled && filled,
          !isAligned && raised,
          marivelSip && { height: 50, borderRadius: borderRadii.l },
          props.btnStyle,
        ]}
        textStyle={props.txtStyle}
      />
    </Box>
  );
});

const pinned = { position: 'absolute', bottom: 0, left: 0, right: 0 } as const;
const raisedButton = {
  height: 46 + INDICATOR_ROOM,
  justifyContent: 'flex-start',
  paddingTop: 16,
} as const;

function BarButton({
  style,
  ...props
}: Omit<PressableLabelProps, 'children'> & { style: StyleProp<ViewStyle> }) {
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
  variant?: 'btnText' | 'text14Bold';
  color: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A label that can be pressed, or a spinner that can't while the press before is at work. */
function PressableLabel({
  label,
  onPress,
  disabled = false,
  loading = false,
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
  /** "grey" for a choice that isn't taken. */
  type?: 'grey';
  btnStyle?: StyleProp<ViewStyle>;
  txtStyle?: StyleProp<TextStyle>;
}

/** A small outlined button inside a card. */
export const CardButton = memo(function CardButton({
  type,
  btnStyle,
  txtStyle,
  ...button
}: CardButtonProps) {
  const { colors, borderRadii } = useMfTheme();
  const isGrey = type === 'grey';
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
  height: 36,
  minWidth: 140,
  maxWidth: 152,
  paddingHorizontal: 10,
  borderWidth: 1,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
