import { useState } from 'react';
import { ChoiceField, TextField } from '../../shell/kit/Field';
import { FoldingCard } from '../../shell/kit/FoldingCard';
import { SearchablePicker } from '../../shell/kit/SearchablePicker';
import { useRailDialogs } from '../kit/useRailDialogs';
import { AddressFields, type TypedField } from './AddressFields';
import type { GstDetails } from './bookingDetails';
import { getOptionsList, getPinDetails } from './pinLookup';

interface GstSectionProps {
  gstDetails: GstDetails;
  onChange: (change: (current: GstDetails) => GstDetails) => void;
  /** The customer begins with a new part of the form. */
  onFocus: () => void;
}

const typedFields: TypedField<keyof GstDetails>[] = [
  { field: 'gstIn', label: 'GST Number', placeholder: 'GST Number', longest: 20, mandatory: true },
  {
    field: 'nameOnGst',
    label: 'Registered Company Name',
    placeholder: 'Company Name',
    longest: 90,
    mandatory: true,
  },
  {
    field: 'flat',
    label: 'Building/ Flat No',
    placeholder: 'Building/ Flat No',
    longest: 30,
    mandatory: true,
  },
  { field: 'street', label: 'Street/Road Name', placeholder: 'Street/Road Name', longest: 30 },
  { field: 'area', label: 'Area', placeholder: 'Area', longest: 30 },
];

/** For customers who want the ticket's tax back. City and state come from the pincode. */
export function GstSection({ gstDetails, onChange, onFocus }: GstSectionProps) {
  const dialogs = useRailDialogs();
  const [cities, setCities] = useState<string[]>([]);
  const [choosesCity, setChoosesCity] = useState(false);
  const { pin = '', city, state } = gstDetails;

  function setPin(next: string) {
    setCities([]);
    onChange(({ city: _, state: __, ...typed }) => ({ ...typed, pin: next }));
  }

  async function lookUpPin() {
    if (state) return;
    const place = await getPinDetails(dialogs, pin);
    if (place === 'refused') return setPin('');
    if (!place) return;
    const [firstCity] = place.cities;
    const found = {
      ...(firstCity && { city: firstCity }),
      ...(place.state && { state: place.state }),
    };
    setCities(place.cities);
    onChange(current => (current.pin === pin ? { ...current, ...found } : current));
  }

  function showCities() {
    if (pin.length < 6) return dialogs.showError('Please enter pincode ');
    if (cities.length > 1) setChoosesCity(true);
  }

  return (
    <FoldingCard title="Enter GSTIN for tax benefits(Optional)">
      <AddressFields
        fields={typedFields}
        values={gstDetails}
        onChange={(name, value) => onChange(current => ({ ...current, [name]: value }))}
        pin={pin}
        onPinChange={setPin}
        onPinFocus={onFocus}
        onPinBlur={lookUpPin}
      />
      <ChoiceField
        mandatory
        label="City"
        placeholder="-- Select City --"
        value={city}
        onPress={showCities}
      />
      <TextField mandatory readOnly label="State" placeholder="State" value={state ?? ''} />
      <SearchablePicker
        title="Select City"
        visible={choosesCity}
        options={getOptionsList(cities)}
        selectedOption={city}
        onSelect={chosen => {
          setChoosesCity(false);
          onChange(current => ({ ...current, city: chosen }));
        }}
        onCancel={() => setChoosesCity(false)}
      />
    </FoldingCard>
  );
}
