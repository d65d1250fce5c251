import {
  CommonActions,
  NavigationContext,
  type NavigationState,
  type ParamListBase,
  useFocusEffect,
} from '@react-navigation/native';
import { createContext, use, useCallback, useRef, useSyncExternalStore } from 'react';
import { BackHandler } from 'react-native';

type Dispatch = {
  dispatch: (action: ReturnType<typeof CommonActions.navigate> | ResetFrom) => void;
};
type ResetFrom = (state: NavigationState<ParamListBase>) => ReturnType<typeof CommonActions.reset>;

/**
 * Returns to the route's entry when it is on the stack, dropping what lies above it, and opens it on
 * top otherwise. The entry keeps its own parameters where the new ones don't name them.
 */
export function returnTo(navigation: Dispatch, name: string, params?: object): void {
  navigation.dispatch(CommonActions.navigate(name, params, { pop: true, merge: true }));
}

/** Drops the entry with this key and all that lie above it; the first entry of a stack stays. */
export function leaveFrom(navigation: Dispatch, key: string): void {
  navigation.dispatch(state => {
    const index = state.routes.findIndex(route => route.key === key);
    const routes = index < 0 ? state.routes : state.routes.slice(0, Math.max(index, 1));
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

/** For parts of a screen that take turns, like tabs: whether this one is shown. */
export const IsShownContext = createContext(true);

/**
 * What the phone's back key does while this screen is in front, and no other tab has its place. Without an
 * action it does nothing, also no step back.
 */
export function useScreenBackKey(onPress?: () => void): void {
  const latest = useRef(onPress);
  latest.current = onPress;
  const isShown = use(IsShownContext);
  useFocusEffect(
    useCallback(() => {
      if (!isShown) return;
      const listener = BackHandler.addEventListener('hardwareBackPress', () => {
        latest.current?.();
        return true;
      });
      return () => listener.remove();
    }, [isShown]),
  );
}

/** False while another screen lies over this one, or another tab has its place. */
export function useIsInFront(): boolean {
  const navigation = use(NavigationContext);
  const isShown = use(IsShownContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
      ];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true) && isShown;
}
