import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../common/Icon';
import { Text } from '../../common/Text';
import { colors, text, useKitColors } from '../../shell/kit/look';

interface RideActionProps {
  icon: IconName;
  title: string;
  onPress: () => void;
  /** For a call for help. */
  urgent?: boolean;
  busy?: boolean;
  disabled?: boolean;
}

/** One of a few round buttons side by side, its name below. */
export function RideAction({ icon, title, onPress, urgent, busy, disabled }: RideActionProps) {
  const { secondary } = useKitColors();
  const ink = urgent ? colors.card : secondary;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityState={{ busy, disabled }}
      disabled={disabled}
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
      onPress={onPress}
    >
      <View style={[styles.disc, urgent && styles.urgent]}>
        {busy ? <ActivityIndicator size="small" color={ink} /> : <Icon name={icon} color={ink} />}
      </View>
      <Text style={[text.label, styles.title, urgent && styles.urgentTitle]}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  action: { flex: 1, alignItems: 'center', gap: 6 },
  pressed: { opacity: 0.7 },
  disc: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade,
  },
  urgent: { backgroundColor: colors.bad },
  title: { fontWeight: '600', textAlign: 'center' },
  urgentTitle: { color: colors.bad },
});
