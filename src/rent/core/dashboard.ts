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

/**
 * Loads the dashboard into the store, at the start and after whatever changed it. When it doesn't come,
 * the store stays as it is, and the answer says so.
 */
export async function reloadDashboard(): Promise<RentAnswer<DashboardReply>> {
  const answer = await RentApi.getModDashBoardData();
  rentSession.isDashboardOld = answer.ended !== 'done';
  if (answer.ended === 'done') {
    rentStore.dispatch({ type: 'USER_DASHBOARD_DATA', payload: dashboardFields(answer.body) });
  }
  return answer;
}
