import { Marker } from 'react-native-maps';
import type { Point } from '../core/geography';
import type { LocationField } from '../core/store';
import { Pin, pinHeight } from '../kit/Pin';

const names: Record<LocationField, string> = { pickup: 'Pick-up', dropoff: 'Drop' };

/** An iPhone's map puts the middle of a marker at its place: this lifts the point of the pin there. */
const lift = { x: 0, y: -pinHeight / 2 };

export function PlaceMarker({ field, place }: { field: LocationField; place: Point }) {
  return (
    <Marker title={names[field]} coordinate={place} centerOffset={lift}>
      <Pin field={field} />
    </Marker>
  );
}
