import { addMonths, dayOf, formatDay } from '../../../src/common/kolkata';
import { sumInRupees } from '../../../src/rent/core/money';
import { rentDue } from '../../../src/rent/core/property';
import { partiesOf } from './parties';
import { listed, settled } from './payments';
import type { RentCall } from './replies';
import type { RentServerState, Side } from './state';

interface Figures {
  propertyId: string;
  propertyName: string;
  paidAmount: number;
  unpaidAmount: number;
  totalAmount: number;
}

/** Everything about the customer in one reply. */
export function dashboardOf(call: RentCall) {
  const { state, now } = call;
  const today = dayOf(now);
  const months = [0, 1, 2, 3, 4, 5].map(back => addMonths(`${today.slice(0, 7)}-01`, -back));
  const payments = listed(state).reverse();
  const planned = state.schedules.map(({ landlordTenantId, ...schedule }) => ({ ...schedule }));
  return {
    months: months.map(labelOf),
    tenantMonthlyData: monthlyData(state, months, 'TNT'),
    lanloardMonthlyData: monthlyData(state, months, 'LRD'),
    properties: Object.fromEntries(state.properties.map(one => [one.propertyId, one])),
    recentTransactions: payments.slice(0, 5),
    upcomingTransactions: planned,
    payments,
    landlordTenants: partiesOf(call),
    ...(state.merchantAccount && { merchantDetails: { accountNo: state.merchantAccount } }),
  };
}

function labelOf(month: string): string {
  return formatDay(month, 'MMM-YY');
}

function monthlyData(state: RentServerState, months: string[], side: Side) {
  const entries = months.map(month => [labelOf(month), figuresOf(state, month, side)]);
  return Object.fromEntries(entries);
}

function figuresOf(state: RentServerState, month: string, side: Side) {
  const paid = settled(state).filter(one => one.paymentDt.slice(0, 7) === month.slice(0, 7));
  const payments = state.properties
    .filter(property => property.userRole === side)
    .map(property => {
      const totalAmount = rentDue(property);
      const own = paid.filter(one => one.propertyId === property.propertyId);
      const paidAmount = sumInRupees(...own.map(one => one.amount));
      const { propertyId, name: propertyName } = property;
      const unpaidAmount = Math.max(totalAmount - paidAmount, 0);
      return { propertyId, propertyName, paidAmount, unpaidAmount, totalAmount };
    });
  return { payments, total: payments.length > 0 ? totalOf(payments) : null };
}

function totalOf(rows: Figures[]): Figures {
  return {
    propertyId: 'TOTAL',
    propertyName: 'TOTAL',
    paidAmount: sumInRupees(...rows.map(row => row.paidAmount)),
    unpaidAmount: sumInRupees(...rows.map(row => row.unpaidAmount)),
    totalAmount: sumInRupees(...rows.map(row => row.totalAmount)),
  };
}
