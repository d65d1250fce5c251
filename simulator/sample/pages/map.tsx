/*
 * Draws a route from the town hall to a museum with a cab marker on it, computed once when the
 * module loads. The map moves by itself: its region is reported for the text below but never fed
 * back.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import MapView, { Marker, Polyline, type Region } from 'react-native-maps';
import { townHall } from '../../servers/maps/city';
import { findPlaces } from '../../servers/maps/places';
import { placeAlong, routeBetween } from '../../servers/maps/routes';

/**
 * If no museum is found, the town hall takes its place and the route starts and ends at the same
 * point.
 */
const [museum = townHall] = findPlaces('museum');
const route = routeBetween(townHall, museum);
/**
 * Separates the bearing, which turns the marker, from the fields that make up its coordinate.
 */
const { bearing, ...cab } = placeAlong(route, 0.6);

/** The phone's map with a route and a car on it. */
export default function MapPage() {
  const map = useRef<MapView>(null);
  const [region, setRegion] = useState<Region>();
  // initialRegion applies at mount only, so later renders don't undo a pan. The flight narrows
  // latitudeDelta from 0.04 to 0.01, a view four times closer, over 1000 milliseconds.
  return (
    <View style={styles.page}>
      <MapView
        ref={map}
        style={styles.map}
        initialRegion={{ ...townHall, latitudeDelta: 0.04, longitudeDelta: 0.02 }}
        onRegionChangeComplete={setRegion}
      >
        <Polyline coordinates={route} strokeWidth={3} strokeColor="#000" />
        <Marker coordinate={cab} anchor={{ x: 0.5, y: 0.5 }} rotation={bearing} title="Cab">
          <View style={styles.cab} />
        </Marker>
      </MapView>
      <Pressable
        accessibilityRole="button"
        style={styles.button}
        onPress={() =>
          map.current?.animateToRegion(
            { ...museum, latitudeDelta: 0.01, longitudeDelta: 0.005 },
            1000,
          )
        }
      >
        <Text>Fly to the museum</Text>
      </Pressable>
      <Text>{`${region?.latitude.toFixed(4)}, ${region?.longitude.toFixed(4)}`}</Text>
    </View>
  );
}

/**
 * The map needs flex: 1 to take the room left by the button and text; without a size it would not
 * be visible.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 60 },
  map: { flex: 1 },
  cab: { width: 12, height: 24, borderRadius: 4, backgroundColor: '#1f2733' },
  button: { padding: 16 },
});
