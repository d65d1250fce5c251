import Slider, { type SliderProps } from '@react-native-community/slider';
import type { ReactNode } from 'react';
import { type AccessibilityActionEvent, Platform, StyleSheet, View } from 'react-native';

interface DrawnSliderProps extends SliderProps {
  /** What a screen reader calls it. */
  name: string;
  /** The value in words. */
  valueText: string;
  minimumValue: number;
  maximumValue: number;
  step: number;
  value: number;
  /** Where the thumb stands. While it is moved that may be ahead of `value`. */
  shown: number;
  /** Of the way before the thumb and after it. */
  trackColors?: readonly [string, string];
  /** Centred on its place. */
  children: ReactNode;
}

/** How far the middle of the thumb keeps from either end of the slider. */
export const sliderInset = 14;

/**
 * The phone's slider, which only takes the touches: thumb and track of our own lie over the invisible ones. Version 5.2.2 of
 * the package also takes swipes that are to scroll the page, on iPhones.
 */
export function DrawnSlider(props: DrawnSliderProps) {
  const { name, valueText, shown, trackColors = [], children, ...slider } = props;
  const { minimumValue: min, maximumValue: max, value: now, step, onValueChange } = slider;
  const share = Math.min(Math.max((shown - min) / (max - min), 0), 1);

  function moveAloud({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
    const next = actionName === 'increment' ? now + step : now - step;
    onValueChange?.(Math.min(Math.max(next, min), max));
  }

  const spoken = {
    accessibilityLabel: name,
    accessibilityValue: { min, max, now, text: valueText },
  };
  // An iPhone reads the package's slider aloud, but can't change it for who listens.
  const ownSpoken = {
    ...spoken,
    accessible: true,
    accessibilityRole: 'adjustable',
    onAccessibilityAction: moveAloud,
  } as const;
  const isIPhone = Platform.OS === 'ios';
  return (
    <View style={styles.slider} {...(isIPhone && ownSpoken)}>
      <Slider
        {...(!isIPhone && spoken)}
        tapToSeek
        thumbTintColor="transparent"
        minimumTrackTintColor="transparent"
        maximumTrackTintColor="transparent"
        style={styles.touch}
        {...slider}
      />
      <View style={styles.way}>
        <View
          style={[styles.track, { width: `${100 * share}%`, backgroundColor: trackColors[0] }]}
        />
        <View style={styles.thumb}>{children}</View>
        <View style={[styles.track, styles.rest, { backgroundColor: trackColors[1] }]} />
      </View>
    </View>
  );
}

const height = 44;
/** An Android's takes touches in the height of its own small thumb only, whatever height it is given. */
const ownHeight = Platform.OS === 'android' ? 18 : height;

const styles = StyleSheet.create({
  slider: { height, justifyContent: 'center' },
  touch: { height: ownHeight, transform: [{ scaleY: height / ownHeight }] },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    position: 'absolute',
    left: sliderInset,
    right: sliderInset,
    pointerEvents: 'none',
  },
  track: { height: 4, borderRadius: 2 },
  rest: { flex: 1 },
  thumb: { zIndex: 1, width: 0, alignItems: 'center', overflow: 'visible' },
});
