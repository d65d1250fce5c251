import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';
import { AppStyles } from '../appStyles';

/** The two colours in which the kit draws: headers in the first, what can be pressed in the second. */
export interface KitColors {
  primary: string;
  secondary: string;
}

/** The colours of the customer's segment. Ask while drawing: each start sets them anew. */
export function segmentColors(): KitColors {
  const { primaryColor, secondaryColor } = AppStyles.fStyles;
  return { primary: primaryColor, secondary: secondaryColor };
}

/** For a feature that draws in colours of its own, around its screens. */
export const KitColorsContext = createContext<KitColors | undefined>(undefined);

/** The colours of the feature that draws: its own, or else those of the customer's segment. */
export function useKitColors(): KitColors {
  return use(KitColorsContext) ?? segmentColors();
}

export const colors = {
  ink: '#1f2733',
  muted: '#5c6675',
  faint: '#6d7684',
  line: '#e3e7ed',
  shade: '#f3f5f8',
  card: '#ffffff',
  good: '#18794e',
  goodShade: '#e9f6ef',
  bad: '#c62828',
  warnShade: '#fff6e5',
};

export const text = StyleSheet.create({
  title: { fontSize: 18, fontWeight: '700', color: colors.ink },
  heading: { fontSize: 16, fontWeight: '700', color: colors.ink },
  strong: { fontSize: 15, fontWeight: '600', color: colors.ink },
  body: { fontSize: 14, lineHeight: 20, color: colors.ink },
  muted: { fontSize: 14, lineHeight: 20, color: colors.muted },
  label: { fontSize: 12, color: colors.muted },
  link: { fontSize: 14, fontWeight: '600' },
});
