import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { RailData } from '../core/session';
import { colors, segmentColors } from '../kit/look';

/** How long the customer still has to finish the booking. The end stops nothing. */
export function DeadlineBanner() {
  const remaining = useCountdown(RailData.timeoutTime ?? 0);
  const { primary } = segmentColors();
  return (
    <View style={styles.banner}>
      <Icon name="clock" size={18} color={primary} />
      <Text style={styles.words}>
        <Text style={[styles.time, { color: primary }]}>{getFormattedTime(remaining)}</Text>
        {' Min Left to complete your booking'}
      </Text>
    </View>
  );
}

/** The milliseconds until the deadline, counted down in whole seconds. */
function useCountdown(deadline: number): number {
  const [now, setNow] = useState(Date.now);
  const remaining = Math.max(deadline - now, 0);

  useEffect(() => {
    if (remaining === 0) return;
    const timer = setTimeout(() => setNow(Date.now()), remaining % 1000 || 1000);
    return () => clearTimeout(timer);
  }, [remaining]);

  return remaining;
}

/** "09:58", to the nearest second */
export function getFormattedTime(milliseconds: number): string {
  const seconds = Math.round(milliseconds / 1000);
  return [Math.floor(seconds / 60), seconds % 60]
    .map(part => String(part).padStart(2, '0'))
    .join(':');
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 10,
    backgroundColor: colors.warnShade,
  },
  words: { fontSize: 13, color: colors.ink },
  time: { fontSize: 15, fontWeight: '800', fontVariant: ['tabular-nums'] },
});
