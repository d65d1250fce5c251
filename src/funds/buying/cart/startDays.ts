import { wentWrong } from '../../core/failureTexts';
import { startDaysOf } from '../../core/orderDays';
import type { CartItem, OrderValidationRecord } from '../../core/records';
import {
  fetchOrderValidation,
  fetchSIPOrderValidation,
  newSearchSchemes,
} from '../../core/services/schemes';
import type { Answer } from '../../core/services/service';

/** Asks on which days of the month a plan in the cart can start. Nothing names them for an FIP: it can on every day. */
export async function fetchStartDays(item: CartItem): Promise<Answer<number[] | undefined>> {
  if (item.TransactionType === 6) return { ended: 'done', result: undefined };
  // A transfer keeps to the days of the fund into which it goes.
  const isTransfer = item.TransactionType === 2;
  const schemeName = isTransfer ? item.TargetFundName : item.FundName;
  const code = isTransfer ? item.TargetFundCode : item.FundCode;
  const search = await newSearchSchemes({ schemeName });
  if (search.ended !== 'done') return search;
  const scheme = search.result.find(({ SchemeCode }) => SchemeCode === code);
  if (!scheme) return { ended: 'refused', text: wentWrong };
  const rules = await (item.TransactionType === 1
    ? fetchSIPOrderValidation(scheme.SchemeCode)
    : fetchOrderValidation(scheme.SchemeCode, 'STP'));
  return rules.ended === 'done' ? { ended: 'done', result: startDays(item, rules.result) } : rules;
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
