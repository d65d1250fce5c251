import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, G, Line, Rect, Text as SvgText } from 'react-native-svg';
import { DrawnSlider, sliderInset } from '../../../common/DrawnSlider';
import { writeAmount } from '../../core/amounts';
import { Callout, discLook, palette, Text, typography } from '../../kit';
import { scaleLabel } from '../scaleLabel';

interface BudgetSliderProps {
  /** Of the month: the end of the slider. */
  income: number;
  /** Of a usual month, of which the customer should keep a part. */
  average?: number;
  /** One above the income leaves the thumb at the end. */
  amount: number;
  onSlide: (amount: number) => void;
}

/** Sets a budget between nothing and the month's income. */
export function BudgetSlider({ income, average, amount, onSlide }: BudgetSliderProps) {
  const [width, setWidth] = useState(0);
  const { fontScale } = useWindowDimensions();
  const calloutRoom = 24 + 44 * fontScale;
  const unit = income / units;
  const position = unit > 0 ? Math.min(amount / unit, units) : 0;
  const recommended = { x: placeOf(0.7, width), y: calloutRoom };

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <>
          {average !== undefined && (
            <Callout at={recommended} room={width} tone="orange" gap={6} style={styles.callout}>
              <Text text="70% of your income:" style={styles.share} />
              <Text text={`₹${writeAmount('whole', average * 0.7)}`} style={styles.shareAmount} />
            </Callout>
          )}
          <View style={[styles.slider, { marginTop: calloutRoom }]}>
            <Rail income={income} width={width} recommended={recommended.x} />
            <DrawnSlider
              name="Budget amount"
              valueText={`₹${writeAmount('whole', amount)}`}
              minimumValue={0}
              maximumValue={units}
              step={0.1}
              value={Math.round(position * 10) / 10}
              shown={position}
              onValueChange={value => onSlide(value * unit)}
            >
              <Thumb />
            </DrawnSlider>
          </View>
        </>
      )}
    </View>
  );
}

/** The whole way of the thumb. */
const units = 6;

/** Where the thumb stands after a part of its way. */
const placeOf = (share: number, width: number) => sliderInset + share * (width - 2 * sliderInset);

interface RailProps {
  income: number;
  width: number;
  /** Where the mark of the recommended part stands. */
  recommended: number;
}

/** The way of the thumb, with a tick at each twelfth of the income. */
function Rail({ income, width, recommended }: RailProps) {
  return (
    <Svg width={width} height={railHeight} style={styles.rail}>
      <Rect
        x={sliderInset}
        y={middle - 4}
        width={width - 2 * sliderInset}
        height={8}
        rx={4}
        fill={palette.lightOrange}
      />
      <Line
        x1={recommended}
        x2={recommended}
        y1={0}
        y2={middle - 8}
        stroke={palette.darkRed}
        strokeWidth={1.5}
        strokeDasharray={[3, 3]}
      />
      <Circle
        cx={recommended}
        cy={middle}
        r={7}
        fill={palette.white}
        stroke={palette.darkRed}
        strokeWidth={2.5}
      />
      {twelfths.map(count => {
        const x = placeOf(count / 12, width);
        const isTall = count % 2 === 0;
        return (
          <G key={count}>
            <Line
              x1={x}
              x2={x}
              y1={middle + 14}
              y2={middle + (isTall ? 26 : 20)}
              stroke={palette.lightGrey}
              strokeWidth={1.5}
            />
            {isTall && (
              <SvgText
                x={x}
                y={middle + 42}
                textAnchor="middle"
                fontFamily={typography.MulishBold}
                fontSize={12}
                fill={palette.mediumGreyText}
              >
                {scaleLabel((income * count) / 12)}
              </SvgText>
            )}
          </G>
        );
      })}
    </Svg>
  );
}

const twelfths = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];
/** Of the slider, which lies over the rail. */
const middle = 22;
const railHeight = 72;

function Thumb() {
  return (
    <View style={styles.thumb}>
      <View style={styles.thumbLine} />
      <View style={styles.knob}>
        <View style={styles.knobLine} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  callout: { alignItems: 'center', paddingVertical: 5 },
  share: { fontFamily: typography.MulishSemiBold, fontSize: 11, lineHeight: 15 },
  shareAmount: {
    fontFamily: typography.MulishExtraBold,
    fontSize: 14,
    lineHeight: 19,
    color: palette.darkRed,
  },
  slider: { height: railHeight },
  rail: { position: 'absolute', pointerEvents: 'none' },
  thumb: { alignItems: 'center', justifyContent: 'center', width: 30, height: 44 },
  thumbLine: {
    position: 'absolute',
    width: 2,
    height: 44,
    borderRadius: 1,
    backgroundColor: palette.orange,
  },
  knob: {
    ...discLook(30),
    backgroundColor: palette.orange,
    boxShadow: '0px 3px 8px rgba(221, 76, 11, 0.4)',
  },
  knobLine: { width: 2, height: 14, borderRadius: 1, backgroundColor: palette.white },
});
