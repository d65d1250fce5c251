import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Gradient } from '../../common/Gradient';
import { Text } from '../../common/Text';
import { colors } from '../../shell/kit/look';
import { rentColors } from '../core/theme';

/** The main button of the classic screens. Beside it stands a plain `Button` of the shared kit. */
export function GradientButton({
  title,
  onPress,
  disabled,
  style,
}: {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      disabled={disabled}
      android_ripple={{ color: 'rgba(255, 255, 255, 0.25)' }}
      style={({ pressed }) => [
        styles.button,
        disabled && styles.disabled,
        pressed && styles.pressed,
        style,
      ]}
      onPress={onPress}
    >
      {!disabled && <Gradient from="#2F6399" to={rentColors.action} />}
      <Text style={[styles.title, disabled && styles.faint]}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 6,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: rentColors.action,
  },
  disabled: { backgroundColor: colors.line },
  pressed: { opacity: 0.85 },
  title: { fontSize: 16, fontWeight: '700', textAlign: 'center', color: colors.card },
  faint: { color: colors.faint },
});
