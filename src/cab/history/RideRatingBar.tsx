import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { Star } from '../kit/Star';

interface RideRatingBarProps {
  /** How many stars are filled. */
  position: number;
  selectedInPosition: (position: number) => void;
}

const stars = [1, 2, 3, 4, 5];

export function RideRatingBar({ position, selectedInPosition }: RideRatingBarProps) {
  return (
    <View accessibilityRole="radiogroup" style={styles.bar}>
      {stars.map(place => (
        <RideRatingStar
          key={place}
          position={place}
          rating={position}
          onPress={() => selectedInPosition(place)}
        />
      ))}
    </View>
  );
}

interface RideRatingStarProps {
  position: number;
  rating: number;
  onPress: () => void;
}

/** Jumps when it is pressed. */
function RideRatingStar({ position, rating, onPress }: RideRatingStarProps) {
  const [scale] = useState(() => new Animated.Value(1));

  function press() {
    scale.setValue(1.2);
    Animated.spring(scale, { toValue: 1, friction: 2, tension: 1, useNativeDriver: true }).start();
    onPress();
  }

  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={position === 1 ? '1 star' : `${position} stars`}
      accessibilityState={{ checked: position === rating }}
      aria-checked={position === rating}
      hitSlop={4}
      onPress={press}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <Star filled={rating >= position} size={40} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 8 },
});
