import { useEffect, useRef, useState } from 'react';
import { Marker, Polyline } from 'react-native-maps';
import { tellTimeAway } from '../core/currentRide';
import { showAlert } from '../core/dialogs';
import { getRegionFromCoordinates, type Point, type Region } from '../core/geography';
import { routeBetween } from '../core/mapPlatform';
import type { RideTrack } from '../core/records';
import { isBeforeRide } from '../core/rideStates';
import { useCabDispatch } from '../core/store';
import { CarFromAbove } from './CarFromAbove';
import { PlaceMarker } from './PlaceMarker';

interface RideOnMapProps {
  track: RideTrack;
  /** Moves the map. */
  flyTo: (region: Region) => void;
}

/** The cab of the ride that is followed and its way, anew whenever the operator tells where it is. */
export function RideOnMap({ track, flyTo }: RideOnMapProps) {
  const dispatch = useCabDispatch();
  const [way, setWay] = useState<Point[]>([]);
  const failures = useRef(0);
  const { driver, bearing } = track;
  const goal = goalOf(track);

  useEffect(() => {
    const end = goalOf(track)?.place;
    if (!end || !track.driver) return;
    flyTo(getRegionFromCoordinates([end, track.driver]));

    let isLatest = true;
    routeBetween(end, track.driver).then(found => {
      if (!isLatest) return;
      dispatch(tellTimeAway(found?.seconds));
      if (found) return setWay(found.points);
      // The way is asked for again with every position: one failure, as when the phone has slept, is no news.
      failures.current += 1;
      if (failures.current === 2) dispatch(showAlert('Error', 'The route could not be loaded.'));
    });
    return () => {
      isLatest = false;
    };
  }, [track, flyTo, dispatch]);

  return (
    <>
      {way.length > 0 && <Polyline coordinates={way} strokeWidth={3} strokeColor="#000000" />}
      {goal && <PlaceMarker {...goal} />}
      {driver && (
        <Marker title="Your cab" coordinate={driver} anchor={{ x: 0.5, y: 0.5 }}>
          <CarFromAbove bearing={bearing} />
        </Marker>
      )}
    </>
  );
}

/** The cab drives to the customer first, then with him. */
function goalOf({ status, pickup, drop }: RideTrack) {
  if (pickup && isBeforeRide(status)) return { field: 'pickup', place: pickup } as const;
  if (drop && status === 'IN_PROGRESS') return { field: 'dropoff', place: drop } as const;
  return undefined;
}
