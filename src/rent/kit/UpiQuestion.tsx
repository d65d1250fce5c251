import { amountText } from '../core/money';
import type { UpiTransfer } from '../core/upi';
import { OverlayModal } from './OverlayModal';

/** Asks once more before a payment by UPI, and says how much goes where: no page confirms it. */
export function UpiQuestion({
  transfer: { amount, other },
  isAsked,
  onYes,
  onNo,
}: {
  transfer: UpiTransfer;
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
        overlayInfoOne: `₹${amountText(amount)} to ${other}`,
        overlayBtn: 'Yes',
        overlayBtn1: 'No',
      }}
      btnAction={onYes}
      close={onNo}
    />
  );
}
