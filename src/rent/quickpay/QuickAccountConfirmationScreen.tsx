import { RentApi } from '../core/api';
import { next } from '../core/chain';
import { go, tell } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { completion } from '../core/paid';
import type { RentScreenProps } from '../core/routes';
import { quickTransfer } from '../core/transfers';
import { useChain } from '../core/useChain';
import { ConfirmationPage } from '../kit/paymentPages';
import { usePassword } from '../kit/usePassword';
import { quickTransferFacts } from './quickAccount';

/** The last look at a payment to an account that was typed in. A password makes it. */
export function QuickAccountConfirmationScreen({
  route,
}: RentScreenProps<'PayWithCollectPreConfirm'>) {
  const { ftDataObj: transfer } = route.params;
  const { amount, fromAccNo, payeeName, paymentId, paymentMode, toAccNo, remarks } = transfer;
  const chain = useChain();
  const password = usePassword(chain);
  const { finish } = useRentNavigation();

  function pay(otp: string) {
    return next({
      send: () => RentApi.quickPay(quickTransfer(transfer, otp)),
      done: ({ refID = '' }) => recording(refID),
      codes: {
        100: ({ hasBody, text }) => tell('Failure', hasBody ? 'Invalid bank account Type' : text),
      },
      refused: ({ text, bodyText }) => tell('Failure', bodyText || text),
      reaches: { deed: 'payment', party: [toAccNo], amount, paymentId },
    });
  }

  function recording(paymentRefNo: string) {
    const payWithUpiObj = { fromAccNo, payeeName, amount, toAccNo, remarks };
    const update = { paymentId, paymentRefNo, paymentRemarks: remarks, payMode: paymentMode };
    return completion(
      { ...update, amount, fromAccNo },
      {
        reloads: false,
        result: () => go(() => finish('PayWithCollectSuccess', { payWithUpiObj })),
      },
    );
  }

  return (
    <ConfirmationPage
      line="You have chosen to make the following transaction. Please confirm to proceed."
      band={`Rent Amount : ${amount}`}
      facts={quickTransferFacts(transfer)}
      button="Confirm Payment"
      onConfirm={() => chain.start(password.ask(pay))}
    >
      {password.sheet}
    </ConfirmationPage>
  );
}
