import Slider, { type SliderProps } from '@react-native-community/slider';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface DrawnSliderProps extends SliderProps {
  /** What a screen reader calls it. */
  name: string;
  /** The value in words. */
  valueText: string;
  minimumValue: number;
  maximumValue: number;
  /** Where the thumb stands. While it is moved that may be ahead of `value`. */
  shown: number;
  /** Centred on its place. */
  children: ReactNode;
}

/** How far the middle of the thumb keeps from either end of the slider. */
export const sliderInset = 14;

/** The phone's slider with a thumb of our own, which lies over the invisible one. */
export function DrawnSlider({ name, valueText, shown, children, ...slider }: DrawnSliderProps) {
  const { minimumValue: min, maximumValue: max, value: now } = slider;
  const share = Math.min(Math.max((shown - min) / (max - min), 0), 1);
  return (
    <View style={styles.slider}>
      <Slider
        accessibilityLabel={name}
        accessibilityValue={{ min, max, now, text: valueText }}
        tapToSeek
        thumbTintColor="transparent"
        style={styles.touch}
        {...slider}
      />
      <View style={styles.way}>
        <View style={{ width: `${100 * share}%` }} />
        <View style={styles.thumb}>{children}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center' },
  touch: { height: 44 },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    position: 'absolute',
    left: sliderInset,
    right: sliderInset,
    pointerEvents: 'none',
  },
  thumb: { width: 0, alignItems: 'center', overflow: 'visible' },
});
