import { isSet } from '../../../common/flags';
import { type Day, formatDay } from '../../../common/kolkata';
import { decimalRound } from '../../core/amounts';
import { startDaysOf } from '../../core/orderDays';
import { purchaseOf, type Transaction } from '../../core/orderLines';
import {
  type CartItem,
  type OrderValidationRecord,
  readOrderValidation,
  type SchemeRecord,
} from '../../core/records';
import type { MfImageName } from '../../kit/pictures/mfImages';

/** How long the SIP runs, and how many times its amount the income is. */
export interface Tenure {
  years: string;
  multiplier: string;
  picture: MfImageName;
}

export const tenures: Tenure[] = [
  { years: '8', multiplier: '1', picture: 'MSip8yr' },
  { years: '10', multiplier: '1.5', picture: 'MSip10yr' },
  { years: '12', multiplier: '2', picture: 'MSip12yr' },
  { years: '15', multiplier: '3', picture: 'MSip15yr' },
];
export const USUAL_TENURE = tenures[1] as Tenure;

export const planAmounts = [5000, 10_000, 15_000];
export const POPULAR_AMOUNT = 10_000;

const MOST = 10_000_000;

export function planAmountFault(amount: string) {
  if (!Number(amount)) return 'Please enter an amount';
  return Number(amount) > MOST
    ? 'Amount more than 1,00,00,000 is not permitted for investment'
    : undefined;
}

/** What the plan pays a month after the SIP. */
export const incomeOf = (amount: string, { multiplier }: Tenure) =>
  decimalRound(Number(amount) * Number(multiplier));

/** The funds that a search found, each with what it asks of a SIP. One without rules can't be ordered. */
export const withRules = (funds: SchemeRecord[], rules: OrderValidationRecord[]): SchemeRecord[] =>
  funds.flatMap(fund => {
    const own = rules.find(({ SchemeCode }) => SchemeCode === fund.SchemeCode);
    return own ? [{ ...fund, ...own, SchemeCode: fund.SchemeCode }] : [];
  });

/** The days of the month on which a monthly SIP of a fund can start. */
export function monthlyStartDays(fund: SchemeRecord): number[] {
  const { SCM_SIP_FREQ, SipStartDates } = readOrderValidation(fund);
  return startDaysOf('M', SCM_SIP_FREQ, SipStartDates);
}

export interface IncomePlan {
  sipFund: SchemeRecord;
  start: Day;
  incomeFund: SchemeRecord;
  /** Without commas. */
  amount: string;
  tenure: Tenure;
}

/** The plan as one SIP that carries its income with it. */
export const planPurchase = (plan: IncomePlan): Transaction =>
  purchaseOf(plan.sipFund, {
    type: 1,
    amount: Number(plan.amount),
    plan: { frequency: 'M', instalments: 12 * Number(plan.tenure.years), start: plan.start },
    income: {
      years: plan.tenure.years,
      amount: incomeOf(plan.amount, plan.tenure),
      fund: plan.incomeFund,
    },
  });

/** Whether the cart has a plan of the same two funds. A line that was just added still has the names of its request. */
export const isInCart = (cart: CartItem[], { sipFund, incomeFund }: IncomePlan) =>
  cart.some(
    line =>
      isSet(line.MarivelSIP) &&
      String(line.FundCode) === sipFund.SchemeCode &&
      String(line.MarivelSWPSchemeCode ?? line.SWPSchemecode) === incomeFund.SchemeCode,
  );

/** "5th Mar 2020" */
export const ordinalDay = (day: Day) =>
  `${Number(day.slice(8))}${ordinal(Number(day.slice(8)))} ${formatDay(day, 'MMM YYYY')}`;

function ordinal(count: number): string {
  const isTeen = count > 10 && count < 14;
  return (!isTeen && ['', 'st', 'nd', 'rd'][count % 10]) || 'th';
}
