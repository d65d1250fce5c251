import { noneLinked } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import { rentStore } from '../../core/store';
import { useKnownPress } from '../../kit/known';

/**
 * What this gives goes on when there is a landlord to pay, or on the owner's side a tenant to ask for rent.
 * Otherwise it offers to add one.
 */
export function useLinkedParties(): (step: () => void) => void {
  const { open } = useRentNavigation();
  return useKnownPress(step => {
    const { isTenant, landLords, tenants } = rentStore.read();
    // Either list may hold the parties of both sides.
    const isLinked = isTenant
      ? landLords.some(({ type }) => type === 'LRD')
      : tenants.some(({ type }) => type === 'TNT');
    if (isLinked) step();
    else noneLinked(isTenant ? 'Landlords' : 'Tenants', () => open('Manage')).show();
  });
}
