import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from './Button';
import { useKitColors } from './look';

interface SheetHeaderProps {
  title: string;
  onClose: () => void;
  action?: ReactNode;
}

/** The title bar of every sheet and dialog. */
export function SheetHeader({ title, onClose, action }: SheetHeaderProps) {
  const { primary } = useKitColors();
  return (
    <View style={[styles.bar, { backgroundColor: primary }]}>
      <IconButton icon="close" name="Close" color="#fff" onPress={onClose} />
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.action}>{action}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4, paddingVertical: 4 },
  title: { flex: 1, textAlign: 'center', fontSize: 16, fontWeight: '700', color: '#fff' },
  action: { minWidth: 44, paddingRight: 8, alignItems: 'flex-end' },
});
