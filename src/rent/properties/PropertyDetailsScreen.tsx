import { useRef, useState } from 'react';
import { useWhenOpened } from '../../common/useWhenOpened';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { colors } from '../../shell/kit/look';
import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { dateValidator } from '../core/dates';
import { go } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { type LandlordTenant, partyItem } from '../core/party';
import {
  getPropertiesByRole,
  type RentProperty,
  readProperty,
  rentDueText,
} from '../core/property';
import { maintenanceOf } from '../core/propertyEntry';
import { knownReminders } from '../core/reminders';
import { landlordRemoval } from '../core/removal';
import { rentStatus } from '../core/rentStatus';
import type { RentScreenProps } from '../core/routes';
import { trackSideEvent } from '../core/sideEvents';
import { rentStore, useRentState } from '../core/store';
import { rentColors } from '../core/theme';
import { useChain } from '../core/useChain';
import { labelAmong } from '../kit/dropdownRules';
import { RevampHeader } from '../kit/headers';
import { useKnownPress } from '../kit/known';
import { RentPage } from '../kit/pages';
import { RevampDropdown } from '../kit/RevampDropdown';
import { usePassword } from '../kit/usePassword';
import { roundedTenure } from './agreement';
import { CreditScoreButton } from './CreditScoreButton';
import { PaymentHistory } from './PaymentHistory';
import { PropertySummaryCard } from './PropertySummaryCard';
import { PropertyTitle } from './PropertyTitle';
import { UpcomingPayment } from './UpcomingPayment';
import { useLinkedParty } from './useLinkedParty';
import { usePropertyRemoval } from './usePropertyRemoval';

/** In what the page of a tenant differs from that of an owner. */
const sides = {
  tenant: {
    view: rentScreenNames.RENTED_PROPERTY_DETAILS_PAGE,
    history: 'Payment History',
    add: 'Add New Landlord',
    adds: rentEventNames.RENTED_PROPERTY_DETAILS_ADD_LANDLORD_BUTTON,
    summary: ({ dueDt }: RentProperty, landlord?: LandlordTenant) => ({
      topLeftTitle: 'Landlord Name',
      topRightTitle: landlord?.name ?? '-',
      bottomLeftTitle1: 'Due Date',
      bottomLeftTitle2: dateValidator(dueDt, 'DD/MM/YYYY'),
      bottomRightTitle: 'Rent to be Paid',
    }),
  },
  owner: {
    view: rentScreenNames.OWNED_PROPERTY_DETAILS_PAGE,
    history: 'Collection History',
    add: 'Add New Tenant',
    adds: rentEventNames.OWNED_PROPERTY_DETAILS_ADD_TENANT_BUTTON,
    summary: (property: RentProperty, tenant?: LandlordTenant) => ({
      topLeftTitle: 'Status',
      topRightTitle: tenant ? 'Rented' : 'Vacant',
      textColor: tenant ? colors.good : rentColors.due,
      bottomLeftTitle1: 'Agreement Tenure',
      bottomLeftTitle2: roundedTenure(property),
      bottomRightTitle: 'Rent to be collected',
    }),
  },
};

/** One property: what is due, what was paid, and everything that can be done with it. */
export function PropertyDetailsScreen({ route }: RentScreenProps<'PropertyDetailsLrd'>) {
  const { open, back } = useRentNavigation();
  const chain = useChain();
  const password = usePassword(chain);
  // The page stays on the side that it was opened on.
  const [isTenant] = useState(() => rentStore.read().isTenant);
  const { propertyId } = route.params.rProperties;
  const property = useProperty(propertyId, isTenant);
  const { parties, party, pick } = useLinkedParty(propertyId, isTenant);
  const side = sides[isTenant ? 'tenant' : 'owner'];
  // An owner sees what the tenant owes whom the page shows.
  const rent = rentStatus(isTenant ? parties : parties.filter(one => one === party));
  const choices = parties.map(partyItem);
  useScreenView(side.view);
  useWhenOpened(knownReminders.need);

  /** A landlord goes first: without his property nobody could remove him here any more. */
  const removal = usePropertyRemoval(property, removeProperty => {
    const first =
      isTenant && party
        ? landlordRemoval(party, {
            askPassword: password.ask,
            removed: removeProperty,
            lost: () => go(() => open('Error', { text: 'Failed to delete property Details.' })),
          })
        : removeProperty();
    const counts = chain.start(first);
    if (counts) trackSideEvent('RENTED_PROPERTY_DETAILS_DELETE_PROPERTY_BUTTON');
    return counts;
  });

  const askRemoval = useKnownPress(removal.ask);
  const openForm = useKnownPress(() =>
    open('AddProperty', {
      rProperties: property,
      propertyCharge: maintenanceOf(property),
      landlordTenant: party?.landlordTenantId ?? '',
    }),
  );
  const openPartyForm = useKnownPress(() => party || open('AddTenantRevamp', { property }));

  function editProperty() {
    trackSideEvent('RENTED_PROPERTY_DETAILS_EDIT_PROPERTY_BUTTON');
    openForm();
  }

  function addLandlordTenant() {
    gaRentTrackEvent(side.adds);
    openPartyForm();
  }

  return (
    <RentPage
      header={
        <RevampHeader
          title={!isTenant && party ? 'Property Details' : 'Properties'}
          onBackPress={back}
        />
      }
      footer={footer()}
    >
      <PropertyTitle name={property.name} onEdit={editProperty} onDelete={askRemoval} />
      {parties.length > 1 && (
        <RevampDropdown
          options={choices}
          value={party && labelAmong(partyItem(party), choices)}
          config={{ placeholder: 'Please select your Tenant' }}
          onItemSelect={({ id }) => pick(id)}
        />
      )}
      {!isTenant && parties.length === 1 && (
        <Card>
          <Fact stacked name="Tenant Name" value={party?.name} />
        </Card>
      )}
      <PropertySummaryCard {...side.summary(property, party)} amount={rentDueText(property)} />
      <UpcomingPayment chain={chain} isTenant={isTenant} property={property} rent={rent} />
      <PaymentHistory
        chain={chain}
        title={side.history}
        property={property}
        party={party}
        linked={parties}
      />
      {removal.sheet}
      {password.sheet}
    </RentPage>
  );

  function footer() {
    if (!party) return <Button icon="plus" title={side.add} onPress={addLandlordTenant} />;
    return isTenant ? null : <CreditScoreButton chain={chain} tenant={party} />;
  }
}

/** The property as the store has it, changed elsewhere or not; once it is removed, as it was last. */
function useProperty(propertyId: string, isTenant: boolean): RentProperty {
  const properties = useRentState(state => state.properties);
  const last = useRef(readProperty({ propertyId }));
  const stored = getPropertiesByRole(properties, isTenant).find(
    property => property.propertyId === propertyId,
  );
  if (stored) last.current = stored;
  return last.current;
}
