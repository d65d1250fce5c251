import { rentEventNames as events } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from './analytics';
import { RentApi } from './api';
import { type AnyRequest, type Next, next } from './chain';
import { type Ending, go, invalid, later, quiet, tell } from './endings';
import { isHarlune } from './hostApp';
import type { RentNavigation } from './navigation';
import { completion, type PaidEnds, recording } from './paid';
import { type RentPayment, rentRemarks } from './payment';
import type { Refusal } from './reply';
import {
  hasNoAddress,
  kalvoUpiCollection,
  kalvoUpiPayment,
  ownUpiAddressesIn,
  retailUpiCollection,
  retailUpiPayment,
  type UpiCollection,
  type UpiPayment,
  type UpiTransfer,
} from './upi';

interface UpiRoad {
  navigation: RentNavigation;
  /** What the customer reads when the bank doesn't know the other's address. */
  unknownAddress?: (refusal: Refusal) => string;
}

interface UpiPaymentRoad extends UpiRoad {
  ends: PaidEnds;
  /** Some screens show the reasons of the business host in quotation marks. */
  quotesReasons?: boolean;
  /** Stands over a failure on the business host, by what has failed, where it isn't just "Failure". */
  titles?: Record<'payment' | 'account', string>;
  /** What keeps the payment from being made once the bank knows the other's address. */
  check?: () => Ending | undefined;
}

interface UpiCollectionRoad extends UpiRoad {
  /** The other has been asked for the money. */
  sent: () => Ending;
  /** Looks through the form once more before that. */
  formCheck?: (passed: () => Next) => AnyRequest;
  failures?: CollectionFailures;
}

/** What the customer meets when a collection comes to nothing. */
interface CollectionFailures {
  /** No answer came to the look-up of the other's address, or of the own account. */
  lost: (step: 'address' | 'account') => Ending;
  /** Without a refusal the bank has answered, but named no account. */
  refused: (step: 'account' | 'request', refusal?: Refusal) => Ending;
}

const usualWords = ({ text }: Refusal) => text || 'Vpa Validation failed';
const uncheckedAddress = 'Unable to validate vpa at this moment. Please try after some time';

/**
 * Looks through a form that names the other's address, which the bank must know: `faultOf` is told whether it
 * does.
 */
export function upiFormCheck(
  address: string,
  faultOf: (isKnown: boolean) => string | undefined,
  passed: () => Next,
): AnyRequest {
  return next({
    send: () => RentApi.validateVpa(address),
    done: () => invalid(faultOf(true)) ?? passed(),
    refused: () => invalid(faultOf(false)) ?? quiet(),
    unanswered: () => invalid(faultOf(true)) ?? tell('Failure', uncheckedAddress),
  });
}

/** Records a payment and makes it, as long as the customer still has addresses to pay from. */
export function newUpiPayment(
  payment: RentPayment,
  transfer: UpiTransfer,
  road: UpiPaymentRoad,
): AnyRequest {
  const { open, back } = road.navigation;
  return recording(payment, namesIn(transfer), {
    recorded: paymentId =>
      payingAddresses(
        () => upiPayment(paymentId, transfer, road, payment.remarks),
        () => go(() => open('Error', { text: 'Something went wrong' })),
      ),
    unanswered: () => tell('Failure', later, back),
  });
}

/** Asks from which UPI addresses the customer can pay. */
export function payingAddresses(
  found: (addresses: string[]) => Next,
  lost: () => Ending,
): AnyRequest {
  function without(ending: Ending) {
    gaRentTrackEvent(events.PAYRENT_PAY_WITH_UPI_HLN_UPI_LIST_FAILURE);
    return ending;
  }
  const unregistered =
    "Seems you dont have registered vpa's. Please register to make rent payment with upi";

  return next({
    send: RentApi.getUpiList,
    done(body) {
      const addresses = ownUpiAddressesIn(body);
      if (addresses.length === 0) return without(tell('Failure', unregistered));
      const { PAYRENT_PAY_WITH_UPI_KALVO_UPI_LIST_SUCCESS: business } = events;
      const { PAYRENT_PAY_WITH_UPI_HLN_UPI_LIST_SUCCESS: retail } = events;
      gaRentTrackEvent(body.va?.length ? business : retail);
      return found(addresses);
    },
    refused({ code, bodyText }) {
      const reason = code === hasNoAddress ? unregistered : 'Please try again after sometime';
      return without(tell('Failure', bodyText || reason));
    },
    unanswered: () => without(lost()),
  });
}

/** Makes a payment that is recorded already. */
export function upiPayment(
  paymentId: string,
  transfer: UpiTransfer,
  { navigation, unknownAddress = usualWords, quotesReasons, titles, check, ends }: UpiPaymentRoad,
  paymentRemarks = transfer.note ?? '',
): AnyRequest {
  const { own, other, amount } = transfer;
  const leave = (text: string, failed?: keyof NonNullable<typeof titles>) =>
    tell((!isHarlune() && failed && titles?.[failed]) || 'Failure', text, navigation.back);
  const quoted = (text: string) => (quotesReasons && text ? JSON.stringify(text) : text);

  const reportFailure = () => report('PAYRENT_PAY_WITH_UPI_PAYMENT_FAILURE');

  function failed(ending: Ending) {
    reportFailure();
    return ending;
  }

  function finish(paymentRefNo: string) {
    const update = {
      paymentId,
      paymentRefNo,
      paymentRemarks,
      ...(isHarlune() && { payMode: 'UPI' }),
      amount,
      fromAccNo: '',
    };
    if (isHarlune()) {
      gaRentTrackEvent(events.PAYRENT_PAY_WITH_UPI_PAYMENT_SUCCESS_HLN);
      return completion(update, ends);
    }
    const { PAYRENT_PAY_WITH_UPI_PAYMENT_SUCCESS_KALVO: recorded } = events;
    return completion(update, { ...ends, recorded });
  }

  const paying = (request: () => UpiPayment) =>
    next({
      send: () => RentApi.makeUpiPayment(request()),
      done: ({ refID = '' }) => finish(refID),
      refused: ({ text, bodyText }) =>
        failed(leave(isHarlune() ? bodyText : quoted(text), 'payment')),
      reaches: { deed: 'payment', party: namesIn(transfer), amount, paymentId },
      unconfirmed: reportFailure,
    });

  return next({
    send() {
      gaRentTrackEvent(events.PAYRENT_PAY_WITH_UPI_PROCEED);
      return RentApi.validateVpa(other);
    },
    done() {
      gaRentTrackEvent(events.PAYRENT_PAY_WITH_UPI_VALID_VPA);
      const fault = check?.();
      if (fault) return fault;
      if (isHarlune()) return paying(() => retailUpiPayment(transfer));
      return accountBehind(own, {
        found: account => paying(() => kalvoUpiPayment(transfer, account)),
        missing: refusal => failed(leave(quoted(refusal?.text ?? ''), 'account')),
        unanswered: () => failed(leave(later)),
      });
    },
    refused(refusal) {
      gaRentTrackEvent(events.PAYRENT_PAY_WITH_UPI_INVALID_VPA);
      return tell('Failure', unknownAddress(refusal));
    },
    unanswered: () => leave(uncheckedAddress),
  });
}

/** Asks a tenant for money. Nothing is recorded: it moves when he agrees. */
export function upiCollection(
  transfer: UpiTransfer,
  {
    navigation,
    unknownAddress = usualWords,
    sent,
    formCheck,
    failures = usualFailures(navigation),
  }: UpiCollectionRoad,
): AnyRequest {
  const { lost, refused } = failures;
  const asking = (request: () => UpiCollection) =>
    next({
      send: () => RentApi.collectRequest(request()),
      done() {
        report('COLLECTRENT_UPI_SUCCESS');
        return sent();
      },
      refused(refusal) {
        report('COLLECTRENT_UPI_FAILURE');
        return refused('request', refusal);
      },
      reaches: { deed: 'collection', party: namesIn(transfer), amount: transfer.amount },
    });

  function send(): Next {
    const { note = rentRemarks() } = transfer;
    if (isHarlune()) return asking(() => retailUpiCollection(transfer, note));
    return accountBehind(transfer.own, {
      found: account => asking(() => kalvoUpiCollection(transfer, account)),
      missing: refusal => refused('account', refusal),
      unanswered: () => lost('account'),
    });
  }

  return next({
    send: () => RentApi.validateVpa(transfer.other),
    done: () => formCheck?.(send) ?? send(),
    refused: refusal => tell('Failure', unknownAddress(refusal)),
    unanswered: () => lost('address'),
  });
}

const lostSteps = {
  address: 'Vpa validation failed.',
  account: 'Fetching Account details by Vpa failed.',
};

function usualFailures({ open }: RentNavigation): CollectionFailures {
  return {
    lost: step => go(() => open('Error', { text: lostSteps[step] })),
    refused(step, refusal) {
      const reason = step === 'account' || isHarlune() ? refusal?.bodyText : refusal?.text;
      return tell('Failure', reason ?? '');
    },
  };
}

/** Each host hears of an outcome under a name of its own. */
function report(
  outcome:
    | 'PAYRENT_PAY_WITH_UPI_PAYMENT_FAILURE'
    | 'COLLECTRENT_UPI_SUCCESS'
    | 'COLLECTRENT_UPI_FAILURE',
) {
  gaRentTrackEvent(events[`${outcome}_${isHarlune() ? 'HLN' : 'KALVO'}`]);
}

function namesIn({ other, landlordTenantId = '' }: UpiTransfer): string[] {
  return [other, landlordTenantId];
}

/** The business host wants the account behind an own address: the first that it names. */
function accountBehind(
  address: string,
  {
    found,
    missing,
    unanswered,
  }: {
    found: (account: string) => Next;
    /** Without a refusal it has answered, but named none. */
    missing: (refusal?: Refusal) => Ending;
    unanswered: () => Ending;
  },
): AnyRequest {
  return next({
    send: () => RentApi.accDetailsByVpa(address),
    done({ listCustomerDetails = [] }) {
      const [first] = listCustomerDetails;
      return first ? found(first.account) : missing();
    },
    refused: refusal => missing(refusal),
    unanswered,
  });
}
