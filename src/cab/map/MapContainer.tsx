import { useCallback, useEffect, useRef, useState } from 'react';
import { Dimensions, Platform, StyleSheet } from 'react-native';
import MapView, { type Details, Marker } from 'react-native-maps';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import type { Point, Region } from '../core/geography';
import { takePannedPoint } from '../core/journey';
import { isMarked, pannedField } from '../core/panels';
import { change, useCabDispatch, useCabState } from '../core/store';
import { CenterMapButton } from './CenterMapButton';
import { PlaceMarker } from './PlaceMarker';
import { PulsingDot } from './PulsingDot';
import { RideOnMap } from './RideOnMap';

/** The map of the home. Where the customer pans it by hand, its middle becomes the pickup or the drop. */
export function MapContainer() {
  const dispatch = useCabDispatch();
  const map = useRef<MapView>(null);
  const [isReady, setIsReady] = useState(false);
  const state = useCabState(all => all);
  const { activeModalName, ride, mapRegion, mapTarget } = state;
  const { currentLocation, pickupLocation, dropoffLocation } = state;
  const field = pannedField(state);
  const followed = activeModalName === 'DRIVERDTL' ? ride : undefined;

  /** The middle of the map as last known, and when the last flight ends. */
  const centre = useRef<Point | undefined>(mapRegion);
  const landing = useRef(0);
  /** Where it was taken last, until the customer moves it himself. */
  const goal = useRef<Region>(undefined);

  const flyTo = useCallback((region: Region) => {
    centre.current = region;
    goal.current = region;
    landing.current = Date.now() + flightTime + 500;
    map.current?.animateToRegion(region, flightTime);
  }, []);

  useEffect(restartSessionExpiry, []);
  useEffect(() => {
    if (mapTarget) flyTo(regionAround(mapTarget.place, mapTarget.zoomFactor));
  }, [mapTarget, flyTo]);

  function begin() {
    setIsReady(true);
    // The address may not have been found at the start.
    if (pickupLocation && !pickupLocation.description) {
      dispatch(takePannedPoint('pickup', pickupLocation));
    }
  }

  /** An iPhone's map doesn't tell who moves it. */
  function isByHand({ isGesture }: Details): boolean {
    return Platform.OS === 'ios' ? Date.now() > landing.current : isGesture === true;
  }

  /** A finger ends a flight: from now on it is the customer who moves the map. */
  function endFlight() {
    landing.current = 0;
    goal.current = undefined;
  }

  /** Behind a page with a keyboard, an older Android's map is low: what just fits then is seen from afar later. */
  function refit() {
    if (goal.current) flyTo(goal.current);
  }

  function depart(_region: Region, details: Details) {
    if (field && isByHand(details)) dispatch(change({ isMapMoving: true }));
  }

  function settle({ latitude, longitude }: Region, details: Details) {
    const middle = { latitude, longitude };
    const hasMoved = !isSamePlace(middle, centre.current);
    centre.current = middle;
    if (hasMoved && field && isByHand(details)) dispatch(takePannedPoint(field, middle));
    dispatch(change({ isMapMoving: false }));
  }

  return (
    <>
      <MapView
        ref={map}
        style={styles.map}
        initialRegion={mapRegion}
        rotateEnabled={false}
        pitchEnabled={false}
        toolbarEnabled={false}
        // Else an Android takes a marker that is touched to the middle, where the pin of another place may stand.
        moveOnMarkerPress={false}
        onLayout={refit}
        onTouchStart={endFlight}
        onMapReady={begin}
        onRegionChangeStart={depart}
        onRegionChangeComplete={settle}
      >
        {currentLocation && isMarked(state, 'here') && (
          <Marker title="You are here" coordinate={currentLocation} anchor={{ x: 0.5, y: 0.5 }}>
            <PulsingDot />
          </Marker>
        )}
        {pickupLocation && isMarked(state, 'pickup') && (
          <PlaceMarker field="pickup" place={pickupLocation} />
        )}
        {dropoffLocation && isMarked(state, 'dropoff') && (
          <PlaceMarker field="dropoff" place={dropoffLocation} />
        )}
        {isReady && followed && (
          <RideOnMap key={followed.rideId} track={followed.track} flyTo={flyTo} />
        )}
      </MapView>
      <CenterMapButton />
    </>
  );
}

const flightTime = 1000;

/** What the screen shows of the map around a place: more with a larger factor. */
function regionAround({ latitude, longitude }: Point, zoomFactor: number): Region {
  const { width, height } = Dimensions.get('window');
  const latitudeDelta = 0.0033 * zoomFactor;
  return { latitude, longitude, latitudeDelta, longitudeDelta: (latitudeDelta * width) / height };
}

/** Within a metre: a map rounds, and tells a region anew when only its size has changed. */
function isSamePlace(one: Point, other?: Point): boolean {
  const isClose = (side: keyof Point) => other && Math.abs(one[side] - other[side]) < 0.00001;
  return Boolean(isClose('latitude') && isClose('longitude'));
}

const styles = StyleSheet.create({ map: { flex: 1 } });
