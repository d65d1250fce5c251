import { type ReactNode, useRef, useState } from 'react';
import { Pressable, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dialogMargin, Overlay } from '../../common/Overlay';
import { Box, Text } from './base';
import { IconButton } from './IconButton';
import { Picture } from './pictures/Picture';

/** Three dots that open a menu beside them: below, or above where there is more room. */
export function DotsMenu({
  name,
  longest,
  children,
}: {
  /** What a screen reader calls the dots. */
  name: string;
  /** The height that the menu has at most. */
  longest: number;
  /** Gets what closes the menu, and the number of this opening. */
  children: (close: () => void, opening: number) => ReactNode;
}) {
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const dots = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [opening, setOpening] = useState(0);
  const [place, setPlace] = useState<ViewStyle>();

  function open() {
    dots.current?.measureInWindow((x, y, width, height) => {
      const foot = window.height - bottom;
      const above = y - top;
      const below = foot - y - height;
      const beside =
        below > Math.min(longest, above)
          ? { top: y + height, maxHeight: below }
          : { bottom: foot - y - dialogMargin, maxHeight: above };
      setPlace({ ...beside, right: window.width - x - width });
      setOpening(opening + 1);
      setIsOpen(true);
    });
  }

  const close = () => setIsOpen(false);
  return (
    <View ref={dots} collapsable={false}>
      <IconButton name={name} onPress={open}>
        <Picture name="ThreeDots" />
      </IconButton>
      <Overlay
        visible={isOpen}
        name="Actions"
        backdropColor="rgba(0, 0, 0, 0.15)"
        style={[panel, place]}
        onBackdropPress={close}
        onBackPress={close}
      >
        {children(close, opening)}
      </Overlay>
    </View>
  );
}

const panel = {
  position: 'absolute',
  width: 220,
  borderRadius: 8,
  boxShadow: '0 6px 18px rgba(0, 0, 0, 0.18)',
} as const;

/** What can be chosen in such a menu. */
export function MenuEntries<Action extends { key: string; label: string }>({
  actions,
  onChoose,
  empty,
}: {
  actions: Action[];
  onChoose: (action: Action) => void;
  /** Stands there when there is nothing to choose. */
  empty?: string;
}) {
  return (
    <Box role="menu" paddingVertical="xs">
      {actions.map(action => (
        <Pressable
          key={action.key}
          role="menuitem"
          onPress={() => onChoose(action)}
          style={menuEntry}
        >
          <Text variant="cardHeaderLarge" color="title">
            {action.label}
          </Text>
        </Pressable>
      ))}
      {actions.length === 0 && (
        <Box style={menuEntry}>
          <Text variant="cardHeaderLarge">{empty}</Text>
        </Box>
      )}
    </Box>
  );
}

const menuEntry = { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 } as const;
