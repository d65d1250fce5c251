import { useState } from 'react';
import { Card } from '../../../shell/kit/Card';
import { rentEventNames as events, rentScreenNames } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { after, later, tell } from '../../core/endings';
import { isHarlune } from '../../core/hostApp';
import { useRentNavigation } from '../../core/navigation';
import type { LandlordTenant } from '../../core/party';
import type { RentScreenProps } from '../../core/routes';
import { upiCollection } from '../../core/upiRoads';
import { useChain } from '../../core/useChain';
import { firstChoice } from '../../kit/dropdownRules';
import { ValidationTextInput } from '../../kit/fields';
import { firstFault, isValidText } from '../../kit/fields/inputConfig';
import { GradientButton } from '../../kit/GradientButton';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';
import { collectChecks, collectForm } from './collectForm';
import { classicUpiAddressField, entryFaults, ownAddressItems, type WholeEntry } from './rentEntry';
import { useRentEntry } from './useRentEntry';

const tenantField = {
  ...classicUpiAddressField,
  label: 'VPA',
  placeholder: 'Please enter VPA',
  errorMsgs: [
    'VPA cannot be blank',
    'Please enter VPA',
    'Please enter valid VPA(only _@.&- are allowed)',
  ],
} as const;

const lostSteps = {
  address: 'Unable to validate vpa at this moment. Please try after some time',
  account: later,
};

/** An owner asks a tenant for the rent of a property by UPI. */
export function UpiCollectionScreen({ route }: RentScreenProps<'CollectRent'>) {
  const addresses = ownAddressItems(route.params?.upiList?.vpas);
  const [own, setOwn] = useState(() => firstChoice(addresses)?.name ?? '');
  const [typed, setTyped] = useState<{ by: LandlordTenant; address: string }>();
  const chain = useChain();
  const navigation = useRentNavigation();
  const { back } = navigation;
  const { entry, fields, page, start } = useRentEntry(chain, collectForm, () => {
    gaRentTrackEvent(events.COLLECTRENT_NO_LINKED_TNTS);
    return after(500, tell('Info', 'No linked Tenants to this property.'));
  });
  const { party, parties } = entry;
  const other = typed && typed.by === party ? typed.address : (party?.vpa ?? '');
  const otherField = { ...tenantField, stored: party?.vpa };

  function proceed() {
    const fault = firstFault(collectChecks, {
      ...entryFaults(entry, collectForm),
      own: parties.length > 0 && !own,
      address: party !== undefined && !isValidText(other, otherField),
    });
    if (start(fault, asking)) gaRentTrackEvent(events.COLLECTRENT_UPI_PROCEED_TO_COLLECT);
  }

  function asking({ amount, remarks, party: { landlordTenantId } }: WholeEntry) {
    const sent = isHarlune()
      ? 'Collect Request Sent to Tenant successfully.'
      : 'Collect request sent to tenant successfully.';
    return upiCollection(
      { own, other, landlordTenantId, amount, note: remarks },
      {
        navigation,
        unknownAddress: ({ bodyText }) => bodyText || 'Please try after sometime',
        sent: () => tell('Success', sent, back),
        failures: {
          lost: step => tell('Failure', lostSteps[step], back),
          refused(step, refusal) {
            const reason = step === 'request' && !isHarlune() && refusal?.text;
            return tell('Failure', reason || later, back);
          },
        },
      },
    );
  }

  return (
    <ClassicPage
      ref={page}
      title="Collect Rent"
      view={rentScreenNames.OWNER_COLLECT_RENT}
      footer={<GradientButton title="PROCEED TO COLLECT" onPress={proceed} />}
    >
      <Card>
        {fields.property}
        {parties.length > 0 && (
          <PickerDropdown
            items={addresses}
            value={own}
            config={{ label: 'Your Vpa', placeholder: 'Please Select your vpa' }}
            onItemSelect={({ name }) => setOwn(name)}
          />
        )}
        {fields.party}
      </Card>
      {party && (
        <Card>
          {fields.amount}
          <ValidationTextInput
            config={otherField}
            value={other}
            onChangeText={address => setTyped({ by: party, address })}
          />
          {fields.remarks}
        </Card>
      )}
    </ClassicPage>
  );
}
