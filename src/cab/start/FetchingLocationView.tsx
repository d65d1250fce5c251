import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageFrame } from '../../common/PageFrame';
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
  const { top } = useSafeAreaInsets();

  useEffect(() => {
    const timer = setInterval(() => setTicks(ticksOfStart()), tick);
    return () => clearInterval(timer);
  }, []);

  return (
    <KitColorsContext value={cabColors}>
      <PageFrame
        ownScroll
        header={<HeaderBar title="" way="back" onLeave={backToHarlune} above={top} />}
        style={styles.page}
        contentStyle={styles.content}
      >
        <ThreeBounceSpinner />
        <Text style={[text.body, styles.words]}>
          {ticks < 10
            ? 'Fetching your location'
            : 'Please wait, we are still fetching your location. It will be done real quick'}
          {'.'.repeat(ticks % 4)}
        </Text>
      </PageFrame>
    </KitColorsContext>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.card },
  content: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  words: { textAlign: 'center' },
});
