/*
 * Draws three looks of one control for picking a single item from a row. All of them hand their
 * items, styles and callback to `Segments`, which marks the chosen item and reports presses by
 * index. No selection is stored here: a press changes nothing on screen until the caller passes a
 * new index back.
 */
import { type ComponentProps, memo } from 'react';
import { Pressable, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Text, useMfTheme } from './base';

interface Item {
  /**
   * Also serves as the React key, so labels must differ within one control.
   */
  label: string;
}

interface SegmentsProps {
  items: Item[];
  /**
   * Counts from zero. An index outside the list leaves every item unchosen.
   */
  selectedIndex: number;
  /**
   * Also runs when the item already chosen is pressed, so the caller should expect repeats.
   */
  onSelect: (index: number) => void;
  disabled?: boolean;
  style: StyleProp<ViewStyle>;
  /**
   * Its result is applied last and can therefore override the background of the chosen item.
   */
  itemStyle: (index: number, isSelected: boolean) => StyleProp<ViewStyle>;
  variant: ComponentProps<typeof Text>['variant'];
  /** The colour of the labels that aren't chosen. */
  color: 'text' | 'title';
}

/** Choices side by side, of which one is taken. The caller keeps which. */
function Segments(props: SegmentsProps) {
  const { colors } = useMfTheme();
  return (
    <View role="radiogroup" style={[row, props.style]}>
      {props.items.map(({ label }, index) => {
        const isSelected = index === props.selectedIndex;
        return (
          <Pressable
            key={label}
            role="radio"
            aria-checked={isSelected}
            disabled={props.disabled}
            onPress={() => props.onSelect(index)}
            style={[
              centred,
              isSelected && { backgroundColor: colors.primary },
              props.itemStyle(index, isSelected),
            ]}
          >
            <Text variant={props.variant} color={isSelected ? 'white' : props.color}>
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The clipping keeps the filled corners of a chosen end segment inside the rounded outline. `as
 * const` keeps 'row' a literal, which the style type demands.
 */
const row = { flexDirection: 'row', overflow: 'hidden' } as const;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** A pill with two positions; the chosen one is a little wider. */
export const RoundSwitchButtons = memo(function RoundSwitchButtons({
  buttonArray,
  selectedSwitchIndex,
  onSelectSwitch,
  disabled,
}: {
  buttonArray: Item[];
  selectedSwitchIndex: number;
  onSelectSwitch: (index: number) => void;
  disabled?: boolean;
}) {
  // The widths 101.76 and 90.24 add up to exactly 192, so the pill is filled only by two items of
  // which one is chosen.
  return (
    <Segments
      items={buttonArray}
      selectedIndex={selectedSwitchIndex}
      onSelect={onSelectSwitch}
      disabled={disabled}
      style={{ width: 192, height: 44, borderRadius: 22, backgroundColor: '#EDEDED' }}
      itemStyle={(_, isSelected) => ({ width: isSelected ? 101.76 : 90.24, borderRadius: 22 })}
      variant="cardHeaderLarge"
      color="text"
    />
  );
});

/** A segmented control across the whole width. */
export function MultiSwitchButtons({
  data,
  selectedIndex,
  onSelectedSwitch,
  disabled,
}: {
  /**
   * Items share the width equally. Three of them still get labels of size 14, while a fourth
   * brings all labels down to 10.
   */
  data: Item[];
  selectedIndex: number;
  onSelectedSwitch: (index: number) => void;
  disabled?: boolean;
}) {
  const { colors, borderRadii } = useMfTheme();
  return (
    <Segments
      items={data}
      selectedIndex={selectedIndex}
      onSelect={onSelectedSwitch}
      disabled={disabled}
      style={{ borderWidth: 0.5, borderColor: colors.black, borderRadius: borderRadii.l }}
      itemStyle={(index, isSelected) => [
        { flex: 1, height: 44 },
        index > 0 && { borderLeftWidth: 0.5, borderColor: colors.black },
        disabled && !isSelected && { opacity: 0.5 },
      ]}
      // Of many segments, each is narrow.
      variant={data.length > 3 ? 'text10' : 'cardHeaderLarge'}
      color="text"
    />
  );
}

/** A switch of two segments whose size follows the width of the window. */
const SegmentSwitchButtons = memo(function SegmentSwitchButtons({
  data,
  selectedSwitchBtn,
  onSelectSwitchBtn,
  alignment = 'center',
}: {
  data: Item[];
  selectedSwitchBtn: number;
  onSelectSwitchBtn: (index: number) => void;
  /**
   * Places the control within its parent, which matters because its width is less than the
   * window's.
   */
  alignment?: ViewStyle['alignSelf'];
}) {
  const { colors, borderRadii } = useMfTheme();
  // A window of 410 gives 250. The height would then be 250 / 5.7, about 43.9, so the minimum of
  // 46 applies; it does so up to a window of about 430.
  const width = useWindowDimensions().width / 1.64;
  // Colours both the outline and the divider. The divider is a right border that the last item
  // skips, so it doesn't double the outline.
  const primary = { borderColor: colors.primary };
  return (
    <Segments
      items={data}
      selectedIndex={selectedSwitchBtn}
      onSelect={onSelectSwitchBtn}
      style={[
        { width, height: Math.max(width / 5.7, 46), alignSelf: alignment, borderWidth: 0.5 },
        { borderRadius: borderRadii.l },
        primary,
      ]}
      itemStyle={index => [
        { flex: 1 },
        index < data.length - 1 && { borderRightWidth: 1 },
        primary,
      ]}
      variant="switchBtn"
      color="title"
    />
  );
});

export default SegmentSwitchButtons;
