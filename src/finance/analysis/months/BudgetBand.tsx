/*
 * Draws an orange card with a faint picture in its corner, a sentence and whatever button the
 * caller puts inside. It reads no store, so whether to show it is up to the page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../../common/Gradient';
import { Icon, palette, Text, typography } from '../../kit';

interface BudgetBandProps {
  text?: string;
  /** The button that leads to the budget. */
  children: ReactNode;
}

/** Invites the customer to plan the month. */
export function BudgetBand(props: BudgetBandProps) {
  // The default steps in for undefined as well as for a missing text, so a caller can pass the
  // outcome of a condition.
  const { text = 'Stay ahead of your expenses, plan your budget and invest better!', children } =
    props;
  return (
    <View style={styles.band}>
      <Gradient from="#d2500f" to="#a93a08" end={[1, 1]} />
      <View style={styles.picture}>
        <Icon icon="investment" style={styles.growth} />
      </View>
      <Text text={text} style={styles.text} />
      {children}
    </View>
  );
}

/**
 * The picture sticks out 14 to the right and 18 below; the band's hidden overflow cuts it off.
 */
const styles = StyleSheet.create({
  band: {
    alignItems: 'flex-start',
    gap: 12,
    padding: 16,
    overflow: 'hidden',
    borderRadius: 14,
  },
  picture: { position: 'absolute', right: -14, bottom: -18, opacity: 0.18 },
  growth: { width: 120, height: 120, tintColor: palette.white },
  text: { fontFamily: typography.MulishBold, fontSize: 15, lineHeight: 21, color: palette.white },
});
