import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  BackHandler,
  Easing,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useTapShield } from '../../common/TapShield';
import { palette } from './theme';

interface BottomSheetProps {
  show: boolean;
  height?: number;
  /** Without one, the page beside the sheet can be touched. */
  showBackdrop?: boolean;
  /** A press on the backdrop, or on the phone's back key; left out, that key leaves the page. */
  onOuterClick?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A panel that slides up over the foot of its page and stays part of it. */
export function BottomSheet(props: BottomSheetProps) {
  const { show, showBackdrop, onOuterClick, style, children } = props;
  const window = useWindowDimensions();
  const height = Math.min(props.height ?? 300, 0.9 * window.height);
  const [position] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const move = Animated.timing(position, {
      toValue: show ? 1 : 0,
      duration: show ? 350 : 250,
      easing: show ? Easing.bezier(0.28, 0, 0.63, 1) : Easing.cubic,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [show, position]);

  useBackPress(show && onOuterClick);
  // Its buttons stand elsewhere in another height.
  useTapShield(show && height);

  const bottom = position.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  // Its shadow would still reach the page from below.
  const opacity = position.interpolate({ inputRange: [0, 0.01, 1], outputRange: [0, 1, 1] });
  return (
    <>
      {showBackdrop && (
        <Pressable
          accessibilityLabel="Close"
          style={[styles.backdrop, { height: window.height }]}
          onPress={onOuterClick}
        />
      )}
      <Animated.View aria-hidden={!show} style={[styles.sheet, { height, bottom, opacity }, style]}>
        {children}
      </Animated.View>
    </>
  );
}

/** Takes the phone's back key from the page while there is something to press, unless another page lies above. */
function useBackPress(onPress: (() => void) | false | undefined) {
  const isActive = useIsFocused() && Boolean(onPress);
  const latest = useRef(onPress);
  latest.current = onPress;

  useEffect(() => {
    if (!isActive) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (latest.current) latest.current();
      return true;
    });
    return () => listener.remove();
  }, [isActive]);
}

const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: 'rgba(255, 255, 255, 0.35)',
  },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 2,
    elevation: 6,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: palette.white,
    boxShadow: '0px -16px 24px rgba(65, 65, 65, 0.1)',
  },
});
