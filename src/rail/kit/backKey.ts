import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { BackHandler } from 'react-native';

/**
 * Takes the hardware back key while the screen has focus. Without an action the press does nothing.
 */
export function useAndroidBackButton(action?: () => void) {
  const latest = useRef(action);
  latest.current = action;
  useFocusEffect(
    useCallback(() => {
      const listener = BackHandler.addEventListener('hardwareBackPress', () => {
        latest.current?.();
        return true;
      });
      return () => listener.remove();
    }, []),
  );
}
