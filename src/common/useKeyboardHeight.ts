import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, Platform } from 'react-native';
import { useTapShield } from './TapShield';

/** How much of the window the keyboard covers; 0 while it is closed. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  // The buttons above it move with it.
  useTapShield(height);
  useEffect(() => {
    // It may have come before what asks here.
    setHeight(Keyboard.metrics()?.height ?? 0);
    // Only iOS tells before it moves the keyboard.
    const when = Platform.OS === 'ios' ? 'Will' : 'Did';
    const opened = (event: KeyboardEvent) => setHeight(event.endCoordinates.height);
    const listeners = [
      Keyboard.addListener(`keyboard${when}Show`, opened),
      Keyboard.addListener(`keyboard${when}Hide`, () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return height;
}
