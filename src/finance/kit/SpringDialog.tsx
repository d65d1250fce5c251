import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Overlay } from '../../common/Overlay';
import { palette } from './theme';

interface SpringDialogProps {
  visible: boolean;
  /** What a screen reader calls it. */
  name: string;
  /** The system's back key; the content has a way out that can be seen. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A white panel that springs up in the middle of the screen. */
export function SpringDialog({ visible, name, onClose, style, children }: SpringDialogProps) {
  const [scale] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const move = visible
      ? Animated.spring(scale, { toValue: 1, delay: 300, friction: 7, useNativeDriver: true })
      : Animated.timing(scale, { toValue: 0, duration: 300, useNativeDriver: true });
    move.start();
    return () => move.stop();
  }, [visible, scale]);

  return (
    <Overlay
      visible={visible}
      name={name}
      ownScroll
      backdropColor="rgba(105, 66, 66, 0.35)"
      style={styles.room}
      onBackPress={onClose}
    >
      <Animated.View style={[styles.panel, style, { transform: [{ scale }] }]}>
        {children}
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  room: { backgroundColor: 'transparent', overflow: 'visible' },
  panel: {
    flexShrink: 1,
    padding: 20,
    borderRadius: 20,
    backgroundColor: palette.white,
    boxShadow: '0px 12px 40px rgba(65, 65, 65, 0.25)',
  },
});
