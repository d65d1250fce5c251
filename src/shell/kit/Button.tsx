import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Icon, type IconName } from '../../common/Icon';
import { Text } from '../../common/Text';
import { colors, text, useKitColors } from './look';

interface ButtonProps {
  title: string;
  onPress: () => void;
  /** Full in one of the segment's colours, or only framed. */
  look?: 'primary' | 'secondary' | 'plain';
  small?: boolean;
  /** Follows the title. */
  icon?: IconName;
  disabled?: boolean;
  /** Something is under way: shows that instead of the title. */
  busy?: boolean;
  /** Says more than the title to who can't see what stands around the button. */
  name?: string;
  style?: StyleProp<ViewStyle>;
}

export function Button({ title, look = 'secondary', name, busy, disabled, ...props }: ButtonProps) {
  const { primary, secondary, onPrimary, onSecondary } = useKitColors();
  const [fill, ink] = {
    primary: [primary, onPrimary],
    secondary: [secondary, onSecondary],
    plain: [colors.card, secondary],
  }[look];
  const written = disabled ? colors.faint : ink;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name ?? title.trim()}
      accessibilityState={{ disabled, busy }}
      disabled={disabled}
      hitSlop={props.small ? smallSlop : 0}
      onPress={props.onPress}
      style={({ pressed }) => [
        styles.button,
        props.small ? styles.small : styles.large,
        { backgroundColor: fill, borderColor: look === 'plain' ? secondary : fill },
        disabled && styles.disabled,
        pressed && styles.pressed,
        props.style,
      ]}
    >
      {busy ? (
        <ActivityIndicator size="small" color={ink} />
      ) : (
        <>
          <Text style={[styles.title, props.small && styles.smallTitle, { color: written }]}>
            {title.trim()}
          </Text>
          {props.icon && <Icon name={props.icon} size={20} color={written} />}
        </>
      )}
    </Pressable>
  );
}

interface IconButtonProps {
  icon: IconName;
  /** What a screen reader says. */
  name: string;
  /** In place of the colour of what can be pressed. */
  color?: string;
  size?: number;
  onPress?: () => void;
}

export function IconButton({ icon, name, color, size, onPress }: IconButtonProps) {
  const { secondary } = useKitColors();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      style={styles.icon}
      onPress={onPress}
    >
      <Icon name={icon} size={size} color={color ?? secondary} />
    </Pressable>
  );
}

interface LinkProps {
  title: string;
  onPress: () => void;
  /** Stands before the words. */
  icon?: IconName;
  name?: string;
}

export function LinkButton({ title, onPress, icon, name }: LinkProps) {
  const { secondary } = useKitColors();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name ?? title.trim()}
      hitSlop={12}
      style={styles.link}
      onPress={onPress}
    >
      {icon && <Icon name={icon} size={20} color={secondary} />}
      <Text style={[text.link, styles.linkTitle, { color: secondary }]}>{title.trim()}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    gap: 6,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  large: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 48,
    // It fills its row: more would only break the titles of two that share a dialog.
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 10,
  },
  small: { minHeight: 36, paddingHorizontal: 12, paddingVertical: 6, borderRadius: 8 },
  pressed: { opacity: 0.8 },
  disabled: { backgroundColor: colors.line, borderColor: colors.line },
  title: { flexShrink: 1, fontSize: 16, fontWeight: '700', textAlign: 'center' },
  smallTitle: { fontSize: 13 },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1, minWidth: 20 },
  linkTitle: { flexShrink: 1 },
});

/** A thumb needs 44 points, more than a small button shows. */
const smallSlop = { top: 4, bottom: 4 };
