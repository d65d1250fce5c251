import { OverlayModal } from './OverlayModal';

/** Asks once more before a payment by UPI. */
export function UpiQuestion({
  isAsked,
  onYes,
  onNo,
}: {
  isAsked: boolean;
  onYes: () => void;
  onNo: () => void;
}) {
  return (
    <OverlayModal
      showOverlay={isAsked}
      overlayConfig={{
        overlayHeader: 'Pre-Confirmation',
        overlayInfo:
          'You have choosen to make the following payment using Vpa. Please confirm to proceed.',
        overlayBtn: 'Yes',
        overlayBtn1: 'No',
      }}
      btnAction={onYes}
      close={onNo}
    />
  );
}
