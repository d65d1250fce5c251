/*
 * Sends the dashboard's events from effects that follow the client, the risk profile and the
 * loading of the portfolio. React runs the effects of a component in the order they are written,
 * so Globals.riskProfile is set before reportView reads it.
 */
import { useEffect } from 'react';
import {
  snakeCase,
  triggerCleverTapEvent,
  triggerGTMEvent,
  triggerLandingGTMEvent,
  triggerOpenGTMEvent,
} from '../../core/analytics';
import { profileName } from '../../core/clients';
import { Globals } from '../../core/session';
import { clientPortfolio, clientRiskProfile } from '../../core/store/reducers';
import { store, useMfSelector } from '../../core/store/store';
import { usePortfolio } from '../../core/usePortfolio';

const DASHBOARD = 'MF_dashboard';

/** Reports that the dashboard is seen, and keeps the client's risk profile for the events of every screen. */
export function useDashboardEvents(): void {
  const client = useMfSelector(state => state.user.clientCode);
  const profile = useMfSelector(clientRiskProfile);
  const { isAwaited } = usePortfolio();

  // Before the events that name it.
  useEffect(() => {
    Globals.riskProfile = snakeCase(profileName(profile));
  }, [profile]);

  // Runs again for each new client object in the store, even if the client type is the same.
  useEffect(() => {
    if (client?.MWIClientType === 'NRI') {
      triggerLandingGTMEvent('zelmarquin_nri_home_landing_page');
    }
  }, [client]);

  // The user type depends on the holdings, so the report waits for them. Should the portfolio be
  // awaited again later, the end of that wait reports another view.
  useEffect(() => {
    if (!isAwaited) reportView();
  }, [isAwaited]);
}

function reportView() {
  // Read from the store at the moment of the report. A missing portfolio counts as an empty one
  // and gives new_user.
  const holdings = clientPortfolio(store.getState())?.PortfolioSummary ?? [];
  triggerCleverTapEvent({ eventname: 'MF Dashboard' });
  triggerOpenGTMEvent({
    eventCategory: DASHBOARD,
    screen_name: DASHBOARD,
    risk_profile: Globals.riskProfile,
    user_type: holdings.length > 0 ? 'existing_user' : 'new_user',
  });
  triggerOpenGTMEvent({ eventCategory: 'MF_dashboard_new', eventAction: 'mf_landing_dashboard' });
  triggerGTMEvent('screen_view', { screen_name: DASHBOARD });
}
