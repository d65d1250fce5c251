import type { ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import Svg, { G } from 'react-native-svg';
import { MovingPath } from './MovingPath';
import { pieSlices, type Slice, type SliceShape, sliceAt } from './slices';

export interface PieValue {
  /** What a screen reader says, with the share. */
  name: string;
  value: number;
  color: string;
}

interface PieProps extends Omit<SliceShape, 'centre'> {
  size: number;
  values: readonly PieValue[];
  onPress?: (index: number) => void;
  /** How far around the ring a press still means its slices, such as on icons there. */
  reach?: number;
  /** Stands in the middle. */
  children?: ReactNode;
  /** Lies over the chart and belongs to a slice, such as its icon; it places itself. */
  over?: (slice: Slice, index: number) => ReactNode;
}

/** A ring of slices that can be chosen. */
export function Pie(props: PieProps) {
  const { size, values, chosen, onPress, reach = 0, children, over, ...radii } = props;
  const { inner } = radii;
  const shape = { ...radii, centre: size / 2 };
  const amounts = values.map(({ value }) => value);
  const slices = pieSlices(amounts, { ...shape, chosen });

  function pressAt({ nativeEvent }: GestureResponderEvent) {
    const { locationX: x, locationY: y } = nativeEvent;
    const index = sliceAt({ x, y }, amounts, { ...shape, outer: shape.outer + reach });
    if (index >= 0) onPress?.(index);
  }

  return (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size} style={styles.still}>
        <G x={shape.centre} y={shape.centre}>
          {slices.map(({ path, seed, turns }, index) => (
            <MovingPath
              key={`${values[index]?.name} ${turns}`}
              d={path}
              seed={seed}
              fill={values[index]?.color}
            />
          ))}
        </G>
      </Svg>
      <View
        style={[styles.middle, styles.still, { paddingHorizontal: shape.centre - 0.8 * inner }]}
      >
        {children}
      </View>
      {/* A finger may meet the band anywhere; a screen reader finds a button on each slice. */}
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={pressAt}
      />
      {slices.map((slice, index) => {
        const { name = '', value = 0 } = values[index] ?? {};
        if (value <= 0) return null;
        const side = Math.min(44, slice.length);
        const place = { left: slice.middle.x - side / 2, top: slice.middle.y - side / 2 };
        return (
          <Pressable
            key={`${name} ${slice.turns}`}
            accessibilityRole="button"
            accessibilityLabel={`${name}, ${value}%`}
            aria-selected={index === chosen}
            style={[styles.slice, place, { width: side, height: side }]}
            onPress={() => onPress?.(index)}
          />
        );
      })}
      {over && slices.map((slice, index) => slice.length > 0 && over(slice, index))}
    </View>
  );
}

const styles = StyleSheet.create({
  still: { pointerEvents: 'none' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  slice: { position: 'absolute' },
});
