import { RentApi } from './api';
import type { DashboardReply } from './dashboardReply';
import { getLandlords, getTenants } from './party';
import { getProperties } from './property';
import type { RentAnswer } from './reply';
import { rentSession } from './session';
import { rentStore } from './store';

/** The fields of the store that the dashboard fills. */
export function dashboardFields(dashboardData: Partial<DashboardReply>) {
  return {
    dashboardData,
    ...getLandlords(dashboardData.landlordTenants),
    ...getTenants(dashboardData.landlordTenants),
    ...getProperties(dashboardData.properties),
  };
}

/** How many loads have begun, and the last of them that the store shows. */
const loads = { begun: 0, shown: 0 };

/**
 * Loads the dashboard into the store, at the start and after whatever changed it. When it doesn't come,
 * the store stays as it is, and the answer says so. So it does when a later load has come first: that one knows what
 * the customer has paid since.
 */
export async function reloadDashboard(): Promise<RentAnswer<DashboardReply>> {
  loads.begun += 1;
  const load = loads.begun;
  const answer = await RentApi.getModDashBoardData();
  if (load < loads.shown) return answer;
  rentSession.isDashboardOld = answer.ended !== 'done' || load < loads.begun;
  if (answer.ended === 'done') {
    loads.shown = load;
    rentStore.dispatch({ type: 'USER_DASHBOARD_DATA', payload: dashboardFields(answer.body) });
  }
  return answer;
}
