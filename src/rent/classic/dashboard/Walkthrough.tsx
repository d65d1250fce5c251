import {
  createContext,
  type ReactNode,
  use,
  useCallback,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '../../../common/Text';
import { Button, LinkButton } from '../../../shell/kit/Button';
import { colors, text } from '../../../shell/kit/look';

export interface WalkthroughStep {
  /** That of the `Spot` which it explains. */
  name: string;
  text: string;
}

const SpotsContext = createContext<Map<string, View> | undefined>(undefined);

/** Something that a walkthrough around the screen can point at. */
export function Spot({
  name,
  style,
  children,
}: {
  name: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const spots = use(SpotsContext);
  const mark = useCallback(
    (view: View | null) => {
      if (view) spots?.set(name, view);
      else spots?.delete(name);
    },
    [spots, name],
  );
  return (
    <View ref={mark} collapsable={false} style={style}>
      {children}
    </View>
  );
}

interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Explains a screen spot by spot, while nothing on it can be pressed. What isn't there is left out. */
export function Walkthrough({
  steps,
  onStop,
  children,
}: {
  steps: WalkthroughStep[];
  /** The customer has seen the last step, or wants no more. */
  onStop: () => void;
  children: ReactNode;
}) {
  const room = useRef<View>(null);
  const window = useWindowDimensions();
  const [spots] = useState(() => new Map<string, View>());
  const [present, setPresent] = useState<WalkthroughStep[]>([]);
  const [index, setIndex] = useState(0);
  const [frame, setFrame] = useState<Frame>();
  const step = present[index];

  // biome-ignore lint/correctness/useExhaustiveDependencies: it explains what was there when it began
  useLayoutEffect(() => setPresent(steps.filter(({ name }) => spots.has(name))), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the spots move when the window turns
  useLayoutEffect(() => {
    const spot = step && spots.get(step.name);
    if (!spot || !room.current) return;
    spot.measureLayout(room.current, (x, y, width, height) => {
      // Of what reaches below the fold the beginning will do.
      setFrame({ x, y, width, height: Math.min(height, window.height * 0.25) });
    });
  }, [spots, step, window.width, window.height]);

  /** Who comes back to the screen later finds it free. */
  function stop() {
    setPresent([]);
    onStop();
  }

  return (
    <View ref={room} collapsable={false} style={styles.room}>
      {/* Not for screen readers, to which phones hand on no `aria-modal`. */}
      <View aria-hidden={step !== undefined} collapsable={false} style={styles.room}>
        <SpotsContext value={spots}>{children}</SpotsContext>
      </View>
      {step && frame && (
        <View style={styles.layer}>
          <Shade around={frame} />
          <View
            role="dialog"
            aria-modal
            aria-label={step.text}
            style={[styles.box, besides(frame, window.height)]}
          >
            <Text style={text.strong}>{step.text}</Text>
            <View style={styles.buttons}>
              {index < present.length - 1 && <LinkButton title="Skip" onPress={stop} />}
              <View style={styles.gap} />
              {index > 0 && (
                <Button small look="plain" title="Previous" onPress={() => setIndex(index - 1)} />
              )}
              {index < present.length - 1 ? (
                <Button small title="Next" onPress={() => setIndex(index + 1)} />
              ) : (
                <Button small title="Finish" onPress={stop} />
              )}
            </View>
          </View>
        </View>
      )}
    </View>
  );
}

/** Above or below the spot, where there is more room. */
function besides({ y, height }: Frame, windowHeight: number): ViewStyle {
  const isHigh = y + height / 2 < windowHeight / 2;
  return isHigh
    ? { top: Math.min(y + height + 16, windowHeight * 0.65) }
    : { bottom: windowHeight - y + 16 };
}

/** Dims everything but one spot. From one to the next it moves. */
function Shade({ around }: { around: Frame }) {
  const { width, height } = useWindowDimensions();
  const from = useRef(around);
  const [shown, setShown] = useState(around);

  useEffect(() => {
    const progress = new Animated.Value(0);
    const start = from.current;
    progress.addListener(({ value }) => {
      from.current = between(start, around, value);
      setShown(from.current);
    });
    const run = Animated.timing(progress, { toValue: 1, duration: 300, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [around]);

  return (
    <Svg width={width} height={height}>
      <Path
        fill="rgba(0, 0, 0, 0.6)"
        fillRule="evenodd"
        d={`M0 0H${width}V${height}H0z${outline(shown)}`}
      />
    </Svg>
  );
}

function between(from: Frame, to: Frame, progress: number): Frame {
  const part = (one: number, other: number) => one + (other - one) * progress;
  return {
    x: part(from.x, to.x),
    y: part(from.y, to.y),
    width: part(from.width, to.width),
    height: part(from.height, to.height),
  };
}

const margin = 4;
const corner = 12;

/** A rounded rectangle a little larger than the spot. */
function outline({ x, y, width, height }: Frame): string {
  const across = width + 2 * (margin - corner);
  const down = height + 2 * (margin - corner);
  const turn = (right: number, below: number) =>
    `a${corner} ${corner} 0 0 1 ${right * corner} ${below * corner}`;
  return `M${x - margin + corner} ${y - margin}h${across}${turn(1, 1)}v${down}${turn(-1, 1)}h${-across}${turn(-1, -1)}v${-down}${turn(1, -1)}z`;
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  box: {
    position: 'absolute',
    left: 16,
    right: 16,
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.card,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  gap: { flex: 1 },
});
