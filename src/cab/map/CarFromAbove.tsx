import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** The cab on the map. Drawn turned, as not every phone's map turns its markers. */
export function CarFromAbove({ bearing = 0 }: { bearing?: number }) {
  return (
    <View style={[styles.room, { transform: [{ rotate: `${bearing}deg` }] }]}>
      <Svg width={22} height={44} viewBox="0 0 22 44">
        <Path d="M2 15H.8m19.2 0h1.2" stroke="#1f2733" strokeWidth={2.5} strokeLinecap="round" />
        <Path
          d="M2.5 10C2.5 4 5 1.5 11 1.5S19.5 4 19.5 10v26c0 4.5-2.5 6.5-8.5 6.5S2.5 40.5 2.5 36z"
          fill="#ffc629"
          stroke="#1f2733"
          strokeWidth={1.5}
        />
        <Path
          d="M4.5 15.5C6.5 12.5 15.5 12.5 17.5 15.5L16 20.5H6zM6 34h10l1.3 3.5c-2.8 1.5-9.8 1.5-12.6 0zM4.3 18.5 5.5 22v10l-1.2 2.5zm13.4 0L16.5 22v10l1.2 2.5z"
          fill="#1f2733"
        />
        <Path d="M5 5.5 7 4M17 5.5 15 4" stroke="#fff6d6" strokeWidth={2} strokeLinecap="round" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center' },
});
