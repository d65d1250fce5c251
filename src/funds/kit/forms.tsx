import { type ComponentProps, memo, type ReactNode, type Ref, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  type StyleProp,
  type TextInput as TextInputHandle,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { usePageWidth } from '../../common/pageSides';
import { useOpenedPlace } from '../../common/ScrollArea';
import { Box, Text, TextInput, useMfTheme } from './base';
import { CheckboxIcon, RadioBtn } from './icons';
import { Picture } from './pictures/Picture';
import { Fonts, palette } from './theme';

import { useUnfolding } from './useUnfolding';

interface DropdownInputProps<Item> extends Omit<TextInputProps, 'value' | 'style'> {
  items: readonly Item[];
  /** The chosen record; the caller keeps it. */
  value?: Item | null;
  onSelectItem: (item: Item, index: number) => void;
  /** The field of a record that is shown; without it, its `label`. */
  labelKey?: keyof Item;
  topLabel?: string;
  bottomLabel?: string;
  inputRef?: Ref<TextInputHandle>;
  half?: boolean;
  textInputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A field that opens a list of choices below itself. */
export const DropdownInput = memo(Dropdown) as typeof Dropdown;

function Dropdown<Item extends object>({
  items,
  value,
  onSelectItem,
  labelKey = 'label' as keyof Item,
  topLabel,
  bottomLabel,
  editable = false,
  inputRef,
  half,
  textInputStyle,
  containerStyle,
  ...input
}: DropdownInputProps<Item>) {
  const width = usePageWidth();
  const { isOpen, toggle } = useUnfolding();
  const labelOf = (item: Item) => String(item[labelKey] ?? '');
  const label = value ? labelOf(value) : '';
  const shown = label || '-- Select --';

  function choose(index: number) {
    toggle();
    const item = items[index];
    if (item) onSelectItem(item, index);
  }

  return (
    <Box marginBottom="s" style={[half && { width: width / 2.37 }, containerStyle]}>
      {topLabel && (
        <Text variant="smallText" marginBottom="xs">
          {topLabel}
        </Text>
      )}
      <Pressable
        role="combobox"
        aria-label={topLabel ?? 'Choose'}
        aria-valuetext={shown}
        aria-expanded={isOpen}
        onPress={toggle}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          minHeight={44}
          borderBottomWidth={0.5}
          borderColor="text"
          paddingLeft="xs"
        >
          {editable ? (
            <TextInput
              ref={inputRef}
              aria-label={topLabel}
              value={label}
              autoCapitalize="none"
              maxLength={15}
              style={[fieldText, textInputStyle]}
              {...input}
            />
          ) : (
            <Text style={[fieldText, textInputStyle]}>{shown}</Text>
          )}
          <Picture
            name={isOpen ? 'upArrow' : 'downArrow'}
            width={14}
            height={7}
            style={{ marginRight: 8 }}
          />
        </Box>
      </Pressable>
      {bottomLabel && <Text variant="smallText">{bottomLabel}</Text>}
      {isOpen && <Choices labels={items.map(labelOf)} chosen={label} onChoose={choose} />}
    </Box>
  );
}

const fieldText = {
  flex: 1,
  paddingVertical: 0,
  fontSize: 18,
  fontFamily: Fonts.regular,
  color: palette.darkCharcoal,
} as const;

/** A long list opens fast: so many choices are drawn at once, and more as the customer comes near them. */
const STEP = 40;
const CHOICE_HEIGHT = 44;

function Choices({
  labels,
  chosen,
  onChoose,
}: {
  labels: string[];
  chosen: string;
  onChoose: (index: number) => void;
}) {
  const place = useOpenedPlace();
  const [drawn, setDrawn] = useState(STEP);

  function drawMore({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const needed = Math.ceil(nativeEvent.contentOffset.y / CHOICE_HEIGHT) + STEP / 2;
    if (needed > drawn) setDrawn(needed + STEP);
  }

  return (
    <Box
      ref={place}
      padding="s"
      maxHeight={220}
      backgroundColor="white"
      shadowColor="black"
      shadowOffset={{ width: 0, height: 2 }}
      shadowOpacity={0.15}
      shadowRadius={4}
      elevation={3}
    >
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={50}
        onScroll={drawMore}
      >
        {labels.slice(0, drawn).map((label, index) => (
          <Choice
            // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and the list stays
            key={index}
            label={label}
            isChosen={label === chosen}
            index={index}
            onChoose={onChoose}
          />
        ))}
        {/* The list has its full height from the start, so that a fling can go far. */}
        <Box height={Math.max(labels.length - drawn, 0) * CHOICE_HEIGHT} />
      </ScrollView>
    </Box>
  );
}

const Choice = memo(
  ({
    label,
    isChosen,
    index,
    onChoose,
  }: {
    label: string;
    isChosen: boolean;
    index: number;
    onChoose: (index: number) => void;
  }) => (
    <Pressable
      role="option"
      aria-selected={isChosen}
      onPress={() => onChoose(index)}
      style={[choice, isChosen && { backgroundColor: '#F5F5F5' }]}
    >
      <Text variant="text18">{label}</Text>
    </Pressable>
  ),
);

const choice = { minHeight: CHOICE_HEIGHT, padding: 5, justifyContent: 'center' } as const;

/** A row that can be chosen, called by the texts in it; the others of its group are at the caller's. */
export function RadioRow({
  selected,
  onPress,
  children,
  separator,
  style,
}: {
  selected: boolean;
  onPress: () => void;
  children: ReactNode;
  /** Draws a line below. */
  separator?: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <>
      <Pressable role="radio" aria-checked={selected} onPress={onPress} style={[radioRow, style]}>
        <RadioBtn selected={selected} />
        <Box marginLeft="s" flexShrink={1}>
          {children}
        </Box>
      </Pressable>
      {separator && <Box borderBottomWidth={0.5} borderColor="border" marginVertical="xs" />}
    </>
  );
}

const radioRow = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 44,
  paddingRight: 20,
} as const;

export interface RadioItem {
  id: number;
  label: string;
  subLabel?: string;
  value?: string | number;
}

interface RadioGroupProps {
  data: RadioItem[];
  selectedRadioObj?: RadioItem | null;
  /** The item whose label takes the segment's colour. */
  selectedIndex?: number;
  onSelectRadio: (index: number, item: RadioItem) => void;
  textVariant?: ComponentProps<typeof Text>['variant'];
  fontSize?: number;
  /** Side by side instead of one below the other. */
  half?: boolean;
  radioViewStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  separator?: boolean;
  flexShrink?: number;
}

export function RadioGroup({
  data,
  selectedRadioObj,
  selectedIndex,
  onSelectRadio,
  textVariant = 'cardHeader',
  fontSize,
  half,
  radioViewStyle,
  containerStyle,
  separator,
  flexShrink,
}: RadioGroupProps) {
  return (
    <Box
      role="radiogroup"
      flexDirection={half ? 'row' : 'column'}
      justifyContent="space-between"
      style={containerStyle}
    >
      {data.map((item, index) => (
        <RadioRow
          key={item.id}
          selected={item.label === selectedRadioObj?.label}
          onPress={() => onSelectRadio(index, item)}
          separator={separator && index < data.length - 1}
          style={[{ flexShrink }, radioViewStyle]}
        >
          <Text
            variant={textVariant}
            color={index === selectedIndex ? 'primary' : 'text'}
            {...(fontSize && { fontSize })}
          >
            {item.label}
          </Text>
        </RadioRow>
      ))}
    </Box>
  );
}

export const CheckboxField = memo(function CheckboxField({
  value,
  onValueChange,
  borderColor,
  name,
}: {
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** A black outline instead of a grey one. */
  borderColor?: boolean;
  /** What a screen reader calls it. */
  name?: string;
}) {
  const { colors, borderRadii } = useMfTheme();
  const empty = {
    width: 24,
    height: 24,
    borderRadius: borderRadii.xs,
    borderWidth: 0.5,
    borderColor: borderColor ? colors.black : colors.toolTipBorder,
  };
  return (
    <Pressable
      role="checkbox"
      aria-checked={value}
      aria-label={name}
      // Room for a finger that takes none on the page.
      style={{ padding: 10, margin: -10 }}
      onPress={() => onValueChange(!value)}
    >
      {value ? <CheckboxIcon /> : <Box style={empty} />}
    </Pressable>
  );
});
