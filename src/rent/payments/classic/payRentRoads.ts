import { rentEventNames as events } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { RentApi } from '../../core/api';
import { type AnyRequest, type Next, next } from '../../core/chain';
import { ask, type Ending, go, later, tell } from '../../core/endings';
import { isHarlune } from '../../core/hostApp';
import { goHome, type RentNavigation } from '../../core/navigation';
import { recording } from '../../core/paid';
import { namesOf } from '../../core/party';
import { payeeLookup, reportPayee } from '../../core/payeeLookup';
import type { CardPaymentRequest } from '../../core/payment';
import { scheduleSending } from '../../core/schedules';
import { rentSession } from '../../core/session';
import { payingAddresses } from '../../core/upiRoads';
import type { Chain } from '../../core/useChain';
import { type PaymentPlan, plannedPayment } from './payRentForm';
import type { WholeEntry } from './rentEntry';

/**
 * Records the payment that the form asks for, and goes on to what makes it. One for a later day is only
 * recorded: nothing of it moves now.
 */
function recorded(
  entry: WholeEntry,
  plan: PaymentPlan,
  paymentMode: 'Account' | 'UPI',
  { open, back }: RentNavigation,
  making: (paymentId: string) => Next,
): AnyRequest {
  const payment = plannedPayment(entry, plan, paymentMode);
  if (plan.whenToPay === 'N') {
    const unanswered = () => tell('Failure', later, back);
    return recording(payment, namesOf(entry.party), { recorded: making, unanswered });
  }
  return scheduleSending('scheduled', () => RentApi.addPayment(payment), {
    done: () => tell('Success', 'Transaction is scheduled successfully.', goHome),
    showList: () => open('ScheduledPayCollect'),
  });
}

/** Records a payment from an account. The next page makes it, to a payee of the host. */
export function accountRoad(
  entry: WholeEntry,
  plan: PaymentPlan,
  navigation: RentNavigation,
): AnyRequest {
  const { open, back } = navigation;
  const { party: landLord, amount, remarks } = entry;
  const broken = () => tell('Failure', later, back);
  const unlisted = () =>
    tell('Failure', 'Seems your payee is not yet added. Please try after some time.', back);

  return recorded(entry, plan, 'Account', navigation, paymentId =>
    payeeLookup(landLord.account, {
      found(payees) {
        reportPayee(true);
        const ftDataObj = { amount, remarks, paymentId, landLord, payees };
        return go(() => open('FundTransferPage', { ftDataObj }));
      },
      missing() {
        reportPayee(false);
        return unlisted();
      },
      none(refusal) {
        if (refusal) return broken();
        if (isHarlune()) reportPayee(false);
        return unlisted();
      },
      refused: broken,
      unanswered: broken,
    }),
  );
}

/** The same by UPI, from one of the customer's own addresses. */
export function upiRoad(
  entry: WholeEntry,
  plan: PaymentPlan,
  navigation: RentNavigation,
): AnyRequest {
  const { party: landLord, amount, remarks } = entry;
  return recorded(entry, plan, 'UPI', navigation, paymentId =>
    payingAddresses(
      vpas => {
        const upiTransferDataObj = { amount, remarks, paymentId, landLord, vpas };
        return go(() => navigation.open('UpiTransferPage', { upiTransferDataObj }));
      },
      () => tell('Failure', later),
    ),
  );
}

/** Asks for the bank's page on which a card pays the landlord. */
export function cardRoad(entry: WholeEntry, { open, back }: RentNavigation): AnyRequest {
  const { property, party, amount } = entry;
  const { propertyId } = property;
  const reaches = { deed: 'payment', party: namesOf(party), amount, propertyId } as const;

  function failed(text: string) {
    gaRentTrackEvent(events.PAYRENT_PAY_WITH_CC_WEB_URL_FAILURE);
    return tell('Failure', text, back, 'Ok');
  }
  const refused = ({ bodyText = '' }) => failed(bodyText || 'Please try again after sometime');

  return next({
    reaches,
    send: () => RentApi.paymentInitiationThruCC(cardRequest(entry)),
    done({ URL: rUrl }) {
      if (!rUrl) return refused({});
      gaRentTrackEvent(events.PAYRENT_PAY_WITH_CC_WEB_URL_SUCCESS);
      return go(() => open('WebViewLauncher', { dataObj: { rUrl, mode: 'rentPayment', reaches } }));
    },
    refused,
    unanswered: () => failed('Something went wrong. Please try again later.'),
  });
}

function cardRequest({ property, party, amount, remarks }: WholeEntry): CardPaymentRequest {
  const { mobileNo = '', fullName = '' } = rentSession.user;
  return {
    qoid: party.qoid,
    mobileno: mobileNo,
    payOrCollect: 'P',
    propertyId: property.propertyId,
    tranAmount: amount,
    propertName: property.name,
    paymentMode: 'Credit Card',
    remarks,
    landlordTenantId: party.landlordTenantId,
    payerName: fullName,
    payeeName: party.name,
  };
}

/** A landlord can be paid by card once he is enrolled; the bank can ask him to. */
export function invitation(
  chain: Chain,
  { party: { mobileNo } }: WholeEntry,
  { back }: RentNavigation,
): Ending {
  const inviting = {
    send: () => RentApi.intimateLandlordForMerchantRegistration({ mobileNo }),
    done: () => tell('Success', 'Request sent to your landlord successfully.', back),
    unanswered: () => tell('Failure', later, back),
  };
  return ask(
    'Enroll',
    'To enable credit card mode of payment, your landlord needs to be registered on Dravolumen. Do you wish to intimate your landlord to register on Dravolumen.',
    [{ text: 'Ok', onPress: () => chain.start(inviting) }, { text: 'Cancel' }],
  );
}
