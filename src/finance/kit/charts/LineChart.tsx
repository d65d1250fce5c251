import { type ReactNode, useId } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Circle, Defs, G, LinearGradient, Rect, Stop } from 'react-native-svg';
import { palette } from '../theme';
import { ChartFrame, type ChartFrameProps, plotOf } from './ChartFrame';
import { areaUnder, lineThrough } from './lines';
import { MovingPath } from './MovingPath';
import type { Point } from './turns';

export interface LineSeries {
  /** What a screen reader says of its dots. */
  name: string;
  values: readonly number[];
  color: string;
  isDashed?: boolean;
  /** A glow of the same colour under the line. */
  hasArea?: boolean;
}

interface LineChartProps extends ChartFrameProps {
  series: readonly LineSeries[];
  /** One below each point. */
  labels: readonly string[];
  /** The point that stands out. */
  marked: number;
  /** Lets the dots of the marked point be pressed. */
  onPressDot?: (series: number) => void;
  /** Callouts, by the place of a series' marked dot. */
  callouts?: (dots: readonly Point[]) => ReactNode;
}

/** Smooth lines over the same months. */
export function LineChart(props: LineChartProps) {
  const { series, labels, marked, onPressDot, callouts, ...frame } = props;
  const { left, right, top, bottom, heightOf } = plotOf(frame);
  const glow = `glow${useId().replace(/\W/g, '')}`;
  const step = (right - left - 2 * margin) / Math.max(labels.length - 1, 1);
  const xOf = (index: number) => left + margin + step * index;
  const pointsOf = ({ values }: LineSeries) =>
    values.map((value, index) => ({ x: xOf(index), y: heightOf(value) }));
  const floor = heightOf(Math.max(frame.range[0], 0));
  const atRest = labels.map((_, index) => ({ x: xOf(index), y: floor }));
  const dots = series.map(one => pointsOf(one)[marked] ?? { x: xOf(marked), y: floor });

  return (
    <ChartFrame
      {...frame}
      names={labels.map((text, index) => ({ x: xOf(index), text, isMarked: index === marked }))}
      above={
        <>
          {onPressDot &&
            series.map(({ name }, index) => (
              <Pressable
                key={name}
                accessibilityRole="button"
                accessibilityLabel={`${name}, ${labels[marked]}`}
                style={[styles.dot, placeOf(dots[index])]}
                onPress={() => onPressDot(index)}
              />
            ))}
          <View style={styles.callouts}>{callouts?.(dots)}</View>
        </>
      }
    >
      <Rect
        x={xOf(marked) - 16}
        y={top}
        width={32}
        height={bottom - top}
        rx={16}
        fill={palette.bgOrange}
        opacity={0.7}
      />
      {series.map((one, index) => {
        const { name, color, isDashed, hasArea } = one;
        return (
          <G key={name}>
            {hasArea && (
              <>
                <Defs>
                  <LinearGradient id={`${glow}-${index}`} x1="0" y1="0" x2="0" y2="1">
                    <Stop offset="0" stopColor={color} stopOpacity={0.28} />
                    <Stop offset="1" stopColor={color} stopOpacity={0} />
                  </LinearGradient>
                </Defs>
                <MovingPath
                  d={areaUnder(pointsOf(one), floor)}
                  seed={areaUnder(atRest, floor)}
                  fill={`url(#${glow}-${index})`}
                />
              </>
            )}
            <MovingPath
              d={lineThrough(pointsOf(one))}
              seed={lineThrough(atRest)}
              stroke={color}
              strokeWidth={isDashed ? 2 : 3}
              strokeDasharray={isDashed ? [5, 5] : undefined}
              strokeLinecap="round"
              fill="none"
            />
          </G>
        );
      })}
      {series.map(({ name, color }, index) => (
        <Circle
          key={name}
          cx={dots[index]?.x}
          cy={dots[index]?.y}
          r={5}
          fill={palette.white}
          stroke={color}
          strokeWidth={3}
        />
      ))}
    </ChartFrame>
  );
}

/** Keeps the first and the last point off the edges. */
const margin = 16;

const placeOf = (dot?: Point) => dot && { left: dot.x - 18, top: dot.y - 18 };

const styles = StyleSheet.create({
  dot: { position: 'absolute', width: 36, height: 36 },
  // The dots below them can still be pressed.
  callouts: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
