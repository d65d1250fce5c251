import { groupIndian } from '../../common/amounts';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Fact } from '../../shell/kit/Fact';
import { TextDivider } from '../../shell/kit/Lines';
import { text } from '../../shell/kit/look';
import { Dialog } from '../../shell/kit/Sheet';
import { fareOf } from '../core/fare';
import type { Offer } from '../core/store';

interface FareBreakUpProps {
  offer: Offer;
  visible: boolean;
  onClose: () => void;
}

/** What the fare is made of, to the paisa. */
export function FareBreakUp({ offer, visible, onClose }: FareBreakUpProps) {
  const { ride, charges, total } = fareOf(offer, true);
  // Of a fare that is only known after the ride, it would make less than nothing.
  const fee = Math.min(offer.estimate.booking_fee ?? 0, ride);
  return (
    <Dialog
      title="Fare Details"
      visible={visible}
      onClose={onClose}
      onBackdropPress={onClose}
      footer={<Button look="primary" title="GOT IT" onPress={onClose} />}
    >
      <Fact strong name="Your Trip" value={rupees(ride - fee)} />
      <Fact strong name="Play Convenience Fee" value={rupees(fee)} />
      <TextDivider />
      <Fact strong name="Total fare" value={rupees(ride)} />
      <Fact strong name="Insurance Premium" value={rupees(0)} />
      {charges > 0 && <Fact strong name="Previous Cancellation Charges" value={rupees(charges)} />}
      <TextDivider />
      <Fact strong name="Total Payable" value={rupees(total)} style={text.strong} />
      <Text style={text.note}>
        Total fare may change if toll, route or destination changes or if your ride takes longer due
        to traffic or other factors, Total fare doesn't include Waiting Fee.
      </Text>
    </Dialog>
  );
}

function rupees(amount: number): string {
  return `₹ ${groupIndian(amount)}`;
}
