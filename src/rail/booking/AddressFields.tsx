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
  /** What is wrong with a field, and with the pincode. */
  errorOf?: (field: Name) => string | undefined;
  pinError?: string;
}

/** What the customer types of an address. The pincode at its end brings the rest. */
export function AddressFields<Name extends string>(props: AddressFieldsProps<Name>) {
  const { fields, values, onChange, errorOf } = props;
  return (
    <>
      {fields.map(({ field, longest, ...labels }) => (
        <TextField
          key={field}
          {...labels}
          maxLength={longest}
          value={values[field] ?? ''}
          error={errorOf?.(field)}
          onChangeText={value => onChange(field, value)}
        />
      ))}
      <TextField
        mandatory
        label="Pincode"
        placeholder="Enter Area Pincode"
        inputMode="numeric"
        value={props.pin}
        error={props.pinError}
        onChangeText={props.onPinChange}
        onFocus={props.onPinFocus}
        onBlur={props.onPinBlur}
      />
    </>
  );
}
