import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Overlay } from '../../common/Overlay';
import { useFaultPlace } from '../../common/ScrollArea';
import type { DropdownItem } from '../core/dropdownItem';
import { rentColors } from '../core/theme';
import { isSame, labelAmong } from './dropdownRules';
import { PickerRow } from './PickerRow';

export interface PickerHandle {
  /** The `name` of the chosen item; empty while there is none. */
  getValue: () => string;
  isInputValueSelected: () => boolean;
}

interface PickerDropdownProps {
  items: DropdownItem[];
  /** The `name` of the item to begin with. */
  value?: string;
  config?: { label?: string; placeholder?: string };
  onItemSelect?: (item: DropdownItem) => void;
  ref?: Ref<PickerHandle>;
}

/**
 * The picker of the classic screens. It takes its first choice from the properties 300 ms after it
 * appears, once; with a single item there is nothing to pick and that item is the choice.
 */
export function PickerDropdown({ items, value, config, onItemSelect, ref }: PickerDropdownProps) {
  const [selected, setSelected] = useState<DropdownItem>();
  const [isOpen, setOpen] = useState(false);
  const placeholder = config?.placeholder ?? 'Select';
  const caption = config ? config.label : 'Tagging';
  const shown = (selected && labelAmong(selected, items)) || placeholder;
  const place = useFaultPlace(!selected);

  const current = useRef({ items, value });
  current.current = { items, value };
  useEffect(() => {
    const timer = setTimeout(() => {
      const { items: all, value: name } = current.current;
      const first = all.length === 1 ? all[0] : all.find(item => item.name === name);
      if (first) setSelected(first);
    }, 300);
    return () => clearTimeout(timer);
  }, []);

  useImperativeHandle(ref, () => ({
    getValue: () => selected?.name ?? '',
    isInputValueSelected: () => selected !== undefined,
  }));

  function pick(item: DropdownItem) {
    setOpen(false);
    setSelected(item);
    onItemSelect?.(item);
  }

  const close = () => setOpen(false);
  return (
    <View ref={place} collapsable={false}>
      {caption ? <Text style={styles.caption}>{caption}</Text> : null}
      {items.length === 1 ? (
        <View style={[styles.box, styles.fixed]}>
          <Text style={styles.text}>{` ${shown}`}</Text>
        </View>
      ) : (
        <Pressable
          accessibilityRole="combobox"
          accessibilityLabel={caption}
          accessibilityValue={{ text: shown }}
          aria-expanded={isOpen}
          disabled={items.length === 0}
          style={styles.box}
          onPress={() => setOpen(true)}
        >
          <Text numberOfLines={1} style={[styles.text, !selected && styles.placeholder]}>
            {shown}
          </Text>
          <Icon name="chevronDown" size={20} color={rentColors.ink} />
        </Pressable>
      )}
      <Overlay
        visible={isOpen}
        name={caption ?? placeholder}
        onBackdropPress={close}
        onBackPress={close}
      >
        {items.map((item, index) => (
          <PickerRow
            // biome-ignore lint/suspicious/noArrayIndexKey: two items may have the same id
            key={index}
            text={labelAmong(item, items)}
            isChosen={isSame(item, selected)}
            onPress={() => pick(item)}
          />
        ))}
      </Overlay>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { fontSize: 12, color: rentColors.hint },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderBottomWidth: 1,
    borderBottomColor: '#9aa3ad',
  },
  fixed: { borderBottomColor: rentColors.line },
  text: { flex: 1, fontSize: 15, color: '#1f262d' },
  placeholder: { color: rentColors.hint },
});
