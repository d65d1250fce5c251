/*
 * Translates what happens in the lists of funds into analytics events. Where the customer came
 * from decides the names: a tab of the top-rated funds goes before a category. Opening a list with
 * a category also records a step in the store, so reportList does more than send events.
 */
import { type InvestOrigin, topFunds } from '../../buying/invest/investEvents';
import {
  snakeCase,
  triggerAPIGTMEvent,
  triggerOpenGTMEvent,
  triggerScreenGTMEvent,
} from '../../core/analytics';
import { crmPriority } from '../../core/crmPriority';
import { updateCrmScreens } from '../../core/store/actions';
import { store } from '../../core/store/store';
import type { SearchRoutes } from '../routes';

/** Reports an opened list, which may be a step towards an order. */
export function reportList({ key, eventCategory, isBalanced }: NonNullable<SearchRoutes['Funds']>) {
  const isTopRated = key === 'topRated';
  // Without a category neither the opening nor the step is recorded; the landing page events below
  // don't depend on it.
  if (eventCategory) {
    triggerOpenGTMEvent({ eventCategory, screen_name: eventCategory });
    const step = isTopRated ? crmPriority.TopInvestmentCategory : crmPriority.FundScreen;
    store.dispatch(updateCrmScreens(step));
  }
  if (isTopRated) triggerAPIGTMEvent(CATEGORIES, 'top_rated_fund_landing_page');
  if (isBalanced) triggerAPIGTMEvent(CATEGORIES, 'balance_fund_landing_page');
}

const CATEGORIES = 'popular_investment';

export const reportTab = (tab: string) =>
  triggerScreenGTMEvent(topFunds(tab), { eventAction: tab });

/**
 * From the tab 'equity' the action is 'equity_' and the fund's name in snake case; from a category
 * it is that name alone. With neither, nothing is sent.
 */
export function reportFund(name: string, { eventAction: tab, eventCategory }: InvestOrigin): void {
  const fund = snakeCase(name);
  if (tab) triggerScreenGTMEvent(topFunds(tab), { eventAction: `${tab}_${fund}` });
  else if (eventCategory) triggerScreenGTMEvent(eventCategory, { eventAction: fund });
}

export function reportSorting({ eventAction: tab, eventCategory = '' }: InvestOrigin): void {
  // The tab 'debt' gives 'MF_debt_funds'.
  const screen = tab ? `MF_${tab}_funds` : eventCategory;
  triggerScreenGTMEvent(screen, { eventAction: 'sort', eventLabel: '' });
  triggerAPIGTMEvent(CATEGORIES, 'sort_landing_page');
}

export function reportRiskNote(): void {
  triggerOpenGTMEvent({
    eventCategory: 'mutual_fund',
    eventAction: CATEGORIES,
    screen_name: 'mutual_fund',
    eventName: 'riskometer_landing_page',
  });
}
