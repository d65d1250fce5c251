import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../common/Icon';
import { addDays, addMonths, dayOf } from '../../../common/kolkata';
import { Overlay } from '../../../common/Overlay';
import { Text } from '../../../common/Text';
import { Button } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { Fact } from '../../../shell/kit/Fact';
import { colors, text } from '../../../shell/kit/look';
import { tenantForm } from '../../classic/forms/partyForms';
import { useRentNavigation } from '../../core/navigation';
import { useScreenView } from '../../core/opening';
import { rentKitColors } from '../../core/theme';
import { CibilShowCase } from '../../kit/CibilShowCase';
import { DateMonthPickerTwoFld } from '../../kit/DateField';
import { FieldRow } from '../../kit/FieldRow';
import { type InputConfig, RevampTextInput } from '../../kit/fields';
import { RevampHeader } from '../../kit/headers';
import { RentPage } from '../../kit/pages';
import { RevampDropdown } from '../../kit/RevampDropdown';
import { sample } from './sample';

const { fields } = tenantForm;
const quiet = { isAlertEnabled: false };
const name = { ...fields.name, ...quiet, placeholder: 'Enter Tenant Name' };
const mobileNumber = { ...fields.mobileNo, placeholder: 'Enter Mobile Number' };
const pan = { ...fields.pan, ...quiet, placeholder: 'Enter PAN Number' };
const email = { ...fields.emailId, ...quiet, placeholder: 'Enter E-mail ID' };
const vpa = { ...fields.vpa, ...quiet, placeholder: 'Enter UPI ID' };

const rentAmount: InputConfig = {
  label: 'Rent Amount',
  placeholder: 'Enter Rent Amount',
  regexp: /^[1-9][0-9]*$/,
  isRequired: true,
  maxLength: 10,
  keyBoardType: 'phone-pad',
  errorMsgs: [
    'Rent Amount cannot be blank',
    'Please enter rent amount',
    'Please enter rent amount',
  ],
};

const properties = [1, 2].map(id => ({ id, name: String(id), label: sample.property }));

/** A preview of the form for a tenant. It checks what is typed, and saves nothing. */
export function AddTenantPreview() {
  const { open, back } = useRentNavigation();
  const [property, setProperty] = useState('');
  const [editsProperty, setEditsProperty] = useState(false);
  useScreenView();
  const addTenant = () => open('AddTenantConfirm');

  return (
    <RentPage
      header={<RevampHeader title="Add Tenant" onBackPress={back} />}
      footer={<Button icon="chevronRight" title="Add Tenant" onPress={addTenant} />}
    >
      <View style={styles.field}>
        <Text style={rentKitColors.label}>Property Name</Text>
        <RevampDropdown
          options={properties}
          value={property}
          config={{ placeholder: 'Please Select Property' }}
          onItemSelect={({ label }) => setProperty(label)}
        />
      </View>
      {editsProperty ? (
        <RentFields />
      ) : (
        <>
          <RentDetails editProperty={() => setEditsProperty(true)} />
          <TenantFields />
        </>
      )}
    </RentPage>
  );
}

function RentDetails({ editProperty }: { editProperty: () => void }) {
  return (
    <Card>
      <View style={styles.row}>
        <Text style={[text.heading, styles.share]}>Rent Details for Digital heights</Text>
        <Button small look="plain" title="Edit" onPress={editProperty} />
      </View>
      <Fact name="Rent Amount" value="₹ 10,000" />
      <Fact name="Due Date" value="23/10/2020" />
      <Fact name="Frequency" value="Monthly" />
      <Fact name="Agreement End Date" value="23/10/2021" />
    </Card>
  );
}

/** Keeps what is typed into the fields, by their labels. */
function useTyped() {
  const [typed, setTyped] = useState<Record<string, string>>({});
  const edit = (label: string) => (text: string) => setTyped({ ...typed, [label]: text });
  return {
    field: (config: InputConfig) => {
      const { label = '' } = config;
      return { config, value: typed[label], onChangeText: edit(label) };
    },
    day: (label: string) => ({ config: { label }, value: typed[label], onDateChange: edit(label) }),
  };
}

function TenantFields() {
  const { field } = useTyped();
  const [showsScore, setShowsScore] = useState(false);
  const closeScore = () => setShowsScore(false);
  return (
    <Card>
      <RevampTextInput {...field(name)} />
      <FieldRow needs={[165, 150]}>
        <RevampTextInput {...field(mobileNumber)} />
        <RevampTextInput {...field(pan)} />
      </FieldRow>
      <RevampTextInput {...field(email)} />
      <RevampTextInput {...field(vpa)} />
      <View style={[styles.row, styles.wrapped]}>
        <View style={styles.mark}>
          <Icon name="check" size={18} color={colors.good} />
          <Text style={text.body}>Verify VPA ID</Text>
        </View>
        <Button small look="plain" title="Check CIBIL Score" onPress={() => setShowsScore(true)} />
      </View>
      <Overlay
        visible={showsScore}
        name="Cibil Score"
        place="bottom"
        backdropColor="rgba(0, 0, 0, 0.75)"
        onBackdropPress={closeScore}
        onBackPress={closeScore}
      >
        <CibilShowCase cibilScore="856" tenantName="" close={closeScore} />
      </Overlay>
    </Card>
  );
}

function RentFields() {
  const { field, day } = useTyped();
  const today = dayOf();
  const tomorrow = addDays(today, 1);
  return (
    <Card title="Property Rent Details">
      <RevampTextInput {...field(rentAmount)} />
      <DateMonthPickerTwoFld
        {...day('Agreement End Date')}
        minDate={tomorrow}
        maxDate={addMonths(today, 120)}
      />
      <DateMonthPickerTwoFld
        {...day('Due Date')}
        minDate={tomorrow}
        maxDate={addMonths(today, 60)}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  wrapped: { flexWrap: 'wrap' },
  share: { flex: 1 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
