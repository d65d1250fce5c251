import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsInFront } from './navigation';
import { takeTurn } from './overlayTurns';
import { TapShield, useTapShield, useWindow } from './TapShield';

interface TopWindowProps {
  open: boolean;
  children: ReactNode;
}

/**
 * Shows its children over the whole screen, its header and its tabs. The system gets one modal at a
 * time, because iOS loses or jams those that overlap: a later window waits until the former has gone,
 * and one that opens from within another is drawn over it in the same modal.
 */
export function TopWindow(props: TopWindowProps) {
  const around = useContext(OpenWindow);
  return around ? <WindowAbove {...props} around={around} /> : <ModalWindow {...props} />;
}

/** The back key belongs to what opened last, also when that does nothing with it. */
export function useBackKey(visible: boolean, onPress?: () => void) {
  const around = useContext(OpenWindow);
  const press = useRef(onPress);
  press.current = onPress;
  useEffect(() => {
    if (visible) return around?.takeBackKey(() => press.current?.());
  }, [around, visible]);
}

class ModalContent {
  private readonly backKeys: (() => void)[] = [];

  constructor(
    /** Draws a layer over all others, or takes it away. */
    readonly draw: (id: string, layer: ReactNode) => void,
  ) {}

  takeBackKey(press: () => void): () => void {
    this.backKeys.push(press);
    return () => void this.backKeys.splice(this.backKeys.indexOf(press), 1);
  }

  pressBack() {
    this.backKeys.at(-1)?.();
  }
}

const OpenWindow = createContext<ModalContent | undefined>(undefined);

function ModalWindow({ open, children }: TopWindowProps) {
  // The window begins where the page does, and places count from there: on an older Android below the status bar.
  const isUnderBars = useSafeAreaInsets().top > 0;
  const [hasTurn, setHasTurn] = useState(false);
  const [layers, setLayers] = useState<[string, ReactNode][]>([]);
  const [content] = useState(
    () => new ModalContent((id, layer) => setLayers(all => withLayer(all, id, layer))),
  );

  // An iPhone shows no window of a page that another one covers, and all later ones would wait for it. What shows already
  // leaves in its own time.
  const canShow = useIsInFront() || Platform.OS === 'android';
  const isDue = open && (canShow || hasTurn);

  useEffect(() => {
    if (!isDue) return;
    const giveBack = takeTurn(() => setHasTurn(true));
    return () => {
      setHasTurn(false);
      giveBack();
    };
  }, [isDue]);

  const isShown = open && hasTurn;
  useWindow(isShown);
  if (!isShown) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent={isUnderBars}
      navigationBarTranslucent={isUnderBars}
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={() => content.pressBack()}
    >
      <OpenWindow value={content}>
        <TapShield>
          <View
            // Else the phone draws no view for it, and VoiceOver's gesture "back" finds none.
            collapsable={false}
            style={styles.whole}
            onAccessibilityEscape={() => content.pressBack()}
          >
            {[['', children] as const, ...layers].map(([id, layer], place) => (
              // Screen readers reach the layer on top alone: phones know no `aria-modal`.
              <View
                key={id}
                aria-hidden={place < layers.length}
                collapsable={false}
                style={styles.layer}
              >
                {layer}
              </View>
            ))}
          </View>
        </TapShield>
      </OpenWindow>
    </Modal>
  );
}

/** What it shows is drawn by the window around it: a context that begins between the two doesn't reach it. */
function WindowAbove({ open, children, around }: TopWindowProps & { around: ModalContent }) {
  const id = useId();
  useLayoutEffect(() => around.draw(id, open ? children : null), [around, id, open, children]);
  useLayoutEffect(() => () => around.draw(id, null), [around, id]);
  useTapShield(open);
  return null;
}

function withLayer(
  all: [string, ReactNode][],
  id: string,
  layer: ReactNode,
): [string, ReactNode][] {
  const isDrawn = all.some(([drawn]) => drawn === id);
  if (!layer) return isDrawn ? all.filter(([drawn]) => drawn !== id) : all;
  if (!isDrawn) return [...all, [id, layer]];
  return all.map(entry => (entry[0] === id ? [id, layer] : entry));
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
