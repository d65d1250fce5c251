import { useState } from 'react';
import type { AnyRequest } from '../core/chain';
import { go } from '../core/endings';
import { restartSessionExpiry } from '../core/keeper';
import { useRentNavigation } from '../core/navigation';
import { getPropertiesByTagging, type RentProperty } from '../core/property';
import { propertyRemoval } from '../core/removal';
import { rentStore } from '../core/store';
import { OverlayModal } from '../kit/OverlayModal';

/**
 * Asks whether a property is to go, and tells when it has gone; then its page closes. `start` gets the
 * removal, which may have to wait for something else, and tells whether the press counted.
 */
export function usePropertyRemoval(
  { propertyId, name }: RentProperty,
  start: (removal: () => AnyRequest) => boolean,
) {
  const { open, back } = useRentNavigation();
  const [shown, setShown] = useState<'question' | 'removed'>();
  const close = () => setShown(undefined);

  function ask() {
    restartSessionExpiry();
    setShown('question');
  }

  function confirm() {
    const removed = () => go(() => setShown('removed'));
    if (start(() => propertyRemoval(propertyId, { removed, leave: back }))) close();
  }

  function leave() {
    close();
    back();
    const { properties, isTenant } = rentStore.read();
    if (getPropertiesByTagging(properties, isTenant).length === 0) open('WelcomeScreen');
  }

  const sheet = (
    <>
      <OverlayModal
        showOverlay={shown === 'question'}
        overlayConfig={{
          overlayHeader: 'Confirmation',
          overlayInfo:
            'Are you sure want to remove this property ? Its receipts can’t be downloaded any more then.',
          overlayBtn: 'Yes',
          overlayBtn1: 'No',
          iscloseAvailable: true,
        }}
        btnAction={confirm}
        close={close}
      />
      <OverlayModal
        showOverlay={shown === 'removed'}
        overlayConfig={{
          overlayHeader: 'Selected Property has been Removed',
          overlayInfo: `Your property named ${name} has been removed`,
          iscloseAvailable: true,
        }}
        close={leave}
      />
    </>
  );
  return { ask, sheet };
}
