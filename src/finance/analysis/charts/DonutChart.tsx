import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { currencyFormat } from '../../core/amounts';
import { Callout, Chevron, RemotePicture, Text, typography } from '../../kit';
import { inkOf } from '../../kit/charts/ink';
import { Pie } from '../../kit/charts/Pie';
import type { Slice } from '../../kit/charts/slices';
import { type Point, pointAt } from '../../kit/charts/turns';

export interface DonutSlice {
  name: string;
  /** In percent. */
  value: number;
  /** In rupees. */
  amount: number;
  color: string;
  /** Stands beside the slice. */
  icon?: string;
  /** Stands on the slice while its tooltip is open. */
  ringIcon?: string;
}

interface DonutChartProps {
  slices: readonly DonutSlice[];
  /** The height that it should do with; left out, only the width limits it. */
  room?: number;
  /** A press on the tooltip of a slice. */
  onOpen: (slice: DonutSlice) => void;
  /** Stands in the middle. */
  children: ReactNode;
}

/** A ring of categories. A press on one selects it and opens its tooltip; the next closes that again. */
export function DonutChart({ slices, room = largestSize, onOpen, children }: DonutChartProps) {
  const { width, fontScale } = useWindowDimensions();
  const size = Math.min(width, largestSize, Math.max(room, leastSize * fontScale));
  const figures = slices.map(({ value, amount }) => `${value} ${amount}`).join();
  const [pressed, setPressed] = useState({ figures: '', index: 0, isOpen: false });
  const values = slices.map(({ value }) => value);
  const largest = { index: values.indexOf(Math.max(...values)), isOpen: false };
  // What was chosen among other figures means nothing for these.
  const { index: chosen, isOpen } = pressed.figures === figures ? pressed : largest;

  function press(index: number) {
    setPressed({ figures, index, isOpen: index !== chosen || !isOpen });
  }

  return (
    <Pie
      size={size}
      inner={size * 0.285}
      outer={size * 0.33}
      growth={size * 0.02}
      values={slices}
      chosen={chosen}
      onPress={press}
      reach={size * 0.12}
      over={(place, index) => {
        const slice = slices[index];
        if (!slice) return null;
        const isChosen = index === chosen;
        if (isChosen && isOpen) {
          return <Tooltip key={index} {...{ slice, place, size }} onPress={() => onOpen(slice)} />;
        }
        if (!slice.icon || slice.value < leastWithIcon) return null;
        const at = pointAt(size / 2, size * (isChosen ? 0.43 : 0.415), place.turns);
        return (
          <SliceIcon
            key={index}
            url={slice.icon}
            at={at}
            size={isChosen ? 26 : 18}
            ground={`${slice.color}26`}
          />
        );
      }}
    >
      {children}
    </Pie>
  );
}

const largestSize = 420;
/** Its middle still has room for the texts. */
const leastSize = 250;

/** Slices of fewer percent have no room for an icon. */
const leastWithIcon = 5;

interface TooltipProps {
  slice: DonutSlice;
  place: Slice;
  /** Of the chart. */
  size: number;
  onPress: () => void;
}

function Tooltip({ slice, place, size, onPress }: TooltipProps) {
  const { name, value, amount, color, icon, ringIcon } = slice;
  const { middle } = place;
  return (
    <>
      {icon && ringIcon && value >= leastWithIcon && (
        <SliceIcon url={ringIcon} at={middle} size={18} />
      )}
      <Callout
        at={middle}
        room={size}
        // Away from the middle, whose texts stay readable.
        place={middle.y < size / 2 ? 'above' : 'below'}
        gap={14}
        tone="white"
        style={styles.tooltip}
      >
        <Pressable accessibilityRole="button" hitSlop={8} style={styles.row} onPress={onPress}>
          <View style={styles.words}>
            <Text text={`${name} • ${value}%`} style={[styles.name, { color: inkOf(color) }]} />
            <Text text={`₹${currencyFormat(amount)}`} style={styles.amount} />
          </View>
          <Chevron size={7} />
        </Pressable>
      </Callout>
    </>
  );
}

interface SliceIconProps {
  url: string;
  at: Point;
  size: number;
  /** A disc behind the icon. */
  ground?: string;
}

function SliceIcon({ url, at, size, ground }: SliceIconProps) {
  const frame = size * 1.6;
  const place = { left: at.x - frame / 2, top: at.y - frame / 2, width: frame, height: frame };
  return (
    <View style={[styles.icon, place, { backgroundColor: ground }]}>
      <RemotePicture url={url} style={{ width: size, height: size }} />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    pointerEvents: 'none',
  },
  tooltip: { maxWidth: 176 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flexShrink: 1 },
  name: { fontFamily: typography.MulishBold, fontSize: 12, lineHeight: 16 },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 15, lineHeight: 20 },
});
