/*
 * Wraps form content in a bordered box whose edges and corners depend on its place in a stack of
 * rows.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { color, spacing } from './theme';

/**
 * The base of all presets: a change here reaches each of them, except where a preset overrides the
 * property after the spread.
 */
const row: ViewStyle = { borderWidth: 1, borderColor: color.line, padding: spacing[2] };

/** Rows that stand one under the other share their borders. */
export const PRESETS = {
  top: { ...row, borderTopLeftRadius: 8, borderTopRightRadius: 8, borderBottomWidth: 0 },
  middle: { ...row, borderBottomWidth: 0 },
  bottom: { ...row, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  soloRound: { ...row, borderRadius: 8 },
  soloStraight: row,
  clear: { ...row, borderColor: color.transparent },
} satisfies Record<string, ViewStyle>;

/**
 * A stack should end with `bottom`, since `top` and `middle` leave their lower line to the row
 * beneath.
 */
interface FormRowProps {
  preset: keyof typeof PRESETS;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function FormRow({ preset, style, children }: FormRowProps) {
  return <View style={[PRESETS[preset], style]}>{children}</View>;
}
