import type { OverlayConfig } from '../kit/OverlayModal';

/** What the customer reads once his changes are stored. */
export function changesSaved(what: 'property' | 'landlord' | 'tenant'): OverlayConfig {
  return {
    showImage: true,
    overlayHeader: 'Success!',
    overlayInfo: `Your ${what} changes have `,
    overlayInfoOne: 'been successfully saved.',
    overlayBtn: 'Okay',
  };
}
