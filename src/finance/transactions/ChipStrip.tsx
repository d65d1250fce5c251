import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { useTapShield } from '../../common/TapShield';
import type { CategoryChip } from './categories';
import { Filter } from './Filter';

interface ChipStripProps {
  /** The active one first. */
  chips: readonly CategoryChip[];
  onChoose: (category: string) => void;
}

/** The categories of a month in a row; a press narrows the list to one. */
export function ChipStrip({ chips, onChoose }: ChipStripProps) {
  const strip = useRef<ScrollView>(null);
  const first = chips[0]?.filterName;
  useTapShield(first);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever another one is active
  useEffect(() => {
    strip.current?.scrollTo({ x: 0 });
  }, [first]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {chips.map(({ filterName, ...chip }) => (
        <Pressable
          key={filterName}
          accessibilityRole="tab"
          aria-selected={chip.isActive}
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={chip.isActive ? undefined : () => onChoose(filterName)}
        >
          <Filter {...chip} text={filterName} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 14 },
});
