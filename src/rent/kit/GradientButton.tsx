import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Gradient } from '../../common/Gradient';

/** The main button of the classic screens. */
export function GradientButton({
  title,
  onPress,
  style,
}: {
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={4}
      android_ripple={{ color: 'rgba(255, 255, 255, 0.25)' }}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
      onPress={onPress}
    >
      <Gradient from="#017dbc" to="#003d71" />
      <Text style={styles.title}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    minWidth: 150,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 6,
  },
  pressed: { opacity: 0.85 },
  title: { fontSize: 15, fontWeight: '700', color: '#fff' },
});
