import { Pressable, StyleSheet, View } from 'react-native';
import { textOf } from '../../common/reading';
import { Card } from '../../shell/kit/Card';
import { useDialogs } from '../../shell/kit/dialogs';
import { TextField } from '../../shell/kit/Field';
import { PickerField } from '../../shell/kit/PickerField';
import { RailData } from '../core/session';
import { getOptionsList } from '../kit/pinLookup';
import { type AddressPart, placeFault } from './address';
import type { AddressForm } from './useAddress';

interface AddressBlockProps {
  form: AddressForm;
  isOffice?: boolean;
  /** The customer has come to a field, or has chosen its value. */
  onReach: (part: AddressPart) => void;
}

/** The fields of one address. */
export function AddressBlock({ form, isOffice = false, onReach }: AddressBlockProps) {
  const { values, change, errorOf } = form;
  const { addressCountries } = RailData;
  const dialogs = useDialogs();

  /** State and post office wait for pincode and city. */
  function hasPlace(): boolean {
    const fault = placeFault(values);
    if (fault) dialogs.showError(fault);
    return !fault;
  }

  const input = (part: AddressPart) => ({
    autoCapitalize: 'none' as const,
    ...form.input(part),
  });

  const reach = (part: AddressPart) => () => onReach(part);

  return (
    <Card title={isOffice ? 'Office Address' : 'Residential Address'}>
      <TextField mandatory label="Address" placeholder="Address" {...input('address')} />
      <TextField
        label="Address1 (Optional)"
        placeholder="Address1"
        {...input('address1')}
        onFocus={reach('pinCode')}
      />
      <TextField
        label="Address2 (Optional)"
        placeholder="Address2"
        {...input('address2')}
        onFocus={reach('pinCode')}
      />
      {isOffice && (
        <PickerField
          mandatory
          label="Country"
          title="Select Country"
          placeholder="-- Select Country --"
          options={addressCountries}
          value={addressCountries.find(({ id }) => textOf(id) === values.countryId)?.name}
          error={errorOf('countryId')}
          onSelect={(_code, _name, id) => {
            change({ countryId: textOf(id) });
            onReach('state');
          }}
        />
      )}
      <TextField
        mandatory
        label="Pincode"
        placeholder={isOffice ? 'Pincode' : 'Enter area pincode'}
        inputMode="numeric"
        {...input('pinCode')}
        onChangeText={form.typePinCode}
        onFocus={reach('pinCode')}
        onBlur={form.endPinCode}
      />
      <PickerField
        mandatory
        label="City"
        title="Select City"
        placeholder="-- Select City --"
        options={getOptionsList(form.cities)}
        value={values.city}
        error={errorOf('city')}
        mayOpen={form.mayChooseCity}
        onSelect={city => {
          form.chooseCity(city);
          onReach('city');
        }}
      />
      {isOffice ? (
        <TextField
          mandatory
          label="State"
          placeholder="State"
          {...input('state')}
          onFocus={reach('state')}
        />
      ) : (
        <Pressable accessible={false} onPress={hasPlace}>
          <View style={styles.fixed}>
            <TextField readOnly mandatory label="State" placeholder="State" {...input('state')} />
          </View>
        </Pressable>
      )}
      <PickerField
        mandatory
        label="Post Office"
        title="Select your Post Office"
        placeholder="-- Select your Post Office --"
        options={getOptionsList(form.postOffices)}
        value={values.postOffice}
        error={errorOf('postOffice')}
        mayOpen={isOffice ? undefined : hasPlace}
        onSelect={postOffice => {
          change({ postOffice });
          onReach('postOffice');
        }}
      />
      <TextField
        mandatory
        label="Phone"
        placeholder="Phone"
        inputMode="tel"
        takes="landline"
        {...input('landlineNumber')}
        onFocus={reach('landlineNumber')}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ fixed: { pointerEvents: 'none' } });
