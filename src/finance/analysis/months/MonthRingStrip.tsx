/*
 * Draws a row of months that scrolls sideways and fades in as it mounts, each month a small disc
 * with its amounts as rings inside one another. The strip keeps no choice of its own: the parent
 * passes in the chosen month, a press hands the entry back through onChoose, and the next render
 * marks its cell. The cell works out the radius of each ring from the sizes at the foot, and the
 * ring's own component adds the round ends.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { isSameMonth, type Month, monthOption } from '../../core/months';
import { palette, Text, typography } from '../../kit';
import { Ring } from '../../kit/charts/Ring';
import { pointAt } from '../../kit/charts/turns';
import type { AmountRing } from '../budgetRings';
import type { MonthRingEntry } from './monthRings';

interface MonthRingStripProps {
  /** The oldest first. */
  entries: readonly MonthRingEntry[];
  /**
   * When it is missing, an empty object stands in, so isSameMonth still gets an object to compare.
   */
  chosen?: Month;
  onChoose: (month: Month) => void;
}

/** Each month as rings; a press chooses the month of all tabs. */
export function MonthRingStrip({ entries, chosen = {} as Month, onChoose }: MonthRingStripProps) {
  const strip = useRef<ScrollView>(null);
  // The initialiser runs once, so later renders keep the same value; a new one would start from 0
  // again and set off the effect below.
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 600, useNativeDriver: true }).start();
  }, [opacity]);

  return (
    <Animated.View style={{ opacity }}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityRole="radiogroup"
        accessibilityLabel="Month"
        contentContainerStyle={styles.strip}
        // The newest month is at the end.
        onContentSizeChange={() => strip.current?.scrollToEnd({ animated: false })}
      >
        {entries.map(entry => (
          <MonthCell
            key={`${entry.month} ${entry.year}`}
            entry={entry}
            isChosen={isSameMonth(entry, chosen)}
            onPress={() => onChoose(entry)}
          />
        ))}
      </ScrollView>
    </Animated.View>
  );
}

interface MonthCellProps {
  entry: MonthRingEntry;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Rings go from the outside in, each band + gap = 5 nearer the centre: 18.5, then 13.5, then 8.5.
 * A single ring leaves room for a disc of radius 18.5 - 2 - 2 = 14.5, whose colour tells whether
 * the month is overspent.
 */
function MonthCell({ entry, isChosen, onPress }: MonthCellProps) {
  const { label } = monthOption(entry.month, entry.year);
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={isChosen}
      style={[styles.cell, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <Svg width={size} height={size}>
        <Circle cx={centre} cy={centre} r={centre} fill={palette.white} />
        {entry.rings.map((ring, index) => (
          <SmallRing key={ring.track} ring={ring} radius={outermost - index * (band + gap)} />
        ))}
        {entry.rings.length === 1 && (
          <Circle
            cx={centre}
            cy={centre}
            r={outermost - band / 2 - 2}
            fill={entry.isOverspent ? 'rgb(255, 105, 105)' : 'rgb(253, 233, 218)'}
          />
        )}
      </Svg>
      <Text text={label.slice(0, 3)} style={styles.title} />
    </Pressable>
  );
}

interface SmallRingProps {
  ring: AmountRing;
  radius: number;
}

/** Its ends are round. */
function SmallRing({ ring, radius }: SmallRingProps) {
  const { turns, colors } = ring;
  const tip = pointAt(centre, radius, turns);
  // The circles are as wide as the band and come after the ring, so they lie over its ends: the
  // first colour at the top, the last at the tip. At 0 turns both are left out, or an empty ring
  // would show a dot; from a full turn on, only the tip is drawn.
  return (
    <>
      <Ring centre={centre} radius={radius} width={band} {...ring} />
      {turns > 0 && turns < 1 && (
        <Circle cx={centre} cy={centre - radius} r={band / 2} fill={colors[0]} />
      )}
      {turns > 0 && <Circle cx={tip.x} cy={tip.y} r={band / 2} fill={colors.at(-1)} />}
    </>
  );
}

const size = 44;
const centre = size / 2;
/** How wide a ring is. */
const band = 4;
const gap = 1;
/**
 * The middle line of the outer band: 22 - 2 - 1.5 = 18.5, so its outer edge at 20.5 stays 1.5
 * inside the white disc.
 */
const outermost = centre - band / 2 - 1.5;

const styles = StyleSheet.create({
  strip: { paddingHorizontal: 12, gap: 4 },
  cell: { alignItems: 'center', gap: 4, padding: 6, borderRadius: 28 },
  chosen: { backgroundColor: 'rgba(0, 0, 0, 0.18)' },
  title: { fontFamily: typography.MulishBold, fontSize: 12, lineHeight: 16, color: palette.white },
});
