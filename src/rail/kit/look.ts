import { StyleSheet } from 'react-native';
import { AppStyles } from '../../shell/appStyles';
import { isWaitListed } from '../core/availability';

/** The two colours of the customer's segment. Ask while drawing: each start sets them anew. */
export function segmentColors() {
  const { primaryColor, secondaryColor } = AppStyles.fStyles;
  return { primary: primaryColor, secondary: secondaryColor };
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

/** Behind an availability: a seat is there, or the traveller must wait for one. */
export function statusShade(availablityStatus: string): string {
  return isWaitListed(availablityStatus) ? colors.warnShade : colors.goodShade;
}

export const text = StyleSheet.create({
  title: { fontSize: 18, fontWeight: '700', color: colors.ink },
  heading: { fontSize: 16, fontWeight: '700', color: colors.ink },
  strong: { fontSize: 15, fontWeight: '600', color: colors.ink },
  body: { fontSize: 14, lineHeight: 20, color: colors.ink },
  muted: { fontSize: 14, lineHeight: 20, color: colors.muted },
  label: { fontSize: 12, color: colors.muted },
  link: { fontSize: 14, fontWeight: '600' },
});
