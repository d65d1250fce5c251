import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

interface GradientProps {
  from: string;
  to: string;
  /** Where it ends, in parts of the width and the height; it begins at the top left. */
  end?: [x: number, y: number];
}

/** Fills the view that holds it. Place it first, and hide what overflows round corners. */
export function Gradient({ from, to, end: [x, y] = [1, 0] }: GradientProps) {
  // Colons, which React puts into ids, break the reference in some drawings.
  const id = `gradient${useId().replace(/\W/g, '')}`;
  return (
    <Svg style={[StyleSheet.absoluteFill, styles.still]} width="100%" height="100%">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2={x} y2={y}>
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({ still: { pointerEvents: 'none' } });
