import { restartSessionExpiry } from '../../core/keeper';
import { useRentNavigation } from '../../core/navigation';
import { getPropertiesByRole, type RentProperty } from '../../core/property';
import { loadPropertyList, storedProperty } from '../../core/propertyLists';
import { trackSideEvent } from '../../core/sideEvents';
import { useRentState } from '../../core/store';
import { useKnownPress } from '../../kit/known';
import { ArrowListItem } from '../ArrowListItem';
import { ManageList } from './ManageList';

/** The properties of the side shown. */
export function ManageProperty() {
  const { open } = useRentNavigation();
  const { properties, isTenant } = useRentState(state => state);
  const shown = getPropertiesByRole(properties, isTenant);
  const edit = useKnownPress((property: RentProperty) =>
    open('UpdateProperty', { rProperties: storedProperty(property) }),
  );

  return (
    <ManageList
      name={isTenant ? 'TENANT_MANAGE_PROPERTY' : 'OWNER_MANAGE_PROPERTY'}
      load={() => loadPropertyList()}
      rows={shown}
      none={shown.length === 0 && { picture: 'homes', line: 'No Properties Found....' }}
      search={{
        placeholder: 'enter',
        isOffered: shown.length > 4,
        textsOf: property => [property.name],
      }}
      hint="You can view and edit property details after selecting property"
    >
      {property => (
        <ArrowListItem
          key={property.propertyId}
          picture="homes"
          title={property.name}
          onSelected={() => {
            restartSessionExpiry();
            trackSideEvent('RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_BUTTON');
            edit(property);
          }}
        />
      )}
    </ManageList>
  );
}
