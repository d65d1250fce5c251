import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Overlay } from '../../common/Overlay';
import { rentColors } from '../core/theme';
import {
  chosenText,
  type DropdownConfig,
  type DropdownOption,
  listWidth,
  rowText,
} from './dropdownRules';

const rowHeight = 46;

/** The drop-down list of the newer screens. The screen keeps the chosen row. */
export function RevampDropdown<Option extends DropdownOption>({
  options,
  value,
  config = {},
  screen,
  onItemSelect,
}: {
  options: Option[];
  /** Stands in the box until a row is picked. */
  value?: string;
  config?: DropdownConfig;
  /** "AddAcc" puts a short list at the foot of the screen. */
  screen?: string;
  onItemSelect: (option: Option) => void;
}) {
  const window = useWindowDimensions();
  const box = useRef<View>(null);
  const [place, setPlace] = useState<{ top: number; left: number }>();
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState<Option>();
  const width = listWidth(config, window.width);
  const isShort = screen === 'AddAcc';
  const fitting = options.length > 3 ? 200 : options.length * rowHeight;
  const height = isShort ? 120 : fitting;
  const shown = chosen ? chosenText(chosen, config.screen) : value;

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
    box.current?.measureInWindow((x, y, _, boxHeight) => {
      const below = y + boxHeight + 2;
      const fits = below + height < window.height;
      const top = isShort ? window.height - height : fits ? below : Math.max(y - height - 2, 0);
      setPlace({ top, left: Math.min(x, window.width - width) });
      setOpen(true);
    });
  }

  function pick(option: Option) {
    setOpen(false);
    setChosen(option);
    onItemSelect(option);
  }

  const close = () => setOpen(false);
  return (
    <View>
      <Pressable
        ref={box}
        accessibilityRole="combobox"
        accessibilityLabel={config.placeholder}
        accessibilityValue={{ text: shown }}
        aria-expanded={isOpen}
        disabled={options.length === 0}
        style={styles.box}
        onPress={open}
      >
        <Text numberOfLines={1} style={[styles.text, !shown && styles.placeholder]}>
          {shown || config.placeholder}
        </Text>
        <Icon name="chevronDown" size={20} color={rentColors.ink} />
      </Pressable>
      <Overlay
        visible={isOpen}
        name={config.placeholder ?? 'Choices'}
        backdropColor="transparent"
        style={[styles.list, place, { width, height }]}
        onBackdropPress={close}
        onBackPress={close}
      >
        {options.map((option, index) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows may hold the same record
            key={index}
            accessibilityRole="menuitem"
            style={[styles.row, option === chosen && styles.chosen]}
            onPress={() => pick(option)}
          >
            <Text numberOfLines={1} style={[styles.text, option === chosen && styles.bold]}>
              {rowText(option, config.screen)}
            </Text>
          </Pressable>
        ))}
      </Overlay>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: '98%',
    height: 42,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: rentColors.line,
    borderRadius: 8,
    backgroundColor: '#fff',
  },
  text: { flex: 1, fontSize: 15, color: '#1f262d' },
  placeholder: { color: rentColors.hint },
  list: {
    position: 'absolute',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: rentColors.line,
    boxShadow: '0 6px 18px rgba(32, 68, 108, 0.18)',
  },
  row: { flexDirection: 'row', alignItems: 'center', height: rowHeight, paddingHorizontal: 12 },
  chosen: { backgroundColor: '#FDEBDC' },
  bold: { fontWeight: '700' },
});
