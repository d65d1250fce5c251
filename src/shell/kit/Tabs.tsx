import { type ReactNode, useDeferredValue, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IsShownContext } from '../../common/navigation';
import { Text } from '../../common/Text';
import { colors, useKitColors } from './look';

/**
 * Pages side by side. The chosen one is drawn first, the others right after it; then all of them live on,
 * so each keeps what the customer did there.
 */
export function Tabs({ pages }: { pages: { title: string; content: ReactNode }[] }) {
  const [selected, setSelected] = useState(0);
  const withOthers = useDeferredValue(true, false);
  const { secondary } = useKitColors();
  return (
    <View style={styles.tabs}>
      <View accessibilityRole="tablist" style={styles.headings}>
        {pages.map(({ title }, index) => (
          <Pressable
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === selected }}
            aria-selected={index === selected}
            style={[styles.heading, index === selected && { borderBottomColor: secondary }]}
            onPress={() => setSelected(index)}
          >
            <Text style={[styles.title, index === selected && { color: secondary }]}>{title}</Text>
          </Pressable>
        ))}
      </View>
      {pages.map(({ title, content }, index) => (
        <View key={title} style={[styles.page, index !== selected && styles.away]}>
          <IsShownContext value={index === selected}>
            {(withOthers || index === selected) && content}
          </IsShownContext>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  headings: { flexDirection: 'row', backgroundColor: colors.card },
  heading: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 14,
    paddingHorizontal: 4,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  title: { fontSize: 14, fontWeight: '700', textAlign: 'center', color: colors.muted },
  page: { flex: 1 },
  away: { display: 'none' },
});
