import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { recordsOf } from '../../common/reading';
import { useTapShield } from '../../common/TapShield';
import { Text } from '../../common/Text';
import { Button, IconButton } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { text } from '../../shell/kit/look';
import { gaTrackEvent } from '../core/analytics';
import { RailApi } from '../core/api';
import { type KnownPassenger, type Option, readPassenger } from '../core/records';
import type { ReplyRules } from '../core/replies';
import { RailData } from '../core/session';
import { useRailDialogs } from '../kit/useRailDialogs';
import {
  addPassenger,
  closeForm,
  describeAdult,
  describeChild,
  filterDuplicates,
  openForm,
  type Party,
  type PartyChange,
  removeAdult,
  removeChild,
} from './party';
import { TravellerDetails } from './TravellerDetails';
import type { TravellerForm } from './travellerForm';

const savedListRules: ReplyRules<KnownPassenger[]> = {
  none: { '205': [] },
  read(data) {
    const saved = recordsOf(data, readPassenger);
    return saved && filterDuplicates(saved);
  },
};

function getSavedList() {
  const { userId, bayUserId } = RailData.userDtl;
  return RailApi.getSavedList({ userId, bayUserId });
}

interface TravellerCardProps {
  party: Party;
  berthOptions: Option[];
  /** The meals to choose from; none where no meals are served. */
  foodOptions?: Option[];
  seniorCitizenApplicable: boolean;
  onChange: (change: PartyChange) => void;
}

/** Who travels: those who are listed already, and the one who is being entered. */
export function TravellerCard({ party, onChange, ...choices }: TravellerCardProps) {
  const { adults, children, form } = party;
  const asksMeal = choices.foodOptions !== undefined;
  const dialogs = useRailDialogs();
  /** Absent until it has come. */
  const [savedPassengerList, setSavedPassengerList] = useState<KnownPassenger[]>();
  // Each traveller who comes or goes moves what stands below.
  useTapShield([adults.length, children.length, form?.type].join());

  useEffect(() => {
    dialogs
      .askQuietly(getSavedList, savedListRules)
      .then(saved => saved && setSavedPassengerList(saved));
  }, [dialogs]);

  /** Asks once more for what hasn't come. Tells whether there is a list now. */
  async function loadSaved(): Promise<boolean> {
    const saved = savedPassengerList ?? (await dialogs.ask(getSavedList, savedListRules));
    if (saved) setSavedPassengerList(saved);
    return saved !== undefined;
  }

  function addTraveller(type: TravellerForm['type']) {
    if (form) gaTrackEvent('PASSENGERDTL_ADD_DETAILS');
    onChange(openForm(party, type, asksMeal));
  }

  function closeTraveller() {
    if (adults.length === 0) gaTrackEvent('PASSENGERDTL_ADD_DETAILS');
    onChange(closeForm(party, asksMeal));
  }

  return (
    <Card title="Traveller Information">
      <View>
        <Text style={text.label}>Name should be same as on Government ID proof.</Text>
        <Text style={text.label}>Click to add passenger or select from saved list.</Text>
      </View>
      {adults.map((adult, index) => (
        <TravellerRow
          key={describeAdult(adult)}
          sno={index + 1}
          name={describeAdult(adult)}
          onRemove={() => onChange({ party: removeAdult(party, index) })}
        />
      ))}
      {children.map((child, index) => (
        <TravellerRow
          key={describeChild(child)}
          sno={adults.length + index + 1}
          name={describeChild(child)}
          onRemove={() => onChange({ party: removeChild(party, index) })}
        />
      ))}
      {form && (
        <TravellerDetails
          {...choices}
          form={form}
          sno={adults.length + children.length + 1}
          savedPassengerList={savedPassengerList ?? []}
          loadSaved={loadSaved}
          onChange={changed => onChange({ party: { ...party, form: changed } })}
          onSavedSelect={known => onChange(addPassenger(party, known, asksMeal))}
          onClose={closeTraveller}
        />
      )}
      <View style={styles.row}>
        <Button
          small
          look="plain"
          title="Add child (0-4yrs)"
          style={styles.grow}
          onPress={() => addTraveller('KID')}
        />
        <Button
          small
          look="plain"
          title="Add adult (5+ Yrs)"
          style={styles.grow}
          onPress={() => addTraveller('ADULT')}
        />
      </View>
    </Card>
  );
}

function TravellerRow(props: { sno: number; name: string; onRemove: () => void }) {
  return (
    <View style={styles.row}>
      <Text style={text.strong}>#{props.sno}</Text>
      <Text style={[text.body, styles.grow]}>{props.name}</Text>
      <IconButton icon="delete" name={`Remove ${props.name}`} onPress={props.onRemove} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
});
