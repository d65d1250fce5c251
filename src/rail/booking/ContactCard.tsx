import { Text } from 'react-native';
import { Card } from '../../shell/kit/Card';
import { TextField } from '../../shell/kit/Field';
import { text } from '../../shell/kit/look';
import type { DetailsForm } from './useBookingDetails';

/** Where the ticket goes. */
export function ContactCard({ form }: { form: DetailsForm }) {
  const { details, flagged, change, check } = form;
  return (
    <Card title="Contact Information">
      <Text style={text.label}>Your ticket will be sent to below mobile number and email ID</Text>
      <TextField
        mandatory
        label="Mobile"
        placeholder="Enter Mobile Number"
        inputMode="numeric"
        maxLength={10}
        value={details.mobileNumber}
        error={flagged.includes('mobileNumber') ? 'Enter valid mobile number' : undefined}
        onChangeText={mobileNumber => {
          if (!Number.isNaN(Number(mobileNumber))) change({ mobileNumber });
        }}
      />
      <TextField
        mandatory
        label="Email"
        placeholder="Enter email Id"
        inputMode="email"
        autoCapitalize="none"
        value={details.emailId}
        error={flagged.includes('emailId') ? 'Enter valid email ID' : undefined}
        onChangeText={emailId => change({ emailId })}
        onFocus={() => check(['mobileNumber'])}
      />
    </Card>
  );
}
