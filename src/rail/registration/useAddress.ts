import { useState } from 'react';
import type { FieldRule } from '../kit/checkedForm';
import { getPinDetails } from '../kit/pinLookup';
import { useCheckedForm } from '../kit/useCheckedForm';
import { useRailDialogs } from '../kit/useRailDialogs';
import { type Address, type AddressPart, noAddress } from './address';

/** An address that is being entered. Its pincode brings the city, the state and the post office. */
export function useAddress(rules: readonly FieldRule<AddressPart>[]) {
  const form = useCheckedForm<Address>(noAddress, rules);
  const { values, change } = form;
  const dialogs = useRailDialogs();
  const [found, setFound] = useState({ pinCode: '', cities: [''], postOffices: [''] });
  // What a former pincode has brought is not offered for this one.
  const places = found.pinCode === values.pinCode ? found : { cities: [], postOffices: [] };

  /** Asks for the places of a pincode, and when it has one city, for the post offices of that. */
  async function lookUp(pinCode: string, chosenCity?: string) {
    const place = await getPinDetails(dialogs, pinCode, chosenCity);
    if (!place || place === 'refused') return;
    const city = chosenCity ?? onlyOf(place.cities);
    const postOffice = onlyOf(place.postOffices);
    setFound(({ cities }) => ({
      pinCode,
      cities: chosenCity ? cities : place.cities,
      postOffices: place.postOffices,
    }));
    change(current => {
      if (current.pinCode !== pinCode) return {};
      return {
        ...(city && { city }),
        ...(place.state && { state: place.state }),
        ...(postOffice && { postOffice }),
      };
    });
    if (city && !chosenCity) await lookUp(pinCode, city);
  }

  return {
    ...form,
    ...places,

    /** What the former pincode had brought goes at once. */
    typePinCode(pinCode: string) {
      change({ pinCode, city: '', state: '', postOffice: '' });
      if (pinCode.length === 6) lookUp(pinCode);
    },

    /** Says so when the pincode isn't complete. */
    endPinCode() {
      if (values.pinCode.length !== 6) lookUp(values.pinCode);
    },

    mayChooseCity(): boolean {
      if (values.pinCode.length < 6) dialogs.showError('Please enter pincode ');
      // The last time no answer came.
      else if (places.cities.length === 0) lookUp(values.pinCode);
      return places.cities.length > 1;
    },

    chooseCity(city: string) {
      change({ city, postOffice: '' });
      lookUp(values.pinCode, city);
    },
  };
}

export type AddressForm = ReturnType<typeof useAddress>;

const onlyOf = (names: string[]) => (names.length === 1 ? names[0] : undefined);
