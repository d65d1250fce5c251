import { useState } from 'react';
import { Text } from 'react-native';
import { TextField } from '../../shell/kit/Field';
import { FoldingCard } from '../../shell/kit/FoldingCard';
import { text } from '../../shell/kit/look';
import { Tick } from '../../shell/kit/Tick';
import type { BookingDetails } from './bookingDetails';

const reservationChoices: [code: number, text: string][] = [
  [2, 'Book,only if at least 1 lower berth allotted'],
  [3, 'Book,only if 2 lower berths are allotted'],
  [4, 'Only Confirm'],
  [99, 'None'],
  [1, 'Book, only all berths are allotted in same coach'],
];

interface AdditionalPreferencesProps {
  details: BookingDetails;
  onChange: (values: Partial<BookingDetails>) => void;
}

/** Conditions under which the customer wants the tickets. */
export function AdditionalPreferences({ details, onChange }: AdditionalPreferencesProps) {
  const { autoUpgradationSelected, reservationChoice } = details;
  // The rail operator's enquiry has no field for the coach, so it stays here.
  const [coachId, setCoachId] = useState('');
  return (
    <FoldingCard title="Additional Preferences(Optional)">
      <Tick
        label="Consider for Auto Upgradition"
        ticked={autoUpgradationSelected}
        onPress={() => onChange({ autoUpgradationSelected: !autoUpgradationSelected })}
      />
      <TextField
        label="Enter Preferred coach number(for example s5)"
        placeholder="Enter Coach Number"
        value={coachId}
        onChangeText={setCoachId}
      />
      <Text style={text.strong}>Reservation Choice</Text>
      {reservationChoices.map(([code, label]) => (
        <Tick
          oneOf
          key={code}
          label={label}
          ticked={code === reservationChoice}
          onPress={() => onChange({ reservationChoice: code })}
        />
      ))}
    </FoldingCard>
  );
}
