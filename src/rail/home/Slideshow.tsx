import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { Slide } from '../core/session';

/** One picture after another, five seconds each. */
export function Slideshow({ slides }: { slides: Slide[] }) {
  const [slidePosition, setSlidePosition] = useState(0);
  const slide = slides[slidePosition];

  useEffect(() => {
    const timer = setInterval(
      () => setSlidePosition(position => (position + 1) % Math.max(slides.length, 1)),
      5000,
    );
    return () => clearInterval(timer);
  }, [slides]);

  if (!slide) return null;
  return (
    <Image
      accessibilityLabel={slide.title || slide.caption || 'Offer'}
      source={{ uri: slide.url }}
      style={styles.slide}
    />
  );
}

const styles = StyleSheet.create({
  slide: { width: '100%', aspectRatio: 300 / 120, borderRadius: 12 },
});
