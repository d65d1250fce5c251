import { StyleSheet } from 'react-native';
import MapView from 'react-native-maps';
import { useCabState } from '../core/store';

/** The map of the home. */
export function MapContainer() {
  const mapRegion = useCabState(state => state.mapRegion);
  return <MapView style={styles.map} initialRegion={mapRegion} />;
}

const styles = StyleSheet.create({ map: { flex: 1 } });
