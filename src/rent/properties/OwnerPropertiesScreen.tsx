import { useEffect, useState } from 'react';
import { useScreenBackKey } from '../../common/navigation';
import { Button } from '../../shell/kit/Button';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';
import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { restartSessionExpiry } from '../core/keeper';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { partiesOn } from '../core/party';
import { getLanlordProperties, type RentProperty } from '../core/property';
import { loadPropertyList } from '../core/propertyLists';
import { useRentState } from '../core/store';
import { EmptyList } from '../kit/EmptyList';
import { RevampHeader } from '../kit/headers';
import { RentPage } from '../kit/pages';
import { SwitchBar } from '../kit/SideSwitch';
import { useLoaded } from '../kit/useLoaded';
import { OwnedPropertyCard } from './OwnedPropertyCard';
import { PropertyCount } from './PropertyCount';

/** All properties that the customer owns, those with a tenant apart from the vacant ones. */
export function OwnerPropertiesScreen() {
  const { open } = useRentNavigation();
  const { properties, tenants } = useRentState(state => state);
  const [group, setGroup] = useState(0);
  const owned = getLanlordProperties(properties);
  const isOccupied = ({ propertyId }: RentProperty) => partiesOn(propertyId, tenants).length > 0;
  const occupied = owned.filter(isOccupied);
  const shown = group === 0 ? occupied : owned.filter(property => !isOccupied(property));
  useScreenView(rentScreenNames.OWNED_PROPERTIES);
  useScreenBackKey(() => open('NewDashboard'));
  const { body: isKnown, hasFailed, load } = useLoaded(() => loadPropertyList());

  // The host counts every property each time that the list is drawn.
  useEffect(() => {
    restartSessionExpiry();
    for (const _ of owned) gaRentTrackEvent(rentEventNames.OWNED_PROPERTIES_SWITCH_CLICK);
  });

  function openProperty(property: RentProperty) {
    const { OWNED_PROPERTIES_OCCUPIED_PROPERTY, OWNED_PROPERTIES_VACANT_PROPERTY } = rentEventNames;
    gaRentTrackEvent(
      group === 0 ? OWNED_PROPERTIES_OCCUPIED_PROPERTY : OWNED_PROPERTIES_VACANT_PROPERTY,
    );
    open('PropertyDetailsLrd', { rProperties: property });
  }

  function addProperty() {
    gaRentTrackEvent(rentEventNames.OWNED_PROPERTIES_ADD_PROPERTY);
    open('AddProperty');
  }

  return (
    <RentPage
      header={<RevampHeader title="Properties" onBackPress={() => open('userDashboard')} />}
      footer={<Button icon="plus" title="Add New Property" onPress={addProperty} />}
    >
      <PropertyCount count={occupied.length} all={owned.length} what="Properties Occupied" />
      <SwitchBar
        texts={['Occupied Properties', 'Vacant Properties']}
        chosen={group}
        onPress={setGroup}
      />
      {!isKnown && !hasFailed && shown.length === 0 && <ThreeBounceSpinner />}
      {isKnown && shown.length === 0 && (
        <EmptyList picture="homes" line="No Properties Found...." />
      )}
      {shown.map(property => (
        <OwnedPropertyCard
          key={property.propertyId}
          title={property.name}
          address={property.address}
          place={property.state}
          onSelected={() => openProperty(property)}
        />
      ))}
      {hasFailed && <EmptyList picture="homes" line="Failed to fetch properties." onRetry={load} />}
    </RentPage>
  );
}
