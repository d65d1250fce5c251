import { createContext, use } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { AppStyles } from '../appStyles';

/** The two colours in which the kit draws: headers in the first, what can be pressed in the second. */
export interface KitColors {
  primary: string;
  secondary: string;
  /** How the feature writes the labels of its fields, when not small and grey. */
  label?: TextStyle;
  /** How it writes messages, when not in the second colour. */
  message?: string;
}

/** For a feature that draws in colours of its own, around its screens. */
export const KitColorsContext = createContext<KitColors | undefined>(undefined);

/** The colours of the feature that draws, or else of the customer's segment, and what is written on each. */
export function useKitColors() {
  const { primaryColor, secondaryColor } = AppStyles.fStyles;
  const segment: KitColors = { primary: primaryColor, secondary: secondaryColor };
  const own = use(KitColorsContext) ?? segment;
  return { ...own, onPrimary: inkOn(own.primary), onSecondary: inkOn(own.secondary) };
}

export const colors = {
  ink: '#1f2733',
  muted: '#5c6675',
  faint: '#6d7684',
  line: '#e3e7ed',
  /** Around what can be filled in. */
  edge: '#c5ccd6',
  shade: '#f3f5f8',
  card: '#ffffff',
  good: '#18794e',
  goodShade: '#e9f6ef',
  bad: '#c62828',
  warnShade: '#fff6e5',
};

/** White, or ink on the orange and gold of some segments, where white is hard to read. */
export function inkOn(color: string): string {
  return 1.05 / (luminance(color) + 0.05) < 4.5 ? colors.ink : colors.card;
}

/** How bright "#rrggbb" looks, from 0 to 1. */
function luminance(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(at => {
    const part = Number.parseInt(color.slice(at, at + 2), 16) / 255;
    return part <= 0.04 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

export const text = StyleSheet.create({
  title: { fontSize: 18, fontWeight: '700', color: colors.ink },
  heading: { fontSize: 16, fontWeight: '700', color: colors.ink },
  strong: { fontSize: 15, fontWeight: '600', color: colors.ink },
  body: { fontSize: 14, lineHeight: 20, color: colors.ink },
  muted: { fontSize: 14, lineHeight: 20, color: colors.muted },
  label: { fontSize: 12, color: colors.muted },
  link: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  /** On a ground of its own: explains what is asked for. */
  note: {
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.shade,
    fontSize: 13,
    lineHeight: 19,
    color: colors.muted,
  },
});

/** A page: its ground, what scrolls on it, and the buttons at its foot. */
export const pageLook = StyleSheet.create({
  page: { backgroundColor: colors.shade },
  content: { padding: 12, gap: 12, paddingBottom: 24 },
  footer: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.card,
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
});
