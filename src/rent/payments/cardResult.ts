import { rentEventNames } from '../../shell/rentAnalytics';
import { rentAddress } from '../core/api';

/** The addresses on which the bank's page for cards ends, and what the host hears of each. */
const results = [
  { path: 'success', event: rentEventNames.PAYRENT_PAY_WITH_CC_SUCCESS },
  { path: 'failure', event: rentEventNames.PAYRENT_PAY_WITH_CC_FAILURE },
  { path: 'callBack', event: rentEventNames.PAYRENT_PAY_WITH_CC_CALLBACK },
] as const;

export type CardResult = (typeof results)[number];

/**
 * Nothing while the page goes on. It may name in its own address where it will return to, so only the
 * beginning counts.
 */
export function cardResultOf(address: string): CardResult | undefined {
  return results.find(({ path }) => address.startsWith(rentAddress(path)));
}
