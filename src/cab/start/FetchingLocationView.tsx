import { use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Text } from '../../common/Text';
import { HeaderBar } from '../../shell/kit/HeaderBar';
import { colors, KitColorsContext, text } from '../../shell/kit/look';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';
import { backToHarlune } from '../../shell/sessionTimers';
import { OlaUtil } from '../core/session';
import { cabColors } from '../kit/look';

const tick = 700;
const ticksOfStart = () => Math.floor((Date.now() - OlaUtil.startedAt) / tick);

/**
 * Stands in for the home until that knows where the phone is. Several screens show it one after another, and
 * it goes on where the one before was.
 */
export function FetchingLocationView() {
  const [ticks, setTicks] = useState(ticksOfStart);
  // The very first one shows before there are any screens.
  const insets = use(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets;

  useEffect(() => {
    const timer = setInterval(() => setTicks(ticksOfStart()), tick);
    return () => clearInterval(timer);
  }, []);

  return (
    <KitColorsContext value={cabColors}>
      <HeaderBar title="" way="back" onLeave={backToHarlune} above={insets?.top ?? 0} />
      <View style={styles.page}>
        <ThreeBounceSpinner />
        <Text style={[text.body, styles.words]}>
          {ticks < 10
            ? 'Fetching your location'
            : 'Please wait, we are still fetching your location. It will be done real quick'}
          {'.'.repeat(ticks % 4)}
        </Text>
      </View>
    </KitColorsContext>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 32,
    backgroundColor: colors.card,
  },
  words: { textAlign: 'center' },
});
