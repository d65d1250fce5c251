import { TextField } from '../../shell/kit/Field';

export interface TypedField<Name extends string> {
  field: Name;
  label: string;
  placeholder: string;
  longest: number;
  mandatory?: boolean;
}

interface AddressFieldsProps<Name extends string> {
  fields: readonly TypedField<Name>[];
  values: Partial<Record<Name, string>>;
  onChange: (field: Name, value: string) => void;
  pin: string;
  onPinChange: (pin: string) => void;
  onPinFocus: () => void;
  onPinBlur?: () => void;
}

/** What the customer types of an address. The pincode at its end brings the rest. */
export function AddressFields<Name extends string>(props: AddressFieldsProps<Name>) {
  const { fields, values, onChange } = props;
  return (
    <>
      {fields.map(({ field, longest, ...labels }) => (
        <TextField
          key={field}
          {...labels}
          maxLength={longest}
          value={values[field] ?? ''}
          onChangeText={value => onChange(field, value)}
        />
      ))}
      <TextField
        mandatory
        label="Pincode"
        placeholder="Enter Area Pincode"
        inputMode="numeric"
        maxLength={6}
        value={props.pin}
        onChangeText={props.onPinChange}
        onFocus={props.onPinFocus}
        onBlur={props.onPinBlur}
      />
    </>
  );
}
