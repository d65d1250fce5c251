import { isBeforeRide } from './rideStates';
import type { LocationField, Offer, OlaState, Panel } from './store';

interface PanelRules {
  /** The fields above the map that can be changed, by a tap or by panning the map. */
  edits: LocationField[];
  /** The button that takes the map and the pickup back to where the phone is. */
  centreButton: 'usable' | 'disabled' | 'hidden';
}

const choosing: PanelRules = { edits: ['pickup', 'dropoff'], centreButton: 'usable' };
const riding: PanelRules = { edits: [], centreButton: 'hidden' };

/** What can be done on the map while a panel shows. */
export const panelRules: Record<Panel, PanelRules> = {
  TAXILIST: choosing,
  FAREVIEW: { edits: ['dropoff'], centreButton: 'disabled' },
  SEARCHDRIVER: riding,
  DRIVERDTL: riding,
  NONE: choosing,
};

/** A ride shows that may be another than the one that was chosen: the fields above the map aren't its places. */
export function isFollowing(state: OlaState): boolean {
  const { activeModalName, search } = state;
  if (activeModalName !== 'SEARCHDRIVER') return activeModalName === 'DRIVERDTL';
  return !showsWayOf(search?.offer, state);
}

/** The fields above the map still show the way that was offered. */
export function showsWayOf(offer: Offer | undefined, state: OlaState): offer is Offer {
  const { pickupLocation, dropoffLocation } = state;
  return offer !== undefined && offer.pickup === pickupLocation && offer.drop === dropoffLocation;
}

/** A field is about to get another place: who asks for a fare or a cab now would get it for the former. */
export function isPinAhead({ isMapMoving, awaited }: OlaState): boolean {
  return isMapMoving || awaited.pickup || awaited.dropoff;
}

/** The field that a pan of the map moves now. Its pin stands in the middle of the map. */
export function pannedField(state: OlaState): LocationField | undefined {
  const { activeField, editMode, activeModalName } = state;
  const isPanned = activeField === editMode && editMode !== undefined;
  return isPanned && panelRules[activeModalName].edits.includes(editMode) ? editMode : undefined;
}

/** What lies on the map at its place: the chosen ends of the way, but for the one whose pin stands in the middle. */
export function isMarked(state: OlaState, place: LocationField | 'here'): boolean {
  const { activeModalName, ride } = state;
  const isSearching = activeModalName === 'SEARCHDRIVER';
  const isComing = activeModalName === 'DRIVERDTL' && isBeforeRide(ride?.track.status ?? '');
  if (place === 'here') return isSearching || isComing;
  if (isFollowing(state) || (isSearching && place === 'dropoff')) return false;
  return pannedField(state) !== place;
}
