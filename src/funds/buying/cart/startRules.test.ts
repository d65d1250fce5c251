import { expect, test, vi } from 'vitest';
import { readCartItem } from '../../core/records';
import { fetchStartRules } from './startRules';

const answer = async (result: object) => ({ ended: 'done', result });

// Each fund has its own days.
vi.mock('../../core/services/schemes', () => ({
  fetchSearchScheme: (code: string) => answer({ NFOISSUECLOSURE: `${code} closes` }),
  fetchSIPOrderValidation: () => answer({ SCM_SIP_FREQ: 'Q,M', SipStartDates: '1|3,13' }),
  fetchOrderValidation: (code: string) =>
    answer({
      SCM_STP_FREQ: 'W,M',
      SCM_STP_DATES: code === 'Target' ? '1|7,21' : '1|9',
      SCM_SWP_FREQ: 'M,W',
      SCM_SWP_DATES: code === 'Source' ? '5,15|1' : '9|1',
    }),
}));

test.each([
  { plan: 'SIP', type: 1, days: [3, 13] },
  { plan: 'STP, by the fund into which it goes', type: 2, days: [7, 21] },
  { plan: 'SWP', type: 3, days: [5, 15] },
  { plan: 'FIP', type: 6, days: undefined },
])('the days on which a plan of the cart can start: $plan', async ({ type, days }) => {
  const funds = { FundCode: 'Source', TargetFundCode: type === 2 ? 'Target' : '' };
  const item = readCartItem({ TransactionType: type, Frequency: 'M', ...funds });
  const offerCloses = `${type === 2 ? 'Target' : 'Source'} closes`;
  expect(await fetchStartRules(item)).toEqual({ ended: 'done', result: { days, offerCloses } });
});
