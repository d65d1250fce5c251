import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from './theme';

const tones = {
  dark: { backgroundColor: palette.black, borderColor: 'transparent' },
  white: { backgroundColor: palette.white, borderColor: 'transparent' },
  orange: { backgroundColor: palette.bgOrange, borderColor: '#fdbe88' },
} satisfies Record<string, ViewStyle>;

interface CalloutProps {
  /** What it points at, in the view that holds it. */
  at: { x: number; y: number };
  /** The width of that view, which the callout doesn't leave. */
  room: number;
  /** On which side of the point it stands. */
  place?: 'above' | 'below' | 'left';
  /** Between the point and the pointer. */
  gap?: number;
  tone?: keyof typeof tones;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A box with a pointer, over everything else in its view. */
export function Callout(props: CalloutProps) {
  const { at, room, place = 'above', gap = 8, tone = 'dark', style, children } = props;
  const [size, setSize] = useState<{ width: number; height: number }>();
  const { width = 0, height = 0 } = size ?? {};
  const off = gap + pointer;
  const left = place === 'left' ? at.x - off - width : at.x - width / 2;
  const start = Math.max(0, Math.min(left, room - width));
  const top = { above: at.y - off - height, below: at.y + off, left: at.y - height / 2 }[place];
  const reach = Math.max(edge, Math.min(at.x - start, width - edge));
  const pointerPlace = {
    above: { left: reach - pointer, bottom: 1 - pointer },
    below: { left: reach - pointer, top: 1 - pointer },
    left: { right: 1 - pointer, top: height / 2 - pointer },
  }[place];

  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      // Moved rather than placed, so that it is as wide as its content wants.
      style={[
        styles.place,
        { maxWidth: room, transform: [{ translateX: start }, { translateY: top }] },
        !size && styles.unmeasured,
      ]}
    >
      <View style={[styles.pointer, tones[tone], pointerPlace]} />
      <View style={[styles.box, tones[tone], style]}>{children}</View>
    </View>
  );
}

const pointer = 6;
/** The pointer stays off the round corners. */
const edge = 16;

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, zIndex: 1 },
  unmeasured: { opacity: 0 },
  box: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    borderWidth: 1,
    boxShadow: '0px 4px 14px rgba(65, 65, 65, 0.16)',
  },
  pointer: {
    position: 'absolute',
    width: 2 * pointer,
    height: 2 * pointer,
    borderWidth: 1,
    transform: [{ rotate: '45deg' }],
  },
});
