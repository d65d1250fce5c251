import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent, gaRentTrackView } from '../core/analytics';
import { go } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import type { RentScreenProps } from '../core/routes';
import { upiAddressOf } from '../core/upi';
import { upiCollection } from '../core/upiRoads';
import { useChain } from '../core/useChain';
import { ConfirmationPage } from '../kit/paymentPages';
import { plainRemarks } from './quickUpi';

/** Shows an owner whom he is about to ask for money, and asks. */
export function QuickCollectionScreen({ route }: RentScreenProps<'CollectWithUpiPreConfirm'>) {
  const { collectWithUpiObj } = route.params;
  const { fromVpa, toVPA, amount, remarks } = collectWithUpiObj;
  const chain = useChain();
  const navigation = useRentNavigation();

  function vpaPaymentProcess() {
    const payWithUpiObj = { ...collectWithUpiObj, toVPA: upiAddressOf(toVPA) };
    const sent = () => go(() => navigation.finish('PayWithUpiSuccess', { payWithUpiObj }));
    const transfer = { own: toVPA, other: fromVpa, amount, note: plainRemarks(remarks) };
    const asking = upiCollection(transfer, { navigation, sent });
    if (!chain.start(asking)) return;
    gaRentTrackView(rentScreenNames.OWNER_COLLECT_RENT);
    gaRentTrackEvent(rentEventNames.COLLECTRENT_UPI);
    gaRentTrackEvent(rentEventNames.COLLECTRENT_UPI_PROCEED_TO_COLLECT);
  }

  return (
    <ConfirmationPage
      line="You are requesting the following money transfer. Money will be credited on successful authorisation from the payer."
      facts={[
        ['From UPI ID', fromVpa],
        ['Amount', `₹${amount}`],
        ['To UPI ID', upiAddressOf(toVPA)],
        ['Remarks', remarks],
      ]}
      button="Submit"
      onConfirm={vpaPaymentProcess}
    />
  );
}
