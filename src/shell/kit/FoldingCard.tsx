import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Card } from './Card';
import { text, useKitColors } from './look';

/** A section that most customers leave closed. Its children keep their values while it is. */
export function FoldingCard({ title, children }: { title: string; children: ReactNode }) {
  const [open, setOpen] = useState(false);
  const { secondary } = useKitColors();
  return (
    <Card>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-expanded={open}
        hitSlop={14}
        style={styles.head}
        onPress={() => setOpen(!open)}
      >
        <Text style={[text.strong, styles.title]}>{title}</Text>
        <Text style={[text.link, { color: secondary }]}>{open ? 'Hide' : 'Show'}</Text>
      </Pressable>
      <View style={[styles.content, !open && styles.folded]}>{children}</View>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  content: { gap: 12 },
  folded: { display: 'none' },
});
