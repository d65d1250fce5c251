import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { colors, text } from './look';

interface DashedLineProps {
  /** Upright lines stand beside each other's content and take its height. */
  upright?: boolean;
  dashGap?: number;
  dashLength?: number;
  dashColor?: string;
}

/** As many dashes as its laid-out length takes. */
export function DashedLine({
  upright = false,
  dashGap = 3,
  dashLength = 4,
  dashColor = colors.edge,
}: DashedLineProps) {
  const [length, setLength] = useState(0);
  const dashes = Math.ceil(length / (dashGap + dashLength));
  const dash = upright
    ? { width: 1, height: dashLength, marginBottom: dashGap }
    : { height: 1, width: dashLength, marginRight: dashGap };
  return (
    <View
      style={upright ? styles.upright : styles.flat}
      onLayout={({ nativeEvent: { layout } }) => setLength(upright ? layout.height : layout.width)}
    >
      {Array.from({ length: dashes }, (_, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: dashes are all alike
        <View key={position} style={[dash, { backgroundColor: dashColor }]} />
      ))}
    </View>
  );
}

/** A thin line across, with a text in its middle when there is one. */
export function TextDivider({ text: words }: { text?: string }) {
  if (!words) return <View style={styles.line} />;
  return (
    <View style={styles.divider}>
      <View style={[styles.line, styles.share]} />
      <Text style={text.label}>{words}</Text>
      <View style={[styles.line, styles.share]} />
    </View>
  );
}

const styles = StyleSheet.create({
  upright: { width: 1, alignSelf: 'stretch', overflow: 'hidden' },
  flat: { height: 1, flexDirection: 'row', alignSelf: 'stretch', overflow: 'hidden' },
  line: { height: 1, alignSelf: 'stretch', backgroundColor: colors.line },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  share: { flex: 1, alignSelf: 'center' },
});
