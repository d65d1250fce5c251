import { type ReactNode, useState } from 'react';
import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { gaRentTrackEvent } from '../core/analytics';
import { RentApi } from '../core/api';
import { type AnyRequest, next } from '../core/chain';
import { type Ending, go, tell } from '../core/endings';
import { businessSession } from '../core/hostApp';
import type { Chain } from '../core/useChain';
import { OtpSheet } from './otpSheets';

/** What the one-time password is for. It is asked once the password is there, so that it has the latest token. */
type Use = (otp: string) => AnyRequest | Ending;

interface PasswordProps {
  /** What the host hears of: the request, its two ends, and the password that was entered. */
  events?: Partial<Record<'asked' | 'sent' | 'refused' | 'entered', AnalyticsEvent>>;
  /** Goes along when the password is for a change of a payee. */
  payeeType?: 'TPA';
  /** Stands in place of the bank's own words when it sends no password. */
  refusal?: string;
  /** `ClassicOtpSheet` on the classic screens. */
  Sheet?: typeof OtpSheet;
}

export interface Password {
  /** A step of a chain: the bank sends the password, a sheet takes it, and `use` goes on with it. */
  ask: (use: Use) => AnyRequest;
  /** Belongs into the screen. */
  sheet: ReactNode;
}

/**
 * The one-time password with which the business host confirms.
 *
 *     const password = usePassword(chain);
 *     chain.start(password.ask(otp => saving(landlord, otp)));
 */
export function usePassword(
  chain: Chain,
  { events, payeeType, refusal, Sheet = OtpSheet }: PasswordProps = {},
): Password {
  const [waiting, setWaiting] = useState<{ use: Use }>();

  function report(moment: 'asked' | 'sent' | 'refused' | 'entered') {
    const event = events?.[moment];
    if (event) gaRentTrackEvent(event);
  }

  function ask(use: Use) {
    return next({
      send() {
        report('asked');
        return RentApi.generateOtp({ ...businessSession(), ...(payeeType && { payeeType }) });
      },
      done() {
        report('sent');
        return go(() => setWaiting({ use }));
      },
      refused({ text }) {
        report('refused');
        return tell('Failure', refusal ?? text);
      },
      unanswered: () => tell('Failure', 'Please try after sometime.'),
    });
  }

  function submit(otp: string) {
    if (!waiting) return;
    const fault = otp ? otp.length > 6 && 'The OTP has 6 digits' : 'OTP cannot be blank';
    if (fault) chain.start(tell('Invalid Input', fault));
    else if (chain.start(waiting.use(otp))) {
      report('entered');
      setWaiting(undefined);
    }
  }

  return {
    ask,
    sheet: (
      <Sheet
        visible={waiting !== undefined}
        onOtpEntered={submit}
        resendOtp={() => waiting && chain.start(ask(waiting.use))}
        close={() => setWaiting(undefined)}
      />
    ),
  };
}
