/*
 * Lays out a page's title bar: a button or an equal gap at either side, and the title between
 * them. The title's colour is worked out once and handed to both buttons, so icons and text match.
 */
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { translate } from '../core/texts';
import { Button } from './Button';
import { Icon } from './Icon';
import type { IconName } from './icons';
import { Text } from './Text';
import { spacing, typography } from './theme';

interface HeaderProps {
  headerText?: string;
  headerTx?: string;
  leftIcon?: IconName;
  rightIcon?: IconName;
  onLeftPress?: () => void;
  onRightPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The icons take the colour of the title. */
  titleStyle?: StyleProp<TextStyle>;
}

export function Header(props: HeaderProps) {
  const { headerText, headerTx, leftIcon, rightIcon, onLeftPress, onRightPress } = props;
  // Literal text wins over the key in `headerTx`, which is translated only when `headerText` is
  // missing or empty. With neither, the title is an empty string.
  const title = headerText || (headerTx && translate(headerTx)) || '';
  // The style may be a nested array, so it is flattened before the colour is read. Without a
  // colour this is undefined, and each icon keeps its own.
  const ink = StyleSheet.flatten(props.titleStyle)?.color;
  return (
    <View style={[styles.row, props.style]}>
      <HeaderButton icon={leftIcon} ink={ink} onPress={onLeftPress} />
      <View style={styles.middle}>
        <Text accessibilityRole="header" text={title} style={[styles.title, props.titleStyle]} />
      </View>
      <HeaderButton icon={rightIcon} ink={ink} onPress={onRightPress} />
    </View>
  );
}

interface HeaderButtonProps {
  icon?: IconName;
  ink?: ColorValue;
  onPress?: () => void;
}

/** Its room is the same without an icon, so that the title keeps the middle. */
function HeaderButton({ icon, ink, onPress }: HeaderButtonProps) {
  // The gap is 32 wide, as is the button in the layout: 44 less a margin of 6 on both sides.
  // Change one and the other must follow, or the title shifts.
  if (!icon) return <View style={styles.space} />;
  return (
    <Button preset="link" accessibilityLabel={icon} style={styles.icon} onPress={onPress}>
      <Icon icon={icon} style={{ tintColor: ink }} />
    </Button>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing[4],
    paddingVertical: spacing[5],
  },
  middle: { flex: 1 },
  title: { fontFamily: typography.MulishRegular, textAlign: 'center' },
  space: { width: 32 },
  // Larger to the finger than to the eye.
  icon: {
    width: 44,
    height: 44,
    margin: -6,
    marginVertical: -10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
