import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Icon } from '../../common/Icon';
import { rentColors } from '../core/theme';

interface ActionButtonProps {
  title: string;
  onPress: () => void;
  /** A plain button stands beside or below the main one. */
  plain?: boolean;
  chevron?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The round blue button of the newer screens and their dialogs. */
export function ActionButton({ title, onPress, plain, chevron, style }: ActionButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [
        styles.button,
        plain && styles.plain,
        pressed && styles.pressed,
        style,
      ]}
      onPress={onPress}
    >
      <Text style={[styles.title, plain && styles.plainTitle]}>{title}</Text>
      {chevron ? <Icon name="chevronRight" size={22} color="#fff" /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 48,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: rentColors.action,
  },
  plain: { backgroundColor: '#fff' },
  pressed: { opacity: 0.8 },
  title: { fontSize: 18, fontWeight: '500', color: '#fff' },
  plainTitle: { color: '#000' },
});
