import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { colors, useKitColors } from '../../shell/kit/look';
import { RailData } from '../core/session';
import { getFormattedTime, useCountdown } from './countdown';

/** How long the customer still has to finish the booking. The end stops nothing. */
export function DeadlineBanner() {
  const remaining = useCountdown(RailData.timeoutTime ?? 0);
  const { primary } = useKitColors();
  return (
    <View style={styles.banner}>
      <Icon name="clock" size={18} color={primary} />
      <Text style={styles.words}>
        <Text style={styles.time}>{getFormattedTime(remaining)}</Text>
        {' Min Left to complete your booking'}
      </Text>
    </View>
  );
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
  words: { flexShrink: 1, fontSize: 13, color: colors.ink },
  time: { fontSize: 15, fontWeight: '800', fontVariant: ['tabular-nums'] },
});
