import { useEffect, useLayoutEffect, useState } from 'react';
import {
  type KeyboardAvoidingViewProps,
  type LayoutChangeEvent,
  Platform,
  View,
} from 'react-native';
import { Keyboard, showField } from './keyboard';

/** Makes room for the keyboard as React Native does: its place is the one within its parent. */
export function KeyboardAvoidingView({
  behavior,
  keyboardVerticalOffset = 0,
  enabled = true,
  contentContainerStyle,
  style,
  onLayout,
  children,
  ...props
}: KeyboardAvoidingViewProps) {
  const [whole, setWhole] = useState({ y: 0, height: 0 });
  const [keyboardTop, setKeyboardTop] = useState<number>();

  useEffect(() => {
    const when = Platform.OS === 'ios' ? 'Will' : 'Did';
    const listeners = [
      Keyboard.addListener(`keyboard${when}Show`, ({ endCoordinates }) =>
        setKeyboardTop(endCoordinates.screenY),
      ),
      Keyboard.addListener(`keyboard${when}Hide`, () => setKeyboardTop(undefined)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  const { y, height } = whole;
  // Between its bars, an Android has already taken the keyboard's height from the window.
  const isAway =
    !enabled || keyboardTop === undefined || document.documentElement.dataset.bars === 'outside';
  const covered = isAway ? 0 : Math.max(y + height + keyboardVerticalOffset - keyboardTop, 0);

  function measure(event: LayoutChangeEvent) {
    const isShortened = behavior === 'height' && covered > 0;
    if (!isShortened) setWhole(event.nativeEvent.layout);
    onLayout?.(event);
  }

  useLayoutEffect(() => {
    if (covered > 0) showField();
  }, [covered]);

  const room = {
    padding: { paddingBottom: covered },
    height: covered > 0 && { height: height - covered, flexGrow: 0, flexBasis: 'auto' as const },
    position: undefined,
  };

  return (
    <View {...props} style={[style, behavior && room[behavior]]} onLayout={measure}>
      {behavior === 'position' ? (
        <View style={[contentContainerStyle, { bottom: covered }]}>{children}</View>
      ) : (
        children
      )}
    </View>
  );
}
