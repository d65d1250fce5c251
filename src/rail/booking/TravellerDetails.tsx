import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { IconButton, LinkButton } from '../../shell/kit/Button';
import { TextField } from '../../shell/kit/Field';
import { colors, text } from '../../shell/kit/look';
import { PickerField } from '../../shell/kit/PickerField';
import { Tick } from '../../shell/kit/Tick';
import type { Gender, KnownPassenger, Option, PassengerEntry } from '../core/records';
import { RailData } from '../core/session';
import { useRailDialogs } from '../kit/useRailDialogs';
import { SavedListPanel } from './SavedListPanel';
import {
  endAge,
  entryOf,
  isInfant,
  needsBerth,
  offersChildBerth,
  seniorDiscount,
  type TravellerForm,
  toggleChildBerth,
} from './travellerForm';

const genders: [Gender, string][] = [
  ['M', 'Male'],
  ['F', 'Female'],
  ['T', 'Transgender'],
];

interface TravellerDetailsProps {
  form: TravellerForm;
  /** The number that the traveller will have in the list. */
  sno: number;
  berthOptions: Option[];
  /** The meals to choose from; none where no meals are served. */
  foodOptions?: Option[];
  seniorCitizenApplicable: boolean;
  savedPassengerList: KnownPassenger[];
  /** Tells whether the list of saved travellers can be shown. */
  loadSaved: () => Promise<boolean>;
  onChange: (form: TravellerForm) => void;
  onSavedSelect: (passenger: KnownPassenger) => void;
  onClose: () => void;
}

/** The traveller who is being entered. The buttons of the screen take him over. */
export function TravellerDetails(props: TravellerDetailsProps) {
  const { form, onChange, berthOptions, foodOptions } = props;
  const { type, passenger } = form;
  const dialogs = useRailDialogs();
  const [showsSaved, setShowsSaved] = useState(false);
  const discount = props.seniorCitizenApplicable ? seniorDiscount(form) : undefined;

  function change(values: Partial<PassengerEntry>) {
    onChange({ ...form, fault: undefined, passenger: { ...passenger, ...values } });
  }

  async function openSavedList() {
    if (await props.loadSaved()) setShowsSaved(true);
  }

  const errorOf = (field: keyof PassengerEntry) =>
    form.fault?.field === field ? form.fault.text : undefined;

  function explain(changed: { form: TravellerForm; notice?: string }) {
    onChange(changed.form);
    if (changed.notice) dialogs.showError(changed.notice);
  }

  return (
    <View style={styles.form}>
      <View style={styles.head}>
        <Text style={text.strong}>#{props.sno}</Text>
        <View accessibilityRole="radiogroup" style={styles.genders}>
          {genders.map(([gender, name]) => (
            <GenderChoice
              key={gender}
              name={name}
              chosen={gender === passenger.passengerGender}
              onPress={() => change({ passengerGender: gender })}
            />
          ))}
        </View>
        <IconButton icon="close" name="Close traveller" onPress={props.onClose} />
      </View>
      <TextField
        label="Name"
        action={<LinkButton title="Saved List" onPress={openSavedList} />}
        placeholder="Enter Passenger Name"
        maxLength={16}
        value={passenger.passengerName}
        error={errorOf('passengerName')}
        onChangeText={passengerName => change({ passengerName })}
      />
      <TextField
        label="Age"
        placeholder="Enter Age"
        inputMode="numeric"
        value={passenger.passengerAge}
        error={errorOf('passengerAge')}
        onChangeText={passengerAge => change({ passengerAge })}
        onBlur={() => explain(endAge(form))}
      />
      {discount && (
        <Tick
          label="Senior Citizen Discount"
          ticked={passenger.snrDiscountOpted}
          onPress={() => change({ snrDiscountOpted: !passenger.snrDiscountOpted })}
        >
          <Text style={text.label}>{discount}</Text>
          <Text style={text.label}>Carry a valid age proof ID during travel</Text>
        </Tick>
      )}
      {offersChildBerth(form) && (
        <View>
          <Text style={text.label}>Do you required berth for Child ?</Text>
          <Tick
            label="Berth required"
            ticked={form.childBerthFlag}
            onPress={() => explain(toggleChildBerth(form))}
          />
        </View>
      )}
      {type === 'KID' && (
        <Text style={styles.note}>
          Child traveller (betwen 0 and 4) names will not appear on ticket as they not charged and
          not provided seat.
        </Text>
      )}
      {needsBerth(form) && (
        <PickerField
          label="Berth Choice"
          title="Select Berth Choice"
          placeholder="Select Berth Choice"
          options={berthOptions}
          value={passenger.berth}
          error={errorOf('berth')}
          onSelect={(code, name) => change({ passengerBerthChoice: code, berth: name })}
        />
      )}
      {type === 'ADULT' && (
        <PickerField
          label="Select Nationality"
          title="Select Nationality"
          placeholder="Select Nationality"
          options={RailData.countries}
          value={passenger.country}
          selected={passenger.passengerNationality}
          error={errorOf('country')}
          onSelect={(code, name) => change({ passengerNationality: code, country: name })}
        />
      )}
      {type === 'ADULT' && foodOptions && (
        <PickerField
          label="Select Meal Preference"
          title="Select Meal Preference"
          placeholder="Meal Preference"
          options={foodOptions}
          value={passenger.passengerFoodChoiceLbl}
          error={errorOf('passengerFoodChoice')}
          onSelect={(code, name) =>
            change({ passengerFoodChoice: code, passengerFoodChoiceLbl: name })
          }
        />
      )}
      <SavedListPanel
        visible={showsSaved}
        savedPassengerList={props.savedPassengerList}
        onPassengerSelect={known => {
          // A small child needs nothing more, so the customer may choose further ones.
          if (!isInfant(entryOf(known))) setShowsSaved(false);
          props.onSavedSelect(known);
        }}
        onDone={() => setShowsSaved(false)}
      />
    </View>
  );
}

function GenderChoice(props: { name: string; chosen: boolean; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={props.chosen}
      hitSlop={6}
      style={[styles.gender, props.chosen && styles.chosen]}
      onPress={props.onPress}
    >
      <Text style={[styles.genderName, props.chosen && styles.chosenName]}>{props.name}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  form: { gap: 14, padding: 12, borderRadius: 10, backgroundColor: colors.shade },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  genders: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  gender: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 9, borderRadius: 16 },
  chosen: { backgroundColor: '#e4e9fb' },
  genderName: { fontSize: 13, fontWeight: '600', color: '#6b6b6b' },
  chosenName: { color: '#273c8e' },
  note: { fontSize: 12, lineHeight: 17, color: colors.muted },
});
