/*
 * Turns presses on the analysis tabs, and the pages they show, into analytics events that carry
 * the user data of curatedStore. Whether there is a budget decides which set of names a press is
 * reported under. Without one, the first press on some tabs sends a landing event after the click.
 */
import { useRef } from 'react';
import { kindNames, trackEvent } from '../../core/analytics';
import { type Month, monthName } from '../../core/months';
import { useStores } from '../../core/stores/StoreContext';
import type { TabKey } from './analysisTabs';

/** The tabs as reports name them. */
const names: Record<TabKey, string> = { ...kindNames, balance: 'Budget' };

/** The pages whose first showing after a press is reported, by action and name. */
const landings: Partial<Record<TabKey, [action: string, page: string]>> = {
  income: ['income_spend_analyzer', 'IncomeLanding'],
  expense: ['expenses_spend_analyzer', 'ExpenseLanding'],
  investment: ['investment_spend_analyzer', 'InvestmentLanding'],
};

/** Reports presses on the tabs, and what they show. */
export function useTabReports(month?: Month) {
  const { BudgetStore, curatedStore } = useStores();
  const { hasBudget } = BudgetStore;
  // Lives as long as the component and changes without a new render, so a landing can be reported
  // again after a remount.
  const landed = useRef(new Set<TabKey>());

  function reportPress(key: TabKey) {
    if (hasBudget) {
      // Without a month, both the label and the month are left out of the event.
      const event = {
        EventCategory: 'Budget_Analyzer',
        EventAction: names[key],
        screen_name: 'TabView',
        ...(month && { EventLabel: '', month: monthName(month.month, 'short').toLowerCase() }),
      };
      trackEvent('custom_event', event, curatedStore.userData);
      return;
    }
    const EventCategory = 'spend_analyzer';
    // The balance tab is called Cash_flow here, not Budget as in the names above.
    const press = {
      EventCategory,
      EventAction: 'navigation_menu_click',
      screen_name: 'Spend_Analyzer',
      EventLabel: `${key === 'balance' ? 'Cash_flow' : names[key]}_click`,
    };
    trackEvent('custom_event', press, curatedStore.userData, { withSegment: true });
    // The balance tab has no landing, so its press ends after the click event.
    const [EventAction, screen_name] = landings[key] ?? [];
    if (!screen_name || landed.current.has(key)) return;
    landed.current.add(key);
    const landing = { EventCategory, EventAction, screen_name, EventLabel: 'landing' };
    trackEvent('open_screen', landing, curatedStore.userData, { withSegment: true });
  }

  function reportPage(key: TabKey) {
    // Page reports use the budget names whether or not there is a budget.
    const event = {
      EventCategory: 'Budget_Analyzer',
      EventAction: key === 'investment' ? 'Investments' : names[key],
      screen_name: 'TabView',
    };
    trackEvent('custom_event', event, curatedStore.userData);
  }

  return { reportPress, reportPage };
}
