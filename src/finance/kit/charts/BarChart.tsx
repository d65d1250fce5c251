import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type Bar, type PlacedBar, placeBars } from './bars';
import { ChartFrame, type ChartFrameProps, plotOf } from './ChartFrame';
import { MovingPath } from './MovingPath';

export interface BarGroup {
  /** What a screen reader calls it. */
  name: string;
  /** What it says of the bars. */
  amounts: string;
  /** Stands below the bars. */
  label?: string;
  bars: readonly Bar[];
}

interface BarChartProps extends ChartFrameProps {
  groups: readonly BarGroup[];
  isStacked?: boolean;
  /** Its label stands out, and the bars of a stack are wider. */
  marked?: number;
  onPress: (group: number) => void;
  /** Lies over a group: a callout, or a picture below it. */
  over?: (bars: readonly PlacedBar[], group: number) => ReactNode;
}

/** Groups of bars side by side, each in one stack or next to one another. */
export function BarChart(props: BarChartProps) {
  const { groups, isStacked, marked, onPress, over, ...frame } = props;
  const { left, right, top, heightOf } = plotOf(frame);
  const room = (right - left) / groups.length;
  const placed = groups.map(({ bars }, index) => {
    const x = left + room * (index + 0.5);
    const usual = isStacked && index === marked ? 27 : 16;
    const width = Math.min(usual, (room * 0.8) / (isStacked ? 1 : bars.length));
    return placeBars(bars, { x, width, isStacked, heightOf });
  });

  return (
    <ChartFrame
      {...frame}
      names={groups.map(({ label = '' }, index) => ({
        x: left + room * (index + 0.5),
        text: label,
        isMarked: index === marked,
      }))}
      above={
        <>
          {groups.map(({ name, amounts }, index) => (
            <Pressable
              key={name}
              accessibilityRole="button"
              accessibilityLabel={`${name}, ${amounts}`}
              aria-selected={index === marked}
              style={[styles.group, { left: left + room * index, top, width: room }]}
              onPress={() => onPress(index)}
            />
          ))}
          <View style={styles.over}>{over && placed.map(over)}</View>
        </>
      }
    >
      {placed.flatMap((bars, group) =>
        bars.map(({ name, path, seed, color }) => (
          <MovingPath key={`${groups[group]?.name} ${name}`} d={path} seed={seed} fill={color} />
        )),
      )}
    </ChartFrame>
  );
}

const styles = StyleSheet.create({
  group: { position: 'absolute', bottom: 0 },
  // The bars below can still be pressed.
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
