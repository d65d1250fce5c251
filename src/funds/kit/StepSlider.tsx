import Slider from '@react-native-community/slider';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useMfTheme } from './base';
import { Picture } from './pictures/Picture';

interface StepSliderProps {
  /** What a screen reader calls it. */
  name: string;
  value: number;
  /** The value in words. */
  valueText: string;
  min?: number;
  max: number;
  /** Gets the step on which the customer lets go. */
  onChange: (value: number) => void;
}

const THUMB = 28;

/** Chooses one of several steps. */
export function StepSlider({ name, value, valueText, min = 0, max, onChange }: StepSliderProps) {
  const { colors } = useMfTheme();
  const [shown, setShown] = useState(value);
  const isSliding = useRef(false);
  return (
    <View style={{ height: 44, justifyContent: 'center' }}>
      <Slider
        accessibilityLabel={name}
        accessibilityValue={{ min, max, now: value, text: valueText }}
        minimumValue={min}
        maximumValue={max}
        step={1}
        tapToSeek
        value={value}
        onSlidingStart={() => {
          isSliding.current = true;
        }}
        onValueChange={step => {
          setShown(step);
          // A screen reader moves it without sliding.
          if (!isSliding.current) onChange(step);
        }}
        onSlidingComplete={step => {
          isSliding.current = false;
          onChange(step);
        }}
        minimumTrackTintColor={colors.primary}
        maximumTrackTintColor={colors.primaryOpaque0_2}
        thumbTintColor="transparent"
        style={{ height: 44 }}
      />
      <View style={track}>
        <View style={{ width: `${(100 * (shown - min)) / (max - min)}%` }} />
        <Picture name="MSipSliderRed" width={THUMB} height={THUMB} style={centred} />
      </View>
    </View>
  );
}

/** The picture moves over the phone's own thumb, which keeps within the track's ends. */
const track = {
  flexDirection: 'row',
  position: 'absolute',
  left: THUMB / 2,
  right: THUMB / 2,
  pointerEvents: 'none',
} as const;

const centred = { flexShrink: 0, marginLeft: -THUMB / 2 } as const;
