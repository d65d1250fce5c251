import { createContext, type ReactNode, use, useId, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../common/Icon';
import { Callout } from './Callout';
import { Text } from './Text';
import { palette } from './theme';

interface Bubble {
  /** The button that it belongs to. */
  owner: string;
  button: View | null;
  at: { x: number; y: number };
  place: BubblePlace;
  content: ReactNode;
}

/** On which side of its button a bubble shows. */
type BubblePlace = 'above' | 'below';

interface Bubbles {
  shown?: Bubble;
  toggle: (bubble: Omit<Bubble, 'at'>) => void;
}

const BubblesContext = createContext<Bubbles>({ toggle() {} });

/**
 * Place it around a page's content, inside what scrolls: the bubbles of the info buttons in it show over
 * the content, one at a time, and a touch beside the controls closes them.
 */
export function BubbleArea({
  children,
  style,
}: {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  const area = useRef<View>(null);
  const [width, setWidth] = useState(0);
  const [shown, show] = useState<Bubble>();

  function open(bubble: Omit<Bubble, 'at'>) {
    if (!area.current) return;
    bubble.button?.measureLayout(area.current, (x, y, itsWidth, itsHeight) => {
      const edgeOfButton = bubble.place === 'above' ? y : y + itsHeight;
      show({ ...bubble, at: { x: x + itsWidth / 2, y: edgeOfButton } });
    });
  }

  function toggle(bubble: Omit<Bubble, 'at'>) {
    if (shown?.owner === bubble.owner) show(undefined);
    else open(bubble);
  }

  return (
    <View
      ref={area}
      collapsable={false}
      style={style}
      onLayout={({ nativeEvent }) => {
        setWidth(nativeEvent.layout.width);
        // What has come in above it moves the button.
        if (shown) open(shown);
      }}
      onStartShouldSetResponder={() => shown !== undefined}
      onResponderGrant={() => show(undefined)}
    >
      <BubblesContext value={{ shown, toggle }}>{children}</BubblesContext>
      {shown && (
        <View style={styles.bubbles}>
          <Callout
            at={{ x: shown.at.x - edge, y: shown.at.y }}
            room={width - 2 * edge}
            place={shown.place}
            gap={0}
            style={styles.bubble}
          >
            {shown.content}
          </Callout>
        </View>
      )}
    </View>
  );
}

interface InfoButtonProps {
  /** What a screen reader calls it. */
  name: string;
  /** What its bubble says. */
  children: ReactNode;
  icon?: 'info' | 'help';
  color?: string;
  place?: BubblePlace;
  /** Told each time the bubble opens. */
  onOpen?: () => void;
}

/** A circled letter that opens a bubble, and closes it again. */
export function InfoButton(props: InfoButtonProps) {
  const { name, children: content, icon = 'info', color, place = 'above', onOpen } = props;
  const id = useId();
  const button = useRef<View>(null);
  const { shown, toggle } = use(BubblesContext);
  const isOpen = shown?.owner === id;

  function press() {
    if (!isOpen) onOpen?.();
    toggle({ owner: id, button: button.current, place, content });
  }

  return (
    <Pressable
      ref={button}
      accessibilityRole="button"
      accessibilityLabel={name}
      aria-expanded={isOpen}
      hitSlop={12}
      onPress={press}
    >
      <Icon name={icon} size={20} color={color ?? '#8593a8'} />
    </Pressable>
  );
}

/** The usual text of a bubble. */
export function BubbleText({ text }: { text: string }) {
  return <Text preset="fieldLabel" text={text} style={styles.text} />;
}

/** A bubble keeps off the edges of the area. */
const edge = 8;

const styles = StyleSheet.create({
  bubbles: { position: 'absolute', top: 0, left: edge, right: edge, zIndex: 1 },
  bubble: { maxWidth: 290 },
  text: { color: palette.white },
});
