import { memo, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TopWindow, useBackKey } from './TopWindow';
import { useKeyboardHeight } from './useKeyboardHeight';

export interface OverlayProps {
  visible: boolean;
  /** What a screen reader calls it. */
  name: string;
  /** A dialog in the centre, or a sheet from the bottom. */
  place?: 'centre' | 'bottom';
  /** Stays above the content while that scrolls. */
  header?: ReactNode;
  /** Scrolls when it is higher than the room that the screen and its keyboard leave. */
  children?: ReactNode;
  /** For children that scroll by themselves, like a FlatList. */
  ownScroll?: boolean;
  /** Stays below the content and above the keyboard: the buttons. */
  footer?: ReactNode;
  /** Another Overlay that opens over this one while this one stays. Beside it, it would wait. */
  above?: ReactNode;
  /** Without it, a tap beside the overlay does nothing. */
  onBackdropPress?: () => void;
  /** Without it, the hardware back key does nothing. */
  onBackPress?: () => void;
  backdropColor?: string;
  /** The look of the white box. */
  style?: StyleProp<ViewStyle>;
}

/** How far above the home indicator a dialog ends: its `bottom` counts from there. */
export const dialogMargin = 24;

/**
 * The base of all sheets and dialogs. It never closes itself: the caller clears `visible`. Of two that
 * are open at once the later one waits until the former has gone, unless it belongs to the former's
 * content, like the list of a picker on a sheet: then it opens over it.
 */
export function Overlay(props: OverlayProps) {
  const [isHere, setIsHere] = useState(false);
  // A keyboard that is open already would cover its foot. Its own fields bring it back.
  useLayoutEffect(() => {
    if (props.visible) Keyboard.dismiss();
  }, [props.visible]);

  return (
    <TopWindow open={props.visible || isHere}>
      <Layer {...props} onComeOrGo={setIsHere} />
    </TopWindow>
  );
}

function Layer({
  visible,
  name,
  place = 'centre',
  header,
  children,
  ownScroll = false,
  footer,
  above,
  onBackdropPress,
  onBackPress,
  backdropColor = 'rgba(0, 0, 0, 0.5)',
  style,
  onComeOrGo,
}: OverlayProps & { onComeOrGo: (isHere: boolean) => void }) {
  const insets = useSafeAreaInsets();
  // An open keyboard covers the home indicator.
  const bottom = useKeyboardHeight() > 0 ? 0 : insets.bottom;
  const [progress, isInPlace] = useProgress(visible, onComeOrGo);
  const entrance = useEntrance(progress, place);
  const atBottom = place === 'bottom';
  // It leaves with the name that it had.
  const shownName = useRef(name);
  if (visible) shownName.current = name;
  useBackKey(visible, onBackPress);

  return (
    <View style={[styles.layer, !isInPlace && styles.moving]}>
      <Animated.View
        style={[styles.backdrop, { backgroundColor: backdropColor, opacity: progress }]}
      />
      <Pressable
        aria-hidden
        accessible={false}
        tabIndex={-1}
        style={styles.backdrop}
        onPress={onBackdropPress}
      />
      <KeyboardAvoidingView
        behavior="padding"
        style={[
          styles.room,
          { paddingTop: insets.top + 24, pointerEvents: isInPlace ? 'box-none' : 'none' },
          { paddingLeft: insets.left, paddingRight: insets.right },
          // Not as padding: that is the keyboard's.
          atBottom ? styles.bottom : { marginBottom: bottom + dialogMargin },
        ]}
      >
        <Animated.View
          role="dialog"
          aria-modal
          aria-label={shownName.current}
          style={[
            styles.box,
            atBottom ? styles.sheet : styles.dialog,
            atBottom && { paddingBottom: bottom },
            style,
            entrance,
          ]}
        >
          <Kept leaving={!visible}>
            {header}
            {ownScroll ? (
              <View style={styles.content}>{children}</View>
            ) : (
              <ScrollView style={styles.content} keyboardShouldPersistTaps="handled">
                {children}
              </ScrollView>
            )}
            {footer}
          </Kept>
        </Animated.View>
      </KeyboardAvoidingView>
      {above}
    </View>
  );
}

/** Callers often drop their data together with `visible`; the overlay leaves as it was. */
const Kept = memo(
  ({ children }: { leaving: boolean; children: ReactNode }) => children,
  (_, next) => next.leaving,
);

/** Runs from 0 (away) to 1 (here) and back; also whether it has come to rest there. */
function useProgress(visible: boolean, onComeOrGo: (isHere: boolean) => void) {
  const [progress] = useState(() => new Animated.Value(0));
  const [hasCome, setHasCome] = useState(false);
  useEffect(() => {
    if (visible) onComeOrGo(true);
    const run = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: visible ? 240 : 160,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    run.start(({ finished }) => {
      setHasCome(visible);
      if (finished && !visible) onComeOrGo(false);
    });
    return () => run.stop();
  }, [visible, progress, onComeOrGo]);
  return [progress, visible && hasCome] as const;
}

function useEntrance(progress: Animated.Value, place: 'centre' | 'bottom') {
  const { height } = useWindowDimensions();
  const between = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  if (place === 'bottom') return { transform: [{ translateY: between(height, 0) }] };
  return { opacity: progress, transform: [{ scale: between(0.94, 1) }] };
}

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

const styles = StyleSheet.create({
  layer: fill,
  // Takes the presses itself: none reaches the screen below, or a button that leaves or has only begun to show, like
  // the second tap of a quick double one.
  moving: { pointerEvents: 'box-only' },
  backdrop: fill,
  room: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bottom: { justifyContent: 'flex-end' },
  box: { flexShrink: 1, overflow: 'hidden', backgroundColor: '#fff' },
  dialog: { width: '88%', maxWidth: 420, borderRadius: 16 },
  sheet: { width: '100%', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  content: { flexGrow: 0, flexShrink: 1 },
});
