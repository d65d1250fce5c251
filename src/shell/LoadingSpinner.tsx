import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../common/Text';
import { AppStyles } from './appStyles';

interface LoadingSpinnerProps {
  color?: string;
  size?: number;
  /** How many bars stand in the circle. */
  count?: number;
  style?: StyleProp<ViewStyle>;
}

/** Bars in a circle that light up one after another and fade, beside the word "Loading". */
export function LoadingSpinner({
  color = 'rgb(0, 0, 0)',
  size = 40,
  count = 12,
  style,
}: LoadingSpinnerProps) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1200,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);

  const steps = Array.from({ length: count + 1 }, (_, step) => step);
  return (
    <View style={[styles.row, style]} accessibilityRole="progressbar" accessibilityLabel="Loading">
      <View style={{ width: size, height: size }}>
        {steps.slice(0, count).map(bar => {
          const opacity = turn.interpolate({
            inputRange: steps.map(step => step / count),
            outputRange: steps.map(
              step => 1 - ((step - 1 - bar + 2 * count) % count) / Math.max(count - 1, 1),
            ),
          });
          return (
            <Animated.View
              key={bar}
              style={[
                styles.spoke,
                { opacity, transform: [{ rotate: `${(bar * 360) / count}deg` }] },
              ]}
            >
              <View
                style={{
                  width: size / 10,
                  height: size / 4,
                  borderRadius: size / 20,
                  backgroundColor: color,
                }}
              />
            </Animated.View>
          );
        })}
      </View>
      <Text style={[styles.word, { color: AppStyles.fStyles.secondaryColor }]}>Loading</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  spoke: { position: 'absolute', width: '100%', height: '100%', alignItems: 'center' },
  word: { marginLeft: 20, fontSize: 14, fontWeight: 'bold', letterSpacing: 0.8 },
});
