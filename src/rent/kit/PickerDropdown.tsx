import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Overlay } from '../../common/Overlay';
import { useFaultPlace } from '../../common/ScrollArea';
import { Text } from '../../common/Text';
import { HeaderBar } from '../../shell/kit/HeaderBar';
import type { DropdownItem } from '../core/dropdownItem';
import { rentColors } from '../core/theme';
import { firstChoice, isSame, labelAmong } from './dropdownRules';
import { fieldLook } from './fields/fieldLook';
import { PickerRow } from './PickerRow';

interface PickerDropdownProps {
  items: DropdownItem[];
  /** The chosen item: its `name`, or its `id` where two may have one name. */
  value: string | undefined;
  config?: { label?: string; placeholder?: string };
  /** Only a list of one can do without it. */
  onItemSelect?: (item: DropdownItem) => void;
}

/**
 * The picker of the classic screens; the screen keeps the choice. With a single item there is nothing to pick:
 * that item is the choice, and the form begins with `firstChoice` too.
 */
export function PickerDropdown({ items, value, config, onItemSelect }: PickerDropdownProps) {
  const [isOpen, setOpen] = useState(false);
  const placeholder = config?.placeholder ?? 'Select';
  const caption = config ? config.label : 'Tagging';
  const chosen = firstChoice(items, value);
  const shown = chosen ? labelAmong(chosen, items) : placeholder;
  const place = useFaultPlace(!chosen);

  function pick(item: DropdownItem) {
    setOpen(false);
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
          <Text style={[fieldLook.text, !chosen && fieldLook.placeholder]}>{shown}</Text>
          <Icon name="chevronDown" size={20} color={rentColors.ink} />
        </Pressable>
      )}
      <Overlay
        visible={isOpen}
        name={caption ?? placeholder}
        header={<HeaderBar title={caption ?? placeholder} way="close" onLeave={close} />}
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
