import { useId } from 'react';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { palette } from '../theme';
import { AnimatedPath } from './MovingPath';
import { drawnTurns, pointAt, type RingPiece, type RingShape, ringPieces } from './turns';

interface RingProps extends RingShape {
  /** Of the band. */
  width: number;
  /** The circle under the band. */
  track?: string;
  /** Lets the band grow from its beginning while this runs from 0 to 1. */
  run?: SharedValue<number>;
}

/** The band of a ring, a gauge or a donut; it stands in an `Svg`. */
export function Ring({ width, track, run, ...shape }: RingProps) {
  // Colons, which React puts into ids, break the reference in some drawings.
  const id = `ring${useId().replace(/\W/g, '')}`;
  const pieces = ringPieces(shape);
  const strokeOf = ({ colors: [start, end] }: RingPiece, index: number) =>
    start === end ? start : `url(#${id}-${index})`;
  return (
    <>
      {track && (
        <Circle
          cx={shape.centre}
          cy={shape.centre}
          r={shape.radius}
          stroke={track}
          strokeWidth={width}
          fill="none"
        />
      )}
      <Defs>
        {pieces.map(({ start, colors, from, to }, index) => (
          <LinearGradient
            key={start}
            id={`${id}-${index}`}
            gradientUnits="userSpaceOnUse"
            x1={from.x}
            y1={from.y}
            x2={to.x}
            y2={to.y}
          >
            <Stop offset="0" stopColor={colors[0]} />
            <Stop offset="1" stopColor={colors[1]} />
          </LinearGradient>
        ))}
      </Defs>
      {pieces.map((piece, index) => {
        const look = { stroke: strokeOf(piece, index), strokeWidth: width, fill: 'none' };
        return run ? (
          <GrowingPiece key={piece.start} piece={piece} run={run} {...look} />
        ) : (
          <Path key={piece.start} d={piece.path} {...look} />
        );
      })}
    </>
  );
}

interface GrowingPieceProps {
  piece: RingPiece;
  run: SharedValue<number>;
  stroke: string;
  strokeWidth: number;
  fill: string;
}

function GrowingPiece({ piece, run, ...look }: GrowingPieceProps) {
  const { path, length, start, end } = piece;
  const grown = useAnimatedProps(() => {
    const share = Math.min(1, Math.max(0, (run.value - start) / (end - start)));
    return { strokeDashoffset: length * (1 - share) };
  }, [run, length, start, end]);
  return (
    <AnimatedPath {...look} d={path} strokeDasharray={[length, length + 1]} animatedProps={grown} />
  );
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface RingTipProps extends Pick<RingShape, 'centre' | 'radius' | 'turns' | 'from'> {
  /** The radius of the disc. */
  size: number;
  color: string;
  opacity?: number;
  run: SharedValue<number>;
}

/** A disc on the tip of a band, which goes with it. */
export function RingTip(props: RingTipProps) {
  const { centre, radius, turns, from = 0, size, color, opacity, run } = props;
  const way = drawnTurns(turns);
  const place = useAnimatedProps(() => {
    const { x, y } = pointAt(centre, radius, from + way * run.value);
    return { cx: x, cy: y };
  }, [run, centre, radius, from, way]);
  return <AnimatedCircle r={size} fill={color} opacity={opacity} animatedProps={place} />;
}

/** The same with a white eye and a shadow, which sets the tip off from the band that it winds over. */
export function RingKnob({ size, color, ...tip }: Omit<RingTipProps, 'opacity'>) {
  return (
    <>
      <RingTip {...tip} size={size + 2.5} color="#000000" opacity={0.14} />
      <RingTip {...tip} size={size} color={color} />
      <RingTip {...tip} size={size * 0.4} color={palette.white} />
    </>
  );
}
