import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Overlay } from '../../common/Overlay';
import { useFaultPlace } from '../../common/ScrollArea';
import type { DropdownItem } from '../core/dropdownItem';
import { rentColors } from '../core/theme';
import { firstChoice, isSame, labelAmong } from './dropdownRules';
import { fieldLook } from './fields/fieldLook';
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
 * The picker of the classic screens. With a single item there is nothing to pick: that item is the choice, and
 * a form that keeps its values by itself begins with `firstChoice` too.
 */
export function PickerDropdown({ items, value, config, onItemSelect, ref }: PickerDropdownProps) {
  const [picked, setPicked] = useState<DropdownItem>();
  const [isOpen, setOpen] = useState(false);
  const placeholder = config?.placeholder ?? 'Select';
  const caption = config ? config.label : 'Tagging';
  const chosen = picked ?? firstChoice(items, value);
  const shown = chosen ? labelAmong(chosen, items) : placeholder;
  const place = useFaultPlace(!chosen);

  useImperativeHandle(ref, () => ({
    getValue: () => chosen?.name ?? '',
    isInputValueSelected: () => chosen !== undefined,
  }));

  function pick(item: DropdownItem) {
    setOpen(false);
    setPicked(item);
    onItemSelect?.(item);
  }

  const close = () => setOpen(false);
  return (
    <View ref={place} collapsable={false} style={fieldLook.picker}>
      {caption ? <Text style={fieldLook.label}>{caption}</Text> : null}
      {items.length === 1 ? (
        <View style={[fieldLook.box, fieldLook.locked]}>
          <Text style={fieldLook.text}>{shown}</Text>
        </View>
      ) : (
        <Pressable
          accessibilityRole="combobox"
          accessibilityLabel={caption}
          accessibilityValue={{ text: shown }}
          aria-expanded={isOpen}
          disabled={items.length === 0}
          style={fieldLook.box}
          onPress={() => setOpen(true)}
        >
          <Text numberOfLines={2} style={[fieldLook.text, !chosen && fieldLook.placeholder]}>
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
            isChosen={isSame(item, chosen)}
            onPress={() => pick(item)}
          />
        ))}
      </Overlay>
    </View>
  );
}
