import { useState } from 'react';
import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import type { AnyRequest } from '../core/chain';
import { type Ending, go, tell } from '../core/endings';
import { isHarlune } from '../core/hostApp';
import { useRentNavigation } from '../core/navigation';
import { onlyAccountNo } from '../core/ownAccounts';
import type { PaidEnds } from '../core/paid';
import { transferKind } from '../core/transfers';
import type { Chain } from '../core/useChain';
import { usePassword } from '../kit/usePassword';
import { accountTransfer, passwordEvents } from './accountTransfer';
import type { AccountPayment } from './routes';

const { PAYRENT_PAY_WITH_ACC_PROCEED, PAYRENT_PAY_WITH_ACC_PROCEED_PRECONFIRMATION } =
  rentEventNames;

interface AccountPaymentRoad extends PaidEnds {
  /** What the host hears of the press. */
  pressed?: AnalyticsEvent[];
  /** As the record of the payment gets them, when not those of the transfer. */
  recordRemarks?: string;
  /** An RTGS transfer names the number of instalments. */
  namesInstalments?: boolean;
}

/** What "Confirm Payment" does with a payment from an account. */
export function useAccountPayment(
  chain: Chain,
  { pressed = [], recordRemarks, namesInstalments, ...ends }: AccountPaymentRoad,
) {
  const { open } = useRentNavigation();
  const password = usePassword(chain, { events: passwordEvents });
  const [isPlanned, setPlanned] = useState(false);

  /** Pays now; or hands over to what records the payment for a later day, and does so once. */
  function confirm(payment: AccountPayment | (() => void)) {
    if (typeof payment === 'function') {
      const handOver = () => {
        setPlanned(true);
        payment();
      };
      press(go(handOver));
      return;
    }
    const transfer = transferOf(payment);
    const fault = 'Please clear errors to proceed payment.';
    const counts = press(transfer ?? tell('Invalid Input', fault));
    if (counts && transfer && !isHarlune()) {
      gaRentTrackEvent(PAYRENT_PAY_WITH_ACC_PROCEED_PRECONFIRMATION);
    }
  }

  function press(first: AnyRequest | Ending): boolean {
    const counts = chain.start(first);
    if (counts) [PAYRENT_PAY_WITH_ACC_PROCEED, ...pressed].forEach(gaRentTrackEvent);
    return counts;
  }

  /** Nothing when the payment lacks what every transfer needs. */
  function transferOf(payment: AccountPayment): AnyRequest | undefined {
    const { paymentId, paymentMode, landLord: landlord, tranAmount: amount, remarks } = payment;
    const fromAccount = payment.fromAccNo || payment.fromAcc || onlyAccountNo();
    const [payee] = payment.payees;
    if (!amount || !fromAccount || !payee) return undefined;

    const isRtgs = transferKind(landlord.account, paymentMode) === 'rtgs';
    const instalments = (namesInstalments && isRtgs && payment.noOfInstallment) || '';
    const facts = { paymentId, paymentMode, landlord, amount, remarks, fromAccount, payee };
    return accountTransfer(
      { ...facts, totalNoOfPayments: String(instalments) },
      {
        askPassword: password.ask,
        failure: () => go(() => open('Error', { text: 'Error processing your payment.' })),
        recordRemarks,
        ends,
      },
    );
  }

  return { confirm, isPlanned, sheet: password.sheet };
}
