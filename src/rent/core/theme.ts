import { DefaultTheme } from '@react-navigation/native';
import { colors, type KitColors } from '../../shell/kit/look';

/** The colours of the rent screens. */
export const rentColors = {
  primary: '#696969',
  accent: '#03dac4',
  background: '#f6f6f6',
  surface: '#fff',
  error: '#B00020',
  text: '#000',
  onBackground: '#000000',
  onSurface: '#000000',
  disabled: 'rgba(0, 0, 0, 0.26)',
  placeholder: 'rgba(0, 0, 0, 0.54)',
  backdrop: 'rgba(0, 0, 0, 0.5)',
  notification: 'blue',

  // What the newer screens draw with.
  brand: '#e77817',
  action: '#20446C',
  ink: '#434B53',
  hint: '#6b6b6b',
  /** Of rent that is still to be paid. */
  due: '#b4560c',
  line: colors.line,
  /** Around what can be filled in. */
  edge: colors.edge,
  /** On the orange of the headers, where white is hard to read. */
  onBrand: colors.ink,
} as const;

/** In these the pieces of the shared kit are drawn on rent screens. */
export const rentKitColors: KitColors = {
  primary: rentColors.brand,
  secondary: rentColors.action,
  label: { fontSize: 14, fontWeight: '700', color: rentColors.ink },
};

export const rentTheme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    primary: rentColors.primary,
    background: rentColors.background,
    card: rentColors.surface,
    text: rentColors.text,
    notification: rentColors.notification,
  },
};
