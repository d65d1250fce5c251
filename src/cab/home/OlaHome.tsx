import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTapShield } from '../../common/TapShield';
import { colors } from '../../shell/kit/look';
import { mayHaveBooked, tellMayBeBooked } from '../booking/booking';
import { FareView } from '../booking/FareView';
import { SearchDriverView } from '../booking/SearchDriverView';
import { TaxiListContainer } from '../booking/TaxiListContainer';
import { useDriverSearch } from '../booking/useDriverSearch';
import { addLiveRides, followLiveRide } from '../core/currentRide';
import { showAlert } from '../core/dialogs';
import { getCurrentLocation } from '../core/journey';
import { panelRules } from '../core/panels';
import { OlaUtil } from '../core/session';
import { type CabThunk, type Panel, useCabDispatch, useCabState } from '../core/store';
import { MapContainer } from '../map/MapContainer';
import { savedPlaces } from '../places/favourites';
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
  const panel = useCabState(state => state.activeModalName);
  useDriverSearch();

  useEffect(() => {
    dispatch(begin());
    savedPlaces.load();
  }, [dispatch]);

  if (!isLocated) return <FetchingLocationView />;
  return (
    <View style={styles.home}>
      <HomeHeader />
      <View style={[styles.map, panelRules[panel].edits.length > 0 && styles.way]}>
        <MapContainer />
        <SearchBox />
      </View>
      <FootPanel key={panel} panel={panel} />
    </View>
  );
}

function FootPanel({ panel }: { panel: Panel }) {
  const { bottom } = useSafeAreaInsets();
  const PanelView = panels[panel];
  useTapShield(PanelView);

  if (!PanelView) return null;
  return (
    <View style={[styles.panel, panel === 'DRIVERDTL' && styles.ride, { paddingBottom: bottom }]}>
      <PanelView />
    </View>
  );
}

/** A cab that may come, as the bank told at the sign-in, shows before all else: it needs no position of the phone. */
function begin(): CabThunk<Promise<void>> {
  return async dispatch => {
    dispatch(addLiveRides(OlaUtil.authObj?.rides ?? []));
    const isFollowed = await dispatch(followLiveRide());
    if (isFollowed === undefined) {
      dispatch(showAlert('Failed', 'Your ride could not be loaded. You find it in "My Rides".'));
    } else if (mayHaveBooked()) dispatch(tellMayBeBooked());
    await dispatch(getCurrentLocation(OlaUtil.position));
  };
}

const styles = StyleSheet.create({
  home: { flex: 1, backgroundColor: colors.card },
  map: { flex: 1 },
  // While pickup and drop can change, they also show on a turned phone: the panel, whose content scrolls, leaves them room.
  way: { minHeight: '40%' },
  // Lies over the foot of the map, whose corners show beside its own.
  panel: {
    flexShrink: 1,
    maxHeight: '55%',
    marginTop: -20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.card,
  },
  // On a turned phone nobody should have to scroll to the call for help.
  ride: { maxHeight: '75%' },
});
