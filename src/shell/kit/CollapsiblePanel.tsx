import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

/** Opens to the height of its content and closes again; closed content is out of reach. */
export function CollapsiblePanel({
  collapsed,
  children,
}: {
  collapsed: boolean;
  children: ReactNode;
}) {
  const [height] = useState(() => new Animated.Value(0));
  const [natural, setNatural] = useState(0);
  const settled = useRef(collapsed);

  useEffect(() => {
    const moving = settled.current !== collapsed;
    settled.current = collapsed;
    const run = Animated.timing(height, {
      toValue: collapsed ? 0 : natural,
      duration: moving ? (collapsed ? 300 : 270) : 0,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    run.start();
    return () => run.stop();
  }, [collapsed, natural, height]);

  return (
    <Animated.View
      aria-hidden={collapsed}
      importantForAccessibility={collapsed ? 'no-hide-descendants' : 'auto'}
      style={[styles.panel, { height }, collapsed && styles.closed]}
    >
      <View style={styles.content} onLayout={event => setNatural(event.nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  closed: { pointerEvents: 'none' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
