import { trackEvent } from '../core/analytics';
import { useStores } from '../core/stores/StoreContext';

type Report = readonly [category: string, action?: string, label?: string];

interface ReportOptions {
  name?: 'custom_event' | 'open_screen';
  withSegment?: boolean;
}

/** For what the customer does in the analysis. A budget changes the names under which it is reported. */
export function useReport(screen_name: string) {
  const { BudgetStore, curatedStore } = useStores();
  const { hasBudget } = BudgetStore;

  function report(
    [EventCategory, EventAction, EventLabel]: Report,
    { name = 'custom_event', withSegment = true }: ReportOptions = {},
  ) {
    // An empty label, as of an offer without a name, is none.
    const event = { EventCategory, EventAction, screen_name, EventLabel: EventLabel || undefined };
    trackEvent(name, event, curatedStore.userData, { withSegment });
  }

  return { hasBudget, report };
}
