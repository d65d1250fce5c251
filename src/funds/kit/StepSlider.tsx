import { useRef, useState } from 'react';
import { DrawnSlider } from '../../common/DrawnSlider';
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

/** Chooses one of several steps. */
export function StepSlider({ name, value, valueText, min = 0, max, onChange }: StepSliderProps) {
  const { colors } = useMfTheme();
  /** Where the thumb is while it is moved. */
  const [moved, setMoved] = useState<number>();
  const isSliding = useRef(false);
  return (
    <DrawnSlider
      name={name}
      valueText={valueText}
      minimumValue={min}
      maximumValue={max}
      step={1}
      value={value}
      shown={moved ?? value}
      onSlidingStart={() => {
        isSliding.current = true;
      }}
      onValueChange={step => {
        // A screen reader moves it without sliding.
        if (isSliding.current) setMoved(step);
        else onChange(step);
      }}
      onSlidingComplete={step => {
        isSliding.current = false;
        setMoved(undefined);
        onChange(step);
      }}
      trackColors={[colors.primary, colors.primaryOpaque0_2]}
    >
      <Picture name="MSipSliderRed" width={28} height={28} />
    </DrawnSlider>
  );
}
