import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { BackHandler } from 'react-native';

/** While its screen has focus, the hardware back key does this and nothing else. */
export function useBackKey(onPress: () => void): void {
  const latest = useRef(onPress);
  latest.current = onPress;
  useFocusEffect(
    useCallback(() => {
      const listener = BackHandler.addEventListener('hardwareBackPress', () => {
        latest.current();
        return true;
      });
      return () => listener.remove();
    }, []),
  );
}
