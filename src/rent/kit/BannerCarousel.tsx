import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useIsInFront } from '../../common/navigation';
import { rentColors } from '../core/theme';

export interface Slide {
  id: number;
  /** Fills the width of the carousel and 120 of height. */
  picture: ReactNode;
  /** What a screen reader calls it. */
  name: string;
}

const showTime = 3000;

/** Shows one banner after the other by itself, and begins anew after the last. A swipe turns it too. */
export function BannerCarousel({
  images,
  nextPress,
}: {
  images: Slide[];
  /** Gets the `id` of the slide that was pressed. */
  nextPress?: (id: number) => void;
}) {
  const [width, setWidth] = useState(0);
  const strip = useRef<ScrollView>(null);
  const place = useRef(0);
  const isInFront = useIsInFront();
  const count = images.length;

  useEffect(() => {
    if (!width || !isInFront) return;
    const timer = setInterval(() => {
      const next = (Math.round(place.current / width) + 1) % count;
      strip.current?.scrollTo({ x: next * width, animated: true });
    }, showTime);
    return () => clearInterval(timer);
  }, [width, isInFront, count]);

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          place.current = nativeEvent.contentOffset.x;
        }}
      >
        {images.map(({ id, picture, name }) => (
          <View key={id} style={{ width }}>
            <Pressable
              accessibilityRole={nextPress ? 'button' : 'image'}
              accessibilityLabel={name}
              disabled={!nextPress}
              style={styles.picture}
              onPress={() => nextPress?.(id)}
            >
              {picture}
            </Pressable>
            <View style={styles.dots}>
              {images.map(other => (
                <View key={other.id} style={[styles.dot, other.id !== id && styles.otherDot]} />
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { height: 120, overflow: 'hidden', borderRadius: 12 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingTop: 10 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: rentColors.action },
  otherDot: { opacity: 0.4, transform: [{ scale: 0.6 }] },
});
