import { useState } from 'react';
import { Card } from '../../shell/kit/Card';
import { TextField } from '../../shell/kit/Field';
import { PickerField } from '../../shell/kit/PickerField';
import { getOptionsList, getPinDetails } from '../kit/pinLookup';
import { useRailDialogs } from '../kit/useRailDialogs';
import { AddressFields, type TypedField } from './AddressFields';
import type { AddressFault, TicketAddress } from './bookingDetails';

interface DestinationAddressProps {
  tktAddress: TicketAddress;
  fault?: AddressFault;
  onChange: (change: (current: TicketAddress) => TicketAddress) => void;
  /** The customer begins with a new part of the form. */
  onFocus: () => void;
}

const typedFields: TypedField<keyof TicketAddress>[] = [
  {
    field: 'address',
    label: 'Address',
    placeholder: 'Building/Flat No',
    longest: 30,
    mandatory: true,
  },
  { field: 'street', label: 'Street', placeholder: 'Street/Road Name', longest: 30 },
  { field: 'colony', label: 'Colony', placeholder: 'Colony', longest: 30 },
];

/** Some bookings need to say where the customer will stay. All but the street comes from the pincode. */
export function DestinationAddress(props: DestinationAddressProps) {
  const { tktAddress, fault, onChange, onFocus } = props;
  const dialogs = useRailDialogs();
  const [pin, setPin] = useState('');
  const [postOffices, setPostOffices] = useState<string[]>([]);
  const { pinCode, city, stateName, postOffice } = tktAddress;
  const errorOf = (field: keyof TicketAddress) => (fault?.field === field ? fault.text : undefined);

  /** What the former pincode had brought goes at once. */
  async function onPinCodeEntered(next: string) {
    setPin(next);
    setPostOffices([]);
    onChange(({ address, street, colony }) => ({ address, street, colony }));
    if (next.length !== 6) return;
    const place = await getPinDetails(dialogs, next);
    if (place === 'refused') return setPin('');
    if (!place) return;
    const [city] = place.cities;
    const { state } = place;
    if (state) onChange(current => ({ ...current, stateName: state }));
    if (!city) return;
    const inCity = await getPinDetails(dialogs, next, city);
    // Those of all its cities will do when the city's own didn't come.
    const names = inCity && inCity !== 'refused' ? inCity.postOffices : place.postOffices;
    const only = names.length === 1 ? { postOffice: names[0] } : {};
    setPostOffices(names);
    onChange(current => ({ ...current, pinCode: next, city, ...only }));
  }

  return (
    <Card title="Destination Address">
      <AddressFields
        fields={typedFields}
        values={tktAddress}
        onChange={(name, value) => onChange(current => ({ ...current, [name]: value }))}
        pin={pin}
        onPinChange={onPinCodeEntered}
        onPinFocus={onFocus}
        errorOf={errorOf}
        pinError={errorOf('pinCode')}
      />
      {pinCode && (
        <>
          <TextField mandatory readOnly label="City" value={city ?? ''} />
          <TextField mandatory readOnly label="State" placeholder="State" value={stateName ?? ''} />
          <PickerField
            mandatory
            label="Post Office"
            title="Select your Post Office"
            placeholder="-- Select your Post Office --"
            options={getOptionsList(postOffices)}
            value={postOffice}
            error={errorOf('postOffice')}
            onSelect={chosen => onChange(current => ({ ...current, postOffice: chosen }))}
          />
        </>
      )}
    </Card>
  );
}
