import { useState } from 'react';
import { Text } from '../../common/Text';
import { TextField } from '../../shell/kit/Field';
import { FoldingCard } from '../../shell/kit/FoldingCard';
import { text } from '../../shell/kit/look';
import { OptionList } from '../../shell/kit/OptionList';
import { Tick } from '../../shell/kit/Tick';
import type { BookingDetails } from './bookingDetails';

const reservationChoices = [
  { code: '2', name: 'Book,only if at least 1 lower berth allotted' },
  { code: '3', name: 'Book,only if 2 lower berths are allotted' },
  { code: '4', name: 'Only Confirm' },
  { code: '99', name: 'None' },
  { code: '1', name: 'Book, only all berths are allotted in same coach' },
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
      <OptionList
        options={reservationChoices}
        selected={String(reservationChoice)}
        onSelect={code => onChange({ reservationChoice: Number(code) })}
      />
    </FoldingCard>
  );
}
