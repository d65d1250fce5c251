import { useState } from 'react';
import { Card } from '../kit/Card';
import { useDialogs } from '../kit/dialogs';
import { ChoiceField, TextField } from '../kit/Field';
import { SearchablePicker } from '../kit/SearchablePicker';
import type { TicketAddress } from './bookingDetails';
import { getOptionsList, getPinDetails } from './pinLookup';

interface DestinationAddressProps {
  tktAddress: TicketAddress;
  onChange: (tktAddress: TicketAddress) => void;
  /** The customer begins with a new part of the form. */
  onFocus: () => void;
}

const typedFields = [
  { field: 'address', label: 'Address', placeholder: 'Building/Flat No', mandatory: true },
  { field: 'street', label: 'Street', placeholder: 'Street/Road Name' },
  { field: 'colony', label: 'Colony', placeholder: 'Colony' },
] as const;

/** Some bookings need to say where the customer will stay. All but the street comes from the pincode. */
export function DestinationAddress({ tktAddress, onChange, onFocus }: DestinationAddressProps) {
  const dialogs = useDialogs();
  const [pin, setPin] = useState('');
  const [postOffices, setPostOffices] = useState<string[]>([]);
  const [choosesPostOffice, setChoosesPostOffice] = useState(false);
  const { pinCode, city, stateName, postOffice } = tktAddress;

  async function onPinCodeEntered(next: string) {
    const { address, street, colony } = tktAddress;
    const typed = { address, street, colony };
    setPin(next);
    setPostOffices([]);
    onChange(typed);
    if (next.length !== 6) return;
    const place = await getPinDetails(dialogs, next);
    if (!place) return setPin('');
    const [firstCity] = place.cities;
    const found = { ...typed, ...(place.state && { stateName: place.state }) };
    if (!firstCity) return onChange(found);
    const offices = await getPinDetails(dialogs, next, firstCity);
    const names = offices?.postOffices ?? [];
    setPostOffices(names);
    onChange({
      ...found,
      pinCode: next,
      city: firstCity,
      ...(names.length === 1 && { postOffice: names[0] }),
    });
  }

  return (
    <Card title="Destination Address">
      {typedFields.map(({ field, ...labels }) => (
        <TextField
          key={field}
          {...labels}
          maxLength={30}
          value={tktAddress[field] ?? ''}
          onChangeText={value => onChange({ ...tktAddress, [field]: value })}
        />
      ))}
      <TextField
        mandatory
        label="Pincode"
        placeholder="Enter Area Pincode"
        inputMode="numeric"
        maxLength={6}
        value={pin}
        onChangeText={onPinCodeEntered}
        onFocus={onFocus}
      />
      {pinCode && (
        <>
          <TextField mandatory readOnly label="City" value={city ?? ''} />
          <TextField mandatory readOnly label="State" placeholder="State" value={stateName ?? ''} />
          <ChoiceField
            mandatory
            label="Post Office"
            placeholder="-- Select your Post Office --"
            value={postOffice}
            onPress={() => setChoosesPostOffice(true)}
          />
        </>
      )}
      <SearchablePicker
        title="Select your Post Office"
        visible={choosesPostOffice}
        options={getOptionsList(postOffices)}
        selectedOption={postOffice}
        onSelect={chosen => {
          setChoosesPostOffice(false);
          onChange({ ...tktAddress, postOffice: chosen });
        }}
        onCancel={() => setChoosesPostOffice(false)}
      />
    </Card>
  );
}
