import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '../../common/Text';
import { IconButton } from '../../shell/kit/Button';
import { DashedLine } from '../../shell/kit/Lines';
import { colors, text } from '../../shell/kit/look';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import type { Place } from '../core/geography';
import { placeOf } from '../core/journey';
import { isFollowing, pannedField } from '../core/panels';
import type { CabNavigation } from '../core/routes';
import { type LocationField, useCabDispatch, useCabState } from '../core/store';
import { fieldColors, Pin } from '../kit/Pin';
import { openPlacePicker } from './choosing';
import { FavouriteEditBox } from './FavouriteEditBox';
import { placeText } from './favourites';

/** Lies over the upper half of the map: the pickup, the drop, and the pin of the one that a pan moves. */
export function SearchBox() {
  const panned = useCabState(pannedField);
  const isOtherRide = useCabState(isFollowing);
  const [saved, setSaved] = useState<Place>();
  useEffect(restartSessionExpiry, []);

  if (isOtherRide) return null;
  return (
    <View style={styles.area}>
      <View style={styles.card}>
        <View style={styles.way}>
          <DashedLine upright dashColor={colors.muted} />
        </View>
        <PlaceRow field="pickup" onSave={setSaved} />
        <View style={styles.rule} />
        <PlaceRow field="dropoff" onSave={setSaved} />
      </View>
      {panned && (
        <View style={styles.pointer}>
          <View style={styles.line}>
            <DashedLine upright dashLength={5} dashGap={2} dashColor={colors.muted} />
          </View>
          <View style={styles.pin}>
            <Pin field={panned} />
          </View>
        </View>
      )}
      <FavouriteEditBox place={saved} onClose={() => setSaved(undefined)} />
    </View>
  );
}

const words = {
  pickup: { caption: 'Pickup from', empty: 'Pick From', star: 'Save the pickup' },
  dropoff: { caption: 'Drop at', empty: 'Drop At', star: 'Save the drop' },
};

interface PlaceRowProps {
  field: LocationField;
  onSave: (place: Place) => void;
}

function PlaceRow({ field, onSave }: PlaceRowProps) {
  const navigation = useNavigation<CabNavigation>();
  const dispatch = useCabDispatch();
  const place = useCabState(state => state[placeOf[field]]);
  const isActive = useCabState(state => state.activeField === field);
  const { height, fontScale } = useWindowDimensions();
  // Four lines of large text would cover the pin on a small phone.
  const lines = height / fontScale < 600 ? 1 : 2;
  const { caption, empty, star } = words[field];

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${caption} ${place ? placeText(place) : ''}`.trim()}
        style={styles.place}
        onPress={() => dispatch(openPlacePicker(navigation, field))}
      >
        <View style={[styles.dot, { backgroundColor: fieldColors[field] }]} />
        <View style={styles.words}>
          {isActive && place && <Text style={text.label}>{caption}</Text>}
          <Text numberOfLines={lines} style={place ? text.body : text.muted}>
            {place ? placeText(place) : empty}
          </Text>
        </View>
      </Pressable>
      {place && (
        <IconButton
          icon="star"
          name={star}
          size={20}
          color="#bfbfbf"
          onPress={() => onSave(place)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '50%',
    pointerEvents: 'box-none',
  },
  card: {
    // Over the pin.
    zIndex: 1,
    margin: 12,
    marginBottom: 0,
    borderRadius: 12,
    backgroundColor: colors.card,
    boxShadow: '0 2px 10px rgba(31, 39, 51, 0.25)',
  },
  /** From dot to dot. */
  way: { position: 'absolute', left: 18, top: '35%', bottom: '35%', flexDirection: 'row' },
  rule: { height: 1, marginLeft: 38, marginRight: 12, backgroundColor: colors.line },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 2 },
  place: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 48,
    paddingLeft: 14,
    paddingVertical: 6,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  words: { flex: 1 },
  line: { flex: 1, flexDirection: 'row' },
  /** Where there is too little room it reaches up behind the card: its point stays in the middle. */
  pin: { flexShrink: 0 },
  pointer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
});
