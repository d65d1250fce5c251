import { StyleSheet, View } from 'react-native';
import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { LinkButton } from '../../shell/kit/Button';
import { Tick } from '../../shell/kit/Tick';
import { gaRentTrackEvent } from '../core/analytics';
import { launchRentTermsAndConditions } from '../core/terms';

/** The customer accepts the terms, which he can read here. */
export function TermsTick({
  hasAccepted,
  onPress,
  opened,
}: {
  hasAccepted: boolean;
  onPress: () => void;
  /** What the host hears when the terms are opened. */
  opened?: AnalyticsEvent;
}) {
  function showTermsAndConditions() {
    if (opened) gaRentTrackEvent(opened);
    launchRentTermsAndConditions();
  }

  return (
    <View style={styles.terms}>
      <Tick label="I have read, understood and accept the" ticked={hasAccepted} onPress={onPress} />
      <View style={styles.link}>
        <LinkButton title="Terms and Conditions." onPress={showTermsAndConditions} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ terms: { gap: 4 }, link: { marginLeft: 34 } });
