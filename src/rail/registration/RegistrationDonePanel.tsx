import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { colors } from '../../shell/kit/look';
import { gaTrackView } from '../core/analytics';

/** What the operator says to its new customer. */
export function RegistrationDonePanel({ respMessage }: { respMessage: string }) {
  useEffect(() => gaTrackView('REGISTRATION_SUCCESSS'), []);
  return (
    <View style={styles.panel}>
      <Text style={styles.message}>{respMessage}</Text>
      <View style={styles.tick}>
        <Icon name="check" size={36} color="#fff" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 16, padding: 8 },
  message: {
    fontSize: 16,
    lineHeight: 23,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.good,
  },
  tick: { padding: 12, borderRadius: 30, backgroundColor: colors.good },
});
