import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '../../../common/Icon';
import { OpenedView } from '../../../common/ScrollArea';
import { Text } from '../../../common/Text';
import { Card } from '../../../shell/kit/Card';
import { colors, text, useKitColors } from '../../../shell/kit/look';
import { TickBox } from '../../../shell/kit/Tick';

/** One of the ways to pay or to collect. A tap opens it and closes the others. */
export function WayCard({
  title,
  isOpen,
  onOpen,
  children,
}: {
  title: string;
  isOpen: boolean;
  onOpen: () => void;
  children: ReactNode;
}) {
  const { secondary } = useKitColors();
  return (
    <Card style={[styles.card, isOpen && { borderColor: secondary }]}>
      <Pressable
        accessibilityRole="radio"
        accessibilityLabel={title}
        accessibilityState={{ checked: isOpen }}
        aria-checked={isOpen}
        style={styles.head}
        onPress={onOpen}
      >
        <TickBox round ticked={isOpen} />
        <Text style={[text.heading, styles.title]}>{title}</Text>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={20} color={secondary} />
      </Pressable>
      {isOpen && <OpenedView style={styles.content}>{children}</OpenedView>}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, padding: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, padding: 16 },
  title: { flex: 1 },
  content: { gap: 12, padding: 16, borderTopWidth: 1, borderTopColor: colors.line },
});
