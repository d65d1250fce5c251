import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '../../common/Icon';
import { Overlay } from '../../common/Overlay';
import { useFaultPlace } from '../../common/ScrollArea';
import { Text } from '../../common/Text';
import { rentColors } from '../core/theme';
import { chosenText, type DropdownConfig, type DropdownOption, rowText } from './dropdownRules';
import { fieldLook } from './fields/fieldLook';
import { PickerRow, rowHeight } from './PickerRow';

/** The months of a year still read well in it. */
const narrowest = 165;
/** As high as the main button with what is around it: no list lies on that. */
const footer = 74;

/** The drop-down list of the newer screens. The screen keeps the chosen row. */
export function RevampDropdown<Option extends DropdownOption>({
  label,
  options,
  value,
  config = {},
  screen,
  onItemSelect,
}: {
  /** Stands above the box. */
  label?: string;
  options: Option[];
  /** What stands in the box: the text of the chosen row. The screen keeps it. */
  value: string | undefined;
  config?: DropdownConfig;
  /** "AddAcc" puts a short list at the foot of the page. */
  screen?: string;
  onItemSelect: (option: Option) => void;
}) {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const box = useRef<View>(null);
  const [place, setPlace] = useState<{ top: number; left: number; width: number }>();
  const [isOpen, setOpen] = useState(false);
  const isShort = screen === 'AddAcc';
  const fitting = options.length > 3 ? 200 : options.length * rowHeight * window.fontScale;
  const height = isShort ? Math.min(120, fitting) : fitting;
  const textOf = (option: Option) => chosenText(option, options, config.screen);
  const chosen = options.find(option => textOf(option) === value);
  const around = useFaultPlace(!value);

  function open() {
    if (!Keyboard.isVisible()) return showList();
    // The page moves when the keyboard goes, and the box with it.
    const hiding = Keyboard.addListener('keyboardDidHide', () => {
      hiding.remove();
      requestAnimationFrame(showList);
    });
    Keyboard.dismiss();
  }

  function showList() {
    box.current?.measureInWindow((x, y, boxWidth, boxHeight) => {
      const width = Math.max(boxWidth, narrowest);
      const below = y + boxHeight + 2;
      const lowest = window.height - height - footer - bottom;
      const wanted = isShort ? lowest : below;
      const top = below <= lowest ? wanted : Math.max(y - height - 2, 0);
      setPlace({ top, left: Math.min(x, window.width - width), width });
      setOpen(true);
    });
  }

  function pick(option: Option) {
    setOpen(false);
    onItemSelect(option);
  }

  const close = () => setOpen(false);
  return (
    <View ref={around} collapsable={false}>
      {label && <Text style={fieldLook.label}>{label}</Text>}
      <Pressable
        ref={box}
        accessibilityRole="combobox"
        accessibilityLabel={config.placeholder}
        accessibilityValue={{ text: value }}
        aria-expanded={isOpen}
        disabled={options.length === 0}
        style={fieldLook.box}
        onPress={open}
      >
        <Text style={[fieldLook.text, !value && fieldLook.placeholder]}>
          {value || config.placeholder}
        </Text>
        <Icon name="chevronDown" size={20} color={rentColors.ink} />
      </Pressable>
      <Overlay
        visible={isOpen}
        name={config.placeholder ?? 'Choices'}
        backdropColor="transparent"
        style={[styles.list, place, { height }]}
        onBackdropPress={close}
        onBackPress={close}
      >
        {options.map((option, index) => (
          <PickerRow
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows may hold the same record
            key={index}
            text={rowText(option, options, config.screen)}
            isChosen={option === chosen}
            onPress={() => pick(option)}
          />
        ))}
      </Overlay>
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: rentColors.edge,
    boxShadow: '0 6px 18px rgba(32, 68, 108, 0.18)',
  },
});
