import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Chip } from '../../shell/kit/Chip';
import { Input } from '../../shell/kit/Field';
import { text } from '../../shell/kit/look';
import { Dialog, SheetBody } from '../../shell/kit/Sheet';
import type { Place } from '../core/geography';
import { useCabDispatch } from '../core/store';
import { placeText, saveFavourite } from './favourites';

interface FavouriteEditBoxProps {
  /** The place that gets a name. Without one the box is closed. */
  place?: Place;
  onClose: () => void;
}

/** Names a place, so that the customer finds it again in the search. */
export function FavouriteEditBox({ place, onClose }: FavouriteEditBoxProps) {
  return (
    <Dialog
      ownBody
      title="Save this place"
      visible={place !== undefined}
      onClose={onClose}
      onBackdropPress={onClose}
    >
      {place && <NameForm place={place} onClose={onClose} />}
    </Dialog>
  );
}

const names = ['Home', 'Work', 'Other'];

function NameForm({ place, onClose }: { place: Place; onClose: () => void }) {
  const dispatch = useCabDispatch();
  const [chosen, setChosen] = useState('Home');
  const [ownName, setOwnName] = useState('');
  const name = chosen === 'Other' ? ownName : chosen;

  function save() {
    onClose();
    dispatch(saveFavourite(place, name));
  }

  return (
    <SheetBody
      footer={
        <>
          <Button look="plain" title="CANCEL" onPress={onClose} />
          <Button look="primary" title="SAVE" disabled={name === ''} onPress={save} />
        </>
      }
    >
      <View accessibilityRole="radiogroup" style={styles.names}>
        {names.map(each => (
          <Chip
            oneOf
            key={each}
            label={each}
            chosen={each === chosen}
            onPress={() => setChosen(each)}
          />
        ))}
      </View>
      {chosen === 'Other' && (
        <Input
          autoFocus
          accessibilityLabel="Enter Location Name"
          placeholder="Enter Location Name"
          value={ownName}
          onChangeText={setOwnName}
        />
      )}
      <View>
        <Text style={text.strong}>{name}</Text>
        <Text style={text.muted}>{placeText(place)}</Text>
      </View>
    </SheetBody>
  );
}

const styles = StyleSheet.create({ names: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
