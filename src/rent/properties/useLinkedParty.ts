import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { restartSessionExpiry } from '../core/keeper';
import { partiesOn } from '../core/party';
import { rentStore, useRentState } from '../core/store';

/**
 * The landlords or tenants of a property, and the one whom its page is about: the first, until the customer
 * picks another. Each time he comes to the page it begins with the first again.
 */
export function useLinkedParty(propertyId: string, isTenant: boolean) {
  const [pickedId, setPickedId] = useState<string | number>();
  const side = isTenant ? 'landLords' : 'tenants';
  const parties = partiesOn(
    propertyId,
    useRentState(state => state[side]),
  );
  const picked = parties.find(party => party.landlordTenantId === pickedId);

  useFocusEffect(
    useCallback(() => {
      setPickedId(undefined);
      if (partiesOn(propertyId, rentStore.read()[side]).length > 0) return;
      const { PAYRENT_NO_LINKED_LRDS, COLLECTRENT_NO_LINKED_TNTS } = rentEventNames;
      gaRentTrackEvent(side === 'landLords' ? PAYRENT_NO_LINKED_LRDS : COLLECTRENT_NO_LINKED_TNTS);
    }, [propertyId, side]),
  );

  function pick(id: string | number) {
    restartSessionExpiry();
    setPickedId(id);
  }

  return { parties, party: picked ?? parties[0], pick };
}
