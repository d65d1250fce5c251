import { useWindowDimensions } from 'react-native';
import { Card } from '../../kit/base';
import { LabelledTextInput } from '../../kit/LabelledTextInput';

/** Shorter ids are not complete. */
const LEAST_DIGITS = 6;
const MOST_DIGITS = 8;

export const isTooLong = (id: string) => id.length > MOST_DIGITS;

/** Who of the bank has helped the customer. */
export function EmployeeIdField({
  value,
  onChange,
}: {
  value: string;
  onChange: (id: string) => void;
}) {
  const { width } = useWindowDimensions();
  const isBroken = value !== '' && value.length < LEAST_DIGITS;
  const fault = isBroken ? 'Please enter your complete employee Id' : undefined;
  return (
    <Card variant="regular" style={{ marginTop: 15 }}>
      <LabelledTextInput
        aria-label="Employee Id"
        topLabel={value ? 'Employee Id' : ' '}
        placeholder="Enter Employee ID if assisted By an Employee"
        width={width}
        alignment="flex-start"
        textInputStyle={{ textAlign: 'left', fontSize: 14 }}
        keyboardType="numeric"
        returnKeyType="done"
        value={value}
        onChangeText={text => onChange(text.replace(/\D/g, ''))}
        errorText={isTooLong(value) ? 'An employee Id has 8 digits at most' : fault}
      />
    </Card>
  );
}
