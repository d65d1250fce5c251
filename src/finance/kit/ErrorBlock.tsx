/*
 * Shows a centred error sentence where content would have stood. A `message` that names a kind of
 * problem is no text for a customer, so a general sentence takes its place; other messages appear
 * as they are.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isProblemKind } from '../core/gateway/exchange';
import { generalMessage } from '../core/stores/secureLoads';
import { Text } from './Text';
import { palette, typography } from './theme';

/** Says, in place of the content, why there is none. */
export function ErrorBlock({ message, style }: { message: string; style?: StyleProp<ViewStyle> }) {
  const sentence = isProblemKind(message) ? generalMessage : message;
  return (
    <View style={[styles.block, style]}>
      <Text accessibilityRole="alert" text={sentence} style={styles.message} />
    </View>
  );
}

/**
 * The vertical centring shows once `style` or the parent makes the block taller than its text.
 */
const styles = StyleSheet.create({
  block: { justifyContent: 'center' },
  message: {
    fontFamily: typography.MulishBold,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: palette.error,
  },
});
