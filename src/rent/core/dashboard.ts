import { BankCopy } from '../../common/bankCopy';
import { RentApi } from './api';
import type { DashboardReply } from './dashboardReply';
import { settleShown } from './doubts';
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

/** The customer's properties, landlords, tenants, payments and enrolment, as the store has them. */
export const dashboard = new BankCopy({
  owner: () => rentSession.user,
  ask: load,
  keep({ body }) {
    rentStore.dispatch({ type: 'USER_DASHBOARD_DATA', payload: dashboardFields(body) });
    settleShown();
  },
  read: rentStore.read,
});

/** Until a new customer has chosen his role, there is nothing to ask for. */
async function load(): Promise<RentAnswer<DashboardReply>> {
  const isNew = rentSession.user.tagging === 'NON';
  return isNew ? { ended: 'done', body: {} } : RentApi.getModDashBoardData();
}
