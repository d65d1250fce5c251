import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { G, Line, Text as SvgText } from 'react-native-svg';
import { palette, typography } from '../theme';
import { type Scale, scaleOf, ticksOf } from './scales';

export interface ChartFrameProps {
  width: number;
  height: number;
  /** The lowest and the highest value that the chart has room for. */
  range: readonly [number, number];
  /** How many lines the value axis has, with both ends. */
  tickCount?: number;
  tickLabel: (value: number) => string;
  /** What the axis tells, upright along it. */
  caption?: string;
}

export interface Plot {
  left: number;
  right: number;
  top: number;
  bottom: number;
  /** The height on the screen at which a value lies. */
  heightOf: Scale;
}

/** The room of the values themselves, between the axes. */
export function plotOf({ width, height, range, caption }: ChartFrameProps): Plot {
  const [left, right, top, bottom] = [caption ? 62 : 44, width - 12, 12, height - 28];
  return { left, right, top, bottom, heightOf: scaleOf(range, [bottom, top]) };
}

const axisText = {
  fontFamily: typography.MulishSemiBold,
  fontSize: 11,
  fill: palette.mediumGreyText,
};

interface FrameProps extends ChartFrameProps {
  /** A name below the plot at each of these places. */
  names: readonly { x: number; text: string; isMarked?: boolean }[];
  /** Drawings, in an `Svg` over the lines of the axis. */
  children?: ReactNode;
  /** Controls and callouts over the drawing. */
  above?: ReactNode;
}

/** Value axis, names and captions around a chart. */
export function ChartFrame({ names, children, above, ...frame }: FrameProps) {
  const { width, height, range, tickCount, tickLabel, caption } = frame;
  const { left, right, top, bottom, heightOf } = plotOf(frame);
  return (
    <View style={{ width, height }}>
      <Svg width={width} height={height} style={styles.drawing}>
        {ticksOf(range, tickCount).map(tick => (
          <G key={tick}>
            <Line
              x1={left}
              x2={right}
              y1={heightOf(tick)}
              y2={heightOf(tick)}
              stroke={palette.borderLIghtOrange}
              strokeDasharray={tick === 0 ? undefined : [2, 5]}
            />
            <SvgText {...axisText} x={left - 8} y={heightOf(tick) + 4} textAnchor="end">
              {tickLabel(tick)}
            </SvgText>
          </G>
        ))}
        {names.map(({ x, text, isMarked }) => (
          <SvgText
            key={x}
            {...axisText}
            {...(isMarked && { fill: palette.orange, fontFamily: typography.MulishExtraBold })}
            x={x}
            y={bottom + 20}
            textAnchor="middle"
          >
            {text}
          </SvgText>
        ))}
        {caption && (
          <G x={10} y={(top + bottom) / 2} rotation={-90}>
            <SvgText {...axisText} textAnchor="middle">
              {caption}
            </SvgText>
          </G>
        )}
        {children}
      </Svg>
      {above}
    </View>
  );
}

const styles = StyleSheet.create({ drawing: { pointerEvents: 'none' } });
