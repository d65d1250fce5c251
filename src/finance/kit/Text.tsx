import { Text as PlainText, type TextProps as PlainTextProps, type TextStyle } from 'react-native';
import { type TextOptions, translate } from '../core/texts';
import { color, palette, typography } from './theme';

const presets = {
  default: { fontFamily: typography.MulishRegular, fontSize: 15, color: color.text },
  header: {
    fontFamily: typography.MulishBold,
    fontSize: 16,
    lineHeight: 19,
    color: palette.black,
    paddingBottom: 5,
    textTransform: 'capitalize',
  },
  fieldLabel: {
    fontFamily: typography.MulishSemiBold,
    fontSize: 13,
    lineHeight: 18,
    color: color.dim,
  },
  secondary: { fontFamily: typography.MulishRegular, fontSize: 10, color: color.dim },
} satisfies Record<string, TextStyle>;

export interface TextProps extends PlainTextProps {
  preset?: keyof typeof presets;
  /** The key of the text; without one `text` shows, else the children. */
  tx?: string;
  txOptions?: TextOptions;
  text?: string;
}

export function Text({ preset, tx, txOptions, text, style, children, ...props }: TextProps) {
  const shown = (tx && translate(tx, txOptions)) || text || children;
  return (
    <PlainText {...props} style={[presets[preset ?? 'default'] ?? presets.default, style]}>
      {shown}
    </PlainText>
  );
}
