import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useKnown } from '../../common/bankCopy';
import { Icon, type IconName } from '../../common/Icon';
import { Text } from '../../common/Text';
import { useLock } from '../../common/useLock';
import { IconButton } from '../../shell/kit/Button';
import { Input } from '../../shell/kit/Field';
import { colors, text } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { showAlert, whileLoading } from '../core/dialogs';
import type { Place } from '../core/geography';
import { pairOf } from '../core/mapPlatform';
import type { CabScreenProps } from '../core/routes';
import { OlaUtil } from '../core/session';
import { useCabDispatch } from '../core/store';
import { Star } from '../kit/Star';
import { choosePlace } from './choosing';
import { savedPlaces } from './favourites';
import { placeOfSuggestion, placesNearby, type Suggestion, suggestPlaces } from './placeSearch';

const titles = { pickup: 'Enter pickup location', dropoff: 'Enter drop location' };

type Entry = Place | Suggestion;

/** The search for a place: by its name, among those nearby, or one that the customer has saved. */
export function PlacePicker({ navigation, route }: CabScreenProps<'PlacePicker'>) {
  const { field } = route.params;
  const dispatch = useCabDispatch();
  // Draws anew when they change.
  useKnown(savedPlaces);
  const [typed, setTyped] = useState('');
  /** Absent until something was looked for. */
  const [found, setFound] = useState<Entry[] | 'no answer'>();
  const latest = useRef(0);
  const { run } = useLock();
  const isFresh = typed === '' && !found;

  // The first answer may have got lost.
  useEffect(() => {
    savedPlaces.need();
  }, []);

  function search(text: string) {
    setTyped(text);
    if (text.length >= 2) show(suggestPlaces(text));
    else show(undefined);
  }

  /** What was looked for before, and has not been found yet, no longer matters. */
  async function show(search: Promise<Entry[] | undefined> | undefined) {
    latest.current += 1;
    const own = latest.current;
    if (!search) return setFound(undefined);
    const entries = await search;
    if (own === latest.current) setFound(entries ?? 'no answer');
  }

  async function choose(entry: Entry) {
    const place =
      'place_id' in entry ? await dispatch(whileLoading(() => placeOfSuggestion(entry))) : entry;
    if (place) dispatch(choosePlace(navigation, field, place));
    else dispatch(showAlert('Failed', 'Something went wrong please try again.'));
  }

  return (
    <Page
      title={titles[field]}
      onBack={navigation.goBack}
      banner={
        <View style={styles.search}>
          <Input
            autoFocus
            accessibilityLabel={titles[field]}
            placeholder={titles[field]}
            value={typed}
            onChangeText={search}
            end={
              typed ? (
                <IconButton icon="close" name="Clear" onPress={() => search('')} />
              ) : undefined
            }
          />
        </View>
      }
    >
      <View style={styles.list}>
        {isFresh && (
          <Row
            icon="locate"
            title="Current location"
            onPress={() => show(dispatch(whileLoading(placesNearby)))}
          />
        )}
        {isFresh &&
          OlaUtil.places.map((place, index) => (
            <Row
              // biome-ignore lint/suspicious/noArrayIndexKey: the same place may be saved twice
              key={index}
              isFavourite
              icon="place"
              title={place.description || place.formatted_address}
              address={place.formatted_address}
              onPress={() => run(() => choose(place))}
            />
          ))}
        {Array.isArray(found) &&
          found.map((entry, index) => (
            <Row
              // The shops of a mall share a point, and a place may come under two names: with one key, they would stay among
              // what is found next.
              // biome-ignore lint/suspicious/noArrayIndexKey: beside what it is, so that a press never goes to another place
              key={`${index} ${'place_id' in entry ? entry.place_id : pairOf(entry)}`}
              icon="place"
              title={entry.description ?? ''}
              onPress={() => run(() => choose(entry))}
            />
          ))}
        {found?.length === 0 && <Text style={styles.note}>No places found</Text>}
        {found === 'no answer' && (
          <Text style={styles.note}>Places can't be searched right now. Please try again.</Text>
        )}
      </View>
    </Page>
  );
}

interface RowProps {
  icon: IconName;
  title: string;
  address?: string;
  isFavourite?: boolean;
  onPress: () => void;
}

function Row({ icon, title, address, isFavourite, onPress }: RowProps) {
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
    >
      <Icon name={icon} size={22} color={colors.muted} />
      <View style={styles.words}>
        <Text style={address ? text.strong : text.body}>{title}</Text>
        {Boolean(address) && <Text style={text.label}>{address}</Text>}
      </View>
      {isFavourite && <Star filled size={20} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  search: {
    padding: 12,
    backgroundColor: colors.card,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  list: { borderRadius: 12, overflow: 'hidden', backgroundColor: colors.card },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  pressed: { backgroundColor: colors.shade },
  words: { flex: 1, gap: 2 },
  note: { padding: 24, textAlign: 'center', fontSize: 14, color: colors.muted },
});
