import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { palette, typography } from './theme';

/** Says, in place of the content, why there is none. */
export function ErrorBlock({ message, style }: { message: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.block, style]}>
      <Text accessibilityRole="alert" text={message} style={styles.message} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { justifyContent: 'center' },
  message: { fontFamily: typography.MulishBold, fontSize: 14, color: palette.red },
});
