import { useScreenBackKey } from '../../common/navigation';
import { Button } from '../../shell/kit/Button';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { readProperty, rentDueText } from '../core/property';
import { maintenanceOf } from '../core/propertyEntry';
import type { RentScreenProps } from '../core/routes';
import { trackSideEvent } from '../core/sideEvents';
import { rentColors } from '../core/theme';
import { useChain } from '../core/useChain';
import { RevampHeader } from '../kit/headers';
import { RentPage } from '../kit/pages';
import { wholeTenure } from './agreement';
import { Notice } from './Notice';
import { PropertySummaryCard } from './PropertySummaryCard';
import { PropertyTitle } from './PropertyTitle';
import { usePropertyRemoval } from './usePropertyRemoval';

/** A property without a tenant. */
export function VacantPropertyScreen({ route }: RentScreenProps<'VacantProperty'>) {
  const { open, back } = useRentNavigation();
  const chain = useChain();
  const property = route.params?.rProperties ?? readProperty({});
  const removal = usePropertyRemoval(property, removeProperty => chain.start(removeProperty()));
  useScreenBackKey(() => open('allProperty'));
  useScreenView();

  function deleteProperty() {
    trackSideEvent('RENTED_PROPERTIES_MANAGE_DELETE_PROPERTY_BUTTON');
    removal.ask();
  }

  function editProperty() {
    open('AddProperty', {
      rProperties: property,
      propertyCharge: maintenanceOf(property),
      landlordTenant: '',
    });
  }

  return (
    <RentPage
      header={<RevampHeader title="Properties" onBackPress={back} />}
      footer={
        <Button
          icon="plus"
          title="Add New Tenant"
          onPress={() => open('AddTenantRevamp', { property })}
        />
      }
    >
      <PropertyTitle name={property.name} onEdit={editProperty} onDelete={deleteProperty} />
      <PropertySummaryCard
        topLeftTitle="Status"
        topRightTitle="Vacant"
        textColor={rentColors.due}
        bottomLeftTitle1="Agreement Tenure"
        bottomLeftTitle2={wholeTenure(property)}
        bottomRightTitle="Rent to be collected"
        amount={rentDueText(property)}
      />
      <Notice lines={['You have no upcoming Collection.', 'Add a new tenant to this property.']} />
      {removal.sheet}
    </RentPage>
  );
}
