import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { TextField } from '../../shell/kit/Field';
import { FoldingCard } from '../../shell/kit/FoldingCard';
import { PickerField } from '../../shell/kit/PickerField';
import { getOptionsList, getPinDetails } from '../kit/pinLookup';
import { useRailDialogs } from '../kit/useRailDialogs';
import { AddressFields, type TypedField } from './AddressFields';
import { type GstDetails, taxPinFault } from './bookingDetails';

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
  const { pin = '', city, state } = gstDetails;

  // Who leaves the field has the pincode looked up, and on a phone a tap beside it doesn't leave it.
  useEffect(() => {
    if (pin.length === 6) Keyboard.dismiss();
  }, [pin]);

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

  function mayChooseCity(): boolean {
    if (pin.length < 6) dialogs.showError('Please enter pincode ');
    // The last time no answer came.
    else if (cities.length === 0) lookUpPin();
    return cities.length > 1;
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
        pinError={taxPinFault(gstDetails)}
      />
      <PickerField
        mandatory
        label="City"
        title="Select City"
        placeholder="-- Select City --"
        options={getOptionsList(cities)}
        value={city}
        mayOpen={mayChooseCity}
        onSelect={chosen => onChange(current => ({ ...current, city: chosen }))}
      />
      <TextField mandatory readOnly label="State" placeholder="State" value={state ?? ''} />
    </FoldingCard>
  );
}
