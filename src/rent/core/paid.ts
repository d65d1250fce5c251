import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { gaRentTrackEvent } from './analytics';
import { RentApi } from './api';
import { type AnyRequest, next } from './chain';
import { reloadDashboard } from './dashboard';
import { type Ending, tell } from './endings';
import type { PaymentUpdate } from './payment';

export interface PaidEnds {
  /** The page that confirms the payment. */
  result: (paymentId: string) => Ending;
  /** Where "OK" leads when the customer is told in place of that page. */
  home: () => void;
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

/**
 * What follows once the money has moved: the record of the payment is completed, and the dashboard loaded.
 * Whatever fails now, the payment was a success, and the customer reads that.
 */
export function completion(update: PaymentUpdate, ends: PaidEnds): AnyRequest {
  const { result, home, reloads = true, recorded } = ends;
  const late = (text: string) => tell('Success', `Payment Processed successfully. ${text}`, home);

  const reload = next({
    send: reloadDashboard,
    done: () => result(update.paymentId),
    refused: () =>
      ends.resultWithoutDashboard
        ? result(update.paymentId)
        : late('It may take some time to reflect on your Dashboard dont worry.'),
    unanswered: () => late('It may take some time to reflect on your dashboard dont worry.'),
  });

  return next({
    async send() {
      const answer = await RentApi.updatePayment(update);
      const isLost = answer.ended === 'unanswered';
      return isLost && ends.resultWithoutUpdate ? { ended: 'done', body: {} } : answer;
    },
    done() {
      if (recorded) gaRentTrackEvent(recorded);
      return reloads ? reload : result(update.paymentId);
    },
    refused: () => late(ends.refusal ?? 'It may take sometime to reflect.'),
    unanswered: () => late('It may take some time to reflect dont worry.'),
  });
}
