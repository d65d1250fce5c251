import { RentApi } from './api';
import { getLandlords, getTenants, type LandlordTenant } from './party';
import type { ListedPayment } from './payment';
import { getProperties, type RentProperty } from './property';
import type { RentAnswer } from './reply';
import { rentStore } from './store';

export interface PropertyRentFigures {
  propertyId: string;
  propertyName: string;
  paidAmount: number;
  unpaidAmount: number;
  totalAmount: number;
}

/** What one side paid and owes in a month; the total is named "TOTAL", null without payments. */
export interface MonthRentFigures {
  payments: PropertyRentFigures[];
  total: Partial<PropertyRentFigures> | null;
}

/** Everything that the server knows of the customer. */
export interface DashboardReply {
  /** "MMM-YY", newest first. */
  months: string[];
  tenantMonthlyData: Record<string, MonthRentFigures>;
  lanloardMonthlyData: Record<string, MonthRentFigures>;
  properties: Record<string, RentProperty>;
  recentTransactions: ListedPayment[];
  upcomingTransactions: ListedPayment[];
  payments: ListedPayment[];
  landlordTenants: LandlordTenant[];
  /** Present once the customer is enrolled for collections by card and net banking. */
  merchantDetails?: { accountNo: string };
}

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
 * or makes no sense, the store stays as it is, and the answer says so.
 */
export async function reloadDashboard(): Promise<RentAnswer<DashboardReply>> {
  const answer = await RentApi.getModDashBoardData();
  if (answer.ended !== 'done') return answer;
  try {
    const payload = dashboardFields(answer.body);
    rentStore.dispatch({ type: 'USER_DASHBOARD_DATA', payload });
    return answer;
  } catch {
    return { ended: 'unanswered' };
  }
}
