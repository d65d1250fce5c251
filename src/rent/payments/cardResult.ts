import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { rentEventNames } from '../../shell/rentAnalytics';
import { rentAddress } from '../core/api';

/** The addresses on which the bank's page for cards ends, and what the host hears of each. */
const results = [
  ['success', rentEventNames.PAYRENT_PAY_WITH_CC_SUCCESS],
  ['failure', rentEventNames.PAYRENT_PAY_WITH_CC_FAILURE],
  ['callBack', rentEventNames.PAYRENT_PAY_WITH_CC_CALLBACK],
] as const;

/**
 * Nothing while the page goes on. It may name in its own address where it will return to, so only the
 * beginning counts.
 */
export function cardResultOf(address: string): AnalyticsEvent | undefined {
  return results.find(([path]) => address.startsWith(rentAddress(path)))?.[1];
}
