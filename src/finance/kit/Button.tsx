import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { Text } from './Text';
import { color, palette, spacing, typography } from './theme';

const pill: ViewStyle = {
  flexDirection: 'row',
  padding: spacing[2],
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 30,
  borderWidth: 1,
  borderColor: palette.borderOrange,
  minHeight: 36,
};

export const viewPresets = {
  primary: { ...pill, backgroundColor: palette.orange2 },
  secondary: { ...pill, backgroundColor: palette.white },
  accent: { ...pill, minHeight: 44, backgroundColor: palette.orange },
  link: { alignItems: 'flex-start' },
} satisfies Record<string, ViewStyle>;

/** Around the buttons a finger still reaches them; a link has the least room of its own. */
const slop = { pill: 4, link: 14 };

const label: TextStyle = {
  // Large letters take a second line.
  flexShrink: 1,
  textAlign: 'center',
  paddingHorizontal: spacing[3],
  fontFamily: typography.MulishExtraBold,
  fontSize: 10,
  letterSpacing: 0.5,
  textTransform: 'uppercase',
};

export const textPresets: Partial<Record<keyof typeof viewPresets, TextStyle>> = {
  primary: { ...label, color: palette.orange },
  accent: { ...label, color: palette.white },
  link: { paddingHorizontal: 0, fontFamily: typography.MulishRegular, color: color.text },
};

export interface ButtonProps extends TouchableOpacityProps {
  preset?: keyof typeof viewPresets;
  tx?: string;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** Shows its children, such as an icon, before its text. */
export function Button({
  preset = 'primary',
  tx,
  text,
  style,
  textStyle,
  children,
  ...props
}: ButtonProps) {
  const hasText = Boolean(tx || text);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={preset === 'link' ? slop.link : slop.pill}
      {...props}
      style={[viewPresets[preset] ?? viewPresets.primary, style]}
    >
      {children}
      {hasText && (
        <Text tx={tx} text={text} style={[textPresets[preset] ?? textPresets.primary, textStyle]} />
      )}
    </TouchableOpacity>
  );
}
