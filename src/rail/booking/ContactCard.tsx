import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { TextField } from '../../shell/kit/Field';
import { text } from '../../shell/kit/look';
import type { DetailsForm } from './useBookingDetails';

/** Where the ticket goes. */
export function ContactCard({ contact }: Pick<DetailsForm, 'contact'>) {
  return (
    <Card title="Contact Information">
      <Text style={text.label}>Your ticket will be sent to below mobile number and email ID</Text>
      <TextField
        mandatory
        label="Mobile"
        placeholder="Enter Mobile Number"
        inputMode="tel"
        {...contact.input('mobileNumber')}
        onChangeText={mobileNumber => {
          if (!Number.isNaN(Number(mobileNumber))) contact.change({ mobileNumber });
        }}
      />
      <TextField
        mandatory
        label="Email"
        placeholder="Enter email Id"
        inputMode="email"
        {...contact.input('emailId')}
        onFocus={() => contact.checkAbove('emailId')}
      />
    </Card>
  );
}
