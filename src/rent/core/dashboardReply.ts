import { type JsonRecord, recordOf, recordsOf, textList, textsOf } from '../../common/reading';
import { amountOf } from './money';
import { readParty } from './party';
import { readPayment, readPayments } from './payment';
import { readProperty } from './property';
import { type BodyOf, list, map } from './reply';

/** What one property paid and owes in a month. */
export interface PropertyRentFigures {
  propertyId: string;
  propertyName: string;
  paidAmount: number;
  unpaidAmount: number;
  totalAmount: number;
}

/** What one side paid and owes in a month; the total is named "TOTAL", and absent without payments. */
export interface MonthRentFigures {
  payments: PropertyRentFigures[];
  total?: PropertyRentFigures;
}

function readMonth({ payments, total }: JsonRecord): MonthRentFigures {
  const sum = recordOf(total);
  return { payments: recordsOf(payments, readFigures) ?? [], total: sum && readFigures(sum) };
}

function readFigures(record: JsonRecord): PropertyRentFigures {
  return {
    ...textsOf(record, 'propertyId', 'propertyName'),
    paidAmount: amountOf(record.paidAmount),
    unpaidAmount: amountOf(record.unpaidAmount),
    totalAmount: amountOf(record.totalAmount),
  };
}

/** Everything that the server knows of the customer. */
export const dashboardBody = {
  /** "MMM-YY", newest first. */
  months: textList,
  tenantMonthlyData: map(readMonth),
  lanloardMonthlyData: map(readMonth),
  properties: map(readProperty),
  recentTransactions: readPayments,
  upcomingTransactions: list(readPayment),
  payments: readPayments,
  landlordTenants: list(readParty),
  /** Present once the customer is enrolled for collections by card and net banking. */
  merchantDetails: (value: unknown) => textsOf(value, 'accountNo'),
};

export type DashboardReply = BodyOf<typeof dashboardBody>;
