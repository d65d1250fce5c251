import { DefaultTheme } from '@react-navigation/native';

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
  line: '#C9CFD6',
} as const;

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
