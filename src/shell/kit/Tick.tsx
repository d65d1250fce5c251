import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { colors, text, useKitColors } from './look';

interface TickProps {
  label: string;
  ticked: boolean;
  onPress: () => void;
  /** One of several of which exactly one is chosen. */
  oneOf?: boolean;
  /** Stands under the label. */
  children?: ReactNode;
}

/** A line with a box to tick; the whole line takes the tap. */
export function Tick({ label, ticked, onPress, oneOf, children }: TickProps) {
  return (
    <Pressable
      accessibilityRole={oneOf ? 'radio' : 'checkbox'}
      accessibilityLabel={label.trim()}
      accessibilityState={{ checked: ticked }}
      aria-checked={ticked}
      hitSlop={7}
      style={styles.row}
      onPress={onPress}
    >
      <TickBox ticked={ticked} round={oneOf} />
      <View style={styles.label}>
        <Text style={ticked || !oneOf ? text.body : text.muted}>{label.trim()}</Text>
        {children}
      </View>
    </Pressable>
  );
}

/** The box alone, for a row that says and takes the rest. */
export function TickBox({ ticked, round }: { ticked: boolean; round?: boolean }) {
  const { secondary, onSecondary } = useKitColors();
  const filled = { backgroundColor: secondary, borderColor: secondary };
  return (
    <View style={[styles.box, round && styles.round, ticked && filled]}>
      {ticked && <Icon name="check" size={16} color={onSecondary} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, alignItems: 'flex-start', paddingVertical: 4 },
  box: {
    width: 22,
    height: 22,
    borderWidth: 1.5,
    borderRadius: 5,
    borderColor: colors.faint,
    alignItems: 'center',
    justifyContent: 'center',
  },
  round: { borderRadius: 11 },
  label: { flex: 1, gap: 2 },
});
