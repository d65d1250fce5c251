/*
 * Holds the side menu as plain data, tying a drawer route to the words shown for it and to its
 * name in analytics.
 */
import type { DrawerRoutes } from './routes';

interface DrawerEntry {
  /**
   * Limited to the keys of `DrawerRoutes`, so a misspelt or undeclared route fails to compile.
   */
  route: keyof DrawerRoutes;
  label: string;
  /** How analytics names a press on it. */
  eventAction: string;
}

/** The side menu, from top to bottom. */
export const drawerEntries: DrawerEntry[] = [
  { route: 'Home', label: 'Home', eventAction: 'Home' },
  {
    route: 'SystematicTransactions',
    label: 'Systematic Transactions',
    eventAction: 'systematic_transactions',
  },
  { route: 'RiskProfileResult', label: 'My Risk Profile', eventAction: 'my_risk_profile' },
  { route: 'NFO', label: 'New Fund Offer (NFO)', eventAction: 'NFO' },
  { route: 'FAQs', label: 'FAQs', eventAction: 'FAQs' },
  { route: 'ReportsScreen', label: 'Reports', eventAction: 'reports' },
  { route: 'OrderHistory', label: 'Order History', eventAction: 'Order History' },
];
