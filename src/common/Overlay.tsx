import {
  createContext,
  memo,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Easing,
  KeyboardAvoidingView,
  Modal,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { InsideOverlay, useTurn } from './overlayTurns';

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
  /** Another Overlay that opens over this one while this one stays. Elsewhere it would wait. */
  above?: ReactNode;
  /** Without it, a tap beside the overlay does nothing. */
  onBackdropPress?: () => void;
  /** Without it, the hardware back key does nothing. */
  onBackPress?: () => void;
  backdropColor?: string;
  /** The look of the white box. */
  style?: StyleProp<ViewStyle>;
}

/**
 * The base of all sheets and dialogs. It never closes itself: the caller clears `visible`. Of two that
 * are open at once the later one waits until the former has gone, unless it belongs to the former's
 * content, like the list of a picker on a sheet.
 */
export function Overlay(props: OverlayProps) {
  const below = useContext(Below);
  return below ? <OverlayAbove {...props} below={below} /> : <OverlayWindow {...props} />;
}

/** Where an overlay that lies over another one leaves what the back key does to it. */
type BackKey = RefObject<(() => void) | undefined>;

/** Set for what is given as `above`: it is drawn in the window of the overlay below. */
export const Below = createContext<BackKey | undefined>(undefined);

function OverlayWindow(props: OverlayProps) {
  const [onScreen, leaveScreen] = useTurn(props.visible);
  const backKey: BackKey = useRef(undefined);
  if (!onScreen) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={() => backKey.current?.()}
    >
      <Layer {...props} backKey={backKey} onGone={leaveScreen} />
    </Modal>
  );
}

function OverlayAbove({ below, ...props }: OverlayProps & { below: BackKey }) {
  const [onScreen, setOnScreen] = useState(false);
  if (props.visible && !onScreen) setOnScreen(true);
  if (!onScreen) return null;
  return <Layer {...props} backKey={below} onGone={() => setOnScreen(false)} />;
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
  backKey,
  onGone,
}: OverlayProps & { backKey: BackKey; onGone: () => void }) {
  const insets = useContext(SafeAreaInsetsContext);
  const progress = useProgress(visible, onGone);
  const entrance = useEntrance(progress, place);
  const keyOfAbove = useBackKey(backKey, visible, onBackPress);
  const atBottom = place === 'bottom';

  return (
    <View style={[styles.layer, !visible && styles.leaving]}>
      <Animated.View
        style={[styles.backdrop, { backgroundColor: backdropColor, opacity: progress }]}
      />
      <Pressable
        aria-hidden
        accessible={false}
        focusable={false}
        style={styles.backdrop}
        onPress={onBackdropPress}
      />
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.room, atBottom && styles.bottom, { paddingTop: (insets?.top ?? 0) + 24 }]}
      >
        <Animated.View
          role="dialog"
          aria-modal
          aria-label={name}
          style={[
            styles.box,
            atBottom ? styles.sheet : styles.dialog,
            atBottom && { paddingBottom: insets?.bottom ?? 0 },
            style,
            entrance,
          ]}
        >
          <InsideOverlay value={true}>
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
          </InsideOverlay>
        </Animated.View>
      </KeyboardAvoidingView>
      <Below value={keyOfAbove}>{above}</Below>
    </View>
  );
}

/** Callers often drop their data together with `visible`; the overlay leaves as it was. */
const Kept = memo(
  ({ children }: { leaving: boolean; children: ReactNode }) => children,
  (_, next) => next.leaving,
);

/** Runs from 0 (away) to 1 (here) and back. */
function useProgress(visible: boolean, onGone: () => void): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));
  const gone = useRef(onGone);
  gone.current = onGone;
  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: visible ? 240 : 160,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    run.start(({ finished }) => {
      if (finished && !visible) gone.current();
    });
    return () => run.stop();
  }, [visible, progress]);
  return progress;
}

function useEntrance(progress: Animated.Value, place: 'centre' | 'bottom') {
  const { height } = useWindowDimensions();
  const between = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  if (place === 'bottom') return { transform: [{ translateY: between(height, 0) }] };
  return { opacity: progress, transform: [{ scale: between(0.94, 1) }] };
}

/** The back key belongs to the overlay that lies on top. Gives the place for the one above this. */
function useBackKey(backKey: BackKey, visible: boolean, onBackPress?: () => void): BackKey {
  const above: BackKey = useRef(undefined);
  useEffect(() => {
    if (!visible) return;
    const press = () => (above.current ? above.current() : onBackPress?.());
    backKey.current = press;
    return () => {
      if (backKey.current === press) backKey.current = undefined;
    };
  }, [backKey, visible, onBackPress]);
  return above;
}

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

const styles = StyleSheet.create({
  layer: fill,
  // Takes the presses itself, so that none reaches a button that leaves or the screen below.
  leaving: { pointerEvents: 'box-only' },
  backdrop: fill,
  room: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 24,
    pointerEvents: 'box-none',
  },
  bottom: { justifyContent: 'flex-end', paddingBottom: 0 },
  box: { flexShrink: 1, overflow: 'hidden', backgroundColor: '#fff' },
  dialog: { width: '88%', maxWidth: 420, borderRadius: 16 },
  sheet: { width: '100%', borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  content: { flexGrow: 0, flexShrink: 1 },
});
