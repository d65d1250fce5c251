import { noneLinked } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import { rentStore } from '../../core/store';

/**
 * What this gives goes on when there is a landlord to pay, or on the owner's side a tenant to ask for rent.
 * Otherwise it offers to add one.
 */
export function useLinkedParties(): (step: () => void) => void {
  const { open } = useRentNavigation();
  return step => {
    const { isTenant, landLords, tenants } = rentStore.read();
    if ((isTenant ? landLords : tenants).length > 0) step();
    else noneLinked(isTenant ? 'Landlords' : 'Tenants', () => open('Manage')).show();
  };
}
