import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FareView } from '../booking/FareView';
import { SearchDriverView } from '../booking/SearchDriverView';
import { TaxiListContainer } from '../booking/TaxiListContainer';
import { getCurrentLocation } from '../core/journey';
import { type Panel, useCabDispatch, useCabState } from '../core/store';
import { MapContainer } from '../map/MapContainer';
import { SearchBox } from '../places/SearchBox';
import { DriverDetails } from '../ride/DriverDetails';
import { FetchingLocationView } from '../start/FetchingLocationView';
import { HomeHeader } from './HomeHeader';

const panels: Record<Panel, ComponentType | undefined> = {
  TAXILIST: TaxiListContainer,
  FAREVIEW: FareView,
  SEARCHDRIVER: SearchDriverView,
  DRIVERDTL: DriverDetails,
  NONE: undefined,
};

/** Where the customer chooses his way and his cab, and follows his ride. */
export function OlaHome() {
  const dispatch = useCabDispatch();
  const isLocated = useCabState(state => state.mapRegion !== undefined);
  const PanelView = panels[useCabState(state => state.activeModalName)];

  useEffect(() => {
    dispatch(getCurrentLocation());
  }, [dispatch]);

  if (!isLocated) return <FetchingLocationView />;
  return (
    <View style={styles.home}>
      <HomeHeader />
      <View style={styles.map}>
        <MapContainer />
        <SearchBox />
      </View>
      {PanelView && <PanelView />}
    </View>
  );
}

const styles = StyleSheet.create({
  home: { flex: 1 },
  map: { flex: 1 },
});
