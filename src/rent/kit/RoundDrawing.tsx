import { StyleSheet, View } from 'react-native';
import { Drawing, type DrawingName } from './drawings';

/** A small picture in a circle. */
export function RoundDrawing({ name, size = 48 }: { name: DrawingName; size?: number }) {
  const isBust = name === 'person';
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2 },
        isBust && styles.bust,
      ]}
    >
      <Drawing name={name} size={size * (isBust ? 0.72 : 0.62)} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#FDEBD8',
  },
  /** Stands on the lower edge. */
  bust: { justifyContent: 'flex-end' },
});
