import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

/** A sign that can be pressed, with room for a finger around it. */
export function IconButton({
  name,
  onPress,
  style,
  children,
}: {
  /** What a screen reader calls it. */
  name: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  return (
    <Pressable role="button" aria-label={name} onPress={onPress} style={[room, style]}>
      {children}
    </Pressable>
  );
}

const room = {
  minWidth: 44,
  minHeight: 44,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
