import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { gaRentTrackEvent } from './analytics';
import { RentApi } from './api';
import { type AnyRequest, type Next, next, type RentRequest } from './chain';
import { dashboard } from './dashboard';
import { type Ending, go, tell } from './endings';
import { goHome } from './navigation';
import type { PaymentUpdate, RentPayment } from './payment';
import type { RentAnswer } from './reply';
import { rentSession } from './session';

/**
 * Records a payment whose money is about to move. It doesn't without the number of its record, nor before the customer
 * has answered a question about the landlord.
 */
export function recording(
  payment: RentPayment,
  party: string[],
  {
    recorded,
    ...ends
  }: Pick<RentRequest<object>, 'check' | 'refused' | 'unanswered'> & {
    recorded: (paymentId: string) => Next;
  },
): AnyRequest {
  return next({
    ...ends,
    reaches: { deed: 'payment', party, amount: payment.amount, propertyId: payment.propertyId },
    send: () => RentApi.addPayment(payment),
    done: ({ paymentId }) => (paymentId ? recorded(paymentId) : ends.unanswered()),
  });
}

export interface PaidEnds {
  /** The page that confirms the payment. */
  result: (paymentId: string) => Ending;
  /** False leaves the dashboard as it is. */
  reloads?: boolean;
  /** In place of the usual words, when the bank doesn't take the update of the record. */
  refusal?: string;
  /** The result shows also when the update got lost. Else the customer is told so in its place. */
  resultWithoutUpdate?: boolean;
  /** The same when the bank has no new dashboard. */
  resultWithoutDashboard?: boolean;
  /** What the host hears once the record is complete. */
  recorded?: AnalyticsEvent;
}

/** For so long the customer waits for the record and the dashboard, once his money has moved. */
const patience = 20_000;

/** Waits for answers for as long from now on. What hasn't come by then counts as unanswered, and goes on by itself. */
function patiently() {
  const end = new Promise<{ ended: 'unanswered' }>(resolve =>
    setTimeout(() => resolve({ ended: 'unanswered' }), patience),
  );
  return <Answer>(answer: Promise<Answer>) => Promise.race([answer, end]);
}

/**
 * What follows once the money has moved: the record of the payment is completed, and the dashboard loaded.
 * Whatever fails now, the payment was a success, and the customer reads that.
 */
export function completion(update: PaymentUpdate, ends: PaidEnds): AnyRequest {
  const { result, reloads = true, recorded } = ends;
  // Without `below`: what the bank says of the record would read as if the payment had failed.
  const late = (text: string) =>
    go(tell('Success', `Payment Processed successfully. ${text}`, goHome).show);
  const inTime = patiently();

  function unrecorded(text: string) {
    if (reloads) dashboard.changed();
    return late(text);
  }

  const reload = next({
    send: () => inTime(dashboard.changed()),
    done: () => result(update.paymentId),
    refused: () =>
      ends.resultWithoutDashboard
        ? result(update.paymentId)
        : late('It may take some time to reflect on your Dashboard dont worry.'),
    unanswered: () => late('It may take some time to reflect on your dashboard dont worry.'),
  });

  return next({
    async send() {
      const answer = await recordPayment(update, inTime);
      const isLost = answer.ended === 'unanswered';
      return isLost && ends.resultWithoutUpdate ? { ended: 'done', body: {} } : answer;
    },
    done() {
      if (recorded) gaRentTrackEvent(recorded);
      return reloads ? reload : result(update.paymentId);
    },
    refused: () => unrecorded(ends.refusal ?? 'It may take sometime to reflect.'),
    unanswered: () => unrecorded('It may take some time to reflect dont worry.'),
  });
}

/** Completes the records of payments that the bank has refused or not answered, also in an earlier start. */
export async function recordPayments(): Promise<void> {
  const inTime = patiently();
  await Promise.all(rentSession.unrecorded.all().map(update => recordPayment(update, inTime)));
}

/**
 * For a home: whenever the customer comes there, what the bank hasn't done after his last press is tried once more, or
 * looked at, so that he isn't asked for rent that he has paid. What he chose to pay again and didn't, he is asked about anew.
 * It belongs to the screen itself: a part of it that comes and goes with what is loaded would do this without end.
 */
export function useCatchingUp(): void {
  useFocusEffect(
    useCallback(() => {
      const { unrecorded, doubts } = rentSession;
      rentSession.decided = [];
      if (unrecorded.all().length > 0) recordPayments().then(() => dashboard.changed());
      else if (doubts.find(({ isRead }) => isRead)) dashboard.load();
      else dashboard.need();
    }, []),
  );
}

/**
 * An answer that comes too late counts for nothing: a dashboard may be on its way that doesn't know of it. The record is
 * sent again then.
 */
async function recordPayment(
  update: PaymentUpdate,
  inTime: ReturnType<typeof patiently>,
): Promise<RentAnswer> {
  const { unrecorded } = rentSession;
  const isThis = (one: PaymentUpdate) => one === update;
  if (!unrecorded.find(isThis)) unrecorded.note(update);
  // The host has started the program anew, and the customer is about to be signed in.
  if (rentSession.user.authorization === '') return { ended: 'unanswered' };
  const answer = await inTime(RentApi.updatePayment(update));
  if (answer.ended === 'done') unrecorded.strikeOut(isThis);
  return answer;
}
