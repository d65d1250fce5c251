import { startDaysOf } from '../../core/orderDays';
import type { CartItem, OrderValidationRecord } from '../../core/records';
import {
  fetchOrderValidation,
  fetchSearchScheme,
  fetchSIPOrderValidation,
} from '../../core/services/schemes';
import type { Answer } from '../../core/services/service';

/** When a plan can start. */
interface StartRules {
  /** Days of the month; without them, on every day. */
  days?: number[];
  /** Of a fund that is still on offer, or was once: its plans start after that. */
  offerCloses?: string;
}

/** Asks when a plan in the cart can start. Nothing names days for an FIP. */
export async function fetchStartRules(item: CartItem): Promise<Answer<StartRules>> {
  // A transfer keeps to the days of the fund into which it goes.
  const code = (item.TransactionType === 2 ? item.TargetFundCode : item.FundCode) ?? '';
  const scheme = await fetchSearchScheme(code);
  if (scheme.ended !== 'done') return scheme;
  const offerCloses = scheme.result.NFOISSUECLOSURE;
  if (item.TransactionType === 6) return { ended: 'done', result: { offerCloses } };
  const rules = await (item.TransactionType === 1
    ? fetchSIPOrderValidation(code)
    : fetchOrderValidation(code, 'STP'));
  if (rules.ended !== 'done') return rules;
  return { ended: 'done', result: { days: startDays(item, rules.result), offerCloses } };
}

/** The days of the line's own frequency; none when the scheme doesn't have it any more. */
function startDays(
  { TransactionType, Frequency }: Pick<CartItem, 'TransactionType' | 'Frequency'>,
  rules: Partial<OrderValidationRecord>,
): number[] {
  if (TransactionType === 2) return startDaysOf(Frequency, rules.SCM_STP_FREQ, rules.SCM_STP_DATES);
  if (TransactionType === 3) return startDaysOf(Frequency, rules.SCM_SWP_FREQ, rules.SCM_SWP_DATES);
  return startDaysOf(Frequency, rules.SCM_SIP_FREQ, rules.SipStartDates);
}
